import { logger } from '@/core/logger';
import type { TimerServices } from './services';

export interface FinishedRun {
  subject: string;
  startMs: number;
  endMs: number;
  durationSec: number;
  /** It was a whole pomodoro focus block. */
  pomodoro: boolean;
  /** By this its own keys are known, should they outlive it. */
  firstStart: number;
  /** When the app ended it; that may be long after its end. */
  recordedAt: number;
  /** What was studied today before it. */
  totalBefore: number;
  /** Whether the user is told: with the celebration, by notifications only, or not at all. */
  told: 'shown' | 'notified' | 'no';
}

const KEY = 'timer_finished_runs_v1';

/** Runs that ended and are not in the database yet. They outlive the app. */
export function createFinishedRuns(values: TimerServices['values']) {
  let runs: FinishedRun[] = [];

  function store(): void {
    try {
      values.setItemSync(KEY, JSON.stringify(runs));
    } catch (error) {
      logger.error('[TIMER] Failed to keep the finished runs:', error);
    }
  }

  function change(next: FinishedRun[]): void {
    runs = next;
    store();
  }

  return {
    load(): void {
      const text = values.getItemSync(KEY);
      const stored: FinishedRun[] = text ? JSON.parse(text) : [];
      runs = [...stored.filter((run) => runs.every((known) => known.startMs !== run.startMs)), ...runs];
    },
    all: (): readonly FinishedRun[] => runs,
    /** The run is safe when this returns. */
    add: (run: FinishedRun) => change([...runs, run]),
    remove: (run: FinishedRun) => change(runs.filter((other) => other !== run)),
    renameSubject(from: string, to: string): void {
      for (const run of runs) if (run.subject === from) run.subject = to;
      if (runs.length > 0) store();
    },
    clear: () => change([]),
  };
}

export type FinishedRuns = ReturnType<typeof createFinishedRuns>;
