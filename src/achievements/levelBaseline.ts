import { kvStore } from '@/core/kvStore';
import { weekStartsOn } from '@/core/locale';
import { logger } from '@/core/logger';
import { goalLookup } from '@/utils/goal';
import { readAchievementStats } from './readStats';
import { computeLevel } from './rules/levels';

// These functions never reject: at worst, a level is celebrated twice or not at all.

export const LAST_LEVEL_KEY = 'last_celebrated_level';
const WEEK_ANCHOR_KEY = 'last_week_anchor';

/** The settings' `goal_hours` and `goal_by_day`. */
interface Goals {
  goalHours: number;
  goalByDay: string;
}

export async function readCelebratedLevel(): Promise<number | null> {
  try {
    const level = Number.parseInt((await kvStore.getItem(LAST_LEVEL_KEY)) ?? '', 10);
    return Number.isNaN(level) ? null : level;
  } catch (error) {
    logger.error('[level] failed to read celebrated level:', error);
    return null;
  }
}

export async function writeCelebratedLevel(level: number): Promise<void> {
  try {
    await kvStore.setItem(LAST_LEVEL_KEY, String(level));
  } catch (error) {
    logger.error('[level] failed to persist celebrated level:', error);
  }
}

/**
 * Marks the present level as celebrated. Call this when the goals, the start of the week or the start of the
 * day have changed, because that can move the level without any study.
 */
export async function rebaselineCelebratedLevel({ goalHours, goalByDay }: Goals): Promise<void> {
  try {
    const stats = await readAchievementStats(goalLookup(goalHours, goalByDay));
    await writeCelebratedLevel(computeLevel(stats).level);
    await kvStore.setItem(WEEK_ANCHOR_KEY, String(weekStartsOn()));
  } catch (error) {
    logger.error('[level] re-baseline failed:', error);
  }
}

/**
 * Marks the present level as celebrated if the start of the week has changed. The week's start may follow the
 * device's region, and so change while the app is closed.
 */
export async function syncWeekAnchorBaseline(goals: Goals): Promise<void> {
  try {
    const anchor = await kvStore.getItem(WEEK_ANCHOR_KEY);
    if (anchor !== String(weekStartsOn())) await rebaselineCelebratedLevel(goals);
  } catch (error) {
    logger.error('[level] anchor sync failed:', error);
  }
}
