/*
 * Checks how a database is brought up to date, how transactions keep apart from other statements,
 * and how opening is shared and retried. The schema tests start from scripts that build older or
 * incomplete databases, let `initDatabase` work on them, and compare the contents with what was
 * there before or with a new database. The transaction tests depend on the order in which
 * statements are issued, so their short waits and unawaited promises are deliberate.
 */
import { expect, test, vi } from 'vitest';
import { openFile } from '@/platform/database.node';
import { connect, type Database, databaseOpener, initDatabase } from './database';
import { SCHEMA_STEPS, SCHEMA_VERSION } from './schema';
import { getSettings, updateSettings } from './settings';
import { SETTINGS_COLUMNS } from './settingsFields';
import { testDatabase } from './testing/testDatabase';

const insert = (db: Database, date: string) => db.run('INSERT INTO sessions (date) VALUES (?)', date);
const dates = async (db: Database) =>
  (await db.all<{ date: string }>('SELECT date FROM sessions ORDER BY id')).map(({ date }) => date);

const FIRST_VERSION = `
  CREATE TABLE sessions (id INTEGER PRIMARY KEY AUTOINCREMENT, date TEXT NOT NULL,
    subject TEXT NOT NULL DEFAULT 'All', duration INTEGER NOT NULL DEFAULT 0, start_time INTEGER);
  INSERT INTO sessions (date, duration, start_time) VALUES
    ('2020-01-01', 5400000, 7), ('2020-01-02', 60, 7), ('2020-01-03', 90000000, NULL), ('2020-01-04', 1, NULL);
  CREATE TABLE settings (id INTEGER PRIMARY KEY CHECK (id = 1), name TEXT DEFAULT '',
    goal_hours REAL DEFAULT 2.0, theme TEXT DEFAULT 'dark', subjects TEXT DEFAULT '["All"]',
    keep_screen_awake INTEGER DEFAULT 0);
  INSERT INTO settings (id, theme) VALUES (1, 'light');`;

test('a new database has every step on record, and onboarding still ahead', async () => {
  const db = await testDatabase();
  // This also requires the last step in the list to have the highest id.
  expect(await db.first('SELECT COUNT(*) AS steps, MAX(id) AS last FROM migrations')).toEqual({
    steps: SCHEMA_STEPS.length,
    last: SCHEMA_STEPS.at(-1)?.id,
  });
  expect(await getSettings(db)).toMatchObject({ onboarding_complete: false, app_language: 'system' });
});

test('a database of the first version is brought up to date', async () => {
  const db = await testDatabase(FIRST_VERSION);
  // The duration 5400000 was in milliseconds and becomes 5400 seconds, while 1 stays as it is. The
  // first two sessions share the start time 7, and only the first of them remains.
  expect(await db.all('SELECT date, duration, source, cloud_dirty FROM sessions')).toEqual([
    { date: '2020-01-01', duration: 5400, source: 'timer', cloud_dirty: 1 },
    { date: '2020-01-03', duration: 0, source: 'timer', cloud_dirty: 1 },
    { date: '2020-01-04', duration: 1, source: 'timer', cloud_dirty: 1 },
  ]);
  expect(await getSettings(db)).toMatchObject({
    theme: 'dark',
    onboarding_complete: true,
    app_language: 'en',
  });
  // `UNION` sorts the names and drops duplicates, so it doesn't matter that columns added by steps
  // come in another order than in a new table.
  const columns = (file: Database) =>
    file.all(
      "SELECT name FROM pragma_table_info('sessions') UNION SELECT name FROM pragma_table_info('settings')",
    );
  expect(await columns(db)).toEqual(await columns(await testDatabase()));
});

