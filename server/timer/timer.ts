import type { ServerTimerState } from '@/timer/link/protocol';
import { catchUp, nextChangeAt, type PomoState } from '@/utils/pomodoro';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { MAX_RUN_MS } from '@/utils/timerDefaults';

/** An account's timer at one instant. */
export interface Timer extends Omit<ServerTimerState, 'version' | 'pomo'> {
  readonly pomo: PomoState | null;
  /** Where a stopwatch ends. */
  readonly capMs: number;
  readonly tz?: string;
  /** The instant of the last command. */
  readonly changedAt: number;
}

export interface EndedRun {
  readonly start: number;
  readonly end: number;
  readonly studiedMs: number;
  readonly subject: string;
  readonly tz?: string;
  /** A whole focus block. */
  readonly pomodoro: boolean;
  /** A device that was offline may know better than the clock. */
  readonly endedBy: 'stop' | 'target' | 'cap';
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
} as const;

export const NO_TIMER: Timer = {
  ...IDLE,
  subject: DEFAULT_SUBJECT,
  pomo: null,
  capMs: MAX_RUN_MS,
  changedAt: 0,
};

export const runningFrom = (at: number, targetMs: number | null) =>
  ({ status: 'running', sessionStart: at, elapsedBefore: 0, runStartedAt: at, targetMs }) as const;

export const lengthOf = (timer: Timer) => timer.targetMs ?? timer.capMs;

/** When the timer next changes by itself. */
export function dueAt(timer: Timer): number | undefined {
  if (timer.runStartedAt !== null) return timer.runStartedAt + lengthOf(timer) - timer.elapsedBefore;
  return timer.pomo ? nextChangeAt(timer.pomo) : undefined;
}

/** What the clock has made of the timer by then. */
export function advance(timer: Timer, now: number): Outcome {
  const due = dueAt(timer);
  if (due === undefined || due > now) return { timer, ended: [] };
  const { sessionStart, subject, tz, pomo } = timer;
  const studiedMs = pomo?.config.focusMs ?? lengthOf(timer);
  const ended = (start: number, end: number): EndedRun => ({
    start,
    end,
    studiedMs,
    subject,
    tz,
    pomodoro: pomo !== null,
    endedBy: pomo || timer.targetMs ? 'target' : 'cap',
  });
  if (!pomo) return { timer: { ...timer, ...IDLE }, ended: [ended(sessionStart ?? due - studiedMs, due)] };

  const later = catchUp(pomo, now, sessionStart === null ? undefined : due - studiedMs);
  const run = later.runningFrom === undefined ? IDLE : runningFrom(later.runningFrom, studiedMs);
  return {
    timer: { ...timer, ...run, pomo: later.state ?? null },
    ended: later.finished.map(({ startMs, endMs }, index) =>
      ended((index === 0 && sessionStart) || startMs, endMs),
    ),
  };
}
