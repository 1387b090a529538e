import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowSize } from '@/platform/windowSize';
import { type ScreenMetrics, screenMetrics } from './metrics';
import { layout, space } from './tokens';

/** The window's measures and the factors by which screens scale their layout. */
export function useScreenMetrics(tabBar = true): ScreenMetrics {
  const { width, height } = useWindowSize();
  return screenMetrics(width, height, useSafeAreaInsets(), tabBar);
}

/** The padding of most screens' scrolling content. */
export function useContentPadding(paddingTop: number = layout.gutter) {
  const { bottom } = useSafeAreaInsets();
  return { paddingHorizontal: layout.gutter, paddingTop, paddingBottom: bottom + space.xxxl };
}
