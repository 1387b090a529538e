import { useTextFit } from '@/platform/textFit';
import { Text, type TextProps } from './Text';

interface FitTextProps extends Omit<TextProps, 'children'> {
  /** The share of its size down to which it shrinks. */
  minScale: number;
  children: string;
}

/** One line that shrinks to fit its place before it is cut. */
export const FitText = ({ minScale, children, style, ...rest }: FitTextProps) => (
  <Text numberOfLines={1} {...rest} {...useTextFit(children, minScale)} style={[WITHIN, style]}>
    {children}
  </Text>
);

const WITHIN = { maxWidth: '100%' } as const;
