import { StyleSheet } from 'react-native';
import { useText } from '@/core/tokens';
import { useTextFit } from '@/platform/textFit';
import { Text, type TextProps } from './Text';

interface FitTextProps extends Omit<TextProps, 'children'> {
  /** The smallest size to which the text may shrink, as a fraction of its normal size. */
  minScale: number;
  children: string;
}

/** A text that shrinks to fit its lines before it is truncated. */
export function FitText({ minScale, numberOfLines = 1, children, style, ...rest }: FitTextProps) {
  const styles = useText();
  const { fontSize } = StyleSheet.flatten([styles[rest.variant ?? 'body'], style]);
  const fit = useTextFit(children, minScale, fontSize!);
  // A single word gets one line only, because on several it would be broken at any letter.
  const lines = /[ \n-]/.test(children) ? numberOfLines : 1;
  return (
    <Text {...rest} {...fit} numberOfLines={lines} style={[WITHIN, style, fit.style]}>
      {children}
    </Text>
  );
}

const WITHIN = { maxWidth: '100%' } as const;
