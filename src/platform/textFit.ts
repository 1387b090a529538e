import type { TextProps } from 'react-native';

/** The properties that shrink a line of text, down to a share of its size, before it is cut. */
export const useTextFit = (_text: string, minScale: number): TextProps => ({
  adjustsFontSizeToFit: true,
  minimumFontScale: minScale,
});
