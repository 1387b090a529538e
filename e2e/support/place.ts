import type { Locator } from '@playwright/test';

/** Where a control is once it has come to rest there and can be pressed. */
export async function placeOf(control: Locator) {
  await control.click({ trial: true });
  return (await control.boundingBox())!;
}
