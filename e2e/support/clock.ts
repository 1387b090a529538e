import type { Page } from '@playwright/test';

/** Far enough ahead that the page's clock hasn't passed it when the order arrives. */
const AHEAD_MS = 10_000;

/** For steps that must follow each other quickly: the page's installed clock leaps a little, then stands meanwhile. */
export async function inNoTime(page: Page, steps: () => Promise<unknown>): Promise<void> {
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + AHEAD_MS);
  await steps();
  await page.clock.resume();
}
