import { type ReactNode, useEffect } from 'react';
import { type StyleProp, TextInput, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { space } from '@/core/tokens';
import { onKeyboardHeight } from '@/platform/keyboard';
import { useWindowSize } from '@/platform/windowSize';
import { followKeyboard } from './useKeyboardClearance';

/** The room for what a field says below it. */
const HELP_LINE = space.xxxl;

interface KeyboardLiftProps {
  /** How far it rises even for a field that the keyboard leaves free. */
  atLeast?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The content of a scroller that has a text field: it rises until the on-screen keyboard leaves that free. */
export function KeyboardLift({ atLeast = 0, style, children }: KeyboardLiftProps) {
  const { height } = useWindowSize();
  const { bottom } = useSafeAreaInsets();
  const floor = height - bottom - HELP_LINE;
  const lift = useSharedValue(0);
  const lifted = useAnimatedStyle(() => ({ transform: [{ translateY: -lift.get() }] }));
  useEffect(() => {
    let fieldEnd = 0;
    const rise = (keyboard: number) => followKeyboard(lift, Math.max(atLeast, fieldEnd + keyboard - floor));
    return onKeyboardHeight((keyboard) => {
      if (keyboard === 0) followKeyboard(lift, 0);
      // Only what isn't lifted can tell where it stands.
      else if (lift.get() > 0) rise(keyboard);
      else {
        TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, size) => {
          fieldEnd = y + size;
          rise(keyboard);
        });
      }
    });
  }, [atLeast, floor, lift]);
  return <Animated.View style={[style, lifted]}>{children}</Animated.View>;
}
