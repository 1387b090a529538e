/*
 * Measures the statistics over a long history: how soon each view shows, its longest task, and the
 * frames while a chart is scrubbed and the calendar is pinched. A step names a control and a text
 * that tells when its view is there, so that text must be absent from the view before. The steps
 * form a circle: they end on the daily tab, which the first visit opened, so each press changes
 * something in every round.
 */
import type { Locator } from '@playwright/test';
import { type App, startBrowser } from '../../support/browser';
import { databaseWith, study } from '../../support/sampleDatabase';
import { framesDuring, median, print } from '../measure';

const ROUNDS = 5;
const SETTLE_MS = 2000;

/** Presses a control. Returns how soon a text is painted, and the longest task until all has settled. */
const press = (control: Locator, text: string) =>
  control.evaluate(
    async (element: HTMLElement, { text, settleMs }) => {
      // The timeout within the frame's callback runs after that frame's rendering, so the time
      // includes the painting.
      const frame = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
      let longest = 0;
      const tasks = new PerformanceObserver((list) => {
        for (const { duration } of list.getEntries()) longest = Math.max(longest, duration);
      });
      // Browsers report tasks of 50 ms and more here, so `longest` stays 0 when there was none.
      tasks.observe({ type: 'longtask' });
      await frame();
      const start = performance.now();
      element.click();
      // Waits for at least one frame before looking, so a text that is there already still costs a
      // frame.
      do await frame();
      while (!document.body.textContent?.includes(text));
      const shown = performance.now() - start;
      // The time until the text is already taken. The observer goes on, because long tasks can
      // follow once the view is visible.
      await new Promise((done) => setTimeout(done, settleMs));
      tasks.disconnect();
      return { shown, longest };
    },
    { text, settleMs: SETTLE_MS },
  );

/**
 * Drags with the button held, 100 pixels below the chart's top edge and up to 150 to either side
 * of its middle.
 */
async function scrub({ page }: App, chart: Locator) {
  const { x, y, width } = (await chart.boundingBox())!;
  await page.mouse.move(x + width / 2, y + 100);
  await page.mouse.down();
  for (let step = 0; step < 100; step++)
    await page.mouse.move(x + width / 2 + 150 * Math.sin(step / 8), y + 100);
  await page.mouse.up();
}

async function pinch({ page }: App) {
  const client = await page.context().newCDPSession(page);
  // `apart` is the distance from the middle, so 200 puts the fingers at 250 and 650. The index
  // serves as the id, which keeps each finger the same one from event to event.
  const fingers = (apart: number) => [-apart, apart].map((offset, id) => ({ id, x: 450 + offset, y: 200 }));
  await client.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(200) });
  for (let step = 0; step < 100; step++) {
    // Starts at 120 + 80 = 200, where the fingers touched down, so there is no jump. It shrinks to
    // about 40 halfway and is nearly back at 200 in the last step.
    const touchPoints = fingers(120 + 80 * Math.cos(step / 16));
    await client.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
  }
  await client.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

export default async function benchStats() {
  console.log('\nStatistics of ten years');
  const browser = await startBrowser();
  const app = await browser.openApp({ database: await databaseWith({}, (db) => study(db, 3650, 7)) });
  const tab = (name: string) => app.page.getByRole('tab', { name });
  await app.open('/');
  await app.page.waitForTimeout(2 * SETTLE_MS);
  print(
    'the first visit, which reads all sessions',
    (await press(tab('Stats'), 'Personal Records')).shown,
    'ms',
  );

  const steps: [string, Locator, string][] = [
    ['the weekly tab', tab('Weekly'), 'Weekly Progress'],
    ['the monthly tab', tab('Monthly'), 'Your month so far'],
    ['the advanced tab', tab('Advanced'), 'Last 30 days'],
    ['the last 90 days', app.button('Last 90'), 'Last 90 days'],
    ['all time', app.button('All time'), 'vs 0m before'],
    ['the daily tab', tab('Daily'), 'Personal Records'],
  ];
  // One list per step, at the same index as in `steps`.
  const rounds: Awaited<ReturnType<typeof press>>[][] = steps.map(() => []);
  for (let round = 0; round < ROUNDS; round++) {
    // Goes through all steps before repeating one, since pressing the same control twice in a row
    // would leave its view unchanged.
    for (const [index, [, control, text]] of steps.entries()) rounds[index]!.push(await press(control, text));
  }
  for (const [index, [what]] of steps.entries()) {
    print(`to ${what}`, median(rounds[index]!.map(({ shown }) => shown)), 'ms');
    print('  its longest task, if over 50 ms', median(rounds[index]!.map(({ longest }) => longest)), 'ms');
  }

  // The rounds ended on the daily tab, so the chart has to be brought back.
  await tab('Advanced').click();
  await press(app.button('All time'), 'vs 0m before');
  const chart = app.page.getByRole('slider');
  await chart.scrollIntoViewIfNeeded();
  print('frames a second while momentum is scrubbed', await framesDuring(app, () => scrub(app, chart)), '');

  // Wide enough for the fingers of `pinch`, which reach from 250 to 650 at a height of 200.
  await app.page.setViewportSize({ width: 915, height: 412 });
  await app.open('/activity-calendar');
  await app.sees('Less');
  print('frames a second while the calendar is pinched', await framesDuring(app, () => pinch(app)), '');
  await browser.close();
}
