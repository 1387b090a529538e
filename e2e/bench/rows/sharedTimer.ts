/*
 * Measures how long a run started on one device takes to show on another with the same account.
 * `watch` puts a recorder into both pages before the press, and its notes are read afterwards, so
 * the test's own delays don't count. Both pages belong to one started browser, which makes their
 * wall-clock times comparable.
 */
import { type App, startBrowser } from '../../support/browser';
import { databaseWith } from '../../support/sampleDatabase';
import { median, print } from '../measure';

const ROUNDS = 5;
/** The pause between presses, longer than a double tap. */
const REST_MS = 1200;

/** Records when the page is next clicked, and when it next shows the button that pauses the run. */
const watch = ({ page }: App) =>
  page.evaluateHandle(() => {
    const times = { clicked: 0, running: 0 };
    // In the capture phase the time is noted before handlers further down the page run. `once`
    // keeps the later press of STOP from overwriting it.
    addEventListener('click', () => Object.assign(times, { clicked: Date.now() }), {
      capture: true,
      once: true,
    });
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[aria-label="Pause session"]')) return;
      times.running = Date.now();
      // Stops at the first sight of the button, so later changes can't move the time.
      observer.disconnect();
    }).observe(document.body, { subtree: true, childList: true, attributes: true });
    return times;
  });

export default async function benchSharedTimer() {
  console.log('\nThe shared timer');
  const browser = await startBrowser();
  const device = { database: await databaseWith({}, async () => {}), account: 'ada@example.org' };
  const [laptop, phone] = [await browser.openApp(device), await browser.openApp(device)];
  // Waits for the sockets from before the pages open, so that no round starts without them.
  for (const app of [laptop, phone]) await Promise.all([app.page.waitForEvent('websocket'), app.open('/')]);
  const delays: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await laptop.page.waitForTimeout(REST_MS);
    const [here, there] = [await watch(laptop), await watch(phone)];
    await laptop.press('START STUDYING');
    // Once the button is there, the phone's recorder has its time.
    await phone.button('Pause session').waitFor();
    delays.push((await there.jsonValue()).running - (await here.jsonValue()).clicked);
    await laptop.page.waitForTimeout(REST_MS);
    await laptop.press('STOP');
    await laptop.press(/^(Got it|Awesome)$/);
    // The next round needs both devices back at the start button, or its recorder would find the
    // pause button of this run.
    await phone.button('START STUDYING').waitFor();
  }
  print('from a start to the run on the other device', median(delays), 'ms');
  await browser.close();
}
