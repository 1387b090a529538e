import type { ComponentType } from 'react';
import { t } from '@/core/i18n';
import type { ClockFaceProps } from './clocks/clock';
import { PlainClock } from './clocks/PlainClock';
import { lazyFaces } from './lazyFaces';
import { DARK_CANVAS } from './shapes/colors';

// Nothing else may import these faces: a static import would load them before the home tab.
const face = lazyFaces(() => import('./clocks/clockFaces'), PlainClock);

/** In the order in which pickers list them. The first one replaces an unknown style. */
const FACES = {
  flip: { Component: face('FlipClock') },
  odometer: { Component: face('OdometerClock') },
  minimal: { Component: face('MinimalClock') },
  editorial: { Component: face('EditorialClock') },
  outline: { Component: face('OutlineClock') },
  bauhaus: { Component: face('BauhausClock') },
  aurora: { Component: face('AuroraClock') },
  levels: { Component: face('LevelsClock') },
  analog: { Component: face('AnalogClock') },
  dial: { Component: face('DialClock') },
  orbit: { Component: face('OrbitClock') },
  bloom: { Component: face('BloomClock') },
  binary: { Component: face('BinaryClock') },
  matrix: { Component: face('MatrixClock'), darkCanvas: true },
  retro: { Component: face('RetroClock'), darkCanvas: true },
  terminal: { Component: face('TerminalClock'), darkCanvas: true },
  nixie: { Component: face('NixieClock'), darkCanvas: true, noGlow: true },
  neon: { Component: face('NeonClock'), darkCanvas: true, noGlow: true },
};

export type ClockStyleId = keyof typeof FACES;

export interface ClockStyle {
  /** The value that the settings store. */
  readonly id: ClockStyleId;
  readonly Component: ComponentType<ClockFaceProps>;
  /** The name in the current language. */
  readonly label: string;
  /** Needs a dark background, even in the light theme. */
  readonly darkCanvas?: boolean;
  /** Glows by itself, so the focus screen puts no glow behind it. */
  readonly noGlow?: boolean;
}

export const CLOCK_STYLES: readonly ClockStyle[] = (Object.keys(FACES) as ClockStyleId[]).map((id) =>
  Object.assign(
    {
      id,
      get label() {
        return t(`focus.clockStyles.${id}`);
      },
    },
    FACES[id],
  ),
);

export const clockStyleFor = (id?: string) =>
  CLOCK_STYLES.find((style) => style.id === id) ?? CLOCK_STYLES[0]!;

/** Returns the background colour for a clock style. */
export const clockCanvas = (style: ClockStyle, background: string, isDark: boolean) =>
  style.darkCanvas && !isDark ? DARK_CANVAS : background;
