/*
 * Filters the list of sessions by words and by subject, then opens rows and goes back to see
 * whether the list is still in place. The page's clock is installed first, because one press is
 * made while it stands still.
 */
import { inNoTime } from './support/clock';
import { placeOf } from './support/place';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

test('sessions are found by word and by subject, and the list keeps its place behind an open one', async () => {
  const { open, page, press } = await openApp({ database: await sampleDatabase() });
  const search = page.getByRole('textbox');
  const rows = page.getByRole('button', { name: /^View .* session details$/ });
  const subjects = async () => new Set(await rows.evaluateAll((all) => all.map((row) => row.ariaLabel)));

  await page.clock.install();
  await open('/sessions');
  await search.fill('chain rule, left hand');
  await expect
    .poll(subjects)
    .toEqual(new Set(['View Mathematics session details', 'View Piano session details']));
  await press('Piano');
  await expect.poll(subjects).toEqual(new Set(['View Piano session details']));
  // Both filters must hold at once: these words belong to Mathematics, while Piano is still
  // chosen.
  await search.fill('chain rule');
  await page.getByRole('alert').getByText('No sessions match').waitFor();
  await press('Clear filters');
  await expect.poll(async () => (await subjects()).size).toBe(5);

  // The tip below the field outlasts the focus for a moment, or the rows would move during the click.
  await search.click();
  await page.getByText('Tip: use commas').waitFor();
  const row = await placeOf(rows.first());
  // Near the row's lower edge, where rows moving up by more than 4 pixels would put the next one
  // under the pointer.
  await page.mouse.move(row.x + 40, row.y + row.height - 4);
  await inNoTime(page, async () => {
    await page.mouse.down();
    await page.clock.runFor(50);
    await page.mouse.up();
  });
  await press('Go back');

  // Scrolls down to another row, and presses it at once.
  await page.mouse.move(200, 600);
  // The handle stays with the row that was first, where a locator would look for the first one
  // anew. A row taken out of the page measures 0 and passes the wait below too.
  const [top] = await rows.elementHandles();
  await page.mouse.wheel(0, 20_000);
  await page.waitForFunction((row) => (row as Element).getBoundingClientRect().bottom <= 0, top);
  await rows.last().click();
  await press('Go back');
  await search.waitFor();
  const tops = () => rows.evaluateAll((all) => all.map((element) => element.getBoundingClientRect().top));
  await expect.poll(async () => (await tops()).some((y) => y > 200 && y < 900)).toBe(true);
});
