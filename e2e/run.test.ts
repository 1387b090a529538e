/*
 * Takes a study run through a real browser from start to stop, with the page's clock moved on by
 * hand, and looks for its note in the session list. One browser serves the file, while the test
 * opens and closes its own device.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startBrowser } from './browser';
import { sampleRecord } from './sampleRecord';

let browser: Awaited<ReturnType<typeof startBrowser>>;

beforeAll(async () => {
  browser = await startBrowser();
});
afterAll(() => browser.close());

test('a saved run is celebrated and takes a note', async () => {
  const record = await sampleRecord({ goal_hours: 18 });
  const { open, page, faults, close } = await browser.openApp({ record });
  await page.clock.install();
  await open('/');
  await page.getByRole('button', { name: 'START STUDYING' }).click();
  await page.clock.fastForward('25:00');
  await page.getByRole('button', { name: 'STOP' }).click();

  const celebration = page.getByRole('dialog', { name: 'Session Complete' });
  // Leaves out the last digit, since the clock also runs on between the clicks: 25 minutes may
  // have become 00:25:01.
  await celebration.getByText('00:25:0').waitFor();
  await celebration.getByRole('button', { name: 'Add a note' }).click();
  await page.getByRole('textbox', { name: 'Session note' }).fill('Lenses and mirrors');
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  await open('/sessions');
  await page.getByText('Lenses and mirrors').waitFor();
  expect(faults).toEqual([]);
  await close();
});
