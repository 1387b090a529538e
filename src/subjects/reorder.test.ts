import { expect, test } from 'vitest';
import { edgePull, moved } from './reorder';

test.each([
  ['a', 2, 'bcad'],
  ['d', 1, 'adbc'],
  ['b', 1, 'abcd'],
  ['a', 3, 'bcda'],
])('%s moved to slot %i makes %s', (name, slot, order) => {
  expect(moved([...'abcd'], name, slot).join('')).toBe(order);
});

test('a finger pulls the page along only near its edges', () => {
  const pulls = [-20, 0, 30, 60, 300, 540, 570, 600, 700].map((finger) => edgePull(finger, 600, 60));
  expect(pulls).toEqual([-1, -1, -0.5, 0, 0, 0, 0.5, 1, 1]);
});
