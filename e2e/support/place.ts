import type { Locator } from '@playwright/test';

/** Waits until a control has stopped moving and can be pressed. Returns its position. */
export async function placeOf(control: Locator) {
  await control.click({ trial: true });
  // A font that loads late moves everything below its texts.
  await control.evaluate(() => document.fonts.ready.then(() => {}));
  return (await control.boundingBox())!;
}
