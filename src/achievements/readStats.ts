import { getAllSessions, getLongestStreak } from '@/store/queries';
import type { Goal } from '@/utils/goal';
import { type AchievementStats, computeAchievementStats } from './rules/stats';

/** Computes the figures from all sessions. Achievements and levels aren't stored, but follow from these. */
export async function readAchievementStats(goal: Goal): Promise<AchievementStats> {
  const [sessions, streak] = await Promise.all([getAllSessions(), getLongestStreak()]);
  return computeAchievementStats(sessions, streak, goal);
}
