/*
 * Throws a number of confetti pieces that fall, drift, turn and fade out once. Each `Piece` picks
 * its random flight when it mounts, and a single `progress` value from 0 to 1 then drives its
 * position, rotation and opacity.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useWindowSize } from '@/platform/windowSize';
import { type Color, useColor } from '../useColor';

/**
 * The index `(i % 8) - 1` is -1 for every eighth piece, and the gap in the list is index 3. Both
 * fall back to the accent, which colours 6 of 24 pieces.
 */
const COLORS = ['#EF4444', '#10B981', '#3B82F6', undefined, '#EC4899', '#FB923C', '#22C55E'];
const FADE_FROM = 0.7;

/** A single burst of confetti over its parent. For another burst, give it a new `key`. */
export const ConfettiBurst = ({ accent, count = 24 }: { accent: Color; count?: number }) => (
  <View aria-hidden pointerEvents="none" style={styles.burst}>
    {Array.from({ length: count }, (_, i) => (
      <Piece key={i} color={COLORS[(i % 8) - 1] ?? accent} />
    ))}
  </View>
);

function throwPiece(width: number, height: number) {
  const random = Math.random;
  return {
    start: width / 2 + (random() - 0.5) * 0.7 * width,
    drift: (random() - 0.5) * 180,
    fall: height * (0.45 + 0.4 * random()),
    size: 6 + 8 * random(),
    turn: (random() - 0.5) * 720,
    delay: 260 * random(),
    duration: 1100 + 700 * random(),
    round: random() > 0.5,
  };
}

function Piece({ color }: { color: Color }) {
  const window = useWindowSize();
  // Kept in state so that a new render, or a resized window, doesn't throw the piece again in
  // mid-flight.
  const [piece] = useState(() => throwPiece(window.width, window.height));
  const { start, drift, fall, size, turn, delay, duration, round } = piece;
  const progress = useSharedValue(0);

  useEffect(() => {
    const flight = { duration, easing: Easing.out(Easing.quad), reduceMotion: ReduceMotion.Never };
    progress.set(withDelay(delay, withTiming(1, flight), ReduceMotion.Never));
  }, [progress, delay, duration]);

  const flight = useAnimatedStyle(() => {
    const p = progress.get();
    // Opaque for the first 70% of the progress, then fading evenly: at 0.85 the opacity is 0.5.
    return {
      opacity: p < FADE_FROM ? 1 : 1 - (p - FADE_FROM) / (1 - FADE_FROM),
      transform: [{ translateX: drift * p }, { translateY: fall * p }, { rotate: `${turn * p}deg` }],
    };
  });
  const shape = {
    start,
    width: size,
    height: round ? size : 1.6 * size,
    borderRadius: round ? size : 2,
    backgroundColor: useColor(color),
  };
  return <Animated.View style={[styles.piece, shape, flight]} />;
}

/**
 * The tallest piece is under 22.4 high (1.6 * 14), so a `top` of -24 hides it above the clipped
 * edge until it falls.
 */
const styles = StyleSheet.create({
  burst: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  piece: { position: 'absolute', top: -24 },
});
