/*
 * Plays whole stories on a simulated phone, and checks what the app's state shows and which
 * sessions the database holds. A test creates a phone with some kind of native side, launches the
 * app, acts through `app.state()` and moves the time: `sleep` for time that the app doesn't watch,
 * `pass` for time that it does. A `kill` before the next `launch` shows what survives a closed
 * app, and the `trouble` flags make storage fail for a while. Sessions may be written after an
 * action has returned, so many tests call `settle` before they read them.
 */
import { afterEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { updateSettings } from '@/store/settings';
import { saveTimerSession } from '@/store/timerSessions';
import { setDayStartMinutes } from '@/utils/dayKeys';
import type { SessionRecord } from '@/utils/rows';
import { inZone } from '@/utils/testing/fixtures';
import { goalFraction, ringProgress, timerMode, waitingCycle } from '../selectors';
import type { StudyTimerState } from '../state';
import { createPhone } from '../testing/testPhone';

/**
 * Months count from zero, so this is 3 March. The expected sessions are read from this instant on.
 */
const NOON = new Date(2026, 2, 3, 12).getTime();

type Phone = Awaited<ReturnType<typeof createPhone>>;
type App = Awaited<ReturnType<Phone['launch']>>;

// Fake time and the start of the study day outlive a single phone. Without this reset, a test that
// saves 14:00 as the day's start would shift the days of the tests after it.
afterEach(() => {
  vi.useRealTimers();
  setDayStartMinutes(0);
});

/**
 * A missing time becomes an invalid date and prints as "Invalid", where `new Date(null)` would
 * pass for a real time in 1970.
 */
const clock = (ms: number | null) => new Date(ms ?? Number.NaN).toTimeString().slice(0, 8);

/**
 * Writes each session as one line, such as "12:00:00-16:00:00 3600 All". The duration is in
 * seconds and may be shorter than the span, because pauses lie within a session.
 */
async function sessions({ db }: Phone): Promise<string[]> {
  const rows = await db.all<SessionRecord>(
    'SELECT * FROM sessions WHERE start_time >= ? ORDER BY start_time',
    NOON,
  );
  return rows.map(
    ({ start_time, end_time, duration, subject, pomodoro }) =>
      `${clock(start_time)}-${clock(end_time)} ${duration} ${subject}${pomodoro ? ' pomodoro' : ''}`,
  );
}

/**
 * Starts a run and lets time go by without stopping it. The target is set first, since it decides
 * what the start begins: 0 gives a stopwatch.
 */
async function study(app: App, phone: Phone, ms: number, targetMs = 0): Promise<void> {
  await app.state().setTargetMs(targetMs);
  await app.state().startTimer();
  await phone.sleep(ms);
}

/**
 * Kills the app before the time moves, so that no part of the app can react to what happens in
 * between.
 */
async function relaunch(phone: Phone, closedMs: number): Promise<App> {
  phone.kill();
  await phone.sleep(closedMs);
  return phone.launch();
}

// Each case is a name, a story and the sessions it must leave. They run without the native module,
// so the app has to find ends, limits and day changes by itself.
test.each<[string, (app: App, phone: Phone) => Promise<unknown>, string[]]>([
  [
    'a few seconds leave nothing',
    async (app, phone) => {
      await study(app, phone, 4900);
      // The duration is still returned, in milliseconds, although no session is stored.
      expect(await app.state().stopTimer()).toEqual({ duration: 4900, saved: false });
    },
    [],
  ],
  [
    'a countdown stopped too late counts its length',
    async (app, phone) => {
      // Stopped 5 minutes after its target: the session lasts until the stop at 12:30, but counts
      // 25 minutes, which are 1500 seconds.
      await study(app, phone, 30 * MINUTE_MS, 25 * MINUTE_MS);
      await app.state().stopTimer();
    },
    ['12:00:00-12:30:00 1500 All'],
  ],
  [
    'a pause lies within its session',
    async (app, phone) => {
      // 20 and 40 minutes of study make 3600 seconds. The three hours between them widen the
      // session to 16:00 without adding to its duration.
      await study(app, phone, 20 * MINUTE_MS);
      await app.state().pauseTimer();
      await phone.sleep(3 * HOUR_MS);
      await app.state().resumeTimer();
      await phone.sleep(40 * MINUTE_MS);
      await app.state().stopTimer();
    },
    ['12:00:00-16:00:00 3600 All'],
  ],
  [
    'a forgotten stopwatch ends when its cap was reached',
    async (app, phone) => {
      await app.show('background');
      // The run is cut off after 16 of these 17 hours: 43200 seconds until midnight and 14400
      // until 04:00.
      await study(app, phone, 17 * HOUR_MS);
      await app.show('active');
      expect(phone.notes).toContain('notifyAutoStopped');
      // A run that ended at its limit an hour ago is reported, but leaves nothing to celebrate.
      expect(app.state().completedSessionDuration).toBe(0);
    },
    ['12:00:00-00:00:00 43200 All', '00:00:00-04:00:00 14400 All'],
  ],
  [
    'a new day finds a forgotten countdown ended, with its length',
    async (app, phone) => {
      // Moves to 23:50, so that the countdown's 25 minutes are split into 10 before midnight and
      // 15 after it. The app is closed at 23:55 and finds the end at 09:55, which becomes the end
      // of the second session.
      await phone.sleep(12 * HOUR_MS - 10 * MINUTE_MS);
      await study(app, phone, 5 * MINUTE_MS, 25 * MINUTE_MS);
      phone.kill();
      await phone.sleep(10 * HOUR_MS);
      const next = await phone.launch();
      expect(next.state()).toMatchObject({
        isRunning: false,
        todayTotal: 15 * MINUTE_MS,
        targetMs: 25 * MINUTE_MS,
      });
    },
    ['23:50:00-00:00:00 600 All', '00:00:00-09:55:00 900 All'],
  ],
  [
    'a run goes on over the end of the study day, which the user sets',
    async (app, phone) => {
      // The day now ends at 14:00. The run lasts from 12:01 to 15:02, which gives 119 minutes to
      // the first day and 62 to the second.
      await app.state().saveSettings({ day_start_time: '14:00' });
      await phone.pass(MINUTE_MS);
      await study(app, phone, HOUR_MS);
      expect(app.state().isRunning).toBe(true);
      await phone.sleep(2 * HOUR_MS);
      await phone.pass(MINUTE_MS);
      expect(app.state()).toMatchObject({ isRunning: true, streak: 1 });
      phone.kill();
      // No time has passed since the kill, so the streak worked out from storage must equal the
      // one that the open app showed.
      const next = await phone.launch();
      expect(next.state()).toMatchObject({ isRunning: true, streak: 1 });
      await next.state().stopTimer();
      expect(next.state().todayTotal).toBe(62 * MINUTE_MS);
    },
    ['12:01:00-14:00:00 7140 All', '14:00:00-15:02:00 3720 All'],
  ],
  [
    'a limit that is lowered ends the run but takes nothing of it away',
    async (app, phone) => {
      await study(app, phone, 6 * HOUR_MS);
      // Saving the setting ends the run, without a call of `stopTimer`. The six hours already
      // studied stay whole and aren't cut to four.
      await app.state().saveSettings({ timer_auto_stop_hours: 4 });
    },
    ['12:00:00-18:00:00 21600 All'],
  ],
  [
    'a clock that is wrong for a while adds nothing',
    async (app, phone) => {
      await study(app, phone, 10 * MINUTE_MS);
      // The shifts add up to zero, and one real second follows each of the seven. So 600 seconds
      // become 607, whatever the clock claimed in between.
      for (const shift of [
        0,
        3 * HOUR_MS,
        -3 * HOUR_MS,
        20 * MINUTE_MS,
        -20 * MINUTE_MS,
        -HOUR_MS,
        HOUR_MS,
      ]) {
        await phone.sleep(shift);
        await phone.pass(SECOND_MS);
      }
      await app.state().stopTimer();
    },
    ['12:00:00-12:10:07 607 All'],
  ],
  [
    'a clock that is set back takes away nothing that the app saw pass',
    async (app, phone) => {
      // The run starts at 13:00, sees 50 minutes pass, and is stopped when the clock says 13:30.
      // To hold all 50 minutes, its start moves back to 12:40. Without this first hour that would
      // lie before `NOON`, and `sessions` would leave the row out.
      await phone.sleep(HOUR_MS);
      await study(app, phone, 0);
      await phone.pass(50 * MINUTE_MS);
      await phone.sleep(-20 * MINUTE_MS);
      await app.state().stopTimer();
    },
    ['12:40:00-13:30:00 3000 All'],
  ],
  [
    'a run with a pause gives each day its own minutes',
    async (app, phone) => {
      // Studies from 20:00 to 20:30 and from 23:50 to 01:00. The first day gets 30 + 10 minutes
      // and the second 60, which a share by the session's span would get wrong.
      await phone.sleep(8 * HOUR_MS);
      await study(app, phone, 30 * MINUTE_MS);
      await app.state().pauseTimer();
      await phone.sleep(200 * MINUTE_MS);
      await app.state().resumeTimer();
      await phone.sleep(70 * MINUTE_MS);
      const next = await phone.launch();
      // Of the 100 minutes studied, just the hour since midnight belongs to today.
      expect(next.state().elapsedTodayMs).toBe(HOUR_MS);
      await next.state().stopTimer();
    },
    ['20:00:00-00:00:00 2400 All', '00:00:00-01:00:00 3600 All'],
  ],
  [
    'a pause in the first minute of a day doesn’t end the run',
    async (app, phone) => {
      // The pause falls on 00:00:10. The two minutes that follow let the app deal with the new day
      // while the run is paused. No session is expected, because the run is still open.
      await phone.sleep(11 * HOUR_MS);
      await study(app, phone, HOUR_MS + 10 * SECOND_MS);
      await app.state().pauseTimer();
      await phone.pass(2 * MINUTE_MS);
      expect(app.state().isPaused).toBe(true);
    },
    [],
  ],
  [
    'a run outlives the app although its keys are refused for a while',
    async (app, phone) => {
      // The keys refuse the run's start and accept it again for one second before the kill. They
      // then fail during the launch as well. The 12 seconds are 10 + 1 + 1, so neither failure may
      // lose the run.
      phone.trouble.keys = true;
      await study(app, phone, 10 * SECOND_MS);
      phone.trouble.keys = false;
      await phone.pass(SECOND_MS);
      phone.kill();
      phone.trouble.keys = true;
      const next = await phone.launch();
      phone.trouble.keys = false;
      await phone.pass(SECOND_MS);
      await next.state().stopTimer();
    },
    ['12:00:00-12:00:12 12 All'],
  ],
])('%s', async (_, play, expected) => {
  const phone = await createPhone({ kind: 'none' });
  await play(await phone.launch(), phone);
  // The stop may still be writing when the story ends. Reading earlier could miss its session.
  await phone.settle();
  expect(await sessions(phone)).toEqual(expected);
});

test.each([
  ['while the phone sleeps', 30 * MINUTE_MS],
  ['over the open app', 0],
])('without the native module, the end of a countdown %s is announced once', async (_, asleepMs) => {
  const phone = await createPhone({ kind: 'none' });
  const app = await phone.launch();
  await study(app, phone, 0, 25 * MINUTE_MS);
  // With 30 minutes asleep, the app finds the end 5 minutes late; with 0, it is watching when the
  // end comes. Both ways must lead to one announcement and the same 25 minutes.
  if (asleepMs) {
    await app.show('background');
    await phone.sleep(asleepMs);
    await app.show('active');
  } else {
    await phone.pass(25 * MINUTE_MS);
  }
  await phone.settle();
  expect(app.state().completedSessionDuration).toBe(25 * MINUTE_MS);
  // Counts this message alone, so that a second announcement of the same end would fail the test.
  expect(phone.notes.filter((note) => note === 'sendSessionCompletionNotification')).toHaveLength(1);
});

test.each([
  ['an hour ago is celebrated', HOUR_MS, 25 * MINUTE_MS],
  ['this morning is only stored', 3 * HOUR_MS, 0],
])('with the app closed, a countdown that ended %s', async (_, closedMs, completed) => {
  const phone = await createPhone();
  const app = await phone.launch();
  await study(app, phone, 5 * MINUTE_MS, 25 * MINUTE_MS);
  phone.kill();
  // The countdown needs 20 more minutes after the kill, so `closedMs` is the time since its end.
  await phone.sleep(20 * MINUTE_MS + closedMs);
  const next = await phone.launch();
  expect(next.state()).toMatchObject({ isRunning: false, completedSessionDuration: completed });
  // Whenever the end is found, the session is dated 12:25 and not at the launch.
  expect(await sessions(phone)).toEqual(['12:00:00-12:25:00 1500 All']);
});

test('a countdown that began and ended on a widget while the app was closed is celebrated, too', async () => {
  const phone = await createPhone();
  await (await phone.launch()).state().setTargetMs(25 * MINUTE_MS);
  phone.kill();
  // Started after the kill, so the app learns of both the start and the end at its next launch. It
  // ended 5 minutes before that, which is recent enough to celebrate.
  phone.widget()!.start(25 * MINUTE_MS);
  await phone.sleep(30 * MINUTE_MS);
  expect((await phone.launch()).state().completedSessionDuration).toBe(25 * MINUTE_MS);
});

test.each([
  ['a countdown', 25 * MINUTE_MS, ['sendSessionCompletionNotification']],
  ['a stopwatch at its cap', 0, ['notifyAutoStopped', 'sendSessionCompletionNotification']],
])('when the native side ends %s, the user is notified', async (_, targetMs, told) => {
  const phone = await createPhone();
  const app = await phone.launch();
  await app.state().saveSettings({ timer_auto_stop_hours: 1 });
  await study(app, phone, 0, targetMs);
  // Long enough for both cases: the countdown ends after 25 minutes, the stopwatch at its limit of
  // one hour.
  await phone.pass(HOUR_MS + SECOND_MS);
  // Compares the whole list, so an extra message, a repeated one or another order fails.
  expect(phone.notes.filter((note) => /Completion|AutoStopped/.test(note))).toEqual(told);
});

// A celebration lasts until the study day in which the run ended is over. The run of 13 hours ends
// at 01:00 and still shows at 07:00. With days that start at 04:00, a run that ended at 13:00
// still shows at 03:00. With midnight as the limit, it is gone by 01:00.
test.each<[string, boolean, number, string, (app: App, phone: Phone) => Promise<App>]>([
  ['brought back on the same day', true, 1, '00:00', (_, phone) => phone.launch()],
  ['brought back the next morning', false, 1, '00:00', (_, phone) => relaunch(phone, 19 * HOUR_MS)],
  ['of a run over midnight, brought back', true, 13, '00:00', (_, phone) => relaunch(phone, 6 * HOUR_MS)],
  [
    'brought back at night, before the day ends',
    true,
    1,
    '04:00',
    (_, phone) => relaunch(phone, 14 * HOUR_MS),
  ],
  ['left open overnight', false, 1, '00:00', (app, phone) => phone.pass(12 * HOUR_MS).then(() => app)],
  [
    'found when the phone is opened the next morning',
    false,
    1,
    '00:00',
    async (app, phone) => {
      await app.show('background');
      await phone.sleep(19 * HOUR_MS);
      await app.show('active');
      return app;
    },
  ],
])('a celebration %s shows: %s', async (_, isShown, hours, day_start_time, goOn) => {
  const phone = await createPhone();
  const app = await phone.launch();
  await app.state().saveSettings({ day_start_time });
  await study(app, phone, hours * HOUR_MS);
  await app.state().stopTimer();
  await phone.settle();
  expect(app.state().completedSessionDuration).toBe(hours * HOUR_MS);
  expect((await goOn(app, phone)).state().completedSessionDuration > 0).toBe(isShown);
});

test.each(['module', 'none'] as const)(
  'a forgotten stopwatch that ended hours ago is reported, not celebrated (%s)',
  async (kind) => {
    const phone = await createPhone({ kind });
    const app = await phone.launch();
    await app.state().saveSettings({ timer_auto_stop_hours: 4 });
    await app.show('background');
    // The limit is reached at 16:00, but the app looks at 20:00. When the stop is noticed at once,
    // as in the test of the native side above, a completion message follows; here it must not.
    await study(app, phone, 8 * HOUR_MS);
    await app.show('active');
    expect(phone.notes.filter((note) => /Completion|AutoStopped/.test(note))).toEqual(['notifyAutoStopped']);
  },
);

test.each([
  ['at its end', 'sleep', 0, 1500],
  ['just after its end was seen', 'pass', 1, 1500],
  ['when the next has begun unseen', 'sleep', 6 * MINUTE_MS, 1560],
] as const)('stopping a focus block %s ends the cycle', async (_, how, lateMs, seconds) => {
  const phone = await createPhone();
  const app = await phone.launch();
  await app.state().startPomodoro();
  // Six minutes late means 5 minutes of break and 1 minute of the next block. That minute is kept,
  // which makes 1560 seconds.
  await phone[how](25 * MINUTE_MS + lateMs);
  await app.state().stopTimer();
  // A cycle that was still alive somewhere would have begun more blocks in these hours, and would
  // show up as a `pomo` or as extra seconds.
  await phone.sleep(3 * HOUR_MS);
  expect([(await phone.launch()).state().pomo, await phone.studied()]).toEqual([null, seconds]);
});

test('a widget’s stop at a focus block’s end ends the cycle, too', async () => {
  const phone = await createPhone();
  const app = await phone.launch();
  await app.state().startPomodoro();
  await phone.sleep(25 * MINUTE_MS);
  // At exactly 25 minutes the block is also complete, which would normally lead to a break. The
  // stop has to win, and the block keeps its 1500 seconds.
  phone.widget()?.stop();
  await phone.settle();
  expect([app.state().pomo, await phone.studied()]).toEqual([null, 1500]);
});

test('a pomodoro cycle goes through its phases, whether or not the app is open', async () => {
  const phone = await createPhone();
  let app = await phone.launch();
  await app.state().addSubject('Maths');
  await app.state().addSubject('Spanish');
  await app.state().saveSettings({ timer_mode: 'pomodoro', pomodoro_every: 3 });
  app.state().setCurrentSubject('Maths');
  // Two starts at once, as from a double tap, must begin a single run. A second one would show up
  // in the sessions at the end.
  await Promise.all([app.state().startTimer(), app.state().startTimer()]);
  expect(app.state()).toMatchObject({ isRunning: true, displayClock: '25:00', currentSubject: 'Maths' });

  // Sleeps until 2 seconds before the block's end, then lets the app watch 3 seconds. The break is
  // 1 second old, hence 04:59.
  await phone.sleep(25 * MINUTE_MS - 2 * SECOND_MS);
  await phone.pass(3 * SECOND_MS);
  expect(app.state()).toMatchObject({ isRunning: false, displayClock: '04:59', pomo: { phase: 'short' } });
  // Chosen in the break and followed at once by a kill, so the next block gets this subject only
  // if it was stored right away.
  app.state().setCurrentSubject('Spanish');
  phone.kill();
  app = await phone.launch();
  await phone.sleep(5 * MINUTE_MS - 2 * SECOND_MS);
  await phone.pass(2 * SECOND_MS);
  expect(app.state()).toMatchObject({ isRunning: true, displayClock: '24:59', currentSubject: 'Spanish' });

  // Half an hour from 12:30:01 spans the rest of the second block, its break and the first second
  // of the third block. The relaunched app must catch up on both changes.
  phone.kill();
  await phone.sleep(30 * MINUTE_MS);
  app = await phone.launch();
  expect(app.state()).toMatchObject({
    isRunning: true,
    displayClock: '24:59',
    pomo: { phase: 'focus', done: 2 },
  });
  // The third block completes a round, since `pomodoro_every` is 3, so a long break follows
  // instead of a short one.
  await phone.sleep(25 * MINUTE_MS);
  await phone.pass(SECOND_MS);
  expect(app.state()).toMatchObject({
    isRunning: false,
    pomo: { phase: 'long' },
    todayTotal: 75 * MINUTE_MS,
  });
  app.state().endPomodoro();
  // With the cycle gone, the mode is still pomodoro, so the clock shows the length of the next
  // focus block and not the day's total.
  expect(app.state()).toMatchObject({ pomo: null, displayClock: '25:00' });
  expect(await sessions(phone)).toEqual([
    '12:00:00-12:25:00 1500 Maths pomodoro',
    '12:30:00-12:55:00 1500 Spanish pomodoro',
    '13:00:00-13:25:00 1500 Spanish pomodoro',
  ]);
});

// A block that lacks one second still counts as a pomodoro: 1499 seconds keep the mark, 1498 lose
// it. The cycle ends in both cases.
test.each([
  [25 * MINUTE_MS - SECOND_MS, '12:00:00-12:24:59 1499 All pomodoro'],
  [25 * MINUTE_MS - 2 * SECOND_MS, '12:00:00-12:24:58 1498 All'],
])('a focus block that is stopped after %i ms ends its cycle, and is saved as %s', async (ms, session) => {
  const phone = await createPhone();
  const app = await phone.launch();
  await app.state().startPomodoro();
  await phone.sleep(ms);
  await app.state().stopTimer();
  expect(app.state()).toMatchObject({ isRunning: false, pomo: null });
  await phone.settle();
  expect(await sessions(phone)).toEqual([session]);
});

// `last` is the streak remembered before the run, `stored` the one remembered after it. A streak
// that broke from 10 to 2 lowers the number without a message, so that later milestones can be
// announced again.
test.each([
  { streak: 7, last: 7, stored: '7', isTold: false },
  { streak: 10, last: 7, stored: '10', isTold: true },
  { streak: 10, last: 7, stored: '10', isTold: true, isFull: true },
  { streak: 2, last: 10, stored: '2', isTold: false },
  { streak: 3, last: 2, stored: '3', isTold: true },
])(
  'a streak of $streak days, last announced at $last days, is announced: $isTold',
  async ({ streak, last, stored, isTold, isFull = false }) => {
    const phone = await createPhone();
    // Fills the days before today, so the run below adds the last one: for a streak of 7, six
    // sessions are saved here.
    for (let day = 1; day < streak; day++) {
      const start = NOON - day * 24 * HOUR_MS;
      await saveTimerSession('All', start, start + HOUR_MS, 3600, {}, phone.db);
    }
    phone.disk.set('last_notified_streak_milestone', String(last));
    const app = await phone.launch();
    await study(app, phone, 2 * HOUR_MS);
    // In the full case, the announced streak can't be written when the run stops. It must still be
    // announced, and be stored during the minute that passes afterwards.
    phone.trouble.keysWriting = isFull;
    await app.state().stopTimer();
    await phone.settle();
    phone.trouble.keysWriting = false;
    await phone.pass(MINUTE_MS);
    expect(app.state()).toMatchObject({
      streak,
      goalJustReached: true,
      lastStreakMilestone: isTold ? streak : 0,
    });
    expect(phone.disk.get('last_notified_streak_milestone')).toBe(stored);
    expect(phone.notes.includes('sendStreakMilestoneNotification')).toBe(isTold);
    // Clearing must reach storage as well, or the next launch would celebrate the same session
    // again.
    await app.state().clearCompletedSession();
    expect((await phone.launch()).state()).toMatchObject({
      completedSessionDuration: 0,
      goalJustReached: false,
    });
  },
);

test('a goal that was reached on a full phone is celebrated once there is space, even if more was studied since', async () => {
  const phone = await createPhone();
  // Written straight to the database before the launch, so the app reads the goal as it starts.
  await updateSettings({ goal_hours: 1 }, phone.db);
  const app = await phone.launch();
  phone.trouble.writing = true;
  // The second run crosses the goal of 60 minutes, with 20 + 45 = 65, but none of the three can be
  // saved yet. When they are saved together, the total jumps to 130, and the goal must still count
  // as just reached.
  for (const minutes of [20, 45, 65]) {
    await study(app, phone, minutes * MINUTE_MS);
    await app.state().stopTimer();
  }
  phone.trouble.writing = false;
  await phone.pass(MINUTE_MS);
  expect(app.state()).toMatchObject({ goalJustReached: true, todayTotal: 130 * MINUTE_MS });
});

describe.each(['module', 'stand-in', 'none'] as const)('with the native side %s', (kind) => {
  // Writes past the app to the database and then asks it to refresh, as when a choice arrives from
  // another device.
  const chooseElsewhere = async (app: App, phone: Phone, timer_mode: 'timer' | 'pomodoro') => {
    await updateSettings({ timer_mode }, phone.db);
    await app.state().refreshAfterRemoteChange();
  };

  // Each case starts from a countdown of 45 minutes, which the test sets before it calls `choose`.
  // So a case also shows whether a later choice replaces that target.
  test.each<[string, (app: App, phone: Phone) => unknown]>([
    ['a countdown', () => {}],
    ['pomodoro, chosen elsewhere', (app, phone) => chooseElsewhere(app, phone, 'pomodoro')],
    [
      'a stopwatch, chosen elsewhere after pomodoro',
      async (app, phone) => {
        await chooseElsewhere(app, phone, 'pomodoro');
        await chooseElsewhere(app, phone, 'timer');
      },
    ],
    [
      'pomodoro, chosen elsewhere during a run',
      async (app, phone) => {
        // The mode changes under a going run. It may take effect once that run has stopped.
        await study(app, phone, MINUTE_MS, 45 * MINUTE_MS);
        await chooseElsewhere(app, phone, 'pomodoro');
        await app.state().stopTimer();
      },
    ],
    ['a stopwatch after a reset', (app) => app.state().wipeData()],
    [
      'the next block, with a countdown chosen in the break',
      async (app, phone) => {
        await app.state().startPomodoro();
        // One minute into the short break. The target set now must not turn the cycle's next block
        // into a countdown.
        await phone.pass(26 * MINUTE_MS);
        await app.state().setTargetMs(45 * MINUTE_MS);
      },
    ],
  ])('the clock shows what the start button would begin: %s', async (_, choose) => {
    const phone = await createPhone({ kind });
    const first = await phone.launch();
    await first.state().setTargetMs(45 * MINUTE_MS);
    await choose(first, phone);
    // Asks the open app first, then a new launch, so the same rules are checked against memory and
    // against storage. The second round follows a start and a stop by the first.
    for (const open of [() => first, phone.launch]) {
      await phone.pass(SECOND_MS);
      const { state } = await open();
      // Taken before the start, because starting changes the mode, the cycle and the clock that
      // are compared below.
      const shown = state();
      const mode = timerMode(shown);
      const cycle = waitingCycle(shown);
      if (cycle) expect(ringProgress(shown)).toBeCloseTo(shown.breakRemainingMs / cycle.config.shortMs);
      if (mode === 'pomodoro') expect(ringProgress(shown)).toBe(goalFraction(shown));
      await state().startTimer();
      // The start begins a pomodoro block in two cases: when the mode is pomodoro, or when a cycle
      // is waiting in its break.
      expect(state().pomo !== null).toBe(mode === 'pomodoro' || cycle !== null);
      // An idle stopwatch shows the day's total but starts at zero, so it is the exception. A
      // waiting cycle is left out, since its clock shows the break and not the next block.
      if (!cycle) expect(state().displayClock).toBe(mode === 'timer' ? '00:00' : shown.displayClock);
      await state().stopTimer();
    }
  });
});

test('settings and subjects that change at the same time are all kept, and so is the run', async () => {
  const phone = await createPhone();
  const app = await phone.launch();
  // Another subject used to be called Algebra.
  await app.state().addSubject('Algebra');
  // Frees the name Algebra, which Maths takes over below. The run's session must end up under the
  // new Algebra, not under Geometry.
  await app.state().renameSubject('Algebra', 'Geometry');
  await app.state().addSubject('Maths');
  app.state().setCurrentSubject('Maths');
  await study(app, phone, MINUTE_MS);
  // Sent without waiting for one another. If one of them wrote back settings it had read before
  // the others changed them, a change would be lost.
  await Promise.all([
    app.state().saveSettings({ goal_hours: 4 }),
    app.state().saveSettings({ theme: 'light', focus_alarm_enabled: true }),
    app.state().renameSubject('Maths', 'Algebra'),
  ]);
  expect(app.state()).toMatchObject({
    currentSubject: 'Algebra',
    settings: { goal_hours: 4, theme: 'light' },
  });
  // The subject is deleted while its run is going. The run keeps it until the stop, and the choice
  // falls back to All afterwards.
  await app.state().deleteSubject('Algebra');
  expect(app.state().currentSubject).toBe('Algebra');
  phone.trouble.writing = true;
  // A refused write is answered with `false`, and the old goal of 4 hours stays in the state.
  expect(await app.state().saveSettings({ goal_hours: 5 })).toBe(false);
  // Stops while the database still refuses writes. The minute counts in the day's total at once,
  // and its session is saved after the trouble has ended.
  await app.state().stopTimer();
  expect(app.state()).toMatchObject({
    currentSubject: 'All',
    todayTotal: MINUTE_MS,
    settings: { goal_hours: 4 },
  });
  phone.trouble.writing = false;
  await phone.pass(MINUTE_MS);
  expect(await sessions(phone)).toEqual(['12:00:00-12:01:00 60 Algebra']);
  // A countdown that runs out shows that the alarm setting, saved together with the other changes,
  // was kept.
  await study(app, phone, 5 * MINUTE_MS, 5 * MINUTE_MS);
  await phone.pass(SECOND_MS);
  expect(app.state().isAlarmRinging).toBe(true);
});

test('the timer doesn’t start before the settings can be read', async () => {
  const phone = await createPhone();
  // Gives the database a value to recognise, so that the retry below is seen to load what is
  // stored.
  await updateSettings({ onboarding_complete: true }, phone.db);
  phone.trouble.reading = true;
  const app = await phone.launch();
  // Outlasts the start-up's retries, which wait 300 and then 1000 ms, so the failure is final and
  // not just pending.
  await phone.pass(2 * SECOND_MS);
  expect(app.state()).toMatchObject({ isInitialized: true, settingsLoaded: false, loadFailed: true });
  phone.trouble.reading = false;
  // A failed start can be repeated without a new launch, and must clear `loadFailed`.
  await app.state().retryLoad();
  expect(app.state()).toMatchObject({ loadFailed: false, settings: { onboarding_complete: true } });
});

test('wiped data doesn’t come back', async () => {
  const phone = await createPhone();
  const app = await phone.launch();
  await app.state().setTargetMs(25 * MINUTE_MS);
  await app.state().startPomodoro();
  // The focus block ends while the database refuses writes, so its session is left waiting to be
  // saved. The first wipe fails for the same reason, and has to say so by rejecting.
  phone.trouble.writing = true;
  await phone.sleep(25 * MINUTE_MS);
  await expect(app.state().wipeData()).rejects.toThrow();
  phone.trouble.writing = false;
  // Starts a run on the widget just before the second wipe, which must drop it along with the
  // session that is still waiting.
  phone.widget()?.start();
  await app.state().wipeData();
  const idle: Partial<StudyTimerState> = { isRunning: false, todayTotal: 0, targetMs: 0, pomo: null };
  expect(app.state()).toMatchObject(idle);
  // A new launch reads what is stored, so anything that the wipe left behind would return here.
  expect((await phone.launch()).state()).toMatchObject({ ...idle, completedSessionDuration: 0 });
  expect(await sessions(phone)).toEqual([]);
});

test.each([0, 25 * MINUTE_MS])(
  'a run from before a flight keeps its day (countdown: %i ms)',
  async (targetMs) => {
    // Registered before the zone changes, so that it is set back even if the test fails.
    onTestFinished(() => inZone('UTC'));
    inZone('Europe/London');
    const phone = await createPhone();
    const app = await phone.launch();
    // The run starts at 21:00 in London, which is already 02:30 of the next day in Kolkata. Its
    // day must come from where it began.
    await phone.sleep(9 * HOUR_MS);
    await study(app, phone, HOUR_MS, targetMs);
    // The stopwatch is paused so that it doesn't count the flight; the countdown has ended by
    // itself after 25 minutes.
    if (!targetMs) await app.state().pauseTimer();
    phone.kill();
    inZone('Asia/Kolkata');
    await phone.sleep(10 * HOUR_MS);
    await (await phone.launch()).state().stopTimer();
    await phone.settle();
    expect([...(await phone.studiedByDay()).keys()]).toEqual(['2026-03-03']);
  },
);

test('each second of a run changes only the shown times', async () => {
  const phone = await createPhone();
  const app = await phone.launch();
  await study(app, phone, MINUTE_MS, 25 * MINUTE_MS);
  await phone.pass(SECOND_MS);
  const before = app.state();
  await phone.pass(SECOND_MS);
  // Compares by identity, so an object that was rebuilt with equal contents would count as
  // changed, too. Whatever reads the settings or the cycle must not see a new value every second.
  const changed = Object.entries(app.state()).filter(
    ([key, value]) => value !== before[key as keyof typeof before],
  );
  expect(changed.map(([key]) => key).sort()).toEqual([
    'displayClock',
    'displayTime',
    'elapsedMs',
    'elapsedTodayMs',
    'remainingMs',
  ]);
});