/** A database in which all steps up to 51 are done. */
const STEP_51 = `
  CREATE TABLE sessions (id INTEGER PRIMARY KEY AUTOINCREMENT, date TEXT NOT NULL,
    subject TEXT NOT NULL DEFAULT 'All', duration INTEGER NOT NULL DEFAULT 0, start_time INTEGER, end_time INTEGER,
    source TEXT NOT NULL DEFAULT 'timer', notes TEXT, edited_at INTEGER, cloud_dirty INTEGER DEFAULT 1,
    pomodoro INTEGER);
  INSERT INTO sessions VALUES
    (3, '2025-01-02', 'Maths', 1500, 1735815600000, 1735817100000, 'timer', 'Chapter 2', 1735820000000, NULL, 1),
    (5, '2025-01-03', 'Law', 60, 1735894800000, 1735894860000, 'manual', NULL, NULL, 2, NULL),
    (7, '2019-05-04', 'All', 3600, NULL, NULL, 'timer', NULL, NULL, NULL, NULL);
  CREATE TABLE deleted_sessions (start_time INTEGER PRIMARY KEY, deleted_at INTEGER NOT NULL,
    cloud_dirty INTEGER DEFAULT 1);
  INSERT INTO deleted_sessions VALUES (1735700000000, 1735710000000, NULL);
  CREATE TABLE deleted_subjects (name TEXT PRIMARY KEY, deleted_at INTEGER NOT NULL, renamed_to TEXT,
    cloud_dirty INTEGER DEFAULT 1);
  INSERT INTO deleted_subjects VALUES ('Math', 1735800000000, 'Maths', NULL), ('Art', 1735800000001, NULL, 1);
  CREATE TABLE settings (id INTEGER PRIMARY KEY CHECK (id = 1), font_family TEXT DEFAULT 'System',
    ${Object.entries(SETTINGS_COLUMNS)
      .filter(([name]) => !['subject_births', 'changed_at'].includes(name))
      .map(([name, definition]) => `${name} ${definition}`)});
  INSERT INTO settings (id, goal_hours, theme, subjects, subject_colors, onboarding_complete, day_start_time)
    VALUES (1, 3.5, 'light', '["All","Maths","Law"]', '{"Law":"#112233"}', 1, '04:00');
  CREATE TABLE migrations (id INTEGER PRIMARY KEY, name TEXT NOT NULL, applied_at TEXT DEFAULT (datetime('now')));
  INSERT INTO migrations (id, name) VALUES (1000, 'split_overrun_sessions'),
    ${SCHEMA_STEPS.filter(({ id }) => id <= 51).map(({ id, name }) => `(${id}, '${name}')`)};`;

test('a database that had all steps up to 51 opens, and keeps all its data', async () => {
  const db = connect(openFile(':memory:'));
  await db.script(STEP_51);
  // Sessions come last, ordered by id, so that the one without a start time is the very last row,
  // where the expectation is adjusted below.
  const contents = () =>
    Promise.all(
      ['deleted_sessions', 'deleted_subjects', 'settings', 'sessions'].map((table) =>
        db.all<object>(`SELECT * FROM ${table} ORDER BY 1`),
      ),
    );
  const held = await contents();
  await initDatabase(db);
  // The session without a time of day gets a made-up start.
  const name = expect.any(Number);
  Object.assign(held.at(-1)!.at(-1)!, { start_time: name, end_time: name, moved_to: 0, cloud_dirty: 1 });
  // Later steps may add columns, so the old contents only have to be contained in the new ones.
  expect(await contents()).toMatchObject(held);
});

