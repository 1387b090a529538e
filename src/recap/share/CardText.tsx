import type { TextStyle } from 'react-native';
import { font, lh, ls, typeface } from '@/core/tokens';
import { FitText, Text } from '@/ui';
import type { TextProps } from '@/ui/Text';

interface CardTextProps {
  size: number;
  /** The line height. It grows for scripts that need more. */
  line: number;
  color: string;
  face?: keyof typeof font;
  spacing?: number;
  capitals?: boolean;
  /** The smallest share of its size to which the text shrinks to fit. */
  shrinkTo?: number;
  style?: TextStyle;
  children: string;
}

/** A line of text on a share card. It ignores the device's font size, to look the same on every device. */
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
