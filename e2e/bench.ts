/*
 * Measures the app in two parts, one after the other: the work on a long record in Node, and the
 * built app in a browser. The first fills a database file, then times queries, search and
 * statistics on it, passing the results of one step on to the next. The second measures starts,
 * script size, memory, a running timer and swiping on one page. Each figure becomes one printed
 * line.
 */
import { openFile } from '@/platform/database.node';
import { type SearchEntries, search, searchEntries } from '@/sessions/sessionList';
import { connect, initDatabase } from '@/store/database';
import { getAllSessions, getSessionsInRange, getStreak, getTotalDurationByDate } from '@/store/queries';
import { saveTimerSession } from '@/store/timerSessions';
import {
  computeActivityCalendar,
  computeMomentum,
  computePunchCard,
  computeSessionDepth,
} from '@/utils/activity';
import { getTodayKey } from '@/utils/dayKeys';
import { computePeriodSummary, prepareSessions, previousPeriod, resolvePeriod } from '@/utils/periods';
import { type App, startBrowser } from './browser';
import { sampleRecord, study, withRecordFile } from './sampleRecord';

/**
 * An odd number, so that the median is a measured value.
 */
const ROUNDS = 5;

/**
 * Sorts the given array in place and takes the middle: of five values the one at index 2, of an
 * even number the upper of the middle two. The array must not be empty.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/**
 * Values below 100 keep one decimal, larger ones are rounded: 12.34 prints as 12.3 and 1234.5
 * without a fraction. The padding lines the figures up in a column.
 */
const print = (what: string, value: number, unit: string) =>
  console.log(`${what.padEnd(52)}${value.toFixed(value < 100 ? 1 : 0).padStart(8)} ${unit}`);

/** The best of many rounds: what the work takes by itself, whatever else the machine does. */
async function time(what: string, work: () => unknown) {
  let best = Number.POSITIVE_INFINITY;
  for (let round = 0; round < 30; round++) {
    const start = performance.now();
    await work();
    best = Math.min(best, performance.now() - start);
  }
  print(what, best, 'ms');
}

async function benchRecord() {
  await withRecordFile(async (path) => {
    const file = openFile(path);
    const db = connect(file);
    await initDatabase(db);
    await study(db, 3650, 7);
    const sessions = await getAllSessions(db);
    console.log(`\nThe record with ${sessions.length} sessions`);
    // Moves on by a millisecond each round, so no two runs begin at the same time. The first
    // argument takes the old value and the second the raised one: from 1000, the run lasts from
    // 1000 to 61001.
    let at = Date.now() - 1000;
    // The rounds really write, so the queries below also meet these 30 runs; `sessions` was read
    // before and lacks them.
    await time('save a run', () => saveTimerSession('Biology', at++, at + 60_000, 60, {}, db));
    await time("today's total", () => getTotalDurationByDate(getTodayKey(), db));
    await time('the streak', () => getStreak(db));
    const { startKey, endKey } = resolvePeriod('month');
    await time('one month', () => getSessionsInRange(startKey, endKey, db));
    await time('all sessions', () => getAllSessions(db));
    // Filled by the timed work itself, so the search after it depends on this step having run.
    let entries: SearchEntries = new Map();
    await time('prepare the search', () => {
      entries = searchEntries(sessions, (subject) => subject);
    });
    await time('search for a word', () => search(entries, 'biology drew'));
    const rows = prepareSessions(sessions);
    // The last session is taken as the oldest, so the period reaches back to its day.
    const period = resolvePeriod('all', { firstKey: sessions.at(-1)?.date });
    await time('figures of all time: summary', () => computePeriodSummary(rows));
    await time('  calendar', () => computeActivityCalendar(rows, period.startKey, period.endKey));
    await time('  punch card', () => computePunchCard(rows));
    await time('  momentum', () => computeMomentum(rows, period, [], previousPeriod(period)));
    await time('  session depth', () => computeSessionDepth(rows));
    await file.close();
  });
}

/** Gives a reader of the browser's own figures about the page. */
async function pageMetrics({ page }: App) {
  const client = await page.context().newCDPSession(page);
  await client.send('Performance.enable');
  // `ScriptDuration` adds up in seconds, so a span of time needs the difference of two readings. A
  // figure that the browser doesn't report counts as 0.
  return async (name: 'ScriptDuration' | 'JSHeapUsedSize') => {
    const { metrics } = await client.send('Performance.getMetrics');
    return metrics.find((metric) => metric.name === name)?.value ?? 0;
  };
}

async function framesWhileSwiping({ page }: App): Promise<number> {
  await page.evaluate(() => {
    // Each frame asks for the next one and raises a count in the document, where later calls can
    // read it.
    const count = () => {
      document.body.dataset.frames = String(Number(document.body.dataset.frames ?? 0) + 1);
      requestAnimationFrame(count);
    };
    requestAnimationFrame(count);
  });
  const frames = () => page.evaluate(() => Number(document.body.dataset.frames ?? 0));
  const { width, height } = page.viewportSize()!;
  const [from, start] = [await frames(), performance.now()];
  await page.mouse.move(width / 2, height / 2);
  await page.mouse.down();
  // The pointer swings up to 80 pixels to either side of the centre. One swing takes about 50
  // steps, so 100 steps make two.
  for (let step = 0; step < 100; step++)
    await page.mouse.move(width / 2 + 80 * Math.sin(step / 8), height / 2);
  const seconds = (performance.now() - start) / 1000;
  // Read before the button is released, so the animation after letting go isn't counted. 120
  // frames in 2 seconds give 60.
  const swiped = (await frames()) - from;
  await page.mouse.up();
  return swiped / seconds;
}

async function benchApp() {
  console.log('\nThe app in the browser');
  const browser = await startBrowser();
  const app = await browser.openApp({ record: await sampleRecord() });
  const metric = await pageMetrics(app);
  const home = app.page.getByRole('tab').first();
  const starts: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const start = performance.now();
    // Returns as soon as the navigation is committed, so the time ends with the home tab and not
    // with the page's load event.
    await app.page.goto('/', { waitUntil: 'commit' });
    await home.waitFor();
    starts.push(performance.now() - start);
  }
  print('from navigation to the home tab', median(starts), 'ms');
  // Adds up the unpacked size of the scripts that the last of these starts has loaded so far.
  const scriptBytes = await app.page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).decodedBodySize, 0),
  );
  print('script loaded for it', scriptBytes / 1e6, 'MB');
  print('memory', (await metric('JSHeapUsedSize')) / 1e6, 'MB');

  await app.page.getByRole('button', { name: 'Start Studying' }).click();
  // Leaves out the work of starting the timer, so that the next ten seconds show a steady run.
  await app.page.waitForTimeout(3000);
  const before = await metric('ScriptDuration');
  await app.page.waitForTimeout(10_000);
  const spent = (await metric('ScriptDuration')) - before;
  // `spent` is in seconds and covers ten of them: 0.2 seconds of script are 200 ms, or 20 ms for
  // each second.
  print('script time for a second of a run', spent * 100, 'ms');
  print('frames a second while a ring is swiped', await framesWhileSwiping(app), '');
  await browser.close();
}

/** Prints how fast the app is; nothing here fails. */
export default async function bench() {
  await benchRecord();
  await benchApp();
}
