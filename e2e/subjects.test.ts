/*
 * Adds two subjects on a first start, moves rows by keyboard and by pointer, and checks the order
 * on the page, on the home tab and after a fresh load, with the colours beside it.
 */
import { passFirstRun } from './support/firstRun';
import { expect, openApp, test } from './support/test';

test('subjects keep the colour and the place that they were given', async () => {
  const { open, page, button } = await openApp();
  const row = (name: string) => page.getByRole('listitem', { name });
  // Sorts by place on the screen, because a moved row may stand elsewhere in the document.
  const rows = () =>
    page
      .getByRole('listitem')
      .evaluateAll((items) =>
        items
          .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
          .map(
            (item) => `${item.ariaLabel} ${getComputedStyle(item.children[0] as Element).backgroundColor}`,
          ),
      );

  await open('/');
  await passFirstRun(page);
  await button('+ Add Subject').click();
  await page.getByRole('textbox').fill('Physics');
  await button('Purple').click();
  await button('Add').click();
  await page.getByRole('textbox').waitFor({ state: 'detached' });
  await button('+ Add Subject').click();
  await page.getByRole('textbox').fill('Art');
  await button('Custom color').click();
  // The short form without # stands for #00CC88, which is rgb(0, 204, 136) below.
  await page.getByLabel('Hex color code').fill('0c8');
  await button('Use color').click();
  await button('Add').click();

  await page.getByRole('button', { name: 'Rearrange' }).click();
  await row('All').focus();
  // Turns All, Physics, Art into Physics, All, Art. The drag then puts Art on top.
  await page.keyboard.press('ArrowDown');
  await expect.poll(async () => (await rows())[0]).toMatch(/^Physics/);
  // `hover` waits until the row has stopped moving.
  await row('Physics').hover();
  const [from, to] = [await row('Art').boundingBox(), await row('Physics').boundingBox()];
  if (!from || !to) throw new Error('The rows are not to be seen');
  // The handle is at the row's right end, 28 pixels in from its edge.
  const handle = from.x + from.width - 28;
  await page.mouse.move(handle, from.y + 26);
  await page.mouse.down();
  // Moves in small steps, so the page sees the row dragged across the others and not one leap.
  await page.mouse.move(handle, to.y, { steps: 8 });
  await page.mouse.up();

  const order = ['Art rgb(0, 204, 136)', 'Physics rgb(137, 100, 248)', 'All rgb(82, 123, 255)'];
  await expect.poll(rows).toEqual(order);
  await button('Go back').click();
  // The home tab shows the stored order.
  const chips = page.getByRole('button', { name: /^(Art|Physics|All)$/ });
  await expect.poll(() => chips.allInnerTexts()).toEqual(['Art', 'Physics', 'All']);
  await open('/rearrange-subjects');
  await expect.poll(rows).toEqual(order);
});
