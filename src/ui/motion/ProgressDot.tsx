import { useEffect } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { radius } from '@/core/tokens';
import { type Color, useColor } from '../useColor';

interface ProgressDotProps {
  /** Whether this is the current step. Its dot is as long as a bar. */
  active: boolean;
  accent: Color;
  idle: Color;
}

/** The dot of one step, in a row of dots. */
export function ProgressDot({ active, accent, idle }: ProgressDotProps) {
  const backgroundColor = useColor(active ? accent : idle);
  const target = active ? 26 : 8;
  const width = useSharedValue(target);
  useEffect(() => {
    width.set(withTiming(target, { duration: 220, easing: Easing.out(Easing.cubic) }));
  }, [target, width]);
  const stretch = useAnimatedStyle(() => ({ width: width.get() }));
  return <Animated.View style={[{ height: 8, borderRadius: radius.pill, backgroundColor }, stretch]} />;
}
