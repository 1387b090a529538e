import { logger } from '@/core/logger';
import type { TimerServices } from './services';

export interface FinishedRun {
  subject: string;
  startMs: number;
  endMs: number;
  durationSec: number;
  /** It was a whole pomodoro focus block. */
  pomodoro: boolean;
  /** When it ended by this device's clock; a session shared through the server has the server's. */
  endedAt: number;
  /** What was studied today before it. */
  totalBefore: number;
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

/** Runs that ended and are not in the database yet. They outlive the app. */
export function createFinishedRuns(values: TimerServices['values']) {
  let runs: FinishedRun[] = [];

  function change(next: FinishedRun[]): boolean {
    runs = next;
    try {
      values.setItemSync(KEY, JSON.stringify(runs));
      return true;
    } catch (error) {
      logger.error('[TIMER] Failed to keep the finished runs:', error);
      return false;
    }
  }

  return {
    load(): void {
      runs = JSON.parse(values.getItemSync(KEY) ?? '[]');
    },
    all: (): readonly FinishedRun[] => runs,
    /** Tells whether the run would outlive the app now. */
    add: (run: FinishedRun) => change([...runs.filter(({ startMs }) => startMs !== run.startMs), run]),
    remove: (run: FinishedRun) => change(runs.filter((other) => other !== run)),
    renameSubject(from: string, to: string): void {
      const renamed = runs.filter((run) => run.subject === from);
      for (const run of renamed) run.subject = to;
      if (renamed.length > 0) change(runs);
    },
    clear: () => change([]),
  };
}

export type FinishedRuns = ReturnType<typeof createFinishedRuns>;
