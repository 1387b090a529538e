import { Platform, type TextStyle } from 'react-native';

export type WeightedFace = Pick<TextStyle, 'fontFamily' | 'fontWeight'>;

/** Before Android 9, a weight only means "bolder", and would thicken a font that is already bold. */
export const weightedFace = (fontFamily: string, fontWeight: TextStyle['fontWeight']): WeightedFace =>
  Number(Platform.Version) >= 28 ? { fontFamily, fontWeight } : { fontFamily };
