import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import type { Point } from './geometry';

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface DrawnProps {
  d: string;
  color: string;
  /** From 0 to 1. */
  progress: SharedValue<number>;
}

/** A line that is drawn gradually, from its first point on. `reach` must be at least its length. */
export function DrawnLine(props: DrawnProps & { width?: number; reach?: number }) {
  const { d, color, progress, width = 1.5, reach = 1000 } = props;
  const dash = useAnimatedProps(() => ({ strokeDashoffset: reach * (1 - progress.get()) }));
  return (
    <AnimatedPath
      d={d}
      fill="none"
      stroke={color}
      strokeWidth={width}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeDasharray={[reach, reach]}
      animatedProps={dash}
    />
  );
}

export function DashedLine({ d, color, progress }: DrawnProps) {
  const fade = useAnimatedProps(() => ({ opacity: progress.get() }));
  return (
    <AnimatedPath
      d={d}
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeDasharray={[5, 4]}
      animatedProps={fade}
    />
  );
}

/** The area under a line, which fades in. `top` and `bottom` are its opacity at its upper and lower edge. */
export function FadedArea({ d, color, progress, top, bottom }: DrawnProps & { top: number; bottom: number }) {
  // In a browser, all SVGs of a page share their ids, so each area needs its own.
  const id = `area${useId().replace(/\W/g, '')}`;
  const fade = useAnimatedProps(() => ({ opacity: progress.get() }));
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity={top} />
          <Stop offset="1" stopColor={color} stopOpacity={bottom} />
        </LinearGradient>
      </Defs>
      <AnimatedPath d={d} fill={`url(#${id})`} animatedProps={fade} />
    </>
  );
}

interface PointDotProps extends Omit<DrawnProps, 'd'> {
  point: Point;
  /** The dots of a line appear one after another, in this order. */
  index: number;
  ring: string;
}

const DOT = 8.5;

/** A dot on a line. It is a view in front of the SVG, which would cut off dots at its edges. */
export function PointDot({ point, index, color, ring, progress }: PointDotProps) {
  const start = Math.min(0.1 * index, 0.8);
  const pop = useAnimatedStyle(() => {
    const grown = clamp((progress.get() - start) / 0.2, 0, 1);
    return { opacity: grown, transform: [{ scale: grown }] };
  });
  const place = { left: point.x - DOT / 2, top: point.y - DOT / 2 };
  return <Animated.View style={[styles.dot, place, { backgroundColor: color, borderColor: ring }, pop]} />;
}

const styles = StyleSheet.create({
  dot: { position: 'absolute', width: DOT, height: DOT, borderRadius: DOT / 2, borderWidth: 1.5 },
});
