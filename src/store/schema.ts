import { SETTINGS_COLUMNS } from './settingsFields';

const DIRTY = 'INTEGER DEFAULT 1';

const TABLES = {
  sessions: {
    id: 'INTEGER PRIMARY KEY AUTOINCREMENT',
    date: 'TEXT NOT NULL',
    subject: "TEXT NOT NULL DEFAULT 'All'",
    duration: 'INTEGER NOT NULL DEFAULT 0',
    start_time: 'INTEGER',
    end_time: 'INTEGER',
    source: "TEXT NOT NULL DEFAULT 'timer'",
    notes: 'TEXT',
    edited_at: 'INTEGER',
    cloud_dirty: DIRTY,
    pomodoro: 'INTEGER',
    entered_at: 'INTEGER',
    moved_to: 'INTEGER',
    utc_offset: 'INTEGER',
    timed_at: 'INTEGER',
    noted_at: 'INTEGER',
    story: 'INTEGER',
    // When this device first sent the session to the account's copy and to the drive's, by the copy's own
    // time. 0 if the session came from that copy. The server files a shared run by itself, usually at the
    // run's end (`filedAt`). Null while the copy doesn't have the session, and again once the student has
    // imported it from a file.
    server_since: 'INTEGER',
    drive_since: 'INTEGER',
  },
  deleted_sessions: {
    start_time: 'INTEGER PRIMARY KEY',
    deleted_at: 'INTEGER NOT NULL',
    cloud_dirty: DIRTY,
  },
  // A log: the same name may be used, deleted and used again.
  deleted_subjects: {
    name: 'TEXT NOT NULL',
    deleted_at: 'INTEGER NOT NULL',
    renamed_to: 'TEXT',
    cloud_dirty: DIRTY,
    'PRIMARY KEY': '(name, deleted_at)',
  },
  settings: {
    id: 'INTEGER PRIMARY KEY CHECK (id = 1)',
    ...SETTINGS_COLUMNS,
    // No longer used.
    font_family: "TEXT DEFAULT 'System'",
    // `drive_erased_at`: all that the drive's copy had at this time, by its own clock, is erased.
    // `drive_seen_at`: the time of the copy when this device last saw it. The next reset erases what it had
    // then.
    drive_erased_at: 'INTEGER',
    drive_seen_at: 'INTEGER',
  },
  // The text of damaged settings, from before they were rebuilt.
  unreadable_settings: { name: 'TEXT NOT NULL', content: 'TEXT' },
  migrations: {
    id: 'INTEGER PRIMARY KEY',
    name: 'TEXT NOT NULL',
    applied_at: "TEXT DEFAULT (datetime('now'))",
  },
};

type Tables = typeof TABLES;

function createTable(table: keyof Tables): string {
  const columns = Object.entries(TABLES[table]).map(([name, definition]) => `${name} ${definition}`);
  return `CREATE TABLE IF NOT EXISTS ${table} (${columns.join(', ')});`;
}

/** Creates all missing tables in their present form, and the row of the settings. */
export const SCHEMA = `${(Object.keys(TABLES) as (keyof Tables)[]).map(createTable).join('\n')}
INSERT OR IGNORE INTO settings (id) VALUES (1);`;

export interface SchemaStep {
  readonly id: number;
  readonly name: string;
  readonly sql: string;
  /** The table and column that the step adds. If they exist, the step is skipped. */
  readonly adds?: string;
}

function column<Table extends keyof Tables>(
  id: number,
  table: Table,
  column: keyof Tables[Table] & string,
  name = `add_${column}`,
  definition = TABLES[table][column],
): SchemaStep {
  return {
    id,
    name,
    sql: `ALTER TABLE ${table} ADD COLUMN ${column} ${definition}`,
    adds: `${table}.${column}`,
  };
}

