/*
 * Checks the rules behind the list: which subjects the filter offers, what a search finds and when
 * a session counts as paused. The cases sit on the edges, such as a pause one millisecond under a
 * minute.
 */
import { expect, test } from 'vitest';
import { subjectLabel } from '@/utils/subjectLabel';
import { sessionOn } from '@/utils/testing/fixtures';
import { pausedMs, search, searchEntries, subjectsOf } from './listRules';

const DAY = '2024-05-09';
/**
 * The ids are the positions in this array: History is 0, All is 1, constructor is 2 and Art is 3.
 */
const sessions = ['History', 'All', 'constructor', 'Art'].map((subject, id) =>
  sessionOn(DAY, 60, 600, { id, subject }),
);

test.each([
  ['', ['Art', 'History', 'constructor']],
  ['Everything', ['All', 'Art', 'History', 'constructor']],
])('with the built-in subject called "%s", the filter offers %j', (label, offered) => {
  expect(subjectsOf(sessions, ['All', 'Art', 'Unused'], label)).toEqual(offered);
});

test('a search finds the built-in subject by its label, and separators alone are no search', () => {
  const entries = searchEntries(sessions, (name) => subjectLabel(name, 'Everything'));
  // "every" matches the label Everything of session 1 and "art" matches session 3, so either term
  // is enough.
  expect(search(entries, 'every, art')).toEqual(new Set([1, 3]));
  expect(search(entries, ' , / ')).toBeNull();
});

test.each([
  ['timer', 60_000, 60_000],
  ['timer', 59_999, 0],
  ['manual', 60_000, 0],
] as const)('a %s session whose span has %i ms to spare was paused for %i', (source, spare, paused) => {
  const session = sessionOn(DAY, 3600, 600, { source });
  expect(pausedMs({ ...session, end_time: Number(session.end_time) + spare })).toBe(paused);
  expect(pausedMs({ ...session, end_time: null })).toBe(0);
});
