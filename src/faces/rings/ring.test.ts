import { expect, test } from 'vitest';
import { contrast } from '@/core/color';
import { APP_COLORS, resolveTheme, subjectColorFor } from '@/core/theme';
import { DARK_CANVAS } from '../shapes/colors';
import { polar } from '../shapes/polar';
import { accentInk, ringCanvas, ringGeometry, travelled } from './ring';

test('A ring touches its box, with room around it for what reaches further out', () => {
  const { radius, innerD, scale } = ringGeometry(300, 9);
  expect([radius, innerD, scale]).toEqual([145.5, 291, 1]);
  expect(ringCanvas(300)).toEqual({ pad: 4, svgSize: 308, cx: 154, cy: 154 });
  expect(ringCanvas(300, 10).svgSize).toBe(320);
});

test.each([
  [0, 100, 50],
  [90, 150, 100],
  [180, 100, 150],
])('%d degrees point to %d, %d', (degrees, x, y) => {
  const point = polar(100, 100, 50, degrees);
  expect([point.x, point.y].map(Math.round)).toEqual([x, y]);
});

test('Small steps of the progress set its direction; a jump or a standstill keeps it', () => {
  let travel = { progress: 0.5, direction: 1 };
  const directions = [0.4, 0.39, 0.39, 1, 0.99, 1].map((progress) => {
    travel = travelled(travel, progress);
    return travel.direction;
  });
  expect(directions).toEqual([1, -1, -1, -1, -1, 1]);
});

test.each(['light', 'dark', 'oled'])(
  'small texts in any subject colour can be read in the %s theme',
  (theme) => {
    for (const { primary } of APP_COLORS) {
      for (const ground of [resolveTheme(theme).background, DARK_CANVAS]) {
        const ink = accentInk(subjectColorFor(primary, theme), ground);
        expect(contrast(ink, ground)).toBeGreaterThanOrEqual(4.5);
      }
    }
  },
);
