import { type ReactNode, useEffect } from 'react';
import { type StyleProp, TextInput, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { space } from '@/core/tokens';
import { onKeyboardHeight } from '@/platform/keyboard';
import { useWindowSize } from '@/platform/windowSize';
import { followKeyboard } from './useKeyboardClearance';

/** Space for the help or error text below a field. */
const HELP_LINE = space.xxxl;

interface KeyboardLiftProps {
  /** The least distance that the content moves up, even if the keyboard doesn't cover the field. */
  atLeast?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Holds the content of a scroll view with text fields. It moves up until the on-screen keyboard doesn't cover
 * the focused field.
 */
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
      // The field's position can only be measured while the content isn't moved up.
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
