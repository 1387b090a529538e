import type { TextStyle } from 'react-native';
import { direction } from './direction';

// Left alone, the browser goes by the text's own script.
export const textStart: TextStyle = { textAlign: direction.isRtl() ? 'right' : 'left' };
export const textEnd: TextStyle = { textAlign: direction.isRtl() ? 'left' : 'right' };
