import { directionMark } from '@/core/direction';
import type { TextPiece } from '@/core/i18n';
import { Text, type TextProps } from './Text';

interface RichTextProps extends Omit<TextProps, 'children'> {
  /** From `richText` of `useTranslation`. */
  pieces: readonly TextPiece[];
  /** How the marked parts are drawn. */
  marked: Pick<TextProps, 'variant' | 'color'>;
}

/** A text of the catalogue with marked parts. */
export const RichText = ({ pieces, marked, ...rest }: RichTextProps) => (
  <Text {...rest}>
    {directionMark(pieces.map(({ text }) => text).join(''))}
    {pieces.map(({ tag, text }, index) => (
      <Text key={index} {...(tag ? marked : undefined)}>
        {text}
      </Text>
    ))}
  </Text>
);
