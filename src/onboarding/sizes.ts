import { lerp, type ScreenMetrics } from '@/core/metrics';
import { clamp } from '@/core/numbers';
import { layout, space, type TextStyles } from '@/core/tokens';

export const STEP_SUBTITLE_LINES = 2;
export const BACK_BUTTON_SIZE = 44;

/** The height of a one-line title and its subtitle. */
const stepHeaderHeight = (text: TextStyles) =>
  text.screenTitle.lineHeight + 2 + STEP_SUBTITLE_LINES * text.meta.lineHeight;

/** Returns the sizes of the steps' contents on this screen, with the line heights of the current language. */
export function stepSizes({ usable, t, W }: ScreenMetrics, text: TextStyles) {
  const gap = lerp(t, space.md, space.xxl);
  const header = space.sm + BACK_BUTTON_SIZE;
  const footer = space.xxl + 2 * space.lg + text.button.lineHeight;
  const contentHeight = Math.max(240, usable - header - footer - gap - stepHeaderHeight(text));
  const marqueeRowH = lerp(t, 64, 74);
  return {
    gap,
    /** The height that a step's heading leaves for its body. */
    contentHeight,
    heroSize: clamp(lerp(t, 250, 325), 180, Math.min(W - 2 * layout.gutter, contentHeight * 0.55)),
    marqueeRowH,
    marqueeHeight: clamp(Math.round(contentHeight * 0.68), 3 * marqueeRowH, Math.round(contentHeight * 0.76)),
    marqueeInset: lerp(t, space.sm, space.xl),
  };
}

export type StepSizes = ReturnType<typeof stepSizes>;

/** Returns a part of a length, rounded to whole points and kept within limits. */
export const share = (length: number, part: number, low: number, high: number) =>
  clamp(Math.round(length * part), low, high);
