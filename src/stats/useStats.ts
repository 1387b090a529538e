import { getAllSessions } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import type { DayKey } from '@/utils/rows';
import { computeOverview, type StatsOverview } from './overview/overview';
import type { Rows } from './sums';

/** The data that every tab uses. */
export interface Stats {
  today: DayKey;
  /** Every stored session, latest first. */
  rows: Rows;
  overview: StatsOverview;
}

/** The props of a tab that shows one day, week or month. `offset` counts back from the present one. */
export interface PeriodTabProps {
  stats: Stats;
  offset: number;
  onOffset: (offset: number) => void;
}

/**
 * Reads all sessions once for all tabs and periods, because the records need them anyway. So a change of tab
 * or period waits for nothing, and no late result can show the figures of another period.
 */
export function useStats(today: DayKey) {
  const { data: rows, status, retry } = useSessionQuery('statistics', () => getAllSessions());
  const repairs = useSetting('streak_repairs');
  const openDays = useStudyTimer((state) => state.openDays);
  const stats: Stats | undefined = rows && {
    today,
    rows,
    overview: computeOverview(rows, repairs, today, openDays),
  };
  return { stats, status, retry };
}
