import { StyleSheet } from 'react-native';
import { useText } from '@/core/tokens';
import { useTextFit } from '@/platform/textFit';
import { Text, type TextProps } from './Text';

interface FitTextProps extends Omit<TextProps, 'children'> {
  /** The share of its size down to which it shrinks. */
  minScale: number;
  children: string;
}

/** A text that shrinks to fit its lines before it is cut. */
export function FitText({ minScale, numberOfLines = 1, children, style, ...rest }: FitTextProps) {
  const styles = useText();
  const { fontSize } = StyleSheet.flatten([styles[rest.variant ?? 'body'], style]);
  const fit = useTextFit(children, minScale, fontSize!);
  // On more lines, a single long word would be broken at any letter.
  const lines = /[ \n-]/.test(children) ? numberOfLines : 1;
  return (
    <Text {...rest} {...fit} numberOfLines={lines} style={[WITHIN, style, fit.style]}>
      {children}
    </Text>
  );
}

const WITHIN = { maxWidth: '100%' } as const;
