/*
 * Checks who gets the studied time when a phone is signed out in mid-run, passed on to another
 * student or stripped of its database. Each row of the table tells a story as a function and gives
 * the session minutes expected for two accounts. The shared body below launches a phone and a
 * laptop, signs both in as Ada, plays the story and lets 17 hours pass. It then reads the server's
 * sessions through both devices, the laptop standing for Ada's account and the phone for the one
 * it used last. The server is started anew for every story, while the helpers handed to the story
 * keep time and sign-ins on that one server.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { initDatabase } from '@/store/database';
import { createTestTime } from '@/timer/testing/testTime';
import { startTestServer, type TestServer, type TestUser } from '../../../../server/testing/testServer';
import { createLinkedPhone, type LinkedPhone } from '../../testing/testLinkedPhone';

// A story spans many hours on the test clock and many requests, which can take longer than the
// default limit of a test.
vi.setConfig({ testTimeout: 60_000 });

let server: TestServer;
afterEach(async () => {
  await server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

interface World {
  phone: LinkedPhone;
  laptop: LinkedPhone;
  signIn(phone: LinkedPhone, user: TestUser): Promise<void>;
  ada: TestUser;
  ben: TestUser;
  /**
   * Takes minutes, and fractions are allowed: 1 / 60 is one second.
   */
  pass(minutes: number): Promise<void>;
}

