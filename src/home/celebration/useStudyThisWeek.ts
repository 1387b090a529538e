import { getSessionsInRange } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { getTodayKey, ymd } from '@/utils/dayKeys';
import { weekStartForOffset } from '@/utils/format';
import { sumSeconds } from '@/utils/periods';

/**
 * How many sessions today has, and whether the week has any study time, with the run that is celebrated under this
 * key. `isRead` waits for that: older figures would be without it.
 */
export function useStudyThisWeek(run: string | null) {
  const { data, status } = useSessionQuery(run && `the week of ${run}`, async () => {
    const today = getTodayKey();
    const sessions = await getSessionsInRange(ymd(weekStartForOffset(0)), today);
    return {
      run,
      sessionsToday: sessions.filter(({ date }) => date === today).length,
      weekHasTime: sumSeconds(sessions) > 0,
    };
  });
  return { sessionsToday: 0, weekHasTime: false, ...data, isRead: data?.run === run || status === 'failed' };
}
