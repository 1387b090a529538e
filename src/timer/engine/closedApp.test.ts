/*
 * Checks that study time survives while the app is closed and the widget or the native side
 * carries on alone. Each scenario launches the app on a simulated phone, kills it, taps or sleeps,
 * and launches it again, so that the new launch has to work out what happened. The phone's clock
 * is at 12:00 when a test begins, and the expected rows follow from the waits. Later tests check
 * in the same way the widget's subject, pomodoro blocks and alarms.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { SessionRecord } from '@/utils/rows';
import { createPhone } from '../testing/testPhone';

// Runs after a failed test too, so a simulated clock doesn't leak into the next one.
afterEach(() => void vi.useRealTimers());

type Phone = Awaited<ReturnType<typeof createPhone>>;
type App = Awaited<ReturnType<Phone['launch']>>;

const minutes = (count: number) => count * MINUTE_MS;
/**
 * Gives the local time as `HH:MM`. A missing time becomes `Inval`, the start of `Invalid Date`, so
 * the comparison fails visibly instead of showing a time in 1970.
 */
const clock = (ms: number | null) => new Date(ms ?? Number.NaN).toTimeString().slice(0, 5);

/**
 * Writes each stored session as start, end and studied minutes: 600 s from 12:00 become
 * `12:00-12:10 10`. The minutes can be fewer than the span, because pauses lie within it.
 */
async function sessions({ db }: Phone): Promise<string[]> {
  const rows = await db.all<SessionRecord>('SELECT * FROM sessions ORDER BY start_time');
  return rows.map(
    ({ start_time, end_time, duration }) => `${clock(start_time)}-${clock(end_time)} ${duration / 60}`,
  );
}

/** Taps on the widget. Numbers are waits in minutes. */
async function tap({ widget, sleep }: Phone, ...steps: (number | 'start' | 'pause' | 'resume' | 'stop')[]) {
  // Taps take no time of their own. Only the numbers move the clock, so the times of a scenario
  // are the sums of its waits.
  for (const step of steps) {
    if (typeof step === 'number') await sleep(minutes(step));
    else widget()?.[step]();
  }
}

/**
 * Each row has a name, what the user does (mostly on the widget, with the app closed), and the sessions that
 * are stored after the app is opened and the run stopped.
 */
