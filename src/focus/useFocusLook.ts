import { ensureContrast, withAlpha } from '@/core/color';
import { isDarkTheme, useTheme } from '@/core/theme';
import { type ClockStyle, clockCanvas, clockStyleFor } from '@/faces/clockStyles';
import { DARK_CANVAS_INK } from '@/faces/shapes/colors';
import { useRunColors } from '@/subjects/useRunColors';
import { useSetting } from '@/timer/useSetting';

/** The chosen clock, its background colour (`canvas`), and the colours of everything that is drawn on it. */
export interface FocusLook {
  clock: ClockStyle;
  canvas: string;
  isDark: boolean;
  accent: string;
  /** The accent for texts and icons, adjusted if it would be unreadable. */
  ink: string;
  text: string;
  dim: string;
  line: string;
  chip: string;
}

const ON_DARK_CANVAS = {
  text: DARK_CANVAS_INK,
  dim: withAlpha(DARK_CANVAS_INK, 0.68),
  line: withAlpha(DARK_CANVAS_INK, 0.26),
  chip: withAlpha(DARK_CANVAS_INK, 0.08),
};

export function useFocusLook(): FocusLook {
  const { theme, colors } = useTheme();
  const { subject } = useRunColors();
  const clock = clockStyleFor(useSetting('clock_style'));
  const isDark = isDarkTheme(theme);
  const canvas = clockCanvas(clock, colors.background, isDark);
  const ink = ensureContrast(subject, canvas, 3);
  if (clock.darkCanvas && !isDark)
    return { clock, canvas, isDark: true, accent: ink, ink, ...ON_DARK_CANVAS };
  const { text, textSecondary: dim, border: line } = colors;
  return { clock, canvas, isDark, accent: subject, ink, text, dim, line, chip: withAlpha(text, 0.06) };
}
