import { Platform, type TextStyle } from 'react-native';

export type WeightedFace = Pick<TextStyle, 'fontFamily' | 'fontWeight'>;

/** Before Android 9 a weight can only mean "bolder", which would thicken a face that is bold already. */
export const weightedFace = (fontFamily: string, fontWeight: TextStyle['fontWeight']): WeightedFace =>
  Number(Platform.Version) >= 28 ? { fontFamily, fontWeight } : { fontFamily };
