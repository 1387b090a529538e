import type { TextStyle } from 'react-native';
import { direction } from './direction';

// By default, browsers align a text by its own script.
export const textStart: TextStyle = { textAlign: direction.isRtl() ? 'right' : 'left' };
export const textEnd: TextStyle = { textAlign: direction.isRtl() ? 'left' : 'right' };
