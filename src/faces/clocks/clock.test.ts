/*
 * Checks with tables of examples how a time is split into digits and turned into angles for the
 * hands.
 */
import { expect, test } from 'vitest';
import { groupsOf, handAngles, pairsOf, turnedTo } from './clock';

test.each([
  [undefined, '00 00', '0,0 0,0 0,0'],
  ['00:12:05', '12 05', '0,0 1,2 0,5'],
  ['01:00:00', '01 00 00', '0,1 0,0 0,0'],
  ['100:23:45', '100 23 45', '1,0 0,2 3,4 5'],
])('%s has the groups %s and the pairs %s', (time, groups, pairs) => {
  expect(groupsOf(time).join(' ')).toBe(groups);
  expect(pairsOf(time).join(' ')).toBe(pairs);
});

// Hours that aren't a number count as zero, so 'x:10' is ten past twelve: 10 / 2 = 5 and 6 × 10 =
// 60 degrees.
test.each([
  ['12:34:56', { hour: 17, minute: 209.6, second: 336 }],
  ['00:05:00', { hour: 2.5, minute: 30, second: 0 }],
  ['x:10', { hour: 5, minute: 60, second: 0 }],
])('At %s the hands point to %o', (time, angles) => {
  expect(handAngles(time)).toEqual(angles);
});

// From 354 to 0, the hand goes on to 360 instead of turning back.
test.each([
  [354, 0, 360],
  [720, 6, 726],
  [366, 6, 366],
  [30, 24, 24],
  [360, 354, 354],
  [0, 354, -6],
])('From %d degrees, the second hand takes the shorter way to %d and ends at %d', (from, to, angle) => {
  expect(turnedTo(from, to)).toBe(angle);
});
