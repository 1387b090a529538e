/*
 * Checks that the bar is kept within the window's width and moves below the bubble once the space
 * above is a single unit too small.
 */
import { expect, test } from 'vitest';
import { placeBar } from './placement';

// The bubble ends 12 before the window's right edge.
test.each([
  [411, 55, 344],
  [360, 12, 344],
  [320, 12, 304],
])('in a window %i wide the bar begins at %i and is %i wide', (width, left, barWidth) => {
  const bubble = { x: width - 112, y: 67, width: 100, height: 40 };
  const place = (y: number) => placeBar({ ...bubble, y }, { x: 0, y: 0, width, height: 600 }, true);
  // Above, 67 - 48 - 8 leaves 11, under the margin of 12, so the bar goes to 67 + 40 + 8 = 115.
  expect(place(67)).toEqual({ width: barWidth, left, top: 115 });
  expect(place(68).top).toBe(12);
});
