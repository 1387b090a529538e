import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { font } from '@/core/tokens';
import { EASE_OUT_CUBIC } from '@/ui';
import { disc, layout } from '../shapes/layout';
import { range } from '../shapes/polar';
import { Dots } from './ClockColon';
import { ClockText } from './ClockText';
import type { ClockFaceProps } from './clock';
import { DigitRow } from './rows';

const ASPECT = 1.42;
/** The digits on a drum, twice, so that it can roll either way. */
const DRUM_DIGITS = range(0, 20).map((place) => place % 10);
const ROLL = { transitionProperty: 'transform', transitionTimingFunction: EASE_OUT_CUBIC } as const;
/** After this time a roll is over, even if it started late. */
const REST_MS = 500;
const SHADING = {
  colors: ['rgba(0,0,0,0.34)', 'rgba(0,0,0,0)', 'rgba(0,0,0,0)', 'rgba(0,0,0,0.34)'],
  locations: [0, 0.28, 0.72, 1],
} as const;

/** Each digit on a drum that rolls the shorter way to the next one. */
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

const Cells = ({ height, ink }: Omit<CellProps, 'digit'>) =>
  DRUM_DIGITS.map((digit, place) => <Cell key={place} digit={digit} height={height} ink={ink} />);

/** Returns the place in `DRUM_DIGITS` where the digit has room for half a turn either way. */
const middlePlace = (digit: number) => 5 + ((digit + 5) % 10);

function Strip({ digit, height, ink }: CellProps) {
  const [{ place, step, rolls }, setDrum] = useState({ place: middlePlace(digit), step: 0, rolls: false });
  const last = place % 10;
  if (digit !== last) {
    const shortest = ((digit - last + 14) % 10) - 4;
    // Half a turn, as from 0 to 5, is equally long both ways: the drum keeps its last direction.
    const next = shortest === 5 && step < 0 ? -5 : shortest;
    setDrum({ place: middlePlace(last) + next, step: next, rolls: true });
  }
  useEffect(() => {
    if (place === middlePlace(place)) return;
    const timer = setTimeout(() => setDrum({ place: middlePlace(place), step, rolls: false }), REST_MS);
    return () => clearTimeout(timer);
  }, [place, step]);
  return (
    <Animated.View
      style={[ROLL, { transform: [{ translateY: -place * height }], transitionDuration: rolls ? 340 : 0 }]}
    >
      <Cells height={height} ink={ink} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ drum: { borderWidth: 1 } });
