import { logger } from '@/core/logger';
import { dayKeyFor, getTodayKey } from '@/utils/dayKeys';
import type { NativeSync } from './nativeSync';
import { isLinked, studiedOnDay } from './run';
import type { RunControl } from './runControl';
import type { SessionBook } from './sessionBook';
import type { TimerCore } from './timerCore';

/** How long the native side may take to end a countdown that it began, before the app does it. */
const NATIVE_GRACE_MS = 5000;
/** Holds the study day on which the app last checked for a new one. */
export const LAST_DAY_KEY = 'last_active_date_v2';

/** What ends by itself: a countdown, a forgotten stopwatch, a focus block, a break, and what an earlier day left. */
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

  /** How long the run is over its time; negative while it isn't. */
  const overrunMs = () =>
    run.running && !run.paused ? clock.elapsed() - (run.target || core.stopwatchCapMs()) : -1;

  /** The run stood still or was over when its day ended, and is this device's alone. */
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
      // The native side ends blocks and breaks, and may have ended the run by now, too.
      sync();
      if (isOfCycle || overrunMs() < (run.nativeOwned ? NATIVE_GRACE_MS : 0)) return;
      if (run.target > 0) endCountdown();
      else control.autoStop();
    },

    /**
     * A new study day ends what was left on an earlier one, unless it is shared or a focus block. Whoever studies
     * over midnight studies on: the run becomes a session for each day.
     */
    async checkDayRollover(): Promise<void> {
      try {
        const today = getTodayKey();
        if ((await values.getItem(LAST_DAY_KEY)) === today) return;
        if (isLeftFromEarlierDay()) {
          // It may have ended on the native side already.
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
