import type { ComponentType } from 'react';
import { t } from '@/core/i18n';
import { lazyFaces } from './lazyFaces';
import { PulseRing } from './rings/PulseRing';
import type { RingProps } from './rings/ring';

// Only the default ring is loaded before the home tab.
const face = lazyFaces(() => import('./rings/ringFaces'), PulseRing);

/** In the order of the carousel. The first one replaces an unknown style. */
const FACES = {
  pulse: PulseRing,
  liquid: face('LiquidRing'),
  neon: face('NeonRing'),
  comet: face('CometRing'),
  stack: face('StackRing'),
  dial: face('DialRing'),
  aurora: face('AuroraRing'),
  line: face('LineRing'),
  bars: face('BarsRing'),
  halo: face('HaloRing'),
  minimal: face('MinimalRing'),
} satisfies Record<string, ComponentType<RingProps>>;

export type RingStyleId = keyof typeof FACES;

export interface RingStyle {
  /** The value that the settings store. */
  readonly id: RingStyleId;
  readonly Component: ComponentType<RingProps>;
  /** The name in the current language. */
  readonly label: string;
}

export const RING_STYLES: readonly RingStyle[] = (Object.keys(FACES) as RingStyleId[]).map((id) => ({
  id,
  Component: FACES[id],
  get label() {
    return t(`home.ringStyles.${id}`);
  },
}));

export const ringIndexFor = (id?: string) =>
  Math.max(
    0,
    RING_STYLES.findIndex((style) => style.id === id),
  );

export const ringStyleFor = (id?: string) => RING_STYLES[ringIndexFor(id)]!;
