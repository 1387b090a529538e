import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { StyleProp, TextStyle } from 'react-native';
import { rtlSign } from '@/core/direction';
import { type Color, useColor } from './useColor';

export type GlyphName = keyof typeof MaterialCommunityIcons.glyphMap;

interface IconProps {
  name: GlyphName;
  size?: number;
  /** `text` unless given. */
  color?: Color;
  style?: StyleProp<TextStyle>;
}

/** To be loaded with the text faces, so that no glyph appears late. */
export const iconFont = MaterialCommunityIcons.font;

/** These point somewhere and have no twin that points the other way. */
const FLIPPED: ReadonlySet<GlyphName> = new Set(['reply', 'login', 'logout']);

/** A glyph for the eye only: what it means is said by the label of the control around it. */
export const Icon = ({ name, size = 24, color = 'text', style }: IconProps) => (
  <MaterialCommunityIcons
    aria-hidden
    importantForAccessibility="no"
    name={name}
    size={size}
    color={useColor(color)}
    style={FLIPPED.has(name) ? [style, { transform: [{ scaleX: rtlSign() }] }] : style}
  />
);
