import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { font } from '@/core/tokens';
import { disc, layout } from '../shapes/layout';
import { ALWAYS } from '../shapes/motion';
import { range } from '../shapes/polar';
import { Dots } from './ClockColon';
import { ClockText } from './ClockText';
import type { ClockFaceProps } from './clock';
import { DigitRow } from './rows';

const ASPECT = 1.42;
/** Twice round, so that any roll can go forwards. */
const DRUM_DIGITS = range(0, 20).map((place) => place % 10);
const ROLL = { duration: 340, easing: Easing.out(Easing.cubic), reduceMotion: ALWAYS };
const SHADING = {
  colors: ['rgba(0,0,0,0.34)', 'rgba(0,0,0,0)', 'rgba(0,0,0,0)', 'rgba(0,0,0,0.34)'],
  locations: [0, 0.28, 0.72, 1],
} as const;

/** Each digit on a drum that only ever rolls forwards. */
export function OdometerClock({ time, accent, colors, longEdge, shortEdge, still }: ClockFaceProps) {
  const width = Math.max(30, Math.min(0.1 * longEdge, Math.min(0.52 * shortEdge, 250) / ASPECT));
  const gap = 0.3 * width;
  return (
    <DigitRow
      time={time}
      gap={gap}
      cellGap={0.68 * gap}
      colon={<Dots dot={disc(0.62 * gap, accent)} gap={0.22 * ASPECT * width} />}
      cell={(digit) => <Drum digit={digit} width={width} accent={accent} ink={colors.text} still={still} />}
    />
  );
}

interface CellProps {
  digit: number;
  height: number;
  ink: string;
}

interface DrumProps extends Omit<CellProps, 'height'> {
  width: number;
  accent: string;
  still?: boolean;
}

function Drum({ digit, width, accent, ink, still }: DrumProps) {
  const height = ASPECT * width;
  const Digits = still ? Cell : Strip;
  const frame = {
    width,
    height,
    borderRadius: 0.18 * width,
    backgroundColor: withAlpha(accent, 0.14),
    borderColor: withAlpha(accent, 0.3),
  };
  return (
    <View style={[layout.clipped, styles.drum, frame]}>
      <Digits digit={digit} height={height} ink={ink} />
      <LinearGradient {...SHADING} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const Cell = ({ digit, height, ink }: CellProps) => (
  <View style={[layout.centred, { height }]}>
    <ClockText family={font.bold} size={0.62 * height} leading={1.14} color={ink}>
      {digit}
    </ClockText>
  </View>
);

function Strip({ digit, height, ink }: CellProps) {
  const position = useSharedValue(digit);
  const last = useRef(digit);
  useEffect(() => {
    if (digit === last.current) return;
    const target = digit > last.current ? digit : digit + 10;
    last.current = digit;
    position.set(
      withTiming(target, ROLL, (finished) => {
        // Back to the same digit in the strip's first half.
        if (finished && target !== digit) position.set(digit);
      }),
    );
  }, [digit, position]);
  const roll = useAnimatedStyle(() => ({ transform: [{ translateY: -position.get() * height }] }));
  return (
    <Animated.View style={roll}>
      {DRUM_DIGITS.map((value, place) => (
        <Cell key={place} digit={value} height={height} ink={ink} />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ drum: { borderWidth: 1 } });
