/*
 * Opens the full-screen clock over a running or paused session and checks when its controls show,
 * how it closes and what it draws. `study` is the usual start: it seeds a database, sets the
 * page's clock to the same noon and starts a run, after which a test calls `openFocus` and looks
 * at the screen through `ground`. Where the moment of hiding matters, the clock is paused and
 * moved by hand until `resume` lets it flow again. Two tests open the app themselves, one for a
 * coloured subject and one to block scripts.
 */
import { MINUTE_MS } from '@/core/time';
import type { AppSettings } from '@/store/settingsFields';
import { CLOCKS, ground, LANDSCAPE, nextRing, openFocus } from './support/faces';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

/**
 * Months count from 0, so 2 is March, and the hour is local to the machine that runs the tests.
 */
const NOON = new Date(2026, 2, 3, 12).getTime();

async function study(settings: Partial<AppSettings> = {}) {
  const app = await openApp({ size: LANDSCAPE, database: await sampleDatabase(settings, NOON) });
  // Comes before `open`, so that the page starts at the time for which the sample data was made.
  await app.page.clock.install({ time: NOON });
  await app.open('/');
  await app.press('START STUDYING');
  return app;
}

test('the controls hide by themselves, but not in a pause or under the menu', async () => {
  const app = await study({ goal_hours: 2.5 });
  const { page, press, sees, button } = app;
  const showsControls = (shown: boolean) => expect(ground(app)).toHaveAttribute('aria-expanded', `${shown}`);
  const quotes = page.getByRole('switch', { name: 'Show quotes' });
  await openFocus(app);
  await showsControls(false);
  // Jumps ahead and stops there. The target has to lie after the page's present time, as the clock
  // cannot be paused in its past.
  await page.clock.pauseAt(NOON + 5 * MINUTE_MS);

  await ground(app).click();
  // The page ran in real time until the clock was paused, so the minutes are only known to lie
  // between 13 and 16. The 2.5h is the goal given to `study`.
  await sees(/^1h 1[3-6]m \/ 2\.5h$/);
  // The click on the switch starts the wait anew. The controls still show 6000 ms after the first
  // click, which is 3000 ms after the second, and are gone 3600 ms after the second.
  await page.clock.runFor(3000);
  await quotes.click();
  await page.clock.runFor(3000);
  await expect(quotes).not.toBeChecked();
  await showsControls(true);
  await page.clock.runFor(600);
  await showsControls(false);
  await expect(quotes).toBeHidden();

  await ground(app).click();
  await press('Pause session');
  await sees('Paused');
  // A tap on the empty middle of the control bar counts as one on the background.
  await ground(app).click({ position: { x: LANDSCAPE.width / 2, y: 20 } });
  await expect(quotes).toBeHidden();
  await ground(app).click();
  // Ten seconds are far more than the controls last during a run, yet "Resume session" can still
  // be pressed.
  await page.clock.fastForward(10_000);
  await press('Resume session');
  await button('Clock style').click();
  // The clock stands still, so the time in which the menu comes up has to be run by hand.
  await page.clock.runFor(500);
  await sees('Odometer');
  await page.clock.fastForward(10_000);
  await showsControls(true);
  await page.keyboard.press('Escape');
  await page.clock.resume();
  await showsControls(false);
});

test('the controls stay while the Tab key moves through them, and Escape first closes the menu and then the screen', async () => {
  const app = await study();
  const { clock, keyboard } = app.page;
  await openFocus(app);
  await ground(app).waitFor();
  await clock.pauseAt(NOON + 5 * MINUTE_MS);
  await ground(app).press('Enter');
  // The three rounds add up to 6000 ms, longer than untouched controls last in the test above.
  // They are still there only because each Tab renews the wait.
  for (let control = 0; control < 3; control++) {
    await clock.runFor(2000);
    await keyboard.press('Tab');
  }
  // The third Tab has reached "Clock style", so Enter opens the menu. Each Escape then hands the
  // focus back to the button that opened what it closes.
  await keyboard.press('Enter');
  await clock.resume();
  await app.sees('Odometer');
  await keyboard.press('Escape');
  await expect(app.button('Clock style')).toBeFocused();
  await keyboard.press('Escape');
  await expect(app.button('Open full-screen clock')).toBeFocused();
});

