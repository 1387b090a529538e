/*
 * Checks with fake timers and a fake bridge how a pin request ends, both when the widget appears
 * in time and when it appears too late.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createWidgetPins } from './widgetPins';

const KIND = 'WeeklyBarWidgetProvider';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// After 3 s the poll is still running and sees the count rise. By 25 s it has stopped, as the wait
// is 20 s, so `check` only rereads the counts.
test.each([
  [3, KIND],
  [25, null],
])('a widget placed %i s after the request is confirmed as %s, and no longer offered', (seconds, added) => {
  let count = 0;
  const pins = createWidgetPins({
    getWidgetCount: (id) => (id === KIND ? count : 0),
    requestPinWidget: () => true,
  });
  pins.request(KIND);
  vi.advanceTimersByTime(seconds * 1000);
  expect(pins.state.getState().offered).toContain(KIND);
  count = 1;
  vi.advanceTimersByTime(1000);
  pins.check();
  expect(pins.state.getState().added).toBe(added);
  vi.advanceTimersByTime(5000);
  expect(pins.state.getState()).toEqual({ added: null, offered: expect.not.arrayContaining([KIND]) });
  expect(vi.getTimerCount()).toBe(0);
});
