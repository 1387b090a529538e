import { clamp } from './numbers';

export const TAB_BAR = 76;
/** A phone's shorter side is at most this long. */
export const PHONE_MAX = 520;

const BOTTOM_GAP = 24;
const GUTTER = 16;

export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

export interface ScreenMetrics {
  width: number;
  height: number;
  insets: Insets;
  /** The longer side, and the shorter one. */
  H: number;
  W: number;
  usable: number;
  /** Factors from 0 to 1: how tall, how wide and how much larger than a phone the screen is. */
  t: number;
  wt: number;
  lt: number;
  gutter: number;
  bottomInset: number;
}

export const lerp = (t: number, a: number, b: number) => Math.round(a + (b - a) * t);

export function screenMetrics(width: number, height: number, insets: Insets, tabBar = true): ScreenMetrics {
  const H = Math.max(width, height);
  const W = Math.min(width, height);
  const usable = H - insets.top - insets.bottom - (tabBar ? TAB_BAR : 0);
  return {
    width,
    height,
    insets,
    H,
    W,
    usable,
    t: clamp((usable - 500) / 240, 0, 1),
    wt: clamp((W - 320) / 110, 0, 1),
    lt: clamp((W - PHONE_MAX) / 300, 0, 1),
    gutter: GUTTER,
    bottomInset: insets.bottom + BOTTOM_GAP,
  };
}
