/*
 * Puts the chosen length into the shared plans at once and then stores it, so that the next launch
 * can arm it again.
 */
import { firstTry } from '@/core/untilDone';
import { amountIn } from './amountIn';
import type { TimerCore } from './timerCore';

const KEY = 'timer_countdown_armed_ms_v1';

/** Keeps the countdown length that the user chose, across runs and launches. */
export function createCountdown({ run, plans, changed, services: { values } }: TimerCore) {
  function arm(ms: number): void {
    plans.armedMs = Math.max(0, ms);
    changed();
  }

  return {
    arm,

    async set(ms: number): Promise<void> {
      if (run.running) return;
      arm(ms);
      const { armedMs } = plans;
      // No countdown is stored as no key, which `load` reads as 0.
      const store = () => (armedMs > 0 ? values.setItem(KEY, String(armedMs)) : values.removeItem(KEY));
      // A later choice makes this condition false, which marks this write as outdated.
      await firstTry('storing the countdown', store, () => plans.armedMs === armedMs);
    },

    async load(): Promise<void> {
      arm(amountIn(await values.getItem(KEY)));
    },
  };
}

export type Countdown = ReturnType<typeof createCountdown>;
