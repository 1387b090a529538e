import type { ComponentType } from 'react';
import { t } from '@/core/i18n';
import { PulseRing } from './rings/PulseRing';
import type { RingProps } from './rings/ring';

/** In the order of the carousel; the first stands in for an unknown style. */
const FACES = {
  pulse: PulseRing,
  liquid: PulseRing,
  neon: PulseRing,
  comet: PulseRing,
  stack: PulseRing,
  dial: PulseRing,
  aurora: PulseRing,
  line: PulseRing,
  bars: PulseRing,
  halo: PulseRing,
  minimal: PulseRing,
} satisfies Record<string, ComponentType<RingProps>>;

export type RingStyleId = keyof typeof FACES;

export interface RingStyle {
  /** What the settings store. */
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
