import type { Page } from '@playwright/test';

/** Presses the onboarding's main button as often as `steps` says, in any language. */
export async function stepOn(page: Page, steps: number): Promise<void> {
  for (let step = 0; step < steps; step++) await page.locator('[role=button][aria-busy=false]').click();
}

/** Goes through the onboarding without choosing anything, up to the home tab. */
export async function passFirstRun(page: Page): Promise<void> {
  await stepOn(page, 1);
  await stepOn(page, Number(await page.getByRole('progressbar').getAttribute('aria-valuemax')) - 1);
  await page.getByRole('tab').first().waitFor();
}
