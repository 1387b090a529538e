/*
 * Reads the sessions from the week's start up to today and reduces them to two facts for the home
 * tab, again whenever `sessionsVersion` changes.
 */
import { useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import { getSessionsInRange } from '@/store/queries';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { getTodayKey, ymd } from '@/utils/dayKeys';
import { weekStartForOffset } from '@/utils/format';
import { sumSeconds } from '@/utils/periods';

/** How many sessions today has, and whether the week has any study time. */
export function useStudyThisWeek() {
  // Until the first read ends, this looks like a week without study. A failed read is logged and
  // leaves the last values.
  const [study, setStudy] = useState({ sessionsToday: 0, weekHasTime: false });
  const version = useStudyTimer((state) => state.sessionsVersion);
  useEffect(() => {
    // One key serves as the range's end and as the filter, so both mean the same day.
    const today = getTodayKey();
    getSessionsInRange(ymd(weekStartForOffset(0)), today).then(
      (sessions) =>
        setStudy({
          sessionsToday: sessions.filter(({ date }) => date === today).length,
          weekHasTime: sumSeconds(sessions) > 0,
        }),
      (error) => logger.error("Error loading the week's sessions:", error),
    );
  }, [version]);
  return study;
}