/** The steps that bring a database of an older version up to date, in order. */
export const SCHEMA_STEPS: readonly SchemaStep[] = [
  column(1, 'sessions', 'start_time'),
  column(2, 'sessions', 'end_time'),
  column(4, 'settings', 'primary_color'),
  {
    id: 5,
    name: 'convert_ms_to_seconds',
    sql: 'UPDATE sessions SET duration = duration / 1000 WHERE duration > 100000',
  },
  {
    id: 6,
    name: 'cleanup_corrupted_durations',
    sql: 'UPDATE sessions SET duration = 0 WHERE duration > 86400',
  },
  column(7, 'settings', 'has_rated'),
  column(8, 'settings', 'font_family'),
  { id: 9, name: 'default_theme_dark', sql: "UPDATE settings SET theme = 'dark' WHERE theme = 'light'" },
  column(10, 'settings', 'subject_colors'),
  column(11, 'settings', 'onboarding_complete'),
  {
    id: 12,
    name: 'skip_onboarding_for_existing_users',
    // This also runs on a new database, which must not skip onboarding: it has no sessions, and its defaults
    // must equal these values.
    sql: `UPDATE settings SET onboarding_complete = 1
      WHERE EXISTS (SELECT 1 FROM sessions) OR goal_hours != 2.0 OR primary_color != '#5a80f5'`,
  },
  column(13, 'settings', 'reminders_enabled'),
  column(14, 'settings', 'reminder_time'),
  column(15, 'settings', 'reminder_days'),
  {
    id: 16,
    name: 'dedupe_sessions_by_start_time',
    sql: `DELETE FROM sessions WHERE start_time > 0
      AND id NOT IN (SELECT MIN(id) FROM sessions WHERE start_time > 0 GROUP BY start_time)`,
  },
  column(17, 'settings', 'focus_alarm_enabled'),
  column(18, 'settings', 'focus_alarm_uri'),
  column(19, 'settings', 'focus_alarm_name'),
  column(20, 'sessions', 'source', 'add_session_source'),
  { id: 21, name: 'add_deleted_sessions', sql: createTable('deleted_sessions') },
  column(22, 'settings', 'time_format'),
  column(23, 'settings', 'week_start'),
  column(24, 'settings', 'locale_override'),
  column(25, 'sessions', 'notes', 'add_session_notes'),
  column(26, 'settings', 'streak_repairs'),
  column(27, 'settings', 'streak_protection_enabled'),
  column(28, 'settings', 'comeback_nudges_enabled'),
  column(29, 'settings', 'haptics_enabled'),
  column(30, 'settings', 'study_days'),
  { id: 31, name: 'add_deleted_subjects', sql: createTable('deleted_subjects') },
  column(32, 'sessions', 'edited_at', 'add_session_edited_at'),
  column(33, 'settings', 'clock_style'),
  column(34, 'settings', 'focus_quotes_enabled'),
  column(35, 'settings', 'ring_style'),
  column(36, 'settings', 'day_start_time'),
  column(37, 'settings', 'focus_sound_id'),
  column(38, 'settings', 'default_subject_label'),
  // Existing users keep English, the only language until this version.
  column(39, 'settings', 'app_language', 'add_app_language', "TEXT DEFAULT 'en'"),
  column(40, 'sessions', 'cloud_dirty', 'add_sessions_cloud_dirty'),
  column(41, 'deleted_sessions', 'cloud_dirty', 'add_deleted_sessions_cloud_dirty'),
  column(42, 'deleted_subjects', 'cloud_dirty', 'add_deleted_subjects_cloud_dirty'),
  column(43, 'settings', 'goal_by_day'),
  column(44, 'sessions', 'pomodoro', 'add_sessions_pomodoro'),
  column(45, 'settings', 'pomodoro_focus_min'),
  column(46, 'settings', 'pomodoro_short_min'),
  column(47, 'settings', 'pomodoro_long_min'),
  column(48, 'settings', 'pomodoro_every'),
  column(49, 'settings', 'pomodoro_auto_start'),
  column(50, 'settings', 'timer_mode'),
  column(51, 'settings', 'timer_auto_stop_hours'),
  { id: 52, name: 'index_session_starts', sql: 'CREATE INDEX session_starts ON sessions (start_time)' },
  { id: 53, name: 'index_session_days', sql: 'CREATE INDEX session_days ON sessions (date, duration)' },
  column(54, 'sessions', 'entered_at', 'add_session_entered_at'),
  column(55, 'sessions', 'moved_to', 'add_session_moved_to'),
  column(56, 'sessions', 'utc_offset', 'add_session_utc_offset'),
  column(57, 'sessions', 'timed_at', 'add_session_timed_at'),
  column(58, 'sessions', 'story', 'add_session_story'),
  column(59, 'settings', 'subject_births'),
  {
    id: 60,
    name: 'set_deleted_subjects_aside',
    sql: 'ALTER TABLE deleted_subjects RENAME TO old_deleted_subjects',
  },
  { id: 61, name: 'add_deleted_subjects_log', sql: createTable('deleted_subjects') },
  {
    id: 62,
    name: 'fill_deleted_subjects_log',
    sql: `INSERT INTO deleted_subjects (name, deleted_at, renamed_to, cloud_dirty)
      SELECT name, deleted_at, renamed_to, cloud_dirty FROM old_deleted_subjects WHERE name NOT NULL`,
  },
  { id: 63, name: 'drop_old_deleted_subjects', sql: 'DROP TABLE old_deleted_subjects' },
  column(64, 'sessions', 'noted_at', 'add_session_noted_at'),
  {
    id: 65,
    name: 'add_missing_session_ends',
    sql: `UPDATE sessions SET end_time = start_time + duration * 1000, cloud_dirty = IFNULL(cloud_dirty, 1)
      WHERE start_time > 0 AND end_time IS NULL`,
  },
  {
    id: 66,
    name: 'name_sessions_of_unknown_time',
    // Makes up a start for sessions without one, because the start identifies a session. `envelope.ts` makes up
    // the same starts for a backup file, so that both versions count as one session.
    sql: `WITH unknown AS MATERIALIZED (
        SELECT id, strftime('%s', date, '+12 hours') * 1000 + duration * 100 - 1
          + ROW_NUMBER() OVER (PARTITION BY date, duration ORDER BY id) AS name
        FROM sessions WHERE IFNULL(start_time, 0) <= 0)
      UPDATE sessions SET start_time = name, end_time = name, moved_to = 0,
          cloud_dirty = IFNULL(cloud_dirty, 1)
        FROM unknown WHERE unknown.id = sessions.id AND name NOT NULL`,
  },
  column(67, 'settings', 'changed_at'),
  column(68, 'sessions', 'server_since'),
  column(69, 'sessions', 'drive_since'),
  {
    id: 70,
    name: 'note_what_the_server_has',
    // Sessions beyond the server's limits were never sent.
    sql: `UPDATE sessions SET server_since = 0
      WHERE cloud_dirty IS NULL AND LENGTH(subject) <= 100 AND duration <= 86400`,
  },
  column(71, 'settings', 'drive_erased_at'),
  column(72, 'settings', 'drive_seen_at'),
];

/**
 * Rises with every new table and step. A database that has them all stores this number as its `user_version`.
 */
export const SCHEMA_VERSION = Object.keys(TABLES).length + SCHEMA_STEPS.length;
