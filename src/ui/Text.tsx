import { createContext, use } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { type ThemeColors, useTheme } from '@/core/theme';
import { MAX_FONT_SCALE, type TextVariant, useText } from '@/core/tokens';
import { textStart } from '@/platform/textStart';

export type ColorKey = keyof ThemeColors;

export interface TextProps extends NativeTextProps {
  /** `body` unless given; a text within a text keeps the outer one's. */
  variant?: TextVariant;
  /** A theme colour's key or any colour; `text` unless given, and the outer one's within a text. */
  color?: ColorKey | (string & {});
}

const WithinText = createContext(false);

/** The text element of the app: a token style in the current language, in a theme colour. */
export function Text({ variant, color, style, children, ...rest }: TextProps) {
  const within = use(WithinText);
  const styles = useText();
  const { colors } = useTheme();
  const shown = color ?? (within ? undefined : 'text');
  const plain = typeof children === 'string' || typeof children === 'number';
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...rest}
      style={[
        !within && textStart,
        variant ? styles[variant] : !within && styles.body,
        shown !== undefined && { color: shown in colors ? colors[shown as ColorKey] : shown },
        style,
      ]}
    >
      {plain || within ? children : <WithinText value={true}>{children}</WithinText>}
    </NativeText>
  );
}
