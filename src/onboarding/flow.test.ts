import { expect, test } from 'vitest';
import { activeSteps, type OnboardingSubject, subjectChips, withSubject } from './flow';

const chosen = (names: string[], start: readonly OnboardingSubject[] = []) =>
  names.reduce((list, name) => withSubject(list, name) ?? list, start);

test.each([
  ['askable', true, [0, 8, 6, 7, 2, 3, 4]],
  ['askable', false, [0, 8, 6, 2, 3, 4]],
  ['granted', true, [0, 8, 6, 7, 2, 3]],
  ['blocked', false, [0, 8, 6, 2, 3]],
] as const)('the steps with notifications %s and app blocker %s', (permission, blocker, steps) => {
  expect(activeSteps(permission, blocker)).toEqual(steps);
});

test.each(['  ', 'ALL', ' maths '])('refuses "%s" as a subject', (name) => {
  expect(withSubject(chosen(['Maths']), name)).toBeUndefined();
});

test('gives a freed colour next, and the first one when all are taken', () => {
  const withoutSecond = chosen(['a', 'b', 'c']).filter(({ name }) => name !== 'b');
  expect(chosen(['d'], withoutSecond).map(({ color }) => color)).toEqual(['#5a80f5', '#7C3AED', '#1E40AF']);
  expect(chosen([...'abcdefghijklmnop']).at(-1)).toEqual({ name: 'p', color: '#5a80f5' });
});

test('shows eight chips, the chosen ones first and in the place of their suggestions', () => {
  expect(subjectChips(chosen(['c', 'x']), [...'ABCDEFGH']).join('')).toBe('cxABDEFG');
});
