import { logger } from '@/core/logger';
import { amountIn } from './amountIn';
import type { TimerCore } from './timerCore';

const KEY = 'timer_countdown_armed_ms_v1';

/** The countdown that the user chose. It outlives the app, and is the target again after every run. */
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
      const stored = plans.armedMs > 0 ? values.setItem(KEY, String(plans.armedMs)) : values.removeItem(KEY);
      await stored.catch((error) => logger.error('[TIMER] Failed to store the countdown:', error));
    },

    async load(): Promise<void> {
      arm(amountIn(await values.getItem(KEY)));
    },
  };
}

export type Countdown = ReturnType<typeof createCountdown>;
