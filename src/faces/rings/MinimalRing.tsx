/*
 * Draws a ring face as a thin circle, with the clock in the middle and a fixed label below it. The
 * progress passes through useRingProgress once, and the value it returns drives the arc. The
 * circle comes first in the tree, so the clock and the label lie over it.
 */
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { clockFont } from '@/core/tokens';
import { Arc, circleOf } from '../shapes/Arc';
import { layout, square } from '../shapes/layout';
import { RingLabels, RingOverlay } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { type DrawingProps, type RingProps, ringCanvas, ringGeometry } from './ring';
import { useRingProgress } from './useRingProgress';

/** Part of the picture, and so the same in every language. */
const LABEL = 'focus';

/** The progress as a thin line. The colours and the label are the same with and without a run. */
export function MinimalRing({ progress, size, strokeWidth, displayTime, accent, colors }: RingProps) {
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const shown = useRingProgress(progress);
  return (
    <View style={[layout.centred, square(size)]}>
      <Hairline size={size} strokeWidth={strokeWidth} accent={accent} shown={shown} ink={colors.text} />
      <RingTime
        displayTime={displayTime}
        fontSize={ringTimeSize(innerD, 0.82)}
        color={colors.text}
        family={clockFont.hairline}
      />
      <RingOverlay size={size}>
        <RingLabels
          size={size}
          scale={scale}
          text={LABEL}
          color={colors.textSecondary}
          uppercase={false}
          family={clockFont.hairline}
        />
      </RingOverlay>
    </View>
  );
}

/**
 * `ink` is the text colour. The track uses it at a tenth of its strength, so that it stays fainter
 * than the arc in the accent colour.
 */
function Hairline({ size, strokeWidth, accent, shown, ink }: DrawingProps & { ink: string }) {
  const { radius } = ringGeometry(size, strokeWidth);
  const { svgSize, cx } = ringCanvas(size);
  const circle = circleOf(cx, radius);
  // A stroke width of 12 gives a line of 2.16, while 6 would give 1.08 and is raised to 1.5. The
  // track and the arc share this width, so the arc covers the track exactly.
  const line = Math.max(1.5, 0.18 * strokeWidth);
  return (
    <Svg aria-hidden width={svgSize} height={svgSize} style={layout.layer}>
      <Circle {...circle} stroke={withAlpha(ink, 0.1)} strokeWidth={line} />
      <Arc progress={shown} circle={circle}>
        <Circle {...circle} stroke={accent} strokeWidth={line} />
      </Arc>
    </Svg>
  );
}
