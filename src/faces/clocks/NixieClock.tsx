/*
 * Builds each digit's tube from layers, back to front: mesh lines, two faint unlit digits, the lit
 * digit with a wide, dim glow, the same digit again with a tight glow, and a gradient that colours
 * the foot. The digits share one text size and one box, so the two copies of the lit digit
 * coincide.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { font } from '@/core/tokens';
import { WHITE } from '../shapes/colors';
import { disc, layout } from '../shapes/layout';
import { range } from '../shapes/polar';
import { Dots } from './ClockColon';
import { ClockText, textGlow } from './ClockText';
import type { ClockFaceProps } from './clock';
import { DigitRow } from './rows';

const ASPECT = 1.95;

/** The unlit digits behind the lit one, and how far they are shifted, in ems. */
const GHOST_DIGITS = [
  { ahead: 4, x: -0.045, y: -0.02, scale: 0.94 },
  { ahead: 7, x: 0.05, y: 0.025, scale: 0.9 },
];

/** Each digit glowing in a glass tube. */
export function NixieClock({ time, accent, longEdge, shortEdge }: ClockFaceProps) {
  // On a face of 800 by 400 the limits are 82 and 127, so a tube is 82 wide and 159 high.
  const width = Math.max(26, Math.min((0.88 * longEdge) / 8.62, Math.min(0.62 * shortEdge, 260) / ASPECT));
  const diameter = 0.17 * width;
  // iOS takes the glow from the shadow props, while Android ignores their opacity and radius and
  // goes by `elevation`.
  const dot = {
    ...disc(diameter, accent),
    shadowColor: accent,
    shadowOpacity: 0.9,
    shadowRadius: 1.1 * diameter,
    elevation: 6,
  };
  return (
    <DigitRow
      time={time}
      gap={0.26 * width}
      colon={<Dots dot={dot} gap={0.2 * ASPECT * width} />}
      cell={(digit) => <Tube digit={digit} width={width} accent={accent} />}
    />
  );
}

function Tube({ digit, width, accent }: { digit: number; width: number; accent: string }) {
  const height = ASPECT * width;
  const size = height / 2;
  const text = { family: font.regular, size, leading: 1.1 };
  // As large as the tube: Android cuts a text's shadow off at the text's box.
  const layer = [layout.layer, styles.digit, { width, paddingVertical: 0.4 * size }];
  // The two top radii override `borderRadius`, and at half the width they round the top into a
  // dome.
  const glass = {
    width,
    height,
    borderRadius: 0.16 * width,
    borderTopLeftRadius: width / 2,
    borderTopRightRadius: width / 2,
  };
  // An 8 has (8 + 4) % 10 = 2 and (8 + 7) % 10 = 5 behind it, and neither ghost can equal the lit
  // digit. The shifts stand before the scale in the transform, so they aren't scaled down.
  return (
    <View style={[layout.centred, layout.clipped, styles.glass, glass]}>
      {range(1, 8).map((line) => (
        <View key={line} style={[styles.mesh, { width, top: (line * height) / 8 }]} />
      ))}
      {GHOST_DIGITS.map(({ ahead, x, y, scale }) => (
        <ClockText
          key={ahead}
          {...text}
          color={withAlpha(WHITE, 0.075)}
          style={[layer, { transform: [{ translateX: x * size }, { translateY: y * size }, { scale }] }]}
        >
          {(digit + ahead) % 10}
        </ClockText>
      ))}
      <ClockText {...text} color={accent} style={[layer, styles.glow, textGlow(accent, 0.32 * size)]}>
        {digit}
      </ClockText>
      <ClockText {...text} color={accent} style={[layer, textGlow(accent, 0.12 * size)]}>
        {digit}
      </ClockText>
      <LinearGradient
        colors={[withAlpha(accent, 0), withAlpha(accent, 0.22)]}
        style={[styles.foot, { width, height: 0.26 * height }]}
      />
    </View>
  );
}

/**
 * `glow` dims its whole layer, shadow included.
 */
const styles = StyleSheet.create({
  glass: { borderWidth: 1, borderColor: withAlpha(WHITE, 0.13), backgroundColor: withAlpha(WHITE, 0.04) },
  mesh: { position: 'absolute', height: 1, backgroundColor: withAlpha(WHITE, 0.05) },
  digit: { textAlign: 'center' },
  glow: { opacity: 0.55 },
  foot: { position: 'absolute', bottom: 0 },
});
