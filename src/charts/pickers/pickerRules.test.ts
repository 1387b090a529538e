/*
 * Checks the picker rules for counting weeks, tapping out a date range and laying out a month's
 * grid. Each test runs with a fixed date and fixed locale preferences, because the results depend
 * on the present day and on the first day of the week.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { applyLocalePrefs, weekdayIndex } from '@/core/locale';
import { ymd } from '@/utils/dayKeys';
import {
  type DateRange,
  firstOfMonth,
  monthCells,
  monthNumber,
  tapRangeDay,
  weeksAvailable,
} from './pickerRules';

beforeEach(() => {
  applyLocalePrefs({ localeOverride: 'en-US', weekStart: 'monday' });
  // A Sunday.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 2, 8, 12) });
});
afterEach(() => void vi.useRealTimers());

// Weeks start on Monday here, so the present one runs from 2 to 8 March 2026. A first session on 2
// March gives one week, and one on 1 March gives two. Malformed days count as one week, and ten
// years are cut to 260.
test.each([
  [undefined, 1],
  ['', 1],
  ['2024-00-10', 1],
  ['garbage', 1],
  ['2026-03-02', 1],
  ['2026-03-20', 1],
  ['2026-03-01', 2],
  ['2016-03-01', 260],
])('with a first session on %s, %i weeks can be chosen', (firstDay, weeks) => {
  expect(weeksAvailable(firstDay)).toBe(weeks);
});

test('a tap on or after a range’s start ends it, and every other tap begins a new range', () => {
  const day = (date: number) => new Date(2026, 2, date);
  // Feeds the taps one after another into the rule, beginning with an empty range, as a calendar
  // would.
  const taps = (...dates: number[]) => dates.map(day).reduce<DateRange>(tapRangeDay, {});
  expect(taps(5, 5)).toEqual({ start: day(5), end: day(5) });
  expect(taps(5, 9)).toEqual({ start: day(5), end: day(9) });
  expect(taps(5, 4)).toEqual({ start: day(4) });
  expect(taps(5, 9, 7)).toEqual({ start: day(7) });
});

test.each([
  ['saturday', new Date(2026, 2, 8), 1, 31],
  ['sunday', new Date(2026, 2, 8), 0, 31],
  ['monday', new Date(2026, 2, 8), 6, 31],
  ['monday', new Date(2024, 1, 29), 3, 29],
] as const)(
  'with weeks from %s, the calendar of %s begins after %i empty cells',
  (weekStart, date, empty, days) => {
    applyLocalePrefs({ localeOverride: 'en-US', weekStart });
    const month = monthNumber(date);
    const cells = monthCells(month, weekdayIndex(firstOfMonth(month)));
    // The index of the first real date equals the number of empty cells before it.
    expect(cells.indexOf(cells.find(Boolean))).toBe(empty);
    expect(cells).toHaveLength(empty + days);
    expect(ymd(cells.at(-1)!)).toBe(ymd(new Date(date.getFullYear(), date.getMonth(), days)));
  },
);
