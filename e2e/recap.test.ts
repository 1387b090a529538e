/*
 * Follows the recap from the home tab to the downloaded picture. A fake clock lets the test hold a
 * page of the story for seconds without waiting for them. The picture is then checked by its file
 * header and by two of its pixels, and the share page is opened again to see that the color was
 * kept.
 */
import { readFileSync } from 'node:fs';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

test('the story opens from the home tab, stops while it is held, and ends with a picture', async () => {
  const app = await openApp({ database: await sampleDatabase(), reducedMotion: true });
  const { open, page, press, sees, button } = app;
  await page.clock.install();
  await open('/');
  await press('More options');
  await press(/recap$/i);
  await button('Tap to continue').press('Escape');
  await press('More options');
  await press(/recap$/i);
  await sees('WRAPPED');

  // Holds the story for longer than a page lasts, then slides off it, so that the release is no tap.
  await page.mouse.move(300, 500);
  await page.mouse.down();
  // Leaves out the digits, so that a changed number alone doesn't count as another page.
  const words = async () => (await page.getByRole('region').innerText()).replace(/\d/g, '');
  const held = await words();
  await page.clock.runFor(6000);
  expect(await words()).toBe(held);
  await page.mouse.move(300, 900);
  await page.mouse.up();
  // The installed clock also runs on by itself, so after the release the story reaches its next
  // page while this polls.
  await expect.poll(words).not.toBe(held);

  // Turns one page per attempt until the last one offers to share. The failed check makes `toPass`
  // try again, at once because of the interval of 0, so the test needn't know how many pages there
  // are.
  await expect(async () => {
    await button('Tap to continue').press('Enter');
    expect(await button('Share my Wrapped').isVisible()).toBe(true);
  }).toPass({ intervals: [0] });
  await press('Share my Wrapped');
  await expect(page.getByRole('tab', { name: 'Month', selected: true })).toBeVisible();

  await press('Color 16');
  const download = page.waitForEvent('download');
  await press('Share');
  const png = readFileSync(await (await download).path());
  // A PNG file has its name in bytes 1 to 3, and its width and height as big-endian numbers at 16
  // and 20.
  expect([png.toString('ascii', 1, 4), png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([
    'PNG',
    1440,
    2160,
  ]);

  // The card has the light background of "Color 16", and its rounded corner is transparent.
  const [middle, corner] = await page.evaluate(async (bytes) => {
    // The browser decodes the picture here, as Node has no decoder for images of its own.
    const picture = await createImageBitmap(await (await fetch(`data:image/png;base64,${bytes}`)).blob());
    const canvas = new OffscreenCanvas(picture.width, picture.height).getContext('2d')!;
    canvas.drawImage(picture, 0, 0);
    return [canvas.getImageData(1400, 1080, 1, 1), canvas.getImageData(0, 0, 1, 1)].map(({ data }) => [
      ...data,
    ]);
  }, png.toString('base64'));
  // The pixel lies 40 from the right edge, halfway down. The smallest of its four values counts,
  // so it must be both light and nearly opaque.
  expect(Math.min(...middle!)).toBeGreaterThan(200);
  expect(corner).toEqual([0, 0, 0, 0]);

  await open('/share');
  await expect(button('Color 16')).toHaveAttribute('aria-pressed', 'true');
});
