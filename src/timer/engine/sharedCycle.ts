import type { PomoState } from '@/utils/pomodoro';
import { storedValue } from '../link/storedValue';
import type { TimerCore } from './timerCore';

const KEY = 'timer_cloud_cycle_v1';

/** A pomodoro cycle that the server leads too. Both begin its later blocks by themselves, without a command. */
interface StoredCycle {
  readonly localId: number;
  readonly serverId: number;
  /** Server time minus local time. With one offset throughout, both count to the same millisecond. */
  readonly offset: number;
  readonly shortMs: number;
  /** How many blocks are yet to end, if they begin by themselves. */
  readonly left: number;
  /** When the next block begins by itself, in local time. */
  readonly nextStart?: number;
}

export function createSharedCycle({ facts, services: { values } }: TimerCore) {
  const stored = storedValue<StoredCycle>(values, KEY);

  function current(): StoredCycle | undefined {
    const cycle = facts.pomo ? stored.get() : undefined;
    return cycle?.localId === facts.pomo?.id ? cycle : undefined;
  }

  return {
    current,
    /** The latest shared cycle, even when it is over: its last blocks may still wait in the module's queue of stops. */
    last: stored.get,
    forget: () => stored.set(undefined),

    share({ id, config, done }: PomoState, serverId: number, offset: number): void {
      const left = config.autoStart ? config.every - done : 0;
      stored.set({ localId: id, serverId, offset, shortMs: config.shortMs, left });
    },

    /** The offset of the block with this local start, if it began by itself. To be called once it has begun. */
    offsetOfBlock(start: number): number | undefined {
      const cycle = stored.get();
      if (cycle?.nextStart !== start) return undefined;
      stored.set({ ...cycle, nextStart: undefined });
      return cycle.offset;
    },

    blockEnded(end: number, offset: number): void {
      const cycle = stored.get();
      if (!cycle) return;
      const left = cycle.left - 1;
      stored.set({ ...cycle, offset, left, nextStart: left > 0 ? end + cycle.shortMs : undefined });
    },

    /** To be called when the break may have changed: a pause moves its end, and with it the next block. */
    followBreak(): void {
      const cycle = facts.pomo?.phase === 'focus' ? undefined : current();
      const beginsBlock = facts.pomo?.phase === 'short' && facts.pomo.config.autoStart;
      const nextStart = (beginsBlock && facts.pomo?.breakEnd) || undefined;
      if (cycle && cycle.nextStart !== nextStart) stored.set({ ...cycle, nextStart });
    },
  };
}

export type SharedCycle = ReturnType<typeof createSharedCycle>;
