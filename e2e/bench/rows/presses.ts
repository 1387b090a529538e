/*
 * Measures how much script a press causes, with all five tabs opened beforehand so that their
 * re-rendering counts too. `stopwatch` gathers the times under a label for each kind of press. A
 * round starts and ends on the home tab without a run or a dialog, which is what lets the next
 * round repeat the same presses.
 */
import type { Locator } from '@playwright/test';
import { type App, startBrowser } from '../../support/browser';
import { placeOf } from '../../support/place';
import { sampleDatabase } from '../../support/sampleDatabase';
import { median, pageMetrics, print } from '../measure';

const ROUNDS = 9;
/** The hidden tabs re-render later than the one in front. */
const SETTLE_MS = 2000;
/** A shorter run gets no celebration. */
const RUN_MS = 6000;

/** Measures the script time of a press, without the time that it takes to find the control. */
async function stopwatch(app: App) {
  const { page } = app;
  const metric = await pageMetrics(app);
  const spent = new Map<string, number[]>();
  // Counts whatever script runs until the page has settled, not just the handler of the press. The
  // waiting itself adds nothing, as the metric grows only while script runs.
  async function time(what: string, press: () => Promise<void>) {
    const before = await metric('ScriptDuration');
    await press();
    await page.waitForTimeout(SETTLE_MS);
    const ms = ((await metric('ScriptDuration')) - before) * 1000;
    spent.set(what, [...(spent.get(what) ?? []), ms]);
  }
  return {
    spent,
    async press(what: string, control: Locator) {
      const { x, y, width, height } = await placeOf(control);
      // Clicks at a point found beforehand, because a click through the locator would look the
      // control up within the measured time.
      await time(what, () => page.mouse.click(x + width / 2, y + height / 2));
    },
    async close(what: string) {
      // Makes sure that there is a dialog for Escape to close.
      await page.locator('[data-floating] [role=dialog]').waitFor();
      await time(what, () => page.keyboard.press('Escape'));
    },
  };
}

export default async function benchPresses() {
  console.log('\nScript time for a press, all tabs being open');
  const browser = await startBrowser();
  const app = await browser.openApp({ database: await sampleDatabase() });
  const { page, button, texts } = app;
  await app.open('/');
  const tab = (name: keyof typeof texts.tabs) => page.getByRole('tab', { name: texts.tabs[name] });
  // Ends with the home tab, where the rounds begin.
  for (const name of ['stats', 'friends', 'achievements', 'settings', 'home'] as const) {
    await tab(name).click();
    await page.waitForTimeout(SETTLE_MS);
  }
  const { spent, press, close } = await stopwatch(app);
  for (let round = 0; round < ROUNDS; round++) {
    await press('another tab', tab('friends'));
    await press('back to the home tab', tab('home'));
    await press('opening a menu', button(texts.home.moreOptions));
    await close('closing it');
    await press('START', button(texts.home.cta.start));
    // Comes on top of the 2 s that `press` has already waited, so the run lasts about 8 s. Without
    // a celebration, `close` would wait for its dialog in vain.
    await page.waitForTimeout(RUN_MS);
    await press('STOP, with its celebration', button(texts.home.cta.stop));
    await close('closing that');
  }
  // A Map keeps the order of insertion, so the rows come out in the order of the presses.
  for (const [what, times] of spent) print(what, median(times), 'ms');
  await browser.close();
}
