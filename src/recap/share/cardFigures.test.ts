/*
 * Checks how route parameters become a selection, which neighbours a period has, and what a share
 * card shows for it. The clock stands at noon on Wednesday 14 January 2026 and weeks start on
 * Monday, so the current week begins on 12 January. The expected values all depend on that date.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { applyLocalePrefs } from '@/core/locale';
import { sessionOn } from '@/utils/testing/fixtures';
import { neighbours, selectionFrom, yearAndMonth } from '../selection';
import { cardFigures } from './cardFigures';

const of = (date: string, hours: number) => sessionOn(date, hours * 3600);

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 0, 14, 12) });
  applyLocalePrefs({ localeOverride: '', weekStart: 'monday' });
});
afterEach(() => void vi.useRealTimers());

// The last column is the year and the month counted from 0, so 11 is December. Of a repeated
// parameter the first value counts, and '11x' is read as 11.
test.each([
  [{}, 'week', 0, [2026, 0]],
  [{ period: 'month', year: '2024', month: ['11x', '3'] }, 'month', 0, [2024, 11]],
  [{ period: 'quarter', week: '-3', year: '2024', month: '12' }, 'week', 0, [2026, 0]],
  [{ week: '400', month: '3' }, 'week', 400, [2026, 0]],
  [{ period: 'year', year: '99999999', month: '3' }, 'year', 0, [2026, 0]],
])('the parameters %j choose a %s', (params, period, week, month) => {
  const selection = selectionFrom(params);
  expect([selection.period, selection.week, yearAndMonth(selection)]).toEqual([period, week, month]);
});

// 31 December 2025 lies in the week from 29 December to 4 January, which is two weeks back. That
// week therefore has nothing before it, while the week after it does.
test.each([
  [{ period: 'week' }, null, false, false],
  [{ period: 'week', week: '1' }, '2025-12-31', true, true],
  [{ period: 'week', week: '2' }, '2025-12-31', false, true],
  [{ period: 'month' }, '2025-12-31', true, false],
  [{ period: 'year', year: '2025' }, '2025-12-31', false, true],
])(
  '%j with a first session on %s has a period before: %s, after: %s',
  (params, firstDay, hasPrevious, hasNext) => {
    expect(neighbours(selectionFrom(params), firstDay)).toEqual({ hasPrevious, hasNext });
  },
);

// 4 January is the Sunday of the week before last, so the previous week is empty and there is no
// percentage to show.
test.each([
  ['week', '2026-01-11', 9.5, '5% more than the week before'],
  ['week', '2026-01-11', 9.6, undefined],
  ['week', '2026-01-11', 12, undefined],
  ['week', '2026-01-04', 1, undefined],
  ['month', '2025-12-01', 4, '150% more than the month before'],
  ['year', '2025-03-01', 8, '25% more than the year before'],
])('a %s of ten hours, after %s with %d hours, has the headline: %s', (period, day, hours, headline) => {
  const sessions = [of('2026-01-12', 10), of(day, hours)];
  expect(cardFigures(sessions, selectionFrom({ period }), 2).headline).toBe(headline);
});

// Today, the 14th, has no session yet, but the four days up to yesterday still count. Last week
// ended on the 11th, which leaves the 10th and 11th.
test("a week's streak is that of its last day, or of today", () => {
  const sessions = ['13', '12', '11', '10'].map((day) => of(`2026-01-${day}`, 1));
  const streaks = ['0', '1', '2'].map((week) => cardFigures(sessions, selectionFrom({ week }), 2).streak);
  expect(streaks).toEqual([4, 2, 0]);
});

// The month's 3.5 hours are rounded to 4h, and just the 12th, with 2.5 hours, reaches the goal of
// 2.
test("a year's card has four more figures", () => {
  const { extras } = cardFigures(
    [of('2026-01-12', 2.5), of('2026-01-02', 1)],
    selectionFrom({ period: 'year' }),
    2,
  );
  expect(extras?.map(({ value }) => value)).toEqual(['Jan · 4h', '1 of 12', '1', '14%']);
});
