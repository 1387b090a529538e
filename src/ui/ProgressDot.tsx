/*
 * Draws one dot of a step indicator, which stretches into a bar while its step is the current one;
 * the width is animated, but the colour switches at once.
 */
import { useEffect } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { radius } from '@/core/tokens';

interface ProgressDotProps {
  /** The current step's dot is a bar. */
  active: boolean;
  accent: string;
  idle: string;
}

export function ProgressDot({ active, accent, idle }: ProgressDotProps) {
  const target = active ? 26 : 8;
  // Starts at its target, so a new dot appears at its final width; later changes, such as from 8
  // to 26, run through the effect.
  const width = useSharedValue(target);
  useEffect(() => {
    width.set(withTiming(target, { duration: 220, easing: Easing.out(Easing.cubic) }));
  }, [target, width]);
  const stretch = useAnimatedStyle(() => ({ width: width.get() }));
  return (
    <Animated.View
      style={[{ height: 8, borderRadius: radius.pill, backgroundColor: active ? accent : idle }, stretch]}
    />
  );
}
