/*
 * Stacks three copies of the same line of text: two translucent ones in the accent, then a white
 * one on top, whose glow grows with the text size.
 */
import { StyleSheet, View } from 'react-native';
import { font } from '@/core/tokens';
import { WHITE } from '../shapes/colors';
import { layout } from '../shapes/layout';
import { ClockText, textGlow } from './ClockText';
import { type ClockFaceProps, groupsOf } from './clock';

/**
 * Drawn in this order, the widest first. The radius is also the React key, so no two may be equal.
 */
const NEON_GLOWS = [
  { radius: 44, opacity: 0.5 },
  { radius: 18, opacity: 0.75 },
];
const LEADING = 1.15;

/** White digits in a glow of the accent. */
export function NeonClock({ time, accent, longEdge, shortEdge }: ClockFaceProps) {
  const size = Math.min((0.86 * longEdge) / 4.4, 0.38 * shortEdge);
  const text = { family: font.bold, size, leading: LEADING, children: groupsOf(time).join(':') };
  const line = [layout.layer, styles.line, { width: longEdge, letterSpacing: 0.02 * size }];
  // Reserves the height of one line, without the vertical padding of the layers.
  return (
    <View style={[layout.centred, { width: longEdge, height: LEADING * size }]}>
      {NEON_GLOWS.map(({ radius, opacity }) => (
        <ClockText
          key={radius}
          {...text}
          color={accent}
          style={[line, { opacity }, textGlow(accent, radius)]}
        />
      ))}
      <ClockText {...text} color={WHITE} style={[line, textGlow(accent, 0.14 * size)]} />
    </View>
  );
}

/**
 * The padding exceeds the widest radius in `NEON_GLOWS`, 44, and has to grow if a radius there
 * passes 60.
 */
const styles = StyleSheet.create({
  // With room for the glow: Android cuts a text's shadow off at the text's box.
  line: { textAlign: 'center', paddingVertical: 60 },
});
