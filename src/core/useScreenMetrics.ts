import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowSize } from '@/platform/windowSize';
import { type ScreenMetrics, screenMetrics } from './metrics';
import { layout, space } from './tokens';

const MAX_CONTENT_WIDTH = 640;

/**
 * The window's measures and the factors by which screens scale their layout. They are laid out upright, so a
 * window wider than tall is measured by its height alone.
 */
export function useScreenMetrics(tabBar = true): ScreenMetrics {
  const { width, height } = useWindowSize();
  return screenMetrics(Math.min(width, height), height, useSafeAreaInsets(), tabBar);
}

/** The padding of most screens' scrolling content, which stays in the middle of a wide window. */
export function useContentPadding(paddingTop: number = layout.gutter) {
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowSize();
  return {
    paddingHorizontal: Math.max(layout.gutter, (width - MAX_CONTENT_WIDTH) / 2),
    paddingTop,
    paddingBottom: bottom + space.xxxl,
  };
}
