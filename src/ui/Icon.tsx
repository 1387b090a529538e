import createIconSet from '@expo/vector-icons/createIconSet';
import type { StyleProp, TextStyle } from 'react-native';
import { rtlSign } from '@/core/direction';
import glyphs from './glyphs.json';
import { type Color, useColor } from './useColor';

/** Use any name of Material Community Icons: `npm run check` adds it to the list. */
export type GlyphName = keyof typeof glyphs;

const FONT = require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf');
const Glyph = createIconSet(glyphs, 'material-community', FONT);

interface IconProps {
  name: GlyphName;
  size?: number;
  /** `text` unless given. */
  color?: Color;
  style?: StyleProp<TextStyle>;
}

/** Loaded together with the text fonts, so that no icon appears late. */
export const iconFont = Glyph.font;

/** Icons that point in a direction and have no mirrored twin. They are flipped in a right-to-left layout. */
const FLIPPED: ReadonlySet<GlyphName> = new Set(['reply', 'login', 'logout']);

/** An icon, which screen readers skip: the label of the control around it has to say what it means. */
export const Icon = ({ name, size = 24, color = 'text', style }: IconProps) => (
  <Glyph
    aria-hidden
    importantForAccessibility="no"
    name={name}
    size={size}
    color={useColor(color)}
    style={FLIPPED.has(name) ? [style, { transform: [{ scaleX: rtlSign() }] }] : style}
  />
);
