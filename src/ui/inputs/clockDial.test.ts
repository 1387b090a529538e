import { expect, test } from 'vitest';
import { dialPoint, moveHand, positionAt } from './clockDial';

test.each([
  ['hours', 8, 90, 480, 480],
  ['hours', 0, 60, 480, 1],
  ['hours', 99, 90, 480, 480],
  ['minutes', 17, 480, 480, 480],
  ['minutes', -Infinity, 20, 480, 1],
  // A stored duration may be above the maximum. Moving the hour hand brings it back, moving the minute hand
  // keeps its hour.
  ['hours', 12, 850, 720, 720],
  ['minutes', 30, 850, 720, 840],
] as const)(
  'moving the %s hand to %s changes %s minutes, of at most %s, to %s',
  (hand, at, from, max, minutes) => {
    expect(moveHand(hand, at, from, 1, max)).toBe(minutes);
  },
);

test('a touch on a position of the dial selects that position', () => {
  for (const count of [9, 13, 60])
    for (let position = 0; position < count; position++) {
      const { x, y } = dialPoint(position, count, 82);
      expect(positionAt(110 + x, 110 + y, 220, count)).toBe(position);
    }
  expect([positionAt(110, 110, 220, 60), positionAt(109, 0, 220, 9)]).toEqual([0, 0]);
});
