import { createContext, use } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { MAX_FONT_SCALE, type TextVariant, useText } from '@/core/tokens';
import { textStart } from '@/platform/textStart';
import { type Color, useColor } from './useColor';

export interface TextProps extends NativeTextProps {
  /** `body` unless given; a text within a text keeps the outer one's. */
  variant?: TextVariant;
  /** `text` unless given; a text within a text keeps the outer one's. */
  color?: Color;
}

const WithinText = createContext(false);

/** The text element of the app: a token style in the current language, in a theme colour. */
export function Text({ variant, color, style, children, ...rest }: TextProps) {
  const within = use(WithinText);
  const styles = useText();
  const shown = useColor(color ?? (within ? undefined : 'text'));
  const plain = typeof children === 'string' || typeof children === 'number';
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...rest}
      style={[
        !within && textStart,
        variant ? styles[variant] : !within && styles.body,
        shown !== undefined && { color: shown },
        style,
      ]}
    >
      {plain || within ? children : <WithinText value={true}>{children}</WithinText>}
    </NativeText>
  );
}
