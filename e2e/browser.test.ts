/*
 * Checks in a real browser what depends on the browser itself: its history, wheel, mouse and touch
 * input, keyboard focus, storage and drawing. Each test opens an app of its own, all but one with
 * the sample database, and finds controls by role and accessible name, so a changed label can fail
 * a test too. Where the input has to hit an exact point, `placeOf` supplies the coordinates.
 */
import { shiftDay, ymd } from '@/utils/dayKeys';
import { placeOf } from './support/place';
import { databaseWith, sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

test('Back closes a dialog or menu first, and only then leaves the page', async () => {
  const { open, page, press, button } = await openApp({ database: await sampleDatabase() });
  const dialog = page.getByRole('dialog');
  await open('/');
  // A mark on the window is lost when the document is loaded again. Finding it further down proves
  // that tabs, dialogs and Back all worked within one load.
  await page.evaluate(() => Object.assign(window, { isSameLoad: true }));

  await press('More options');
  await dialog.waitFor();
  await page.goBack();
  await dialog.waitFor({ state: 'detached' });

  await page.getByRole('tab', { name: 'Settings' }).click();
  await expect(page).toHaveTitle('Settings · Marlevo');
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page).toHaveTitle('Home · Marlevo');
  await page.getByRole('button', { name: 'Rearrange' }).press('Enter');
  await expect(page.getByRole('main')).toBeFocused();
  await page.goBack();
  // Back has to return the focus to the button that opened the page, not just show the page again.
  await expect(page.getByRole('button', { name: 'Rearrange' })).toBeFocused();
  expect(await page.evaluate(() => 'isSameLoad' in window)).toBe(true);

  await open('/session-detail?id=1');
  await press('Edit session');
  await press('Add a note');
  await page.getByRole('textbox').fill('Limits');
  await press('Save');
  await dialog.waitFor({ state: 'detached' });
  await press('Edit note');
  await expect(page.getByRole('textbox')).toBeFocused();
  // Typed into whatever has the focus, at its cursor. The joined text shows that the field had the
  // focus and that the cursor stood behind "Limits".
  await page.keyboard.type(' and series');
  await expect(page.getByRole('textbox')).toHaveValue('Limits and series');
  // Each Back undoes one layer: the first closes the note and leaves the session in editing, the
  // second ends the editing.
  await page.goBack();
  await dialog.waitFor({ state: 'detached' });
  await button('Save changes').waitFor();
  await page.goBack();
  await button('Edit session').waitFor();

  // Clicks next to the arrow, within its touch area.
  const arrow = await placeOf(button('Go back'));
  await page.mouse.click(arrow.x - 8, arrow.y - 8);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('after a dialog, one Back still leaves the app', async () => {
  const { open, page, press } = await openApp({ database: await sampleDatabase() });
  await open('/');
  await press('More options');
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.goBack();
  // The history entry from before the app. Reaching it with a single Back shows that the closed
  // dialog left no entry of its own behind.
  await page.waitForURL('**/favicon.ico');
});

test('the row of subjects scrolls by wheel and by mouse, and a new subject comes into view', async () => {
  const { open, page, press, button } = await openApp({
    database: await sampleDatabase(),
    size: { width: 360, height: 640 },
  });
  await open('/');
  await button('All').hover();
  // A wheel turned downwards has to move this row sideways. The pointer must be over the row for
  // that, hence the hover.
  await page.mouse.wheel(0, 2000);
  await expect(button('+ Add Subject')).toBeInViewport();
  const y = (await placeOf(button('+ Add Subject'))).y + 10;
  await page.mouse.move(10, y);
  await page.mouse.down();
  // Pulls the row 690 pixels to the right, beyond the edge of the screen, in several moves as a
  // real drag would make.
  await page.mouse.move(700, y, { steps: 5 });
  await page.mouse.up();
  await expect(button('All')).toBeInViewport();

  await press('More options');
  await page.getByRole('dialog').getByText('Add a subject').click();
  const field = page.getByRole('textbox');
  await field.fill('Piano');
  await field.press('Enter');
  await page
    .getByRole('dialog')
    .getByText(/already/)
    .waitFor();
  // "Piano" exists already, so the dialog refused it and stayed open. Typing on without a click
  // shows that the field kept its text and the focus.
  await page.keyboard.type(' theory');
  await field.press('Enter');
  await expect(button('Piano theory')).toBeInViewport({ ratio: 1 });
});

test('a row can be dragged after it was held with a finger', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  await open('/rearrange-subjects');
  const row = page.getByRole('listitem', { name: 'All' });
  const { y: from } = await placeOf(row);
  // Playwright's own touchscreen can only tap. A hold followed by a drag needs the protocol's
  // separate events.
  const device = await page.context().newCDPSession(page);
  await device.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    device.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 150, y }] : [] });
  await touch('touchStart', from + 20);
  // The raised row is the sign that the hold was recognized. Only then may the finger move.
  await expect(row).toHaveCSS('z-index', '10');
  for (let y = 10; y <= 120; y += 10) await touch('touchMove', from + 20 + y);
  await touch('touchEnd');
  // Twelve moves of 10 pixels each, so the row has to end 120 pixels lower. It is polled because
  // the row may still be moving.
  await expect.poll(async () => Math.round((await row.boundingBox())!.y)).toBe(Math.round(from) + 120);
});

