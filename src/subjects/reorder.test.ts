/*
 * Covers moves down, up, to the same slot and to the last one.
 */
import { expect, test } from 'vitest';
import { moved } from './reorder';

test.each([
  ['a', 2, 'bcad'],
  ['d', 1, 'adbc'],
  ['b', 1, 'abcd'],
  ['a', 3, 'bcda'],
])('%s moved to slot %i makes %s', (name, slot, order) => {
  expect(moved([...'abcd'], name, slot).join('')).toBe(order);
});
