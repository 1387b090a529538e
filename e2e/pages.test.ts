/*
 * Tests where the student ends up when pages change out of turn: when a run ends while a form is
 * open, when a group is created late, and with the browser's own buttons. `startRun` installs a
 * fake clock and starts a countdown of half an hour. `endRun` needs both: it jumps to the end of
 * the run and goes from the celebration to the share page.
 */
import { MINUTE_MS } from '@/core/time';
import { student } from '../server/testing/testGroups';
import type { App } from './support/browser';
import { databaseWith } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

/** Starts a run that ends in half an hour. Its celebration then leads away from the page in front. */
async function startRun({ page, open, press }: App) {
  await page.clock.install();
  await open('/');
  // The storage belongs to the page's origin, so the app has to be open before this can be
  // written, and is opened again to read it. 1,800,000 ms are 30 minutes.
  await page.evaluate(() => localStorage.setItem('timer_countdown_armed_ms_v1', '1800000'));
  await open('/');
  await press('START STUDYING');
}

/**
 * `left` is what remains of the run, which is less than the full 30 minutes if the test has
 * already moved the clock.
 */
async function endRun({ page, press }: App, left = 30 * MINUTE_MS) {
  await page.clock.fastForward(left);
  await press('Share my week');
  await expect(page).toHaveTitle(/Share/);
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

/**
 * The goal of half an hour is just what one run of `startRun` reaches.
 */
const database = () => databaseWith({ goal_hours: 0.5 }, async () => {});

test.each([
  ['Add a subject', 'arrow'],
  ['Log a past session', 'browser'],
])('what was typed after "%s" is still there when the student goes back by the %s', async (entry, way) => {
  const app = await openApp({ database: await database() });
  const { page, press } = app;
  await startRun(app);
  await press('More options');
  await press(entry);
  // The form for a past session shows its text field only after this press.
  if (entry.startsWith('Log')) await press('Add a note');
  // A locator searches anew at each use, so after the way back it checks the field that is on the
  // page then.
  const field = page.getByRole('dialog').getByRole('textbox');
  await field.fill('Half a sentence');
  await endRun(app);
  await (way === 'arrow' ? press('Go back') : page.goBack());
  await expect(field).toHaveValue('Half a sentence');
  await expect(field).toBeFocused();
});

test('a group that the server creates slowly replaces its form below the page in front', async () => {
  const app = await openApp({ database: await database(), account: 'slow@example.org' });
  const { page, press, server } = app;
  await student(server, 'slow');
  // The server's clock doesn't jump with the page's, so the server would undo the run.
  await page.route(/\/api\/(timer|sync)/, () => {});
  await startRun(app);
  const ends = (await page.evaluate(() => Date.now())) + 30 * MINUTE_MS;
  await page.getByRole('tab', { name: 'Friends' }).click();
  let answer = () => {};
  await page.route('**/api/groups', async (route) => {
    // Holds back only the request that creates the group, until the test calls `answer`. Other
    // requests to this address go through at once.
    if (route.request().method() === 'POST') await new Promise<void>((resolve) => (answer = resolve));
    await route.continue();
  });
  await press('Create a group');
  await page.getByLabel('Group name').fill('Night Shift');
  // Sent just before the run ends, because a request times out after a few seconds.
  await page.clock.fastForward(ends - 5000 - (await page.evaluate(() => Date.now())));
  await press('Create');
  await endRun(app, 5000);
  // Set up before the answer is released, so that the response can't be missed.
  const answered = page.waitForResponse('**/api/groups');
  answer();
  await answered;
  // The late answer must not take the share page away. Going back then shows the group and next
  // the friends, so the form has left no entry of its own in the history.
  await expect(page).toHaveTitle(/Share/);
  await page.goBack();
  await expect(page).toHaveTitle(/Night Shift/);
  await page.goBack();
  await expect(page).toHaveTitle(/Friends/);
});

test('Back, Forward, a reload and the arrow lead where the address says', async () => {
  const { page, open, press } = await openApp({ database: await database() });
  const shows = async (path: string, title: RegExp) => {
    await expect(page).toHaveURL(path);
    await expect(page).toHaveTitle(title);
  };
  await open('/settings/study');
  await page.getByRole('link', { name: /each day/ }).click();
  await shows('/daily-goals', /^Goal for Each Day/);
  await page.goBack();
  await shows('/settings/study', /^Study/);
  await page.goForward();
  await shows('/daily-goals', /^Goal for Each Day/);
  await page.reload();
  // After the reload the arrow leads to the home page instead of the study settings visited
  // before. The browser's Back still finds these.
  await press('Go back');
  await shows('/', /^Home/);
  await page.goBack();
  await shows('/settings/study', /^Study/);
  // The arrow goes to the general settings, which this test has never opened, so it doesn't just
  // repeat the browser's Back.
  await press('Go back');
  await shows('/settings', /^Settings/);
});
