import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { TimerServices } from './services';

/** The one run. Every operation changes this record in place and so sees what the others did. */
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

/** The running time of a run, from instants. A clock that is set back takes nothing away. */
export function createRunClock(run: TimerRun, { now, steady }: Pick<TimerServices, 'now' | 'steady'>) {
  // The running segment when it was last looked at.
  let seen = { at: 0, lasted: 0 };

  function beginSegment(start: number): void {
    run.segmentStart = Math.min(start, now());
    seen = { at: steady(), lasted: now() - run.segmentStart };
  }

  function elapsed(): number {
    if (!run.running) return 0;
    if (run.paused) return run.baseElapsed;
    const least = seen.lasted + steady() - seen.at;
    const setBack = Math.round(least - (now() - run.segmentStart));
    if (setBack > CLOCK_SLACK_MS) {
      run.segmentStart -= setBack;
      run.firstStart -= setBack;
    }
    seen = { at: steady(), lasted: Math.max(0, now() - run.segmentStart) };
    return run.baseElapsed + seen.lasted;
  }

  return { beginSegment, elapsed };
}
