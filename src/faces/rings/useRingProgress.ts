import { useEffect } from 'react';
import { cancelAnimation, Easing, type SharedValue, useSharedValue } from 'react-native-reanimated';
import { creep } from '@/platform/creep';
import { tween, UNSEEN } from '../shapes/motion';
import { STEP } from './ring';

const TWEEN_MS = 1000;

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
    if (jump <= STEP) return creep(value, { to: progress, duration: TWEEN_MS, grain: UNSEEN });
    value.set(tween(progress, TWEEN_MS, Easing.out(Easing.cubic)));
    return () => cancelAnimation(value);
  }, [progress, value]);
  return value;
}