test.each<[string, (app: App, phone: Phone) => Promise<unknown>, string[]]>([
  [
    'a run after one that was begun in the app',
    async (app, phone) => {
      await app.state().startTimer();
      phone.kill();
      await tap(phone, 10, 'stop', 5, 'start', 20);
    },
    ['12:00-12:10 10', '12:15-12:35 20'],
  ],
  [
    'a run after a countdown that ended by itself',
    async (app, phone) => {
      await app.state().setTargetMs(minutes(25));
      await app.state().startTimer();
      phone.kill();
      // The countdown is over at 12:25, five minutes before the tap at 12:30. The new run must
      // neither extend the old one nor replace it.
      await tap(phone, 30, 'start', 40);
    },
    ['12:00-12:25 25', '12:30-13:10 40'],
  ],
  [
    'several runs in a row, with the app opened in between',
    async (_, phone) => {
      phone.kill();
      await tap(phone, 'start', 10, 'stop', 5, 'start', 5);
      await phone.launch();
      phone.kill();
      // The last run starts at 12:50, pauses from 13:00 to 13:10 and goes on until 13:30. Its row
      // starts at 13:00, because the 30 studied minutes are counted back from the end.
      await tap(phone, 5, 'stop', 5, 'start', 10, 'stop', 10, 'start', 10, 'pause', 10, 'resume', 20);
    },
    ['12:00-12:10 10', '12:15-12:25 10', '12:30-12:40 10', '13:00-13:30 30'],
  ],
  [
    'a run over the start of the day',
    async (_, phone) => {
      phone.kill();
      await tap(phone, 11 * 60, 'start', 2 * 60);
    },
    ['23:00-00:00 60', '00:00-01:00 60'],
  ],
  [
    'a run paused twice around the start of the day, of which only the total is known,',
    async (_, phone) => {
      phone.kill();
      await tap(phone, 11 * 60, 'start', 10);
      await phone.launch();
      phone.kill();
      await tap(phone, 30, 'pause', 40, 'resume');
      // This is 00:20, the time of the resume. The student studies 40 minutes on each side of
      // midnight, but only the total of 80 is known, so the expected rows put 60 into the hour
      // before midnight and 20 after it.
      const startEpochMs = String(Date.now());
      await tap(phone, 40, 'pause');
      // Imitates a module that keeps the start of the last segment during a pause.
      const { state, ...others } = JSON.parse(phone.disk.get('native_module')!);
      phone.disk.set('native_module', JSON.stringify({ ...others, state: { ...state, startEpochMs } }));
    },
    ['23:00-00:00 60', '00:00-01:00 20'],
  ],
  [
    'a pause that the app saw, and a resume and another pause on the next day,',
    async (app, phone) => {
      await phone.sleep(minutes(11 * 60 + 40));
      await app.state().startTimer();
      await phone.sleep(minutes(10));
      await app.state().pauseTimer();
      phone.kill();
      // The resume comes at 00:05 and the second pause at 00:10. The 10 minutes that the app saw
      // before midnight must stay on the old day, and only the 5 new ones go to the next.
      await tap(phone, 15, 'resume', 5, 'pause');
    },
    ['23:40-00:00 10', '00:00-00:10 5'],
  ],
  [
    'a pause on the widget, and a resume there on the next day,',
    async (_, phone) => {
      phone.kill();
      await tap(phone, 11 * 60 + 40, 'start', 10, 'pause');
      await phone.launch();
      phone.kill();
      await tap(phone, 15, 'resume', 5);
    },
    ['23:40-00:00 10', '00:00-00:10 5'],
  ],
  [
    'an evening on the widget, paused there and once more in the app, and a morning on it',
    async (_, phone) => {
      phone.kill();
      await tap(phone, 8 * 60, 'start', 30, 'pause', 60);
      const app = await phone.launch();
      await app.state().resumeTimer();
      await phone.sleep(minutes(10));
      await app.state().pauseTimer();
      phone.kill();
      // The evening has 30 minutes from the widget and 10 from the app. The resume at 09:40 adds
      // 50 to the new day, whose row begins at midnight.
      await tap(phone, 12 * 60, 'resume', 50, 'stop');
    },
    ['20:00-00:00 40', '00:00-10:30 50'],
  ],
  [
    'an evening on the widget, whose start is known only from a usage event in the morning,',
    async (_, phone) => {
      phone.kill();
      await tap(phone, 8 * 60, 'start');
      // Records the true start, 20:00. The pause at 22:00 leaves 120 minutes, and the app first
      // hears of them at 09:00, so the row ends then but holds no more than was studied.
      const events = [{ name: 'session_started_widget', at: Date.now() }];
      phone.disk.set(
        'native_module',
        JSON.stringify({ ...JSON.parse(phone.disk.get('native_module')!), events }),
      );
      await tap(phone, 120, 'pause', 11 * 60);
    },
    ['20:00-09:00 120'],
  ],
  [
    'a countdown that was resumed on the widget and stopped there long after its end',
    async (app, phone) => {
      await app.state().setTargetMs(minutes(25));
      await app.state().startTimer();
      await phone.sleep(minutes(5));
      await app.state().pauseTimer();
      phone.kill();
      // Five minutes were studied before the pause, so the resume at 12:10 leaves 20. The run ends
      // at 12:30, although the tap on stop comes at 15:10.
      await tap(phone, 5, 'resume', 180, 'stop');
    },
    ['12:00-12:30 25'],
  ],
  [
    'a forgotten run',
    async (_, phone) => {
      phone.kill();
      // Twenty hours pass, but a stopwatch counts for at most 16: 720 minutes up to midnight and
      // 240 after it.
      await tap(phone, 'start', 11 * 60, 9 * 60);
    },
    ['12:00-00:00 720', '00:00-04:00 240'],
  ],
  [
    'a run that the app could not store before it was killed',
    async (_, phone) => {
      phone.kill();
      await tap(phone, 'start', 10);
      phone.trouble.keysWriting = true;
      // This launch sees the run but can't write its keys. The next one has to find the full 20
      // minutes from the native side.
      await phone.launch();
      phone.kill();
      phone.trouble.keysWriting = false;
      await phone.sleep(minutes(10));
    },
    ['12:00-12:20 20'],
  ],
])('%s counts in full', async (_, play, expected) => {
  const phone = await createPhone();
  await play(await phone.launch(), phone);
  const app = await phone.launch();
  await app.state().stopTimer();
  await phone.settle();
  expect(await sessions(phone)).toEqual(expected);
  phone.kill();
  await phone.sleep(HOUR_MS);
  // A stored run must not come back: an hour later, a fresh launch finds nothing running.
  expect((await phone.launch()).state().isRunning).toBe(false);
});

