import type { Page } from '@playwright/test';

/** Far enough ahead that the page's clock hasn't passed that time when the command to pause arrives. */
const AHEAD_MS = 10_000;

/**
 * Runs steps that must follow each other quickly. The page's installed clock jumps a little ahead, and then
 * stands still until they are done.
 */
export async function inNoTime(page: Page, steps: () => Promise<unknown>): Promise<void> {
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + AHEAD_MS);
  await steps();
  await page.clock.resume();
}
