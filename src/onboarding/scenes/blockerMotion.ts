import type { ViewStyle } from 'react-native';
import { type CSSStyle, interpolate } from 'react-native-reanimated';
import { useLoop, useReduceMotion } from '@/ui';

const LAP_MS = 7000;
const DRIFT_MS = 2800;
/** Between two keyframes; the noise begins and ends on one. */
const KEYFRAME_MS = 140;

/** The noise at a moment of the lap: 1 in full, 0 in calm. */
function chaosAt(lap: number): number {
  const raw = interpolate(lap, [0, 0.26, 0.48, 0.86, 1], [1, 1, 0, 0, 1]);
  return raw * raw * (3 - 2 * raw);
}

/** Both loops go from 0 to 1: the lap from noise to calm and back, the drift once to and fro. */
function momentAt(lap: number, drift: number) {
  const chaos = chaosAt(lap);
  const float = (offset: number) => Math.sin(2 * Math.PI * drift + offset);
  return { lap, chaos, calm: 1 - chaos, float };
}

type Pose = (moment: ReturnType<typeof momentAt>) => Pick<ViewStyle, 'opacity' | 'transform'>;

/** A pose as keyframes, so that no script runs while it moves. */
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

/** Turns poses into styles that move without end; with less motion, they stay as they are in the calm. */
export function useBlockerMotion() {
  const still = useReduceMotion();
  const loop = useLoop();
  const over =
    (duration: number) =>
    (pose: Pose): CSSStyle<ViewStyle> =>
      still ? pose(momentAt(0.6, 0)) : { ...played(duration, pose), ...loop };
  return {
    lapping: over(LAP_MS),
    /** For a pose that floats: after two laps the drift is back at its start too. */
    drifting: over(2 * LAP_MS),
  };
}
