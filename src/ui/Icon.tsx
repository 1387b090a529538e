import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { StyleProp, TextStyle } from 'react-native';
import { type ThemeColors, useTheme } from '@/core/theme';

export type GlyphName = keyof typeof MaterialCommunityIcons.glyphMap;

interface IconProps {
  name: GlyphName;
  size?: number;
  /** A theme colour's key or any colour. */
  color?: keyof ThemeColors | (string & {});
  style?: StyleProp<TextStyle>;
}

/** To be loaded with the text faces, so that no glyph appears late. */
export const iconFont = MaterialCommunityIcons.font;

/** A glyph for the eye only: what it means is said by the label of the control around it. */
export function Icon({ name, size = 24, color = 'text', style }: IconProps) {
  const { colors } = useTheme();
  return (
    <MaterialCommunityIcons
      aria-hidden
      importantForAccessibility="no"
      name={name}
      size={size}
      color={color in colors ? colors[color as keyof ThemeColors] : color}
      style={style}
    />
  );
}
