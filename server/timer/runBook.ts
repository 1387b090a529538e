import { DAY_MS, SECOND_MS } from '@/core/time';
import { MIN_SAVED_MS } from '@/timer/link/protocol';
import { minutesFromHHMM } from '@/utils/dayKeys';
import { splitAtDayBoundaries } from '@/utils/dayPieces';
import { isStudentsStamp } from '@/utils/rows';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import type { ServerDatabase } from '../database';
import type { SyncService, TimerSession } from '../sync/routes';
import { studyDays } from './studyDays';
import type { EndedRun } from './timer';

const REMEMBERED_MS = 60 * DAY_MS;

const SCHEMA = `CREATE TABLE IF NOT EXISTS timer_runs (
  account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
  start INTEGER NOT NULL,
  run TEXT NOT NULL,
  PRIMARY KEY (account_id, start)
) WITHOUT ROWID`;

interface StoredSession {
  end_time: number;
  duration: number;
  source: string;
  edited_at: number | null;
  by_server: number;
}

/** The stamp of a correction: see `isStudentsStamp`. */
const nextStamp = (start: number, last?: number | null) => (last ?? start) + 1;

/** The ended runs of one account, and their sessions in its synced copy. */
function bookOf(db: ServerDatabase, sync: SyncService, accountId: string) {
  const at = <Row>(table: string, start: number) =>
    db.first<Row>(`SELECT * FROM ${table} WHERE account_id = ? AND start_time = ?`, accountId, start);
  const sessionAt = (start: number) => at<StoredSession>('sessions', start);
  const deletedAt = (start: number) => at<{ deleted_at: number }>('deleted_sessions', start)?.deleted_at;

  function sessionsOf({ start, end, studiedMs, subject, tz, pomodoro }: EndedRun): TimerSession[] {
    if (studiedMs < MIN_SAVED_MS) return [];
    const settings = db.first<{ dayStart: unknown }>(
      "SELECT data ->> 'day_start_time' AS dayStart FROM settings WHERE account_id = ?",
      accountId,
    );
    const days = studyDays(tz, minutesFromHHMM(String(settings?.dayStart)));
    const studiedSec = Math.min(studiedMs, MAX_RUN_MS) / SECOND_MS;
    return splitAtDayBoundaries(start, end, studiedSec, [], days).map((piece, index) => ({
      date: piece.date,
      subject,
      duration: piece.durationSec,
      // Beside one entered by hand for the very minute at which the day begins.
      start_time: piece.startMs + Number(sessionAt(piece.startMs)?.source === 'manual'),
      end_time: piece.endMs,
      ...(pomodoro && index === 0 && { pomodoro: 1 as const }),
    }));
  }

  function save(session: TimerSession): void {
    const start = session.start_time;
    const old = sessionAt(start);
    const stamp = old ? old.edited_at : deletedAt(start);
    if (isStudentsStamp(start, stamp)) return;
    db.run('DELETE FROM deleted_sessions WHERE account_id = ? AND start_time = ?', accountId, start);
    const isAsKnown = old ? old.duration === session.duration && old.end_time === session.end_time : !stamp;
    sync.saveTimerSessions(accountId, [
      { ...session, edited_at: isAsKnown ? (stamp ?? null) : nextStamp(start, stamp) },
    ]);
  }

  function takeBack(start: number): void {
    const stamp = sessionAt(start)?.edited_at ?? deletedAt(start);
    if (isStudentsStamp(start, stamp)) return;
    sync.deleteSessions(accountId, [{ start_time: start, deleted_at: nextStamp(start, stamp) }]);
  }

  return {
    find(start: number): EndedRun | undefined {
      const sql = 'SELECT run FROM timer_runs WHERE account_id = ? AND start = ?';
      const row = db.first<{ run: string }>(sql, accountId, start);
      return row && JSON.parse(row.run);
    },

    /** Puts these runs in the place of those filed before, and returns the sessions that are new. */
    refile(before: readonly EndedRun[], after: readonly EndedRun[]): TimerSession[] {
      const without = (runs: readonly EndedRun[], others: readonly EndedRun[]) =>
        runs.filter((run) => !others.some((other) => JSON.stringify(other) === JSON.stringify(run)));
      const [gone, added] = [without(before, after), without(after, before)];
      const sessions = added.flatMap(sessionsOf);
      for (const { start_time } of gone.flatMap(sessionsOf)) {
        if (!sessions.some((session) => session.start_time === start_time)) takeBack(start_time);
      }
      for (const { start } of gone) {
        db.run('DELETE FROM timer_runs WHERE account_id = ? AND start = ?', accountId, start);
      }
      for (const run of added) {
        db.run(
          'DELETE FROM timer_runs WHERE account_id = ? AND start < ?',
          accountId,
          run.start - REMEMBERED_MS,
        );
        db.run('REPLACE INTO timer_runs VALUES (?, ?, ?)', accountId, run.start, JSON.stringify(run));
      }
      sessions.forEach(save);
      // Too short to count; a device that missed the stop would save it at any length.
      for (const { start, studiedMs } of added) if (studiedMs < MIN_SAVED_MS) takeBack(start);
      return sessions;
    },

    /** Deletes what a device saved of a run that went otherwise here: under another start, or into a later day. */
    overrule(run: EndedRun): void {
      for (const { start_time } of sessionsOf(run))
        if (!sessionAt(start_time)?.by_server) takeBack(start_time);
    },
  };
}

export function createRunBooks(db: ServerDatabase, sync: SyncService) {
  db.upgrade('timer runs', SCHEMA);
  return (accountId: string) => bookOf(db, sync, accountId);
}