test('Enter follows a link', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  for (const [from, to] of [
    ['/settings/study', '/daily-goals'],
    ['/set-timer', '/focus-alarm'],
  ] as const) {
    await open(from);
    await page.getByRole('link').press('Enter');
    await expect(page).toHaveURL(to);
  }
});

test('a held space bar flips a switch once', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  await open('/set-timer');
  const alarm = page.getByRole('switch');
  await expect(alarm).not.toBeChecked();
  await alarm.focus();
  // Repeated presses without a release arrive as the repeats of a held key. If each of the four
  // flipped the switch, it would end where it began.
  for (let repeat = 0; repeat < 4; repeat++) await page.keyboard.down('Space');
  await page.keyboard.up('Space');
  await expect(alarm).toBeChecked();
});

test('the keyboard focus skips a tab that was left, and keys scroll a sheet without controls', async () => {
  const { page, open, button } = await openApp({ database: await sampleDatabase() });
  await open('/stats');
  await expect(button('All sessions')).toBeVisible();
  await page.getByRole('tab', { name: 'Achievements' }).press('Space');
  await expect(button('About levels')).toBeVisible();
  // This button belongs to the tab that was left. It is looked up by label because a search by
  // role skips hidden elements, and the attempt to focus it must change nothing.
  await page.getByLabel('All sessions').focus();
  await expect(page.getByRole('tab', { name: 'Achievements' })).toBeFocused();

  await button('About levels').press('Enter');
  await expect(page.getByRole('dialog')).toBeFocused();
  await placeOf(button('Close'));
  for (const key of ['Tab', 'Tab', 'End']) await page.keyboard.press(key);
  // Reads the focused element itself, so it's not enough that something on the sheet has scrolled.
  await expect.poll(() => page.evaluate(() => document.activeElement?.scrollTop)).toBeGreaterThan(0);
  await page.keyboard.press('Tab');
  await expect(button('Close')).toBeFocused();
});

test('the focus keeps its place when its control is disabled or removed, and scrolls a control into view', async () => {
  const { page, open, button } = await openApp({ database: await sampleDatabase() });
  await open('/set-timer?tab=timer');
  await button('Next: minutes').press('Enter');
  await expect(page.getByRole('slider')).toBeFocused();

  await open('/share');
  for (const step of [/^Previous/, /^Next/]) {
    await expect(button(step)).toBeEnabled();
    await button(step).press('Enter');
  }
  await expect(button(/^Next/)).toBeDisabled();
  // Waits until a frame was drawn, to give the browser the chance to take the focus from the
  // disabled button. An earlier check could pass too soon.
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn))));
  await expect(button(/^Next/)).toBeFocused();

  await button('Color 7').press('Tab');
  await expect(button('Color 8')).toBeInViewport({ ratio: 0.9 });
});

test('the browser is asked to keep the data as soon as there is a session', async () => {
  const { open, page, press } = await openApp({ database: await databaseWith({}, async () => {}) });
  await page.addInitScript(() => {
    // Stands in for the browser's own method. `toggleAttribute` with `true` sets the attribute,
    // which the test can see, and returns `true`, as if the request was granted.
    navigator.storage.persist = async () => document.documentElement.toggleAttribute('data-kept', true);
  });
  const asked = page.locator('[data-kept]');
  await open(`/log-session?date=${shiftDay(ymd(new Date()), -1)}`);
  // Waiting for the button first makes sure that the app is running, so the count of 0 below means
  // that it really hasn't asked yet.
  await expect(page.getByRole('button', { name: 'Log session' })).toBeEnabled();
  await expect(asked).toHaveCount(0);
  await press('Log session');
  await expect(asked).toHaveCount(1);
});

test('keys scroll a page that was just opened, and a session’s description says what its label leaves out', async () => {
  const { open, page, button } = await openApp({ database: await sampleDatabase() });
  await open('/sessions');
  const session = button(/^View .* session details/).first();
  await expect(session).toHaveAccessibleDescription(/\d:\d\d.*, \d+m/);
  // Nothing was clicked or focused before, so the key has to work from where the opening of the
  // page left the focus.
  await page.keyboard.press('PageDown');
  await expect(session).not.toBeInViewport();
});

test('the app fades in without flickering, however busy the page is', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  await page.addInitScript(() => {
    const seen: number[] = [];
    Object.assign(window, { seen });
    new MutationObserver((changes) => {
      for (const { target } of changes) {
        const { style } = target as HTMLElement;
        // An opacity that was cleared is an empty string and is skipped, as it would be recorded
        // as 0. Only elements around the tabs count, not other fading parts.
        if (style.opacity && (target as HTMLElement).querySelector('[role=tablist]'))
          seen.push(+style.opacity);
      }
    }).observe(document, { subtree: true, attributeFilter: ['style'] });
  });
  await open('/');
  const seen = () => page.evaluate(() => (window as unknown as { seen: number[] }).seen);
  await expect.poll(async () => (await seen()).at(-1)).toBe(1);
  // Each call of `seen` returns a fresh copy, so sorting one leaves the other in its recorded
  // order. They are equal only if the opacity never fell: 0.2, 0.6, 0.4, 1 would fail.
  expect(await seen()).toEqual((await seen()).sort((a, b) => a - b));
});
