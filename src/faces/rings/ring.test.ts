/*
 * Checks the pure functions behind the ring faces with plain numbers, so no component is rendered:
 * the measures, the angles, the direction of travel and the status colour.
 */
import { expect, test } from 'vitest';
import { contrast } from '@/core/color';
import { APP_COLORS, resolveTheme, subjectColorFor } from '@/core/theme';
import { polar } from '../shapes/polar';
import { type RingProps, ringCanvas, ringGeometry, statusColor, travelled } from './ring';

test('A ring touches its box, and its canvas has a margin for parts beyond that', () => {
  const { radius, innerD, scale } = ringGeometry(300, 9);
  expect([radius, innerD, scale]).toEqual([145.5, 291, 1]);
  expect(ringCanvas(300)).toEqual({ pad: 4, svgSize: 308, cx: 154, cy: 154 });
  // The overhang of 10 outweighs the default margin of 4, which gives 300 + 2 * 10.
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
  // 0.5 to 0.4 exceeds STEP and keeps 1; 0.4 to 0.39 turns it to -1. The repeated 0.39 has sign 0,
  // which falls back to the last direction, and the leap to 1 keeps -1.
  const directions = [0.4, 0.39, 0.39, 1, 0.99, 1].map((progress) => {
    travel = travelled(travel, progress);
    return travel.direction;
  });
  expect(directions).toEqual([1, -1, -1, -1, -1, 1]);
});

test.each(['light', 'dark', 'oled'])(
  'in the %s theme, a status has the exact subject colour unless that could not be read',
  (theme) => {
    const colors = resolveTheme(theme);
    for (const { primary } of APP_COLORS) {
      const accent = subjectColorFor(primary, theme);
      // The cast suffices because `statusColor` reads just these three props.
      const worn = statusColor({ isRunning: true, accent, colors } as RingProps);
      expect(contrast(worn, colors.background)).toBeGreaterThanOrEqual(3);
      expect(worn === accent).toBe(contrast(accent, colors.background) >= 3);
    }
  },
);
