import { t } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { ACHIEVEMENTS } from './catalogue';
import { type AchievementDef, currentValueFor } from './ladder';
import type { AchievementStats } from './stats';

/** An achievement with the user's progress, and with texts in the current language. */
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

/** The longest streak earns achievements, but the progress towards the next one counts the current streak. */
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

/**
 * Returns the achievement that is closest to being earned, `binary` ones aside. Without any progress, returns
 * the one with the smallest goal.
 */
export function nextUp(scored: readonly ScoredAchievement[]): ScoredAchievement | undefined {
  const open = scored.filter(({ earned, binary }) => !earned && !binary);
  const isBegun = open.some(({ progress }) => progress > 0);
  return open.sort((a, b) => (isBegun ? b.progress - a.progress : a.goal - b.goal))[0];
}

/** Returns the earned achievements, those with the most XP first. */
export const xpHistory = (scored: readonly ScoredAchievement[]) =>
  scored.filter(({ earned }) => earned).sort((a, b) => b.xp - a.xp);
