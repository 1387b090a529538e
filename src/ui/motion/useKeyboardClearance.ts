import { useEffect } from 'react';
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { onKeyboardHeight } from '@/platform/keyboard';

const RISE = { duration: 220, easing: Easing.bezier(0, 0, 0.58, 1) };
const SINK = { duration: 200, easing: Easing.bezier(0.42, 0, 1, 1) };

/** Animates a value to its target after the on-screen keyboard has opened, or to 0 after it has closed. */
export const followKeyboard = (value: SharedValue<number>, to: number) =>
  value.set(withTiming(to, to > 0 ? RISE : SINK));

/** Returns a shared value that follows the on-screen keyboard's height. */
export function useKeyboardClearance(): SharedValue<number> {
  const clearance = useSharedValue(0);
  useEffect(() => onKeyboardHeight((height) => followKeyboard(clearance, height)), [clearance]);
  return clearance;
}
