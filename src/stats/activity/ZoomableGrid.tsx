import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector, ScrollView } from 'react-native-gesture-handler';
import { clamp, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ActivityGrid, type ScrollerProps } from '@/charts/ActivityGrid';
import { MIN_ZOOMED_CELL } from '@/charts/kit/activityLayout';

interface ZoomableGridProps extends Omit<ComponentProps<typeof ActivityGrid>, 'cellSize' | 'Scroller'> {
  /** The cell size at which the grid fills the screen. Cells get no larger. */
  fitted: number;
}

/** A scroll view that a pinch can interrupt. React Native's own would end the pinch on Android. */
const Scroller = (props: ScrollerProps) => <ScrollView {...props} disallowInterruption={false} />;

/** The activity grid, which can be zoomed with a pinch. */
export function ZoomableGrid({ fitted, ...grid }: ZoomableGridProps) {
  const [zoomed, setZoomed] = useState(Number.POSITIVE_INFINITY);
  const size = useSharedValue(Number.POSITIVE_INFINITY);
  const sizeAtStart = useSharedValue(0);
  const pinch = Gesture.Pinch()
    .onStart(() => sizeAtStart.set(Math.min(size.get(), fitted)))
    .onUpdate(({ scale }) => {
      const next = clamp(Math.round(sizeAtStart.get() * scale), MIN_ZOOMED_CELL, fitted);
      if (next === size.get()) return;
      size.set(next);
      scheduleOnRN(setZoomed, next);
    });
  return (
    <GestureDetector gesture={pinch} touchAction="pan-x">
      <View collapsable={false} style={FILL}>
        <ActivityGrid {...grid} cellSize={Math.min(zoomed, fitted)} showAllRowLabels Scroller={Scroller} />
      </View>
    </GestureDetector>
  );
}

const FILL = { flex: 1 };
