/*
 * Checks which subject names count as taken, which colour a dialog opens with and which subjects
 * are given a missing colour.
 */
import { expect, test } from 'vitest';
import { isNameTaken, proposedColor, withMissingColors } from './subjectRules';

/**
 * `crimson` isn't a hex colour, so Art gets a proposal instead. `Removed` has a colour but isn't a
 * listed subject, so both its name and its colour are free again.
 */
const settings = {
  subjects: ['All', 'physics', 'Art'],
  subject_colors: new Map([
    ['physics', '#5A80F5'],
    ['Art', 'crimson'],
    ['Removed', '#1E40AF'],
  ]),
  default_subject_label: 'General',
};

test.each([
  ['ALL', undefined, true],
  ['general', 'Art', true],
  ['general', 'All', false],
  ['Physics', undefined, true],
  ['Physics', 'physics', false],
  ['Removed', undefined, false],
])('"%s" while editing %s is taken: %s', (name, edited, taken) => {
  expect(isNameTaken(name, settings, edited)).toBe(taken);
});

test.each([
  [undefined, '#1E40AF'],
  ['physics', '#5A80F5'],
  ['Art', '#1E40AF'],
  ['All', ''],
])('proposes a colour for %s', (subject, color) => {
  expect(proposedColor(settings, subject)).toBe(color);
});

test('gives every subject but the default one a colour, and no colour twice while the palette lasts', () => {
  // A plain object would seem to have an entry for `constructor`. Here 17 subjects need a colour,
  // more than the 15 that must differ.
  const subjects = ['All', 'constructor', ...'abcdefghijklmnop'];
  const colors = withMissingColors(subjects, new Map()) ?? new Map();
  expect([...colors.keys()]).toEqual(subjects.slice(1));
  expect(new Set([...colors.values()].slice(0, 15)).size).toBe(15);
  expect(withMissingColors(subjects, colors)).toBeUndefined();
});
