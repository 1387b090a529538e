import { expect, test } from 'vitest';
import { lerp, screenMetrics } from './metrics';

const insets = { top: 24, bottom: 48, left: 0, right: 0 };

test('a small phone is scaled by its height and width, whichever way it is held', () => {
  const metrics = screenMetrics(360, 800, insets);
  expect(metrics).toMatchObject({ H: 800, W: 360, usable: 652, lt: 0, bottomInset: 72 });
  expect(metrics.t).toBeCloseTo(0.633, 3);
  expect(metrics.wt).toBeCloseTo(0.364, 3);
  expect(screenMetrics(800, 360, insets)).toMatchObject({ usable: 652, t: metrics.t, wt: metrics.wt });
  expect(screenMetrics(820, 1180, insets, false)).toMatchObject({ usable: 1108, t: 1, wt: 1, lt: 1 });
});

test.each([
  [0.5, 11, 14, 13],
  [0, 250, 325, 250],
  [1, 250, 325, 325],
])('%s of the way from %s to %s is %s', (t, a, b, expected) => {
  expect(lerp(t, a, b)).toBe(expected);
});
