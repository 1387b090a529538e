import type { ViewStyle } from 'react-native';

// The browser needs none, and leaves such a margin out of the row's own width.
export const hairOfRoom: ViewStyle = {};
