import { ReduceMotion, type WithTimingConfig, withTiming } from 'react-native-reanimated';

/** A face's motion tells the time, so the system's reduced motion leaves it alone. */
export const tween = (to: number, duration: number, easing: WithTimingConfig['easing']) =>
  withTiming(to, { duration, easing, reduceMotion: ReduceMotion.Never });

/** A jump too small to be seen, like a second of an hour, which needs no animation. */
export const UNSEEN = 0.0003;
