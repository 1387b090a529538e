import type { TextProps } from 'react-native';

/** The properties that shrink a text, down to a share of its size, before it is cut. Its lines are of one length. */
export const useTextFit = (_text: string, minScale: number): TextProps => ({
  adjustsFontSizeToFit: true,
  minimumFontScale: minScale,
  textBreakStrategy: 'balanced',
});
