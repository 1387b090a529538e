import { SECOND_MS } from '@/core/time';
import { MIN_SAVED_MS } from '@/timer/link/protocol';
import { minutesFromHHMM } from '@/utils/dayKeys';
import { splitAtDayBoundaries } from '@/utils/dayPieces';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import type { ServerDatabase } from '../database';
import type { TimerSession } from '../sync/routes';
import { studyDays } from './studyDays';
import type { EndedRun } from './timer';

function sessionsOfRun(run: EndedRun, dayStartNow: number): TimerSession[] {
  const { start, end, studiedMs, subject, subjectSince, tz, resumes, pomodoro } = run;
  const days = studyDays(tz, run.dayStart ?? dayStartNow);
  const daysNow = studyDays(tz, dayStartNow);
  const studiedSec = Math.min(studiedMs, MAX_RUN_MS) / SECOND_MS;
  return splitAtDayBoundaries(start, end, studiedSec, resumes, days).map((piece, index) => ({
    date: daysNow.dayKeyFor(piece.resumedMs ?? piece.startMs),
    subject,
    subjectSince,
    duration: piece.durationSec,
    start_time: piece.startMs,
    moved_to: piece.resumedMs ?? null,
    end_time: piece.endMs,
    utc_offset: days.utcOffsetAt(piece.startMs),
    ...(pomodoro && index === 0 && { pomodoro: 1 as const }),
  }));
}

export function dayStartOf(db: ServerDatabase, accountId: string): number {
  const settings = db.first<{ dayStart: unknown }>(
    "SELECT data ->> 'day_start_time' AS dayStart FROM settings WHERE account_id = ?",
    accountId,
  );
  return minutesFromHHMM(String(settings?.dayStart));
}

/** The sessions of these runs, one for each study day of their student. */
export function sessionsOf(db: ServerDatabase, accountId: string, runs: readonly EndedRun[]): TimerSession[] {
  const dayStart = dayStartOf(db, accountId);
  return runs.flatMap((run) => (run.studiedMs < MIN_SAVED_MS ? [] : sessionsOfRun(run, dayStart)));
}
