import { getAllSessions, getLongestStreak } from '@/store/queries';
import type { Goal } from '@/utils/goal';
import { type AchievementStats, computeAchievementStats } from './rules/stats';

/** The figures of all that is stored. Achievements and levels are never stored themselves. */
export async function readAchievementStats(goal: Goal): Promise<AchievementStats> {
  const [sessions, streak] = await Promise.all([getAllSessions(), getLongestStreak()]);
  return computeAchievementStats(sessions, streak, goal);
}
