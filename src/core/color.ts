import { clamp } from './numbers';

export interface Hsv {
  h: number;
  s: number;
  v: number;
}

interface Channels {
  r: number;
  g: number;
  b: number;
}

/** Two colours closer than this count as the same one. */
export const MIN_COLOR_DISTANCE = 6;

const DARK_INK = '#202020';
const LIGHT_INK = '#FFFFFF';
const BLACK_TO_WHITE = Math.sqrt(3 * 255 ** 2);

const clamp255 = (x: number) => clamp(Math.round(x), 0, 255);
const hexByte = (x: number) => clamp255(x).toString(16).toUpperCase().padStart(2, '0');
const toHex = (r: number, g: number, b: number) => `#${hexByte(r)}${hexByte(g)}${hexByte(b)}`;

function parseHex(color: string): Channels | undefined {
  let digits = color.replace('#', '').trim();
  if (digits.length === 3) digits = digits.replace(/./g, '$&$&');
  if (!/^[0-9a-f]{6}$/i.test(digits)) return undefined;
  const value = Number.parseInt(digits, 16);
  return { r: value >> 16, g: (value >> 8) & 255, b: value & 255 };
}

function splitAlpha(color: string): { rgb: string; a: number } {
  const digits = color.replace('#', '').trim();
  if (!/^[0-9a-f]{8}$/i.test(digits)) return { rgb: color, a: 1 };
  return { rgb: `#${digits.slice(0, 6)}`, a: Number.parseInt(digits.slice(6), 16) / 255 };
}

export function normalizeHex(color: string | null | undefined): string | undefined {
  const trimmed = (color ?? '').trim();
  if (!trimmed) return undefined;
  const parsed = parseHex(trimmed.startsWith('#') ? trimmed : `#${trimmed}`);
  return parsed && toHex(parsed.r, parsed.g, parsed.b);
}

export function withAlpha(color: string, alpha: number): string {
  const parsed = parseHex(color);
  return parsed ? toHex(parsed.r, parsed.g, parsed.b) + hexByte(alpha * 255) : color;
}

function mapChannels(color: string, change: (channel: number) => number): string {
  const parsed = parseHex(color);
  return parsed ? toHex(change(parsed.r), change(parsed.g), change(parsed.b)) : color;
}

export const darken = (color: string, fraction: number) => mapChannels(color, (c) => c * (1 - fraction));
export const lighten = (color: string, fraction: number) =>
  mapChannels(color, (c) => c + (255 - c) * fraction);

/** The opaque colour seen when a translucent one is painted over the background. */
export function flattenOn(color: string, background: string): string {
  const { rgb, a } = splitAlpha(color);
  const over = parseHex(rgb);
  const under = parseHex(background);
  if (a >= 1 || !over || !under) return rgb;
  const mix = (top: number, bottom: number) => bottom + (top - bottom) * a;
  return toHex(mix(over.r, under.r), mix(over.g, under.g), mix(over.b, under.b));
}

function hueOf(r: number, g: number, b: number, max: number, d: number): number {
  let h: number;
  if (max === r) h = 60 * (((g - b) / d) % 6);
  else if (max === g) h = 60 * ((b - r) / d + 2);
  else h = 60 * ((r - g) / d + 4);
  return h < 0 ? h + 360 : h;
}

function rgbToHsl(channels: Channels): { h: number; s: number; l: number } {
  const [r, g, b] = [channels.r / 255, channels.g / 255, channels.b / 255];
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const d = max - min;
  const l = (max + min) / 2;
  if (d === 0) return { h: 0, s: 0, l };
  return { h: hueOf(r, g, b, max, d), s: l < 0.5 ? d / (max + min) : d / (2 - max - min), l };
}

export function hexToHsv(color: string): Hsv {
  const parsed = parseHex(color);
  if (!parsed) return { h: 0, s: 0, v: 0 };
  const [r, g, b] = [parsed.r / 255, parsed.g / 255, parsed.b / 255];
  const v = Math.max(r, g, b);
  const d = v - Math.min(r, g, b);
  return d === 0 ? { h: 0, s: 0, v } : { h: hueOf(r, g, b, v, d), s: d / v, v };
}

function hexFromChroma(hue: number, chroma: number, m: number): string {
  const sector = hue / 60;
  const x = chroma * (1 - Math.abs((sector % 2) - 1));
  const wheel = [
    [chroma, x, 0],
    [x, chroma, 0],
    [0, chroma, x],
    [0, x, chroma],
    [x, 0, chroma],
    [chroma, 0, x],
  ];
  const [r, g, b] = wheel[clamp(Math.floor(sector), 0, 5)] as [number, number, number];
  return toHex((r + m) * 255, (g + m) * 255, (b + m) * 255);
}

