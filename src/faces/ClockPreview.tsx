import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme';
import { useWindowSize } from '@/platform/windowSize';
import type { ClockStyle } from './clockStyles';

/** Returns the window's long and short side, whichever way the device is held. */
export function useClockEdges() {
  const { width, height } = useWindowSize();
  return { longEdge: Math.max(width, height), shortEdge: Math.min(width, height) };
}

interface ClockPreviewProps {
  clock: ClockStyle;
  /** The height follows from the window's aspect ratio. */
  width: number;
  accent: string;
  still: boolean;
}

/** A full-screen clock, scaled down. Give the tile around it the background that `clockCanvas` returns. */
export function ClockPreview({ clock: { Component }, width, accent, still }: ClockPreviewProps) {
  const { colors } = useTheme();
  const edges = useClockEdges();
  const { longEdge, shortEdge } = edges;
  const scale = width / longEdge;
  return (
    <View
      aria-hidden
      pointerEvents="none"
      style={[styles.tile, { width, height: Math.round(shortEdge * scale) }]}
    >
      <View style={[styles.screen, { width: longEdge, height: shortEdge, transform: [{ scale }] }]}>
        <Component time="12:34:56" accent={accent} colors={colors} {...edges} still={still} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  screen: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
