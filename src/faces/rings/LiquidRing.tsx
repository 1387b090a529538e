/*
 * Shows the progress as liquid rising in a round glass, with the time and the percentage on top.
 * One animated height, `level`, drives both the liquid and a clipped second copy of the texts, so
 * the colour of the letters changes exactly at the surface. The glass itself clips everything to a
 * circle.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { contrast, contrastOn, flattenOn, withAlpha } from '@/core/color';
import { clamp } from '@/core/numbers';
import { circleOf } from '../shapes/Arc';
import { disc, layout, square } from '../shapes/layout';
import { RingIcon, RingLabels, RingOverlay } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { type RingProps, ringCanvas, ringGeometry } from './ring';
import { useRingProgress } from './useRingProgress';
import { Waves } from './Waves';

/** A glass that fills up. Its texts are drawn twice, to have another colour where the liquid covers them. */
export function LiquidRing(props: RingProps) {
  const { progress, size, strokeWidth, isRunning, displayTime, accent, colors } = props;
  const { radius, innerD } = ringGeometry(size, strokeWidth);
  const { svgSize, cx } = ringCanvas(size);
  const shown = useRingProgress(progress);
  const level = useAnimatedStyle(() => ({ height: innerD * shown.get() }));
  // Fades the waves in over the first 4% of the progress, so that an empty glass shows none. At 2%
  // they are half visible.
  const crest = useAnimatedStyle(() => ({ opacity: Math.min(1, 25 * shown.get()) }));
  // `accent` may be a subject's colour, on which the theme's `onAccent` may be unreadable.
  const reads = contrast(flattenOn(withAlpha(colors.onAccent, 0.75), accent), accent) >= 3;
  // The check uses the label's 75% ink, the weaker of the two on the liquid. If that has a
  // contrast of 3, the time in full ink has too.
  const wetInk = reads ? colors.onAccent : contrastOn(accent);
  // The percentage comes from `progress` itself, not from `shown`. It is clamped, so 1.02 still
  // reads 100%.
  const texts = { size, strokeWidth, displayTime, percent: Math.round(100 * clamp(progress, 0, 1)) };
  // The order matters: the liquid lies under the dry texts, and the wet copy comes last to cover
  // their submerged part. That copy is hidden from screen readers, which would otherwise find the
  // time twice.
  return (
    <View style={[layout.centred, square(size)]}>
      <Svg aria-hidden width={svgSize} height={svgSize} style={layout.layer}>
        <Circle
          {...circleOf(cx, radius)}
          stroke={withAlpha(accent, 0.32)}
          strokeWidth={Math.max(1.5, 0.28 * strokeWidth)}
        />
      </Svg>
      <View style={[layout.clipped, disc(innerD)]}>
        <Animated.View style={[styles.fromBottom, { backgroundColor: accent }, level]}>
          <Animated.View style={crest}>
            <Waves width={innerD} color={accent} isRunning={isRunning} />
          </Animated.View>
        </Animated.View>
        <Texts {...texts} timeColor={colors.text} labelColor={colors.textSecondary} />
        <Animated.View aria-hidden style={[styles.fromBottom, layout.clipped, level]}>
          <Texts {...texts} timeColor={wetInk} labelColor={withAlpha(wetInk, 0.75)} />
        </Animated.View>
      </View>
    </View>
  );
}

interface TextsProps extends Pick<RingProps, 'size' | 'strokeWidth' | 'displayTime'> {
  percent: number;
  timeColor: string;
  labelColor: string;
}

/** Positioned from the bottom of the glass, so that both copies are in the same place at any level. */
function Texts({ size, strokeWidth, displayTime, percent, timeColor, labelColor }: TextsProps) {
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const label = { size, scale, color: labelColor };
  // The height is the whole glass even in the clipped copy. In a glass of 200 at 30%, the clip is
  // 60 high and shows the lowest 60 of these 200.
  return (
    <View style={[styles.fromBottom, layout.centred, { height: innerD }]}>
      <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD, 0.7)} color={timeColor} />
      <RingOverlay aria-hidden size={size}>
        <RingIcon {...label} name="water" />
        <RingLabels {...label} text={`${percent}%`} />
      </RingOverlay>
    </View>
  );
}

/**
 * Fixed at the bottom, so a growing height moves the upper edge up.
 */
const styles = StyleSheet.create({ fromBottom: { position: 'absolute', bottom: 0, width: '100%' } });
