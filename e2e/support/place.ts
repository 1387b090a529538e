import type { Locator } from '@playwright/test';

/** Where a control is once it has come to rest there and can be pressed. */
export async function placeOf(control: Locator) {
  await control.click({ trial: true });
  // A face that comes late moves what lies below its texts.
  await control.evaluate(() => document.fonts.ready.then(() => {}));
  return (await control.boundingBox())!;
}
