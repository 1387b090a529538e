import Animated from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { rtlSign } from '@/core/direction';
import { type Color, useColor } from '../useColor';
import { useLoop } from './useLoop';
import { useReduceMotion } from './useReduceMotion';

const CURVED_ARROW_W = 24;
export const CURVED_ARROW_H = 30;
/** The distance from the arrow's tip to the end edge of the drawing. */
export const CURVED_ARROW_TIP_INSET = 7;

/** A hand-drawn arrow that curves up and towards the end of the line. */
export function CurvedArrow({ color }: { color: Color }) {
  const stroke = { stroke: useColor(color), strokeWidth: 2, strokeLinecap: 'round', fill: 'none' } as const;
  return (
    <Svg
      aria-hidden
      width={CURVED_ARROW_W}
      height={CURVED_ARROW_H}
      viewBox={`0 0 ${CURVED_ARROW_W} ${CURVED_ARROW_H}`}
      style={{ transform: [{ scaleX: rtlSign() }] }}
    >
      <Path d="M3 28C13 26 18 18 17 5" {...stroke} />
      <Path d="M11.5 9.5L17 3.5L21.5 10" strokeLinejoin="round" {...stroke} />
    </Svg>
  );
}

const BOB = {
  animationName: { to: { transform: [{ translateY: -4 }] } },
  animationDuration: 700,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/** A `CurvedArrow` that moves gently up and down, unless the user wants less motion. */
export const BobbingCurvedArrow = ({ color }: { color: Color }) => (
  <Animated.View aria-hidden style={[useLoop(), !useReduceMotion() && BOB]}>
    <CurvedArrow color={color} />
  </Animated.View>
);
