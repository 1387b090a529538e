/*
 * Checks that blank text gives the default instead of 0, and that the range is tested before
 * rounding: 24.4 gives 16, but 23.5 gives 24.
 */
import { expect, test } from 'vitest';
import { autoStopHours, autoStopMs } from './timerDefaults';

test.each([
  [8, 8, 8],
  [' 12 ', 12, 12],
  ['', 16, 16],
  ['  ', 16, 16],
  ['8h', 16, 16],
  [null, 16, 16],
  [-1, 16, 16],
  [24.4, 16, 16],
  [23.5, 24, 24],
  [4.4, 4, 4],
  [0, 0, 24],
  ['0', 0, 24],
])('the stored limit %j is read as %s, and stops a stopwatch after %s hours', (stored, hours, limit) => {
  expect([autoStopHours(stored), autoStopMs(stored)]).toEqual([hours, limit * 3_600_000]);
});
