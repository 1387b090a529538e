import type { TextStyle } from 'react-native';

/** Aligns a text with the side on which the layout begins, whatever script it is written in. */
export const textStart: TextStyle = {};

/** Aligns a text with the side on which the layout ends. */
export const textEnd: TextStyle = { textAlign: 'right' };
