import { logger } from '@/core/logger';
import type { Resume } from '@/utils/dayPieces';
import type { TimerServices } from './services';

/** A run that has ended and is to be saved. */
export interface FinishedRun {
  subject: string;
  startMs: number;
  endMs: number;
  durationSec: number;
  /** It was a whole pomodoro focus block. */
  pomodoro: boolean;
  /** Counted from `startMs`. When they are missing, the time is filled into the earliest days first. */
  resumes?: readonly Resume[];
  /** Where it was studied, in minutes east of UTC. */
  utcOffset?: number;
  /** The name under which the server files its sessions, too: when the run or its cycle began, in its time. */
  story?: number;
  /** No hand ended it. */
  isDue?: boolean;
  /** When it ended by this device's clock; a session shared through the server has the server's. */
  endedAt: number;
  /** How its end is made known; missing when it isn't. */
  celebration?: Celebration;
}

export interface Celebration {
  /** By a notification. */
  readonly notice: boolean;
  /** On the home screen. */
  readonly dialog: boolean;
}

const KEY = 'timer_finished_runs_v1';
const MOST_STARTS = 30;

/** Text that isn't JSON never will be, and holds nothing to lose. */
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
 * The journal of runs that are over. Those that the database doesn't have yet wait here and outlive the app. Of the
 * latest runs the starts stay even when they are saved, so that nothing late brings one back: a key that could not be
 * removed in time, a widget or the server.
 */
export function createFinishedRuns(values: TimerServices['values']) {
  let waiting: FinishedRun[] = [];
  /** Those that are yet to be celebrated. */
  let saved: FinishedRun[] = [];
  let starts: number[] = [];
  let lastEnd = 0;
  /** The waiting runs that the key-value store has. Missing until it was read; until then nothing is written. */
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
    /** When the latest of them ended, as far as that is known. */
    lastEnd: () => lastEnd,

    /** Notes that a run is over, by all the starts it is known by, and keeps what is to be saved of it. */
    add(runStarts: readonly [latest: number, ...others: number[]], run?: FinishedRun): void {
      lastEnd = run?.endedAt ?? runStarts[0];
      starts = [...new Set([...starts, ...runStarts])].slice(-MOST_STARTS);
      if (run) waiting = [...waiting.filter(({ startMs }) => startMs !== run.startMs), run];
      write();
    },

    /** Tries again what the store refused, and tells whether all of it would outlive the app now. */
    keep(): boolean {
      if (!isKept) write();
      return isKept;
    },

    /** The database has it. */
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
