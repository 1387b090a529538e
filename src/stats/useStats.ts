import { getAllSessions } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import type { DayKey } from '@/utils/rows';
import { computeOverview, type StatsOverview } from './overview/overview';
import type { Rows } from './sums';

/** What every tab works from. */
export interface Stats {
  today: DayKey;
  /** Every stored session, latest first. */
  rows: Rows;
  overview: StatsOverview;
}

/** The properties of a tab that shows one day, week or month, so many back from today's. */
export interface PeriodTabProps {
  stats: Stats;
  offset: number;
  onOffset: (offset: number) => void;
}

/**
 * The records need every session, so one read serves all tabs and periods: changing either waits for nothing, and
 * no late answer can show the figures of another period.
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
