import { t } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { ACHIEVEMENTS } from './catalogue';
import type { AchievementStats } from './stats';

export interface LevelProgress {
  totalXp: number;
  level: number;
}

export const LEVELS = [
  'novice',
  'apprentice',
  'student',
  'scholar',
  'adept',
  'specialist',
  'expert',
  'veteran',
  'master',
  'grandmaster',
  'champion',
  'luminary',
  'virtuoso',
  'sage',
  'paragon',
  'titan',
  'legend',
  'myth',
  'immortal',
  'transcendent',
] as const;

export const MAX_LEVEL = LEVELS.length;

const FIRST_STEP_XP = 68;

/** Returns the total XP at which a level begins. The step up from level n costs n² times the first step. */
export const xpForLevel = (level: number) =>
  level <= 1 ? 0 : (FIRST_STEP_XP * (level - 1) * level * (2 * level - 1)) / 6;

export function levelForXp(xp: number): number {
  let level = 1;
  while (xpForLevel(level + 1) <= xp) level++;
  return level;
}

export function computeLevel(stats: AchievementStats): LevelProgress {
  const totalXp = ACHIEVEMENTS.reduce((sum, { condition, xp }) => sum + (condition(stats) ? xp : 0), 0);
  return { totalXp, level: levelForXp(totalXp) };
}

/** Returns how much of the way to the next level is done, and the XP to go. Undefined at the top level. */
export function nextLevel({
  level,
  totalXp,
}: LevelProgress): { progress: number; xpToGo: number } | undefined {
  if (level >= MAX_LEVEL) return undefined;
  const floor = xpForLevel(level);
  const next = xpForLevel(level + 1);
  return { progress: (totalXp - floor) / (next - floor), xpToGo: next - totalXp };
}

export const levelText = (id: (typeof LEVELS)[number]) => ({
  title: t(`achievements.levels.${id}.title`),
  meaning: t(`achievements.levels.${id}.meaning`),
});

export const levelTitle = (level: number) => levelText(LEVELS[clamp(level, 1, MAX_LEVEL) - 1]!).title;
