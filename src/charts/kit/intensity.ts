import { contrastOn, flattenOn, withAlpha } from '@/core/color';
import type { ThemeColors } from '@/core/theme';

const INTENSITY_ALPHAS = [0.45, 0.63, 0.81, 1] as const;
const INTENSITY_LEVELS = INTENSITY_ALPHAS.length;
const INTENSITY_EMPTY_ALPHA = 0.15;
const INTENSITY_REST_ALPHA = 0.04;

/** Returns a level from 0 to 4, by quarters of the largest value. Exactly a quarter is still level 1. */
export const intensityLevel = (value: number, max: number) =>
  value <= 0 || max <= 0 ? 0 : Math.min(INTENSITY_LEVELS, Math.ceil((value / max) * INTENSITY_LEVELS));

/**
 * Returns a level from 0 to 4 for a share of a goal. Level 2 begins at exactly a quarter, 3 at a half, and 4
 * means that the goal was reached.
 */
export function goalLevel(share: number): number {
  if (share <= 0) return 0;
  if (share >= 1) return 4;
  return share < 0.25 ? 1 : share < 0.5 ? 2 : 3;
}

/** Returns a level from 0 to 4 for the minutes in an hour. Level 2 begins at exactly 15. */
export const minutesLevel = (minutes: number) =>
  minutes <= 0 ? 0 : Math.min(INTENSITY_LEVELS, Math.floor(minutes / 15) + 1);

export const intensityFill = (level: number, colors: ThemeColors) =>
  level <= 0
    ? withAlpha(colors.textTertiary, INTENSITY_EMPTY_ALPHA)
    : withAlpha(colors.primary, INTENSITY_ALPHAS[level - 1] ?? 1);

export const restFill = (colors: ThemeColors) => withAlpha(colors.textTertiary, INTENSITY_REST_ALPHA);

/** Returns the text colour for a cell with this fill on a card. */
export const inkOn = (fill: string, colors: ThemeColors) => contrastOn(flattenOn(fill, colors.card));
