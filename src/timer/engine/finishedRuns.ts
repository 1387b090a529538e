import { logger } from '@/core/logger';
import type { Resume } from '@/utils/dayPieces';
import type { TimerServices } from './services';

/** A run that has ended and is to be saved. */
export interface FinishedRun {
  subject: string;
  startMs: number;
  endMs: number;
  durationSec: number;
  /** Whether it was a whole pomodoro focus block. */
  pomodoro: boolean;
  /**
   * When the run was resumed, counted from `startMs`. Without this, the studied time is assigned to the
   * earliest days first.
   */
  resumes?: readonly Resume[];
  /** The UTC offset of the place where it was studied, in minutes east. */
  utcOffset?: number;
  /**
   * The id under which the server files the run's sessions by itself: when the run or its cycle began, in
   * server time.
   */
  story?: number;
  /** Whether the run ended by itself, and not by the student. */
  isDue?: boolean;
  /** When it ended, by this device's clock. The `endMs` of a shared run is in server time. */
  endedAt: number;
  /** How the run's end is celebrated; missing if it isn't. */
  celebration?: Celebration;
}

export interface Celebration {
  /** Whether to show a notification. */
  readonly notice: boolean;
  /** Whether to show a dialog on the home screen. */
  readonly dialog: boolean;
}

const KEY = 'timer_finished_runs_v1';
const MOST_STARTS = 30;

/** Treats text that isn't JSON as empty: no retry would help, and it has no readable run to lose. */
function parse(
  text: string | null,
): Partial<Record<'waiting' | 'saved', FinishedRun[]>> & { starts?: number[]; lastEnd?: number } {
  try {
    return JSON.parse(text ?? '{}') ?? {};
  } catch (error) {
    logger.error('[TIMER] The finished runs are unreadable:', error);
    return {};
  }
}

/**
 * The journal of finished runs. Runs that aren't in the database yet wait here, also across launches. The
 * starts of the latest runs are kept even after these are saved, so that outdated data from a widget, the
 * server or a key that could not be removed in time can't bring a run back.
 */
export function createFinishedRuns(values: TimerServices['values']) {
  let waiting: FinishedRun[] = [];
  /** Saved runs that still have to be celebrated. */
  let saved: FinishedRun[] = [];
  let starts: number[] = [];
  let lastEnd = 0;
  /** The waiting runs that the key-value store has. Missing before `load`: until then, nothing is written. */
  let kept: readonly FinishedRun[] | undefined;
  /** Whether the last write went through. */
  let isKept = true;

  function write(): void {
    if (!kept) return;
    try {
      values.setItemSync(KEY, JSON.stringify({ waiting, saved, starts, lastEnd }));
      kept = waiting;
      isKept = true;
    } catch (error) {
      logger.error('[TIMER] Failed to keep the finished runs:', error);
      isKept = false;
    }
  }

  return {
    load(): void {
      const stored = parse(values.getItemSync(KEY));
      waiting = stored.waiting ?? [];
      saved = stored.saved ?? [];
      starts = stored.starts ?? [];
      lastEnd = stored.lastEnd ?? 0;
      kept = waiting;
    },
    waiting: (): readonly FinishedRun[] => waiting,
    /** The first waiting run that the key-value store refused. */
    unkept: () => waiting.find((run) => !kept?.includes(run)),
    isOver: (start: number) => starts.includes(start),
    /** When the latest run ended or, if there was nothing to save, the latest start known of it. */
    lastEnd: () => lastEnd,

    /** Records that a run is over, under all its known starts, and keeps `run` until it is saved. */
    add(runStarts: readonly [latest: number, ...others: number[]], run?: FinishedRun): void {
      lastEnd = run?.endedAt ?? runStarts[0];
      starts = [...new Set([...starts, ...runStarts])].slice(-MOST_STARTS);
      if (run) waiting = [...waiting.filter(({ startMs }) => startMs !== run.startMs), run];
      write();
    },

    /** Repeats the last write if it failed. Returns whether everything is stored now. */
    keep(): boolean {
      if (!isKept) write();
      return isKept;
    },

    /** Call this once the run is in the database. */
    setSaved(run: FinishedRun): void {
      waiting = waiting.filter((other) => other !== run);
      saved = [...saved, run];
      write();
    },

    uncelebrated: (): readonly FinishedRun[] => saved,

    setCelebrated(runs: readonly FinishedRun[]): void {
      saved = saved.filter((run) => !runs.includes(run));
      write();
    },

    renameSubject(from: string, to: string): void {
      for (const run of waiting) if (run.subject === from) run.subject = to;
      write();
    },

    clear(): void {
      waiting = [];
      saved = [];
      write();
    },
  };
}

export type FinishedRuns = ReturnType<typeof createFinishedRuns>;
