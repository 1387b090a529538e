import { MINUTE_MS } from '@/core/time';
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
  /** The same in server time. */
  runId: number;
  subject: string;
  /** The countdown's length; 0 for a stopwatch. */
  target: number;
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
  subject: DEFAULT_SUBJECT,
  target: 0,
  nativeOwned: false,
};

/** Over this long a pause, a session begins with the segment that ended it. */
const MAX_PAUSED_MS = 86_400_000;
// The two clocks drift apart a little without anybody setting one.
const CLOCK_SLACK_MS = 1000;
/** Who sets the clock ahead for a while does it by more than this. */
const FAR_AHEAD_MS = 30 * MINUTE_MS;

/**
 * The start under which a run is saved. Whoever saves a run asks here: a session's start is its identity, and
 * two starts for one run would count it twice.
 */
export function savedStart(
  run: Pick<TimerRun, 'firstStart' | 'segmentStart'>,
  studiedMs: number,
  endMs: number,
): number {
  const pausedMs = endMs - run.firstStart - studiedMs;
  return pausedMs >= 0 && pausedMs <= MAX_PAUSED_MS ? run.firstStart : run.segmentStart;
}

/**
 * The running time of a run, from instants. A clock that is set back takes nothing away, and one that was ahead
 * for a while adds nothing.
 */
export function createRunClock(run: TimerRun, { now, steady }: Pick<TimerServices, 'now' | 'steady'>) {
  // The running segment when it was last looked at.
  let seen = { at: 0, lasted: 0 };
  // How far the clock leapt ahead of the steady one: the phone slept, or somebody set the clock.
  let leaps: number[] = [];

  function beginSegment(start: number): void {
    run.segmentStart = Math.min(start, now());
    seen = { at: steady(), lasted: now() - run.segmentStart };
    leaps = [];
  }

  function followSetBack(by: number): void {
    const undone = leaps.findIndex((leap) => Math.abs(leap - by) < MINUTE_MS);
    if (undone >= 0) {
      leaps.splice(undone, 1);
    } else {
      run.segmentStart -= by;
      run.firstStart -= by;
    }
  }

  function elapsed(): number {
    if (!run.running) return 0;
    if (run.paused) return run.baseElapsed;
    const leap = Math.round(now() - run.segmentStart - seen.lasted - (steady() - seen.at));
    if (leap > FAR_AHEAD_MS) leaps.push(leap);
    if (leap < -CLOCK_SLACK_MS) followSetBack(-leap);
    seen = { at: steady(), lasted: Math.max(0, now() - run.segmentStart) };
    return run.baseElapsed + seen.lasted;
  }

  return {
    beginSegment,
    elapsed,
    /** The run had lasted this long when it was last stored, whatever the clock says now. */
    atLeast(ms: number): void {
      seen.lasted = Math.max(seen.lasted, ms - run.baseElapsed);
    },
  };
}
