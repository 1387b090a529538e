import type { ViewStyle } from 'react-native';

// Browsers don't need this margin, and wouldn't include a percentage in the row's own width.
export const hairOfRoom: ViewStyle = {};
