import { createContext, type ReactNode, useContext } from 'react';
import { contrastOn, darken, ensureContrast, isDarkTheme, lighten, normalizeHex, withAlpha } from './color';

export { isDarkTheme };

export type ThemeName = 'light' | 'dark' | 'oled';

export interface AccentColor {
  readonly name: string;
  /** The shade for the light theme. Settings store this exact text, with its upper and lower case. */
  readonly primary: string;
  readonly dark: string;
}

export const FALLBACK_ACCENT = '#5a80f5';

export const APP_COLORS = [
  { name: 'Default', primary: '#5a80f5', dark: '#527BFF' },
  { name: 'Blue', primary: '#1E40AF', dark: '#356BF3' },
  { name: 'Purple', primary: '#7C3AED', dark: '#8964F8' },
  { name: 'Red', primary: '#EF4444', dark: '#F64A4A' },
  { name: 'Orange', primary: '#F97316', dark: '#FA7C14' },
  { name: 'Amber', primary: '#F59E0B', dark: '#F2B004' },
  { name: 'Cyan', primary: '#06B6D4', dark: '#11BCD7' },
  { name: 'Indigo', primary: '#312E81', dark: '#5A69F6' },
  { name: 'Pink', primary: '#EC4899', dark: '#F14CA2' },
  { name: 'Lime', primary: '#84CC16', dark: '#90D81B' },
  { name: 'Green', primary: '#10B981', dark: '#28B782' },
  { name: 'Gold', primary: '#D4AF37', dark: '#DEB939' },
  { name: 'Burgundy', primary: '#881337', dark: '#E33C70' },
  { name: 'Cherry', primary: '#E11D48', dark: '#FA4963' },
  { name: 'Teal', primary: '#0D9488', dark: '#25B3A2' },
] as const satisfies readonly AccentColor[];

const light = {
  background: '#F4F4F5',
  surface: '#FFFFFF',
  surfaceAlt: '#EAEAEC',
  card: '#FFFFFF',
  elevated: '#FFFFFF',
  divider: '#E6E6E8',
  dividerElevated: '#DCDCDF',
  border: '#DDDDE0',
  text: '#202020',
  textSecondary: '#6A6A6A',
  textTertiary: '#868686',
  success: '#058527',
  successTint: '#E4F3E8',
  warning: '#B45309',
  warningTint: '#FDF0E1',
  danger: '#D1453B',
  dangerTint: '#FBE5E2',
  info: '#246FE0',
  infoTint: '#E8F0FC',
  overlay: 'rgba(0,0,0,0.35)',
};

export type Palette = Readonly<typeof light>;

const dark: Palette = {
  background: '#141414',
  surface: '#1E1E1E',
  surfaceAlt: '#2E2E2E',
  card: '#1E1E1E',
  elevated: '#2A2A2A',
  divider: '#2C2C2C',
  dividerElevated: '#484848',
  border: '#363636',
  text: '#E8E8E8',
  textSecondary: '#A0A0A0',
  textTertiary: '#777777',
  success: '#4ADE80',
  successTint: '#4ADE8024',
  warning: '#FBBF24',
  warningTint: '#FBBF241F',
  danger: '#FF6B60',
  dangerTint: '#FF6B6024',
  info: '#6BA6FF',
  infoTint: '#6BA6FF24',
  overlay: 'rgba(0,0,0,0.60)',
};

const oled: Palette = {
  ...dark,
  background: '#000000',
  surface: '#161616',
  surfaceAlt: '#1E1E1E',
  card: '#161616',
  elevated: '#242424',
  divider: '#222222',
  dividerElevated: '#424242',
  border: '#2E2E2E',
  text: '#FFFFFF',
  textTertiary: '#6B6B6B',
  successTint: '#4ADE8029',
  warningTint: '#FBBF2424',
  dangerTint: '#FF6B6029',
  infoTint: '#6BA6FF29',
  overlay: 'rgba(0,0,0,0.72)',
};

export const THEME_COLORS: Readonly<Record<ThemeName, Palette>> = { light, dark, oled };

const ACCENT_ALPHAS: Record<ThemeName, { wash: number; tint: number; border: number }> = {
  light: { wash: 0.08, tint: 0.12, border: 0.3 },
  dark: { wash: 0.12, tint: 0.18, border: 0.35 },
  oled: { wash: 0.14, tint: 0.2, border: 0.35 },
};

export interface ThemeColors extends Palette {
  readonly primary: string;
  readonly accent: string;
  readonly accentWash: string;
  readonly accentTint: string;
  readonly accentBorder: string;
  readonly accentPressed: string;
  readonly onAccent: string;
}

const paletteOf = (theme: string): Palette =>
  Object.hasOwn(THEME_COLORS, theme) ? THEME_COLORS[theme as ThemeName] : dark;

const tableEntry = (color: string | undefined) =>
  APP_COLORS.find((entry) => entry.primary === color) ?? APP_COLORS.find((entry) => entry.dark === color);

/** The accent's shade for the theme, not yet adjusted for contrast. */
export function accentFor(accent: string | undefined, theme: string): string {
  const entry = tableEntry(accent);
  if (entry) return isDarkTheme(theme) ? entry.dark : entry.primary;
  return normalizeHex(accent) ?? FALLBACK_ACCENT;
}

/** The accent as it is shown, readable on the theme's background. */
export const resolveAccent = (accent: string | undefined, theme: string) =>
  ensureContrast(accentFor(accent, theme), paletteOf(theme).background, 3);

export const subjectColorFor = (color: string, theme: string) =>
  tableEntry(color) ? accentFor(color, theme) : resolveAccent(color, theme);

const resolved = new Map<string, ThemeColors>();

export function resolveTheme(theme: string, accent?: string): ThemeColors {
  const key = `${theme}|${accent ?? ''}`;
  let colors = resolved.get(key);
  if (!colors) {
    const primary = resolveAccent(accent, theme);
    const alphas = Object.hasOwn(ACCENT_ALPHAS, theme)
      ? ACCENT_ALPHAS[theme as ThemeName]
      : ACCENT_ALPHAS.dark;
    colors = {
      ...paletteOf(theme),
      primary,
      accent: primary,
      accentWash: withAlpha(primary, alphas.wash),
      accentTint: withAlpha(primary, alphas.tint),
      accentBorder: withAlpha(primary, alphas.border),
      accentPressed: isDarkTheme(theme) ? lighten(primary, 0.08) : darken(primary, 0.12),
      onAccent: contrastOn(primary),
    };
    resolved.set(key, colors);
  }
  return colors;
}

export interface Theme {
  readonly theme: ThemeName;
  readonly colors: ThemeColors;
}

const ThemeContext = createContext<Theme>({ theme: 'dark', colors: resolveTheme('dark') });

export const useTheme = () => useContext(ThemeContext);

export function ThemeProviderCustom(props: { theme: ThemeName; primaryColor: string; children: ReactNode }) {
  const { theme, primaryColor, children } = props;
  const value = { theme, colors: resolveTheme(theme, primaryColor) };
  return <ThemeContext value={value}>{children}</ThemeContext>;
}
