import type { ViewStyle } from 'react-native';
import { type CSSStyle, interpolate } from 'react-native-reanimated';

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

/** A pose as a loop of keyframes, so that no script runs while it moves; if still, as it is in the calm. */
function played(duration: number, pose: Pose, still: boolean): CSSStyle<ViewStyle> {
  if (still) return pose(momentAt(0.6, 0));
  const steps = duration / KEYFRAME_MS;
  const keyframes = Array.from({ length: steps + 1 }, (_, step) => {
    const ms = step * KEYFRAME_MS;
    return [`${(100 * step) / steps}%`, pose(momentAt((ms % LAP_MS) / LAP_MS, ms / DRIFT_MS))];
  });
  return {
    animationName: Object.fromEntries(keyframes),
    animationDuration: duration,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  };
}

export const lapping = (still: boolean, pose: Pose) => played(LAP_MS, pose, still);

/** For a pose that floats: after two laps the drift is back at its start too. */
export const drifting = (still: boolean, pose: Pose) => played(2 * LAP_MS, pose, still);
