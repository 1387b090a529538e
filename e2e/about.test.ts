import { readFileSync, writeFileSync } from 'node:fs';
import { openFile } from '@/platform/database.node';
import { connect } from '@/store/database';
import { sampleDatabase, withDatabaseFile } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

/** A database that thinks for a while about erasing its sessions, and then refuses. */
const stubbornDatabase = () =>
  withDatabaseFile(async (path) => {
    writeFileSync(path, await sampleDatabase());
    const file = openFile(path);
    await connect(file).script(`CREATE TRIGGER stubborn BEFORE DELETE ON sessions BEGIN
      SELECT RAISE(ABORT, 'no') WHERE (
        SELECT count(*) FROM sessions a, sessions b, (SELECT 1 FROM sessions LIMIT 40) WHERE a.id <> b.id
      );
    END`);
    await file.close();
    return readFileSync(path);
  });

async function confirmReset(database: Uint8Array) {
  const app = await openApp({ database });
  const { page, open } = app;
  await open('/settings');
  await page.getByRole('button', { name: /About/ }).click();
  await page.getByRole('button', { name: 'Reset App Data' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  return { ...app, dialog };
}

test('the reset erases every session', async () => {
  const { open, page, dialog } = await confirmReset(await sampleDatabase());
  await dialog.waitFor({ state: 'detached' });
  await open('/sessions');
  await page.getByText('No sessions yet').waitFor();
});

test('a reset cannot be closed while it runs, and says when it failed', async () => {
  const { open, page, dialog } = await confirmReset(await stubbornDatabase());
  await page.keyboard.press('Escape');
  await page.mouse.click(200, 20);
  expect(await dialog.getByRole('button', { name: 'Confirm' }).getAttribute('aria-busy')).toBe('true');
  await dialog.getByText("Couldn't delete").waitFor();
  await dialog.getByRole('button', { name: 'OK' }).click();
  await dialog.waitFor({ state: 'detached' });
  await open('/sessions');
  await page.getByText('Chain rule').first().waitFor();
});

test('the choice about analytics lasts', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  const choice = page.getByRole('switch', { name: 'Share anonymous analytics' });
  await open('/settings/about');
  await expect(choice).toBeChecked();
  await choice.press('Space');
  await open('/settings/about');
  await expect(choice).not.toBeChecked();
});

test('a dialog keeps the keyboard to itself and gives it back', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  const focused = () =>
    page.evaluate(() => document.activeElement?.ariaLabel || document.activeElement?.textContent);
  await open('/settings/about');
  await page.getByRole('button', { name: 'Reset App Data' }).press('Enter');
  await page.getByRole('dialog').waitFor();
  for (const control of ['Cancel', 'Confirm', 'Cancel']) {
    await page.keyboard.press('Tab');
    expect(await focused()).toBe(control);
  }
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await focused()).toContain('Reset App Data');
});
