import { getSessionsInRange } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { todayDate, ymd } from '@/utils/dayKeys';
import { firstOfLastMonth, recapMonth } from './recapMonth';

async function readRecapMonth() {
  const today = todayDate();
  return recapMonth(await getSessionsInRange(ymd(firstOfLastMonth(today)), ymd(today)), today);
}

/** Returns the month for which a recap is offered. Undefined without any study in this month and the last. */
export const useRecapMonth = () => useSessionQuery('the recap month', readRecapMonth).data;
