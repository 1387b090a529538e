import { card } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { useWindowSize } from '@/platform/windowSize';

/** The width of the page's column of cards. */
export const useColumnWidth = () => useWindowSize().width - 2 * useContentPadding().paddingHorizontal;

/** The width of a chart that spans a card. */
export const useChartWidth = () => useColumnWidth() - 2 * card.padding;