test('the subject chosen on the widget stays chosen there when it is renamed', async () => {
  const phone = await createPhone();
  const app = await phone.launch();
  await app.state().addSubject('Maths');
  phone.widget()!.choose('Maths');
  await phone.settle();
  await app.state().renameSubject('Maths', 'Algebra');
  expect(phone.widget()!.shows().currentSubject).toBe('Algebra');
});

test.each(['module', 'stand-in'] as const)(
  'a block that the cycle began while the app was closed is taken over (%s)',
  async (kind) => {
    const phone = await createPhone({ kind });
    await (await phone.launch()).state().startPomodoro();
    phone.kill();
    // The 35 minutes cover the first block (25), the break (5) and 5 minutes of the second block.
    await phone.sleep(minutes(35));
    const app = await phone.launch();
    expect(app.state()).toMatchObject({ isRunning: true, elapsedMs: minutes(5), pomo: { done: 1 } });
    await app.state().stopTimer();
    await phone.settle();
    expect(await sessions(phone)).toEqual(['12:00-12:25 25', '12:30-12:35 5']);
  },
);

test.each([
  ['the block', 10, 20],
  ['the break before it', 27, 30],
])('a focus block ends with its alarm, even if the app was opened during %s', async (_, before, after) => {
  const phone = await createPhone();
  let app = await phone.launch();
  await app.state().saveSettings({ focus_alarm_enabled: true });
  await app.state().startPomodoro();
  phone.kill();
  await phone.sleep(minutes(before));
  app = await phone.launch();
  // In the second case the app opens at 12:27, after the first block's end. Silencing the alarm
  // here makes sure that the last check sees the one of the block from 12:30 to 12:55.
  app.state().stopAlarmRing();
  phone.kill();
  await phone.sleep(minutes(after));
  expect((await phone.launch()).state().isAlarmRinging).toBe(true);
});

test.each([
  ['on', 'module'],
  ['off', 'module'],
  ['on', 'stand-in'],
  ['off', 'stand-in'],
] as const)('an alarm switched %s in a countdown changes only for the next one (%s)', async (what, kind) => {
  const phone = await createPhone({ kind });
  let app = await phone.launch();
  await app.state().saveSettings({ focus_alarm_enabled: what === 'off' });
  await app.state().setTargetMs(minutes(25));
  await app.state().startTimer();
  await app.state().saveSettings({ focus_alarm_enabled: what === 'on' });
  phone.kill();
  await phone.sleep(minutes(20));
  app = await phone.launch();
  // The extra 10 s exceed the 5 s that the app may leave the native side to end a countdown.
  await phone.pass(minutes(5) + 10 * SECOND_MS);
  expect(app.state()).toMatchObject({ isRunning: false, isAlarmRinging: what === 'off' });
  await app.state().startTimer();
  await phone.pass(minutes(25) + 10 * SECOND_MS);
  expect(app.state()).toMatchObject({ isRunning: false, isAlarmRinging: what === 'on' });
});
