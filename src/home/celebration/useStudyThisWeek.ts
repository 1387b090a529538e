import { getSessionsInRange } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { getTodayKey, ymd } from '@/utils/dayKeys';
import { weekStartForOffset } from '@/utils/format';
import { sumSeconds } from '@/utils/periods';

/**
 * Returns the number of today's sessions, and whether there is any study time this week. `isRead` becomes true
 * once both include the celebrated run, whose key is `run`, or once reading has failed.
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
