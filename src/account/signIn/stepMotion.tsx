/*
 * Gives the sign-in steps their motion: one wrapper fades and slides its content in on mount, and
 * the other follows the height of its content. Both keep their progress in shared values that
 * animated styles read, so a running animation needs no React render.
 */
import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { rtlSign } from '@/core/direction';
import { clipped } from '@/platform/control';
import { useReduceMotion } from '@/ui';

const STEP = { duration: 220, easing: Easing.out(Easing.cubic) };
const REDUCED_MS = 120;
const SLIDE = 16;

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades and slides its content in when it mounts, so each step needs a `key` of its own. */
export function StepFade(props: Props & { direction: 'forward' | 'back'; animate: boolean }) {
  const reduce = useReduceMotion();
  const shown = useSharedValue(props.animate ? 0 : 1);
  // With a sign of 1, forward content starts 16 to the right. When `shown` is 0.25, it is still
  // 0.75 × 16 = 12 away.
  const shift = reduce ? 0 : (props.direction === 'forward' ? SLIDE : -SLIDE) * rtlSign();
  useEffect(
    () => shown.set(withTiming(1, reduce ? { ...STEP, duration: REDUCED_MS } : STEP)),
    [shown, reduce],
  );
  const motion = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateX: (1 - shown.get()) * shift }],
  }));
  return <Animated.View style={[props.style, motion]}>{props.children}</Animated.View>;
}

/** Animates its height to that of its content. */
export function SmoothHeight({ style, children }: Props) {
  const reduce = useReduceMotion();
  const height = useSharedValue(0);
  // Sets no height until the first measurement, so the content shows at its natural size instead
  // of being clipped to nothing.
  const outer = useAnimatedStyle(() => (height.get() > 0 ? { height: height.get() } : {}));
  // Takes the first height at once, so the content doesn't unfold on mount.
  const follow = (next: number) => height.set(reduce || height.get() === 0 ? next : withTiming(next, STEP));
  return (
    <Animated.View style={[styles.clip, outer]}>
      <View style={style} onLayout={({ nativeEvent }) => follow(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: clipped } });
