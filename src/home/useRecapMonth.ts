import { useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import { getSessionsInRange } from '@/store/queries';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { todayDate, ymd } from '@/utils/dayKeys';
import { firstOfLastMonth, type Month, recapMonth } from './recapMonth';

/** The month on offer as a recap; none without any study this month and the last. */
export function useRecapMonth(): Month | undefined {
  const [month, setMonth] = useState<Month>();
  const version = useStudyTimer((state) => state.sessionsVersion);
  useEffect(() => {
    const today = todayDate();
    getSessionsInRange(ymd(firstOfLastMonth(today)), ymd(today)).then(
      (sessions) => setMonth(recapMonth(sessions, today)),
      (error) => logger.error('Error loading weekly share gate:', error),
    );
  }, [version]);
  return month;
}
