/*
 * Drives the module through the bridge, as the app would, against a fake clock and outlets that
 * record sounds and notifications. A page is one module with its own outlets, while `disk` is
 * shared, so several pages behave like tabs or later launches over the same storage. Closing a
 * page means dropping its timers and moving the clock. What a new page then reports must therefore
 * come from the stored state alone.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MINUTE_MS } from '@/core/time';
import { CLASSIC } from '@/utils/pomodoro';
import { createWidgetBridge } from '../bridge';
import { alarmUri } from '../resources';
import { testOutlets } from '../testing/testOutlets';
import { createStandIn } from './module';

const START = Date.UTC(2026, 2, 3, 12);
/**
 * Outlives the pages of one test, which is how a reopened page finds its run. Emptied before each
 * test.
 */
const disk = new Map<string, string>();

beforeEach(() => {
  disk.clear();
  // Must run before a page opens, because the herald compares alarm times with the moment of its
  // creation, and the clock's `now` is taken from `Date` as it is then.
  vi.useFakeTimers({ now: START });
});
afterEach(() => void vi.useRealTimers());

const at = (minutes: number) => START + minutes * MINUTE_MS;

function openPage(kind?: Parameters<typeof testOutlets>[0]) {
  const { outlets, ...device } = testOutlets(kind);
  const { module } = createStandIn({
    storage: { getSync: (key) => disk.get(key) ?? null, setSync: (key, value) => void disk.set(key, value) },
    clock: {
      now: Date.now,
      after(ms, task) {
        const timer = setTimeout(task, ms);
        return () => clearTimeout(timer);
      },
    },
    outlets,
  });
  return { bridge: createWidgetBridge(module), ...device };
}

/** Closes every page, and opens a new one this many minutes after the start. */
function reopenAt(minutes: number) {
  // Without this, timers of the closed page could still fire later and settle a run that only the
  // new page should settle. Setting the system time fires no timers itself.
  vi.clearAllTimers();
  vi.setSystemTime(at(minutes));
  return openPage();
}

/** Writes the same state as the app when its run is paused or resumed. */
function pauseAfter({ bridge }: ReturnType<typeof openPage>, minutes: number): void {
  // The start stays as it was: while a run is paused, only `baseElapsedMs` counts.
  bridge.setWidgetState({ paused: true, baseElapsedMs: minutes * MINUTE_MS });
}
function resume({ bridge }: ReturnType<typeof openPage>): void {
  bridge.setWidgetState({ paused: false, startEpochMs: Date.now() });
}

/** Writes the same state as the app when a run begins. */
function beginRun({ bridge }: ReturnType<typeof openPage>, targetMs: number) {
  bridge.setWidgetState({ isRunning: true, startEpochMs: Date.now(), baseElapsedMs: 0, targetMs });
  // Comes after the state, because the module adds the run's elapsed time to the time left. A run
  // without a target gets 60 minutes.
  bridge.scheduleWidgetCountdownDone(targetMs || 60 * MINUTE_MS);
}

test('the widget state reads as text, keeps what is not overwritten, and never holds a key to the server', () => {
  const { bridge } = openPage();
  bridge.setWidgetState({
    isRunning: true,
    startEpochMs: 1.5e12 + 0.4,
    subjects: ['All'],
    cloudKey: 'secret',
  });
  bridge.setWidgetState({ paused: false });
  // Read through a second page, so the values must have reached the disk. The fraction of the
  // start time is rounded away.
  expect(openPage().bridge.getWidgetState()).toMatchObject({
    isRunning: 'true',
    paused: 'false',
    startEpochMs: '1500000000000',
    subjects: '["All"]',
    cloudKey: '',
  });
});

