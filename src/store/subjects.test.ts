/*
 * Runs the subject operations against a new in-memory database for each test and reads the results
 * back through the settings, the sessions table and the deletion records. The first test takes one
 * name through a whole life, so every step starts from what the steps before it stored.
 */
import { beforeEach, expect, test } from 'vitest';
import { APP_COLORS } from '@/core/theme';
import { deadNames } from '@/utils/renames';
import type { Database } from './database';
import { getSubjectTombstones } from './queries';
import { getSettings, updateSettings } from './settings';
import { addSubject, deleteSubject, renameSubject, reorderSubjects } from './subjects';
import { testDatabase } from './testing/testDatabase';

let db: Database;

beforeEach(async () => {
  db = await testDatabase();
});

const subjects = async () => (await getSettings(db)).subjects;
const colors = async () => Object.fromEntries((await getSettings(db)).subject_colors);

// `constructor` and `__proto__` already mean something on a plain object, and a key like `101` is
// moved ahead of others there, so these names fail wherever a plain object is used carelessly as a
// lookup.
test.each(['Physics', 'constructor', '__proto__', '101'])(
  'the subject "%s" can be added, renamed, deleted and added again',
  async (name) => {
    // Both calls read the list and write it back. If their transactions overlapped, one name would
    // be lost.
    await Promise.all([addSubject(name, '#ff0000', db), addSubject('B', undefined, db)]);
    // The name is listed, so nothing is written and #ff0000 stays, as the check after the rename
    // shows.
    await addSubject(name, '#00ff00', db);
    expect(await subjects()).toEqual(['All', name, 'B']);
    await db.run("INSERT INTO sessions (date, subject, cloud_dirty) VALUES ('2024-05-01', ?, NULL)", name);
    await renameSubject(name, 'Mechanics', undefined, db);
    expect(await subjects()).toEqual(['All', 'Mechanics', 'B']);
    expect(await colors()).toEqual({ Mechanics: '#ff0000' });
    expect(await getSubjectTombstones(db)).toMatchObject([{ name, renamed_to: 'Mechanics' }]);
    await renameSubject('Mechanics', name, '#0000ff', db);
    expect((await getSettings(db)).subject_colors).toEqual(new Map([[name, '#0000ff']]));
    expect(await db.all('SELECT subject, cloud_dirty, edited_at FROM sessions')).toEqual([
      { subject: name, cloud_dirty: null, edited_at: null },
    ]);
    await deleteSubject(name, db);
    expect(await subjects()).toEqual(['All', 'B']);
    expect(await getSubjectTombstones(db)).toContainEqual(
      expect.objectContaining({ name, renamed_to: null }),
    );
    await addSubject(name, undefined, db);
    // Deleting left the colour in place, and adding without one doesn't touch the stored colours.
    expect((await getSettings(db)).subject_colors.get(name)).toBe('#0000ff');
    const records = await getSubjectTombstones(db);
    expect(deadNames(records, (await getSettings(db)).subject_births)).toEqual(new Set(['Mechanics']));
  },
);

test('reordering keeps the colours that the subjects showed', async () => {
  await updateSettings({ subjects: ['All', 'A', 'B', 'C'], subject_colors: new Map([['C', '#123456']]) }, db);
  await reorderSubjects(['All', 'A'], db);
  expect(await colors()).toEqual({ C: '#123456' });
  // X isn't listed and the second C is a duplicate, so both drop out. All and B follow in their
  // old order.
  await reorderSubjects(['C', 'X', 'A', 'C'], db);
  expect(await subjects()).toEqual(['C', 'A', 'All', 'B']);
  const [first, second, third] = APP_COLORS.map(({ primary }) => primary);
  // All, A and B get the palette colours of their old positions 0, 1 and 2. C keeps its chosen
  // one.
  expect(await colors()).toEqual({ All: first, A: second, B: third, C: '#123456' });
});
