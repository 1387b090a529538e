/*
 * Drives the form for logging a past session and the page of a saved one, checking what they
 * refuse, warn of and keep. Every test opens a new device with the sample database. Where an
 * answer depends on the time, the page's clock is installed before the page is opened, so that the
 * app reads it from the start.
 */
import { shiftDay, ymd } from '@/utils/dayKeys';
import { inNoTime } from './support/clock';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

test('the form says why it refuses a time in the future', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  const save = page.getByRole('button', { name: 'Log session' });
  const reason = page.getByText("That session hasn't happened yet.");
  // `setHours` gives the milliseconds of 9:20 today. The session that the form proposes at that
  // time is refused; moved back by an hour, it is accepted.
  await page.clock.install({ time: new Date().setHours(9, 20) });

  await open('/log-session');
  await reason.waitFor();
  await expect(save).toBeDisabled();
  await page.getByRole('button', { name: 'Decrease hour' }).click();
  await reason.waitFor({ state: 'detached' });
  await expect(save).toBeEnabled();
});

test('the form warns of an overlap once, and checks again after every change but that of the note', async () => {
  const { open, page, press } = await openApp({ database: await sampleDatabase() });
  const warning = page.getByText('This overlaps your 9:00 AM – 10:00 AM All session.');
  // One locator for both names, because the warning renames the button between two clicks that
  // follow at once.
  const save = page.getByRole('button', { name: /^(Log session|Save anyway)$/ });
  const freeDay = shiftDay(ymd(new Date()), -300);
  await page.clock.install();

  await open(`/log-session?date=${freeDay}`);
  await press('Log session');
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  await open(`/log-session?date=${freeDay}`);
  await inNoTime(page, async () => {
    await save.click();
    await warning.waitFor();
    // No time has passed on the page since the warning came, so this click must not save.
    await save.click();
  });
  await warning.waitFor();
  await press('30m');
  await warning.waitFor({ state: 'detached' });
  // Half an hour still falls within the 9:00 to 10:00 session, so the new check warns again.
  await press('Log session');
  await warning.waitFor();
  await press('Add a note');
  await page.getByRole('textbox', { name: 'Session note' }).fill(' Revision ');
  await press('Save');
  await page.getByRole('button', { name: 'Edit note' }).getByText('Revision').waitFor();
  // Leaves time to read the warning: a quicker press would count as a double tap.
  await page.clock.fastForward(2000);
  // This name shows that the note left the warning standing; the new length had brought back 'Log
  // session'.
  await press('Save anyway');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('a session keeps its page while its note, its times and its subject change, until it is deleted', async () => {
  const { open, page, press } = await openApp({ database: await sampleDatabase() });

  await open('/session-detail?id=1');
  await page.getByText('By timer', { exact: true }).waitFor();
  for (const note of ['First', 'Second']) {
    await press(note === 'First' ? 'Add a note' : 'Edit note');
    await page.getByRole('textbox', { name: 'Session note' }).fill(note);
    await press('Save');
    await page.getByRole('main').getByText(note, { exact: true }).waitFor();
  }
  // Changing only the note already marks the session as edited.
  await page.getByText('By timer, edited').waitFor();

  await press('Edit session');
  await press('Piano');
  await press('15m');
  await press('Save changes');
  await page.getByRole('heading', { name: 'Piano' }).waitFor();
  await page.getByText('15m', { exact: true }).waitFor();

  await press('Delete session');
  await press('Confirm');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await open('/session-detail?id=1');
  await page.getByText('That session is no longer available').waitFor();
});
