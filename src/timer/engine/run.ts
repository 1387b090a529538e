import { clamp } from '@/core/numbers';
import { CLOCK_LOST_MS, SECOND_MS } from '@/core/time';
import { dayKeyFor, dayStartMs } from '@/utils/dayKeys';
import { type Resume, splitAtDayBoundaries, studiedBy } from '@/utils/dayPieces';
import type { DayKey } from '@/utils/rows';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { TimerServices } from './services';

/** The one run. All operations change this same object, so each sees what the others did. */
export interface TimerRun {
  running: boolean;
  paused: boolean;
  /** When the present segment began: at the run's start or last resume. A pause doesn't change it. */
  segmentStart: number;
  /** The time studied in all segments that are over. */
  baseElapsed: number;
  /** When the run began: its id for the native side, and the start of an unshared run's session. */
  firstStart: number;
  /** `firstStart` in server time: the run's id for the server, and the start of a linked run's session. */
  runId: number;
  /**
   * Server time minus local time, as of the run's last start, pause or resume; null unless the run is linked
   * to the server's timer.
   */
  offset: number | null;
  /**
   * The UTC offset at the run's start, in minutes east. With `resumes`, it decides how the run is split into
   * days.
   */
  utcOffset?: number;
  /** Each resume after a pause, counted from `firstStart`. */
  resumes: readonly Resume[];
  /** The part of the run's time that its session won't have: see `savedMs` in `link/protocol.ts`. */
  savedMs: number;
  subject: string;
  /** The countdown's or focus block's length; 0 for a stopwatch. Before the start, the next countdown's. */
  target: number;
  /** The studied time at which the server ends the stopwatch; 0 if the user's own setting applies. */
  capMs: number;
  /** Whether the native side ends the countdown. The app then does so only if that fails. */
  nativeOwned: boolean;
}

export const NO_RUN: Readonly<TimerRun> = {
  running: false,
  paused: false,
  segmentStart: 0,
  baseElapsed: 0,
  firstStart: 0,
  runId: 0,
  offset: null,
  resumes: [],
  savedMs: 0,
  subject: DEFAULT_SUBJECT,
  target: 0,
  capMs: 0,
  nativeOwned: false,
};

/** Whether the run is shared with the account's other devices. */
export const isLinked = <Part extends Pick<TimerRun, 'offset'>>(
  run: Part,
): run is Part & { offset: number } => run.offset !== null;

// The device's clock and the steady one drift apart a little, even if nobody sets the clock.
const CLOCK_SLACK_MS = SECOND_MS;

/** Whether the device had lost the time at `from` but not at `to`: then their difference is no duration. */
export const wasClockSet = (from: number, to: number) => from < CLOCK_LOST_MS && to >= CLOCK_LOST_MS;

/**
 * Returns the start under which a run is saved. Always take it from here: sessions are identified by their
 * start, so two starts for one run would count it twice.
 */
export function savedStart(
  { firstStart, runId, offset }: Pick<TimerRun, 'firstStart' | 'runId' | 'offset'>,
  studiedMs: number,
  endMs: number,
): number {
  if (offset !== null) return runId;
  const latest = endMs - studiedMs;
  // The earlier one, because `firstStart` is too late if the clock was set back during the run.
  return wasClockSet(firstStart, endMs) ? latest : Math.min(firstStart, latest);
}

/** Returns the run's resumes with one more, at this instant. */
export const resumedAt = ({ resumes, firstStart }: TimerRun, at: number, studiedMs: number): Resume[] => [
  ...resumes,
  [at - firstStart, studiedMs],
];

/** Returns the run as if it had begun at this instant, without what was studied before. */
export function runSince(run: TimerRun, at: number, elapsedMs: number): TimerRun {
  const afterMs = at - run.firstStart;
  const before = clamp(studiedBy(afterMs, run.resumes), 0, elapsedMs);
  return {
    ...run,
    firstStart: at,
    runId: at,
    segmentStart: Math.max(at, run.segmentStart),
    baseElapsed: Math.max(0, run.baseElapsed - before),
    resumes: run.resumes
      .filter(([after]) => after > afterMs)
      .map(([after, studiedMs]) => [after - afterMs, studiedMs - before]),
    savedMs: 0,
    target: run.target && Math.max(1, run.target - before),
  };
}

/** Returns the earlier study days of an open run: their sessions aren't stored yet. */
export function openDays({ firstStart, resumes }: TimerRun, elapsedMs: number, now: number): DayKey[] {
  // Otherwise this would go through all the days since 1970, at every second of the run.
  if (wasClockSet(firstStart, now)) return [];
  return splitAtDayBoundaries(firstStart, now, elapsedMs / SECOND_MS, resumes)
    .map(({ date }) => date)
    .filter((day) => day < dayKeyFor(now));
}

/** How much of a run's time falls on the study day of `now`. */
export function studiedOnDay(
  { firstStart, resumes, savedMs }: TimerRun,
  elapsedMs: number,
  now: number,
): number {
  return elapsedMs - clamp(studiedBy(dayStartMs(dayKeyFor(now)) - firstStart, resumes), savedMs, elapsedMs);
}

/**
 * Measures a run's studied time by the device's clock. If that leaps ahead, the phone may have slept, so the
 * time counts. If it is set back, or had lost the time when the segment began, the steady clock's time counts
 * instead.
 */
export function createRunClock(run: TimerRun, { now, steady }: Pick<TimerServices, 'now' | 'steady'>) {
  let watchedFrom = 0;

  return {
    beginSegment(start: number): void {
      run.segmentStart = start;
      watchedFrom = steady();
    },

    elapsed(): number {
      if (!run.running) return 0;
      if (run.paused) return run.baseElapsed;
      const lasted = Math.max(0, now() - run.segmentStart);
      const watched = Math.floor(steady() - watchedFrom);
      const isTrue = watched <= lasted + CLOCK_SLACK_MS && !wasClockSet(run.segmentStart, now());
      return run.baseElapsed + (isTrue ? lasted : watched);
    },
  };
}
