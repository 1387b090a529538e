import { lh } from '@/core/tokens';
import { useScreenMetrics } from '@/core/useScreenMetrics';
import { useWindowSize } from '@/platform/windowSize';
import { type HomeMetrics, homeMetrics, LABEL_LINE } from './homeMetrics';

const WIDEST_CONTENT = 608;
const LOWEST_COLUMN = 520;

/** Returns the sizes for the current window. In a wide one, the content is centred. */
export function useHomeMetrics(extra = 0): HomeMetrics & { isSideBySide: boolean } {
  const { width, height } = useWindowSize();
  const screen = useScreenMetrics();
  // Whether the window is too low for the ring below goal and subjects, and wide enough for it next to them.
  const isSideBySide = height < LOWEST_COLUMN && width >= WIDEST_CONTENT;
  const line = lh(LABEL_LINE);
  const freed = isSideBySide ? homeMetrics(screen, 0, line).topBlockHeight : 0;
  const metrics = homeMetrics(screen, extra - freed, line);
  return { ...metrics, isSideBySide, gutter: Math.max(metrics.gutter, (width - WIDEST_CONTENT) / 2) };
}
