/*
 * Tests the planning of goals and study days, and the dial for a countdown. Each test opens the
 * app on a sample database, some with settings that put it just before the case in question. What
 * should be saved is checked after the dialog has been opened again, and the tests of the layout
 * and the dial work with positions on the screen.
 */
import { placeOf } from './support/place';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

test('a weekly plan is kept when the study days change, and dropped when a single goal is chosen', async () => {
  // The days differ, so a single goal can't stand for this plan. The string begins with Sunday.
  const database = await sampleDatabase({ goal_by_day: '[2,2,2,2,2,2,3]' });
  const { open, page } = await openApp({ database });
  await open('/');
  const dialog = page.getByRole('dialog', { name: 'Daily Study Goal' });
  const plan = dialog.getByText('Fri rest');
  const openDialog = () => page.getByRole('button', { name: 'Set daily goal' }).click();
  const save = async () => {
    await dialog.getByRole('button', { name: 'Save' }).click();
    // Waits until the dialog is gone, so that the next steps can't find the closing one.
    await dialog.waitFor({ state: 'detached' });
  };

  await openDialog();
  await dialog.getByRole('button', { name: /^Study days/ }).click();
  await dialog.getByRole('switch', { name: /^Friday/ }).click();
  await save();
  await openDialog();
  await plan.waitFor();

  // Without `exact`, the name would also match longer ones that contain "2h".
  await dialog.getByRole('button', { name: '2h', exact: true }).click();
  await save();
  await openDialog();
  // Comes first because the count of zero below would also hold while the dialog is still empty.
  await dialog.getByText('6 days a week').waitFor();
  await expect(plan).toHaveCount(0);
});

test('the last study day cannot be switched off', async () => {
  const database = await sampleDatabase({ study_days: '0000010' });
  const { open, page } = await openApp({ database });
  await open('/daily-goals');
  // Friday, the sixth digit, is the only study day. The click leaves it on, so the weekly goal
  // stays at one day of 2 hours. Adding Monday makes it 4, which shows that the switches do work.
  await page.getByRole('switch', { name: /^Friday/ }).click();
  await page.getByText('Weekly goal: 2h').waitFor();
  await page.getByRole('switch', { name: /^Monday/ }).click();
  await page.getByText('Weekly goal: 4h').waitFor();
});

test('a row begins on the right in a right-to-left layout', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase(), rtl: true });
  await open('/daily-goals');
  const title = (await page.getByText('Friday', { exact: true }).boundingBox())!;
  const toggle = (await page.getByRole('switch', { name: /^Friday/ }).boundingBox())!;
  // `x` is the left edge of a box, so the title lies wholly in the right half, while the switch
  // begins in the left quarter.
  expect(title.x).toBeGreaterThan(page.viewportSize()!.width / 2);
  expect(toggle.x).toBeLessThan(page.viewportSize()!.width / 4);
});

test('the dial sets a countdown', async () => {
  const { open, page } = await openApp({ database: await sampleDatabase() });
  await open('/set-timer?tab=timer');
  const dial = page.getByRole('slider');
  const { x, y, width, height } = await placeOf(dial);
  await page.mouse.move(x + width / 2, y + 20);
  await page.mouse.down();
  // Drags from the top of the dial to its right side, a quarter turn, 20 pixels inside the edge.
  // The 20 steps give the dial moves along the way instead of one jump.
  await page.mouse.move(x + width - 20, y + height / 2, { steps: 20 });
  await page.mouse.up();
  await page.getByRole('button', { name: 'Next: minutes' }).click();
  // The button before has switched the dial to minutes, so the key changes these and leaves the
  // hours alone.
  await dial.press('ArrowRight');
  await page.getByRole('button', { name: 'Set countdown · 2h 26m' }).click();
  await page.getByText('02:26:00').first().waitFor();
});
