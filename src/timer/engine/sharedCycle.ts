import type { PomoState } from '@/utils/pomodoro';
import { storedValue } from '../link/storedValue';
import type { TimerCore } from './timerCore';

const KEY = 'timer_cloud_cycle_v1';

/** The pomodoro cycle that the server leads too. Both begin its later blocks by themselves, without a command. */
interface SharedCycle {
  readonly localId: number;
  readonly serverId: number;
  /** Server time minus local time. With one offset throughout, both count to the same millisecond. */
  readonly offset: number;
  /** The run whose "start" or "skip" the server must take before it leads the cycle. */
  readonly awaits?: number;
  readonly shortMs: number;
  /** When the next block begins by itself, in local time. */
  readonly nextStart?: number;
}

export function createSharedCycle({ facts, services: { values, link } }: TimerCore) {
  const stored = storedValue<SharedCycle>(values, KEY);

  /** It outlasts the engine's cycle, whose last blocks may still wait among the stops. */
  const last = stored.get;

  function current(): SharedCycle | undefined {
    const cycle = facts.pomo ? last() : undefined;
    return cycle?.localId === facts.pomo?.id ? cycle : undefined;
  }

  const isLed = (cycle: SharedCycle | undefined) =>
    cycle !== undefined && (cycle.awaits === undefined || cycle.awaits === link.acceptedRun());

  return {
    current,
    forget: () => stored.set(undefined),
    isLedByServer: () => isLed(current()),
    wasLedByServer: () => isLed(last()),

    share({ id, config }: PomoState, serverId: number, offset: number, awaits?: number): void {
      stored.set({ localId: id, serverId, offset, awaits, shortMs: config.shortMs });
    },

    /** The offset of the block with this local start, if it began by itself. */
    offsetOfBlock(start: number): number | undefined {
      const cycle = last();
      return cycle?.nextStart === start ? cycle.offset : undefined;
    },

    blockEnded(end: number, offset: number): void {
      const cycle = last();
      if (cycle) stored.set({ ...cycle, offset, nextStart: end + cycle.shortMs });
    },

    /** A pause moves the end of a break. */
    followBreak(): void {
      const cycle = facts.pomo?.phase === 'focus' ? undefined : current();
      const beginsBlock = facts.pomo?.phase === 'short' && facts.pomo.config.autoStart;
      const nextStart = (beginsBlock && facts.pomo?.breakEnd) || undefined;
      if (cycle && cycle.nextStart !== nextStart) stored.set({ ...cycle, nextStart });
    },
  };
}
