/*
 * Checks the streak rules on fixed dates: each table row gives studied and repaired days, and the
 * streak functions must agree on them with 31 March 2024 as today.
 */
import { expect, test } from 'vitest';
import {
  currentStreak,
  longestStreak,
  parseRepairs,
  repairableDate,
  repairQuota,
  streakIfRepaired,
} from './streak';
import { inZone } from './testing/fixtures';

/**
 * Months count from zero, so 2 is March.
 */
const today = () => new Date(2024, 2, 31);
const march = (...days: number[]) => days.map((day) => `2024-03-${String(day).padStart(2, '0')}`);

// Repaired days 25 and 26 touch only each other, not a studied day, so they add nothing. The last
// row is unsorted and repeats a day, which must not matter.
test.each([
  ['nothing', march(), march(30), 0, 0, null],
  ['only today', march(31), [], 1, 1, null],
  ['the two days before', march(29, 30), [], 2, 2, null],
  ['up to two days ago', march(28, 29), [], 0, 2, '2024-03-30'],
  ['on both sides of a repaired day', march(28, 29, 31), march(30), 4, 4, null],
  ['nothing beside the repaired days', march(20, 31), march(25, 26), 1, 1, null],
  ['a longer run before', march(31, 3, 2, 1, 1), [], 1, 3, null],
])('studied: %s', (_, studied, repairs, current, longest, repairable) => {
  expect(currentStreak(studied, repairs, today())).toBe(current);
  expect(longestStreak(studied, repairs)).toBe(longest);
  expect(repairableDate(studied, repairs, today())).toBe(repairable);
});

test('repairing yesterday continues the streak from the days before', () => {
  expect(streakIfRepaired(march(28, 29), [], '2024-03-30', today())).toBe(3);
});

// Clocks change in these zones, so some local days last 23 or 25 hours. Day counts must not drift.
test.each(['Europe/Berlin', 'Africa/Cairo', 'America/New_York'])(
  'a year of daily study in %s is one streak',
  (zone) => {
    inZone(zone);
    const year = Array.from({ length: 366 }, (_, day) => new Date(Date.UTC(2024, 0, 1 + day)).toISOString());
    const keys = year.map((text) => text.slice(0, 10));
    expect([currentStreak(keys, [], new Date(2024, 11, 31)), longestStreak(keys, [])]).toEqual([366, 366]);
  },
);

// A repair counts for seven days: on the 31st, the 25th is six days old and counts, the 24th no
// longer does. A future date is ignored.
test.each([
  [march(25), { used: 1, remaining: 0, nextAt: '2024-04-01' }],
  [march(24), { used: 0, remaining: 1, nextAt: null }],
  [['2024-04-02'], { used: 0, remaining: 1, nextAt: null }],
  [march(30, 26), { used: 2, remaining: 0, nextAt: '2024-04-02' }],
])('after repairs on %s the allowance is %o', (repairs, quota) => {
  expect(repairQuota(repairs, today())).toEqual(quota);
});

// An unpadded date, a number, a non-array and broken JSON are all dropped without an error.
test.each([
  ['["2024-01-05","2024-1-5","x",7]', ['2024-01-05']],
  ['{"a":1}', []],
  ['[', []],
  [null, []],
])('the stored repairs %s are read as %o', (stored, repairs) =>
  expect(parseRepairs(stored)).toEqual(repairs),
);
