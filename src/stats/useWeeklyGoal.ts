/*
 * Feeds three stored settings to `weeklyGoalHours`, so callers get one number and needn't know how
 * goals are stored.
 */
import { useSetting } from '@/timer/useSetting';
import { weeklyGoalHours } from '@/utils/goal';

/** Returns the weekly goal in hours. */
export function useWeeklyGoal(): number {
  const goalHours = useSetting('goal_hours');
  const studyDays = useSetting('study_days');
  const goalByDay = useSetting('goal_by_day');
  return weeklyGoalHours(goalHours, studyDays, goalByDay);
}
