import { logger } from '@/core/logger';
import { SECOND_MS } from '@/core/time';
import { dayStartMinutes, dayStartMs, daysAt, refiledDay, utcOffsetAt } from '@/utils/dayKeys';
import { type DayPiece, type Resume, splitAtDayBoundaries } from '@/utils/dayPieces';
import { MAX_SESSION_SECONDS, type SessionRecord } from '@/utils/rows';
import { nextStamp } from '@/utils/sessionVersions';
import { type Database, database } from './database';
import { freeStart } from './sessionStarts';

const SPLIT_JOB = { id: 1000, name: 'split_overrun_sessions' };

type NewSession = Pick<SessionRecord, 'subject'> &
  Partial<Pick<SessionRecord, 'source' | 'edited_at' | 'timed_at' | 'pomodoro' | 'story' | 'utc_offset'>> & {
    server_since?: number;
  };

const markPomodoro = (tx: Database, start: number) =>
  tx.run('UPDATE sessions SET pomodoro = 1 WHERE start_time = ?', start);

/**
 * Stores a piece of a run. If another session has the same start, such as one entered by hand for the very
 * minute at which a study day begins, the piece gets the next free instant. Returns whether it was new.
 */
async function savePiece(
  { date, startMs, resumedMs, endMs, durationSec }: DayPiece,
  { subject, source = 'timer', ...rest }: NewSession,
  tx: Database,
): Promise<boolean> {
  const start = (await freeStart(tx, startMs)) ?? startMs;
  // A session that begins just before `start`, and has the same end, is this piece, stored earlier.
  const saved = await tx.first<{ start_time: number }>(
    'SELECT start_time FROM sessions WHERE start_time > ? AND start_time < ? AND source = ? AND end_time = ?',
    // Older versions of the app stored it exactly at the start of the day.
    startMs - SECOND_MS,
    start,
    source,
    endMs,
  );
  if (saved) {
    if (rest.pomodoro) await markPomodoro(tx, saved.start_time);
    return false;
  }
  const { edited_at = null, timed_at = null, pomodoro = null, story = null, utc_offset, server_since } = rest;
  await tx.run(
    `INSERT INTO sessions (date, subject, duration, start_time, end_time, source, edited_at, timed_at, pomodoro,
      story, utc_offset, moved_to, server_since) VALUES (${Array(13).fill('?')})`,
    date,
    subject,
    durationSec,
    start,
    endMs,
    source,
    edited_at,
    timed_at,
    pomodoro,
    story,
    utc_offset ?? utcOffsetAt(startMs),
    resumedMs ?? null,
    server_since ?? null,
  );
  return true;
}

interface RunOptions {
  pomodoro?: boolean;
  resumes?: readonly Resume[];
  /** The server's id of a shared run, of which the server and other devices store the same sessions. */
  story?: number;
  /** Since when the server has had the run, in server time. */
  serverSince?: number;
  /** Minutes east of UTC where the run was studied. The device may have travelled since. */
  utcOffset?: number;
}

/** Stores a finished run, one session for each study day. Saving the same run again adds nothing. */
export async function saveTimerSession(
  subject: string,
  startMs: number,
  endMs: number,
  studiedSec: number,
  { pomodoro = false, resumes, story, utcOffset, serverSince: server_since }: RunOptions = {},
  db: Database = database,
): Promise<void> {
  const away = utcOffset === utcOffsetAt(startMs) ? undefined : utcOffset;
  const days = away === undefined ? undefined : daysAt(away);
  const [first, ...later] = splitAtDayBoundaries(startMs, endMs, studiedSec, resumes, days);
  if (!first) return;
  await db.transaction(async (tx) => {
    if (await isRunSaved(startMs, tx)) {
      if (pomodoro) await markPomodoro(tx, startMs);
      return;
    }
    const shared = { subject, story, utc_offset: away, server_since };
    // If the first piece was stored earlier, so were the others, because all are stored in one transaction.
    if (!(await savePiece(first, { ...shared, pomodoro: pomodoro ? 1 : null }, tx))) return;
    for (const piece of later) {
      if (story === undefined || !(await isRunSaved(piece.startMs, tx))) await savePiece(piece, shared, tx);
    }
  });
}

interface Overruns {
  /** Only sessions with a higher id are checked. */
  after?: number;
  /** Only sessions with a longer duration are checked, in seconds. */
  longerThan?: number;
  /**
   * Until when this device knows all changes to the sessions. A split is dated at that time, or just after
   * the session's last change if that is later.
   */
  knownUntil?: number;
}

