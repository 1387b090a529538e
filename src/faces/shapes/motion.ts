import { ReduceMotion, type WithTimingConfig, withTiming } from 'react-native-reanimated';

/** A face's movement shows the time, so it ignores the system's reduced motion. */
export const tween = (to: number, duration: number, easing: WithTimingConfig['easing']) =>
  withTiming(to, { duration, easing, reduceMotion: ReduceMotion.Never });

/** A change of the progress that is too small to be seen, like a second of an hour. It needs no animation. */
export const UNSEEN = 0.0003;
