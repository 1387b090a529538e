import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

const TWEEN_MS = 1000;
/** The largest jump that counts as time passing. */
const STEP = 0.05;
/** A jump too small to be seen, which needs no animation. */
const UNSEEN = 0.0002;

/**
 * Follows the progress. The steps of a running timer, one a second, join into an even motion; anything
 * larger, like a new face filling up, eases out.
 */
export function useRingProgress(progress: number): SharedValue<number> {
  const value = useSharedValue(0);
  useEffect(() => {
    const jump = Math.abs(progress - value.get());
    if (jump < UNSEEN) {
      value.set(progress);
      return;
    }
    const easing = jump > STEP ? Easing.out(Easing.cubic) : Easing.linear;
    value.set(withTiming(progress, { duration: TWEEN_MS, easing, reduceMotion: ReduceMotion.Never }));
    return () => cancelAnimation(value);
  }, [progress, value]);
  return value;
}

/** Finer steps of an arc's end can't be seen, and each one repaints the canvas. */
const DASH_STEPS = 10;

/** Makes a circle show the progress as an arc: one dash with a round end, and none at all for no progress. */
export function useArcProps(progress: SharedValue<number>, circumference: number) {
  const animatedProps = useAnimatedProps(() => {
    const length = Math.round(circumference * progress.get() * DASH_STEPS) / DASH_STEPS;
    return { strokeDashoffset: length > 0 ? circumference - length : 1.5 * circumference };
  });
  return {
    animatedProps,
    strokeDasharray: [circumference, 2 * circumference],
    strokeLinecap: 'round',
  } as const;
}
