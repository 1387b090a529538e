import { readdirSync, statSync } from 'node:fs';
import { openFile } from '@/platform/database.node';
import { connect, initDatabase } from '@/store/database';
import { matchesSearch, parseSearchQuery, sessionSearchEntry } from '@/store/notes';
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
import { root } from '../scripts/setup.mjs';
import { type App, startBrowser } from './browser';
import { sampleRecord, study, withRecordFile } from './sampleRecord';

const ROUNDS = 5;

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

const print = (what: string, value: number, unit: string) =>
  console.log(`${what.padEnd(52)}${value.toFixed(value < 100 ? 1 : 0).padStart(8)} ${unit}`);

async function time(what: string, work: () => unknown) {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const start = performance.now();
    await work();
    times.push(performance.now() - start);
  }
  print(what, median(times), 'ms');
}

async function benchRecord() {
  await withRecordFile(async (path) => {
    const file = openFile(path);
    const db = connect(file);
    await initDatabase(db);
    await study(db, 3650, 7);
    const sessions = await getAllSessions(db);
    console.log(`\nThe record with ${sessions.length} sessions`);
    let at = Date.now() - 1000;
    await time('save a run', () => saveTimerSession('Biology', at++, at + 60_000, 60, {}, db));
    await time("today's total", () => getTotalDurationByDate(getTodayKey(), db));
    await time('the streak', () => getStreak(db));
    const { startKey, endKey } = resolvePeriod('month');
    await time('one month', () => getSessionsInRange(startKey, endKey, db));
    await time('all sessions', () => getAllSessions(db));
    let entries: ReturnType<typeof sessionSearchEntry>[] = [];
    await time('prepare the search', () => {
      entries = sessions.map((session) => sessionSearchEntry(session));
    });
    await time('search for a word', () => {
      const query = parseSearchQuery('biology drew');
      return entries.filter((entry) => matchesSearch(entry, query));
    });
    const rows = prepareSessions(sessions);
    const period = resolvePeriod('all', { firstKey: sessions.at(-1)?.date });
    await time('all figures over all time', () => {
      computePeriodSummary(rows);
      computeActivityCalendar(rows, period.startKey, period.endKey);
      computePunchCard(rows);
      computeMomentum(rows, period, [], previousPeriod(period));
      computeSessionDepth(rows);
    });
    await file.close();
  });
}

/** The seconds that the page has spent in scripts so far, and the size of its heap. */
async function readings({ page }: App) {
  const client = await page.context().newCDPSession(page);
  await client.send('Performance.enable');
  const { metrics } = await client.send('Performance.getMetrics');
  await client.detach();
  const read = (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0;
  return { scriptMs: read('ScriptDuration') * 1000, heapMB: read('JSHeapUsedSize') / 1e6 };
}

async function benchApp() {
  console.log('\nThe app in the browser');
  const scripts = `${root}/dist/_expo/static/js/web`;
  const sizes = readdirSync(scripts).map((name) => statSync(`${scripts}/${name}`).size);
  print('script', sizes.reduce((sum, size) => sum + size) / 1e6, 'MB');

  const browser = await startBrowser();
  const app = await browser.openApp({ record: await sampleRecord() });
  const home = app.page.getByRole('tab').first();
  const starts: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const start = performance.now();
    await app.page.goto('/', { waitUntil: 'commit' });
    await home.waitFor();
    starts.push(performance.now() - start);
  }
  print('from navigation to the home tab', median(starts), 'ms');
  print('memory', (await readings(app)).heapMB, 'MB');

  await app.page
    .getByRole('button', { name: /^start/i })
    .first()
    .click();
  await app.page.waitForTimeout(3000);
  const before = await readings(app);
  await app.page.waitForTimeout(10_000);
  print('script time for a second of a run', ((await readings(app)).scriptMs - before.scriptMs) / 10, 'ms');
  await browser.close();
}

/** Prints how fast the app is; nothing here fails. */
export default async function bench() {
  await benchRecord();
  await benchApp();
}
