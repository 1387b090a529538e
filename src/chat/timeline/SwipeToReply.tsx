import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { LTR } from '@/core/direction';
import { clamp } from '@/core/numbers';
import { dropClick } from '@/platform/scrolling';
import { Icon, selectionAsync } from '@/ui';

const SWIPE_FOLLOW = 0.4;
const SWIPE_MAX = 48;
const SWIPE_REPLY_AT = 36;

interface SwipeToReplyProps {
  enabled: boolean;
  onReply: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

function Hint({ offset }: { offset: SharedValue<number> }) {
  const hinted = useAnimatedStyle(() => ({ opacity: Math.min(1, offset.get() / SWIPE_REPLY_AT) }));
  return (
    <Animated.View pointerEvents="none" style={[LTR, styles.hint, hinted]}>
      <Icon name="reply" size={20} color="textSecondary" />
    </Animated.View>
  );
}

/** A row that follows a swipe to the right, in either layout direction. */
export function SwipeToReply({ enabled, onReply, style, children }: SwipeToReplyProps) {
  const offset = useSharedValue(0);
  // Most rows are never swiped, and mount sooner without the hint.
  const [wasSwiped, setSwiped] = useState(false);
  function begin(): void {
    setSwiped(true);
    dropClick();
  }
  const swipe = Gesture.Pan()
    .enabled(enabled)
    .activeOffsetX(16)
    .failOffsetY([-12, 12])
    .onStart(() => scheduleOnRN(begin))
    .onUpdate(({ translationX }) => {
      const next = clamp(translationX * SWIPE_FOLLOW, 0, SWIPE_MAX);
      if (next >= SWIPE_REPLY_AT && offset.get() < SWIPE_REPLY_AT) scheduleOnRN(selectionAsync);
      offset.set(next);
    })
    .onEnd((_event, isReleased) => {
      if (isReleased && offset.get() >= SWIPE_REPLY_AT) scheduleOnRN(onReply);
      offset.set(withTiming(0, { duration: 180, easing: Easing.out(Easing.cubic) }));
    });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <View>
      {wasSwiped && <Hint offset={offset} />}
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Animated.View style={[style, moved]}>{children}</Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'flex-start' },
});
