import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenMetrics } from '@/core/metrics';
import { useWindowSize } from '@/platform/windowSize';
import { type HomeMetrics, homeMetrics } from './homeMetrics';

const WIDEST_CONTENT = 608;

/**
 * The sizes for the current window. One wider than tall is measured by its height alone, so that all fits in,
 * and on a wide one the content stands in the middle.
 */
export function useHomeMetrics(extra?: number): HomeMetrics {
  const { width, height } = useWindowSize();
  const metrics = homeMetrics(screenMetrics(Math.min(width, height), height, useSafeAreaInsets()), extra);
  return { ...metrics, gutter: Math.max(metrics.gutter, (width - WIDEST_CONTENT) / 2) };
}
