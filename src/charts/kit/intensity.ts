import { contrastOn, flattenOn, withAlpha } from '@/core/color';
import type { ThemeColors } from '@/core/theme';

const INTENSITY_ALPHAS = [0.45, 0.63, 0.81, 1] as const;
const INTENSITY_LEVELS = INTENSITY_ALPHAS.length;
const INTENSITY_EMPTY_ALPHA = 0.15;
const INTENSITY_REST_ALPHA = 0.04;

/** By quarters of the largest value; a bound belongs to the lower level. */
export const intensityLevel = (value: number, max: number) =>
  value <= 0 || max <= 0 ? 0 : Math.min(INTENSITY_LEVELS, Math.ceil((value / max) * INTENSITY_LEVELS));

/** By the share of a goal; a bound belongs to the upper level, and the top one means "reached". */
export function goalLevel(share: number): number {
  if (share <= 0) return 0;
  if (share >= 1) return 4;
  return share < 0.25 ? 1 : share < 0.5 ? 2 : 3;
}

/** By the quarters of an hour. */
export const minutesLevel = (minutes: number) =>
  minutes <= 0 ? 0 : Math.min(INTENSITY_LEVELS, Math.floor(minutes / 15) + 1);

export const intensityFill = (level: number, colors: ThemeColors) =>
  level <= 0
    ? withAlpha(colors.textTertiary, INTENSITY_EMPTY_ALPHA)
    : withAlpha(colors.primary, INTENSITY_ALPHAS[level - 1] ?? 1);

export const restFill = (colors: ThemeColors) => withAlpha(colors.textTertiary, INTENSITY_REST_ALPHA);

/** The colour of a text on a cell of a card. */
export const inkOn = (fill: string, colors: ThemeColors) => contrastOn(flattenOn(fill, colors.card));
