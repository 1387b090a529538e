import { type ReactNode, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { clipped, hiddenProps } from '@/platform/control';

const EASING = Easing.bezier(0.4, 0, 0.2, 1);
/** A height that no content reaches. */
const UNLIMITED = 100_000;

interface FoldProps {
  open: boolean;
  /** In ms. */
  duration?: number;
  /** How far the content slides up while it closes. */
  rise?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Opens and closes its content by animating the height. The content stays mounted while it is closed. */
export function Fold({ open, duration = 500, rise = 0, style, children }: FoldProps) {
  const part = useSharedValue(open ? 1 : 0);
  const height = useSharedValue(0);
  useEffect(() => part.set(withTiming(open ? 1 : 0, { duration, easing: EASING })), [open, duration, part]);
  const fold = useAnimatedStyle(() => {
    const isOpen = part.get() === 1;
    return {
      opacity: part.get(),
      maxHeight: isOpen ? UNLIMITED : part.get() * height.get(),
      transform: [{ translateY: (part.get() - 1) * rise }],
      // Once open, nothing is clipped, so that shadows and focus rings stay visible.
      overflow: isOpen ? 'visible' : clipped,
    };
  });
  return (
    <Animated.View {...hiddenProps(!open)} style={[style, fold]}>
      <View onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  );
}
