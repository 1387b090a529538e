/*
 * Runs the study timer in a real browser and checks that a run survives reloads, closed pages,
 * midnight and failing storage. The page's clock starts at noon and is pushed forward instead of
 * waiting. The timer or today's study time is then read from the screen, often as a pattern,
 * because the clock also runs on by itself. Where the sample sessions are used, they add 1h 11m to
 * the first day.
 */
import type { Page } from '@playwright/test';
import type { AppSettings } from '@/store/settingsFields';
import { inNoTime } from './support/clock';
import { databaseWith, sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

/** When the page's clock starts. It runs on while a slow machine works, so a run may be minutes longer. */
const NOON = new Date(2026, 2, 3, 12).getTime();

async function openAtNoon(settings: Partial<AppSettings>) {
  // The sample sessions stop at the noon at which the clock starts. The clock has to be installed
  // before the app opens, or the app would start with the real time.
  const app = await openApp({ database: await sampleDatabase(settings, NOON) });
  const { clock } = app.page.context();
  await clock.install({ time: NOON });
  await app.open('/');
  return { ...app, clock };
}

/** Waits for today's study time, on the goal's card or in a dialog over it. */
const hasStudied = (page: Page, time: string | RegExp) => page.getByText(time).first().waitFor();
const shows = (page: Page, time: string | RegExp) => page.getByRole('timer', { name: time }).waitFor();

test('a run outlives a reload and a pause, and a double tap counts once', async () => {
  const { page, open, clock, press } = await openAtNoon({});
  await inNoTime(page, () => page.getByRole('button', { name: 'START STUDYING' }).dblclick());
  await clock.fastForward('10:00');
  await open('/');
  await shows(page, /^1\d:/);
  await press('Pause session');
  await clock.fastForward('30:00');
  await open('/');
  await shows(page, /^1\d:/);
  await inNoTime(page, () => page.getByRole('button', { name: 'STOP' }).dblclick());
  // The samples' 1h 11m and at least 10m of this run make 1h 21m or a little more. The half hour
  // of the pause must not count.
  await hasStudied(page, /1h 2\dm/);
  await page.getByText('START STUDYING').waitFor();
});

test('a run outlives a browser that was killed before it stored the latest changes', async () => {
  const { page, open, clock, press } = await openAtNoon({});
  const stored = await page.evaluate(() => ({ ...localStorage }));
  await press('START STUDYING');
  await clock.fastForward('10:00');
  await press('Pause session');
  // A plain file of the same origin gives access to `localStorage` while the app isn't running and
  // can't write there again. The older copy knows nothing of the run, so the app must find it
  // elsewhere.
  await page.goto('/favicon.ico');
  await page.evaluate((stored) => {
    localStorage.clear();
    Object.assign(localStorage, stored);
  }, stored);
  await clock.fastForward('30:00');
  await open('/');
  await shows(page, /^1\d:/);
  await page.getByRole('button', { name: 'Resume session' }).waitFor();
});

test('a run continues over midnight', async () => {
  const { page, clock, press } = await openAtNoon({});
  // Moves to 23:50. The run then lasts until about 00:20: 30 minutes, of which 20 count for the
  // new day.
  await clock.fastForward('11:50:00');
  await press('START STUDYING');
  await clock.fastForward('30:00');
  await shows(page, /^3\d:/);
  await press('STOP');
  await page.getByText(/^00:3\d:/).waitFor();
  await hasStudied(page, /^2\dm \/ 2h/);
});

test('a countdown ends while the page is closed, and rings on whichever page is opened next', async () => {
  const { page, open, clock, press } = await openAtNoon({ focus_alarm_enabled: true });
  await page.evaluate(() => localStorage.setItem('timer_countdown_armed_ms_v1', '1500000'));
  await open('/');
  await press('START STUDYING');
  await clock.fastForward('10:00');
  await shows(page, /^1[0-5]:/);
  // The new page shares clock and storage with the old one, but doesn't have the app open yet. The
  // countdown's 25 minutes end during the 10 + 16 that pass, and no more than 25 are added: 1h
  // 36m.
  const next = await page.context().newPage();
  await page.close();
  await clock.fastForward('16:00');
  await next.goto('/sessions');
  await next.getByRole('button', { name: 'Stop ringing' }).click();
  await next.getByRole('button', { name: 'Go back' }).click();
  await hasStudied(next, '1h 36m');
});

test('a pomodoro cycle goes from focus to break to focus', async () => {
  const { page, clock, press } = await openAtNoon({ timer_mode: 'pomodoro' });
  await press('START STUDYING');
  await page.getByText('Focus 1/4').waitFor();
  await clock.fastForward('25:01');
  await page.getByText('Next: focus 2/4').waitFor();
  await hasStudied(page, '1h 36m');
  await clock.fastForward('05:01');
  await shows(page, /^2[0-4]:/);
});

test('the app warns of a run that it cannot save, and still has the run after a reload', async () => {
  const database = await databaseWith({}, (db) =>
    db.script(`CREATE TRIGGER full BEFORE INSERT ON sessions BEGIN SELECT RAISE(ABORT, 'full'); END`),
  );
  const { page, open, press, sees } = await openApp({ database });
  await page.clock.install({ time: NOON });
  await open('/');
  await press('START STUDYING');
  await page.clock.fastForward('50:00');
  await page.evaluate(() => {
    // Acts like a full storage: a value longer than the stored one is refused, others are still
    // written. The next page load undoes this.
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, value) {
      if (value.length > (this.getItem(key)?.length ?? 0)) throw new Error('full');
      setItem.call(this, key, value);
    };
  });
  await press('STOP');
  await sees("Couldn't save that session. Please try again.");
  await page.clock.fastForward('03:00:00');
  await open('/');
  // The three hours after the stop must not count as study time.
  await hasStudied(page, /^5\dm \/ 2h/);
  await expect(page.getByText('START STUDYING')).toBeVisible();
});
