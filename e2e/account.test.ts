/*
 * Checks that study data survives the loss of a device, a change of account, a reset and a damaged
 * database. Profiles opened with their own database play the part of separate devices, and signing
 * in with one address connects them through the server. Exported backups are the measure: they are
 * taken from two devices, or before and after an event, and compared. Some tests also talk to the
 * server directly, to see or change its state without a device.
 */
import { readFileSync } from 'node:fs';
import type { SyncPullPage } from '@/account/sync/protocol';
import type { App } from './support/browser';
import { withBadPage, withBadText } from './support/damagedDatabase';
import { databaseWith, sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

const EMAIL = 'ada@example.org';

/**
 * Returns the file's text untouched for a later import, and next to it the parsed sessions and
 * settings for comparison. `changed_at` and `cloud_dirty` are taken out of the parsed part,
 * because they describe the state of syncing and may differ between devices with equal data.
 */
async function exportBackup(app: App) {
  await app.open('/settings/backup');
  // The wait begins before the press, since a download that starts earlier than the wait would be
  // missed.
  const download = app.page.waitForEvent('download');
  await app.press(/^Export backup/);
  const file = await download;
  expect(file.suggestedFilename()).toMatch(/^marlevo-backup-\d{4}-\d\d-\d\d\.json$/);
  const text = readFileSync(await file.path(), 'utf8');
  const {
    sessions,
    settings: { changed_at: _, ...settings },
  } = JSON.parse(text).data;
  return {
    text,
    settings,
    sessions: sessions.map(({ cloud_dirty: _, ...row }: Record<string, unknown>) => row),
  };
}

/**
 * The buttons are pressed in the given order, and one of them has to open the file picker. "Merge"
 * does it alone, while replacing takes "Replace" and then "Replace everything".
 */
async function importBackup(app: App, text: string, ...buttons: string[]) {
  await app.press(/^Import backup/);
  // Listens before the buttons are pressed, and is awaited after them; awaiting it here would
  // block for good, as nothing would open the picker.
  const picker = app.page.waitForEvent('filechooser');
  for (const button of buttons) await app.press(button);
  await (await picker).setFiles({
    name: 'backup.json',
    mimeType: 'application/json',
    buffer: Buffer.from(text),
  });
}

/** Limits the browser's storage to less than the app uses already, until the work is done. */
async function withoutRoom({ page }: App, work: () => Promise<unknown>) {
  // The quota is set through Chromium's debugging protocol, and the second call without
  // `quotaSize` lifts it again.
  const client = await page.context().newCDPSession(page);
  const { origin } = new URL(page.url());
  await client.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 1000 });
  await work();
  await client.send('Storage.overrideQuotaForOrigin', { origin });
}

/** A database without sessions, of a device that has finished the onboarding. */
const emptyDatabase = () => databaseWith({ goal_hours: 1 }, async () => {});

test('after the browser has deleted the database, a signed-in student gets everything back from the server', async () => {
  const database = await sampleDatabase({ goal_hours: 5 });
  const app = await openApp({ database });
  await app.signIn(EMAIL);
  await app.open('/settings/account');
  await app.sees('Last synced just now');
  const before = await exportBackup(app);
  // Leaves the app but stays on its origin, so that its storage can still be reached while the app
  // isn't running.
  await app.page.goto('/favicon.ico');
  const clear = () =>
    navigator.storage.getDirectory().then((root) => root.removeEntry('expo-sqlite', { recursive: true }));
  // Removing the folder fails as long as the previous page's worker holds files in it, so this is
  // repeated until it succeeds.
  await expect(async () => app.page.evaluate(clear)).toPass();

  await app.open('/');
  await app.page.getByRole('tab', { name: 'Home' }).waitFor();
  await app.open('/sessions');
  await app.sees('Piano');
  const after = await exportBackup(app);
  // Sessions and settings are compared with the export made before the deletion, so a partial
  // return would fail here.
  expect(after.sessions).toEqual(before.sessions);
  expect(after.settings).toEqual(before.settings);
});

