/*
 * Draws the progress as a bright tube with a halo and a white bead, around a dark disc that holds
 * the clock, an icon and one label. NeonRing picks the colours and passes one progress value down
 * to Tube, where it drives both the arc and the bead, so the two move together. The texts use the
 * dark canvas's own ink instead of the theme's colours, because the disc stays dark in a light
 * theme too.
 */
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { ensureContrast, lighten, withAlpha } from '@/core/color';
import { Arc, circleOf } from '../shapes/Arc';
import { DARK_CANVAS, DARK_CANVAS_INK, WHITE } from '../shapes/colors';
import { layout, square } from '../shapes/layout';
import { Bead, Pivot } from '../shapes/Pivot';
import { RingIcon, RingLabels, RingOverlay } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { type DrawingProps, type RingProps, ringCanvas, ringGeometry } from './ring';
import { useRingProgress } from './useRingProgress';

/**
 * Has a name because two places must agree on it: the last stroke of the glow, and the room that
 * Tube leaves for it.
 */
const WIDEST_GLOW = 14;
/** Strokes that add up to the glow: how much wider each is than the ring, and its opacity. */
const GLOW = [
  [2, 0.1],
  [5, 0.085],
  [9, 0.07],
  [WIDEST_GLOW, 0.05],
] as const;

/** A glowing tube around a disc that is dark in every theme. */
export function NeonRing(props: RingProps) {
  const { progress, size, strokeWidth, isRunning, displayTime, statusText, subStatusText, accent } = props;
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const shown = useRingProgress(progress);
  // The accent is checked against the disc, not against the theme's background, since the icon and
  // the label lie on the disc.
  const color = isRunning ? ensureContrast(accent, DARK_CANVAS, 3) : withAlpha(DARK_CANVAS_INK, 0.62);
  const label = { size, scale, color };
  return (
    <View style={[layout.centred, square(size)]}>
      <Tube size={size} strokeWidth={strokeWidth} accent={accent} shown={shown} />
      <RingTime
        displayTime={displayTime}
        fontSize={ringTimeSize(innerD, 0.7)}
        color={DARK_CANVAS_INK}
        glowColor={accent}
      />
      <RingOverlay size={size}>
        <RingIcon {...label} name="lightning-bolt" />
        <RingLabels {...label} text={subStatusText ?? statusText} />
      </RingOverlay>
    </View>
  );
}

function Tube({ size, strokeWidth, accent, shown }: DrawingProps) {
  const { radius, scale } = ringGeometry(size, strokeWidth);
  // A stroke grows equally to both sides of its circle, so only half of the extra width reaches
  // outwards: at a scale of 1, the widest stroke is 14 wider and needs 7 more on each side.
  // Without this room, the canvas could cut the halo off.
  const { svgSize, cx } = ringCanvas(size, (WIDEST_GLOW * scale) / 2);
  const circle = circleOf(cx, radius);
  return (
    <>
      <Svg aria-hidden width={svgSize} height={svgSize} style={layout.layer}>
        <Circle {...circle} fill={DARK_CANVAS} stroke={withAlpha(accent, 0.14)} strokeWidth={strokeWidth} />
        <Arc progress={shown} circle={circle}>
          {GLOW.map(([extra, opacity]) => (
            <Circle
              key={extra}
              {...circle}
              stroke={lighten(accent, 0.3)}
              strokeWidth={strokeWidth + extra * scale}
              strokeOpacity={opacity}
            />
          ))}
          <Circle {...circle} stroke={accent} strokeWidth={strokeWidth} />
          <Circle {...circle} stroke={WHITE} strokeWidth={0.32 * strokeWidth} strokeOpacity={0.55} />
        </Arc>
      </Svg>
      <Pivot progress={shown}>
        <Bead distance={radius} radius={0.62 * strokeWidth} color={WHITE} />
      </Pivot>
    </>
  );
}
