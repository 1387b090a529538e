import { lerp, type ScreenMetrics } from '@/core/metrics';
import { clamp } from '@/core/numbers';

export const LABEL_LINE = 16;
const TOP_BLOCK_SLACK = 4;
const RING_SLACK = 32;
const SMALLEST_RING = 132;

/**
 * Returns all sizes of the home tab. The ring gets the height that the other parts leave. `extra` is the
 * height of parts that aren't always there, `labelLine` a label's line height in the current script.
 */
export function homeMetrics(
  { W, usable, insets, t, wt, lt, gutter }: ScreenMetrics,
  extra = 0,
  labelLine = LABEL_LINE,
) {
  const headerTop = insets.top + lerp(t, 4, 10);
  const headerControl = lerp(wt, 34, 38);
  const sizes = {
    gutter,
    headerTop,
    headerControl,
    bodyTop: headerTop + headerControl + lerp(t, 6, 9),
    menuTop: headerTop + headerControl + 8,
    bodyBottom: lerp(t, 4, 12),
    titleSize: lerp(wt, 20, 26),
    cardPad: lerp(t, 11, 14),
    cardRadius: 18,
    cardGap: 8,
    barHeight: 6,
    cardMarginBottom: lerp(t, 10, 14),
    labelGap: lerp(t, 6, 10),
    chipPadX: lerp(t, 14, 18),
    chipPadY: lerp(t, 8, 11),
    sectionMarginTop: lerp(t, 4, 7),
    sectionMarginBottom: lerp(t, 8, 20),
    ctaHeight: lerp(t, 52, 60),
    ctaTextSize: lerp(t, 17, 19),
    quoteSize: lerp(t, 11, 15),
    quoteGap: lerp(t, 8, 20),
  };

  // The line height of the goal card's texts and of the chips' labels.
  const textLine = labelLine + 2;
  const goalCard = 2 * sizes.cardPad + textLine + sizes.cardGap + Math.max(sizes.barHeight, textLine);
  const chipRow = 2 * sizes.chipPadY + textLine;
  const topBlockHeight =
    goalCard + sizes.cardMarginBottom + labelLine + sizes.labelGap + chipRow + TOP_BLOCK_SLACK;

  const taken =
    sizes.bodyTop +
    sizes.sectionMarginTop +
    topBlockHeight +
    sizes.sectionMarginBottom +
    RING_SLACK +
    sizes.ctaHeight +
    sizes.bodyBottom;
  const room = Math.min(W - 2 * gutter, usable - taken - extra);
  const ringSize = clamp(room, SMALLEST_RING, lerp(lt, 300, 460));
  return { ...sizes, topBlockHeight, ringSize, ringStroke: clamp(Math.round(ringSize * 0.03), 5, 10) };
}

export type HomeMetrics = ReturnType<typeof homeMetrics>;
