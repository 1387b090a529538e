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
  /** The outline colour of all shapes that don't set their own. */
  ink: string;
  inkWidth: number;
  still?: boolean;
  /** Pauses the animations, while nobody can see the scene. */
  rests?: boolean;
}

const CanvasContext = createContext<Canvas>({ width: 1, height: 1, ink: 'none', inkWidth: 0 });

/** An illustration that consists of `SceneLayer`s, from back to front. Screen readers skip it. */
export const Scene = ({
  style,
  children,
  ...canvas
}: Canvas & { style: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View aria-hidden pointerEvents="none" style={[{ aspectRatio: canvas.width / canvas.height }, style]}>
    <CanvasContext value={canvas}>{children}</CanvasContext>
  </View>
);

/** An eased animation that repeats endlessly, by default every `SCENE_LAP_MS`. Times are in ms. */
export interface SceneMotion {
  animationName: CSSAnimationKeyframes;
  animationDuration?: number;
  animationDelay?: number;
}

interface SceneLayerProps {
  motion?: SceneMotion;
  /** The point of the drawing around which the layer rotates and scales. */
  pivot?: readonly [x: number, y: number];
  children: ReactNode;
}

/** Shapes that move together. Only the view around them is animated, so the shapes aren't drawn again. */
export function SceneLayer({ motion, pivot = [0, 0], children }: SceneLayerProps) {
  const { width, height, ink, inkWidth, still, rests } = use(CanvasContext);
  const loop = useLoop(!rests);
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

const turned = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });

/** Rotates a layer to one side, to the other and back. */
export const sway = (degrees: number): SceneMotion => ({
  animationName: { from: turned(-degrees), '50%': turned(degrees), to: turned(-degrees) },
});

const LOW = { opacity: 0.6, transform: [{ rotate: '-9deg' }, { scaleX: 0.85 }, { scaleY: 0.8 }] };
const HIGH = { opacity: 1, transform: [{ rotate: '7deg' }, { scaleX: 1.15 }, { scaleY: 1.15 }] };
const WISPS = [
  { from: LOW, '50%': HIGH, to: LOW },
  { from: HIGH, '50%': LOW, to: HIGH },
];

interface SteamProps extends Omit<PathProps, 'd' | 'x' | 'y'> {
  /** Where the two wisps leave the cup. */
  x: readonly [number, number];
  y: number;
}

/** The steam of a scene's cup. */
export const Steam = ({ x, y, ...path }: SteamProps) =>
  WISPS.map((animationName, wisp) => (
    <SceneLayer
      key={wisp}
      motion={{ animationName, animationDuration: SCENE_LAP_MS / 2 }}
      pivot={[x[wisp]!, y]}
    >
      <Path {...path} d={`M${x[wisp]} ${y}c-2.3 -3 2.3 -5.5 0 -9`} />
    </SceneLayer>
  ));
