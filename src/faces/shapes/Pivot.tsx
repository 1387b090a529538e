import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { disc, layout, square } from './layout';

// Beads and hands are views, because a view turns without a repaint, unlike a part of an SVG drawing.

/** A point in the middle of a face, about which its children turn. */
export const pivot = { ...layout.layer, ...layout.centred, ...square(2) };

/** Steps per degree. Finer ones can't be seen. */
const ANGLE_STEPS = 50;

/** Rotates its children from 12 o'clock: one full turn as the progress goes from 0 to 1. */
export function Pivot({ progress, children }: { progress: SharedValue<number>; children: ReactNode }) {
  const degrees = useDerivedValue(() => Math.round(360 * progress.get() * ANGLE_STEPS) / ANGLE_STEPS);
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));
  return <Animated.View style={[pivot, turn]}>{children}</Animated.View>;
}

interface BeadProps {
  /** From the pivot. */
  distance: number;
  radius: number;
  color: string;
  opacity?: number;
}

export const Bead = ({ distance, radius, color, opacity }: BeadProps) => (
  <View
    style={[layout.layer, disc(2 * radius, color), { opacity, transform: [{ translateY: -distance }] }]}
  />
);

interface HandProps {
  length: number;
  /** How far the hand reaches behind the pivot. */
  tail: number;
  width: number;
  color: string;
}

export const Hand = ({ length, tail, width, color }: HandProps) => (
  <View
    style={[
      layout.layer,
      disc(width, color),
      { height: tail + length + width, transform: [{ translateY: (tail - length) / 2 }] },
    ]}
  />
);
