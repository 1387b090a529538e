import type { TextStyle } from 'react-native';
import { font, lh, ls, typeface } from '@/core/tokens';
import { FitText, Text } from '@/ui';
import type { TextProps } from '@/ui/Text';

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
  children: string;
}

/** A line on a share card, the same on every device whatever its font size. */
export function CardText(props: CardTextProps) {
  const { size, line, color, face = 'extrabold', spacing = 0, capitals, shrinkTo, style, children } = props;
  const look = { ...typeface(font[face]), fontSize: size, lineHeight: lh(line), letterSpacing: ls(spacing) };
  const text: TextProps = {
    variant: capitals ? 'micro' : 'body',
    color,
    numberOfLines: 1,
    allowFontScaling: false,
    style: [look, { includeFontPadding: false }, style],
  };
  if (shrinkTo === undefined) return <Text {...text}>{children}</Text>;
  return (
    <FitText minScale={shrinkTo} {...text}>
      {children}
    </FitText>
  );
}
