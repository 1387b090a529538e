/*
 * Measures the script time that the rings and clocks take while a run goes on, and how smoothly
 * the menu of clocks opens. `costs` goes through a list of names, has `show` bring up each face
 * and reads the page's metric around a quiet wait. The run is started first and goes on behind all
 * measurements.
 */
import { type App, startBrowser } from '../../support/browser';
import { CLOCKS, chooseClock, ground, LANDSCAPE, nextRing, openFocus, RINGS } from '../../support/faces';
import { sampleDatabase } from '../../support/sampleDatabase';
import { median, pageMetrics, print } from '../measure';

const SETTLE_MS = 1200;
const SECONDS = 3;
const ROUNDS = 5;

/** Prints the script time per second of the median ring or clock, and of the costliest. `show` opens each. */
async function costs(app: App, kind: string, names: string[], show: (name: string) => Promise<unknown>) {
  const metric = await pageMetrics(app);
  const spent: [name: string, ms: number][] = [];
  for (const name of names) {
    await show(name);
    // Keeps the work of switching faces out of the figure.
    await app.page.waitForTimeout(SETTLE_MS);
    const before = await metric('ScriptDuration');
    await app.page.waitForTimeout(SECONDS * 1000);
    // The metric is a running total in seconds, so the difference counts: 0.06 s over 3 s gives 20
    // ms per second.
    spent.push([name, (((await metric('ScriptDuration')) - before) * 1000) / SECONDS]);
  }
  const [name, most] = spent.reduce((a, b) => (b[1] > a[1] ? b : a));
  print(`script time for a second of a usual ${kind}`, median(spent.map(([, ms]) => ms)), 'ms');
  print(`… of the costliest, ${name}`, most, 'ms');
}

/** Presses a button. Returns the longest time between two frames in the next second. */
const longestFrame = (app: App, button: string) =>
  app.button(button).evaluate(async (element: HTMLElement) => {
    const frame = () =>
      new Promise<number>((resolve) => requestAnimationFrame(() => resolve(performance.now())));
    // Begins at a frame, so that the first gap measured is the one in which the click is handled.
    const start = await frame();
    let longest = 0;
    element.click();
    for (let last = start; last - start < 1000; ) {
      const now = await frame();
      longest = Math.max(longest, now - last);
      last = now;
    }
    return longest;
  });

export default async function benchFaces() {
  console.log('\nRings and clocks');
  const browser = await startBrowser();
  // A ring moves further per second during a focus block than towards a day's goal.
  const app = await browser.openApp({ database: await sampleDatabase({ timer_mode: 'pomodoro' }) });
  await app.open('/');
  await app.press('START STUDYING');
  // The first ring is already showing, and every later call moves one ring on. The names are
  // therefore right only if `RINGS` has the order in which `nextRing` steps.
  await costs(app, 'ring', RINGS, async (name) => name === RINGS[0] || nextRing(app));
  await nextRing(app);

  await app.page.setViewportSize(LANDSCAPE);
  await openFocus(app);
  await costs(app, 'clock', CLOCKS, (name) => chooseClock(app, name));

  await ground(app).click();
  const frames: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    frames.push(await longestFrame(app, 'Clock style'));
    // Closes the menu, so that the next round opens it again.
    await app.page.keyboard.press('Escape');
  }
  print('longest frame while the menu of clocks opens', median(frames), 'ms');
  await browser.close();
}
