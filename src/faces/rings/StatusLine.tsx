/*
 * Shows a status of up to two lines in capitals, with a text size that follows the ring's scale.
 */
import { StyleSheet, Text, type TextStyle } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { font, ls, MAX_FONT_SCALE, typeface } from '@/core/tokens';
import { capitals } from '@/platform/capitals';
import { useTextFit } from '@/platform/textFit';

interface StatusLineProps {
  text: string;
  color: string;
  scale: number;
  /**
   * Applied last, so it overrides the line's own styles where both set the same property.
   */
  style: TextStyle;
}

/** The status in faces without a ring, where it is a line above or below the clock. */
export function StatusLine({ text, color, scale, style }: StatusLineProps) {
  const { language } = useTranslation();
  // At a scale of 0.7, the size would be 9.1, so it is raised to 10.
  const fit = useTextFit(text, 0.8, Math.max(10, 13 * scale), true);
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
