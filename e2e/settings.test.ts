/*
 * Changes settings as a student would and checks that they are kept, shown or, where they can't be
 * saved, taken back. The tests start from the sample database on devices of their own. Failures
 * are brought about in two ways: the database refuses certain changes, or the browser's requests
 * for scripts are cut off. Where it matters that a value was stored, the page is loaded afresh, or
 * left and opened again.
 */
import type { Page } from '@playwright/test';
import { catalogue as arabic } from '@/locales/ar';
import { LANDSCAPE, nextRing, openFocus } from './support/faces';
import { askedForRating } from './support/rating';
import { refusingSettings } from './support/refusingDatabase';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

test('a goal can be typed with a comma, and the slider’s goal is kept if the page is left at once', async () => {
  const { open, page, press, sees } = await openApp({ database: await sampleDatabase() });
  await open('/settings');
  await expect(page.getByText('App Blocker')).toHaveCount(0);
  await press(/Daily goal, subjects/);
  await press('Edit');
  // The comma is read as a decimal point, but 2.25 is no multiple of 0.5, so the dialog stays open
  // with its hint and takes 2,5 next.
  await page.getByRole('textbox').fill('2,25');
  await press('Save');
  await sees(/0\.5 hr increments/);
  await page.getByRole('textbox').fill('2,5');
  await press('Save');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // One step takes 2.5 to 3 hours. Going back follows at once, so the value must be kept without
  // waiting for the slider to rest.
  await page.getByRole('slider').press('ArrowRight');
  await page.goBack();
  await press(/Daily goal, subjects/);
  await sees('3h / day');
});

test('subjects are renamed, recoloured and removed', async () => {
  const { open, page, press, sees, button } = await openApp({ database: await sampleDatabase() });
  const name = page.getByRole('textbox', { name: 'Edit Subject' });
  await open('/settings/study');
  await press('Edit All');
  await name.fill('Anything');
  await press('Save');
  await name.waitFor({ state: 'detached' });
  await press('Edit Biology');
  // Differs from the new name of All only in its capital letter, and still counts as the same
  // subject.
  await name.fill('anything');
  await press('Save');
  await sees('This subject already exists.');
  await press('OK');
  await name.fill('Botany');
  await press('Custom color');
  await page.getByLabel('Hex color code').fill('#806040');
  await press('Use color');
  await expect(name).toHaveValue('Botany');
  await press('Save');
  await press('Edit Piano');
  await press('Delete Piano');
  await press('Confirm');
  // With a list, the number and the order of the buttons must match too, not just their texts.
  await expect(button(/^Edit ./)).toContainText(['Anything', 'Mathematics', 'Botany', 'Spanish', 'History']);
  await expect(button('Edit Piano')).toHaveCount(0);
  await open('/sessions');
  await sees('Botany');
});

test('the animation above the settings moves only whole layers, and pauses out of sight', async () => {
  // Returns the tag names of the elements that are moving now, without repeats. An animated shape
  // inside an SVG would add a name such as 'path' to the expected 'DIV'.
  const moving = (page: Page) =>
    page.evaluate(() => {
      const running = document.getAnimations().filter(({ playState }) => playState === 'running');
      const targets = running.map(({ effect }) => (effect as KeyframeEffect).target?.tagName);
      return [...new Set(targets)];
    });
  const size = { width: 360, height: 640 };
  const { open, page } = await openApp({ size, database: await sampleDatabase() });
  await open('/settings');
  const seesItMove = () => expect.poll(() => moving(page)).toEqual(['DIV']);
  await seesItMove();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 900);
  await expect.poll(() => moving(page)).toEqual([]);
  await page.mouse.wheel(0, -900);
  await seesItMove();
  const calm = await openApp({ database: await sampleDatabase(), reducedMotion: true });
  await calm.open('/settings');
  await expect.poll(() => moving(calm.page)).toEqual([]);
});

test('all reminder days can be off, and a switch that was not saved says so and goes back', async () => {
  const sample = await sampleDatabase({ reminder_days: '01' });
  // The condition holds for a settings row with the nudges off. Turning off Monday leaves them on
  // and is saved, while the switch for the nudges is refused.
  const { open, page, press, sees } = await openApp({
    database: await refusingSettings(sample, 'NOT NEW.comeback_nudges_enabled'),
  });
  await open('/settings/notifications');
  await sees('Notifications are off');
  await page.getByRole('switch', { name: 'Monday, reminder on' }).click();
  const nudges = page.getByRole('switch', { name: 'Comeback nudges' });
  await nudges.click();
  await press('OK');
  await expect(nudges).toBeChecked();
  await open('/settings/notifications');
  // After a fresh load the switches show what was stored: Monday was the last day still on.
  await expect(page.getByRole('switch', { name: /reminder off/ })).toHaveCount(7);
});