test('after a failed step, the database doesn’t open, and the next attempt continues with that step', async () => {
  // This database also has a step on record whose column was never added.
  const db = connect(openFile(':memory:'));
  // The trigger lets the SQL of the step run, but makes recording it fail. Both belong to one
  // savepoint, so the conversion has to be undone as well, and is repeated on the next attempt.
  await db.script(`${FIRST_VERSION}
    CREATE TABLE migrations (id INTEGER PRIMARY KEY, name TEXT NOT NULL, applied_at TEXT);
    INSERT INTO migrations (id, name) VALUES (35, 'add_ring_style');
    CREATE TRIGGER full BEFORE INSERT ON migrations WHEN NEW.name = 'convert_ms_to_seconds'
      BEGIN SELECT RAISE(ABORT, 'disk is full'); END;`);
  // Opening fails because a step that adds a column is among those left over. The message names
  // that column, not the step that failed.
  await expect(initDatabase(db)).rejects.toThrow('could not be added');
  await db.script('DROP TRIGGER full');
  await initDatabase(db);
  expect(await db.first('SELECT duration FROM sessions')).toEqual({ duration: 5400 });
  // Works only if the column exists, so step 35 must have run in spite of its record.
  await updateSettings({ ring_style: 'wave' }, db);
  expect((await getSettings(db)).ring_style).toBe('wave');
});

// Each case fails one half of the quick check: the first has a lower `user_version`, the second
// has the right version but no row of settings. The record of step 53 has to go too, because a
// step that adds no column is judged by its record alone.
test.each([
  [
    'of the version before',
    `DROP INDEX session_days; DELETE FROM migrations WHERE id = 53; PRAGMA user_version = ${SCHEMA_VERSION - 1}`,
  ],
  ['without its settings', 'DELETE FROM settings'],
])('a database %s doesn’t count as up to date', async (_, change) => {
  const db = await testDatabase();
  const contents = () => db.all('SELECT name FROM sqlite_master UNION SELECT id FROM settings');
  const whole = await contents();
  await db.script(change);
  await initDatabase(db);
  expect(await contents()).toEqual(whole);
});

test('statements of other callers aren’t part of a transaction, and are kept when it fails', async () => {
  const db = await testDatabase();
  const failing = db.transaction(async (tx) => {
    await insert(tx, 'mine');
    // Keeps the transaction open while the statements below are issued, so that they really have
    // to wait for it.
    await new Promise((resolve) => setTimeout(resolve, 5));
    throw new Error('no');
  });
  // The inner `transaction` joins the outer one. A second `BEGIN` on the same connection would be
  // refused by SQLite.
  const others = Promise.all([
    insert(db, 'other'),
    db.transaction((tx) => tx.transaction((joined) => insert(joined, 'joined'))),
  ]);
  await expect(failing).rejects.toThrow('no');
  await others;
  expect(await dates(db)).toEqual(['other', 'joined']);
});

test('a statement that runs beside a failing one is rolled back too', async () => {
  const db = await testDatabase();
  let late: Promise<unknown> | undefined;
  const failing = db.transaction(async (tx) => {
    // Fires when the transaction has already ended. Without the check of `isOver`, this row would
    // be inserted outside any transaction, and would stay.
    setTimeout(() => {
      late = insert(tx, 'late').catch((error: Error) => error.message);
    });
    // `Promise.all` rejects as soon as the first statement fails, with the second already in the
    // queue. The rollback queues behind it, and so removes its row too.
    await Promise.all([tx.run('nonsense'), insert(tx, 'beside')]);
  });
  await expect(failing).rejects.toThrow('nonsense');
  // Gives the timer time to fire, because `late` is undefined until then.
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(await late).toBe('The transaction is over');
  expect(await dates(db)).toEqual([]);
});

test('simultaneous callers share one attempt to open, and after a failure the next call tries again', async () => {
  const prepare = vi.fn().mockRejectedValueOnce(new Error('locked')).mockResolvedValue(undefined);
  const { open } = databaseOpener('any', prepare);
  const failed = await Promise.allSettled([open(), open()]);
  // Both fail although `prepare` rejects only once: the second caller got the promise of the
  // first. With an attempt of its own, it would have succeeded.
  expect(failed.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  const [first, second] = await Promise.all([open(), open()]);
  expect(first).toBe(second);
  // One call for the failed pair and one for the successful pair.
  expect(prepare).toHaveBeenCalledTimes(2);
});
