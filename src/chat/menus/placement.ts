import { REACTIONS } from '../rules';
import type { Rect } from '../screen/state';

export const BAR = { width: 42 * REACTIONS.length + 8, height: 48 } as const;
/** To the bubble. */
const GAP = 8;
/** To the edges; to the left one also where the bar all but fills the screen. */
const MARGIN = 12;

/** Above the bubble where there is room, else below it, flush with its outer edge. `area` holds the bar. */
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
