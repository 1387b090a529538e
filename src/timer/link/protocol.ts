import { MINUTE_MS } from '@/core/time';
import type { Resume } from '@/utils/dayPieces';
import type { PomoConfig, PomoState } from '@/utils/pomodoro';

// What app and server send each other about the timer. All instants are in server time.

/**
 * Two runs that began closer together than this are one, started on two devices, unless the student chose two
 * subjects.
 */
export const SAME_RUN_MS = MINUTE_MS;
/** Two counts of one run may differ by this much and still agree. */
export const DRIFT_MS = 2000;
export const MIN_SAVED_MS = 5000;

export interface ServerTimerState {
  readonly version: number;
  readonly status: 'idle' | 'running' | 'paused';
  /** The run's id, and the start of its session. */
  readonly sessionStart: number | null;
  /** The milliseconds studied before the running segment or, in a pause, until the pause. */
  readonly elapsedBefore: number;
  readonly runStartedAt: number | null;
  /** Counted from `sessionStart`. Devices need them to know what was studied today. */
  readonly resumes?: readonly Resume[];
  /**
   * The part of `elapsedBefore` that won't be in the run's session. Either an earlier session has it, because
   * the student corrected that one before resuming the run, or it wasn't studied: a device that hadn't heard
   * of a pause counted on, and the student continued the countdown there.
   */
  readonly savedMs?: number;
  /** The UTC offset where the run began, in minutes east. Its sessions are split by the days there. */
  readonly utcOffset?: number;
  readonly subject: string;
  /** Null for a stopwatch. */
  readonly targetMs: number | null;
  /** The studied time at which a stopwatch ends by itself. */
  readonly stopAfterMs?: number;
  /** The device on which the student last did something to the timer. */
  readonly device?: string;
  /** The pomodoro cycle; absent when the server says nothing about it. */
  readonly pomo?: PomoState | null;
}

export interface TimerSnapshot {
  readonly state: ServerTimerState;
  readonly serverNow: number;
  /**
   * Sent only in response to a read. A new epoch means that the server went back to an older copy of its
   * data.
   */
  readonly epoch?: string;
  /** The session rows of the runs that just ended. */
  readonly saved?: readonly unknown[];
  readonly reason?: 'cap';
}

/** What a command is meant for: a run, a cycle or, for a block of a cycle, both. */
interface Meant {
  readonly runId?: number;
  readonly pomoId?: number;
}

interface Summed {
  /**
   * Whether the app reports this later, because it was done on a widget or before the run was linked.
   * Together, such commands give the right study time, but maybe at the wrong times of day. The widget's own
   * taps are more exact, if the server has them.
   */
  readonly isSum?: boolean;
  /**
   * For a resume just before a run's end. It ends a pause that stands for all pauses, of which only the total
   * is known. The run doesn't continue.
   */
  readonly closesSum?: boolean;
}

interface Named {
  /** When the device's list got a subject of this name: an older one may have had the same name. */
  readonly subjectSince?: number;
}

/**
 * What the student did to the timer. A command may arrive days late, so it names the run or cycle that it is
 * meant for.
 */
export type TimerCommand =
  | (Named & {
      readonly type: 'start';
      readonly subject: string;
      readonly targetMs: number | null;
      readonly tz?: string;
      /** When the student's study day begins, in minutes after midnight. */
      readonly dayStart?: number;
      readonly pomo?: PomoConfig;
      /** How many blocks the cycle had finished before this start. */
      readonly done?: number;
      /** When the student began the cycle, if its blocks begin by themselves. */
      readonly begunAt?: number;
      /** The studied time at which a stopwatch ends by itself. */
      readonly stopAfterMs?: number;
      /**
       * Whether the start is sent late. Such a run isn't joined with one that another device began at nearly
       * the same time.
       */
      readonly isAlone?: boolean;
    })
  /** `leftMs` is how much time the run still had then, on the device where the student did this. */
  | (Meant & Summed & { readonly type: 'pause' | 'resume'; readonly leftMs?: number })
  /**
   * The student saw the run or break going, and let it continue. For a break, `done` is the number of
   * finished blocks.
   */
  | (Meant & { readonly type: 'look'; readonly leftMs: number; readonly done?: number })
  /**
   * `leave`: the device signs out. The account's timer stops if the student last did something to it there.
   * `return`: the same user signed in again, which undoes the `leave`.
   */
  | { readonly type: 'leave' | 'return'; readonly runId?: number }
  /** The student changed the limit at which a stopwatch ends by itself. */
  | (Meant & { readonly type: 'cap'; readonly stopAfterMs: number })
  /**
   * With a `studiedMs` of 0, the run is dropped. `isDue` means that it reached its length or limit, and
   * wasn't stopped by the student.
   */
  | (Meant & {
      readonly type: 'stop';
      readonly runId: number;
      readonly studiedMs: number;
      readonly isDue?: boolean;
    })
  | (Named & {
      readonly type: 'skip';
      readonly pomoId: number;
      /**
       * How many blocks the cycle had finished before the one that this command begins, as the sending device
       * counts.
       */
      readonly done?: number;
      readonly subject?: string;
      readonly tz?: string;
    })
  /** The student chose a subject in a break, for the focus blocks that begin by themselves afterwards. */
  | (Named & { readonly type: 'subject'; readonly pomoId: number; readonly subject: string })
  /**
   * Ends the cycle. With `done`, only if it is still in the break after that many blocks: a later block
   * continues.
   */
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

/** Checks the numbers, too, because they go into the run's keys and from there into sessions. */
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
