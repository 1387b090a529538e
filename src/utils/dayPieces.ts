import { SECOND_MS } from '@/core/time';
import { dayEndMs, dayKeyFor } from './dayKeys';
import { type DayKey, MAX_SESSION_SECONDS } from './rows';

const DEVICE_DAYS = { dayKeyFor: (instant: number) => dayKeyFor(instant), dayEndMs };

/** Somebody's calendar: the server keeps one for each student. */
export type StudyDays = typeof DEVICE_DAYS;

/** One study day's share of a run. */
export interface DayPiece {
  date: DayKey;
  /** What its session is known by. */
  startMs: number;
  /** When the study began, if a pause went on into the day. */
  resumedMs?: number;
  endMs: number;
  durationSec: number;
}

/**
 * A run went on after a pause: how long after its start, and with how much studied by then. Begun at 9:00, paused at
 * 9:20 and resumed at 9:50, it has [50 min, 20 min].
 */
export type Resume = readonly [afterMs: number, studiedMs: number];

/** The most that was studied so long after a run's start: of the run above, 20 minutes by 9:40 and 30 by 10:00. */
export function studiedBy(afterMs: number, resumes: readonly Resume[]): number {
  let [from, studied] = [0, 0];
  for (const resume of resumes) {
    if (resume[0] > afterMs) return Math.min(resume[1], studied + afterMs - from);
    [from, studied] = resume;
  }
  return studied + afterMs - from;
}

/** How long after its start a run that stood still at this moment went on. */
function resumedAfter(afterMs: number, resumes: readonly Resume[]): number | undefined {
  const next = resumes.findIndex(([resumed]) => resumed > afterMs);
  const [from, before] = resumes[next - 1] ?? [0, 0];
  const [resumed, studied] = resumes[next] ?? [0, 0];
  return next >= 0 && from + studied - before <= afterMs ? resumed : undefined;
}

/**
 * How long after the begin of its day a run's later piece starts. Several runs may have gone on over one midnight, and
 * no two sessions may start at 0:00 sharp, since a session is known by its start. So it is up to a second, as its run's
 * start tells.
 */
export const markOf = (startMs: number) => Math.floor(startMs / SECOND_MS) % SECOND_MS;

/**
 * Cuts a run where study days begin. The studied seconds go to the earliest days first: of 40 minutes between 23:30 and
 * 0:30, 30 belong to the first day. With a pause from 23:50 to 0:10 among the `resumes`, it is 20.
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
