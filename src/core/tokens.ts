import { StyleSheet, type TextStyle } from 'react-native';
import { weightedFace } from '@/platform/weightedFace';
import { useTranslation } from './i18n';
import { appLanguage } from './locale';

/** By default, text follows the system's font size up to this factor and no further. */
export const MAX_FONT_SCALE = 1.2;

export const font = {
  regular: 'Inter_400Regular',
  medium: 'Inter_500Medium',
  semibold: 'Inter_600SemiBold',
  bold: 'Inter_700Bold',
  extrabold: 'Inter_800ExtraBold',
} as const;

export const clockFont = {
  hairline: 'Inter_200ExtraLight',
  poster: 'Inter_900Black',
  mono: 'monospace',
} as const;

/**
 * Returns the style for a font with the weight in its name. Never set `fontFamily` alone: scripts that Inter
 * lacks use a system font, which needs the `fontWeight`.
 */
export const typeface = (family: string) =>
  weightedFace(family, (/\d00/.exec(family)?.[0] ?? '400') as TextStyle['fontWeight']);

export const size = {
  xxs: 10,
  xs: 11,
  sm: 12,
  base: 13,
  md: 15,
  lg: 16,
  xl: 17,
  xxl: 20,
  xxxl: 24,
  h1: 28,
  display: 34,
  hero: 44,
} as const;

const LINE_HEIGHT_FACTORS: ReadonlyMap<string, number> = new Map([
  ...['hi', 'mr', 'bn', 'ta', 'te', 'gu', 'kn', 'ml', 'ar'].map((id) => [id, 1.3] as const),
  ['ur', 1.5],
  ...['ja', 'ko', 'zh-Hans'].map((id) => [id, 1.15] as const),
  ...['he', 'vi'].map((id) => [id, 1.1] as const),
]);

/** The line height that the current language's script needs. */
export const lh = (height: number) => {
  const factor = LINE_HEIGHT_FACTORS.get(appLanguage());
  return factor ? Math.ceil(height * factor) : height;
};

/** The letter spacing in the current language: none if letters are connected, or hang from one line. */
export const ls = (spacing: number) => (['ar', 'ur', 'hi', 'mr', 'bn'].includes(appLanguage()) ? 0 : spacing);

type Face = keyof typeof font;

const style = (
  face: Face,
  fontSize: number,
  lineHeight: number,
  letterSpacing?: number,
  uppercase = false,
) => ({
  ...typeface(font[face]),
  fontSize,
  lineHeight,
  ...(letterSpacing !== undefined && { letterSpacing }),
  ...(uppercase && { textTransform: 'uppercase' as const }),
});

const TEXT_STYLES = {
  screenTitle: style('bold', size.display, 40, -0.4),
  navTitle: style('semibold', size.xl, 22, -0.2),
  sectionTitle: style('semibold', size.xxl, 26, -0.3),
  cardTitle: style('semibold', size.lg, 22, -0.1),
  body: style('regular', size.lg, 22, -0.1),
  bodyStrong: style('semibold', size.lg, 22, -0.1),
  bodySm: style('regular', size.md, 20, -0.1),
  bodySmStrong: style('medium', size.md, 20, -0.1),
  meta: style('regular', size.base, 16),
  metaStrong: style('medium', size.base, 16),
  caption: style('regular', size.sm, 16),
  label: style('medium', size.md, 20, -0.1),
  micro: style('semibold', size.xs, 14, 0.6, true),
  sectionLabel: style('semibold', size.base, 16, 0.6, true),
  button: style('semibold', size.lg, 20, -0.1),
  buttonSm: style('semibold', size.base, 16),
  input: style('regular', size.xl, 22),
  tab: style('medium', size.xxs, 12, 0.1),
  modalTitle: style('bold', size.xxl, 26, -0.3),
  statSm: style('bold', size.xxl, 24, -0.2),
  statMd: style('bold', size.h1, 32, -0.2),
  statLg: style('extrabold', size.display, 40, -1),
  statHero: style('extrabold', size.hero, 48, -1.4),
};

export type TextVariant = keyof typeof TEXT_STYLES;
export type TextStyles = {
  readonly [Name in TextVariant]: TextStyle & { fontSize: number; lineHeight: number };
};

function inCurrentLanguage(name: TextVariant) {
  const base = TEXT_STYLES[name];
  return {
    ...base,
    lineHeight: lh(base.lineHeight),
    ...(base.letterSpacing !== undefined && { letterSpacing: ls(base.letterSpacing) }),
  };
}

const snapshots = new Map<string, TextStyles>();

/** The text styles for a component, which re-renders when the language changes. */
export function useText(): TextStyles {
  const { language } = useTranslation();
  let styles = snapshots.get(language);
  if (!styles) {
    const names = Object.keys(TEXT_STYLES) as TextVariant[];
    styles = Object.fromEntries(names.map((name) => [name, inCurrentLanguage(name)])) as TextStyles;
    snapshots.set(language, styles);
  }
  return styles;
}

export const space = { xs: 4, sm: 8, md: 12, lg: 16, xl: 20, xxl: 24, xxxl: 32 } as const;
export const stroke = { hairline: StyleSheet.hairlineWidth, thin: 1, thick: 2, rail: 3 } as const;
export const radius = {
  chip: 6,
  sm: 8,
  md: 12,
  lg: 16,
  xl: 20,
  card: 16,
  modal: 16,
  sheet: 16,
  pill: 999,
} as const;
export const layout = { gutter: 16, sectionGap: 20, headerGap: 8, groupGap: 16 } as const;

const shadowOf = (color: string, y: number, opacity: number, blur: number, elevation: number) => ({
  shadowColor: color,
  shadowOffset: { width: 0, height: y },
  shadowOpacity: opacity,
  shadowRadius: blur,
  elevation,
});

export const shadow = {
  none: shadowOf('transparent', 0, 0, 0, 0),
  overlay: shadowOf('#000000', 8, 0.18, 24, 12),
  sheet: shadowOf('#000000', -4, 0.1, 16, 6),
  accent: (color: string) => shadowOf(color, 6, 0.35, 16, 8),
};

export const card = { borderRadius: radius.card, padding: space.lg, borderWidth: stroke.thin } as const;
/** How much narrower a card's content is than a phone's window. */
export const CARD_INSET = 2 * layout.gutter + 2 * card.padding;

export const modal = {
  borderRadius: radius.modal,
  padding: 20,
  maxWidth: 360,
  backdropPadding: 24,
  titleGap: 12,
  bodyGap: 24,
  actionGap: 12,
  iconSize: 64,
  iconGlyph: 32,
} as const;

export const row = {
  paddingHorizontal: 16,
  paddingVertical: 12,
  minHeight: 52,
  gap: 12,
  metaMarginTop: 4,
  textInset: 68,
} as const;

export const sectionHeader = { height: 28, paddingHorizontal: 16 } as const;

export const chip = {
  action: { borderRadius: radius.pill, borderWidth: stroke.thin, paddingVertical: 8, paddingHorizontal: 12 },
  tag: { borderRadius: radius.chip, paddingVertical: 4, paddingHorizontal: 8 },
} as const;

export const button = { borderRadius: 8, paddingVertical: 12, paddingHorizontal: 24, minHeight: 44 } as const;

/** A `maxFontSizeMultiplier` that sets no limit. */
export const UNCAPPED = 0;
