import type { ViewStyle } from 'react-native';
import { type CSSStyle, interpolate } from 'react-native-reanimated';
import { useLoop, useReduceMotion } from '@/ui';

const LAP_MS = 7000;
const DRIFT_MS = 2800;
/** The time between two keyframes. The noise begins and ends exactly at a keyframe. */
const KEYFRAME_MS = 140;

/** Returns how strong the noise is at a moment of the lap, from 0 (calm) to 1. */
function chaosAt(lap: number): number {
  const raw = interpolate(lap, [0, 0.26, 0.48, 0.86, 1], [1, 1, 0, 0, 1]);
  return raw * raw * (3 - 2 * raw);
}

/** `lap` goes from 0 to 1, from noise to calm and back. `drift` counts the sways to and fro. */
function momentAt(lap: number, drift: number) {
  const chaos = chaosAt(lap);
  const float = (offset: number) => Math.sin(2 * Math.PI * drift + offset);
  return { lap, chaos, calm: 1 - chaos, float };
}

type Pose = (moment: ReturnType<typeof momentAt>) => Pick<ViewStyle, 'opacity' | 'transform'>;

/** Turns a pose into keyframes, so that no script runs during the animation. */
function played(duration: number, pose: Pose) {
  const steps = duration / KEYFRAME_MS;
  const keyframes = Array.from({ length: steps + 1 }, (_, step) => {
    const ms = step * KEYFRAME_MS;
    return [`${(100 * step) / steps}%`, pose(momentAt((ms % LAP_MS) / LAP_MS, ms / DRIFT_MS))];
  });
  return {
    animationName: Object.fromEntries(keyframes),
    animationDuration: duration,
    animationTimingFunction: 'linear',
  } satisfies CSSStyle<ViewStyle>;
}

/**
 * Turns poses into styles with an endless animation. If the user wants less motion, they stay in the calm
 * pose.
 */
export function useBlockerMotion() {
  const still = useReduceMotion();
  const loop = useLoop();
  const over =
    (duration: number) =>
    (pose: Pose): CSSStyle<ViewStyle> =>
      still ? pose(momentAt(0.6, 0)) : { ...played(duration, pose), ...loop };
  return {
    lapping: over(LAP_MS),
    /** For poses that use `float`. They repeat after two laps, when the drift is at its start again, too. */
    drifting: over(2 * LAP_MS),
  };
}