/**
 * Splits sessions that contain several study days, as very old versions of the app stored them. A split
 * doesn't count as an edit: it wins only over the unsplit session as this device knew it. Returns how many
 * were split.
 */
export async function splitOverrunSessions(
  { after = 0, longerThan = 0, knownUntil = 0 }: Overruns,
  tx: Database,
): Promise<number> {
  const rows = await tx.all<SessionRecord & { id: number; end_time: number }>(
    // Sessions with a `utc_offset` were split by the clocks where they were studied, which this device may
    // not share. They are split again only if they are longer than a day, because no session may be.
    `SELECT * FROM sessions WHERE id > ? AND start_time > 0 AND end_time > start_time AND duration > ?
      AND (utc_offset IS NULL OR duration > ${MAX_SESSION_SECONDS})`,
    after,
    longerThan,
  );
  const overruns = rows
    .map((row) => ({ row, pieces: splitAtDayBoundaries(row.start_time, row.end_time, row.duration) }))
    .filter(({ pieces }) => pieces.length > 1);
  for (const { row, pieces } of overruns) {
    const [first, ...later] = pieces as [DayPiece, ...DayPiece[]];
    const timed_at = nextStamp(knownUntil, row);
    await tx.run(
      `UPDATE sessions SET date = ?, duration = ?, end_time = ?, utc_offset = ?, timed_at = ?,
        cloud_dirty = IFNULL(cloud_dirty, 0) + 1 WHERE id = ?`,
      first.date,
      first.durationSec,
      first.endMs,
      utcOffsetAt(row.start_time),
      timed_at,
      row.id,
    );
    const { subject, source, edited_at } = row;
    for (const piece of later) {
      // Begins exactly at the start of the day, because another device may have split the session with an
      // older version of the app, which does the same.
      const startMs = dayStartMs(piece.date);
      await savePiece({ ...piece, startMs }, { subject, source, edited_at, timed_at }, tx);
    }
  }
  return overruns.length;
}

/**
 * Splits all sessions that contain several study days, once in the life of a database. Returns how many were
 * split.
 */
export async function splitOverrunSessionsOnce(db: Database = database): Promise<number> {
  const count = await db.transaction(async (tx) => {
    if (await tx.first('SELECT id FROM migrations WHERE id = ?', SPLIT_JOB.id)) return 0;
    const count = await splitOverrunSessions({ knownUntil: Date.now() }, tx);
    await tx.run('INSERT INTO migrations (id, name) VALUES (?, ?)', SPLIT_JOB.id, SPLIT_JOB.name);
    return count;
  });
  if (count > 0) logger.debug(`[dayBoundary] Split ${count} session(s) that ran across a day boundary`);
  return count;
}

/**
 * Moves sessions to their new study days after the day start has changed from the minute `from`. Returns how
 * many moved. Each is filed by the clocks where it was studied, so that changing the day start back restores
 * every day.
 */
export async function refileSessions(from: number, db: Database = database): Promise<number> {
  const count = await db.transaction(async (tx) => {
    const rows = await tx.all<SessionRecord & { id: number; shown_start: number }>(
      `SELECT id, date, IFNULL(moved_to, start_time) AS shown_start, utc_offset FROM sessions
        WHERE start_time > 0`,
    );
    const moved = rows
      .map(({ id, date, shown_start: start, utc_offset }) => ({
        id,
        date,
        day: refiledDay(date, start, utc_offset ?? utcOffsetAt(start), from, dayStartMinutes()),
      }))
      .filter(({ date, day }) => date !== day);
    if (moved.length > 0) {
      await tx.run(
        `UPDATE sessions SET date = moved.value ->> 'day' FROM json_each(?) AS moved
          WHERE sessions.id = moved.value ->> 'id'`,
        JSON.stringify(moved),
      );
    }
    return moved.length;
  });
  if (count > 0) logger.debug(`[dayBoundary] Re-filed ${count} session(s) after a day-start change`);
  return count;
}

/** Whether the run with this start was saved, even if its session was deleted since. */
export async function isRunSaved(startMs: number, db: Database = database): Promise<boolean> {
  const found = await db.first(
    `SELECT 1 FROM sessions WHERE start_time = ?1 AND source = 'timer'
      UNION ALL SELECT 1 FROM deleted_sessions WHERE start_time = ?1`,
    startMs,
  );
  return found !== null;
}

/** Whether a session of the timer ended within 5 seconds of this instant. */
export const isEndSaved = async (endMs: number, db: Database = database): Promise<boolean> =>
  (await db.first(
    "SELECT 1 FROM sessions WHERE source = 'timer' AND end_time BETWEEN ?1 - 5000 AND ?1 + 5000 LIMIT 1",
    endMs,
  )) !== null;
