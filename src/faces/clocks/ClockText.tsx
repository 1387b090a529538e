import { StyleSheet, Text, type TextProps } from 'react-native';
import { typeface } from '@/core/tokens';

interface ClockTextProps extends TextProps {
  family: string;
  size: number;
  /** The line's height, as a multiple of the size. */
  leading?: number;
  color: string;
}

/** A text on a clock face. Its digits are equally wide, and by default it ignores the system's font size. */
export const ClockText = ({ family, size, leading, color, style, ...rest }: ClockTextProps) => (
  <Text
    allowFontScaling={false}
    {...rest}
    style={[
      styles.text,
      { ...typeface(family), fontSize: size, lineHeight: leading && leading * size, color },
      style,
    ]}
  />
);

export const textGlow = (color: string, radius: number) => ({
  textShadowColor: color,
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: radius,
});

const styles = StyleSheet.create({
  text: { flexShrink: 0, fontVariant: ['tabular-nums'], includeFontPadding: false },
});
