/*
 * Runs two simulated phones of one student against a test server, and checks that they end with
 * the same sessions whatever happened to signal, sign-in, clocks or the app itself. `setUp`
 * creates the simulated time, the phones and the server, so it has to come before any wait. A
 * story then acts on the phones and lets minutes pass, and `agreed` brings both online, syncs them
 * and returns the durations they share. Expected values are therefore the minutes between the
 * taps, less pauses and breaks.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { deleteSession } from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { createTestTime, type TestTime } from '@/timer/testing/testTime';
import { inZone } from '@/utils/testing/fixtures';
import { startTestServer, type TestServer } from '../../../../server/testing/testServer';
import { createLinkedPhone, type LinkedPhone } from '../../testing/testLinkedPhone';

/**
 * These must stay in step with the lengths that `setUp` saves as settings, which are plain numbers
 * of minutes there. The waits in the cycle tests are worked out from them.
 */
const FOCUS = 5 * MINUTE_MS;
const BREAK = MINUTE_MS;
const BLOCKS = 3;

let server: TestServer | undefined;
afterEach(async () => {
  // One story moves to another time zone, which would shift midnight for the tests after it.
  inZone('UTC');
  await server?.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/**
 * Assigned by `setUp`. The two helpers below look it up at the time of the call, so they work with
 * the current test's time, but not before `setUp` has run.
 */
let time: TestTime;
const pass = (ms: number) => time.pass(ms);
const quiet = () => time.settle();

/** Two phones of one student, with clocks that are both wrong. */
async function setUp(kind: 'module' | 'linked module' = 'module') {
  time = createTestTime();
  // The offsets are in milliseconds, one ahead and one more than a minute and a half behind, so a
  // time taken from one phone and used unconverted on the other shows up in the durations. `kind`
  // applies to the first phone alone.
  const phones = [await createLinkedPhone(time, 137, kind), await createLinkedPhone(time, -93_400)] as const;
  const cloud = await startTestServer();
  // Kept outside as soon as it exists, so that the cleanup closes it even if the sign-in below
  // fails.
  server = cloud;
  const ada = await cloud.signIn('ada@example.org');
  // Launching alone leaves the phone without its link to the server; stories that need that state
  // call `launch` themselves.
  async function open(phone: LinkedPhone): Promise<void> {
    await phone.launch();
    await phone.signIn(cloud, ada);
  }
  for (const phone of phones) {
    await open(phone);
    const lengths = {
      pomodoro_focus_min: 5,
      pomodoro_short_min: 1,
      pomodoro_long_min: 5,
      pomodoro_every: BLOCKS,
    };
    // With automatic start, blocks and breaks follow each other without a tap, which the cycle
    // tests rely on while they just let time pass.
    await phone.state().saveSettings({ ...lengths, pomodoro_auto_start: true });
    await phone.sync();
  }

  return {
    phones,
    cloud,
    ada,
    open,

    /** Brings both phones online, and returns the seconds of the sessions that both then have. */
    async agreed(): Promise<number[]> {
      for (const phone of phones) {
        await phone.setOnline(true);
        if (!phone.isOpen()) await open(phone);
      }
      await pass(6 * SECOND_MS);
      // Two rounds are needed: the first phone syncs before the second has sent its rows, and gets
      // them in the second round.
      for (const phone of [...phones, ...phones]) await phone.sync();
      const rows = await phones[0].sessions();
      expect(await phones[1].sessions()).toEqual(rows);
      return rows.map(({ duration }) => duration);
    },
  };
}

type World = Awaited<ReturnType<typeof setUp>>;

/**
 * Zero minutes means no target, so the run is a stopwatch that goes on until somebody stops it.
 */
async function countDown(phone: LinkedPhone, minutes: number): Promise<void> {
  await phone.state().setTargetMs(minutes * MINUTE_MS);
  await phone.state().startTimer();
  await quiet();
}

// After each story, both phones list sessions of these minutes, and no run is going.
test.each<[string, number[], (a: LinkedPhone, b: LinkedPhone, world: World) => Promise<unknown>]>([
  [
    'a run begun before the link is on is shared then',
    [3],
    async (a, b, { cloud, ada }) => {
      // Launched again without a sign-in, so the run starts unshared. The minute before the pause
      // and the two after the sign-in make 3, and the other phone can stop the run only if it has
      // received it.
      await a.launch();
      await countDown(a, 0);
      await pass(MINUTE_MS);
      await a.state().pauseTimer();
      await pass(MINUTE_MS);
      await a.state().resumeTimer();
      await a.signIn(cloud, ada);
      await pass(2 * MINUTE_MS);
      await b.state().stopTimer();
    },
  ],
  [
    'the pauses before the link is on tell on which day each part was studied',
    [5, 8],
    async (a, _, { cloud, ada }) => {
      // From 23:50, two minutes of study, a pause until 23:57, then eight minutes, of which three
      // fall before midnight. That gives 2 + 3 = 5 for the first day and 5 + 2 + 1 = 8 for the
      // next.
      await a.launch();
      await a.sleep(new Date().setHours(23, 50, 0, 0) - Date.now());
      await countDown(a, 0);
      for (const [studied, paused] of [
        [2, 5],
        [8, 1],
      ] as const) {
        await pass(studied * MINUTE_MS);
        await a.state().pauseTimer();
        await pass(paused * MINUTE_MS);
        await a.state().resumeTimer();
      }
      await pass(2 * MINUTE_MS);
      await a.signIn(cloud, ada);
      await pass(MINUTE_MS);
      await a.state().stopTimer();
    },
  ],
  [
    'over the closed app, a widget ends the shared run and begins another',
    [10, 15],
    async (a, b, { open }) => {
      // The widget stops the other phone's run at minute 10 and starts a new one at minute 15,
      // which lasts until minute 30.
      await countDown(b, 0);
      await pass(5 * MINUTE_MS);
      a.kill();
      await pass(5 * MINUTE_MS);
      a.widget()?.stop();
      await pass(5 * MINUTE_MS);
      a.widget()?.start();
      await pass(10 * MINUTE_MS);
      await open(a);
      await pass(5 * MINUTE_MS);
      await b.state().stopTimer();
    },
  ],
  [
    'two starts close together are one run',
    [2],
    async (a, b) => {
      // Without signal, this phone can't know of the start 400 ms earlier, so both begin a run of
      // their own. They must be merged, or the list would hold two sessions.
      await b.setOnline(false);
      await countDown(a, 0);
      await pass(400);
      await countDown(b, 0);
      await pass(2 * MINUTE_MS);
      await b.state().stopTimer();
    },
  ],
  [
    'a run that was paused offline gives way to the one that goes, which stood still meanwhile',
    [3, 2],
    async (a, b) => {
      // The first run counts minutes 0 to 2 and 4 to 5, the second minutes 2 to 4. Together that
      // is the five minutes that passed, with none counted twice.
      await b.setOnline(false);
      await countDown(a, 0);
      await pass(2 * MINUTE_MS);
      await countDown(b, 0);
      await pass(2 * MINUTE_MS);
      await b.state().pauseTimer();
      await b.setOnline(true);
      await pass(MINUTE_MS);
      expect(b.state()).toMatchObject({ isPaused: false, elapsedMs: 3 * MINUTE_MS });
      await b.state().stopTimer();
    },
  ],
  [
    'a run begun offline takes the place of one that was forgotten, and leaves it its time',
    [10, 8],
    async (a, b) => {
      // The subject is added while there is still signal. The older run then ends where the newer
      // one begins, at minute 10, and the newer one lasts until minute 18.
      await b.state().addSubject('History');
      b.state().setCurrentSubject('History');
      await b.setOnline(false);
      await countDown(a, 0);
      await pass(10 * MINUTE_MS);
      await countDown(b, 0);
      await pass(3 * MINUTE_MS);
      await b.setOnline(true);
      await pass(5 * MINUTE_MS);
      expect(a.state()).toMatchObject({ isRunning: true, currentSubject: 'History' });
      await b.state().stopTimer();
    },
  ],
  [
    'a countdown that ran out on a closed phone goes on where it was paused',
    [10],
    async (a, b, { open }) => {
      // By its own reckoning the closed phone would have finished at minute 10, but the other
      // phone paused the run at minute 4. On opening, the shared pause must win, which leaves 6 of
      // the 10 minutes.
      await countDown(a, 10);
      a.kill();
      await pass(4 * MINUTE_MS);
      await b.state().pauseTimer();
      await pass(20 * MINUTE_MS);
      await open(a);
      expect(a.state()).toMatchObject({ isPaused: true, remainingMs: 6 * MINUTE_MS });
      await a.state().resumeTimer();
      await pass(6 * MINUTE_MS + SECOND_MS);
    },
  ],
  [
    'a stopwatch stopped elsewhere leaves nothing of its cap or the next day',
    [1],
    async (a, b) => {
      // The phone still holds its own record of a running stopwatch when it is launched 20 hours
      // later without a sign-in. That record must not turn into more sessions than the one minute.
      await countDown(a, 0);
      a.kill();
      await pass(MINUTE_MS);
      await b.state().stopTimer();
      b.kill();
      await a.sleep(20 * HOUR_MS);
      await a.launch();
      a.kill();
    },
  ],
  [
    'a stop counts after days offline',
    [1],
    async (a, b) => {
      await countDown(a, 0);
      await a.setOnline(false);
      b.kill();
      await pass(MINUTE_MS);
      await a.state().stopTimer();
      await a.sleep(50 * HOUR_MS);
    },
  ],
  [
    'a run stopped after a sign-out counts once, although the server went on to its cap',
    [3],
    async (a, b, { open }) => {
      // The server hears nothing of the stop at minute 3 until the phone signs in 30 hours later.
      // The phone's 3 minutes must then replace whatever the server counted.
      await countDown(b, 0);
      a.kill();
      await pass(MINUTE_MS);
      await b.signOut();
      await pass(2 * MINUTE_MS);
      await b.state().stopTimer();
      await b.sleep(30 * HOUR_MS);
      await open(b);
    },
  ],
  [
    'a pause between sign-out and sign-in holds',
    [2],
    async (a, b, { open }) => {
      // One minute before the sign-out and one after the sign-in count; the ten paused minutes
      // between them were known to this phone alone.
      await countDown(a, 0);
      await pass(MINUTE_MS);
      await a.signOut();
      await a.state().pauseTimer();
      await pass(10 * MINUTE_MS);
      await a.state().resumeTimer();
      await open(a);
      await pass(MINUTE_MS);
      await b.state().stopTimer();
    },
  ],
  [
    'the blocks of a cycle are saved while signed out, and once',
    [5, 5, 5],
    async (a, _, { open }) => {
      await a.state().startPomodoro();
      await pass(MINUTE_MS);
      await a.signOut();
      await a.launch();
      // Three blocks and the two breaks between them take 17 minutes, so all are over after these
      // 21. Signing in later must not add the server's copies of them.
      await pass(20 * MINUTE_MS);
      expect(await a.studied()).toBe(15 * 60);
      await open(a);
    },
  ],
  [
    'without signal, a clock that is set back over the closed app takes nothing away',
    [10, 10],
    async (a, _, { open }) => {
      await a.setOnline(false);
      await countDown(a, 0);
      await pass(10 * MINUTE_MS);
      await a.state().stopTimer();
      await quiet();
      a.kill();
      // By the phone's clock the second run now begins five minutes before the end of the first.
      // Both still count in full, although their times seem to overlap.
      a.clock.aheadMs -= 5 * MINUTE_MS;
      await open(a);
      await countDown(a, 0);
      await pass(10 * MINUTE_MS);
      await a.state().stopTimer();
    },
  ],
  [
    'a run over midnight is cut alike everywhere, by its pause',
    [2, 12],
    async (a, b) => {
      await a.sleep(new Date().setHours(23, 50, 0, 0) - Date.now());
      // `sleep` has moved the clocks, so both phones measure the server's time again.
      for (const phone of [a, b]) await phone.setOnline(true);
      await countDown(a, 0);
      await pass(2 * MINUTE_MS);
      await a.state().pauseTimer();
      await pass(10 * MINUTE_MS);
      await a.state().resumeTimer();
      await pass(5 * MINUTE_MS);
      await a.state().pauseTimer();
      await pass(MINUTE_MS);
      await a.state().resumeTimer();
      await pass(7 * MINUTE_MS);
      // Midnight falls into the first pause, from 23:52 to 00:02. Today therefore has 5 minutes
      // until the second pause and 7 after it, while the first 2 belong to yesterday.
      expect(b.state().elapsedTodayMs).toBe(12 * MINUTE_MS);
      await a.setOnline(false);
      await b.state().stopTimer();
      await quiet();
      // Phone `a` gets the server's sessions of the run before it saves its own.
      a.net.isOnline = true;
      await a.sync();
      await a.state().stopTimer();
      await quiet();
      expect(new Date((await a.sessions())[1]?.shown_start ?? 0).getHours()).toBe(0);
    },
  ],
  [
    'a night deleted on a phone that stopped it without signal, and in another time zone',
    [],
    async (a, b) => {
      // 23:50 in Kolkata is 18:20 in UTC, so the run crosses midnight in the zone where it began
      // but not in the one where it is stopped. Deleting what this phone lists must still remove
      // the run everywhere, however the other side divided it.
      inZone('Asia/Kolkata');
      await a.sleep(new Date().setHours(23, 50, 0, 0) - Date.now());
      for (const phone of [a, b]) await phone.setOnline(true);
      await countDown(a, 0);
      await pass(20 * MINUTE_MS);
      inZone('UTC');
      await b.setOnline(false);
      await b.state().stopTimer();
      await quiet();
      for (const { id } of await getAllSessions(b.db)) await deleteSession(id, b.db);
    },
  ],
  [
    'a wipe ends the run everywhere',
    [],
    async (a) => {
      await countDown(a, 0);
      await pass(MINUTE_MS);
      await a.state().wipeData();
    },
  ],
])('%s', async (_, minutes, play) => {
  const world = await setUp();
  await play(...world.phones, world);
  // There is no rounding here, so a session that is one second off fails the story.
  expect((await world.agreed()).map((seconds) => seconds / 60)).toEqual(minutes);
  expect(world.phones.map((phone) => phone.state().isRunning)).toEqual([false, false]);
});

test('a run continues after a change of account, and belongs to the next account', async () => {
  const { phones, cloud } = await setUp();
  const [a] = phones;
  await countDown(a, 0);
  await pass(MINUTE_MS);
  await a.signOut();
  const bob = await cloud.signIn('bob@example.org');
  // Signs in directly instead of through `open`, which would launch the app again; the run has to
  // survive the change of account in the same app.
  await a.signIn(cloud, bob);
  expect(a.state().isRunning).toBe(true);
  expect(cloud.timers.stateOf(bob.profileId).status).toBe('running');
});

type WidgetTap = 'start' | 'pause' | 'resume' | 'stop';

/** Each case has the minutes of the sessions, and taps on a closed app's widget with waits in minutes. */
describe.each(['module', 'linked module'] as const)('on a closed app’s widget (%s),', (kind) => {
  // In the block cases, the first block's 5 minutes are complete before anything else counts. With
  // 2 minutes before the pause and 6 after it, 3 finish the block, 1 is the break, and 2 go to the
  // next block.
  test.each<[string, number[], (a: LinkedPhone) => unknown, (number | WidgetTap)[]]>([
    ['a run begun there and paused', [15], () => {}, ['start', 10, 'pause', 10, 'resume', 5]],
    [
      'a run resumed and paused there',
      [15],
      async (a) => {
        await countDown(a, 0);
        await pass(5 * MINUTE_MS);
        await a.state().pauseTimer();
      },
      [15, 'resume', 10, 'pause', 5],
    ],
    ['a run paused and stopped there', [5], (a) => countDown(a, 0), [5, 'pause', 10, 'stop', 5]],
    ['a block paused there', [5, 2], (a) => a.state().startPomodoro(), [2, 'pause', 10, 'resume', 6]],
    ['a later block paused there', [5, 3], (a) => a.state().startPomodoro(), [7, 'pause', 10, 'resume', 2]],
  ])('%s counts for as long as it was studied', async (_, minutes, begin, taps) => {
    const { phones, open, agreed } = await setUp(kind);
    const [a, b] = phones;
    await begin(a);
    a.kill();
    for (const tap of taps) {
      if (typeof tap === 'number') await pass(tap * MINUTE_MS);
      else a.widget()?.[tap]();
      await quiet();
    }
    await open(a);
    // Gives the reopened phone time to share what the widget did before the other phone stops the
    // run. That second may count as well, which is why the durations are rounded below.
    await pass(SECOND_MS);
    await b.state().stopTimer();
    expect((await agreed()).map((seconds) => Math.round(seconds / 60))).toEqual(minutes);
  });
});

test('a countdown is celebrated on the phone, although the server ends it too', async () => {
  const { phones } = await setUp();
  await countDown(phones[0], 2);
  // One second past the end, so the server has had its chance to end the run too, and the phone
  // must still report the full two minutes.
  await pass(2 * MINUTE_MS + SECOND_MS);
  expect(phones[0].state().completedSessionDuration).toBe(2 * MINUTE_MS);
});

test('a run whose subject is renamed meanwhile is stored under the new name', async () => {
  const { phones, agreed } = await setUp();
  const [a] = phones;
  await a.state().addSubject('Maths');
  a.state().setCurrentSubject('Maths');
  await countDown(a, 0);
  await pass(MINUTE_MS);
  await a.state().renameSubject('Maths', 'Algebra');
  // Sends the new name while the run is still going under the old one, so the session must not
  // bring "Maths" back when it is saved.
  await a.sync();
  await a.state().stopTimer();
  await quiet();
  await a.sync();
  expect(await a.db.all('SELECT subject FROM sessions')).toEqual([{ subject: 'Algebra' }]);
  expect(await agreed()).toEqual([60]);
});

test.each([true, false])('a subject chosen in a break is the next block’s (online: %s)', async (isOnline) => {
  const { phones, agreed } = await setUp();
  const [a, b] = phones;
  for (const phone of phones) await phone.state().addSubject('Latin');
  await a.state().startPomodoro();
  // Ten seconds into the first break. The second block begins at minute 6, before the phone is
  // back online at about 7:11, so in the offline case the choice arrives after that block has
  // started.
  await pass(FOCUS + 10 * SECOND_MS);
  await a.setOnline(isOnline);
  a.state().setCurrentSubject('Latin');
  await pass(SECOND_MS);
  expect(b.state().currentSubject).toBe(isOnline ? 'Latin' : 'All');
  await pass(2 * BREAK);
  await a.setOnline(true);
  await pass(6 * SECOND_MS);
  await b.state().stopTimer();
  await agreed();
  expect(await a.db.all('SELECT subject FROM sessions ORDER BY start_time')).toEqual([
    { subject: 'All' },
    { subject: 'Latin' },
  ]);
});

test('a pomodoro started on a full phone counts each block once, even if the app is killed later', async () => {
  const { phones, agreed } = await setUp();
  const [a] = phones;
  // The run begins while the journal can't be written, and writing works again a minute later. The
  // app is killed at minute 2, so the blocks must be counted without relying on a record from the
  // start.
  a.trouble.journalWriting = true;
  await a.state().startPomodoro();
  await pass(MINUTE_MS);
  a.trouble.journalWriting = false;
  await pass(MINUTE_MS);
  a.kill();
  // 18 more minutes bring the cycle to minute 20, past the end of its third block at minute 17.
  await pass(BLOCKS * (FOCUS + BREAK));
  expect(await agreed()).toEqual(Array(BLOCKS).fill(300));
});
