import type { App } from './browser';

/** Studies on the home tab until a run counts, and closes its celebration: a moment to ask for a rating. */
export async function askedForRating({ page, press }: App): Promise<void> {
  await press(/Start studying/i);
  await page.waitForTimeout(5500);
  await press(/^stop$/i);
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: '5 stars' }).waitFor();
}
