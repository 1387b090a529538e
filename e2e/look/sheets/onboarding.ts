/*
 * Shows each step of the onboarding. A view opens the start page and moves on from there by
 * `index` steps, so it doesn't build on the view before it.
 */
import { stepOn } from '../../support/firstRun';
import type { Sheet, View } from '../sheet';

const step = (index: number, caption: string, act?: View['act']): View => ({
  path: '/',
  caption,
  async act(app) {
    await stepOn(app.page, index);
    await act?.(app);
  },
});

export const sheets: Sheet[] = [
  {
    settings: { onboarding_complete: false },
    device: { notifications: 'default', simulatedModule: {} },
    views: [
      step(0, 'welcome'),
      step(1, 'groups'),
      step(2, 'metrics'),
      step(3, 'app blocker, noise'),
      step(3, 'app blocker, calm', ({ page }) => page.waitForTimeout(2300)),
      step(4, 'subjects', async ({ page }) => {
        // A chosen chip leaves the list of unselected ones, which `nth` counts anew each time. So
        // these clicks hit the chips that stood at 2, 4 and 6 at first.
        for (const chip of [2, 3, 4])
          await page.locator('[aria-selected=false], [aria-pressed=false]').nth(chip).click();
      }),
      step(5, 'goal'),
      step(6, 'notifications'),
    ],
  },
];
