import { useEffect } from 'react';
import { cancelAnimation, Easing, type SharedValue, useSharedValue } from 'react-native-reanimated';
import { creep } from '@/platform/creep';
import { tween, UNSEEN } from '../shapes/motion';
import { STEP } from './ring';

const TWEEN_MS = 1000;

/**
 * Returns a value that follows the progress. The small steps of a running timer, one a second, join into an
 * even movement. Larger ones, as when a new face fills up, ease out.
 */
export function useRingProgress(progress: number): SharedValue<number> {
  const value = useSharedValue(0);
  useEffect(() => {
    const jump = Math.abs(progress - value.get());
    if (jump < UNSEEN) {
      value.set(progress);
      return;
    }
    if (jump <= STEP) return creep(value, { to: progress, duration: TWEEN_MS, grain: UNSEEN });
    value.set(tween(progress, TWEEN_MS, Easing.out(Easing.cubic)));
    return () => cancelAnimation(value);
  }, [progress, value]);
  return value;
}
