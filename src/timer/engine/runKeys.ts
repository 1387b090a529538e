import { logger } from '@/core/logger';
import { MINUTE_MS } from '@/core/time';
import { NO_RUN, type TimerRun } from './run';
import type { TimerServices } from './services';

const START = 'timer_start_time_v2';
const FIRST_START = 'timer_first_start_v1';
const RUN_ID = 'timer_session_start_v2';
const SUBJECT = 'timer_subject_v2';
const BASE = 'timer_base_elapsed_v2';
const PAUSED = 'timer_paused_v2';
const TARGET = 'timer_target_ms_v2';
const OWNER = 'timer_countdown_owner_v2';
const ELAPSED = 'timer_elapsed_v1';
const KEYS = [START, FIRST_START, RUN_ID, SUBJECT, BASE, PAUSED, TARGET, OWNER, ELAPSED];

export interface StoredRun {
  readonly run: TimerRun;
  /** How long it had lasted at least. */
  readonly elapsedMs: number;
}

const number = (text: string | null | undefined) => Number.parseInt(text ?? '', 10) || 0;

/** The run as it outlives the app. Its presence under the start key means that a run is going. */
export function createRunKeys(values: TimerServices['values']) {
  // Until the keys were read, an idle timer says nothing about them.
  let stored = '[]';
  let last: Promise<void> = Promise.resolve();

  async function write(pairs: [string, string][]): Promise<void> {
    const written = new Set(pairs.map(([key]) => key));
    const absent = KEYS.filter((key) => !written.has(key));
    // Both are in the store's queue before this returns, so later changes come later there, too.
    await Promise.all([values.multiRemove(absent), pairs.length > 0 && values.multiSet(pairs)]);
  }

  return {
    /** Resolves when everything up to the latest change is written, or can't be for now. */
    settled: () => last,

    /** Brings the keys in line with the run, whose whole minutes are noted as they pass. */
    sync(run: TimerRun, elapsedMs: number): void {
      const pairs: [string, string][] = run.running
        ? [
            [START, String(run.segmentStart)],
            [FIRST_START, String(run.firstStart)],
            [RUN_ID, String(run.runId)],
            [SUBJECT, run.subject],
            [BASE, String(run.baseElapsed)],
            [PAUSED, String(run.paused)],
            [ELAPSED, String(elapsedMs - (elapsedMs % MINUTE_MS))],
          ]
        : [];
      if (run.running && run.target > 0) {
        pairs.push([TARGET, String(run.target)], [OWNER, run.nativeOwned ? 'widget' : 'app']);
      }
      const wanted = JSON.stringify(pairs);
      if (wanted === stored) return;
      stored = wanted;
      last = write(pairs).catch((error) => {
        logger.error('[TIMER] Failed to store the run:', error);
        // The next change, or the next tick, tries again.
        if (stored === wanted) stored = 'unknown';
      });
    },

    async read(): Promise<StoredRun | undefined> {
      const found = new Map(await values.multiGet(KEYS));
      stored = 'unknown';
      const segmentStart = number(found.get(START));
      if (segmentStart <= 0) return undefined;
      const run: TimerRun = {
        running: true,
        paused: found.get(PAUSED) === 'true',
        segmentStart,
        baseElapsed: number(found.get(BASE)),
        firstStart: number(found.get(FIRST_START)) || segmentStart,
        runId: number(found.get(RUN_ID)),
        subject: found.get(SUBJECT) ?? NO_RUN.subject,
        target: number(found.get(TARGET)),
        nativeOwned: found.get(OWNER) === 'widget',
      };
      return { run, elapsedMs: number(found.get(ELAPSED)) };
    },
  };
}
