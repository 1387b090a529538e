import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { RingLabels, RingOverlay } from './RingLabels';
import { RingTime, ringTimeSize } from './RingTime';
import { lighten, type RingProps, ringGeometry } from './ring';
import { useArcProps, useRingProgress } from './useRingProgress';

const ArcCircle = Animated.createAnimatedComponent(Circle);

/** Room for the glow around the face. */
const MARGIN = 30;

/** Strokes that add up to a soft glow: how much wider each is than the ring, and its opacity. */
const GLOW = [
  [1.5, 0.08],
  [3, 0.08],
  [5, 0.065],
  [7, 0.065],
  [9, 0.065],
  [11.5, 0.065],
  [14, 0.065],
  [16, 0.065],
  [18, 0.065],
] as const;

const BREATH = {
  duration: 1800,
  easing: Easing.inOut(Easing.ease),
  reduceMotion: ReduceMotion.Never,
} as const;
const REST = {
  duration: 300,
  easing: Easing.inOut(Easing.quad),
  reduceMotion: ReduceMotion.Never,
} as const;

/** The opacity of the glow: it breathes while a run goes. */
function useGlow(isRunning: boolean) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    const swing = withSequence(ReduceMotion.Never, withTiming(0.45, BREATH), withTiming(0.75, BREATH));
    opacity.set(
      isRunning
        ? withSequence(
            ReduceMotion.Never,
            withTiming(0.75, BREATH),
            withRepeat(swing, -1, false, undefined, ReduceMotion.Never),
          )
        : withTiming(0, REST),
    );
    return () => cancelAnimation(opacity);
  }, [isRunning, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

/** The default ring: an arc that glows softly while a run goes, with the mascot above the clock. */
export function PulseRing(props: RingProps) {
  const { progress, size, strokeWidth, isRunning, displayTime, statusText, subStatusText } = props;
  const { accent, colors } = props;
  const { radius, circumference, innerD, scale } = ringGeometry(size, strokeWidth);
  const arc = useArcProps(useRingProgress(progress), circumference);
  const glow = useGlow(isRunning);

  const side = size + 2 * MARGIN * scale;
  const centre = side / 2;
  const circle = { cx: centre, cy: centre, r: radius, fill: 'none' } as const;
  const dash = {
    ...circle,
    animatedProps: arc,
    strokeDasharray: [circumference, circumference],
    strokeLinecap: 'round',
    transform: `rotate(-90 ${centre} ${centre})`,
  } as const;
  const glowColor = lighten(accent, 0.35);

  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <Svg width={side} height={side} style={styles.layer}>
        <Circle {...circle} stroke={colors.border} strokeWidth={strokeWidth} />
      </Svg>
      <Animated.View pointerEvents="none" style={[styles.layer, glow]}>
        <Svg width={side} height={side}>
          {GLOW.map(([extra, opacity]) => (
            <ArcCircle
              key={extra}
              {...dash}
              stroke={glowColor}
              strokeWidth={strokeWidth + extra * scale}
              strokeOpacity={opacity}
            />
          ))}
        </Svg>
      </Animated.View>
      <Svg width={side} height={side} style={styles.layer}>
        <Defs>
          <LinearGradient id="pulseGrad" x1="0%" y1="0%" x2="100%" y2="0%">
            <Stop offset="0%" stopColor={accent} stopOpacity={1} />
            <Stop offset="100%" stopColor={accent} stopOpacity={0.8} />
          </LinearGradient>
        </Defs>
        <ArcCircle {...dash} stroke="url(#pulseGrad)" strokeWidth={strokeWidth} />
      </Svg>
      <Animated.View pointerEvents="none" style={[styles.layer, glow]}>
        <Svg width={side} height={side}>
          <ArcCircle {...dash} stroke="#FFFFFF" strokeWidth={0.38 * strokeWidth} strokeOpacity={0.3} />
        </Svg>
      </Animated.View>
      <View style={styles.layer}>
        <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD)} color={colors.text} />
      </View>
      <RingOverlay size={size}>
        <RingLabels
          size={size}
          scale={scale}
          text={statusText}
          color={isRunning ? accent : colors.textSecondary}
          subText={subStatusText}
          subColor={colors.textSecondary}
        />
      </RingOverlay>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute' },
});