test('a chosen clock outlives a reload, and closing it then leads to the home tab and keeps the run', async () => {
  const app = await study({ theme: 'light' });
  await app.press('Pause session');
  await openFocus(app);
  await app.press('Clock style');
  await app.press('Terminal');
  // Awaits the mark on the chosen clock, since loading the page anew could otherwise overtake the
  // choice.
  await expect(app.button('Terminal')).toHaveAttribute('aria-pressed', 'true');
  await app.open('/timer-focus');
  await app.sees('$ study --focus --watch');
  // The theme is light, but this clock brings its own, almost black background.
  await expect(ground(app).locator('..')).toHaveCSS('background-color', 'rgb(7, 7, 11)');
  // The screen was opened by its address and not from the home tab, so Close has to find its way
  // there itself. "STOP" shows that the paused run is still kept.
  await app.press('Close');
  await expect(app.button('STOP')).toBeVisible();
});

test('the clock has the subject’s own colour, even if that is pale', async () => {
  const subject_colors = new Map([['Biology', '#F59E0B']]);
  const app = await openApp({ database: await sampleDatabase({ theme: 'light', subject_colors }) });
  await app.open('/');
  await app.press('Biology');
  await app.press('START STUDYING');
  await openFocus(app);
  const card = ground(app).getByText('0', { exact: true }).first().locator('..');
  // This is #F59E0B unchanged: F5 is 245, 9E is 158 and 0B is 11.
  await expect(card).toHaveCSS('background-color', 'rgb(245, 158, 11)');
});

test('the full-screen clock closes when a focus block ends, and does not open during the break', async () => {
  const app = await study({ timer_mode: 'pomodoro' });
  await openFocus(app);
  await ground(app).waitFor();
  // One second more than the focus block's 25 minutes, so the break has begun. Even the clock's
  // own address then leads back to the home tab.
  await app.page.clock.fastForward('25:01');
  await expect(app.page).toHaveURL('/');
  await app.open('/timer-focus');
  await expect(app.page).toHaveURL('/');
  await app.sees('Next: focus 2/4');
});

test('a tall clock keeps clear of the controls and the quote, and has its full size without them', async () => {
  const app = await study({ clock_style: 'dial', focus_quotes_enabled: true });
  await app.press('Pause session');
  await openFocus(app);
  const face = async () => (await ground(app).getByRole('timer').boundingBox())!;
  const summary = app.page.getByText('Paused', { exact: true }).filter({ visible: true }).last();
  // The home tab's quote is hidden below this screen, whose own quote fades in.
  const quote = app.page
    .getByText(/^".*"$/)
    .filter({ visible: true })
    .last();
  // Measures all three boxes again at each attempt, because they can still move while the screen
  // settles. A box that is missing makes only that attempt fail.
  await expect(async () => {
    const [{ y, height }, above] = [await face(), (await summary.boundingBox())!];
    expect(y).toBeGreaterThan(above.y + above.height);
    expect(height).toBeGreaterThan(200);
    expect(y + height).toBeLessThan((await quote.boundingBox())!.y);
  }).toPass({ timeout: 30_000 });
  await app.page.getByRole('switch', { name: 'Show quotes' }).click();
  // In a pause the controls do not hide by themselves, so a click has to hide them before the
  // clock can take its full size.
  await ground(app).click();
  // With a precision of 0, the height may differ by less than half a pixel.
  await expect.poll(async () => (await face()).height).toBeCloseTo(0.92 * LANDSCAPE.height, 0);
});

test('the menu previews every clock', async () => {
  const app = await study();
  await app.press('Pause session');
  await openFocus(app);
  await app.press('Clock style');
  for (const name of CLOCKS)
    await expect(app.button(name).locator('[aria-hidden] > * > *')).not.toHaveCount(0);
  // The preview shows a fixed time, 12:34:56, and not that of the run, which has only just begun.
  await expect(app.button('Editorial')).toContainText('12HOURS34MINUTES56SECONDS');
});

test('ring and clock still show the time if their scripts cannot be loaded', async () => {
  const app = await openApp({
    database: await sampleDatabase(),
    expectedFaults: /Failed to load|failed to load/,
  });
  // Has to be in place before the page opens, or the scripts could be loaded already.
  await app.page.route(/Faces-\w+\.js/, (route) => route.abort());
  await app.open('/');
  await app.press('START STUDYING');
  await nextRing(app);
  await expect(app.page.getByRole('timer')).toHaveText(/^\d\d:\d\d$/);
  await openFocus(app);
  await expect(ground(app)).toHaveText(/^\d\d:\d\d$/);
});
