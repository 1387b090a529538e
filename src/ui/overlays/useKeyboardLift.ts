import { useEffect } from 'react';
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { onKeyboardHeight } from '@/platform/keyboard';

const RISE = { duration: 280, easing: Easing.out(Easing.ease) };
const SINK = { duration: 250, easing: Easing.ease };

/** Returns how far a centred card has to move up to be centred above the on-screen keyboard. */
export function useKeyboardLift(enabled: boolean): SharedValue<number> {
  const lift = useSharedValue(0);
  useEffect(
    () =>
      enabled
        ? onKeyboardHeight((height) => lift.set(withTiming(height / 2, height > 0 ? RISE : SINK)))
        : undefined,
    [enabled, lift],
  );
  return lift;
}
