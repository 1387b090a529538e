/*
 * Sizes a card from the face's edges and gives `DigitRow` a function that draws one digit's card.
 * The colon and both gaps are fractions of the card's width, so they scale with it.
 */
import { StyleSheet, View } from 'react-native';
import { font, MAX_FONT_SCALE, shadow } from '@/core/tokens';
import { underWhite, WHITE } from '../shapes/colors';
import { disc, layout } from '../shapes/layout';
import { Dots } from './ClockColon';
import { ClockText } from './ClockText';
import type { ClockFaceProps } from './clock';
import { DigitRow } from './rows';

const ASPECT = 1.5;

/** A solid card for each digit. */
export function FlipClock({ time, accent, longEdge, shortEdge }: ClockFaceProps) {
  const available = longEdge - 2 * Math.max(24, 0.05 * longEdge);
  // On a face of 800 by 400, `available` is 720 and the limits are 80 and 133, so a card is 80
  // wide and 120 high. The minimum of 34 wins over both limits.
  const width = Math.max(34, Math.min(available / 9, Math.min(0.5 * shortEdge, 240) / ASPECT));
  const gap = 0.42 * width;
  return (
    <DigitRow
      time={time}
      gap={gap}
      cellGap={gap / 2}
      colon={<Dots dot={disc(gap / 2, accent)} gap={0.28 * ASPECT * width} />}
      cell={(digit) => <FlipCard digit={digit} width={width} color={underWhite(accent)} />}
    />
  );
}

function FlipCard({ digit, width, color }: { digit: number; width: number; color: string }) {
  const height = ASPECT * width;
  const card = { width, height, borderRadius: 0.22 * width, backgroundColor: color };
  const glow = { ...shadow.accent(color), shadowOpacity: 0.4, shadowRadius: 12 };
  // The digit can follow the system's font size because `ClockText` spreads its other props after
  // its own `allowFontScaling={false}`. The sheen comes last, so it also tints the digit's upper
  // half.
  return (
    <View style={[layout.centred, layout.clipped, card, glow]}>
      <ClockText
        allowFontScaling
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        family={font.extrabold}
        size={0.58 * height}
        color={WHITE}
      >
        {digit}
      </ClockText>
      <View style={[styles.sheen, { width, height: height / 2 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheen: { position: 'absolute', top: 0, backgroundColor: 'rgba(255,255,255,0.07)' },
});
