import { getAllSessions, getLongestStreak } from '@/store/queries';
import type { Goal } from '@/utils/goal';
import { type AchievementStats, computeAchievementStats } from './rules/stats';

/** Computes from all sessions the figures that decide achievements and levels, which aren't stored. */
export async function readAchievementStats(goal: Goal): Promise<AchievementStats> {
  const [sessions, streak] = await Promise.all([getAllSessions(), getLongestStreak()]);
  return computeAchievementStats(sessions, streak, goal);
}
