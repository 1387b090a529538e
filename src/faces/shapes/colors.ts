import { ensureContrast } from '@/core/color';
import type { ThemeColors } from '@/core/theme';

/** The background of glowing faces, which is dark in every theme, and the text colour on it. */
export const DARK_CANVAS = '#07070B';
export const DARK_CANVAS_INK = '#F2F2F5';

export const WHITE = '#FFFFFF';

/** Returns the accent as a text colour for the page. It is adjusted only if it would be unreadable. */
export const accentInk = (accent: string, { background }: ThemeColors) =>
  ensureContrast(accent, background, 3);

/** Returns the accent as a background for white digits. It is adjusted only if they would be hard to see. */
export const underWhite = (accent: string) => ensureContrast(accent, WHITE, 1.7);
