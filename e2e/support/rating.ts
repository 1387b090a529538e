import type { App } from './browser';

export const fifthStar = ({ page }: App) =>
  page.getByRole('dialog').getByRole('button', { name: /^\D*5\D*$/ });

/** Studies until the run counts, and closes its celebration. The app then asks for a rating. */
export async function askedForRating(app: App): Promise<void> {
  const { page, press, texts } = app;
  await press(texts.home.cta.start);
  await page.getByRole('timer', { name: /:(0[6-9]|[1-5]\d)$/ }).waitFor();
  await press(texts.home.cta.stop);
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await fifthStar(app).waitFor();
}
