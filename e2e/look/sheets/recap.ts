/*
 * Shows the story page by page, then the share page with different periods and colors.
 */
import type { App } from '../../support/browser';
import type { Sheet } from '../sheet';

const ENTRANCE_MS = 1600;

/**
 * Each view opens the story anew and taps its way forward: `storyPage(2)` taps twice and is
 * captioned "page 3".
 */
const storyPage = (taps: number) => ({
  path: '/wrapped',
  caption: `page ${taps + 1}`,
  press: Array<string>(taps).fill('wrapped.story.tapToContinue'),
  act: ({ page }: App) => page.waitForTimeout(ENTRANCE_MS),
});

/**
 * Allows no digit besides the number itself, so 2 finds "Color 2" but not "Color 12".
 */
const inTheme = (index: number) => (app: App) => app.press(new RegExp(`^\\D*${index}\\D*$`));

export const sheets: Sheet[] = [
  { views: [0, 1, 2, 3, 4, 5, 6, 7].map(storyPage) },
  {
    views: [
      { path: '/share' },
      {
        path: '/share',
        caption: 'the weeks',
        act: ({ page }) => page.getByRole('button', { name: /\d.*[-–].*\d/ }).click(),
      },
      { path: '/share?period=month', act: inTheme(2) },
      { path: '/share?period=year', act: inTheme(16) },
      { path: '/wrapped?year=2020&month=0' },
    ],
  },
];
