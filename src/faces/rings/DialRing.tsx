/*
 * Shows the progress as a single hand that turns over a plate with ticks. `DialRing` feeds the
 * progress through `useRingProgress` to `Dial`, where only the hand's `Pivot` depends on it; the
 * plate depends on size and colour alone. The time is small and set above the middle, which
 * belongs to the hand's hub.
 */
import { View } from 'react-native';
import Svg from 'react-native-svg';
import { DialPlate } from '../shapes/DialPlate';
import { disc, layout, square } from '../shapes/layout';
import { Hand, Pivot } from '../shapes/Pivot';
import { RingLabels, RingOverlay } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { type DrawingProps, type RingProps, ringCanvas, ringGeometry, statusColor } from './ring';
import { useRingProgress } from './useRingProgress';

/** The smallest dial that has room for the minor ticks. */
const DENSE = 200;

/** The progress as the hand of a dial. */
export function DialRing(props: RingProps) {
  const { progress, size, strokeWidth, displayTime, statusText, accent, colors } = props;
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const shown = useRingProgress(progress);
  // `Dial` comes first, so the hand passes beneath the time. The shift is a transform and so
  // doesn't move anything else; at a size of 200 it is 26 upwards.
  return (
    <View style={[layout.centred, square(size)]}>
      <Dial size={size} strokeWidth={strokeWidth} accent={accent} shown={shown} />
      <View style={{ transform: [{ translateY: -0.13 * size }] }}>
        <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD, 0.52)} color={colors.text} />
      </View>
      <RingOverlay size={size}>
        <RingLabels size={size} scale={scale} text={statusText} color={statusColor(props)} />
      </RingOverlay>
    </View>
  );
}

function Dial({ size, strokeWidth, accent, shown }: DrawingProps) {
  const { radius } = ringGeometry(size, strokeWidth);
  const { svgSize, cx } = ringCanvas(size);
  // For a radius of 100, the hand ends at 82 and the major ticks begin at 86, so they never touch.
  // The hub is drawn last to cover the point where the hand turns.
  return (
    <>
      <Svg aria-hidden width={svgSize} height={svgSize} style={layout.layer}>
        <DialPlate
          centre={cx}
          radius={radius}
          accent={accent}
          rim={{ alpha: 0.16, width: Math.max(1, 0.14 * strokeWidth) }}
          outer={0.97}
          major={{ count: 12, inner: 0.86, width: 0.34 * strokeWidth }}
          minor={
            size >= DENSE ? { count: 60, inner: 0.92, width: 0.16 * strokeWidth, alpha: 0.3 } : undefined
          }
        />
      </Svg>
      <Pivot progress={shown}>
        <Hand length={0.82 * radius} tail={0.12 * radius} width={0.26 * strokeWidth} color={accent} />
      </Pivot>
      <View style={[layout.layer, disc(0.84 * strokeWidth, accent)]} />
    </>
  );
}
