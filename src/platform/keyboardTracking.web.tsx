import { useSharedValue } from 'react-native-reanimated';
import type {
  KeyboardPull as Pull,
  KeyboardTracking as Tracking,
  useKeyboardHeight as UseKeyboardHeight,
  writeIn as WriteIn,
} from './keyboardTracking';

export const KeyboardTracking: typeof Tracking = ({ children }) => <>{children}</>;

export const KeyboardPull: typeof Pull = ({ children }) => <>{children}</>;

/** Always 0, because the browser itself keeps the focused field above the keyboard. */
export const useKeyboardHeight: typeof UseKeyboardHeight = () => useSharedValue(0);

export const writeIn: typeof WriteIn = (field) => field?.focus();
