/*
 * Plays out resets, restored backups, account changes and server rollbacks on simulated devices
 * that share one account, then checks that they end with the same sessions and settings. Each test
 * begins with `setUp`, which starts a server, links a phone and a second device, and gives both
 * the same session and settings. The tests then cut one device off, act on the other, let
 * simulated time pass, and reconnect. The last test combines every entry of `DEEDS` with every
 * entry of `SITUATIONS`; the tests before it cover cases where the order or the exact times
 * matter.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { logger } from '@/core/logger';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { deleteSession, insertManualSession, updateSession } from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { saveTimerSession } from '@/store/timerSessions';
import { createTestTime } from '@/timer/testing/testTime';
import { startTestServer, type TestServer } from '../../../../server/testing/testServer';
import { serialize } from '../../backup/serialize';
import { createLinkedPhone, type LinkedPhone } from '../../testing/testLinkedPhone';

vi.setConfig({ testTimeout: 60_000 });

/**
 * Assigned by `setUp` and closed after each test, so a test that never calls `setUp` would fail in
 * the cleanup.
 */
let server: TestServer;
afterEach(async () => {
  await server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/**
 * Differs from `RESET` in every field, so a match tells which of the two won. `toMatchObject`
 * compares arrays element by element, so the order of the subjects is checked as well, while
 * settings not named here are ignored.
 */
const CHOSEN = { goal_hours: 5, theme: 'light', subjects: ['Law', 'All', 'Maths'] } as const;
const RESET = { goal_hours: 2, theme: 'dark', subjects: ['All'] } as const;

/** Creates a student with two devices and a backup. One session of a minute stands for years of study. */
async function setUp() {
  // Mutes the log: being offline is normal in these tests.
  for (const level of ['debug', 'info', 'warn'] as const) vi.spyOn(logger, level).mockReturnValue();
  const time = createTestTime();
  server = await startTestServer();
  const ada = await server.signIn('ada@example.org');
  const phones = [await createLinkedPhone(time, 137), await createLinkedPhone(time, -93_400)] as const;
  // Signs in as Ada unless another user is given. The three seconds at the end give the first
  // exchange simulated time to run before the caller goes on.
  const open = async (phone: LinkedPhone, user = ada) => {
    await phone.launch();
    await phone.signIn(server, user);
    await time.pass(3 * SECOND_MS);
  };
  const [phone, other] = phones;
  await open(phone);
  await phone.state().saveSettings({ onboarding_complete: true });
  await phone.state().saveSettings(CHOSEN);
  // This is the `[1]` in the expected lists: 60 seconds, divided by 60. It began a day ago, so it
  // lies before any reset in these tests.
  await saveTimerSession('Law', Date.now() - DAY_MS, Date.now() - DAY_MS + 60_000, 60, {}, phone.db);
  // The phone uploads before the other device signs in, so that device starts with the session and
  // `CHOSEN` already on the server.
  await phone.sync();
  await open(other);
  await other.state().saveSettings({ onboarding_complete: true });

  return {
    time,
    ada,
    phone,
    other,
    open,
    backup: await serialize(phone.db),
    /** Lets time pass while all devices sleep. */
    async later(ms: number) {
      for (const one of phones) await one.putAway();
      await time.pass(ms);
      for (const one of phones) await one.takeUp();
      await time.pass(3 * SECOND_MS);
    },
    /** Logs a session by hand. The tests recognise it by its length. */
    study: ({ db }: LinkedPhone, minutes: number) =>
      insertManualSession(
        { startTimeMs: Date.now() - HOUR_MS, durationSec: minutes * 60, subject: 'All' },
        db,
      ),
  };
}
type World = Awaited<ReturnType<typeof setUp>>;

/** Restores the server's older copy while no phone is connected. */
async function putBackTo(putBack: () => void, ...phones: readonly LinkedPhone[]): Promise<void> {
  // Collected before anything is switched off, so a device that the situation has already taken
  // offline isn't reconnected too early here.
  const connected = phones.filter(({ net }) => net.isOnline);
  for (const phone of connected) await phone.setOnline(false);
  putBack();
  for (const phone of connected) await phone.setOnline(true);
}

/**
 * What the student does on the phone, and what all devices have a day later: the minutes of the sessions, and
 * settings.
 */
const DEEDS: Record<string, [(world: World) => Promise<unknown>, number[], object]> = {
  'a reset': [({ phone }) => phone.reset(), [], RESET],
  'a second reset, after a backup was merged': [
    async ({ phone, backup, time }) => {
      // The first reset must not be the last word: the merged backup brings the session back, and
      // only the second reset removes it again. The nine seconds leave time for the merged data to
      // be sent first.
      await phone.reset();
      await phone.restore(backup, 'merge');
      await time.pass(9 * SECOND_MS);
      await phone.reset();
    },
    [],
    RESET,
  ],
  'a reset and a backup merged': [
    async ({ phone, backup }) => {
      // Merging adds what is missing but leaves the goal and the theme at their reset values.
      // `All` is already there, so `Law` and `Maths` follow it in the backup's order, giving `All,
      // Law, Maths`.
      await phone.reset();
      await phone.restore(backup, 'merge');
    },
    [1],
    { ...RESET, subjects: ['All', 'Law', 'Maths'] },
  ],
  'a reset and a backup in place of all': [
    async ({ phone, backup }) => {
      await phone.reset();
      await phone.restore(backup, 'replace');
    },
    [1],
    CHOSEN,
  ],
  'an old, wrong backup in place of all, and the right one merged': [
    async ({ phone, backup, time }) => {
      // Changed after the backup was taken, so the replacement has to undo a value that was
      // already synced.
      await phone.state().saveSettings({ goal_by_day: '[1,1,1,1,1,1,1]' });
      await phone.sync();
      // Keeps the real file's other fields but drops the session and `Maths`. The later merge has
      // to bring both back: `Law, All` plus `Maths` gives the order of `CHOSEN` again.
      const { data, ...file } = JSON.parse(backup);
      const wrong = {
        ...file,
        data: { ...data, sessions: [], settings: { ...CHOSEN, subjects: ['Law', 'All'] } },
      };
      await phone.restore(JSON.stringify(wrong), 'replace');
      await time.pass(HOUR_MS);
      await phone.restore(backup, 'merge');
    },
    [1],
    { ...CHOSEN, goal_by_day: '' },
  ],
  'the phone’s time in another account': [
    async ({ phone, time, open }) => {
      await phone.signOut();
      await open(phone, await server.signIn('ben@example.org'));
      // A goal of 9 in Ben's account must not travel back with the phone. The expected goal is
      // still Ada's 5.
      await phone.state().saveSettings({ goal_hours: 9 });
      await time.pass(HOUR_MS);
      await phone.signOut();
      await open(phone);
    },
    [1],
    CHOSEN,
  ],
  'an account deleted and made anew': [
    async ({ phone, other, ada, open }) => {
      // The server loses everything while the devices keep their data. Signing out forgets the
      // sync position and marks stored rows as unsent, so the next sign-in uploads the session to
      // the new account.
      await ada.send('DELETE', '/api/me');
      for (const one of [phone, other]) await one.signOut();
      await open(phone);
    },
    [1],
    CHOSEN,
  ],
  'a database that was cleared away': [
    async ({ phone, open }) => {
      // The phone has nothing left of its own and no backup is restored, so the session can only
      // come back through the server.
      await phone.clearDatabase();
      await open(phone);
    },
    [1],
    CHOSEN,
  ],
  'a server put back to an older copy': [
    async ({ phone, other, time }) => {
      // The copy is made before the goal changes to 3. Once it is put back, the server knows only
      // the goal of 5, and the devices have to supply the newer value.
      const putBack = server.copy();
      await phone.state().saveSettings({ goal_hours: 3 });
      await time.pass(HOUR_MS);
      await putBackTo(putBack, phone, other);
    },
    [1],
    { ...CHOSEN, goal_hours: 3 },
  ],
  'a reset before a server went back to an older copy': [
    async ({ phone, other, time }) => {
      // The older copy still holds the session and knows nothing of the reset, so the devices must
      // carry the reset to the server again instead of taking the session back.
      const putBack = server.copy();
      await phone.reset();
      await time.pass(HOUR_MS);
      await putBackTo(putBack, phone, other);
    },
    [],
    RESET,
  ],
  'settings changed while signed out': [
    async ({ phone, time, open }) => {
      await phone.signOut();
      await phone.state().saveSettings({ goal_hours: 3, subjects: ['Maths', 'Law', 'All'] });
      await time.pass(HOUR_MS);
      await open(phone);
    },
    [1],
    { ...CHOSEN, goal_hours: 3, subjects: ['Maths', 'Law', 'All'] },
  ],
};

/** What happens to the other device meanwhile, and the minutes that are studied on it. */
const SITUATIONS: Record<
  string,
  [(world: World, deed: () => Promise<unknown>) => Promise<unknown>, number[]]
> = {
  closed: [
    async ({ other }, deed) => {
      // The device stays closed until the test body opens it a day later, so it learns of the deed
      // only then.
      other.kill();
      await deed();
    },
    [],
  ],
  online: [(_, deed) => deed(), []],
  'offline and back a day later': [
    async ({ other, study, later }, deed) => {
      await other.setOnline(false);
      await deed();
      // `study` dates its session one hour back. After two hours it therefore begins an hour after
      // the deed, and a reset must leave it alone. With a wait of less than an hour it would begin
      // before the reset.
      await later(2 * HOUR_MS);
      await study(other, 7);
      await later(DAY_MS);
      await other.setOnline(true);
    },
    [7],
  ],
  'signed out, and in again a day later': [
    async ({ other, study, later, open }, deed) => {
      await other.signOut();
      await deed();
      await later(2 * HOUR_MS);
      await study(other, 7);
      await later(DAY_MS);
      await open(other);
    },
    [7],
  ],
  'timing a run without signal': [
    async ({ other, later }, deed) => {
      // The run begins offline, so the account doesn't know of it when the deed happens. That is
      // why all 120 minutes are expected even after a reset in the middle. Deeds that take an hour
      // themselves change nothing, because the countdown ends at its two-hour target.
      await other.setOnline(false);
      await other.state().setTargetMs(2 * HOUR_MS);
      await other.state().startTimer();
      await later(HOUR_MS);
      await deed();
      await later(HOUR_MS);
      await other.setOnline(true);
    },
    [120],
  ],
};

// After a merge, `Law` stays, the subject of the restored session, while `Maths`, which has no
// session, goes with the reset. A replacement keeps all of `CHOSEN`.
test.each([
  ['merge', 'without signal', { ...RESET, subjects: ['All', 'Law'] }],
  ['merge', 'signed out', { ...RESET, subjects: ['All', 'Law'] }],
  ['replace', 'signed out', CHOSEN],
] as const)(
  'a backup imported on another device since the reset is kept: %s, %s',
  async (mode, how, settings) => {
    const { phone, other, later, open, backup } = await setUp();
    await (how === 'signed out' ? other.signOut() : other.setOnline(false));
    await phone.reset();
    await later(HOUR_MS);
    await other.restore(backup, mode);
    await (how === 'signed out' ? open(other) : other.setOnline(true));
    // The importing device syncs first, so its upload is on the server when the phone syncs.
    for (const one of [other, phone]) {
      await one.sync();
      expect(await one.sessions()).toHaveLength(1);
      expect(one.state().settings).toMatchObject(settings);
    }
  },
);

test('a reset also resets settings stamped by a clock far ahead, even on a device that was signed out', async () => {
  const { phone, other, later, open } = await setUp();
  // The stamp is nine days ahead, so it is later than the reset an ordinary comparison of times
  // would weigh it against. The goal must still go from 7 back to 2.
  const changed_at = new Map([['goal_hours', Date.now() + 9 * DAY_MS]]);
  await phone.state().saveSettings({ goal_hours: 7, changed_at });
  for (const one of [phone, other]) await one.sync();
  await other.signOut();
  await phone.reset();
  await later(HOUR_MS);
  await open(other);
  for (const one of [other, phone]) {
    await one.sync();
    expect(one.state().settings).toMatchObject(RESET);
  }
});

test.each<
  [string, number[], (pass: (minutes: number) => Promise<void>, tablet: LinkedPhone) => Promise<unknown>]
>([
  [
    'and stopped',
    [30],
    async (pass, tablet) => {
      await pass(30);
      await tablet.state().stopTimer();
    },
  ],
  [
    'in a pocket, then looked at and stopped',
    [30],
    async (pass, tablet) => {
      await tablet.putAway();
      await pass(10);
      await tablet.takeUp();
      await pass(20);
      await tablet.state().stopTimer();
    },
  ],
  [
    'paused, and stopped later',
    [10],
    async (pass, tablet) => {
      // Ten minutes run and twenty are paused, so only 10 remain. In the case above, the ten
      // minutes in the pocket count like the others: 10 + 20 = 30.
      await pass(10);
      await tablet.state().pauseTimer();
      await pass(20);
      await tablet.state().stopTimer();
    },
  ],
])('a run without signal keeps the time since a reset on another device: %s', async (_, left, live) => {
  const { time, phone, other: tablet } = await setUp();
  const pass = (minutes: number) => time.pass(minutes * MINUTE_MS);
  // Started with signal, so the account knows of the run. The 60 minutes before the reset are
  // erased with it, and only what `live` adds afterwards is kept.
  await tablet.state().startTimer();
  await pass(60);
  await tablet.setOnline(false);
  await phone.reset();
  await live(pass, tablet);
  await tablet.setOnline(true);
  await pass(1);
  for (const one of [tablet, phone]) {
    await one.sync();
    expect((await one.sessions()).map(({ duration }) => Math.round(duration / 60))).toEqual(left);
  }
});

test.each(['before', 'after'])(
  'a deleted run that was begun without signal %s a reset on another device stays deleted',
  async (begun) => {
    const { time, phone, other: tablet } = await setUp();
    const start = () => tablet.state().startTimer();
    if (begun === 'before') await start();
    await time.pass(MINUTE_MS);
    await tablet.setOnline(false);
    await phone.reset();
    await time.pass(MINUTE_MS);
    if (begun === 'after') await start();
    await time.pass(30 * MINUTE_MS);
    await tablet.state().stopTimer();
    await time.settle();
    // The tablet hasn't heard of the reset yet and still holds the session from `setUp`, so this
    // relies on the newest session coming first.
    const [latest] = await getAllSessions(tablet.db);
    await deleteSession(latest!.id, tablet.db);
    await tablet.setOnline(true);
    await time.pass(MINUTE_MS);
    for (const one of [tablet, phone]) {
      await one.sync();
      expect(await one.sessions()).toEqual([]);
    }
  },
);

test.each(['before', 'after'])(
  'a run begun %s a reset on another device can be moved to an earlier time, and is sent only once',
  async (begun) => {
    const { time, phone, other: tablet } = await setUp();
    if (begun === 'before') await tablet.state().startTimer();
    await time.pass(10 * MINUTE_MS);
    await tablet.setOnline(false);
    await phone.reset();
    await time.pass(10 * MINUTE_MS);
    if (begun === 'after') await tablet.state().startTimer();
    await time.pass(10 * MINUTE_MS);
    await tablet.state().stopTimer();
    await tablet.setOnline(true);
    await time.pass(MINUTE_MS);
    const [latest] = await getAllSessions(tablet.db);
    // The reset was about 21 minutes ago, so this moves the run to well before it. The run must
    // survive all the same, because it was the edit that put it there.
    const startTimeMs = Date.now() - 2 * HOUR_MS;
    await updateSession(latest!.id, { startTimeMs }, tablet.db);
    let requests = 0;
    // Passes each request on unchanged and only counts it. The limit of 10 further down catches a
    // tablet that keeps sending the moved session again.
    tablet.net.wrong = (ask) => {
      requests++;
      return ask();
    };
    await tablet.state().notifySessionsChanged();
    await time.pass(MINUTE_MS);
    await phone.sync();
    expect(requests).toBeLessThan(10);
    for (const one of [tablet, phone]) {
      expect((await one.sessions()).map(({ shown_start }) => shown_start)).toEqual([startTimeMs]);
      expect(await one.serverSessions()).toEqual(await one.sessions());
    }
  },
);

test.each([
  [true, []],
  [false, [20]],
])(
  'a reset deletes a countdown that ran out on a sleeping device only if the account knew of it: %s',
  async (isKnown, left) => {
    const { time, phone, other: tablet, later } = await setUp();
    await tablet.setOnline(isKnown);
    await tablet.state().setTargetMs(20 * MINUTE_MS);
    await tablet.state().startTimer();
    // Gives the start of the countdown time to reach the server if the tablet is online. The 20
    // minutes then run out during the hour of sleep, before the reset, so a known run is erased
    // and an unknown one keeps its 20.
    await time.pass(SECOND_MS);
    await tablet.putAway();
    await time.pass(HOUR_MS);
    await phone.reset();
    await later(HOUR_MS);
    await tablet.setOnline(true);
    for (const one of [tablet, phone]) {
      await one.sync();
      expect((await one.sessions()).map(({ duration }) => duration / 60)).toEqual(left);
    }
  },
);

test.each<[string, (state: ReturnType<LinkedPhone['state']>) => Promise<unknown>]>([
  [
    'a countdown',
    async (state) => {
      await state.setTargetMs(HOUR_MS);
      await state.startTimer();
    },
  ],
  ['a pomodoro', (state) => state.startPomodoro()],
  ['a stopwatch that reaches its limit', (state) => state.startTimer()],
])(
  'a run stopped before a reset stays erased, even if a sleeping device still counts it: %s',
  async (_, start) => {
    const { time, phone, other: tablet, later } = await setUp();
    await start(tablet.state());
    await time.pass(SECOND_MS);
    await tablet.putAway();
    await time.pass(10 * MINUTE_MS);
    // The phone ends the run that the tablet started. The tablet sleeps through both this and the
    // reset, and on waking a day later it must not save the run as its own.
    await phone.state().stopTimer();
    await time.pass(MINUTE_MS);
    await phone.reset();
    await later(DAY_MS);
    for (const one of [tablet, phone]) {
      await one.sync();
      expect(await one.sessions()).toEqual([]);
    }
  },
);

/**
 * Pairs each deed with each situation, so a new entry in either table is tested against the whole
 * other table.
 */
const cells = Object.keys(DEEDS).flatMap((deed) =>
  Object.keys(SITUATIONS).map((situation) => [deed, situation] as const),
);

test.each(cells)('all devices agree after %s, the other one being %s', async (deed, situation) => {
  const world = await setUp();
  const { phone, other, later, open, ada } = world;
  const [act, sessions, settings] = DEEDS[deed]!;
  const [live, studied] = SITUATIONS[situation]!;
  // The deed is handed over as a function, because each situation decides at which point it
  // happens.
  await live(world, () => act(world));
  await later(DAY_MS);
  await open(other, ada);
  // The phone syncs twice: the second time it fetches what the other device has uploaded in
  // between.
  for (const one of [phone, other, phone]) await one.sync();
  // Linked only now and without data of its own, so it shows what the server alone hands to a new
  // device.
  const newcomer = await createLinkedPhone(world.time, 0);
  await open(newcomer, ada);
  for (const one of [phone, other, newcomer]) {
    // The deed's sessions come before those studied on the other device: a merged backup and a
    // session logged offline give `[1, 7]`.
    expect((await one.sessions()).map(({ duration }) => duration / 60)).toEqual([...sessions, ...studied]);
    expect(one.state().settings).toMatchObject(settings);
  }
});
