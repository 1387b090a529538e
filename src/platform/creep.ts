import { cancelAnimation, Easing, ReduceMotion, type SharedValue, withTiming } from 'react-native-reanimated';

export interface Creep {
  to: number;
  duration: number;
  /** The largest change that can't be seen. */
  grain: number;
}

/** Moves a value slowly and evenly, with reduced motion too. Returns what stops it. */
export function creep(value: SharedValue<number>, { to, duration }: Creep): () => void {
  value.set(withTiming(to, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }));
  return () => cancelAnimation(value);
}
