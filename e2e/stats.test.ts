/*
 * Checks the figures of the statistics page against three sessions stored beforehand, on Sunday,
 * Monday and Wednesday. `openStats` sets the page's clock to that Wednesday evening before the
 * page loads, so that streaks, weeks and the current day have fixed answers. The tests then walk
 * through the tabs, use the charts by pointer and keyboard, and turn the layout round.
 */
import { MINUTE_MS } from '@/core/time';
import type { AppSettings } from '@/store/settingsFields';
import { saveTimerSession } from '@/store/timerSessions';
import type { App } from './support/browser';
import { databaseWith } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

/** A Wednesday. */
const NOW = new Date(2026, 2, 11, 18);

/** Studied on Sunday, Monday and today: yesterday breaks the streak. */
const database = (settings: Partial<AppSettings> = {}) =>
  databaseWith({ week_start: 'monday', ...settings }, async (db) => {
    for (const [day, minutes, subject] of [
      [8, 30, 'Law'],
      [9, 120, 'Law'],
      [11, 65, 'Art'],
    ] as const) {
      const start = new Date(2026, 2, day, 9, 30).getTime();
      // The 65 minutes of Art run from 9:30 to 10:35, which gives 35 minutes to the hour from 10
      // AM.
      await saveTimerSession(subject, start, start + minutes * MINUTE_MS, minutes * 60, {}, db);
    }
  });

async function openStats(path: string, device: Parameters<typeof openApp>[0] = {}) {
  const app = await openApp({ database: await database(), ...device });
  await app.page.clock.install({ time: NOW });
  await app.open(path);
  return app;
}

const showTab = ({ page }: App, name: string) => page.getByRole('tab', { name, exact: true }).click();

test('a day, a week and a month show their study time, also after a repaired streak and after midnight', async () => {
  const app = await openStats('/stats');
  await app.sees('01:05:00');
  await app.press('10 AM - 11 AM, 35 mins focused');
  await app.sees('35m');
  await expect(app.button('Add to home screen')).toHaveCount(0);

  // March 8, 9 and 11 are there; with the 10th filled in, that makes 4 days.
  await app.press('Fix yesterday and keep your 4-day streak');
  await app.sees("You're on fire — keep it going!");

  await showTab(app, 'Weekly');
  await expect(app.page.getByRole('img', { name: 'Wed, 1h 5m' })).toBeVisible();
  // The week begins on Monday: 120 + 65 minutes are 3.1 hours. Sunday's 30 minutes belong to the
  // week before, and 185 / 30 is 6.2.
  await expect(
    app.page.getByText(/You studied 3.1h this week \(6.2x vs last week\).*4-day streak/),
  ).toBeVisible();

  await showTab(app, 'Monthly');
  await app.press('March 11, 1h 5m');
  await app.sees('1h 5m focused');
  await app.press('Change month');
  await app.press('Feb 2026');
  await expect(app.button('February 11, no study logged')).toBeVisible();
  // The day that was open in March must not stay open in another month.
  await expect(app.page.getByText(/m focused$/)).toHaveCount(0);

  await showTab(app, 'Daily');
  // Seven hours after 18:00 it is 1:00 on March 12.
  await app.page.clock.fastForward('07:00:00');
  await app.sees('Mar 12, Thursday (Today)');
  await app.sees('00:00:00');
  await app.sees('Study today to keep your 4-day streak alive');
});

test('a link opens the advanced tab, which shows the momentum of any period, and the calendar full screen', async () => {
  const app = await openStats('/stats?tab=advanced');
  const { page } = app;
  await app.sees('3 sessions across 3 active days · Oct 2025 - Mar 2026');
  // The tab is taken from the address and then removed from it.
  await expect(page).toHaveURL(/\/stats$/);

  await app.button('Mon 9, 1 session').press('ArrowUp');
  await expect(app.button('Sun 8, 1 session')).toBeFocused();
  // One Tab leaves all the days behind, as the arrow keys move between them.
  await page.keyboard.press('Tab');
  await expect(app.button('Open the calendar full screen')).toBeFocused();

  await app.press('Week');
  await page.getByText('This Week').click();
  // The previous period's chart may still be shown, and a slow tap has to count too.
  await page.getByRole('slider', { name: 'Momentum' }).hover({ position: { x: 10, y: 150 } });
  await page.mouse.down();
  await page.clock.runFor(1000);
  await page.mouse.up();
  // At the left end of the chart the week has just Monday's 2 hours, and the week before has
  // nothing, as its 30 minutes came on Sunday.
  await app.sees('2h 0m ahead');
  await app.sees('vs 30m before');
  await app.sees('6.2x vs previous');
  await page.getByText('This period', { exact: true }).click();
  await expect(page.getByText('2h 0m ahead')).toHaveCount(0);

  await app.press('Open the calendar full screen');
  await expect(app.button('Close full screen')).toBeVisible();
  // Twice, because a day must open again after its dialog was closed.
  for (const _ of [1, 2]) {
    await app.button('Mon 9, 1 session').click();
    await expect(page.getByRole('dialog')).toContainText('Law');
    await app.press('Close');
  }
  await app.press('Close full screen');
  await app.sees('vs 30m before');
});

test('right to left, charts keep their order, and a chart can be put on the home screen', async () => {
  const app = await openStats('/stats?tab=weekly', { rtl: true, simulatedModule: {} });
  const left = async (name: RegExp) => (await app.page.getByRole('img', { name }).boundingBox())!.x;
  // Sunday ends a week that starts on Monday, so it stands to the right even here.
  expect(await left(/^Mon/)).toBeLessThan(await left(/^Sun/));
  await app.press('Add to home screen');
  await app.sees('Added to home screen');
});
