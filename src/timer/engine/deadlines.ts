import { logger } from '@/core/logger';
import { dayKeyFor, getTodayKey } from '@/utils/dayKeys';
import type { NativeSync } from './nativeSync';
import { isLinked, studiedOnDay } from './run';
import type { RunControl } from './runControl';
import type { SessionBook } from './sessionBook';
import type { TimerCore } from './timerCore';

/** How long the native side may take to end a countdown (see `nativeOwned`) before the app does it. */
const NATIVE_GRACE_MS = 5000;
/** Holds the study day of the last `checkDayRollover`. */
export const LAST_DAY_KEY = 'last_active_date_v2';

/**
 * Ends what has to end by itself: a countdown, a forgotten stopwatch, a focus block, a break, or a run that
 * was left on an earlier day.
 */
export function createDeadlines(
  core: TimerCore,
  book: SessionBook,
  control: RunControl,
  { sync }: NativeSync,
) {
  const { run, facts, plans, clock, services } = core;
  const { native, values } = services;

  function endCountdown(): void {
    if (plans.sessionAlarm) {
      native.startAlarm(facts.settings.focus_alarm_uri, run.subject);
      facts.isAlarmRinging = true;
    }
    control.stop({ notice: true, dialog: true }, true);
  }

  /** How far the run is past its length or limit. Negative before that, during a pause, and without a run. */
  const overrunMs = () =>
    run.running && !run.paused ? clock.elapsed() - (run.target || core.stopwatchCapMs()) : -1;

  /**
   * Whether the run began on an earlier study day, and either is past its length or limit, or was paused
   * before today. Never true for a shared run or a focus block.
   */
  const isLeftFromEarlierDay = () =>
    run.running &&
    (run.paused ? studiedOnDay(run, run.baseElapsed, services.now()) === 0 : overrunMs() >= 0) &&
    dayKeyFor(run.firstStart) < getTodayKey() &&
    !isLinked(run) &&
    !core.isFocusBlock();

  return {
    endWhatIsDue(): void {
      const breakEnd = facts.pomo?.breakEnd;
      const isBlockOver = core.isFocusBlock() && overrunMs() >= 0;
      const isOfCycle = isBlockOver || (breakEnd && services.now() >= breakEnd);
      if (!isOfCycle && overrunMs() < 0) return;
      // The native side ends focus blocks and breaks, and may have ended the run already.
      sync();
      if (isOfCycle || overrunMs() < (run.nativeOwned ? NATIVE_GRACE_MS : 0)) return;
      if (run.target > 0) endCountdown();
      else control.autoStop();
    },

    /**
     * On a new study day, ends a run that was left on an earlier one (`isLeftFromEarlierDay`). A student who
     * studies into the new day isn't interrupted: the run becomes one session for each day.
     */
    async checkDayRollover(): Promise<void> {
      try {
        const today = getTodayKey();
        if ((await values.getItem(LAST_DAY_KEY)) === today) return;
        if (isLeftFromEarlierDay()) {
          // The native side may have ended the run already.
          sync();
          if (plans.isBehind) return;
          if (isLeftFromEarlierDay()) control.stop();
        }
        await book.refreshTodayTotal();
        await values.setItem(LAST_DAY_KEY, today);
      } catch (error) {
        logger.error('Error checking day rollover:', error);
      }
    },
  };
}

export type Deadlines = ReturnType<typeof createDeadlines>;
