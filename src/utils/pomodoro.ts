import { clamp } from '@/core/numbers';
import { MINUTE_MS } from '@/core/time';

export interface PomoConfig {
  readonly focusMs: number;
  readonly shortMs: number;
  readonly longMs: number;
  /** Focus blocks before the long break. */
  readonly every: number;
  /** Whether the next focus block starts by itself after a short break. */
  readonly autoStart: boolean;
}

type PomoPhase = 'focus' | 'short' | 'long' | 'ready';

/** A cycle: focus blocks with short breaks between them, and a long break at the end. */
export interface PomoState {
  /** The instant the first focus block began. */
  readonly id: number;
  readonly config: PomoConfig;
  readonly phase: PomoPhase;
  /** How many focus blocks are finished. */
  readonly done: number;
  /** Null outside breaks and while a break is paused. */
  readonly breakEnd: number | null;
  /** Set while a break is paused. */
  readonly pausedLeftMs: number | null;
  /** When the phase began, or the break was last paused or resumed. */
  readonly since: number;
  /** Rises by one with every change. */
  readonly seq: number;
}

/** A focus block that ran to its end. */
interface FinishedBlock {
  readonly startMs: number;
  readonly endMs: number;
}

export interface CaughtUp {
  /** Missing when the cycle waited too long and is over. */
  readonly state?: PomoState;
  readonly finished: readonly FinishedBlock[];
  /** The start of the focus block that is still running. */
  readonly runningFrom?: number;
}

export interface PomodoroSettings {
  readonly pomodoro_focus_min: number;
  readonly pomodoro_short_min: number;
  readonly pomodoro_long_min: number;
  readonly pomodoro_every: number;
  readonly pomodoro_auto_start: boolean;
}

/** How long a cycle waits for the user before it is dropped. */
export const STALE_MS = 120 * MINUTE_MS;
const FULL_BLOCK_SLACK_MS = 1000;

export const CLASSIC: PomoConfig = {
  focusMs: 25 * MINUTE_MS,
  shortMs: 5 * MINUTE_MS,
  longMs: 15 * MINUTE_MS,
  every: 4,
  autoStart: true,
};

type Bounds = readonly [lowest: number, highest: number];

export const LIMITS = {
  focusMin: [5, 90],
  shortMin: [1, 30],
  longMin: [5, 60],
  every: [2, 8],
} as const satisfies Record<string, Bounds>;

// Enough for two cycles of the longest kind, with two changes for each block.
const MAX_STEPS = 4 * LIMITS.every[1];

const whole = (value: number, [lowest, highest]: Bounds) => clamp(Math.round(value), lowest, highest);

export const sanitizeConfig = (config: PomoConfig): PomoConfig => ({
  focusMs: whole(config.focusMs / MINUTE_MS, LIMITS.focusMin) * MINUTE_MS,
  shortMs: whole(config.shortMs / MINUTE_MS, LIMITS.shortMin) * MINUTE_MS,
  longMs: whole(config.longMs / MINUTE_MS, LIMITS.longMin) * MINUTE_MS,
  every: whole(config.every, LIMITS.every),
  autoStart: Boolean(config.autoStart),
});

export const effectiveConfig = (settings: PomodoroSettings): PomoConfig =>
  sanitizeConfig({
    focusMs: settings.pomodoro_focus_min * MINUTE_MS,
    shortMs: settings.pomodoro_short_min * MINUTE_MS,
    longMs: settings.pomodoro_long_min * MINUTE_MS,
    every: settings.pomodoro_every,
    autoStart: settings.pomodoro_auto_start,
  });

export const isBreak = (state: PomoState) => state.phase === 'short' || state.phase === 'long';

export const isBreakPaused = (state: PomoState) => isBreak(state) && state.pausedLeftMs !== null;

/**
 * Returns the number of the focus block that is running or comes next, from 1. After a complete cycle, that
 * is 1 again.
 */
export const blockNumber = ({ done, config }: PomoState) => (done % config.every) + 1;

export const isFullBlock = (state: PomoState, focusedMs: number) =>
  focusedMs >= state.config.focusMs - FULL_BLOCK_SLACK_MS;

export function breakLeftMs(state: PomoState, now: number): number {
  if (state.pausedLeftMs !== null) return state.pausedLeftMs;
  return state.breakEnd === null ? 0 : Math.max(0, state.breakEnd - now);
}

