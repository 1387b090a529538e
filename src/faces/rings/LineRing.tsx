/*
 * Shows the progress as a straight bar between the time and the status. There is no ring, but
 * `ringGeometry` still supplies the measures, and `strokeWidth` sets the bar's thickness.
 */
import { View } from 'react-native';
import Animated, { clamp, useAnimatedStyle } from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { layout, square } from '../shapes/layout';
import { RingTime, ringTimeSize } from './RingTime';
import { type RingProps, ringGeometry, statusColor } from './ring';
import { StatusLine } from './StatusLine';
import { useRingProgress } from './useRingProgress';

/** The progress as a bar under the clock. */
export function LineRing(props: RingProps) {
  const { progress, size, strokeWidth, displayTime, statusText, accent, colors } = props;
  const { innerD, scale } = ringGeometry(size, strokeWidth);
  const width = 0.72 * innerD;
  const height = Math.max(4, 0.62 * strokeWidth);
  // Shared by the track and its fill, so that both have the same round ends.
  const bar = { height, borderRadius: height / 2 };
  const shown = useRingProgress(progress);
  // The clamp keeps the fill inside the track. It has to be Reanimated's, a worklet, as this runs
  // on the UI thread. With a track of 144, a progress of 0.25 gives 36.
  const fill = useAnimatedStyle(() => ({ width: clamp(shown.get(), 0, 1) * width }));
  return (
    <View style={[layout.centred, square(size)]}>
      <RingTime displayTime={displayTime} fontSize={ringTimeSize(innerD, 0.78)} color={colors.text} />
      <View
        style={[
          layout.clipped,
          bar,
          { width, marginTop: 0.05 * size, backgroundColor: withAlpha(colors.text, 0.1) },
        ]}
      >
        <Animated.View style={[bar, { backgroundColor: accent }, fill]} />
      </View>
      <StatusLine
        text={statusText}
        color={statusColor(props)}
        scale={scale}
        style={{ maxWidth: width, marginTop: 0.045 * size }}
      />
    </View>
  );
}
