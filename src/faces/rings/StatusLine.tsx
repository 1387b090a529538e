import { StyleSheet, Text, type TextStyle } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { font, ls, MAX_FONT_SCALE, typeface } from '@/core/tokens';
import { capitals } from '@/platform/capitals';
import { useTextFit } from '@/platform/textFit';

/** The smallest size that can be read at a glance. */
const LEGIBLE = 9;

/** Shrinks a status to one line, as long as it can be read. */
export const useStatusFit = (text: string, fontSize: number) =>
  useTextFit(text, Math.max(0.8, LEGIBLE / fontSize), fontSize, true);

interface StatusLineProps {
  text: string;
  color: string;
  scale: number;
  style: TextStyle;
}

/** The status of the faces that are a column and no ring. */
export function StatusLine({ text, color, scale, style }: StatusLineProps) {
  const { language } = useTranslation();
  const fit = useStatusFit(text, Math.max(10, 13 * scale));
  return (
    <Text
      numberOfLines={2}
      {...fit}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={[styles.text, fit.style, { color, letterSpacing: ls(1.5) }, style]}
    >
      {capitals(text, language)}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...typeface(font.bold), textAlign: 'center', textTransform: 'uppercase' },
});
