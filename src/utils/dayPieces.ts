import { SECOND_MS } from '@/core/time';
import { dayEndMs, dayKeyFor } from './dayKeys';
import { type DayKey, MAX_SESSION_SECONDS } from './rows';

const DEVICE_DAYS = { dayKeyFor: (instant: number) => dayKeyFor(instant), dayEndMs };

/**
 * Finds the study day of an instant, and the end of a day. The server has such functions for each student.
 */
export type StudyDays = typeof DEVICE_DAYS;

/** The part of a run that belongs to one study day. */
export interface DayPiece {
  date: DayKey;
  /** The start that identifies its session. */
  startMs: number;
  /** When the student went on studying, if the day began during a pause. */
  resumedMs?: number;
  endMs: number;
  durationSec: number;
}

/**
 * The end of a pause: how long after the run's start it was, and how much had been studied by then. A run
 * begun at 9:00, paused at 9:20 and resumed at 9:50 has [50 min, 20 min].
 */
export type Resume = readonly [afterMs: number, studiedMs: number];

/**
 * Returns the most that can have been studied in the first `afterMs` of a run: in the example of `Resume`, 20
 * minutes by 9:40 and 30 by 10:00.
 */
export function studiedBy(afterMs: number, resumes: readonly Resume[]): number {
  let [from, studied] = [0, 0];
  for (const resume of resumes) {
    if (resume[0] > afterMs) return Math.min(resume[1], studied + afterMs - from);
    [from, studied] = resume;
  }
  return studied + afterMs - from;
}

/** If a run was paused `afterMs` after its start, returns how long after its start it went on. */
function resumedAfter(afterMs: number, resumes: readonly Resume[]): number | undefined {
  const next = resumes.findIndex(([resumed]) => resumed > afterMs);
  const [from, before] = resumes[next - 1] ?? [0, 0];
  const [resumed, studied] = resumes[next] ?? [0, 0];
  return next >= 0 && from + studied - before <= afterMs ? resumed : undefined;
}

/**
 * Returns how many milliseconds after the start of its day a run's later piece begins: 0 to 999, depending on
 * the run's start. A session is identified by its start, and several runs may have gone on over the same
 * midnight, so they can't all start at 0:00 sharp.
 */
export const markOf = (startMs: number) => Math.floor(startMs / SECOND_MS) % SECOND_MS;

/**
 * Splits a run where study days begin. The earliest days get the studied seconds first: of 40 minutes between
 * 23:30 and 0:30, the first day gets 30, or 20 if the `resumes` have a pause from 23:50 to 0:10.
 */
export function splitAtDayBoundaries(
  startMs: number,
  endMs: number,
  studiedSec: number,
  resumes: readonly Resume[] = [],
  { dayKeyFor, dayEndMs }: StudyDays = DEVICE_DAYS,
): DayPiece[] {
  const total = Math.max(0, Math.floor(studiedSec));
  let remaining = total;
  if (remaining === 0) return [];
  const firstDay = dayKeyFor(startMs);
  if (endMs <= startMs || dayKeyFor(endMs - 1) === firstDay) {
    return [{ date: firstDay, startMs, endMs, durationSec: Math.min(remaining, MAX_SESSION_SECONDS) }];
  }
  const pieces: DayPiece[] = [];
  for (let cursor = startMs; remaining > 0 && cursor < endMs; ) {
    const date = dayKeyFor(cursor);
    const pieceEnd = Math.min(endMs, dayEndMs(date));
    if (pieceEnd <= cursor) break;
    const byThen = Math.round(studiedBy(pieceEnd - startMs, resumes) / 1000) - (total - remaining);
    const span = pieceEnd === endMs ? remaining : Math.min(byThen, Math.floor((pieceEnd - cursor) / 1000));
    const durationSec = Math.max(0, Math.min(remaining, span, MAX_SESSION_SECONDS));
    if (durationSec > 0) {
      const resumed = resumedAfter(cursor - startMs, resumes);
      pieces.push({
        date,
        startMs: cursor === startMs ? cursor : cursor + markOf(startMs),
        ...(resumed && { resumedMs: startMs + resumed }),
        endMs: pieceEnd,
        durationSec,
      });
    }
    remaining -= durationSec;
    cursor = pieceEnd;
  }
  const last = pieces.at(-1);
  if (last) last.endMs = endMs;
  return pieces;
}
