import { clamp } from '@/core/numbers';
import { CLOCK_LOST_MS, SECOND_MS } from '@/core/time';
import { dayKeyFor, dayStartMs } from '@/utils/dayKeys';
import { type Resume, splitAtDayBoundaries, studiedBy } from '@/utils/dayPieces';
import type { DayKey } from '@/utils/rows';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { TimerServices } from './services';

/** The one run. Every operation changes this object in place and so sees what the others did. */
export interface TimerRun {
  running: boolean;
  paused: boolean;
  /** When the running segment began; a pause leaves it as it is. */
  segmentStart: number;
  /** The running time of all earlier segments. */
  baseElapsed: number;
  /** When the run began: what the native side and the stored session know it by. */
  firstStart: number;
  /** The same in server time: what the server knows it by, and the start of a linked run's session. */
  runId: number;
  /** Server time minus local time at `segmentStart`; null unless the run is linked to the server's timer. */
  offset: number | null;
  /** The device's minutes east of UTC when the run began: they and the resumes tell the days of its sessions. */
  utcOffset?: number;
  /** Each time that it went on after a pause, counted from `firstStart`. */
  resumes: readonly Resume[];
  /** The part of its time that an earlier session holds: the run ended, was saved and then went on. */
  savedMs: number;
  subject: string;
  /** The countdown's length; 0 for a stopwatch. Before the start, that of the run to come. */
  target: number;
  /** Where the server ends the stopwatch; 0 where the user's own setting does. */
  capMs: number;
  /** The native side ends the countdown, the app only when that fails. */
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

// The two clocks drift apart a little without anybody setting one.
const CLOCK_SLACK_MS = SECOND_MS;

/** Whether a clock that had lost the time leapt to the present in between: then these instants tell no duration. */
export const wasClockSet = (from: number, to: number) => from < CLOCK_LOST_MS && to >= CLOCK_LOST_MS;

/**
 * The start under which a run is saved. Whoever saves a run asks here: a session's start is its identity, and
 * two starts for one run would count it twice.
 */
export function savedStart(
  { firstStart, runId, offset }: Pick<TimerRun, 'firstStart' | 'runId' | 'offset'>,
  studiedMs: number,
  endMs: number,
): number {
  if (offset !== null) return runId;
  const latest = endMs - studiedMs;
  // When the clock was set back during the run, the first start is too late.
  return wasClockSet(firstStart, endMs) ? latest : Math.min(firstStart, latest);
}

/** The run's resumes with one more, at this instant. */
export const resumedAt = ({ resumes, firstStart }: TimerRun, at: number, studiedMs: number): Resume[] => [
  ...resumes,
  [at - firstStart, studiedMs],
];

/** The run without what was studied before that instant, as if it had begun then. */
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

/** The earlier study days of a run that still goes on: their sessions are yet to come. */
export function openDays({ firstStart, resumes }: TimerRun, elapsedMs: number, now: number): DayKey[] {
  // It would walk through all the days since 1970, at every second of the run.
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
 * The running time of a run, from instants. A leap ahead may be the phone's sleep and counts; a clock that is set
 * back takes away nothing that the steady clock saw pass.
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
