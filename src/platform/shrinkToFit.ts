import type { TextProps } from 'react-native';

/** The properties of a text of one line that gets smaller, down to a part of its size, before it is cut off. */
export const useShrinkToFit = (_fontSize: number, minimumFontScale: number): TextProps => ({
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  minimumFontScale,
});
