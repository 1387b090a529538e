/*
 * Shows the time twice, as a row of bars and as a row of small digits under a thin rule. Both rows
 * get the same time and gaps, and their cells are equally wide, so each digit stands below its own
 * bar. When a digit changes, its bar glides to the new height unless the face is still.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { font } from '@/core/tokens';
import { EASE_OUT_CUBIC } from '@/ui';
import { layout } from '../shapes/layout';
import { usePaint } from '../shapes/usePaint';
import { ClockText } from './ClockText';
import type { ClockFaceProps } from './clock';
import { PairRow } from './rows';

const GLIDE = {
  transitionProperty: 'height',
  transitionDuration: 280,
  transitionTimingFunction: EASE_OUT_CUBIC,
} as const;

/** Each digit as a level meter. */
export function LevelsClock({ time, accent, colors, longEdge, shortEdge, still }: ClockFaceProps) {
  // On a face of 800 by 400 the limits are 57 and 30, so a bar is 30 wide. Its height is then the
  // smaller of 208 and 255.
  const width = Math.max(10, Math.min((0.8 * longEdge) / 11.2, 0.075 * shortEdge));
  const height = Math.min(0.52 * shortEdge, 8.5 * width);
  const row = { time, gap: 1.4 * width, cellGap: 0.6 * width };
  const rule = {
    width: 11.2 * width,
    height: 1,
    marginTop: 0.34 * width,
    marginBottom: 0.3 * width,
    backgroundColor: withAlpha(colors.text, 0.16),
  };
  return (
    <View style={layout.centred}>
      <PairRow
        {...row}
        cell={(digit) => <Level digit={digit} width={width} height={height} accent={accent} still={still} />}
      />
      <View style={rule} />
      <PairRow {...row} cell={(digit) => <Label digit={digit} width={width} color={colors.text} />} />
    </View>
  );
}

interface LevelProps {
  digit: number;
  width: number;
  height: number;
  accent: string;
  /**
   * Left out, it counts as false, and the bar glides.
   */
  still?: boolean;
}

function Level({ digit, width, height, accent, still }: LevelProps) {
  const borderRadius = 0.3 * width;
  // Even a zero shows a thin bar.
  const level = 0.055 + 0.105 * digit;
  // A 0 fills 0.055 of the track and a 9 exactly all of it, as 0.055 + 0.105 * 9 = 1. The track
  // aligns the bar to its end, so the bar grows upwards from the bottom.
  return (
    <View
      style={[
        layout.clipped,
        styles.track,
        { width, height, borderRadius, backgroundColor: withAlpha(accent, 0.1) },
      ]}
    >
      <Animated.View style={[layout.clipped, { height: level * height, borderRadius }, !still && GLIDE]}>
        <Shading color={accent} />
      </Animated.View>
    </View>
  );
}

/** An SVG gradient stretches with the bar, while `expo-linear-gradient` re-renders each frame in browsers. */
function Shading({ color }: { color: string }) {
  // `id` names the gradient and `paint` is the fill that refers to it, so both must come from the
  // same call.
  const { id, paint } = usePaint();
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 10 10" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={id} x1="0%" y1="0%" x2="0%" y2="100%">
          <Stop offset={0} stopColor={color} stopOpacity={0.55} />
          <Stop offset={1} stopColor={color} stopOpacity={0.98} />
        </LinearGradient>
      </Defs>
      <Rect width={10} height={10} fill={paint} />
    </Svg>
  );
}

const Label = ({ digit, width, color }: { digit: number; width: number; color: string }) => (
  <ClockText
    family={font.bold}
    size={0.66 * width}
    leading={1.16}
    color={color}
    style={[styles.label, { width }]}
  >
    {digit}
  </ClockText>
);

const styles = StyleSheet.create({
  track: { justifyContent: 'flex-end' },
  label: { textAlign: 'center' },
});
