import { useEffect } from 'react';
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { onKeyboardHeight } from '@/platform/keyboard';

const RISE = { duration: 220, easing: Easing.bezier(0, 0, 0.58, 1) };
const SINK = { duration: 200, easing: Easing.bezier(0.42, 0, 1, 1) };

/** Follows the on-screen keyboard's height, up to a limit. */
export function useKeyboardClearance(limit = Number.POSITIVE_INFINITY): SharedValue<number> {
  const clearance = useSharedValue(0);
  useEffect(
    () =>
      onKeyboardHeight((height) =>
        clearance.set(withTiming(Math.min(height, limit), height > 0 ? RISE : SINK)),
      ),
    [limit, clearance],
  );
  return clearance;
}
