import { REACTIONS } from '../rules';
import type { Rect } from '../screen/state';

export const BAR = { width: 42 * REACTIONS.length + 8, height: 48 } as const;
/** The distance to the bubble. */
const GAP = 8;
/** The least distance to the edges of `area`. Smaller on the right if the bar nearly fills the width. */
const MARGIN = 12;

/**
 * Places the bar above the bubble or, if there is no room, below it, aligned with the bubble's left or right
 * edge. The result is relative to `area`.
 */
export function placeBar(bubble: Rect, area: Rect, flushRight: boolean) {
  const above = bubble.y - area.y - BAR.height - GAP;
  const below = Math.min(bubble.y - area.y + bubble.height + GAP, area.height - BAR.height - MARGIN);
  const width = Math.min(BAR.width, area.width - 2 * GAP);
  const left = bubble.x - area.x + (flushRight ? bubble.width - width : 0);
  return {
    width,
    top: above >= MARGIN ? above : below,
    left: Math.max(MARGIN, Math.min(left, area.width - width - MARGIN)),
  };
}