test('a cycle continues while the page is closed', () => {
  const { bridge } = openPage();
  bridge.pomodoroCommand('start', { config: CLASSIC, subject: 'Art', subjectColor: '#EF4444' });
  const later = reopenAt(61).bridge;
  // Blocks of 25 minutes and breaks of 5 put the third block at minute 60, so one minute later two
  // blocks are done. The id is still the start of the cycle.
  expect(later.pomodoroCommand('advance')).toMatchObject({ phase: 'focus', done: 2, id: START });
  const block = { subject: 'Art', durationSec: 1500, pomodoro: 1, pomoBlock: true };
  expect(later.peekPendingStops()).toEqual([
    { ...block, startMs: START, endMs: at(25) },
    { ...block, startMs: at(30), endMs: at(55) },
  ]);
  expect(later.getWidgetState()).toMatchObject({
    isRunning: 'true',
    startEpochMs: String(at(60)),
    targetMs: String(25 * MINUTE_MS),
  });
  const muchLater = reopenAt(600).bridge;
  expect(muchLater.pomodoroCommand('advance')).toBeUndefined();
  // The two stops from before were never cleared, and the blocks from 60 to 85 and from 90 to 115
  // join them.
  expect(muchLater.peekPendingStops()).toHaveLength(4);
});

// The run studies for 10 minutes and resumes at minute 20. The countdown has 15 of its 25 minutes
// left, and so ends at 35; the stopwatch has 50 of its 60 left, and ends at 70.
test.each([
  ['countdown', 25, 35],
  ['stopwatch', 0, 70],
])('a %s ends on time while the page is closed, and its pause doesn’t count', (_, targetMin, endMin) => {
  const page = openPage();
  page.bridge.setWidgetState({ autoStopMs: 60 * MINUTE_MS });
  beginRun(page, targetMin * MINUTE_MS);
  vi.setSystemTime(at(10));
  pauseAfter(page, 10);
  expect(reopenAt(20).bridge.getWidgetState()).toMatchObject({ isRunning: 'true', paused: 'true' });
  resume(openPage());
  const { bridge } = reopenAt(1000);
  expect(bridge.getWidgetState().isRunning).toBe('false');
  expect(bridge.peekPendingStops()).toMatchObject([
    { startMs: START, endMs: at(endMin), durationSec: (endMin - 10) * 60, pomoBlock: false },
  ]);
});

test('a paused run is never ended', () => {
  const page = openPage();
  beginRun(page, 25 * MINUTE_MS);
  pauseAfter(page, 0);
  expect(reopenAt(5000).bridge.getWidgetState().isRunning).toBe('true');
});

// The studied time is 0 both before and after this pause, so only the paused flag tells a resumed
// run from a new one.
test('a run paused in its first moment keeps its start', () => {
  const page = openPage();
  beginRun(page, 0);
  pauseAfter(page, 0);
  vi.setSystemTime(at(10));
  resume(page);
  expect(reopenAt(1000).bridge.peekPendingStops()).toMatchObject([{ startMs: START, endMs: at(70) }]);
});

test('an open page rings at the end of a run, and stores the stop before it notifies the app', async () => {
  const page = openPage();
  page.bridge.setWidgetState({ alarmEnabled: true });
  beginRun(page, 5 * MINUTE_MS);
  const heard: unknown[] = [];
  // Counts the stops at the moment the action arrives: 1 proves that the stop was already stored.
  page.bridge.addWidgetActionListener(({ action }) =>
    heard.push([action, page.bridge.peekPendingStops()?.length]),
  );
  await vi.advanceTimersByTimeAsync(5 * MINUTE_MS);
  expect(heard).toEqual([['stop', 1]]);
  expect(page.heard()).toEqual(['alarm_chime']);
  expect(page.bridge.getWidgetState().alarmRinging).toBe('true');
  page.bridge.stopAlarm();
  expect(page.heard()).toEqual([]);
});

test('a page that waited for another one continues with the state that the other has stored', () => {
  const waiting = openPage();
  waiting.bridge.setWidgetState({ isRunning: false });
  // The waiting page has already read the storage once, so it has to notice that the text has
  // changed since.
  beginRun(openPage(), 0);
  expect(waiting.bridge.getWidgetState().isRunning).toBe('true');
});

