import { createContext, type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';
import Svg, { G, Path, type PathProps } from 'react-native-svg';
import { useLoop } from './useLoop';

/** Every motion of a scene repeats after this time. */
export const SCENE_LAP_MS = 6000;

const LAP = {
  animationDuration: SCENE_LAP_MS,
  animationTimingFunction: 'ease-in-out',
} as const;

interface Canvas {
  /** In the units of the drawing. */
  width: number;
  height: number;
  /** The outline of every shape that names none of its own. */
  ink: string;
  inkWidth: number;
  still?: boolean;
}

const CanvasContext = createContext<Canvas>({ width: 1, height: 1, ink: 'none', inkWidth: 0 });

/** An illustration of `SceneLayer`s, back to front; for the eye only. */
export const Scene = ({
  style,
  children,
  ...canvas
}: Canvas & { style: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View aria-hidden pointerEvents="none" style={[{ aspectRatio: canvas.width / canvas.height }, style]}>
    <CanvasContext value={canvas}>{children}</CanvasContext>
  </View>
);

/** An eased loop that lasts one lap unless it says otherwise; times in ms. */
export interface SceneMotion {
  animationName: CSSAnimationKeyframes;
  animationDuration?: number;
  animationDelay?: number;
}

interface SceneLayerProps {
  motion?: SceneMotion;
  /** The point of the drawing about which it turns and grows. */
  pivot?: readonly [x: number, y: number];
  children: ReactNode;
}

/** Shapes that move together. The view moves, so nothing is drawn again. */
export function SceneLayer({ motion, pivot = [0, 0], children }: SceneLayerProps) {
  const { width, height, ink, inkWidth, still } = use(CanvasContext);
  const loop = useLoop();
  const transformOrigin = [`${(100 * pivot[0]) / width}%`, `${(100 * pivot[1]) / height}%`, 0];
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { transformOrigin }, loop, motion && !still && { ...LAP, ...motion }]}
    >
      <Svg aria-hidden width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
        <G fill="none" stroke={ink} strokeWidth={inkWidth} strokeLinecap="round" strokeLinejoin="round">
          {children}
        </G>
      </Svg>
    </Animated.View>
  );
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface MorphPathProps extends Omit<PathProps, 'd'> {
  /** Two outlines with the same commands. */
  from: string;
  to: string;
  /** The moments of the lap, 0 to 1, at which it has the one and the other shape in turn; it ends as `from`. */
  turns: readonly number[];
}

/** A shape of a scene that changes into another and back. */
export function MorphPath({ from, to, turns, ...path }: MorphPathProps) {
  const { still } = use(CanvasContext);
  const loop = useLoop();
  const shapes = turns.map((turn, index) => [`${Math.round(100 * turn)}%`, { d: index % 2 ? to : from }]);
  const animationName = Object.fromEntries([['0%', { d: from }], ...shapes]);
  return (
    <AnimatedPath {...path} d={from} animatedProps={still ? undefined : { ...LAP, ...loop, animationName }} />
  );
}
