import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { font, lh, ls } from '@/core/tokens';
import { useShrinkToFit } from '@/platform/shrinkToFit';
import { Text } from '@/ui';

interface CardTextProps {
  size: number;
  /** Grows for the scripts that need more. */
  line: number;
  color: string;
  face?: keyof typeof font;
  spacing?: number;
  capitals?: boolean;
  /** The part of its size down to which it shrinks to fit. */
  shrinkTo?: number;
  style?: TextStyle;
  children: ReactNode;
}

/** A line on a share card, the same on every device whatever its font size. */
export function CardText(props: CardTextProps) {
  const { size, line, color, face = 'extrabold', spacing = 0, capitals, shrinkTo, style, children } = props;
  const fitting = useShrinkToFit(size, shrinkTo ?? 1);
  const look = { fontFamily: font[face], fontSize: size, lineHeight: lh(line), letterSpacing: ls(spacing) };
  return (
    <Text
      {...(shrinkTo !== undefined && fitting)}
      variant={capitals ? 'micro' : 'body'}
      color={color}
      numberOfLines={1}
      allowFontScaling={false}
      style={[look, { includeFontPadding: false }, style]}
    >
      {children}
    </Text>
  );
}
