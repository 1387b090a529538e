import type { SqlValue } from '@/platform/databaseFile';
import { todayDate } from '@/utils/dayKeys';
import {
  type DayKey,
  MAX_SESSION_SECONDS,
  type SessionRow,
  type SessionTombstone,
  type SubjectTombstone,
} from '@/utils/rows';
import { addRepair, currentStreak, longestStreak, repairableDate, repairQuota } from '@/utils/streak';
import { type Database, database } from './database';
import { getSettings, updateSettings } from './settings';

/** Returns the column `value` of a query that has a single row. */
async function value<Value>(db: Database, sql: string, ...values: SqlValue[]): Promise<Value | null> {
  return (await db.first<{ value: Value }>(sql, ...values))?.value ?? null;
}

/**
 * Reads many rows as one JSON text. Databases return rows value by value, which takes several times as long
 * for years of study.
 */
async function list<Item>(db: Database, item: string, from: string, ...values: SqlValue[]): Promise<Item[]> {
  const sql = `SELECT json_group_array(${item}) AS value FROM (${from})`;
  return JSON.parse((await value<string>(db, sql, ...values)) ?? '[]');
}

const START = 'NULLIF(IFNULL(moved_to, start_time), 0)';

/** The fields of a session that screens read, each with its SQL. */
const SHOWN: Readonly<Record<keyof SessionRow, string>> = {
  id: 'id',
  date: 'date',
  subject: 'subject',
  duration: 'duration',
  shown_start: START,
  end_time: 'end_time',
  source: 'source',
  notes: 'notes',
  edited_at: 'edited_at',
  cloud_dirty: 'cloud_dirty',
  pomodoro: 'pomodoro',
  utc_offset: 'utc_offset',
};
const NAMES = Object.keys(SHOWN);

function sessionOf(cells: readonly SqlValue[]): SessionRow {
  const row: Record<string, unknown> = {};
  for (let column = 0; column < cells.length; column++) row[NAMES[column]!] = cells[column];
  return row as unknown as SessionRow;
}

/** Reads the rows as JSON arrays: in objects, the names of the columns would be more than half of the JSON. */
async function sessions(db: Database, which: string, ...values: SqlValue[]): Promise<SessionRow[]> {
  const from = `SELECT * FROM sessions ${which}`;
  return (await list<SqlValue[]>(db, `json_array(${Object.values(SHOWN)})`, from, ...values)).map(sessionOf);
}

export const getSessionById = (id: number, db: Database = database) =>
  db.first<SessionRow>(
    `SELECT ${Object.entries(SHOWN).map(([name, sql]) => `${sql} AS ${name}`)} FROM sessions WHERE id = ?`,
    id,
  );

/** A day's sessions, latest first. */
export const getSessionsByDate = (date: DayKey, db: Database = database) =>
  sessions(db, `WHERE date = ? ORDER BY ${START} DESC, id DESC`, date);

/** The sessions from the first day to the last, both included, earliest first. */
export const getSessionsInRange = (first: DayKey, last: DayKey, db: Database = database) =>
  sessions(db, `WHERE date BETWEEN ? AND ? ORDER BY date, ${START}, id`, first, last);

/** All sessions, latest first. */
export const getAllSessions = (db: Database = database) =>
  sessions(db, `ORDER BY date DESC, ${START} DESC, id DESC`);

/** The seconds studied on a day. */
export const getTotalDurationByDate = async (date: DayKey, db: Database = database) =>
  (await value<number>(db, 'SELECT SUM(duration) AS value FROM sessions WHERE date = ?', date)) ?? 0;

/** Returns the seconds of a day in those sessions of shared runs that began at `since` or later. */
export const getSharedDuration = async (date: DayKey, since: number, db: Database = database) =>
  (await value<number>(
    db,
    'SELECT SUM(duration) AS value FROM sessions WHERE date = ? AND start_time >= ? AND story NOT NULL',
    date,
    since,
  )) ?? 0;

export const getFirstSessionDate = (db: Database = database) =>
  value<DayKey>(
    db,
    'SELECT MIN(date) AS value FROM sessions WHERE duration > 0 AND duration <= ?',
    MAX_SESSION_SECONDS,
  );

export const getSessionCount = async (db: Database = database) =>
  (await value<number>(db, 'SELECT COUNT(*) AS value FROM sessions')) ?? 0;

/** Finds a session by its `start_time`, even if the student corrected its start. */
export async function getSessionIdByStartTime(
  startMs: number | null | undefined,
  db: Database = database,
): Promise<number | null> {
  if (!startMs || startMs < 0) return null;
  return value<number>(db, 'SELECT id AS value FROM sessions WHERE start_time = ?', startMs);
}

/**
 * Returns the days from which streaks are counted: every day with a session, of any duration, the `openDays`,
 * which were studied but have no session yet, and the repaired days.
 */
async function streakDays(openDays: readonly DayKey[], db: Database) {
  const [studied, { streak_repairs }] = await Promise.all([
    list<DayKey>(db, 'date', 'SELECT DISTINCT date FROM sessions'),
    getSettings(db),
  ]);
  return { studied: [...studied, ...openDays], repairs: streak_repairs };
}

export async function getStreak(openDays: readonly DayKey[] = [], db: Database = database): Promise<number> {
  const { studied, repairs } = await streakDays(openDays, db);
  return currentStreak(studied, repairs, todayDate());
}

export async function getLongestStreak(db: Database = database): Promise<number> {
  const { studied, repairs } = await streakDays([], db);
  return longestStreak(studied, repairs);
}

/** Repairs yesterday and returns the streak, or null when there is nothing to repair or no repair left. */
export async function repairStreak(
  openDays: readonly DayKey[],
  db: Database = database,
): Promise<number | null> {
  return db.transaction(async (tx) => {
    const { studied, repairs } = await streakDays(openDays, tx);
    const today = todayDate();
    const day = repairableDate(studied, repairs, today);
    if (!day || repairQuota(repairs, today).remaining === 0) return null;
    const repaired = addRepair(repairs, day);
    await updateSettings({ streak_repairs: repaired }, tx);
    return currentStreak(studied, repaired, today);
  });
}

export const getSessionTombstones = (db: Database = database) =>
  db.all<Omit<SessionTombstone, 'cloud_dirty'>>('SELECT start_time, deleted_at FROM deleted_sessions');

export const getSubjectTombstones = (db: Database = database) =>
  db.all<Omit<SubjectTombstone, 'cloud_dirty'>>('SELECT name, deleted_at, renamed_to FROM deleted_subjects');

export async function pruneSessionTombstones(maxAgeMs: number, db: Database = database): Promise<void> {
  await db.run('DELETE FROM deleted_sessions WHERE deleted_at < ?', Date.now() - maxAgeMs);
}

export async function pruneSubjectTombstones(maxAgeMs: number, db: Database = database): Promise<void> {
  await db.run('DELETE FROM deleted_subjects WHERE deleted_at < ?', Date.now() - maxAgeMs);
}