// At the end, the laptop is signed in to Ada's account, and the phone to the account that it used last. The
// numbers are the minutes of the sessions that these two accounts then have.
test.each<[string, number[], number[], (world: World) => Promise<unknown>]>([
  [
    'two students time one after the other on one phone',
    [20],
    [20],
    async ({ phone, signIn, ben, pass }) => {
      await phone.state().startTimer();
      await pass(20);
      // There is no second start in this story. The run goes on past the sign-out and is cut
      // there: the first 20 minutes stay with Ada, and the 20 after it go to Ben, who signs in
      // while it still ticks.
      await phone.signOut();
      await signIn(phone, ben);
      await pass(20);
      await phone.state().stopTimer();
    },
  ],
  [
    'two students time one after the other, without a connection at the sign-out',
    [20],
    [15],
    async ({ phone, signIn, ben, pass }) => {
      await phone.state().startTimer();
      await pass(10);
      await phone.setOnline(false);
      await pass(5);
      // Ada's share is 10 minutes online, 5 offline before this pause and 5 after the resume,
      // which makes 20. The 30 minutes of the pause count for nobody.
      await phone.state().pauseTimer();
      await pass(30);
      await phone.state().resumeTimer();
      await pass(5);
      await phone.signOut();
      // These 5 minutes pass with nobody signed in. They go to the next student to sign in, so Ben
      // has 5 + 10 = 15.
      await pass(5);
      await phone.setOnline(true);
      await signIn(phone, ben);
      await pass(10);
      await phone.state().stopTimer();
    },
  ],
  [
    'the account hears of a sign-out without a connection once there is one',
    [20],
    [],
    async ({ phone, laptop, signIn, ben, pass }) => {
      await phone.setOnline(false);
      await phone.state().startTimer();
      await pass(20);
      await phone.signOut();
      // Throws away what still ticks on the phone after the sign-out. Otherwise Ben would take it
      // over at his sign-in, while his list has to stay empty.
      await phone.state().resetTimer();
      await phone.setOnline(true);
      // The phone is online again but signed out. Ada's 20 minutes still have to reach her
      // account, although both the start and the sign-out took place without a connection.
      await pass(1);
      expect(laptop.state().isRunning).toBe(false);
      await signIn(phone, ben);
    },
  ],
  [
    'the phone is opened on a slow net only to sign out',
    [20],
    [],
    async ({ phone, laptop, signIn, ada, ben, pass }) => {
      await phone.state().startTimer();
      await pass(20);
      phone.kill();
      // From here on the net is slow, so that the launch and the sign-in still have requests under
      // way when the student signs out.
      phone.net.tripMs = 2 * SECOND_MS;
      await phone.launch();
      await signIn(phone, ada);
      // One second, which is less than the 2 seconds set for a trip.
      await pass(1 / 60);
      // The sign-out has to wait for the slow net, and that only moves when the test clock does.
      // Awaiting the sign-out alone would leave nobody to advance the time, so both run side by
      // side.
      await Promise.all([phone.signOut(), pass(1)]);
      phone.net.tripMs = 0;
      expect(laptop.state().isRunning).toBe(false);
      await phone.state().resetTimer();
      await signIn(phone, ben);
    },
  ],
  [
    'a phone that only showed the run leaves it where it goes on',
    [40],
    [],
    async ({ phone, laptop, signIn, ben, pass }) => {
      await laptop.state().startTimer();
      await pass(20);
      // Makes sure that the phone really shows the laptop's run before it is cut off, as the story
      // would prove nothing otherwise.
      expect(phone.state().isRunning).toBe(true);
      await phone.setOnline(false);
      await phone.signOut();
      // The phone did not begin this run, so signing out only removes it from the screen. On the
      // laptop it goes on, and Ada gets one session of 20 + 20 = 40 minutes instead of two.
      expect(phone.state().isRunning).toBe(false);
      await phone.setOnline(true);
      await signIn(phone, ben);
      await pass(20);
      await laptop.state().stopTimer();
    },
  ],
  [
    'the browser clears the database away in mid-run',
    [30],
    [30],
    async ({ phone, signIn, ada, pass }) => {
      await phone.state().addSubject('Law');
      phone.state().setCurrentSubject('Law');
      await phone.state().startTimer();
      await pass(20);
      // The app has to be gone before its tables are dropped, so that it cannot write to them or
      // keep its state in memory.
      phone.kill();
      // SQLite keeps tables of its own under names that begin with sqlite_, and refuses to drop
      // them.
      const tables = await phone.db.all<{ name: string }>(
        "SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%'",
      );
      await phone.db.script(tables.map(({ name }) => `DROP TABLE ${name};`).join(''));
      // Both numbers are 0 in a newly made SQLite file, so the setup that follows finds a database
      // like one that was never used.
      await phone.db.script('PRAGMA user_version = 0; PRAGMA application_id = 0');
      await initDatabase(phone.db);
      await phone.launch();
      await signIn(phone, ada);
      await pass(10);
      // The run and the subject can only have come back from the server, since the phone's own
      // copy is gone. The run also goes on from its old start, which gives 20 + 10 = 30 minutes.
      expect(phone.state()).toMatchObject({ isRunning: true, currentSubject: 'Law' });
      await phone.state().stopTimer();
      await pass(1);
      // Law was added on the phone itself, so its return shows that the settings are restored too,
      // and not only the run. The phone is still on Ada's account here, which is why both expected
      // lists of this story are the same.
      expect(phone.state().settings.subjects).toEqual(['All', 'Law']);
    },
  ],
])('%s', async (_, adas, bens, play) => {
  const time = createTestTime();
  const [phone, laptop] = [await createLinkedPhone(time, 137), await createLinkedPhone(time, -93_400)];
  server = await startTestServer();
  const [ada, ben] = [await server.signIn('ada@example.org'), await server.signIn('ben@example.org')];
  const signIn = (one: LinkedPhone, user: TestUser) => one.signIn(server, user);
  // Both devices begin on Ada's account, one after the other, and only the phone changes hands in
  // the stories.
  for (const one of [phone, laptop]) {
    await one.launch();
    await signIn(one, ada);
  }
  const pass = (minutes: number) => time.pass(minutes * MINUTE_MS);
  await pass(1);
  await play({ phone, laptop, signIn, ada, ben, pass });
  // Gives whatever is still running or waiting to be sent 17 more hours, so that leftovers would
  // show up in the lists as extra sessions.
  await time.pass(17 * HOUR_MS);
  // Durations are in seconds. A row of 1200 seconds gives 20, and rounding to whole minutes hides
  // the few seconds that slow trips and sign-ins may cost.
  const minutesOn = async (one: LinkedPhone) =>
    (await one.serverSessions()).map(({ duration }) => Math.round((duration * SECOND_MS) / MINUTE_MS));
  expect([await minutesOn(laptop), await minutesOn(phone)]).toEqual([adas, bens]);
});
