/*
 * Checks which typed goals are read and which error the others get.
 */
import { expect, test } from 'vitest';
import { readGoal } from './typedGoal';

test.each([
  ['2.5', 2.5],
  ['2,5', 2.5],
  [' 3h', 3],
  ['2.0004', 2],
  ['18', 18],
])('reads "%s"', (typed, hours) => {
  expect(readGoal(typed)).toEqual({ hours });
});

// `2,25` is within the range but between two steps.
test.each([
  ['', 'valid number'],
  ['0.25', 'between'],
  ['19', 'between'],
  ['2,25', 'increments'],
])('refuses "%s"', (typed, error) => {
  expect(readGoal(typed)).toEqual({ error: expect.stringContaining(error) });
});
