import { Platform, type TextStyle } from 'react-native';

export type WeightedFace = Pick<TextStyle, 'fontFamily' | 'fontWeight'>;

/**
 * Leaves out the weight before Android 9, where it only means "bolder", and would thicken a font that is
 * already bold.
 */
export const weightedFace = (fontFamily: string, fontWeight: TextStyle['fontWeight']): WeightedFace =>
  Number(Platform.Version) >= 28 ? { fontFamily, fontWeight } : { fontFamily };
