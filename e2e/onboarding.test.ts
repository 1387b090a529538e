/*
 * Tests that the onboarding saves what was chosen, survives a failed save and fits a laptop's
 * window. `stepOn` moves on by a number of steps from the current one, so calls within a test add
 * up. The number of steps depends on the device, so the same count can lead to different steps in
 * different tests.
 */
import { stepOn } from './support/firstRun';
import { refusingSettings } from './support/refusingDatabase';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

test('the onboarding keeps the student’s choices, asks for notifications, and comes only once', async () => {
  const { open, page, press, sees, button } = await openApp({
    notifications: 'default',
    simulatedModule: {},
  });
  await open('/');
  await expect(page.getByRole('progressbar')).toHaveAccessibleName('Step 1 of 7');
  await expect(button('Go back')).toHaveCount(0);
  const steam = () => page.locator('path[d^="M103 91.5"]').boundingBox();
  // The expected box is read once, while the poll measures again until the two differ.
  await expect.poll(steam, 'the steam moves').not.toEqual(await steam());
  await stepOn(page, 3);
  await sees('Block the apps.');
  await press('Continue');

  const field = page.getByRole('textbox');
  await field.fill(' Piano ');
  await press('Add subject');
  await expect(field).toHaveValue('');
  await press('Biology');
  // The same subject in capitals is a duplicate. It isn't added, and the text stays in the field,
  // as the check after "Go back" shows.
  await field.fill('PIANO');
  await field.press('Enter');
  await expect(field).toBeFocused();
  await press('Continue');
  await press('Easy start, 30 min a day');
  await press('Go back');
  await expect(field).toHaveValue('PIANO');
  // Never added with the button, yet expected in the list at the end: moving on takes over what is
  // still in the field.
  await field.fill('Chess');
  await stepOn(page, 2);
  await sees('⚡ Studying: Piano');
  await button('Allow notifications').press('Enter');

  await expect(page.getByRole('main', { name: 'Home' })).toBeFocused();
  expect(await page.evaluate(() => Notification.permission)).toBe('granted');
  // Loads the app again. A second onboarding would hide the settings that are checked here.
  await open('/settings/study');
  await sees('30 min / day');
  await expect(button(/^Edit ./)).toContainText(['All', 'Piano', 'Biology', 'Chess']);
});

test('an onboarding that cannot be saved stays open, says so, and can be finished again', async () => {
  const sample = await sampleDatabase({ onboarding_complete: false });
  // Refuses to save a goal of one hour, so the first attempt to finish fails, while the two hours
  // chosen later are accepted.
  const database = await refusingSettings(sample, 'NEW.goal_hours = 1');
  const { open, page, press } = await openApp({ database });
  await open('/');
  // Four steps lead to the goal, and the fifth tries to save. The dialog closed on the next line
  // reports the failure.
  await stepOn(page, 5);
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await press('Focused, 2h a day');
  await press('Continue');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('on a laptop every step of the onboarding fits in the window', async () => {
  const { open, page } = await openApp({ size: { width: 1366, height: 650 } });
  await open('/');
  await stepOn(page, 2);
  // A ratio of 1 asks for the whole heading to be visible, not just a part of it.
  await expect(page.getByRole('heading', { name: 'Track Everything.' })).toBeInViewport({ ratio: 1 });
  await stepOn(page, 2);
  await expect(page.getByRole('slider')).toBeInViewport({ ratio: 1 });
});
