import type { ViewStyle } from 'react-native';

// Browsers don't need this margin. They leave a percentage out of the row's own width, so the margin itself
// would make the item wrap.
export const hairOfRoom: ViewStyle = {};