test('all ends of a cycle are scheduled with the system, and again only after a change', async () => {
  const { bridge, plans } = openPage({ staysAwake: false });
  bridge.pomodoroCommand('start', { config: CLASSIC, subject: 'Art', subjectColor: '#EF4444' });
  // A streak appears in no notification, so the plan stays equal and isn't sent to the system
  // again.
  bridge.setWidgetState({ streak: 3 });
  // Lets the queued promises run without moving the clock.
  await vi.advanceTimersByTimeAsync(0);
  expect(plans.map((plan) => plan.map(({ at, title }) => `${(at - START) / MINUTE_MS} ${title}`))).toEqual([
    [
      '25 ☕ Short break',
      '30 🍅 Focus 2/4',
      '55 ☕ Short break',
      '60 🍅 Focus 3/4',
      '85 ☕ Short break',
      '90 🍅 Focus 4/4',
      '115 🌿 Long break',
      '130 Ready for focus 1/4',
    ],
  ]);
});

const OWN = 'file:///documents/focus_alarm.mp3';

// Each row gives the ringtone, the phone, the sound scheduled with the system, and the sounds that
// the app itself plays. For an own file in view, the scheduled notification is silent, because the
// app will play the file.
test.each([
  ['a built-in sound', alarmUri('siren'), { canRing: true }, 'alarm_siren', []],
  ['an own file in view', OWN, { canRing: true }, undefined, ['focus_alarm.mp3']],
  ['an own file out of view', OWN, { canRing: true, inView: false }, 'alarm_chime', []],
  ['a file of another device', 'file:///missing', { canRing: true }, undefined, ['alarm_chime']],
  ['no permission to notify', alarmUri('beep'), { canRing: false }, 'alarm_beep', ['alarm_beep']],
])('a phone’s alarm rings once and for 20 seconds: %s', async (_, ringtoneUri, kind, bySystem, byApp) => {
  const phone = openPage({ staysAwake: false, ...kind });
  phone.bridge.setWidgetState({ alarmEnabled: true, ringtoneUri });
  beginRun(phone, 5 * MINUTE_MS);
  await vi.advanceTimersByTimeAsync(1);
  expect(phone.plans.at(-1)?.map(({ ringing }) => ringing?.sound)).toEqual([bySystem]);
  // Stops 19 seconds into the ringing, just before its end. `shown` stays empty because no second
  // notification may appear for an end that was already scheduled.
  await vi.advanceTimersByTimeAsync(5 * MINUTE_MS + 19_000);
  expect([phone.heard(), phone.shown, phone.bridge.getWidgetState().alarmRinging]).toEqual([
    byApp,
    [],
    'true',
  ]);
  await vi.advanceTimersByTimeAsync(1000);
  expect([phone.heard(), phone.bridge.getWidgetState().alarmRinging]).toEqual([[], 'false']);
});

test('the user and the timer pause a focus sound, and the user may play it while the timer is paused', () => {
  const { bridge, heard } = openPage();
  bridge.playFocusSound('file:///rain', 'rain', 'Rain');
  // Each number is how many sounds play after the command. A pause by the user outlasts
  // `timer_resume`, while `resume` by the user overrules a pause by the timer.
  const steps = [
    ['timer_pause', 0],
    ['timer_resume', 1],
    ['pause', 0],
    ['timer_pause', 0],
    ['timer_resume', 0],
    ['resume', 1],
    ['timer_pause', 0],
    ['resume', 1],
    ['timer_resume', 1],
  ] as const;
  for (const [command, count] of steps) {
    bridge.sendFocusSoundCommand(command);
    expect([command, heard().length]).toEqual([command, count]);
  }
  bridge.sendFocusSoundCommand('timer_pause');
  bridge.playFocusSound('file:///wind', 'wind', 'Wind');
  // The new sound replaces the old one, and plays although the timer is paused.
  expect(heard()).toEqual(['wind']);
});
