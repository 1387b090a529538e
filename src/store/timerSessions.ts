import { logger } from '@/core/logger';
import { dayEndMs, dayKeyFor } from '@/utils/dayKeys';
import { type DayPiece, type Resume, splitAtDayBoundaries } from '@/utils/dayPieces';
import type { DayKey, SessionRow } from '@/utils/rows';
import { type Database, database } from './database';
import { freeStart, isStartGivenUp, NUDGE_MS } from './sessionStarts';

const SPLIT_JOB = { id: 1000, name: 'split_overrun_sessions' };

export type NewSession = Pick<SessionRow, 'date' | 'subject' | 'duration' | 'start_time' | 'end_time'> &
  Partial<Pick<SessionRow, 'source' | 'notes' | 'edited_at' | 'pomodoro'>>;

const markPomodoro = (tx: Database, start: number, mark: number) =>
  tx.run('UPDATE sessions SET pomodoro = ? WHERE start_time = ? AND pomodoro IS NULL', mark, start);

/** Stores a session unless one with its start exists; that one still takes the pomodoro mark. */
export async function saveSession(session: NewSession, db: Database = database): Promise<void> {
  const { start_time: start, pomodoro = null } = session;
  const hasStart = start !== null && start > 0;
  await db.transaction(async (tx) => {
    await tx.run(
      `INSERT INTO sessions
        (date, subject, duration, start_time, end_time, source, notes, edited_at, pomodoro)
        SELECT ?, ?, ?, ?4, ?, ?, ?, ?, ? WHERE ?4 <= 0 OR ?4 IS NULL
          OR NOT EXISTS (SELECT 1 FROM sessions WHERE start_time = ?4)`,
      session.date,
      session.subject,
      session.duration,
      start,
      session.end_time,
      session.source ?? 'timer',
      session.notes ?? null,
      session.edited_at ?? null,
      hasStart ? pomodoro : null,
    );
    if (hasStart && pomodoro !== null) await markPomodoro(tx, start, pomodoro);
  });
}

/**
 * Stores a piece at its start, or at the next free instant when a session of other making has that, say one
 * entered by hand for the very minute at which a study day begins. Tells whether it was new.
 */
async function savePiece(
  { date, startMs, endMs, durationSec }: DayPiece,
  session: Pick<NewSession, 'subject'> & Partial<NewSession>,
  tx: Database,
): Promise<boolean> {
  const free = (await freeStart(tx, startMs)) ?? startMs;
  // With the same end, give or take a note's nudge, a session there is this piece, saved before.
  const saved = await tx.first<{ start_time: number }>(
    `SELECT start_time FROM sessions WHERE start_time >= ? AND start_time < ?
      AND source = ? AND ABS(end_time - ?) <= ?`,
    startMs,
    free,
    session.source ?? 'timer',
    endMs,
    NUDGE_MS,
  );
  const start = saved?.start_time ?? free;
  await saveSession({ ...session, date, duration: durationSec, start_time: start, end_time: endMs }, tx);
  return !saved;
}

interface RunOptions {
  pomodoro?: boolean;
  resumes?: readonly Resume[];
  /** The server and other devices save the same pieces. */
  isLinked?: boolean;
}

/** Stores a finished run, one session for each study day. Saving the same run again adds nothing. */
export async function saveTimerSession(
  subject: string,
  startMs: number,
  endMs: number,
  studiedSec: number,
  { pomodoro = false, resumes, isLinked = false }: RunOptions = {},
  db: Database = database,
): Promise<void> {
  const [first, ...later] = splitAtDayBoundaries(startMs, endMs, studiedSec, resumes);
  if (!first) return;
  await db.transaction(async (tx) => {
    if (await isRunSaved(startMs, tx)) {
      if (pomodoro) await markPomodoro(tx, startMs, 1);
      return;
    }
    // All pieces come together, so with the first one the others are there, too.
    if (!(await savePiece(first, { subject, pomodoro: pomodoro ? 1 : null }, tx))) return;
    for (const { date, durationSec, startMs: dayStart, endMs: end } of later) {
      if (isLinked && (await isRunSaved(dayStart, tx))) continue;
      // After somebody set the clock back, an earlier run may have begun the same day.
      const start = (await freeStart(tx, dayStart)) ?? dayStart;
      await saveSession({ subject, date, duration: durationSec, start_time: start, end_time: end }, tx);
    }
  });
}

type OverrunRow = Pick<SessionRow, 'id' | 'subject' | 'duration' | 'source' | 'edited_at'> & {
  start_time: number;
  end_time: number;
};

/** Cuts the stored sessions that run across a day boundary and returns how many there were. */
export async function splitOverrunSessions(db: Database = database): Promise<number> {
  const count = await db.transaction(async (tx) => {
    const rows = await tx.all<OverrunRow>(
      `SELECT id, subject, duration, start_time, end_time, source, edited_at FROM sessions
        WHERE start_time > 0 AND end_time > start_time AND duration > 0`,
    );
    const overruns = rows
      .filter((row) => row.end_time - dayEndMs(dayKeyFor(row.start_time)) > NUDGE_MS)
      .map((row) => ({ row, pieces: splitAtDayBoundaries(row.start_time, row.end_time, row.duration) }))
      .filter(({ pieces }) => pieces.length > 1);
    for (const { row, pieces } of overruns) {
      const [first, ...later] = pieces as [DayPiece, ...DayPiece[]];
      await tx.run(
        `UPDATE sessions SET date = ?, duration = ?, end_time = ?, cloud_dirty = IFNULL(cloud_dirty, 0) + 1
          WHERE id = ?`,
        first.date,
        first.durationSec,
        first.endMs,
        row.id,
      );
      const { subject, source, edited_at } = row;
      for (const piece of later) await savePiece(piece, { subject, source, edited_at }, tx);
    }
    return overruns.length;
  });
  if (count > 0) logger.debug(`[dayBoundary] Split ${count} session(s) that ran across a day boundary`);
  return count;
}

/** The same, once in the life of a database. */
export async function splitOverrunSessionsOnce(db: Database = database): Promise<number> {
  return db.transaction(async (tx) => {
    if (await tx.first('SELECT id FROM migrations WHERE id = ?', SPLIT_JOB.id)) return 0;
    const count = await splitOverrunSessions(tx);
    await tx.run('INSERT INTO migrations (id, name) VALUES (?, ?)', SPLIT_JOB.id, SPLIT_JOB.name);
    return count;
  });
}

/** Files every session under its study day again, after the day start changed; returns how many moved. */
export async function rederiveSessionDays(db: Database = database): Promise<number> {
  const count = await db.transaction(async (tx) => {
    const rows = await tx.all<{ id: number; date: DayKey; start_time: number }>(
      'SELECT id, date, start_time FROM sessions WHERE start_time > 0',
    );
    const moved = rows
      .map(({ id, date, start_time }) => ({ id, date, day: dayKeyFor(start_time) }))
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

/** Whether the run with this start was saved, even if its session was deleted or moved since. */
export async function isRunSaved(startMs: number, db: Database = database): Promise<boolean> {
  const found = await db.first("SELECT 1 FROM sessions WHERE start_time = ? AND source = 'timer'", startMs);
  return found !== null || isStartGivenUp(db, startMs);
}
