import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowSize } from '@/platform/windowSize';
import { type ScreenMetrics, screenMetrics } from './metrics';
import { layout, space } from './tokens';

const MAX_CONTENT_WIDTH = 640;

/**
 * Returns the window's size and the factors by which screens scale their layout. Layouts are upright, so a
 * window counts as no wider than tall.
 */
export function useScreenMetrics(tabBar = true): ScreenMetrics {
  const { width, height } = useWindowSize();
  return screenMetrics(Math.min(width, height), height, useSafeAreaInsets(), tabBar);
}

/** Returns the padding of most screens' scrolling content, which centres it in a wide window. */
export function useContentPadding(paddingTop: number = layout.gutter) {
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowSize();
  return {
    paddingHorizontal: Math.max(layout.gutter, (width - MAX_CONTENT_WIDTH) / 2),
    paddingTop,
    paddingBottom: bottom + space.xxxl,
  };
}
