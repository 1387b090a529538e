import { useEffect } from 'react';
import {
  Easing,
  type SharedValue,
  useDerivedValue,
  useSharedValue,
  withRepeat,
  withSequence,
} from 'react-native-reanimated';
import { ALWAYS, tween } from '../shapes/motion';

/** Finer steps of a breath can't be seen, and each one repaints the glow. */
const STEPS = 32;

/** Swings from 0 to 1 and back while a run goes, `legMs` each way, and settles at 0 when it ends. */
export function useBreath(isRunning: boolean, legMs: number, settleMs: number): SharedValue<number> {
  const breath = useSharedValue(0);
  useEffect(() => {
    const leg = (to: number) => tween(to, legMs, Easing.inOut(Easing.ease));
    breath.set(
      isRunning
        ? withRepeat(withSequence(ALWAYS, leg(1), leg(0)), -1, false, undefined, ALWAYS)
        : tween(0, settleMs, Easing.inOut(Easing.quad)),
    );
  }, [isRunning, legMs, settleMs, breath]);
  return useDerivedValue(() => Math.round(breath.get() * STEPS) / STEPS);
}
