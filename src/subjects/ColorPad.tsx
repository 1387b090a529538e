/*
 * Turns touches, arrow keys and accessibility actions into a position between 0 and 1 on each
 * axis. Every input ends in `choose`, which writes the shared `point` and then reports it through
 * `onMove`. The thumb is drawn from `point` and the measured size, so it also follows when the
 * owner of `point` changes it.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { stroke } from '@/core/tokens';
import { actionProps } from '@/platform/control';
import { useMeantTouch } from '@/ui';

export const THUMB = 22;
/**
 * Fifty steps cross the whole pad.
 */
const KEY_STEP = 0.02;

/** A position on a pad: 0 to 1 from left to right, and from top to bottom. */
export interface PadPoint {
  readonly x: number;
  readonly y: number;
}

interface ColorPadProps {
  point: SharedValue<PadPoint>;
  onMove: (point: PadPoint) => void;
  /** For a bar, on which only the horizontal position can be chosen. */
  horizontal?: boolean;
  thumbColor: string;
  ringColor: string;
  label: string;
  value: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A surface on which a finger picks a position. The slider's thumb follows the finger without waiting for the
 * JavaScript thread.
 */
export function ColorPad(props: ColorPadProps) {
  const { point, onMove, horizontal = false, thumbColor, ringColor, label, value, style, children } = props;
  const { colors } = useTheme();
  // Stays 0 by 0 until the first layout. Until then touches are ignored and the thumb is
  // invisible.
  const size = useSharedValue({ width: 0, height: 0 });
  const { isMeant, judge } = useMeantTouch();

  function choose(x: number, y: number) {
    'worklet';
    // A finger that slides off the edge keeps choosing the edge: 1.2 becomes 1. A bar holds the
    // thumb at half its height.
    const chosen = { x: clamp(x, 0, 1), y: horizontal ? 0.5 : clamp(y, 0, 1) };
    point.set(chosen);
    // Gestures run this on the UI thread, while `onMove` is an ordinary function of the JavaScript
    // thread and can't be called directly from there.
    scheduleOnRN(onMove, chosen);
  }

  function touch({ x, y }: { x: number; y: number }) {
    'worklet';
    const { width, height } = size.get();
    if (width > 0 && isMeant.get()) choose(x / width, y / height);
  }
  const drag = Gesture.Pan()
    .minDistance(0)
    .onBegin((event) => {
      // Must come before `touch`, which reads the verdict from `isMeant`. With this order a mere
      // tap already picks a position.
      judge(event);
      touch(event);
    })
    .onUpdate(touch);

  // Subtracting half the thumb centres it on the point: at x 0.25 on a width of 200, the left edge
  // is at 50 - 11 = 39.
  const thumb = useAnimatedStyle(() => {
    const { width, height } = size.get();
    const { x, y } = point.get();
    return {
      opacity: width > 0 ? 1 : 0,
      transform: [{ translateX: x * width - THUMB / 2 }, { translateY: y * height - THUMB / 2 }],
    };
  });

  // Reads the point when the key is pressed, not when rendering, so repeated presses add up.
  const step = (x: number, y: number) => () => {
    const from = point.get();
    choose(from.x + x, from.y + y);
  };
  // The vertical position counts from the top, so going up subtracts. On a two-dimensional pad,
  // increment and decrement move vertically, and the sideways steps have only keys.
  const steps = horizontal
    ? [
        { name: 'increment', key: 'ArrowRight', run: step(KEY_STEP, 0) },
        { name: 'decrement', key: 'ArrowLeft', run: step(-KEY_STEP, 0) },
      ]
    : [
        { name: 'increment', key: 'ArrowUp', run: step(0, -KEY_STEP) },
        { name: 'decrement', key: 'ArrowDown', run: step(0, KEY_STEP) },
        { key: 'ArrowRight', run: step(KEY_STEP, 0) },
        { key: 'ArrowLeft', run: step(-KEY_STEP, 0) },
      ];

  return (
    <GestureDetector gesture={drag}>
      <View
        {...actionProps(steps)}
        role="slider"
        aria-label={label}
        aria-valuetext={value}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => {
          const { width, height } = nativeEvent.layout;
          size.set({ width, height });
        }}
        style={[{ outlineColor: colors.accent }, style]}
      >
        {children}
        <Animated.View
          pointerEvents="none"
          style={[styles.thumb, { backgroundColor: thumbColor, borderColor: ringColor }, thumb]}
        />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  thumb: {
    position: 'absolute',
    top: 0,
    // Positions count from the left in every layout, so this isn't `start`.
    left: 0,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: stroke.thick,
  },
});