test('two profiles of one account show the same study, settings and language', async () => {
  // The wrong code and the requests made while signed out are answered with 400 or 401, which
  // would otherwise count as faults.
  const phone = await openApp({
    database: await sampleDatabase({ goal_hours: 5 }),
    expectedFaults: /40[01]/,
  });
  await phone.open('/settings/account');
  await phone.press('Sign in');
  await phone.page.getByRole('textbox', { name: 'Email' }).fill(EMAIL);
  await phone.press('Email me a code');
  const code = phone.page.getByRole('textbox', { name: 'Code' });
  await code.waitFor();
  const sent = phone.server.codes.get(EMAIL)!;
  // Picks a code that is sure to be wrong: "000000", unless that is the very code that was sent,
  // in which case "111111".
  await code.fill(sent === '000000' ? '111111' : '000000');
  await phone.sees("That code didn't work. Check it and try again.");
  await code.fill(sent);
  await phone.sees('Last synced just now');
  // Scripts in the page must not see any cookie after the sign-in.
  expect(await phone.page.evaluate('document.cookie')).toBe('');

  await phone.press(/^Name/);
  await phone.page.getByRole('textbox').fill(' Ada Lovelace ');
  await phone.press('Save');
  await phone.sees('Ada Lovelace');

  const laptop = await openApp({ database: await emptyDatabase(), expectedFaults: /401/ });
  const ada = await laptop.signIn(EMAIL);
  await laptop.open('/settings/account');
  await laptop.sees('Ada Lovelace');
  await laptop.sees('Last synced just now');
  // The phone is exported first, then the laptop; both have reported a finished sync by now.
  const [onPhone, onLaptop] = [await exportBackup(phone), await exportBackup(laptop)];
  expect(onLaptop.sessions.length).toBeGreaterThan(300);
  expect(onLaptop.sessions).toEqual(onPhone.sessions);
  // The laptop began with a goal of 1 hour, so 5 shows that the account's settings replaced those
  // of the new device.
  expect(onLaptop.settings).toEqual({ ...onPhone.settings, goal_hours: 5 });

  // Changes the language on the server, past both devices. The laptop has to pick it up and show
  // "Abmelden", the German "Sign out".
  await ada.send('PATCH', '/api/me', { language: 'de', languageUpdatedAt: Date.now() });
  await laptop.open('/settings/account');
  await laptop.sees('Abmelden');

  // Once the account is gone from the server, the laptop has to notice it and show itself as
  // signed out, still in German.
  await ada.send('DELETE', '/api/me');
  await laptop.open('/settings/account');
  await laptop.sees('Nicht angemeldet');
});

test('another account gets the sessions of the first only when the user wants it', async () => {
  const database = await sampleDatabase({});
  const app = await openApp({ database, account: 'first@example.org', expectedFaults: /401/ });
  const open = (text: string) => app.open('/settings/account').then(() => app.sees(text));
  await open('Last synced just now');

  const second = await app.server.signIn('second@example.org');
  // Asks the server itself what the second account holds, reading from position 0, so that the
  // answer doesn't depend on what the device shows.
  const uploaded = async () => (await second.request<SyncPullPage>('/api/sync/pull?since=0')).sessions.length;
  await app.signIn(second.email);
  await open('Merge with this account?');
  // The page can hold more than one button of this name; the last one in the document is pressed.
  await app.button('Sign out').last().click();
  await app.sees('Not signed in');
  await app.signIn('first@example.org');
  await open('Last synced just now');
  // Checked after the first account has synced again, so the declined merge had its chance to
  // upload something and did not.
  expect(await uploaded()).toBe(0);

  await app.signIn(second.email);
  await open('Merge with this account?');
  await app.press('Merge');
  // The upload goes on after the press, so the count is polled until the sessions have arrived.
  await expect.poll(uploaded).toBeGreaterThan(300);
});

test('a reset empties the other devices of the account, as its dialog says', async () => {
  const account = 'reset@example.org';
  const phone = await openApp({ database: await sampleDatabase({ goal_hours: 5 }), account });
  await phone.open('/settings/account');
  await phone.sees('Last synced just now');
  // The laptop starts empty, so "Piano" can come from nowhere but the account.
  const laptop = await openApp({ database: await emptyDatabase(), account });
  await laptop.open('/sessions');
  await laptop.sees('Piano');

  await phone.open('/settings/backup');
  // Replacing by a backup has to give the same warning as the reset. It is cancelled, so the data
  // is still there for the reset below.
  for (const name of [/^Import backup/, 'Replace']) await phone.press(name);
  await phone.sees(/deleted from your other devices too/);
  await phone.press('Cancel');
  await phone.open('/settings/about');
  await phone.press('Reset App Data');
  await phone.sees(/deleted from your other devices too/);
  await phone.press('Confirm');
  await phone.page.getByRole('dialog').waitFor({ state: 'detached' });
  // The laptop is neither reloaded nor reopened here: its open page has to empty itself.
  await laptop.sees('No sessions yet');
  await phone.open('/sessions');
  await phone.sees('No sessions yet');
});

