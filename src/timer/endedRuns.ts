import { logger } from '@/core/logger';
import type { TimerServices } from './services';

const KEY = 'timer_ended_runs_v1';
const MOST = 30;

/**
 * The starts of the latest runs that are over. Nothing that comes late brings one of them back: no key that
 * could not be removed in time, no widget and no server.
 */
export function createEndedRuns(values: TimerServices['values']) {
  let starts: number[] | undefined;

  function known(): number[] {
    starts ??= JSON.parse(values.getItemSync(KEY) ?? '[]') as number[];
    return starts;
  }

  return {
    has: (start: number) => known().includes(start),

    add(...more: number[]): void {
      starts = [...known(), ...more].slice(-MOST);
      try {
        values.setItemSync(KEY, JSON.stringify(starts));
      } catch (error) {
        logger.error('[TIMER] Failed to note that a run is over:', error);
      }
    },
  };
}
