import { elapsedAt, type ServerTimerState } from '@/timer/link/protocol';
import type { Resume } from '@/utils/dayPieces';
import { catchUp, nextChangeAt, type PomoState } from '@/utils/pomodoro';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { MAX_RUN_MS } from '@/utils/timerDefaults';

/** A run or a cycle at one instant. */
export interface Timer extends Omit<ServerTimerState, 'version' | 'pomo'> {
  readonly pomo: PomoState | null;
  /** When the student last started it. The blocks of a cycle also begin by themselves, which doesn't count. */
  readonly begunAt: number;
  /**
   * The instant at which the run's next session begins, and how much of the shown time it doesn't hold: earlier ones do,
   * or nobody studied then. It is negative where the devices show less than was studied.
   */
  readonly from: { readonly at: number; readonly elapsedMs: number };
  /** Counted from `from`, they tell on which day the time was studied. */
  readonly resumes: readonly Resume[];
  /** The length at which a stopwatch ends by itself. */
  readonly capMs: number;
  readonly tz?: string;
  /** When the student's day began, in minutes, as the run did. The run is cut into days by that for good. */
  readonly dayStart?: number;
  /** When the subject's name came onto the device's list: an older subject may have had the same name. */
  readonly subjectSince?: number;
  /** Its device signed out. The timer stands still until that device is back. */
  readonly isLeft?: boolean;
}

export interface EndedRun
  extends Pick<Timer, 'subject' | 'subjectSince' | 'tz' | 'dayStart' | 'resumes' | 'begunAt'> {
  readonly start: number;
  readonly end: number;
  readonly studiedMs: number;
  /** A whole focus block. */
  readonly pomodoro: boolean;
  readonly isCapped: boolean;
}

/** A timer, and the runs that ended on the way to it. */
export interface Outcome {
  readonly timer: Timer;
  readonly ended: readonly EndedRun[];
}

export const IDLE = {
  status: 'idle',
  sessionStart: null,
  elapsedBefore: 0,
  runStartedAt: null,
  targetMs: null,
  from: { at: 0, elapsedMs: 0 },
  resumes: [],
  isLeft: false,
} as const;

export const NO_TIMER: Timer = {
  ...IDLE,
  begunAt: 0,
  subject: DEFAULT_SUBJECT,
  pomo: null,
  capMs: MAX_RUN_MS,
};

export const runningFrom = (at: number, targetMs: number | null) =>
  ({
    status: 'running',
    sessionStart: at,
    elapsedBefore: 0,
    runStartedAt: at,
    targetMs,
    from: { at, elapsedMs: 0 },
    resumes: [],
    isLeft: false,
  }) as const;

export const lengthOf = (timer: Timer) => timer.targetMs ?? timer.capMs;

/** When the timer next changes by itself. */
export function dueAt(timer: Timer): number | undefined {
  if (timer.runStartedAt !== null) return timer.runStartedAt + lengthOf(timer) - timer.elapsedBefore;
  return timer.status === 'idle' && timer.pomo ? nextChangeAt(timer.pomo) : undefined;
}

/** The timer's run, were it to end then. */
export function runUntil(timer: Timer, end: number, elapsedMs = elapsedAt(timer, end)): EndedRun {
  const { begunAt, subject, subjectSince, tz, dayStart, from, resumes, pomo, targetMs } = timer;
  return {
    start: from.at,
    end,
    studiedMs: elapsedMs - from.elapsedMs,
    begunAt,
    subject,
    subjectSince,
    tz,
    dayStart,
    resumes,
    pomodoro: pomo !== null && elapsedMs === targetMs,
    isCapped: targetMs === null && elapsedMs >= timer.capMs,
  };
}

/** A paused run, as if it had ended there. */
export function untilPause(timer: Timer): EndedRun {
  const { from, elapsedBefore, resumes } = timer;
  const [resumedAfter, studiedBefore] = resumes.at(-1) ?? [0, 0];
  return runUntil(timer, from.at + resumedAfter + elapsedBefore - from.elapsedMs - studiedBefore);
}

/** What the clock has made of the timer by then. */
export function advance(timer: Timer, now: number): Outcome {
  const due = dueAt(timer);
  if (due === undefined || due > now) return { timer, ended: [] };
  const { sessionStart, pomo } = timer;
  const length = lengthOf(timer);
  if (!pomo) return { timer: { ...timer, ...IDLE }, ended: [runUntil(timer, due, length)] };

  const { focusMs } = pomo.config;
  const later = catchUp(pomo, now, sessionStart === null ? undefined : due - focusMs);
  const run = later.runningFrom === undefined ? IDLE : runningFrom(later.runningFrom, focusMs);
  return {
    timer: { ...timer, ...run, pomo: later.state ?? null },
    ended: later.finished.map(({ startMs, endMs }, index) =>
      index === 0 && sessionStart !== null
        ? runUntil(timer, endMs, length)
        : runUntil({ ...timer, ...runningFrom(startMs, focusMs) }, endMs, focusMs),
    ),
  };
}
