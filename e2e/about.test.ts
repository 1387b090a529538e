/*
 * Drives the settings pages in a real browser, mainly the reset that erases the app's data. The
 * reset tests share one helper that opens the app with a given database and leaves the
 * confirmation dialog open. Each test then confirms against a sound, damaged or stubborn database
 * and looks at the sessions page for the outcome. Two further tests cover the analytics switch and
 * the keyboard focus of a dialog.
 */
import type { Page } from '@playwright/test';
import { withBadPage } from './support/damagedDatabase';
import { databaseWith, sampleDatabase, study } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

/** A database that refuses to erase its sessions. */
const stubbornDatabase = () =>
  databaseWith({}, async (db) => {
    await study(db, 120, 4);
    // The trigger aborts the delete statement, so the reset fails while the sessions stay in
    // place.
    await db.script(`CREATE TRIGGER stubborn BEFORE DELETE ON sessions BEGIN SELECT RAISE(ABORT, 'no'); END`);
  });

/** Holds back all statements to the database until the returned function is called. */
async function holdDatabase(page: Page) {
  // A handle keeps the returned function alive inside the page; a plain `evaluate` would try to
  // serialize it and lose it.
  const hold = await page.evaluateHandle(() => {
    const { postMessage } = Worker.prototype;
    const held: (() => void)[] = [];
    Worker.prototype.postMessage = function (message: unknown) {
      held.push(() => postMessage.call(this, message));
    };
    return () => {
      Worker.prototype.postMessage = postMessage;
      // The statements go out in the order in which they were held.
      for (const send of held) send();
    };
  });
  return () => hold.evaluate((release) => release());
}

async function askForReset(database: Uint8Array) {
  const app = await openApp({ database });
  const { page, open } = app;
  await open('/settings');
  await page.getByRole('button', { name: /About/ }).click();
  await page.getByRole('button', { name: 'Reset App Data' }).click();
  return { ...app, dialog: page.getByRole('dialog') };
}

test.each(['sound', 'damaged'])('the reset erases every session of a %s database', async (state) => {
  const sound = await sampleDatabase();
  const database = state === 'sound' ? sound : await withBadPage(sound, 'sessions');
  const { open, page, press, dialog } = await askForReset(database);
  await press('Confirm');
  await dialog.waitFor({ state: 'detached' });
  await open('/sessions');
  await page.getByText('No sessions yet').waitFor();
});

test('a reset cannot be closed while it runs, and says when it failed', async () => {
  const { open, page, press, button, dialog } = await askForReset(await stubbornDatabase());
  // The hold has to be in place before the confirmation, or the reset could finish before Escape
  // and the click are tried.
  const release = await holdDatabase(page);
  await press('Confirm');
  await page.keyboard.press('Escape');
  await page.mouse.click(200, 20);
  await expect(button('Confirm')).toHaveAttribute('aria-busy', 'true');
  await release();
  await dialog.getByText("Couldn't delete").waitFor();
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(dialog).toHaveCount(0);
  // The sessions must still be listed, since the trigger refused to delete them.
  await open('/sessions');
  await page.getByText('Chain rule').first().waitFor();
});

test('the choice about analytics outlives a reload', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  const choice = page.getByRole('switch', { name: 'Share anonymous analytics' });
  await open('/settings/about');
  await expect(choice).toBeChecked();
  await choice.press('Space');
  await expect(choice).not.toBeChecked();
  await open('/settings/about');
  await expect(choice).not.toBeChecked();
});

test('a dialog keeps the keyboard focus inside, and returns it when it closes', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  const focused = () =>
    page.evaluate(() => document.activeElement?.ariaLabel || document.activeElement?.textContent);
  await open('/settings/about');
  await page.getByRole('button', { name: 'Reset App Data' }).press('Enter');
  await page.getByRole('dialog').waitFor();
  // The dialog has two controls, so the third Tab has to wrap from "Confirm" back to "Cancel"
  // instead of leaving the dialog.
  for (const control of ['Cancel', 'Confirm', 'Cancel']) {
    await page.keyboard.press('Tab');
    await expect.poll(focused).toBe(control);
  }
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await expect.poll(focused).toContain('Reset App Data');
});
