/*
 * Shows the progress as a circle of separate bars around the time. `BarsRing` rounds the progress
 * to a number of lit bars, and `Bars` joins the lit and the unlit ones into one path each. The
 * drawing thus changes in steps, not continuously.
 */
import { View } from 'react-native';
import Svg from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { Spokes } from '../shapes/DialPlate';
import { layout, square } from '../shapes/layout';
import { range, spoke } from '../shapes/polar';
import { RingLabels, RingOverlay } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { type RingProps, ringCanvas, ringGeometry, statusColor } from './ring';

const BARS = 48;
const UNLIT_LENGTH = 0.34;

/** Bars that light up one by one. The lit ones get longer towards the latest. */
export function BarsRing(props: RingProps) {
  // Rounding lights the first bar at 1/96 of the progress and the last at 95/96, shortly before
  // the end.
  const { progress, size, strokeWidth, displayTime, statusText, accent, colors } = props;
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  return (
    <View style={[layout.centred, square(size)]}>
      <Bars lit={Math.round(progress * BARS)} size={size} strokeWidth={strokeWidth} color={accent} />
      <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD, 0.66)} color={colors.text} />
      <RingOverlay size={size}>
        <RingLabels size={size} scale={scale} text={statusText} color={statusColor(props)} margin={40} />
      </RingOverlay>
    </View>
  );
}

interface BarsProps {
  lit: number;
  size: number;
  strokeWidth: number;
  color: string;
}

function Bars({ lit, size, strokeWidth, color }: BarsProps) {
  const { radius } = ringGeometry(size, strokeWidth);
  const { svgSize, cx } = ringCanvas(size);
  const width = Math.max(1.5, 0.42 * strokeWidth);
  // A length of 1 reaches the full radius, and `UNLIT_LENGTH` 0.88 of it. Bars are 7.5 degrees
  // apart.
  const bar = (place: number, length: number) =>
    spoke(cx, (360 * place) / BARS, 0.82 * radius, (0.82 + 0.18 * length) * radius);
  // With 24 lit, lengths run from 0.5 at place 0 to 1 at place 23. A single bar is handled apart,
  // as `lit - 1` would divide zero by zero.
  const litBars = range(0, lit).map((place) => bar(place, lit > 1 ? 0.5 + (0.5 * place) / (lit - 1) : 1));
  const unlitBars = range(lit, BARS).map((place) => bar(place, UNLIT_LENGTH));
  return (
    <Svg aria-hidden width={svgSize} height={svgSize} style={layout.layer}>
      <Spokes path={unlitBars.join('')} color={withAlpha(color, 0.14)} width={width} />
      <Spokes path={litBars.join('')} color={color} width={width} />
    </Svg>
  );
}
