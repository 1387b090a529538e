import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CLASSIC, MIN } from '@/utils/pomodoro';
import { createWidgetBridge } from '../bridge';
import { createStandIn } from './module';

const START = Date.UTC(2026, 2, 3, 12);
const disk = new Map<string, string>();

beforeEach(() => {
  disk.clear();
  vi.useFakeTimers({ now: START });
});
afterEach(() => void vi.useRealTimers());

const at = (minutes: number) => START + minutes * MIN;

function openPage() {
  const tone = { start: vi.fn(), stop: vi.fn() };
  const { module, widget } = createStandIn({
    storage: { getSync: (key) => disk.get(key) ?? null, setSync: (key, value) => void disk.set(key, value) },
    clock: {
      now: Date.now,
      after(ms, task) {
        const timer = setTimeout(task, ms);
        return () => clearTimeout(timer);
      },
    },
    tone,
  });
  return { bridge: createWidgetBridge(module), widget, tone };
}

/** Closes every page and opens one at that minute. */
function reopenAt(minutes: number) {
  vi.clearAllTimers();
  vi.setSystemTime(at(minutes));
  return openPage();
}

/** What the app does when a run begins. */
function beginRun({ bridge }: ReturnType<typeof openPage>, targetMs: number) {
  bridge.setWidgetState({ isRunning: true, startEpochMs: Date.now(), baseElapsedMs: 0, targetMs });
  bridge.scheduleWidgetCountdownDone(targetMs || 60 * MIN);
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
  expect(openPage().bridge.getWidgetState()).toMatchObject({
    isRunning: 'true',
    paused: 'false',
    startEpochMs: '1500000000000',
    subjects: '["All"]',
    cloudKey: '',
  });
});

test('a cycle goes on while the page is closed', () => {
  const { bridge } = openPage();
  bridge.pomodoroCommand('start', { config: CLASSIC, subject: 'Art', subjectColor: '#EF4444' });
  const later = reopenAt(61).bridge;
  expect(later.pomodoroCommand('advance')).toMatchObject({ phase: 'focus', done: 2, id: START });
  const block = { subject: 'Art', durationSec: 1500, pomodoro: 1, pomoBlock: true };
  expect(later.peekPendingStops()).toEqual([
    { ...block, startMs: START, endMs: at(25) },
    { ...block, startMs: at(30), endMs: at(55) },
  ]);
  expect(later.getWidgetState()).toMatchObject({
    isRunning: 'true',
    startEpochMs: String(at(60)),
    targetMs: String(25 * MIN),
  });
  const muchLater = reopenAt(600).bridge;
  expect(muchLater.pomodoroCommand('advance')).toBeUndefined();
  expect(muchLater.peekPendingStops()).toHaveLength(4);
});

test.each([
  ['countdown', 25, 35],
  ['stopwatch', 0, 70],
])('a %s ends in time while the page is closed, its pause left out', (_, targetMin, endMin) => {
  const page = openPage();
  page.bridge.setWidgetState({ autoStopMs: 60 * MIN });
  beginRun(page, targetMin * MIN);
  vi.setSystemTime(at(10));
  page.widget.pause();
  expect(reopenAt(20).bridge.getWidgetState()).toMatchObject({ isRunning: 'true', paused: 'true' });
  openPage().widget.resume();
  const { bridge } = reopenAt(1000);
  expect(bridge.getWidgetState().isRunning).toBe('false');
  expect(bridge.peekPendingStops()).toMatchObject([
    { startMs: START, endMs: at(endMin), durationSec: (endMin - 10) * 60, pomoBlock: false },
  ]);
});

test('a paused run is never ended', () => {
  const page = openPage();
  beginRun(page, 25 * MIN);
  page.widget.pause();
  expect(reopenAt(5000).bridge.getWidgetState().isRunning).toBe('true');
});

test('a run paused in its first moment keeps its start', () => {
  const page = openPage();
  beginRun(page, 0);
  page.widget.pause();
  vi.setSystemTime(at(10));
  page.widget.resume();
  page.bridge.setWidgetState({ isRunning: true, paused: false, startEpochMs: at(10), baseElapsedMs: 0 });
  vi.setSystemTime(at(11));
  page.widget.stop();
  expect(page.bridge.peekPendingStops()).toMatchObject([{ startMs: START, endMs: at(11), durationSec: 60 }]);
});

test('an open page rings at the end, and the stop waits before the app hears of it', async () => {
  const page = openPage();
  page.bridge.setWidgetState({ alarmEnabled: true });
  beginRun(page, 5 * MIN);
  const heard: unknown[] = [];
  page.bridge.addWidgetActionListener(({ action }) =>
    heard.push([action, page.bridge.peekPendingStops()?.length]),
  );
  await vi.advanceTimersByTimeAsync(5 * MIN);
  expect(heard).toEqual([['stop', 1]]);
  expect(page.tone.start).toHaveBeenCalledOnce();
  expect(page.bridge.getWidgetState().alarmRinging).toBe('true');
  page.bridge.stopAlarm();
  expect(page.tone.stop).toHaveBeenCalledOnce();
});

test('a page that waited behind another one goes by what that one left', () => {
  const waiting = openPage();
  waiting.bridge.setWidgetState({ isRunning: false });
  beginRun(openPage(), 0);
  expect(waiting.bridge.getWidgetState().isRunning).toBe('true');
});