/**
 * Returns when the cycle next changes by itself, or is dropped because the user hasn't continued it.
 * Undefined during a focus block, whose run knows its end.
 */
export function nextChangeAt(state: PomoState): number | undefined {
  if (state.phase === 'focus') return undefined;
  return state.breakEnd ?? state.since + STALE_MS;
}

const isStale = (state: PomoState, now: number) =>
  (state.phase === 'ready' || isBreakPaused(state)) && now >= state.since + STALE_MS;

export const startCycle = (config: PomoConfig, at: number): PomoState => ({
  id: at,
  config,
  phase: 'focus',
  done: 0,
  breakEnd: null,
  pausedLeftMs: null,
  since: at,
  seq: 1,
});

/**
 * Returns the cycle in the break after its present block. The break ends at `breakEnd`, or else after its
 * full length.
 */
export function afterFocus(state: PomoState, at: number, breakEnd?: number): PomoState {
  const done = state.done + 1;
  const long = done >= state.config.every;
  return {
    ...state,
    phase: long ? 'long' : 'short',
    done,
    breakEnd: breakEnd ?? at + (long ? state.config.longMs : state.config.shortMs),
    pausedLeftMs: null,
    since: at,
    seq: state.seq + 1,
  };
}

export const afterBreak = (state: PomoState): PomoState => ({
  ...state,
  phase: state.phase === 'short' && state.config.autoStart ? 'focus' : 'ready',
  breakEnd: null,
  pausedLeftMs: null,
  since: state.breakEnd ?? state.since,
  seq: state.seq + 1,
});

/**
 * Lists the changes that follow by themselves when the present phase ends at `endsAt`, each with the cycle
 * after it, until the cycle waits for the user.
 */
export function* changesAhead(state: PomoState, endsAt: number): Generator<{ at: number; next: PomoState }> {
  let next = state;
  let at = endsAt;
  while (next.phase === 'focus' || next.breakEnd !== null) {
    next = next.phase === 'focus' ? afterFocus(next, at) : afterBreak(next);
    yield { at, next };
    at = next.breakEnd ?? at + next.config.focusMs;
  }
}

/** Starts the next focus block. After a complete cycle, this is the first one of a new cycle. */
export function skipToFocus(state: PomoState, at: number): PomoState {
  const seq = state.seq + 1;
  if (state.done >= state.config.every) return { ...startCycle(state.config, at), seq };
  return { ...state, phase: 'focus', breakEnd: null, pausedLeftMs: null, since: at, seq };
}

export function pauseBreak(state: PomoState, at: number): PomoState {
  if (!isBreak(state) || state.breakEnd === null) return state;
  const pausedLeftMs = Math.max(0, state.breakEnd - at);
  return { ...state, breakEnd: null, pausedLeftMs, since: at, seq: state.seq + 1 };
}

export function resumeBreak(state: PomoState, at: number): PomoState {
  if (!isBreak(state) || state.pausedLeftMs === null) return state;
  const breakEnd = at + state.pausedLeftMs;
  return { ...state, breakEnd, pausedLeftMs: null, since: at, seq: state.seq + 1 };
}

/** Applies every change that was due by `now`. */
export function catchUp(from: PomoState, now: number, runningFrom?: number): CaughtUp {
  const finished: FinishedBlock[] = [];
  let state = from;
  let blockStart = runningFrom;
  for (let step = 0; step < MAX_STEPS; step++) {
    if (state.phase === 'focus') {
      const startMs = blockStart ?? state.since;
      const endMs = startMs + state.config.focusMs;
      if (now < endMs) return { state, finished, runningFrom: startMs };
      finished.push({ startMs, endMs });
      state = afterFocus(state, endMs);
      blockStart = undefined;
    } else if (isBreak(state) && state.breakEnd !== null && state.breakEnd <= now) {
      state = afterBreak(state);
    } else {
      break;
    }
  }
  return isStale(state, now) ? { finished } : { state, finished };
}

export function parsePomo(text: string | null | undefined): PomoState | undefined {
  if (!text) return undefined;
  try {
    const value = JSON.parse(text);
    return typeof value?.phase === 'string' && value.config ? value : undefined;
  } catch {
    return undefined;
  }
}
