import { randomUUID } from 'node:crypto';
import {
  type BackupSession,
  type DeletedSession,
  type DeletedSubject,
  membersOf,
  sessionJson,
} from '@/account/backup/records';
import type { ReadBy, SyncedSettings, SyncPullPage } from '@/account/sync/protocol';
import type { ServerDatabase } from '../database';

const PAGE_SIZE = 2000;
/** The most sessions in an account's copy. Ten years of study are some 20,000. */
export const MAX_SESSIONS = 60_000;
const OWNER = 'account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE';
const RECORD_TABLES = ['sessions', 'deleted_sessions', 'deleted_subjects', 'settings'];

/** The copy of an account's data. Each record has the `seq` of its last change, counted for each account. */
export const SYNC_SCHEMA = `
  CREATE TABLE sync_copies (
    ${OWNER} PRIMARY KEY,
    epoch TEXT NOT NULL,
    seq INTEGER NOT NULL,
    erased_at INTEGER NOT NULL DEFAULT 0
  );
  CREATE TABLE sessions (
    ${OWNER},
    start_time INTEGER NOT NULL,
    end_time INTEGER NOT NULL,
    date TEXT NOT NULL,
    subject TEXT NOT NULL,
    duration INTEGER NOT NULL,
    source TEXT NOT NULL,
    notes TEXT,
    edited_at INTEGER,
    pomodoro INTEGER,
    moved_to INTEGER,
    utc_offset INTEGER,
    entered_at INTEGER,
    timed_at INTEGER,
    noted_at INTEGER,
    story INTEGER,
    -- The seconds that the timer gave the session, even if the student has corrected them.
    timed INTEGER,
    -- How far the clock was ahead that the session's times are from.
    ahead INTEGER NOT NULL DEFAULT 0,
    seq INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (account_id, start_time)
  ) WITHOUT ROWID;
  CREATE TABLE deleted_sessions (
    ${OWNER},
    start_time INTEGER NOT NULL,
    deleted_at INTEGER NOT NULL,
    -- Marks sessions that the server itself took back, and may file again. Deletions by the student last.
    by_server INTEGER NOT NULL,
    seq INTEGER NOT NULL,
    PRIMARY KEY (account_id, start_time)
  ) WITHOUT ROWID;
  -- A log with an entry for each deletion, since a name may be used, deleted and used again.
  CREATE TABLE deleted_subjects (
    ${OWNER},
    name TEXT NOT NULL,
    deleted_at INTEGER NOT NULL,
    renamed_to TEXT,
    seq INTEGER NOT NULL,
    PRIMARY KEY (account_id, name, deleted_at)
  ) WITHOUT ROWID;
  CREATE TABLE settings (
    ${OWNER} PRIMARY KEY,
    data TEXT NOT NULL,
    seq INTEGER NOT NULL
  );
  -- The timed lengths of sessions that a reset erased: if a backup brings one back, it counts no longer than this.
  CREATE TABLE erased_lengths (
    ${OWNER},
    start_time INTEGER NOT NULL,
    timed INTEGER NOT NULL,
    PRIMARY KEY (account_id, start_time)
  ) WITHOUT ROWID;
  CREATE INDEX sessions_by_seq ON sessions (account_id, seq);
  CREATE INDEX sessions_by_story ON sessions (account_id, story) WHERE story NOT NULL;
  CREATE INDEX deleted_sessions_by_seq ON deleted_sessions (account_id, seq)`;

/** Adds the time of the last push: `nextMark` never returns an earlier one. */
export const LAST_MARK = 'ALTER TABLE sync_copies ADD marked_at INTEGER NOT NULL DEFAULT 0';

/**
 * Reads a query's rows as one JSON text, which is several times as fast as value by value. `row` is the SQL
 * of one row's JSON.
 */
export function listOf<Row>(
  db: ServerDatabase,
  row: string,
  from: string,
  ...values: (string | number)[]
): Row[] {
  const sql = `SELECT json_group_array(${row}) AS list FROM (SELECT * FROM ${from})`;
  return JSON.parse(db.first<{ list: string }>(sql, ...values)!.list);
}

