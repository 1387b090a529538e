import { MINUTE_MS } from '@/core/time';
import type { Resume } from '@/utils/dayPieces';
import type { PomoConfig, PomoState } from '@/utils/pomodoro';

// What app and server say to each other about the timer. All instants are the server's.

/** Two runs that began closer together than this are one, started on two devices, unless the student chose two subjects. */
export const SAME_RUN_MS = MINUTE_MS;
/** Two counts of one run may differ by this much and still agree. */
export const DRIFT_MS = 2000;
export const MIN_SAVED_MS = 5000;

export interface ServerTimerState {
  readonly version: number;
  readonly status: 'idle' | 'running' | 'paused';
  /** The run's id, and the start of its session. */
  readonly sessionStart: number | null;
  /** What was studied before the running segment, in milliseconds. */
  readonly elapsedBefore: number;
  readonly runStartedAt: number | null;
  /** Counted from `sessionStart`: they tell what was studied today. */
  readonly resumes?: readonly Resume[];
  /**
   * The part of `elapsedBefore` that the next session won't hold: an earlier one does, since the run ended and then went
   * on, or another device had paused a countdown meanwhile.
   */
  readonly savedMs?: number;
  /** Where the run began, in minutes east of UTC: its sessions are cut by the days there. */
  readonly utcOffset?: number;
  readonly subject: string;
  /** Null for a stopwatch. */
  readonly targetMs: number | null;
  /** Where a stopwatch ends. */
  readonly stopAfterMs?: number;
  /** The device on which the student last did something to the timer. */
  readonly device?: string;
  /** The pomodoro cycle; absent when the server says nothing about it. */
  readonly pomo?: PomoState | null;
}

export interface TimerSnapshot {
  readonly state: ServerTimerState;
  readonly serverNow: number;
  /** Sent only when a device asks. A new one means that the server has forgotten what it was told before. */
  readonly epoch?: string;
  /** The session rows of the runs that just ended. */
  readonly saved?: readonly unknown[];
  readonly reason?: 'cap';
}

/** The run that a command is meant for; for a block of a pomodoro cycle also, or only, the cycle. */
interface Meant {
  readonly runId?: number;
  readonly pomoId?: number;
}

interface Summed {
  /**
   * Done on a widget, and heard of later: all in all, these commands tell how long was studied, but maybe not when. The
   * widget's own taps tell more, if the server has them.
   */
  readonly isSum?: boolean;
  /** Of a resume at a run's end: only how long the run had stood still until then is known, and nothing goes on. */
  readonly closesSum?: boolean;
}

interface Named {
  /** When the subject's name came onto the device's list: an older subject may have had the same name. */
  readonly subjectSince?: number;
}

/** What the student did to the timer. It may arrive days late, so it names what it is meant for. */
export type TimerCommand =
  | (Named & {
      readonly type: 'start';
      readonly subject: string;
      readonly targetMs: number | null;
      readonly tz?: string;
      /** When the student's day begins, in minutes. */
      readonly dayStart?: number;
      readonly pomo?: PomoConfig;
      /** The blocks that the cycle had finished before the server heard of it. */
      readonly done?: number;
      /** When the student had begun the cycle, if this block began by itself. */
      readonly begunAt?: number;
      /** The cap of a stopwatch. */
      readonly stopAfterMs?: number;
      /** The server hears late of this run. It is not the same as one that another device began at nearly that time. */
      readonly isAlone?: boolean;
    })
  /** `leftMs` is what the run then still had until its end by itself, on the device where the student did this. */
  | (Meant & Summed & { readonly type: 'pause' | 'resume'; readonly leftMs?: number })
  /** The student saw the run or break going, and let it go on. Of a break it tells how many blocks are `done`. */
  | (Meant & { readonly type: 'look'; readonly leftMs: number; readonly done?: number })
  /** The device signs out, and the account's timer stands still. A return makes it as if that had never happened. */
  | { readonly type: 'leave' | 'return'; readonly runId?: number }
  /** The student chose another length at which a stopwatch ends by itself. */
  | (Meant & { readonly type: 'cap'; readonly stopAfterMs: number })
  /** A run that is stopped with nothing studied is dropped. One that reached its length is `isDue`: no hand stopped it. */
  | (Meant & {
      readonly type: 'stop';
      readonly runId: number;
      readonly studiedMs: number;
      readonly isDue?: boolean;
    })
  | (Named & {
      readonly type: 'skip';
      readonly pomoId: number;
      /** The blocks before this one, on the device where the student did this. */
      readonly done?: number;
      readonly subject?: string;
      readonly tz?: string;
    })
  /** Chosen in a break, for the focus blocks that begin by themselves afterwards. */
  | (Named & { readonly type: 'subject'; readonly pomoId: number; readonly subject: string })
  /** With `done`, it ends only the break after so many blocks: what was begun after it goes on. */
  | { readonly type: 'end'; readonly pomoId: number; readonly done?: number };

export const isSameRun = (a: number | null | undefined, b: number | null | undefined) =>
  a != null && b != null && Math.abs(a - b) < SAME_RUN_MS;

export const elapsedAt = (state: Pick<ServerTimerState, 'elapsedBefore' | 'runStartedAt'>, at: number) =>
  state.elapsedBefore + Math.max(0, at - (state.runStartedAt ?? at));

const isAmount = (value: unknown) => Number.isSafeInteger(value) && (value as number) >= 0;

const isCycle = ({ id, config, phase, done, since, breakEnd, pausedLeftMs }: PomoState) =>
  ['focus', 'short', 'long', 'ready'].includes(phase) &&
  [id, done, since, breakEnd ?? 0, pausedLeftMs ?? 0].every(isAmount) &&
  [config?.focusMs, config?.shortMs, config?.longMs, config?.every].every(isAmount);

/** Checks each number, since they go into the run's keys and from there into sessions. */
export function isSnapshot(given: unknown): given is TimerSnapshot {
  const { state, serverNow } = (given ?? {}) as Partial<TimerSnapshot>;
  if (!state) return false;
  const { version, status, sessionStart, elapsedBefore, runStartedAt, subject, targetMs, pomo } = state;
  const { stopAfterMs = 0, savedMs = 0, utcOffset = 0, resumes = [] } = state;
  return (
    ['idle', 'running', 'paused'].includes(status) &&
    typeof subject === 'string' &&
    Array.isArray(resumes) &&
    [serverNow, version, elapsedBefore, stopAfterMs, savedMs, ...resumes.flat()].every(isAmount) &&
    Number.isSafeInteger(utcOffset) &&
    [sessionStart ?? 0, runStartedAt ?? 0, targetMs ?? 0].every(isAmount) &&
    (status !== 'running' || runStartedAt != null) &&
    (!pomo || isCycle(pomo))
  );
}
