import { type ReactNode, useEffect } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import {
  KeyboardController,
  KeyboardGestureArea,
  KeyboardProvider,
  useGenericKeyboardHandler,
  useKeyboardController,
} from 'react-native-keyboard-controller';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** Wraps the whole app. Tracking is off until a screen asks for the keyboard's height. */
export const KeyboardTracking = ({ children }: { children: ReactNode }) => (
  <KeyboardProvider enabled={false} statusBarTranslucent navigationBarTranslucent preserveEdgeToEdge>
    {children}
  </KeyboardProvider>
);

/**
 * Wraps a list above a text field. When the finger that drags the list reaches the keyboard, it drags the
 * keyboard along. Before Android 11, dragging doesn't move the keyboard, but the back button closes it.
 */
export function KeyboardPull({ children }: { children: ReactNode }) {
  return (
    <KeyboardGestureArea interpolator="ios" style={styles.fill}>
      {children}
    </KeyboardGestureArea>
  );
}

/**
 * Focuses a field and opens the keyboard. If the field kept the focus while the keyboard was closed, it must
 * lose the focus first, or the keyboard would stay closed.
 */
export function writeIn(field: TextInput | null): void {
  if (!KeyboardController.isVisible()) field?.blur();
  field?.focus();
}

let followers = 0;

/** Returns the keyboard's height frame by frame while `active`, and closes the keyboard afterwards. */
export function useKeyboardHeight(active: boolean): SharedValue<number> {
  const { setEnabled } = useKeyboardController();
  const height = useSharedValue(0);

  useGenericKeyboardHandler({
    onMove(event) {
      'worklet';
      height.set(event.height);
    },
    onInteractive(event) {
      'worklet';
      height.set(event.height);
    },
    onEnd(event) {
      'worklet';
      height.set(event.height);
    },
  });

  useEffect(() => {
    if (!active) return;
    followers += 1;
    setEnabled(true);
    height.set(KeyboardController.isVisible() ? KeyboardController.state().height : 0);
    return () => {
      followers -= 1;
      const stop = () => {
        if (followers === 0) setEnabled(false);
      };
      KeyboardController.dismiss().then(stop, stop);
    };
  }, [active, setEnabled, height]);

  return height;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
