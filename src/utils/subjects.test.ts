/*
 * Checks how subjects are named, coloured and suggested, mostly with inputs at the edge of a rule.
 * The subject All is a special case: the custom label replaces its name but not that of Math, and
 * its stored colour doesn't block other subjects. A stored subject that isn't in the list doesn't
 * block a colour either.
 */
import { expect, test } from 'vitest';
import { colorDistance } from '@/core/color';
import { t } from '@/core/i18n';
import { conflictingSubject, freeSubjectColors, isCustomColor, subjectColorMap } from './subjectColors';
import { subjectLabel } from './subjectLabel';
import { subjectSuggestions, suggestionTexts } from './subjectSuggestions';

test.each([
  ['Math', 'Mine', 'Math'],
  ['all', 'Mine', 'all'],
  ['All', ' Mine ', 'Mine'],
  ['All', '  ', 'All'],
  ['All', undefined, 'All'],
])('the subject %s with the custom label %j is shown as %s', (name, custom, label) => {
  expect(subjectLabel(name, custom)).toBe(label);
});

test('subjects have their stored colour, or else one by their position', () => {
  // The 16th subject wraps round to the first of 15 colours, so s0 and s15 match.
  const subjects = Array.from({ length: 16 }, (_, index) => `s${index}`);
  // `__proto__` isn't among the subjects, yet it must come out as an ordinary key.
  const stored = new Map([
    ['__proto__', '#EF4444'],
    ['s2', '#FFFFFF'],
  ]);
  const light = subjectColorMap(subjects, stored, 'light');
  expect(['s0', 's1', 's15', '__proto__'].map((name) => light.get(name))).toEqual([
    '#5a80f5',
    '#1E40AF',
    '#5a80f5',
    '#EF4444',
  ]);
  expect(light.get('s2')).not.toBe('#FFFFFF');
  const dark = subjectColorMap(subjects, stored, 'oled');
  expect(['s2', 's1', '__proto__', 'gone'].map((name) => dark.get(name))).toEqual([
    '#FFFFFF',
    '#356BF3',
    '#F64A4A',
    undefined,
  ]);
});

test('a colour too close to another subject’s is refused', () => {
  const subjects = ['All', 'Art', 'Latin', 'Plain'];
  const stored = new Map([
    ['All', '#102030'],
    ['Gone', '#102030'],
    ['Latin', '#102030'],
    ['Art', '#112233'],
    ['Plain', ''],
  ]);
  // All and Gone hold the same colour as Latin, but neither is reported. With Latin as the edited
  // subject, Art is the next one close enough.
  expect(conflictingSubject('#102031', stored, subjects)).toBe('Latin');
  expect(conflictingSubject('#102031', stored, subjects, 'Latin')).toBe('Art');
  expect(conflictingSubject('#102031', undefined, subjects)).toBeNull();
  // These two greys are one step apart: #0F0F0F is within 6 of black, while #101010 is already
  // accepted beside it.
  expect(colorDistance('#000000', '#0F0F0F')).toBeLessThan(6);
  expect(conflictingSubject('#000000', new Map([['Art', '#101010']]), subjects)).toBeNull();
});

test('the palette offers only colours that no other subject has', () => {
  const stored = new Map([
    ['Art', '#ef4444'],
    ['Gone', '#1E40AF'],
  ]);
  const free = (editing?: string) => freeSubjectColors(stored, ['All', 'Art'], editing);
  // Art takes one of the 15 colours despite its lower-case spelling, and gives it back while Art
  // itself is edited.
  expect([free().length, free('Art').length, free('All').length]).toEqual([14, 15, 15]);
  expect(free()).not.toContain('#EF4444');
  expect(['#5A80F5', '#123456', ''].map(isCustomColor)).toEqual([false, true, false]);
});

// The last row is a name that plain objects inherit, which must not pass for a region.
test.each([
  [undefined, 'Math, English, History'],
  ['JP', 'Math, English, History'],
  [' gb ', 'Maths, English, Science'],
  ['at', 'Maths, German, English'],
  ['PL', 'Maths, Polish, English'],
  ['CH', 'Maths, English, Science'],
  ['constructor', 'Math, English, History'],
])('the region %j is offered %s', (region, names) => {
  expect(subjectSuggestions(region)).toHaveLength(8);
  expect(subjectSuggestions(region).slice(0, 3).join(', ')).toBe(names);
});

test('the suggestions fill the placeholder', () => {
  expect(suggestionTexts('FR', t)).toMatchObject({ placeholder: 'e.g., Maths, French' });
});
