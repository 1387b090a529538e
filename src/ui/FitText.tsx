import { useTextFit } from '@/platform/textFit';
import { Text, type TextProps } from './Text';

interface FitTextProps extends Omit<TextProps, 'children'> {
  /** The share of its size down to which it shrinks. */
  minScale: number;
  children: string;
}

/**
 * One line that shrinks to fit its place before it is cut. Given more lines, several words wrap instead; one long
 * word still shrinks, where it would otherwise be broken at any letter.
 */
export function FitText({ minScale, numberOfLines = 1, children, style, ...rest }: FitTextProps) {
  const fit = useTextFit(children, minScale);
  const wraps = numberOfLines > 1 && /[ \n-]/.test(children);
  return (
    <Text {...rest} {...(wraps ? { numberOfLines } : { numberOfLines: 1, ...fit })} style={[WITHIN, style]}>
      {children}
    </Text>
  );
}

const WITHIN = { maxWidth: '100%' } as const;
