import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  interpolate,
  type SharedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useReduceMotion } from '@/ui';

const CALM_POSE = 0.6;

/** The two loops that move the scene, each from 0 to 1. */
export interface Loops {
  /** From noise to calm and back. */
  lap: SharedValue<number>;
  drift: SharedValue<number>;
}

export function useLoops(): Loops {
  const reduceMotion = useReduceMotion();
  const lap = useSharedValue(CALM_POSE);
  const drift = useSharedValue(0);
  useEffect(() => {
    lap.set(reduceMotion ? CALM_POSE : 0);
    drift.set(0);
    if (reduceMotion) return;
    const loop = (duration: number) => withRepeat(withTiming(1, { duration, easing: Easing.linear }), -1);
    lap.set(loop(7000));
    drift.set(loop(2800));
    return () => {
      cancelAnimation(lap);
      cancelAnimation(drift);
    };
  }, [reduceMotion, lap, drift]);
  return { lap, drift };
}

/** The noise at a moment of the lap: 1 in full, 0 in calm. */
export function chaosAt(lap: number): number {
  'worklet';
  const raw = interpolate(lap, [0, 0.26, 0.48, 0.86, 1], [1, 1, 0, 0, 1], 'clamp');
  return raw * raw * (3 - 2 * raw);
}

export function floatAt(drift: number, offset: number): number {
  'worklet';
  return Math.sin(2 * Math.PI * drift + offset);
}
