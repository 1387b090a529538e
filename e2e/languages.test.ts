/*
 * Checks that long words and wide scripts stay whole and readable in small windows. Each test
 * opens the app in one language and finds its texts through that language's catalogue, so a
 * changed translation needs no change here. Fit is measured in the page: scrollWidth minus
 * clientWidth is the part of a text that is cut off.
 */
import { catalogue as french } from '@/locales/fr';
import { catalogue as japanese } from '@/locales/ja';
import { catalogue as malayalam } from '@/locales/ml';
import { catalogue as tamil } from '@/locales/ta';
import { databaseWith, sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

test('texts in a script that Inter lacks are bold where Latin ones are, and wide words fit a small phone', async () => {
  const { open, page } = await openApp({
    size: { width: 360, height: 640 },
    database: await sampleDatabase({ app_language: 'ta' }),
  });
  await open('/stats');
  for (const name of [tamil.tabs.stats, ...Object.values(tamil.misc.segments)]) {
    // The same text can occur more than once, also where it isn't visible, so the first visible
    // one is measured.
    const label = page.getByText(name, { exact: true }).filter({ visible: true }).first();
    await expect(label).toHaveCSS('font-weight', '600');
    // A label 118 px wide with 130 px of text gives 12; only 0 means that nothing is cut. Polling
    // leaves time for the text to be fitted.
    await expect.poll(() => label.evaluate((line) => line.scrollWidth - line.clientWidth)).toBe(0);
  }
});

test('long texts on a small phone are whole and can be read', async () => {
  const { open, page, press } = await openApp({
    size: { width: 360, height: 640 },
    database: await sampleDatabase({ app_language: 'fr', goal_hours: 12.5 }),
  });
  // Checks both sides of shrinking: the text must not be cut in width or height, nor become
  // smaller than 9 px. It works on the page that is open, so the caller goes there first.
  async function isLegible(text: string) {
    const line = page.getByText(text, { exact: true }).filter({ visible: true });
    const cut = () =>
      line.evaluate((node) => [node.scrollWidth - node.clientWidth, node.scrollHeight - node.clientHeight]);
    // Both measures are rounded to whole pixels, so a difference of 1 can arise without any text
    // being cut.
    await expect.poll(async () => Math.max(...(await cut()))).toBeLessThanOrEqual(1);
    const size = await line.evaluate((node) => Number.parseFloat(getComputedStyle(node).fontSize));
    expect(size).toBeGreaterThanOrEqual(9);
  }
  await open('/');
  await isLegible(french.home.goal.title);
  await page.getByText('Mathematics', { exact: true }).click();
  await press(french.home.cta.start);
  // The catalogue holds the text with its placeholder, while the page shows it filled in.
  await isLegible(french.home.status.studying.replace('{{subject}}', 'Mathematics'));
});

test('a long button in a dialog that springs up is shrunk before it is cut off', async () => {
  const { open, page, press } = await openApp({
    size: { width: 360, height: 640 },
    database: await databaseWith({ app_language: 'ml', goal_hours: 0.5 }, async () => {}),
  });
  await page.clock.install();
  await open('/');
  await press(malayalam.home.cta.start);
  // Thirty minutes reach the goal of 0.5 hours, and the celebration then offers to share the week.
  await page.clock.fastForward('30:00');
  await press(malayalam.home.cta.stop);
  const label = page.getByText(malayalam.home.celebration.shareMyWeek, { exact: true });
  await expect.poll(() => label.evaluate((line) => line.scrollWidth - line.clientWidth)).toBe(0);
});

test('the month’s hours fit on one line, even with a wide unit', async () => {
  const { open, page, button } = await openApp({
    size: { width: 360, height: 640 },
    database: await sampleDatabase({ app_language: 'ja' }),
    reducedMotion: true,
  });
  await open('/wrapped');
  await button(japanese.wrapped.story.tapToContinue).press('Enter');
  // Needs a first digit other than 0 and at least one more character before the unit: "12.5時間"
  // matches, "0時間" doesn't.
  const total = page.getByText(/^[1-9][\d.]+時間$/).last();
  // Divides the height by the font size. At 40 px, one line of 48 px gives 1.2 and two lines give
  // 2.4, so a value below 2 means one line whatever the size.
  await expect
    .poll(() =>
      total.evaluate((node) => node.clientHeight / Number.parseFloat(getComputedStyle(node).fontSize)),
    )
    .toBeLessThan(2);
});

test('in a split screen, all controls of the full-screen clock are visible', async () => {
  const { open, page, press } = await openApp({
    size: { width: 320, height: 360 },
    database: await sampleDatabase({ app_language: 'ta' }),
  });
  await open('/');
  await press(tamil.home.cta.start);
  // During a pause the controls don't hide.
  await press(tamil.home.a11y.pauseSession);
  // The session started and paused on the home page has to outlast this page load.
  await open('/timer-focus');
  await expect(page.getByRole('switch')).toBeInViewport({ ratio: 1 });
});
