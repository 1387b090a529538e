/*
 * Measures how the app starts, how much script and memory that takes, and what a run costs on the
 * home tab and behind another one. All of it happens in one page, so the order counts: memory is
 * read before a run begins, and the run started halfway is still going in the last measurement.
 */
import { type App, startBrowser } from '../../support/browser';
import { sampleDatabase } from '../../support/sampleDatabase';

import { framesDuring, median, pageMetrics, print } from '../measure';

const ROUNDS = 15;

/**
 * Holds the button down and swings up to 80 pixels to either side of the middle. The 100 steps
 * cover about 12.4 radians, which is nearly two full swings.
 */
async function swipe({ page }: App) {
  const { width, height } = page.viewportSize()!;
  await page.mouse.move(width / 2, height / 2);
  await page.mouse.down();
  for (let step = 0; step < 100; step++)
    await page.mouse.move(width / 2 + 80 * Math.sin(step / 8), height / 2);
  await page.mouse.up();
}

export default async function benchHome() {
  console.log('\nThe app in the browser');
  const browser = await startBrowser();
  const app = await browser.openApp({ database: await sampleDatabase() });
  const metric = await pageMetrics(app);
  const home = app.page.getByRole('tab').first();
  const starts: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const start = performance.now();
    // Returns as soon as the navigation is committed, so the wait for the tab, not the load event,
    // decides when the time ends.
    await app.page.goto('/', { waitUntil: 'commit' });
    await home.waitFor();
    starts.push(performance.now() - start);
  }
  print('from navigation to the home tab', median(starts), 'ms');
  // Adds up the sizes after decompression, which can be far more than what went over the network.
  const scriptBytes = await app.page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      // Leaves out the features' screens and the faces, which are loaded later in idle time.
      .filter(({ name }) => name.endsWith('.js') && !/\/(screens|\w+Faces)-/.test(name))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).decodedBodySize, 0),
  );
  print('script loaded for it', scriptBytes / 1e6, 'MB');
  // Without this, the pages of earlier rounds would count too.
  await app.page.requestGC();
  print('memory', (await metric('JSHeapUsedSize')) / 1e6, 'MB');

  await app.page.getByRole('button', { name: 'Start Studying' }).click();
  // Leaves the work of starting the run out of the figure.
  await app.page.waitForTimeout(3000);
  const before = await metric('ScriptDuration');
  await app.page.waitForTimeout(10_000);
  const spent = (await metric('ScriptDuration')) - before;
  // The difference is in seconds and spans ten of them, so × 1000 / 10 gives ms per second: 0.2 s
  // becomes 20 ms.
  print('script time for a second of a run', spent * 100, 'ms');
  print('frames a second while a ring is swiped', await framesDuring(app, () => swipe(app)), '');
  await app.page.getByRole('tab', { name: 'Friends' }).click();
  // Takes the median, because the browser now and then cleans up after earlier pages.
  const seconds: number[] = [];
  for (let second = 0; second < ROUNDS; second++) {
    const before = await metric('TaskDuration');
    await app.page.waitForTimeout(1000);
    seconds.push((await metric('TaskDuration')) - before);
  }
  print('CPU for a second of it on a tab where nothing moves', median(seconds) * 1000, 'ms');
  await browser.close();
}
