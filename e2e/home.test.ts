/*
 * Drives the home page in a real browser through runs, celebrations, ring gestures and new
 * subjects. Most tests start from openHome, which loads the page on a sample database under a
 * controlled clock; those that need touch or other data do these steps themselves. Time is then
 * moved by hand, so a run of an hour and a half takes moments. Each step waits for the result of
 * the one before, so the order of the calls matters.
 */
import { inNoTime } from './support/clock';
import { placeOf } from './support/place';
import { databaseWith, sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

async function openHome(settings?: Parameters<typeof sampleDatabase>[0]) {
  const app = await openApp({ database: await sampleDatabase(settings) });
  // The clock is installed before the page loads, so that the app's timers are set on it from the
  // start and follow fastForward.
  await app.page.clock.install();
  await app.open('/');
  return app;
}

test('a run of a few seconds is refused, a longer one celebrated', async () => {
  const { page, press, sees, button } = await openHome();
  // The clock stands still in this block, so the run lasts just the 500 ms of the jump, however
  // slowly the browser answers the clicks.
  await inNoTime(page, async () => {
    await press('START STUDYING');
    await button('STOP').waitFor();
    await page.clock.fastForward(500);
    await press('STOP');
  });
  await sees('Session Too Short');
  await press('Got it');
  await page.clock.fastForward(2000);
  await press('START STUDYING');
  await page.clock.fastForward(90 * 60_000);
  await press('STOP');
  // Ninety minutes show as 01:30:00. The pattern takes anything up to 01:39:59, because the clock
  // also runs on by itself between the steps.
  await sees(/^01:3\d:\d\d$/);
  await press('Awesome');
  await page.getByRole('button', { name: 'START STUDYING' }).waitFor();
});

test('a note on a saved run is kept', async () => {
  // A goal of 18 hours is out of reach for the 25 minutes of this run alone.
  const { page, open, press } = await openHome({ goal_hours: 18 });
  await press('Piano');
  await press('START STUDYING');
  await page.clock.fastForward('25:00');
  await press('STOP');
  const celebration = page.getByRole('dialog', { name: 'Session Complete' });
  await celebration.getByText(/^00:2[5-9]:/).waitFor();
  // The note belongs to the saved run, whatever subject is chosen after the reload.
  await open('/');
  // A locator looks for its element only when it is used, so it can be made before the dialog
  // exists.
  const note = page.getByRole('textbox', { name: 'Session note' });
  // Waits for this button first, because the dialog around it can't fade in while the clock stands still.
  await page.getByRole('button', { name: 'Add a note' }).waitFor();
  await inNoTime(page, async () => {
    await press('Add a note');
    await note.waitFor();
  });
  await expect(page.getByRole('dialog', { name: 'Add a note' })).toContainText('Piano');
  // While there is nothing to save, the field is the last control, so Tab leads back to the first.
  await note.press('Tab');
  // Without exact, the name would match any button whose name contains "close".
  await expect(page.getByRole('button', { name: 'Close', exact: true })).toBeFocused();
  await note.fill('Lenses and mirrors');
  await press('Save');
  // The dialog has to be gone before the next page loads, or the navigation would race with saving
  // the note.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await open('/sessions');
  await page.getByText('Lenses and mirrors').waitFor();
});

test('the alarm can be stopped at once, whatever else has opened', async () => {
  const { page, press, sees } = await openHome({ focus_alarm_enabled: true });
  await press('Set a focus timer');
  await press('Countdown');
  await press('Set countdown · 25m');
  await sees('Focus timer ready');
  await press('START STUDYING');
  // Jumps to two seconds before the end of the 25 minutes; the rest passes at normal speed, so the
  // countdown runs out by ticking and not within the jump.
  await page.clock.fastForward(25 * 60_000 - 2000);
  // Role queries skip what is hidden from assistive technology. With includeHidden, the
  // celebration counts as open even while something else hides it, and only then is the alarm
  // stopped.
  await page.getByRole('button', { name: 'Awesome', includeHidden: true }).waitFor();
  await press('Stop ringing');
  await press('Awesome');
});

test('no menu stays open over the page to which a celebration leads', async () => {
  // The goal of 0.5 hours equals the countdown of 1,800,000 ms set below, so the one run of 30
  // minutes also reaches the goal.
  const { page, open, press } = await openApp({
    database: await databaseWith({ goal_hours: 0.5 }, async () => {}),
  });
  await page.clock.install();
  await open('/');
  // Storage belongs to the page's origin, so the page must be open before the value is written,
  // and is loaded again so that the app starts with it.
  await page.evaluate(() => localStorage.setItem('timer_countdown_armed_ms_v1', '1800000'));
  await open('/');
  await press('START STUDYING');
  // The menu is left open on purpose while the countdown runs out.
  await press('More options');
  await page.clock.fastForward('30:00');
  await press('Share my week');
  await expect(page).toHaveTitle(/Share/);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('choosing the plain timer drops the countdown', async () => {
  const { press, sees } = await openHome();
  await press('Set a focus timer');
  await press('Countdown');
  // A pattern, because the button's name goes on with the chosen length, as in "Set countdown ·
  // 25m".
  await press(/^Set countdown/);
  await sees('Focus timer ready');
  await press('Set a focus timer');
  await press('Timer');
  await sees("Today's Focus");
});

test('a low window shows every mode of the timer', async () => {
  const { page, press, button } = await openHome();
  // The open menu moves along with its button.
  await press('Set a focus timer');
  await page.setViewportSize({ width: 683, height: 330 });
  // A ratio of 1 asks for the whole button to be in the window; one that is partly cut off fails.
  for (const mode of ['Countdown', 'Timer']) await expect(button(mode)).toBeInViewport({ ratio: 1 });
});

test('a tap on a hidden ring arrow only shows the arrow', async () => {
  const { page, open, button, sees } = await openApp({ touch: true, database: await sampleDatabase() });
  await page.clock.install();
  await open('/');
  // The place is measured while the arrow is still shown, since the taps go to bare coordinates
  // and don't wait for a visible button.
  const arrow = await placeOf(button('Previous ring style'));
  const tap = () => page.touchscreen.tap(arrow.x + arrow.width / 2, arrow.y + arrow.height / 2);
  await page.clock.fastForward(6000);
  await tap();
  // The first tap must leave the ring as it was; the second, on the arrow now shown, turns it.
  await sees("Today's Focus");
  await tap();
  await sees('focus');
});

test('dragging the ring with the mouse from an arrow turns it only once', async () => {
  const { page, button, sees } = await openHome();
  await button('Previous ring style').hover();
  await page.mouse.down();
  // Five steps send moves in between, so the page sees a drag and not a single leap.
  await page.mouse.move(150, 480, { steps: 5 });
  await page.mouse.up();
  await sees('focus');
});

test('the first tap after a diagonal swipe over the ring still counts', async () => {
  const { page, open, button, sees } = await openApp({ touch: true, database: await sampleDatabase() });
  await open('/');
  // Playwright's touchscreen can only tap, so the swipe is sent through the DevTools protocol,
  // which ties this test to Chromium.
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await placeOf(button('Previous ring style'));
  await touch('touchStart', { x: 200, y: 400 });
  // The finger first goes 16 px across and 17 px down, nearly an even diagonal, then 2 px across
  // and 43 px down, so the swipe ends up mostly vertical.
  await touch('touchMove', { x: 216, y: 417 });
  await touch('touchMove', { x: 218, y: 460 });
  await touch('touchEnd');
  await button('Previous ring style').tap();
  await sees('focus');
});

test('a status that nearly fits on one line is shrunk to fit', async () => {
  const { page, press } = await openHome();
  await press('Mathematics');
  await press('START STUDYING');
  const status = page.getByText('Studying Mathematics');
  // Polled, because the text may be shrunk only after it is first laid out. A height below 20 px
  // means a single line, and the check below keeps the text from becoming too small.
  await expect.poll(async () => (await status.boundingBox())!.height).toBeLessThan(20);
  const size = await status.evaluate((line) => Number.parseFloat(getComputedStyle(line).fontSize));
  expect(size).toBeGreaterThan(13);
});

test('a text changes its size with the window', async () => {
  const { page, open } = await openHome();
  const status = page.getByText("Today's Focus");
  const size = await status.evaluate((line) => getComputedStyle(line).fontSize);
  await page.setViewportSize({ width: 360, height: 640 });
  await open('/');
  await expect(status).not.toHaveCSS('font-size', size);
  // This time the page isn't loaded again, so the text has to follow the resize itself.
  await page.setViewportSize({ width: 412, height: 915 });
  await expect(status).toHaveCSS('font-size', size);
});

test('a new subject takes neither the name nor the colour of another', async () => {
  const { page, press, sees } = await openHome();
  const add = async (name: string) => {
    await page.getByRole('textbox').fill(name);
    await press('Add');
  };
  await press('+ Add Subject');
  // Differs from the existing subject only in spaces and case, and must still be refused. The
  // dialog stays open, so the next name goes into the same field.
  await add(' biology ');
  await sees('This subject already exists.');
  // This name has a special meaning as a key of a plain JavaScript object, so a lookup by name in
  // such an object would go wrong.
  await add('__proto__');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: '__proto__' }).click();
  await press('More options');
  await press('Add a subject');
  await expect(page.getByRole('dialog').locator('[aria-selected=true]')).toHaveCount(0);
  await add('Art');
  // Exact, because names otherwise match any part regardless of case, and "START STUDYING"
  // contains "art".
  await page.getByRole('button', { name: 'Art', exact: true }).click();
});
