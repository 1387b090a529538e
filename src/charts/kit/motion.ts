import { useEffect, useEffectEvent } from 'react';
import {
  Easing,
  useSharedValue,
  type WithTimingConfig,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

export interface Glide {
  delay: number;
  duration: number;
  easing?: WithTimingConfig['easing'];
  /** Whenever this changes, the value starts from 0 again. */
  replayOn?: unknown;
}

const EASE = Easing.inOut(Easing.quad);

/** Returns a shared value that moves from 0 to its target, and from its present value to each new target. */
export function useGlide(target: number, { delay, duration, easing = EASE, replayOn }: Glide) {
  const value = useSharedValue(0);
  const glide = useEffectEvent(() => value.set(withDelay(delay, withTiming(target, { duration, easing }))));
  useEffect(() => value.set(0), [value, replayOn]);
  useEffect(() => glide(), [target, replayOn]);
  return value;
}

/**
 * Returns the style of an `Animated.View` that fades in when it mounts. Meanwhile it moves into place, from
 * `from` points below it.
 */
export const entrance = (duration: number, { delay = 0, from = 0 } = {}) =>
  ({
    animationName: { from: { opacity: 0, transform: [{ translateY: from }] } },
    animationDuration: duration,
    animationDelay: delay,
    animationFillMode: 'backwards',
    animationTimingFunction: 'ease-out',
  }) as const;