interface Copy {
  epoch: string;
  seq: number;
  /** When the student last reset all data, or 0. */
  erased_at: number;
  /** The time of the last push, as returned to its device. */
  marked_at: number;
}

/**
 * Returns the time of a new push or reset. It never goes back, even if the server's clock does, because
 * devices use it to see which of the two came first.
 */
export const nextMark = ({ erased_at, marked_at }: Copy, now: number) =>
  Math.max(now, marked_at, erased_at + 1);

export function copyOf(db: ServerDatabase, accountId: string): Copy {
  db.run(
    'INSERT OR IGNORE INTO sync_copies (account_id, epoch, seq) VALUES (?, ?, 0)',
    accountId,
    randomUUID(),
  );
  return db.first(
    'SELECT epoch, seq, erased_at, marked_at FROM sync_copies WHERE account_id = ?',
    accountId,
  )!;
}

export function settingsOf(db: ServerDatabase, accountId: string) {
  const sql = 'SELECT data AS text FROM settings WHERE account_id = ?';
  const row = db.first<{ text: string }>(sql, accountId);
  return row && { ...row, data: JSON.parse(row.text) as SyncedSettings };
}

export const readByOf = (settings?: SyncedSettings): ReadBy => ({
  day_start_time: settings?.day_start_time,
  subject_births: settings?.subject_births,
});

/** Returns one page of the records whose `seq` is above `since`. */
export function readPage(db: ServerDatabase, accountId: string, since: number): SyncPullPage {
  const { epoch, seq: latest, erased_at } = copyOf(db, accountId);
  const later = RECORD_TABLES.map((table) => `SELECT seq FROM ${table} WHERE account_id = ?1 AND seq > ?2`);
  const [last, next] = db.all<{ seq: number }>(
    `${later.join(' UNION ALL ')} ORDER BY seq LIMIT 2 OFFSET ${PAGE_SIZE - 1}`,
    accountId,
    since,
  );
  const seq = last && next ? last.seq : latest;
  const read = <Row>(table: string, row: string, until = seq) =>
    listOf<Row>(
      db,
      row,
      `${table} WHERE account_id = ? AND seq > ? AND seq <= ? ORDER BY seq`,
      accountId,
      since,
      until,
    );
  // Devices need the settings and the subjects to file and name sessions, so every page has all changes to
  // those.
  const [settings] = read<{ data: string }>('settings', membersOf(['data']), latest);
  const deletedSubjects = read<DeletedSubject>(
    'deleted_subjects',
    membersOf(['name', 'deleted_at', 'renamed_to']),
    latest,
  );
  return {
    epoch,
    erased_at,
    seq,
    readBy: readByOf(settingsOf(db, accountId)?.data),
    hasMore: next !== undefined,
    sessions: read<BackupSession>('sessions', sessionJson()),
    deletedSessions: read<DeletedSession>(
      'deleted_sessions',
      membersOf(['start_time', 'deleted_at', 'by_server']),
    ),
    deletedSubjects,
    settings: settings && { data: JSON.parse(settings.data) },
  };
}

/**
 * Called when the student resets all data. Deletes all that the copy has, except the timed lengths of its
 * sessions, and stores `at`, the time of the reset by the server's clock. The epoch stays: with a new one,
 * the account's devices would upload the deleted data again.
 */
export function eraseCopy(db: ServerDatabase, accountId: string, at: number): void {
  db.transaction(() => {
    copyOf(db, accountId);
    db.run('UPDATE sync_copies SET erased_at = ? WHERE account_id = ?', at, accountId);
    db.run(
      `REPLACE INTO erased_lengths
        SELECT account_id, start_time, timed FROM sessions WHERE account_id = ? AND timed NOT NULL`,
      accountId,
    );
    // Keep only the latest `MAX_SESSIONS` lengths, or many resets in a row could fill the disk.
    db.run(
      `DELETE FROM erased_lengths WHERE account_id = ?1 AND start_time <= (SELECT start_time FROM erased_lengths
        WHERE account_id = ?1 ORDER BY start_time DESC LIMIT 1 OFFSET ${MAX_SESSIONS})`,
      accountId,
    );
    for (const table of RECORD_TABLES) db.run(`DELETE FROM ${table} WHERE account_id = ?`, accountId);
  });
}
