import { type ReactNode, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { hiddenProps } from '@/platform/control';

const EASING = Easing.bezier(0.4, 0, 0.2, 1);
const UNMEASURED_HEIGHT = 900;
/** Within no height at all, a phone wouldn't lay the content out, and so never measure it. */
const CLOSED_HEIGHT = 0.01;

interface FoldProps {
  open: boolean;
  /** In ms. */
  duration?: number;
  /** How far the content slides up as it goes. */
  rise?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Gives its content room and takes it back gently; the content stays alive while it is closed. */
export function Fold({ open, duration = 500, rise = 0, style, children }: FoldProps) {
  const part = useSharedValue(open ? 1 : 0);
  const height = useSharedValue(0);
  useEffect(() => part.set(withTiming(open ? 1 : 0, { duration, easing: EASING })), [open, duration, part]);
  const fold = useAnimatedStyle(() => ({
    opacity: part.get(),
    maxHeight: Math.max(CLOSED_HEIGHT, part.get() * (height.get() || UNMEASURED_HEIGHT)),
    transform: [{ translateY: (part.get() - 1) * rise }],
    // Once open, it cuts off no shadow and no focus ring.
    overflow: part.get() < 1 ? 'hidden' : 'visible',
  }));
  return (
    <Animated.View {...hiddenProps(!open)} style={[style, fold]}>
      <View onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  );
}
