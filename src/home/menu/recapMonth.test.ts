/*
 * Checks which month the recap picks, with a date in January so that each case crosses the turn of
 * the year.
 */
import { expect, test } from 'vitest';
import { firstOfLastMonth, recapMonth } from './recapMonth';

/**
 * Months count from 0, so this is 1 January.
 */
const newYear = new Date(2025, 0, 1);

test.each([
  [
    'this month',
    [
      ['2024-12-05', 60],
      ['2025-01-01', 60],
    ],
    { year: 2025, month: 0 },
  ],
  [
    'last month while this one is empty',
    [
      ['2024-12-05', 60],
      ['2025-01-01', 0],
    ],
    { year: 2024, month: 11 },
  ],
  ['nothing without study', [['2024-12-05', 0]], undefined],
] as const)('the recap shows %s', (_, sessions, month) => {
  // The table's tuples become the two fields that `recapMonth` reads.
  expect(
    recapMonth(
      sessions.map(([date, duration]) => ({ date, duration })),
      newYear,
    ),
  ).toEqual(month);
});

// Month -1 rolls back to December 2024.
test('in January, last month is December of the year before', () => {
  expect(firstOfLastMonth(newYear)).toEqual(new Date(2024, 11, 1));
});
