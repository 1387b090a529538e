/*
 * Pins down how the chart helpers behave at their boundaries: levels, rounded labels, curve
 * handles, bands of the day and the weeks to mount. The helpers get plain numbers and return plain
 * values, so no test depends on another.
 */
import { expect, test } from 'vitest';
import { formatDurationShort } from '@/utils/format';
import { cellSizeFor, cellSizeToFill, firstMountedWeek, mountedWeekCount } from './activityLayout';
import { peakIndex, shareOf, smoothLinePath } from './geometry';
import { goalLevel, intensityLevel, minutesLevel } from './intensity';
import { formatDecimalHours, hoursLabel, hoursToMs, minutesLabel } from './labels';
import { bandOfHour } from './timeOfDay';

test('on a boundary, the level by maximum is the lower one, and by goal or minutes the upper one', () => {
  // 5 of 20 is exactly one quarter, which rounding up leaves at level 1, while 16 gives 3.2 and so
  // level 4. 30 would be level 6 without the cap.
  expect([0, 5, 10, 15, 16, 30].map((value) => intensityLevel(value, 20))).toEqual([0, 1, 2, 3, 4, 4]);
  expect(intensityLevel(5, 0)).toBe(0);
  expect([0, 0.2, 0.25, 0.5, 0.95, 1].map(goalLevel)).toEqual([0, 1, 2, 3, 3, 4]);
  expect([0, 14.9, 15, 30, 45, 120].map(minutesLevel)).toEqual([0, 1, 2, 3, 4, 4]);
});

test('a whole minute is not lost when a duration is converted to hours and back', () => {
  for (let minutes = 0; minutes <= 1440; minutes++) {
    expect(formatDurationShort(hoursToMs((minutes * 60) / 3600))).toBe(formatDurationShort(minutes * 60_000));
  }
});

test('labels are rounded to the nearest value', () => {
  expect([0.05, 0.999, 1.995, 2.5].map(formatDecimalHours)).toEqual(['3m', '1h', '2h', '2h 30m']);
  // The arrow function is needed because `map` also passes the index, which `hoursLabel` would
  // take as its number of decimals.
  expect([0, 1.25, 2.05].map((hours) => hoursLabel(hours))).toEqual(['0.0h', '1.3h', '2.1h']);
  expect([0.4, 0.6].map(minutesLabel)).toEqual(['—', '1m']);
});

test('a curve’s handles are a tenth of the way between the neighbouring points', () => {
  const points = [0, 100, 200].map((x) => ({ x, y: x === 100 ? 50 : 0 }));
  expect(smoothLinePath(points.slice(0, 1))).toBe('');
  expect(smoothLinePath(points)).toBe('M 0 0 C 10 5 80 50 100 50 C 120 50 190 5 200 0');
});

test('without a goal the share is 0, and of equal peaks the first wins', () => {
  expect([shareOf(0, 0), shareOf(3, 0), shareOf(3, 2)]).toEqual([0, 0, 1]);
  expect([peakIndex([0, 0]), peakIndex([1, 3, 3])]).toEqual([-1, 1]);
});

test('every hour is in the right band of the day', () => {
  // Hour 0 is in the last band because the list begins at 4 o'clock. The evening ends at 0, which
  // is read as 24, so 23 still belongs to it.
  expect([0, 3, 4, 11, 12, 19, 20, 23].map(bandOfHour)).toEqual([5, 5, 0, 1, 2, 3, 4, 4]);
});

test('activity cells stay within their size limits, and all visible weeks are mounted', () => {
  expect([cellSizeFor(270, 26), cellSizeFor(900, 26), cellSizeToFill(308), cellSizeToFill(20)]).toEqual([
    14, 20, 41, 8,
  ]);
  // With a pitch of 17, 33 weeks are mounted. At offset 497 they start with week 24, so they cover
  // 408 to 969, and 497 to 851 is visible.
  for (let offset = 0; offset < 500; offset += 7) {
    const first = firstMountedWeek(offset, 17);
    expect(first * 17).toBeLessThanOrEqual(offset);
    expect((first + mountedWeekCount(354, 17)) * 17).toBeGreaterThanOrEqual(offset + 354);
  }
});
