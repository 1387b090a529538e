import { rebaselineCelebratedLevel } from '@/achievements/levelBaseline';
import { AnalyticsEvents, track } from '@/core/analytics';
import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { saveDayStart } from '@/store/dayStart';
import { LAST_DAY_KEY } from '@/timer/engine/deadlines';
import type { StudyTimerState } from '@/timer/state';
import { getTodayKey } from '@/utils/dayKeys';

type Timer = Pick<StudyTimerState, 'settings' | 'loadSettings' | 'notifySessionsChanged'>;

const logFailure = (error: unknown) => logger.error('[regional] failed to apply day start:', error);

/**
 * Changes the start of the study day, and everything that depends on it. Resolves to whether it was stored.
 */
export async function changeDayStart(time: string, timer: Timer): Promise<boolean> {
  try {
    const moved = await saveDayStart(time);
    track(AnalyticsEvents.dayStartChanged, { day_start_time: time, sessions_moved: moved });
  } catch (error) {
    logFailure(error);
    return false;
  }
  // Today's key may have changed, which the timer must not take for a new day that ends a run.
  await kvStore.setItem(LAST_DAY_KEY, getTodayKey()).catch(logFailure);
  await timer.loadSettings();
  await rebaselineCelebratedLevel({
    goalHours: timer.settings.goal_hours,
    goalByDay: timer.settings.goal_by_day,
  });
  await timer.notifySessionsChanged();
  return true;
}
