import type { ReactNode } from 'react';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { G } from 'react-native-svg';

const AnimatedGroup = Animated.createAnimatedComponent(G);

/** Steps per pixel of an arc's length. Finer ones can't be seen, and each step repaints the canvas. */
const DASH_STEPS = 10;

/** A circle without a fill, in the middle of a square canvas. */
export const circleOf = (centre: number, radius: number) =>
  ({ cx: centre, cy: centre, r: radius, fill: 'none' }) as const;

interface ArcProps {
  progress: SharedValue<number>;
  circle: ReturnType<typeof circleOf>;
  /** Hides the arc at progress 0, where it is otherwise a dot. */
  vanishes?: boolean;
  /** Copies of `circle`, with the strokes to show. */
  children: ReactNode;
}

/** Shows its circles clockwise from 12 o'clock as far as the progress goes. */
export function Arc({ progress, circle: { cx, cy, r }, vanishes, children }: ArcProps) {
  const circumference = 2 * Math.PI * r;
  const dash = useAnimatedProps(() => {
    const length = Math.round(circumference * progress.get() * DASH_STEPS) / DASH_STEPS;
    if (vanishes && length <= 0) return { strokeDashoffset: 1.5 * circumference };
    // At least one step long, because not every renderer draws the caps of a dash without length.
    return { strokeDashoffset: circumference - Math.max(length, 1 / DASH_STEPS) };
  });
  return (
    <AnimatedGroup
      animatedProps={dash}
      strokeDasharray={[circumference, 2 * circumference]}
      strokeLinecap="round"
      transform={`rotate(-90 ${cx} ${cy})`}
    >
      {children}
    </AnimatedGroup>
  );
}
