import { useSharedValue } from 'react-native-reanimated';
import type {
  KeyboardTracking as Tracking,
  useKeyboardHeight as UseKeyboardHeight,
} from './keyboardTracking';

export const KeyboardTracking: typeof Tracking = ({ children }) => <>{children}</>;

/** The browser itself keeps the focused field above the keyboard. */
export const useKeyboardHeight: typeof UseKeyboardHeight = () => useSharedValue(0);
