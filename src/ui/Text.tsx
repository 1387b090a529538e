import { createContext, use } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { directionMark } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { MAX_FONT_SCALE, type TextVariant, useText } from '@/core/tokens';
import { capitals } from '@/platform/capitals';
import { textStart } from '@/platform/textStart';
import { wholeWords } from '@/platform/wholeWords';
import { type Color, useColor } from './useColor';

export interface TextProps extends NativeTextProps {
  /** By default `body`, or the variant of the text around this one. */
  variant?: TextVariant;
  /** By default `text`, or the colour of the text around this one. */
  color?: Color;
}

const WithinText = createContext(false);

/** The app's text element, with the text styles of the current language and the colours of the theme. */
export function Text({ variant, color, style, children, ...rest }: TextProps) {
  const within = use(WithinText);
  const styles = useText();
  const { language } = useTranslation();
  const shown = useColor(color ?? (within ? undefined : 'text'));
  const look = variant ? styles[variant] : within ? undefined : styles.body;
  let content = children;
  if (typeof children === 'string') {
    const mark = within ? '' : directionMark(children);
    const text = look?.textTransform === 'uppercase' ? capitals(children, language) : children;
    content = mark + wholeWords(text, language);
  } else if (!within && typeof children !== 'number') {
    content = <WithinText value={true}>{children}</WithinText>;
  }
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...rest}
      style={[!within && textStart, look, shown !== undefined && { color: shown }, style]}
    >
      {content}
    </NativeText>
  );
}
