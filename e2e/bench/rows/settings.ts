/*
 * Measures the CPU time that the page uses while nobody touches it, from the first run to the home
 * tab. It is one walk through the app: each `watch` measures whatever the steps before it have
 * left on the screen.
 */
import { startBrowser } from '../../support/browser';
import { stepOn } from '../../support/firstRun';
import { sampleDatabase } from '../../support/sampleDatabase';
import { pageMetrics, print } from '../measure';

const SECONDS = 4;

export default async function benchSettings() {
  console.log('\nFirst run and settings: the page’s work in a second of');
  const browser = await startBrowser();
  // Makes the app open with its first run.
  const database = await sampleDatabase({ onboarding_complete: false });
  const app = await browser.openApp({ database, simulatedModule: {} });
  const { page } = app;
  const metric = await pageMetrics(app);
  async function watch(what: string) {
    // Lets the change of scene finish first. The rest is an average: 0.1 s of work in 4 s prints
    // as 25 ms.
    await page.waitForTimeout(2000);
    const before = await metric('TaskDuration');
    await page.waitForTimeout(SECONDS * 1000);
    print(what, (((await metric('TaskDuration')) - before) * 1000) / SECONDS, 'ms');
  }

  await app.open('/');
  await watch('the welcome scene');
  await stepOn(page, 3);
  await watch("the app blocker's scene");
  await stepOn(page, 3);
  await page.getByRole('tab', { name: 'Settings' }).click();
  await watch("the hub's scene");
  await page.getByRole('tab', { name: 'Home' }).click();
  await watch('the home tab, with the hub behind it');
  await browser.close();
}
