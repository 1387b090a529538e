import { getSessionsInRange } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { getTodayKey, ymd } from '@/utils/dayKeys';
import { weekStartForOffset } from '@/utils/format';
import { sumSeconds } from '@/utils/periods';

/** How many sessions today has, and whether the week has any study time. */
export function useStudyThisWeek() {
  const weekStart = ymd(weekStartForOffset(0));
  const { data } = useSessionQuery(`the week of ${weekStart}`, async () => {
    const today = getTodayKey();
    const sessions = await getSessionsInRange(weekStart, today);
    return {
      sessionsToday: sessions.filter(({ date }) => date === today).length,
      weekHasTime: sumSeconds(sessions) > 0,
    };
  });
  return data ?? { sessionsToday: 0, weekHasTime: false };
}
