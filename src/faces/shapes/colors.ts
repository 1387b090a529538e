import { ensureContrast } from '@/core/color';
import type { ThemeColors } from '@/core/theme';

/** The ground of the faces that shine, whatever the theme, and the text on it. */
export const DARK_CANVAS = '#07070B';
export const DARK_CANVAS_INK = '#F2F2F5';

export const WHITE = '#FFFFFF';

/** The accent for what is read on the page: as it is, unless it couldn't be. */
export const accentInk = (accent: string, { background }: ThemeColors) =>
  ensureContrast(accent, background, 3);

/** The accent as a ground for white digits: as it is, unless they would vanish on it. */
export const underWhite = (accent: string) => ensureContrast(accent, WHITE, 1.7);
