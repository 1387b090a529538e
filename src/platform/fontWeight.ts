import { Platform } from 'react-native';

/** Before Android 9 a weight can only mean "bolder", which would thicken a face that is bold already. */
export const takesExactWeights: boolean = Number(Platform.Version) >= 28;
