import type { ReactNode } from 'react';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { G } from 'react-native-svg';

const AnimatedGroup = Animated.createAnimatedComponent(G);

/** Finer steps of an arc's end can't be seen, and each one repaints the canvas. */
const DASH_STEPS = 10;

/** A circle without a fill, in the middle of a square canvas. */
export const circleOf = (centre: number, radius: number) =>
  ({ cx: centre, cy: centre, r: radius, fill: 'none' }) as const;

interface ArcProps {
  progress: SharedValue<number>;
  circle: ReturnType<typeof circleOf>;
  /** Strokes of that circle. */
  children: ReactNode;
}

/** Shows its circles clockwise from 12 o'clock as far as the progress goes, and nothing of them for none. */
export function Arc({ progress, circle: { cx, cy, r }, children }: ArcProps) {
  const circumference = 2 * Math.PI * r;
  const dash = useAnimatedProps(() => {
    const length = Math.round(circumference * progress.get() * DASH_STEPS) / DASH_STEPS;
    return { strokeDashoffset: length > 0 ? circumference - length : 1.5 * circumference };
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
