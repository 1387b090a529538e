import { afterFocus, type PomoState } from '@/utils/pomodoro';
import { storedValue } from '../link/storedValue';
import type { TimerCore } from './timerCore';

const KEY = 'timer_cloud_cycle_v2';

/**
 * A pomodoro cycle that the server runs, too. With `autoStart`, both sides begin its later blocks by
 * themselves, without a command.
 */
export interface StoredCycle {
  readonly serverId: number;
  /**
   * Server time minus local time. Blocks that begin by themselves keep it, so that both sides count to the
   * same millisecond.
   */
  readonly offset: number;
  /** The state that the server knows, in local time. */
  readonly pomo: PomoState;
}

/** Returns when the next block begins by itself, if it does. */
export const nextStart = ({ phase, config, breakEnd }: PomoState) =>
  phase === 'short' && config.autoStart ? (breakEnd ?? undefined) : undefined;

export function createSharedCycle({ facts, services: { values } }: TimerCore) {
  const stored = storedValue<StoredCycle>(values, KEY);

  function current(): StoredCycle | undefined {
    const cycle = facts.pomo ? stored.get() : undefined;
    return cycle?.pomo.id === facts.pomo?.id ? cycle : undefined;
  }

  return {
    current,
    /**
     * The latest shared cycle, even when it is over: its last blocks may still wait in the module's queue of
     * stops.
     */
    last: stored.get,
    forget: () => stored.set(undefined),
    share: (pomo: PomoState, serverId: number, offset: number) => stored.set({ serverId, offset, pomo }),

    blockEnded(end: number, offset: number): void {
      const cycle = stored.get();
      if (cycle) stored.set({ ...cycle, offset, pomo: afterFocus(cycle.pomo, end) });
    },
  };
}

export type SharedCycle = ReturnType<typeof createSharedCycle>;
