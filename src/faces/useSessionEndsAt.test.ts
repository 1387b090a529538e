/*
 * Checks the selector from `countdownEnd` under a fake clock, calling one instance repeatedly
 * because it remembers the last end.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DEFAULT_STATE } from '@/timer/state';
import { countdownEnd } from './useSessionEndsAt';

afterEach(() => void vi.useRealTimers());

test("A countdown's end stays the same from tick to tick, and moves by the length of a pause", () => {
  vi.useFakeTimers({ now: 1_000_000 });
  const select = countdownEnd();
  const run = { ...DEFAULT_STATE, isRunning: true, targetMs: 60_000, remainingMs: 60_000 };
  expect(select(run)).toBe(1_060_000);

  // 1,001,030 + 59,000 is 30 ms past the stored end, within LAG_MS, so the old end stays.
  vi.setSystemTime(1_001_030);
  expect(select({ ...run, remainingMs: 59_000 })).toBe(1_060_000);
  expect(select({ ...run, remainingMs: 59_000, isPaused: true })).toBe(0);

  // Now the sum is 10,000 ms later, so it replaces the end.
  vi.setSystemTime(1_011_030);
  expect(select({ ...run, remainingMs: 59_000 })).toBe(1_070_030);
  expect(select({ ...DEFAULT_STATE, isRunning: true })).toBe(0);
});
