import { SECOND_MS } from '@/core/time';
import { MIN_SAVED_MS } from '@/timer/link/protocol';
import { minutesFromHHMM } from '@/utils/dayKeys';
import { splitAtDayBoundaries } from '@/utils/dayPieces';
import { autoStopMs } from '@/utils/timerDefaults';
import type { ServerDatabase } from '../database';
import type { TimerSession } from '../sync/fileStory';
import type { Counted } from './countOnce';
import { resumesOf, totalOf } from './run';
import { studyDays } from './studyDays';

function sessionsOfRun(run: Counted, dayStartNow: number): TimerSession[] {
  const { start, counted, subject, subjectSince, tz, targetMs, cycle } = run;
  const end = counted.at(-1)?.[1] ?? start;
  const studiedMs = totalOf(counted);
  const isWholeBlock = cycle !== undefined && studiedMs >= targetMs!;
  const days = studyDays(tz, run.dayStart ?? dayStartNow);
  const daysNow = studyDays(tz, dayStartNow);
  return splitAtDayBoundaries(start, end, studiedMs / SECOND_MS, resumesOf(start, counted), days).map(
    (piece, index) => ({
      date: daysNow.dayKeyFor(piece.resumedMs ?? piece.startMs),
      subject,
      subjectSince,
      duration: piece.durationSec,
      start_time: piece.startMs,
      moved_to: piece.resumedMs ?? null,
      end_time: piece.endMs,
      utc_offset: days.utcOffsetAt(piece.startMs),
      ...(isWholeBlock && index === 0 && { pomodoro: 1 as const }),
    }),
  );
}

/** Reads the student's settings for a run, which its start command may override. */
export function choicesOf(db: ServerDatabase, accountId: string) {
  const settings = db.first<{ dayStart: unknown; autoStop: unknown }>(
    `SELECT data ->> 'day_start_time' AS dayStart, data ->> 'timer_auto_stop_hours' AS autoStop
      FROM settings WHERE account_id = ?`,
    accountId,
  );
  return {
    dayStart: minutesFromHHMM(String(settings?.dayStart)),
    stopAfterMs: autoStopMs(settings?.autoStop),
  };
}

/**
 * Returns the run's sessions, one for each study day, or none if it is too short. Its spans must have ended.
 */
export const sessionsOf = (db: ServerDatabase, accountId: string, run: Counted): TimerSession[] =>
  totalOf(run.counted) < MIN_SAVED_MS ? [] : sessionsOfRun(run, choicesOf(db, accountId).dayStart);
