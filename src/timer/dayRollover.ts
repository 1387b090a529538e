import { logger } from '@/core/logger';
import { createQueue } from '@/core/queue';
import { dayKeyFor, getTodayKey } from '@/utils/dayKeys';
import type { NativeSync } from './nativeSync';
import type { RunControl } from './runControl';
import type { SessionBook } from './sessionBook';
import type { TimerCore } from './timerCore';

const LAST_DAY_KEY = 'last_active_date_v2';

/** A new study day ends a run of an earlier one, unless it is shared or a focus block. */
export function createDayRollover(
  core: TimerCore,
  book: SessionBook,
  control: RunControl,
  { sync }: NativeSync,
): () => Promise<void> {
  const { run, services } = core;
  const { values, link } = services;
  const queue = createQueue();

  async function check(): Promise<void> {
    const last = await values.getItem(LAST_DAY_KEY);
    const today = getTodayKey();
    if (last === today) return;
    const endsRuns = last !== null && !link.isTimerLinkEnabled() && !core.isFocusBlock();
    const isOld = () => run.running && dayKeyFor(run.firstStart) < today;
    if (endsRuns && isOld()) {
      // It may have ended on the native side already.
      sync();
      if (isOld()) control.stop();
    }
    if (last !== null) await book.refreshTodayTotal();
    await values.setItem(LAST_DAY_KEY, today);
  }

  return () => queue(check).catch((error) => logger.error('Error checking day rollover:', error));
}