test('a backup file restores everything on another device, and a damaged one changes nothing', async () => {
  const database = await sampleDatabase({ goal_hours: 5 });
  const old = await openApp({ database });
  const backup = await exportBackup(old);

  const app = await openApp({ database: await emptyDatabase() });
  await app.open('/settings/backup');
  // The first import runs out of space. The message after the second one counts all sessions of
  // the backup as new, which proves that the failed import left none behind.
  await withoutRoom(app, async () => {
    await importBackup(app, backup.text, 'Merge');
    await app.sees(/^No room is left on this device/);
  });
  await app.press('OK');
  await importBackup(app, backup.text, 'Merge');
  await app.sees(`Merged successfully. ${backup.sessions.length} new sessions added.`);
  await app.press('OK');
  // Without its last 20 characters the text is no complete JSON any more. The import has to find
  // this out before it replaces anything.
  await importBackup(app, backup.text.slice(0, -20), 'Replace', 'Replace everything');
  await app.sees("This backup file is damaged and can't be read.");
  // The goal is still 1, not the backup's 5: merging kept the device's own settings, and the
  // damaged file changed nothing.
  expect(await exportBackup(app)).toMatchObject({ sessions: backup.sessions, settings: { goal_hours: 1 } });

  const damaged = await openApp({ database: await withBadPage(database, 'sessions') });
  await damaged.open('/settings/backup');
  // Replacing must also work on a device whose own database has an unreadable page, and there give
  // the same result.
  for (const device of [app, damaged]) {
    await importBackup(device, backup.text, 'Replace', 'Replace everything');
    await device.sees('Your data was restored from the backup.');
    expect(await exportBackup(device)).toMatchObject({
      sessions: backup.sessions,
      settings: backup.settings,
    });
  }
});

test('the reset of a damaged database loses no session, even if there is no space or the page closes meanwhile', async () => {
  const app = await openApp({ database: withBadText(await sampleDatabase(), 'Chain rule') });
  const { page, open, press, sees } = app;
  const reset = async () => {
    await press('Reset App Data');
    await press('Confirm');
  };
  await open('/sessions');
  await withoutRoom(app, async () => {
    // With no space left, the reset has to fail with a message and keep the old database for the
    // next attempt.
    await reset();
    await sees('Something went wrong. Try again.');
  });
  await press('OK');

  // Leaves the page as soon as the app has begun to replace or delete the database file.
  await page.evaluate(() => {
    // The message that begins the replacement or deletion is still passed on, because the flag is
    // set after it. Everything later is dropped while the page navigates away, as if the tab had
    // been closed at that moment.
    const { postMessage } = Worker.prototype;
    let isOver = false;
    Worker.prototype.postMessage = function (message: { type: string }) {
      if (!isOver) postMessage.call(this, message);
      isOver ||= /^(backup|delete)Database$/.test(message.type);
      if (isOver) location.href = '/favicon.ico';
    };
  });
  await reset();
  await page.waitForURL('**/favicon.ico');
  await open('/sessions');
  const retry = app.button('Reset App Data');
  const session = page.getByRole('button', { name: /session details$/ }).first();
  // Depending on how far the worker got, the app finds the damaged database again or one already
  // rebuilt. Both are right, and the first needs another reset.
  await retry.or(session).first().waitFor();
  if (await retry.isVisible()) await reset();
  await session.waitFor();
  expect((await exportBackup(app)).sessions.length).toBeGreaterThan(300);
});

test('what a damaged database held comes back from the server', async () => {
  const [sound, account] = [await sampleDatabase(), 'cleo@example.org'];
  // The laptop holds the sound database and uploads it first, so that the server has what the
  // phone can't read.
  const laptop = await openApp({ database: sound, account });
  await laptop.open('/settings/account');
  await laptop.sees('Last synced just now');

  const phone = await openApp({ database: await withBadPage(sound, 'sessions'), account });
  const { seq, epoch } = await (await phone.server.signIn(account)).request<SyncPullPage>(
    '/api/sync/pull?since=0',
  );
  // Gives the phone the server's latest position, as if it had already pulled everything. The
  // sessions can then return only if the reset makes it pull from the beginning.
  await phone.page.evaluate((position) => Object.assign(localStorage, position), {
    cloud_last_seq: String(seq),
    cloud_epoch: String(epoch),
  });
  await phone.open('/sessions');
  await phone.press('Reset App Data');
  await phone.press('Confirm');
  await phone.page.getByText('Chain rule').first().waitFor();
});
