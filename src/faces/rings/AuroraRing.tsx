/*
 * Draws the progress as a gradient arc with a pulsing glow around the time. `AuroraRing` turns the
 * progress into the value `shown`, which `Shimmer` passes to the arc, and lays the time and labels
 * over the drawing. The glow is animated by a transition between two states, apart from the
 * progress, so neither disturbs the other.
 */
import { StyleSheet, Text, View } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import Svg, { Circle, type CircleProps, Defs, LinearGradient, Stop } from 'react-native-svg';
import { lighten, withAlpha } from '@/core/color';
import { radius as corner, font, typeface } from '@/core/tokens';
import { Arc, circleOf } from '../shapes/Arc';
import { disc, layout, square } from '../shapes/layout';
import { usePaint } from '../shapes/usePaint';
import { RingLabels, RingOverlay, RingTopSlot } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { type DrawingProps, type RingProps, ringCanvas, ringGeometry, statusColor } from './ring';
import { useBreath } from './useBreath';
import { useRingProgress } from './useRingProgress';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** The gradient's stops: the offset of each, and how much lighter than the accent it is. */
const SHADES = [
  [0, 0.28],
  [0.28, 0],
  [0.52, 0.34],
  [0.76, 0],
  [1, 0.22],
] as const;

/** A shimmering arc in a breathing glow, with the subject as a chip. */
export function AuroraRing(props: RingProps) {
  const { progress, size, strokeWidth, isRunning, displayTime, statusText, subStatusText, subject } = props;
  const { accent, colors } = props;
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const shown = useRingProgress(progress);
  // The labels share this. `subStatusText` comes first, and `statusText` is shown only if there is
  // neither a `subStatusText` nor a subject. With just a subject, the chip stands alone.
  const label = { size, scale, color: colors.textSecondary };
  return (
    <View style={[layout.centred, square(size)]}>
      <Shimmer
        size={size}
        strokeWidth={strokeWidth}
        accent={accent}
        shown={shown}
        isRunning={isRunning}
        track={colors.border}
      />
      <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD, 0.7)} color={colors.text} />
      <RingOverlay size={size}>
        {subject ? (
          <SubjectChip subject={subject} size={size} scale={scale} color={accent} ink={statusColor(props)} />
        ) : null}
        {subStatusText ? (
          <RingLabels {...label} text={subStatusText} uppercase={false} family={font.medium} />
        ) : (
          !subject && <RingLabels {...label} text={statusText} />
        )}
      </RingOverlay>
    </View>
  );
}

function Shimmer({
  size,
  strokeWidth,
  accent,
  shown,
  isRunning,
  track,
}: DrawingProps & { isRunning: boolean; track: string }) {
  // The gradient is defined under `gradient.id` and used through `gradient.paint`, so both must
  // come from the same call.
  const gradient = usePaint();
  const { isIn, transition } = useBreath(isRunning, 2600, 400);
  const { radius } = ringGeometry(size, strokeWidth);
  // With room for the glow at its widest.
  const { svgSize, cx } = ringCanvas(size, 0.75 * strokeWidth);
  const circle = circleOf(cx, radius);
  // At a stroke width of 12, the glow swells from 22.8 to 30. It then reaches 15 to each side of
  // the circle's line, where the track reaches 6. The difference of 9 is the 0.75 stroke widths
  // given to `ringCanvas`; a wider glow needs more there, or its edge may be cut off.
  const glow: CSSStyle<CircleProps> = {
    ...transition,
    transitionProperty: ['strokeWidth', 'strokeOpacity'],
    strokeWidth: strokeWidth * (isIn ? 2.5 : 1.9),
    strokeOpacity: isIn ? 0.2 : 0.1,
  };
  // Later shapes cover earlier ones: the track lies at the bottom, then the glow, then the
  // gradient. The glow and the gradient are both inside `Arc` and use its circle, so they end at
  // the same place.
  return (
    <Svg aria-hidden width={svgSize} height={svgSize} style={layout.layer}>
      <Defs>
        <LinearGradient id={gradient.id} x1="0%" y1="0%" x2="100%" y2="100%">
          {SHADES.map(([offset, fraction]) => (
            <Stop key={offset} offset={offset} stopColor={lighten(accent, fraction)} />
          ))}
        </LinearGradient>
      </Defs>
      <Circle {...circle} stroke={track} strokeWidth={strokeWidth} />
      <Arc progress={shown} circle={circle}>
        <AnimatedCircle {...circle} stroke={lighten(accent, 0.3)} animatedProps={glow} />
        <Circle {...circle} stroke={gradient.paint} strokeWidth={strokeWidth} />
      </Arc>
    </Svg>
  );
}

interface SubjectChipProps {
  subject: string;
  size: number;
  scale: number;
  color: string;
  /**
   * Colours the name only; the dot, the border and the background take `color`.
   */
  ink: string;
}

function SubjectChip({ subject, size, scale, color, ink }: SubjectChipProps) {
  const chip = {
    maxWidth: 0.6 * size,
    backgroundColor: withAlpha(color, 0.14),
    borderColor: withAlpha(color, 0.3),
  };
  // The box and the font have lower limits for small rings: at a scale of 0.7 they are 20 and 9,
  // not 18.2 and 7.7. Font scaling is off, as the box doesn't grow with the system's font size.
  return (
    <RingTopSlot size={size} box={Math.max(20, 26 * scale)}>
      <View style={[layout.row, styles.chip, chip]}>
        <View style={disc(6, color)} />
        <Text
          numberOfLines={1}
          allowFontScaling={false}
          style={[styles.subject, { color: ink, fontSize: Math.max(9, 11 * scale) }]}
        >
          {subject}
        </Text>
      </View>
    </RingTopSlot>
  );
}

/**
 * React Native's texts don't shrink by default. Without `flexShrink`, a long subject would run out
 * of the chip instead of being cut short with an ellipsis.
 */
const styles = StyleSheet.create({
  chip: { gap: 6, paddingHorizontal: 10, paddingVertical: 4, borderRadius: corner.pill, borderWidth: 1 },
  subject: { flexShrink: 1, ...typeface(font.semibold) },
});
