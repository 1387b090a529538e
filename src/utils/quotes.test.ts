/*
 * Slides a window of 61 draws over 2000, so a quote that returns too early fails.
 */
import { expect, test } from 'vitest';
import { quoteDrawer } from './quotes';

test('A quote comes back after 60 others at the earliest', () => {
  const draw = quoteDrawer();
  const drawn = Array.from({ length: 2000 }, draw);
  for (let end = 61; end <= drawn.length; end++) {
    expect(new Set(drawn.slice(end - 61, end)).size).toBe(61);
  }
  // Cycling through just 61 quotes would pass the loop.
  expect(new Set(drawn).size).toBeGreaterThan(150);
});
