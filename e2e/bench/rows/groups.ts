/*
 * Measures the leaderboard and a group's page on a server with 10,000 further accounts. These are
 * written straight into the server's tables, and this must happen before the first request for the
 * board, which is the one that gets timed alone. After that, an app with a run going is watched
 * for its requests and for how fast it shows a page again.
 */
import { DAY_MS, SECOND_MS } from '@/core/time';
import { shiftDay } from '@/utils/dayKeys';
import { boardDay } from '../../../server/leaderboard/routes';
import { groupOf, student, syncStudy } from '../../../server/testing/testGroups';
import type { TestServer } from '../../../server/testing/testServer';
import { startBrowser } from '../../support/browser';
import { sampleDatabase } from '../../support/sampleDatabase';
import { print, time } from '../measure';

const ACCOUNTS = 10_000;
const WATCHED_SECONDS = 10;

function addAccounts({ context: { db } }: TestServer): void {
  // Today and the 29 days before it.
  const days = Array.from({ length: 30 }, (_, back) => shiftDay(boardDay(Date.now()), -back));
  // The recursive query counts from 1 to `ACCOUNTS`. The prefix of the ids lets the later
  // statements pick out these accounts and no others.
  db.script(`
    WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < ${ACCOUNTS})
      INSERT INTO accounts (id, login, username, owner)
        SELECT 'many' || i, 'many' || i, 'many' || i, 'many' || i FROM n;
    INSERT INTO sharing SELECT id, 1, 1, 1, 1, 1, 1, 'all' FROM accounts WHERE id LIKE 'many%'`);
  // Joins without a condition, so every account meets every day: 10,000 × 30 makes 300,000 rows,
  // with a random value from 0 to 19,999 in each.
  db.run(
    `INSERT INTO study_days SELECT accounts.id, value, abs(random()) % 20000, 1
      FROM accounts, json_each(?) WHERE accounts.id LIKE 'many%'`,
    JSON.stringify(days),
  );
}

export default async function benchGroups() {
  const browser = await startBrowser();
  const { server } = browser;
  addAccounts(server);
  const ada = await student(server, 'ada');
  const group = await groupOf(ada, await student(server, 'ben'));
  await syncStudy(ada, Date.now() - DAY_MS, { hours: 1 });
  console.log(`\nGroups and boards among ${ACCOUNTS} accounts with 30 days each`);

  // Timed once by hand, because `time` keeps the shortest round and would hide work that the first
  // request alone does.
  const start = performance.now();
  await ada.request('/api/leaderboard?period=week');
  print('summing all accounts, once a day', performance.now() - start, 'ms');
  await time('a page of the global board', () => ada.request('/api/leaderboard?period=month&offset=250'));

  const app = await browser.openApp({ database: await sampleDatabase(), account: ada.email });
  const { page } = app;
  await app.open('/');
  await app.press('START STUDYING');
  await app.open('/friends');
  await app.press(group.name);
  await app.sees(/^#\d of 2$/);
  // Lets the requests for opening the page pass before the counting starts.
  await page.waitForTimeout(5 * SECOND_MS);
  const requests: string[] = [];
  page.on('request', (request) => request.url().includes('/api/') && requests.push(request.url()));
  await page.waitForTimeout(WATCHED_SECONDS * SECOND_MS);
  print(`requests in ${WATCHED_SECONDS} s of a run, on a group's page`, requests.length, '');

  await app.press('Go back');
  const shownAfter = await app.button(group.name).evaluate(async (row: HTMLElement) => {
    const begun = performance.now();
    row.click();
    // Looks again at each frame. Going back first matters: on the group's page the text would be
    // found at once.
    while (!/#\d of 2/.test(document.body.textContent)) await new Promise(requestAnimationFrame);
    return performance.now() - begun;
  });
  print("a group's page that was seen before", shownAfter, 'ms');
  await browser.close();
}
