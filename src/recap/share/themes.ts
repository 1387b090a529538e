/*
 * Defines the colours and layouts of the share cards. Two builders, `glass` and `poster`, fill in
 * a complete `ShareTheme` from a few colours and a set of inks, the shades for text, lines and
 * tiles. `shareThemes` puts the theme in the user's accent before the fixed ones, and
 * `baseGradient` turns a theme into the properties of a linear gradient.
 */
import { ensureContrast, lighten } from '@/core/color';

export const NIGHT = '#0B1120';
export const VIOLET = '#7C3AED';
export const STREAK_COLOR = '#FDBA74';
export const WHITE = '#FFFFFF';

export const white = (alpha: number) => `rgba(255,255,255,${alpha})`;
/**
 * The channels are those of `NIGHT` in decimal: 0B is 11, 11 is 17 and 20 is 32. Change both
 * together.
 */
const night = (alpha: number) => `rgba(11,17,32,${alpha})`;

const DARK_INKS = {
  ink: WHITE,
  inkDim: white(0.6),
  inkFaint: white(0.45),
  glass: white(0.07),
  hairline: white(0.1),
  track: white(0.06),
  barIdle: white(0.3),
  streakTint: STREAK_COLOR,
};

/**
 * Taken from the dark set, so an ink added there must also be given to the light and poster sets
 * before the code compiles.
 */
type Inks = typeof DARK_INKS;

const LIGHT_INKS: Inks = {
  ink: NIGHT,
  inkDim: night(0.62),
  inkFaint: night(0.45),
  glass: night(0.05),
  hairline: night(0.1),
  track: night(0.06),
  barIdle: night(0.22),
  streakTint: '#EA580C',
};

const POSTER_INKS: Inks = {
  ink: WHITE,
  inkDim: white(0.82),
  inkFaint: white(0.65),
  glass: white(0.16),
  hairline: white(0.25),
  track: white(0.14),
  barIdle: white(0.4),
  streakTint: WHITE,
};

/**
 * The tuple demands at least two colours, so a base with a single colour doesn't compile.
 */
type Gradient = readonly [string, string, ...string[]];

/** The colours and the layout of a share card. */
export interface ShareTheme extends Inks {
  /**
   * Stored as the user's choice. After a rename, the old id is no longer found and the choice
   * falls back to the first theme.
   */
  id: string;
  /** 'glass' shows the figures on separate tiles with icons, 'poster' in the cells of one panel. */
  style: 'glass' | 'poster';
  base: Gradient;
  diagonal: boolean;
  glowA: string;
  glowB: string;
  glowC: string;
  accent: string;
  /** The gradient of the highest bars, from top to bottom. */
  barFill: Gradient;
}

/**
 * `glowC` is also the accent and the lower end of the bars, so it has to stand out from `base`.
 * That is why 'paper' has two pale glows but passes a strong blue as the third.
 */
const glass = (
  id: string,
  base: Gradient,
  glowA: string,
  glowB: string,
  glowC: string,
  inks = DARK_INKS,
): ShareTheme => ({
  id,
  style: 'glass',
  base,
  diagonal: false,
  glowA,
  glowB,
  glowC,
  accent: glowC,
  barFill: [lighten(glowC, 0.35), glowC],
  ...inks,
});

const poster = (id: string, base: Gradient): ShareTheme => ({
  id,
  style: 'poster',
  base,
  diagonal: true,
  glowA: WHITE,
  glowB: WHITE,
  glowC: WHITE,
  accent: WHITE,
  barFill: [WHITE, white(0.85)],
  ...POSTER_INKS,
});

/**
 * The order is that of the swatches. 'mono' replaces the accent and the bars after the spread,
 * since `glass` would have derived both from its grey `glowC`.
 */
const FIXED_THEMES: readonly ShareTheme[] = [
  poster('aurora', ['#4338CA', '#7C3AED', '#DB2777']),
  poster('sunrise', ['#C2410C', '#DC2626', '#BE185D']),
  poster('lagoon', ['#0E7490', '#1D4ED8', '#4338CA']),
  poster('meadow', ['#047857', '#0F766E', '#0369A1']),
  poster('berry', ['#BE185D', '#A21CAF', '#6D28D9']),
  poster('ember', ['#B45309', '#C2410C', '#BE123C']),
  glass('ocean', ['#061A2E', '#0A2540'], '#38BDF8', '#2563EB', '#38BDF8'),
  glass('violet', ['#140B2E', '#1E1145'], '#A78BFA', '#EC4899', '#A78BFA'),
  glass('forest', ['#06201A', '#0B2B22'], '#34D399', '#A3E635', '#34D399'),
  glass('teal', ['#04201F', '#07302E'], '#2DD4BF', '#38BDF8', '#2DD4BF'),
  glass('sunset', ['#2A0F12', '#3B1414'], '#FB923C', '#F43F5E', '#FB923C'),
  glass('rose', ['#2A0A1C', '#3A0F27'], '#FB7185', '#C084FC', '#FB7185'),
  glass('gold', ['#1C1606', '#2A2109'], '#FBBF24', '#F97316', '#FBBF24'),
  {
    ...glass('mono', ['#000000', '#0A0A0A'], '#6B7280', '#404040', '#6B7280'),
    accent: WHITE,
    barFill: [WHITE, '#D4D4D4'],
  },
  glass('paper', [WHITE, '#F1F5F9'], '#93C5FD', '#C4B5FD', '#2563EB', LIGHT_INKS),
  glass('peach', ['#FFF7ED', '#FFE4D6'], '#FDBA74', '#FDA4AF', '#EA580C', LIGHT_INKS),
];

const DEFAULT_SHARE_THEME_ID = 'app';

/** The theme in the user's own accent colour. */
export const appShareTheme = (accent: string) =>
  glass(DEFAULT_SHARE_THEME_ID, [NIGHT, '#111827'], accent, VIOLET, ensureContrast(accent, NIGHT, 3));

/**
 * The app's theme is a new object on every call, while the fixed ones are shared. Code that
 * compares themes by identity must take them from the same array. The first entry is also the
 * fallback for an unknown or missing choice.
 */
export const shareThemes = (accent: string) => [appShareTheme(accent), ...FIXED_THEMES];

/** The properties of the linear gradient behind a card. */
export const baseGradient = ({ base, diagonal }: ShareTheme) => ({
  colors: base,
  start: { x: 0, y: 0 },
  end: { x: diagonal ? 1 : 0, y: 1 },
});
