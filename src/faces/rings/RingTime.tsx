import { Fragment } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { LTR } from '@/core/direction';
import { font, typeface } from '@/core/tokens';
import { RunningClock } from '@/ui';

const SMALLEST = 26;
/** The width of "00:00", as a multiple of the text size. */
const CLOCK_WIDTH = 3.98;

/** Returns the text size at which "00:00" is `factor` times as wide as the ring's inner diameter. */
export const ringTimeSize = (innerD: number, factor = 0.74) =>
  Math.max(SMALLEST, Math.round((innerD * factor) / CLOCK_WIDTH));

interface RingTimeProps {
  displayTime: string;
  fontSize: number;
  color: string;
  family?: string;
  opacity?: number;
  glowColor?: string;
  /** As a fraction of the text's size. */
  glowRadius?: number;
}

/** The clock in the middle of a ring; its digits keep their places while they change. */
export function RingTime(props: RingTimeProps) {
  const { displayTime, fontSize, color, family = font.bold, opacity, glowColor, glowRadius = 0.28 } = props;
  const glow = glowColor ? fontSize * glowRadius : 0;
  const ink = {
    color,
    ...typeface(family),
    ...(glowColor && {
      textShadowColor: glowColor,
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: glow,
      // Makes room for the glow: Android cuts a text's shadow off at the text's box.
      padding: glow,
      margin: -glow,
    }),
  };
  const digitsLook = [styles.digits, ink, { fontSize, letterSpacing: -0.05 * fontSize }];
  const colonLook = [
    ink,
    {
      fontSize: Math.round(fontSize * 0.82),
      paddingBottom: glow + Math.round(fontSize * 0.1),
      marginHorizontal: -glow - 1,
    },
  ];
  return (
    <RunningClock time={displayTime} style={[LTR, styles.row, { opacity }]}>
      {displayTime.split(':').map((digits, place) => (
        <Fragment key={place}>
          {place > 0 && <Glyphs text=":" look={colonLook} />}
          <Glyphs text={digits} look={digitsLook} />
        </Fragment>
      ))}
    </RunningClock>
  );
}

/** A component of its own, so that a second re-renders only the digits that it changes. */
const Glyphs = ({ text, look }: { text: string; look: TextProps['style'] }) => (
  <Text allowFontScaling={false} style={[styles.glyphs, look]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  glyphs: { includeFontPadding: false },
  digits: { fontVariant: ['tabular-nums'] },
});
