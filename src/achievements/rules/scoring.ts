import { t } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { ACHIEVEMENTS } from './catalogue';
import { type AchievementDef, currentValueFor } from './ladder';
import type { AchievementStats } from './stats';

/** An achievement as it stands for the user, in the current language. */
export interface ScoredAchievement
  extends Pick<AchievementDef, 'id' | 'tier' | 'icon' | 'xp' | 'goal' | 'type' | 'level' | 'binary'> {
  group?: string;
  title: string;
  description: string;
  earned: boolean;
  current: number;
  /** From 0 to 1. */
  progress: number;
}

/** Streaks are earned by the longest, and the way to the next one begins with the current one. */
export const scoreAchievements = (stats: AchievementStats, currentStreak = stats.streak) =>
  ACHIEVEMENTS.map((entry): ScoredAchievement => {
    const { groupKey, titleKey, descriptionKey, condition, ...shared } = entry;
    const earned = condition(stats);
    const current = currentValueFor(entry, { ...stats, streak: currentStreak });
    return {
      ...shared,
      group: groupKey && t(groupKey),
      title: t(titleKey),
      description: t(descriptionKey),
      earned,
      current,
      progress: earned ? 1 : clamp(current / entry.goal, 0, 1),
    };
  });

/** The rung that is closest to being earned; while none is begun, the one with the smallest goal. */
export function nextUp(scored: readonly ScoredAchievement[]): ScoredAchievement | undefined {
  const open = scored.filter(({ earned, binary }) => !earned && !binary);
  const isBegun = open.some(({ progress }) => progress > 0);
  return open.sort((a, b) => (isBegun ? b.progress - a.progress : a.goal - b.goal))[0];
}

/** What was earned, most XP first. */
export const xpHistory = (scored: readonly ScoredAchievement[]) =>
  scored.filter(({ earned }) => earned).sort((a, b) => b.xp - a.xp);
