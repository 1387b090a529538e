import { useEffect } from 'react';
import { Easing, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

/** Returns a shared value that eases from 0 to its target, and on to each new target. Times are in ms. */
export function useTween(target: number, duration: number, delay = 0) {
  const value = useSharedValue(0);
  useEffect(() => {
    value.set(withDelay(delay, withTiming(target, { duration, easing: Easing.out(Easing.cubic) })));
  }, [value, target, duration, delay]);
  return value;
}
