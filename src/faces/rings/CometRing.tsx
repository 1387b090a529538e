/*
 * Draws the progress as a comet that circles the time. `CometRing` remembers the last progress to
 * tell which way the comet goes, and passes that direction down to `Tail`. Head and tail sit in
 * one `Pivot` driven by the progress, so the tail only needs angles relative to the head.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { circleOf } from '../shapes/Arc';
import { WHITE } from '../shapes/colors';
import { layout, square } from '../shapes/layout';
import { Bead, Pivot, pivot } from '../shapes/Pivot';
import { range } from '../shapes/polar';
import { RingLabels, RingOverlay } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { type DrawingProps, type RingProps, ringCanvas, ringGeometry, statusColor, travelled } from './ring';
import { useRingProgress } from './useRingProgress';

const TAIL_DOTS = 12;
/** The tail's length, as a part of a turn. */
const TAIL_SPAN = 0.13;
const SWING = {
  transitionProperty: 'transform',
  transitionDuration: 520,
  // Quadratic ease-in-out.
  transitionTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
} as const;

/** A comet on a faint track. Its tail trails behind its head, whichever way the comet goes. */
export function CometRing(props: RingProps) {
  const { progress, size, strokeWidth, displayTime, statusText, accent, colors } = props;
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const shown = useRingProgress(progress);
  // Until the progress first changes, the comet counts as going clockwise.
  const [last, setLast] = useState({ progress, direction: 1 });
  // Setting state while rendering makes React render again at once, before the children see the
  // old direction. The condition stops the loop, so `travelled` must return the new progress along
  // with the direction.
  if (last.progress !== progress) setLast(travelled(last, progress));
  return (
    <View style={[layout.centred, square(size)]}>
      <Comet size={size} strokeWidth={strokeWidth} accent={accent} shown={shown} direction={last.direction} />
      <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD, 0.7)} color={colors.text} />
      <RingOverlay size={size}>
        <RingLabels size={size} scale={scale} text={statusText} color={statusColor(props)} />
      </RingOverlay>
    </View>
  );
}

function Comet({ size, strokeWidth, accent, shown, direction }: DrawingProps & { direction: number }) {
  const { radius } = ringGeometry(size, strokeWidth);
  const { svgSize, cx } = ringCanvas(size);
  const head = 0.78 * strokeWidth;
  // The order is the stacking: the head covers the tail's near end, and the white core lies on the
  // head. All use the track's radius as their distance, which keeps them on its line.
  return (
    <>
      <Svg aria-hidden width={svgSize} height={svgSize} style={layout.layer}>
        <Circle
          {...circleOf(cx, radius)}
          stroke={withAlpha(accent, 0.12)}
          strokeWidth={Math.max(1, 0.3 * strokeWidth)}
        />
      </Svg>
      <Pivot progress={shown}>
        <Tail direction={direction} distance={radius} head={head} color={accent} />
        <Bead distance={radius} radius={head} color={accent} />
        <Bead distance={radius} radius={0.42 * head} color={WHITE} opacity={0.85} />
      </Pivot>
    </>
  );
}

interface TailProps {
  direction: number;
  distance: number;
  /** The head's radius. */
  head: number;
  color: string;
}

/** Draws the tail's dots, from the faded end to the head. */
const Tail = ({ direction, distance, head, color }: TailProps) =>
  range(1, TAIL_DOTS).map((place) => {
    // Runs from 1/12 to 11/12; a strength of 1 would be the head itself. At 6/12, a dot has a
    // quarter of the head's radius and an opacity of 0.33.
    const strength = place / TAIL_DOTS;
    // Going clockwise, the dots lie from -42.9 degrees at place 1 to -3.9 at place 11. A direction
    // of -1 mirrors them to the other side.
    const degrees = -direction * TAIL_SPAN * (1 - strength) * 360;
    // Keys by place keep each dot mounted when the direction flips, so `SWING` can move it across
    // instead of letting it jump.
    return (
      <Animated.View key={place} style={[pivot, SWING, { transform: [{ rotate: `${degrees}deg` }] }]}>
        <Bead
          distance={distance}
          radius={Math.max(0.5, head * strength ** 2)}
          color={color}
          opacity={strength ** 1.6}
        />
      </Animated.View>
    );
  });