test('the app says so when a ring, a clock or the quotes setting could not be saved', async () => {
  // Holds when any of these three fields changes, and lets other settings through. Unlike `<>`,
  // `IS NOT` gives a clear answer for NULL as well.
  const changed = ['ring_style', 'clock_style', 'focus_quotes_enabled'].map(
    (field) => `NEW.${field} IS NOT OLD.${field}`,
  );
  const app = await openApp({
    size: LANDSCAPE,
    database: await refusingSettings(await sampleDatabase(), changed.join(' OR ')),
  });
  await app.open('/');
  await app.press('START STUDYING');
  await nextRing(app);
  await app.press('OK');
  await app.press('Pause session');
  await openFocus(app);
  const quotes = app.page.getByRole('switch', { name: 'Show quotes' });
  await quotes.click();
  await app.press('OK');
  await expect(quotes).toBeChecked();
  await app.press('Clock style');
  await app.press('Terminal');
  await app.press('OK');
});

test('a new language is shown at once, is not chosen if it cannot be loaded, and asks before it mirrors the layout', async () => {
  const { open, page, press, sees, button } = await openApp({
    database: await sampleDatabase(),
    expectedFaults: /Failed to load resource/,
  });
  await open('/settings/language');
  await button('Deutsch').waitFor();
  // The texts of a language come in a script that is fetched when it is chosen, so this makes the
  // choice fail. English must remain.
  await page.route('**/*.js', (route) => route.abort());
  await press('Deutsch');
  await press('OK');
  await sees('Phone language');
  await page.unroute('**/*.js');
  await press('Deutsch');
  await page.getByRole('heading', { name: 'Sprache' }).first().waitFor();
  await press('العربية');
  // The question is already in Arabic, though the layout turns only after it is confirmed.
  await sees(arabic.settings.language.restartTitle);
  await press(arabic.settings.language.restartConfirm);
  await page.locator('html[dir=rtl][lang=ar]').waitFor();
  await sees(arabic.settings.language.phone);
});

test('a build without Google sign-in says so at its switch, and can still save a file for the drive', async () => {
  const { open, page, press, sees } = await openApp({ database: await sampleDatabase() });
  await open('/settings/backup');
  const autoSync = page.getByRole('switch', { name: 'Auto-sync across devices' });
  await autoSync.click();
  await sees('Not available yet');
  await press('OK');
  await expect(autoSync).not.toBeChecked();
  // Starts to listen before the press, as the download could begin before a later call.
  const download = page.waitForEvent('download');
  await press(/^Save to Drive/);
  await download;
});

test('a few stars after a run lead to the feedback screen', async () => {
  const app = await openApp({ database: await sampleDatabase({ has_rated: false }) });
  await app.open('/');
  await askedForRating(app);
  await expect(app.button('Rate')).toBeDisabled();
  await app.press('4 stars');
  await app.press('Rate');
  await app.sees('What would make it 5 stars?');
  await app.page.getByRole('textbox').fill('  ');
  await expect(app.button('Send')).toBeDisabled();
  await app.page.getByRole('textbox').fill(' hi ');
  // The spaces count here, 1 + 2 + 1, though spaces alone don't make a message that can be sent.
  await app.sees('4/2000');
  await app.press('Send');
  await app.sees("Couldn't open email");
  await app.press('OK');
  await expect(app.page.getByRole('textbox')).toHaveValue(' hi ');
});

test('a page begins in the colours of the last theme, even while its scripts are loading', async () => {
  const { page, open, press, sees } = await openApp({
    database: await sampleDatabase(),
    expectedFaults: /^/,
  });
  const look = () =>
    page.evaluate(() => {
      const [bar] = document.querySelectorAll('meta[name=theme-color]');
      const [arc] = document.querySelectorAll('#splash path');
      return [
        bar?.getAttribute('content'),
        getComputedStyle(document.body).backgroundColor,
        arc && getComputedStyle(arc).stroke,
      ];
    });
  await open('/settings/appearance');
  await press('Light');
  await press('Red');
  // Waits until the page carries both colours, the background before the accent, since the reload
  // might otherwise come too early.
  await expect(page.locator('html')).toHaveAttribute('style', /#F4F4F5.*#EF4444/i);
  await page.route('**/*.js', (route) => route.abort());
  await page.reload();
  // #F4F4F5 is 244, 244, 245 and #EF4444 is 239, 68, 68. No script file could be loaded since the
  // reload, so the colours must come without the app's own code.
  expect(await look()).toEqual(['#F4F4F5', 'rgb(244, 244, 245)', 'rgb(239, 68, 68)']);
  await sees('Marlevo could not be loaded');
});
