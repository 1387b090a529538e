import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenMetrics } from '@/core/metrics';
import { type HomeMetrics, homeMetrics } from './homeMetrics';

/** The sizes for the current window; one wider than tall is measured by its height alone, so that all fits in. */
export function useHomeMetrics(): HomeMetrics {
  const { width, height } = useWindowDimensions();
  return homeMetrics(screenMetrics(Math.min(width, height), height, useSafeAreaInsets()));
}

/** On a wide screen the tab's content stands in the middle. */
export const pageColumn = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const;
