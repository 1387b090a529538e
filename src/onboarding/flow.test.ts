/*
 * Pins the behaviour of the pure functions in the flow module: step filtering, name refusal,
 * colour assignment and the chip list. Lists of subjects are built through withSubject itself, so
 * its rules also shape the test data.
 */
import { expect, test } from 'vitest';
import { activeSteps, type OnboardingSubject, subjectChips, withSubject } from './flow';

/**
 * A refused name leaves the list as it was instead of ending the reduction.
 */
const chosen = (names: string[], start: readonly OnboardingSubject[] = []) =>
  names.reduce((list, name) => withSubject(list, name) ?? list, start);

test.each([
  ['askable', true, [0, 8, 6, 7, 2, 3, 4]],
  ['askable', false, [0, 8, 6, 2, 3, 4]],
  ['granted', true, [0, 8, 6, 7, 2, 3]],
  ['blocked', false, [0, 8, 6, 2, 3]],
] as const)('notifications %s, app blocker %s: onboarding has the steps %j', (permission, blocker, steps) => {
  expect(activeSteps(permission, blocker)).toEqual(steps);
});

test.each(['  ', 'ALL', ' maths '])('refuses "%s" as a subject', (name) => {
  expect(withSubject(chosen(['Maths']), name)).toBeUndefined();
});

test('a new subject gets the first free colour, or the first of all if none is free', () => {
  const withoutSecond = chosen(['a', 'b', 'c']).filter(({ name }) => name !== 'b');
  expect(chosen(['d'], withoutSecond).map(({ color }) => color)).toEqual(['#5a80f5', '#7C3AED', '#1E40AF']);
  // The sixteenth subject finds no free colour and repeats the first.
  expect(chosen([...'abcdefghijklmnop']).at(-1)).toEqual({ name: 'p', color: '#5a80f5' });
});

test('there are eight chips: the chosen subjects first, then suggestions that aren’t chosen', () => {
  // C is dropped because names match regardless of case, and H is cut off as the ninth entry.
  expect(subjectChips(chosen(['c', 'x']), [...'ABCDEFGH']).join('')).toBe('cxABDEFG');
});
