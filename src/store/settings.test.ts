/*
 * Checks how settings get into their database row and back, and what a reset leaves of them. Tests
 * write through `updateSettings` or raw SQL, then read through `getSettings`, or straight from the
 * column where the reading rules could mask what was stored. Each test gets its database from
 * `testDatabase` and passes it to every call, which would otherwise use the app's `database`.
 */
import { expect, test } from 'vitest';
import { initDatabase } from './database';
import { resetAllData } from './resets';
import { type AppSettings, DEFAULT_SETTINGS, getSettings, updateSettings } from './settings';
import { testDatabase } from './testing/testDatabase';

test('a new database has the default settings, and all written settings can be read again', async () => {
  const db = await testDatabase();
  expect(await getSettings(db)).toEqual(DEFAULT_SETTINGS);
  const changed: AppSettings = {
    ...DEFAULT_SETTINGS,
    subjects: ['All', 'constructor', '101'],
    subject_colors: new Map([
      ['__proto__', '#111111'],
      ['constructor', '#222222'],
      ['101', '#333333'],
    ]),
    reminders_enabled: false,
    keep_screen_awake: true,
    goal_hours: 1.5,
    streak_repairs: ['2024-05-01'],
    timer_auto_stop_hours: 0,
  };
  // This patch has its own empty `subject_births` and `changed_at`, so no births or stamps of the
  // present time are stored, and the result can equal `changed` exactly.
  await updateSettings(changed, db);
  expect(await getSettings(db)).toEqual(changed);
});

test.each<[Partial<AppSettings>, Partial<AppSettings>]>([
  [
    { pomodoro_focus_min: 0.4, pomodoro_short_min: 32.6 },
    { pomodoro_focus_min: 25, pomodoro_short_min: 33 },
  ],
  [{ goal_by_day: '[1, 2, 3]' }, { goal_by_day: '' }],
  [{ goal_by_day: '[1.2,2,2,2,2,2,30]' }, { goal_by_day: '[1,2,2,2,2,2,18]' }],
  [{ day_start_time: '7:5' }, { day_start_time: '07:05' }],
  [{ timer_auto_stop_hours: 25 }, { timer_auto_stop_hours: 16 }],
  [{ clock_style: '' }, { clock_style: 'flip' }],
])('%o is stored as %o', async (patch, expected) => {
  const db = await testDatabase();
  await updateSettings(patch, db);
  expect(await getSettings(db)).toMatchObject(expected);
});

// Null passes the filter of `updateSettings`, which drops only undefined. A flag then stores its
// `missing` value, not its initial one: `reminders_enabled` starts as true but stores 0.
test.each<[keyof AppSettings, unknown, unknown]>([
  ['timer_mode', 'x', 'timer'],
  ['subject_colors', { Math: '#111111', Art: 7 }, '{"Math":"#111111"}'],
  ['subject_colors', null, '{}'],
  ['subjects', null, '["All"]'],
  ['streak_repairs', null, '[]'],
  ['pomodoro_auto_start', null, 1],
  ['focus_quotes_enabled', null, 1],
  ['reminders_enabled', null, 0],
  ['pomodoro_every', 'x', 4],
])('%s handed in as %o is stored as %o', async (name, value, stored) => {
  const db = await testDatabase();
  await updateSettings({ [name]: value }, db);
  expect(await db.first(`SELECT ${name} AS stored FROM settings`)).toEqual({ stored });
});

test('subjects that can’t be read are not overwritten, and the next start rebuilds them', async () => {
  const db = await testDatabase();
  await db.script(`UPDATE settings SET subjects = '["All","Math"', subject_colors = '{"Ma';
    INSERT INTO sessions (date, subject) VALUES ('', 'Math'), ('', 'Latin'), ('', 'All'), ('', 'Art'), ('', 'Math');
    INSERT INTO deleted_subjects (name, deleted_at) VALUES ('Latin', 1);`);
  // Even a change of the name fails, because `updateSettings` parses all settings before it writes
  // the row.
  await expect(updateSettings({ name: 'Ada' }, db)).rejects.toThrow();
  await initDatabase(db);
  expect(await getSettings(db)).toMatchObject({
    subjects: ['All', 'Math', 'Art'],
    subject_colors: new Map(),
  });
  // The damaged text is still there after the rebuild, set aside under the name of its setting.
  expect(await db.all('SELECT * FROM unreadable_settings')).toEqual([
    { name: 'subjects', content: '["All","Math"' },
    { name: 'subject_colors', content: '{"Ma' },
  ]);
});

test('missing and unknown values in the database are replaced when they are read', async () => {
  const db = await testDatabase();
  // Only null makes `count` fall back when it reads, so the 0 stays 0, whereas writing it would
  // store 4.
  await db.run(`UPDATE settings SET reminders_enabled = NULL, keep_screen_awake = NULL, time_format = '13h',
    app_language = 'xx', subjects = NULL, pomodoro_every = 0`);
  expect(await getSettings(db)).toMatchObject({
    reminders_enabled: true,
    keep_screen_awake: false,
    time_format: 'system',
    app_language: 'system',
    subjects: ['All'],
    pomodoro_every: 0,
  });
});

// Each update writes the whole row, so the second must read what the first wrote. Its undefined
// theme must be dropped, or it would replace 'light'.
test('two simultaneous changes are both kept', async () => {
  const db = await testDatabase();
  await Promise.all([
    updateSettings({ theme: 'light' }, db),
    updateSettings({ name: 'Ada', theme: undefined }, db),
  ]);
  expect(await getSettings(db)).toMatchObject({ theme: 'light', name: 'Ada' });
});

test('a reset clears the database completely or not at all, and keeps how the app is set up', async () => {
  const db = await testDatabase();
  await db.run("INSERT INTO sessions (date) VALUES ('2024-05-01')");
  const setUp = { onboarding_complete: true, day_start_time: '04:00' };
  await updateSettings({ name: 'Ada', streak_repairs: ['2024-04-30'], ...setUp }, db);
  // `resetAllData` deletes the sessions before it updates the settings, so this failure comes late
  // enough to show that the deletion is rolled back.
  await db.script(`CREATE TRIGGER full BEFORE UPDATE ON settings BEGIN SELECT RAISE(ABORT, 'full'); END`);
  await expect(resetAllData(db)).rejects.toThrow('full');
  expect(await db.all('SELECT date FROM sessions')).toHaveLength(1);
  await db.script('DROP TRIGGER full');
  await resetAllData(db);
  expect(await db.all('SELECT date FROM sessions')).toEqual([]);
  expect(await getSettings(db)).toMatchObject({ name: '', streak_repairs: [], ...setUp });
});
