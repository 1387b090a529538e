import { directionMark } from '@/core/direction';
import type { TextPiece } from '@/core/i18n';
import { Text, type TextProps } from './Text';

interface RichTextProps extends Omit<TextProps, 'children'> {
  /** From `richText` of `useTranslation`. */
  pieces: readonly TextPiece[];
  /** The look of the tagged parts. */
  marked: Pick<TextProps, 'variant' | 'color'>;
}

/** A translated text whose tagged parts have a look of their own. */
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
