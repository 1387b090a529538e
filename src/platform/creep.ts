import { cancelAnimation, Easing, ReduceMotion, type SharedValue, withTiming } from 'react-native-reanimated';

export interface Creep {
  to: number;
  duration: number;
  /** The largest change of the value that can't be seen. */
  grain: number;
}

/** Moves a value slowly and evenly, even with reduced motion. Returns a function that stops it. */
export function creep(value: SharedValue<number>, { to, duration }: Creep): () => void {
  value.set(withTiming(to, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }));
  return () => cancelAnimation(value);
}
