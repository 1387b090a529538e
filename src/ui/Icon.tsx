import createIconSet from '@expo/vector-icons/createIconSet';
import type { StyleProp, TextStyle } from 'react-native';
import { rtlSign } from '@/core/direction';
import glyphs from './glyphs.json';
import { type Color, useColor } from './useColor';

/** Any name of Material Community Icons: `npm run check` adds it to the list. */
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

/** To be loaded with the text faces, so that no glyph appears late. */
export const iconFont = Glyph.font;

/** These point somewhere and have no twin that points the other way. */
const FLIPPED: ReadonlySet<GlyphName> = new Set(['reply', 'login', 'logout']);

/** A glyph for the eye only: what it means is said by the label of the control around it. */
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
