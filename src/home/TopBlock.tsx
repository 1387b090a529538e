/*
 * Drives opacity, height, margins and shift from one shared value, 1 when open and 0 when folded.
 * React only starts the change; Reanimated then updates the style without rendering the children
 * again.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { hiddenProps } from '@/platform/control';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { useHomeMetrics } from './useHomeMetrics';

const FOLD = { duration: 500, easing: Easing.bezier(0.4, 0, 0.2, 1) };

/** What the student sets before a run, folded away while one goes. */
export function TopBlock({ children }: { children: ReactNode }) {
  const { sectionMarginTop, sectionMarginBottom, topBlockHeight, gutter } = useHomeMetrics();
  const isRunning = useStudyTimer((state) => state.isRunning);
  // Starts at the matching end, so mounting during a run shows no folding.
  const open = useSharedValue(isRunning ? 0 : 1);
  const height = useSharedValue(0);
  useEffect(() => open.set(withTiming(isRunning ? 0 : 1, FOLD)), [isRunning, open]);

  // Halfway, with content 300 high and a topBlockHeight of 240, maxHeight is 150 and the shift is
  // -10. Before the first layout the measured height is 0 and topBlockHeight applies.
  const fold = useAnimatedStyle(() => {
    const part = open.get();
    return {
      opacity: part,
      maxHeight: part * Math.max(height.get(), topBlockHeight),
      marginTop: part * sectionMarginTop,
      marginBottom: part * sectionMarginBottom,
      transform: [{ translateY: (part - 1) * 20 }],
    };
  });
  // The inner view is measured because the outer one is clipped.
  return (
    // The chips run on to the screen's edges.
    <Animated.View
      {...hiddenProps(isRunning)}
      style={[{ overflow: 'hidden', marginHorizontal: -gutter, paddingHorizontal: gutter }, fold]}
    >
      <View onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  );
}
