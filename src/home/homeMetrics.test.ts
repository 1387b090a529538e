/*
 * Pins the results of `homeMetrics` for a few screens, passing window sizes through the real
 * `screenMetrics` so that both are tested together.
 */
import { expect, test } from 'vitest';
import { screenMetrics } from '@/core/metrics';
import { homeMetrics } from './homeMetrics';

/**
 * The side insets are 0, and `extra` and `labelLine` keep their defaults.
 */
const sizesOf = (width: number, height: number, top: number, bottom: number) =>
  homeMetrics(screenMetrics(width, height, { top, bottom, left: 0, right: 0 }));

// For example, topBlockHeight is 70 for the goal card + 13 + 16 + 9 + 38 for the chips + 4 = 150.
test('all sizes on a common phone', () => {
  expect(sizesOf(360, 800, 24, 48)).toEqual({
    gutter: 16,
    headerTop: 32,
    headerControl: 35,
    bodyTop: 75,
    menuTop: 75,
    bodyBottom: 9,
    titleSize: 22,
    cardPad: 13,
    cardRadius: 18,
    cardGap: 8,
    barHeight: 6,
    cardMarginBottom: 13,
    labelGap: 9,
    chipPadX: 17,
    chipPadY: 10,
    sectionMarginTop: 6,
    sectionMarginBottom: 16,
    topBlockHeight: 150,
    ringSize: 300,
    ringStroke: 9,
    ctaHeight: 57,
    ctaTextSize: 18,
    quoteSize: 14,
    quoteGap: 16,
  });
});

// These reach the limits: 132 is the smallest ring, whose 3% is raised to a stroke of 5; 460 is
// the largest, whose 14 is cut to 10.
test.each([
  ['small phone', [320, 568, 20, 0], { topBlockHeight: 136, ringSize: 172, ringStroke: 5 }],
  ['phone without room for the ring', [360, 560, 24, 48], { ringSize: 132, ringStroke: 5 }],
  ['tablet', [1024, 1366, 24, 0], { ringSize: 460, ringStroke: 10 }],
] as const)('%s', (_, [width, height, top, bottom], sizes) => {
  expect(sizesOf(width, height, top, bottom)).toMatchObject(sizes);
});