function hexFromHsl(h: number, s: number, l: number): string {
  const chroma = (1 - Math.abs(2 * l - 1)) * s;
  return hexFromChroma(h, chroma, l - chroma / 2);
}

export function hsvToHex(h: number, s: number, v: number): string {
  return hexFromChroma(((h % 360) + 360) % 360, v * s, v - v * s);
}

/** WCAG relative luminance, 0 to 1. */
function luminance(color: string): number {
  const parsed = parseHex(splitAlpha(color).rgb);
  if (!parsed) return 0;
  const linear = (channel: number) => {
    const x = channel / 255;
    return x <= 0.03928 ? x / 12.92 : ((x + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * linear(parsed.r) + 0.7152 * linear(parsed.g) + 0.0722 * linear(parsed.b);
}

/** WCAG contrast ratio, 1 to 21. */
export function contrast(a: string, b: string): number {
  const [x, y] = [luminance(a), luminance(b)];
  return (Math.max(x, y) + 0.05) / (Math.min(x, y) + 0.05);
}

/** Returns the text colour that is easier to read on the background. */
export function contrastOn(background: string, dark = DARK_INK, light = LIGHT_INK): string {
  return contrast(light, background) >= contrast(dark, background) ? light : dark;
}

/** White for text on a filled control, unless the contrast is too low. */
export const whiteOn = (fill: string) => (contrast(LIGHT_INK, fill) >= 3 ? LIGHT_INK : contrastOn(fill));

/** Makes the colour lighter or darker until it reaches the contrast ratio against the background. */
export function ensureContrast(color: string, background: string, ratio: number): string {
  const parsed = parseHex(color);
  if (!parsed || contrast(color, background) >= ratio) return color;
  const lighter = luminance(background) < 0.5;
  const bound = lighter ? 0.94 : 0.06;
  const { h, s, l } = rgbToHsl(parsed);
  for (let i = 1; i <= 46; i++) {
    const lightness = l + (lighter ? 0.02 : -0.02) * i;
    if (lighter ? lightness >= bound : lightness <= bound) return hexFromHsl(h, s, bound);
    const candidate = hexFromHsl(h, s, lightness);
    if (contrast(candidate, background) >= ratio) return candidate;
  }
  return color;
}

export const isDarkTheme = (theme: string) => theme === 'dark' || theme === 'oled';

/** Returns three gradient stops for an accent, and a text colour that is readable on all of them. */
export function accentGradient(accent: string, theme: string) {
  const { h, s, v } = hexToHsv(accent);
  const isGrey = s < 0.12;
  const [low, high] = isDarkTheme(theme) ? [0.55, 0.82] : [0.46, 0.88];
  const start = hsvToHex(h, isGrey ? s : clamp(s, 0.35, 1), clamp(v, low, high));
  const base = ensureContrast(start, contrastOn(start), 4.5);
  const ink = contrastOn(base);
  const onWhite = ink === LIGHT_INK;
  const { h: hue, s: saturation, v: value } = hexToHsv(base);
  const shift = isGrey ? 0 : onWhite ? 16 : 12;
  const first = hsvToHex(
    hue + shift,
    Math.max(0, saturation - (onWhite ? 0.06 : 0.12)),
    Math.min(1, value + (onWhite ? 0.1 : 0.06)),
  );
  const last = hsvToHex(
    hue - shift,
    Math.min(1, saturation + 0.05),
    clamp(value + (onWhite ? -0.16 : 0.02), 0.14, 1),
  );
  const stops: [string, string, string] = [ensureContrast(first, ink, 4), base, ensureContrast(last, ink, 4)];
  return { stops, ink, base };
}

/** Returns a fill in the accent colour, and a readable text colour on it. */
export function accentSurface(accent: string, theme: string): { fill: string; ink: string } {
  const { base, ink } = accentGradient(accent, theme);
  return { fill: base, ink };
}

/** From 0 for the same colour to 100 for black against white. */
export function colorDistance(a: string, b: string): number {
  const [x, y] = [parseHex(a), parseHex(b)];
  if (!x || !y) return 100;
  return (Math.hypot(x.r - y.r, x.g - y.g, x.b - y.b) / BLACK_TO_WHITE) * 100;
}
