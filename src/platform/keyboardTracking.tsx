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

/** Stands at the app's root; off until a screen asks for the keyboard's height. */
export const KeyboardTracking = ({ children }: { children: ReactNode }) => (
  <KeyboardProvider enabled={false} statusBarTranslucent navigationBarTranslucent preserveEdgeToEdge>
    {children}
  </KeyboardProvider>
);

/**
 * Around a list above a field: the finger that drags the list takes the keyboard along once it gets there. Before
 * Android 11 the keyboard stays until the back button closes it.
 */
export function KeyboardPull({ children }: { children: ReactNode }) {
  return (
    <KeyboardGestureArea interpolator="ios" style={styles.fill}>
      {children}
    </KeyboardGestureArea>
  );
}

/** Focuses a field. One that has kept its focus while the keyboard was closed would bring up none. */
export function writeIn(field: TextInput | null): void {
  if (!KeyboardController.isVisible()) field?.blur();
  field?.focus();
}

let followers = 0;

/** The keyboard's height frame by frame, followed while `active`; the keyboard closes when that ends. */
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
