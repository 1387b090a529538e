/*
 * Tests that the app draws nothing again unless it then looks different. `watchRedraws` has to be
 * called before the page opens, and each `takeRedraws` returns what was drawn since the one
 * before. `drawnInVain` uses this to assign the redraws to named steps. The tests expect an empty
 * record from it, so a failure names the step and what was drawn for nothing.
 */
import { chatter, fillChat } from '../server/testing/testChat';
import { groupOf, student } from '../server/testing/testGroups';
import type { App } from './support/browser';
import { takeRedraws, watchRedraws } from './support/redraws';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

/**
 * How long a step may go on drawing, so that late redraws are counted for it and not for the next
 * one.
 */
const SETTLE_MS = 300;

/** Returns for each step what it has drawn again without a visible change. */
async function drawnInVain(app: App, steps: Record<string, () => Promise<unknown>>) {
  const inVain: Record<string, string[]> = {};
  // Discards what was drawn before the first step.
  await takeRedraws(app);
  // The steps run one by one in the order they are written, which matters because one closes what
  // another has opened.
  for (const [name, step] of Object.entries(steps)) {
    await step();
    await app.page.waitForTimeout(SETTLE_MS);
    const { same } = await takeRedraws(app);
    // Steps without such redraws leave no entry, so the record is `{}` if all goes well.
    if (same.length > 0) inVain[name] = same;
  }
  return inVain;
}

test('a press draws nothing again but what it changes', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const { open, page, press, sees } = app;
  const dialog = page.getByRole('dialog');
  const tab = (name: string) => page.getByRole('tab', { name }).click();
  const type = () => page.getByRole('textbox').pressSequentially('ab');
  const leave = async () => {
    // Without this wait, Escape could come before the dialog is open and close nothing.
    await dialog.waitFor();
    await page.keyboard.press('Escape');
    await dialog.waitFor({ state: 'detached' });
  };
  await watchRedraws(app);
  await open('/');
  await page.getByRole('timer').waitFor();
  expect(
    await drawnInVain(app, {
      'a menu opens': () => press('More options'),
      'a menu closes': leave,
      'a dialog opens': () => press('+ Add Subject'),
      'typing in a dialog': type,
      'a dialog closes': leave,
      START: () => press('START STUDYING'),
      'a sheet opens': () => press(/Choose a focus sound/),
      'a sheet closes': leave,
      pause: () => press('Pause session'),
      'going on': () => press('Resume session'),
    }),
  ).toEqual({});
  // Goes on only when the seconds are between 06 and 59.
  await page.getByRole('timer', { name: /:(0[6-9]|[1-5]\d)$/ }).waitFor();
  await takeRedraws(app);
  const clock = page.getByRole('timer');
  // Reads the text once and waits until it differs, so at least one tick lies between the two
  // calls of `takeRedraws`.
  await expect(clock).not.toHaveText((await clock.textContent())!);
  const { changed, same } = await takeRedraws(app);
  // Only pairs of digits may have changed: "07" or "07,08" passes, while a label or the whole
  // clock time would not.
  expect(changed.join(), 'the digits that a second changes').toMatch(/^(\d\d,?)+$/);
  expect(same).toEqual([]);
  expect(
    await drawnInVain(app, {
      STOP: () => press('STOP'),
      'its celebration closes': leave,
      'another subject': () => press('Piano'),
    }),
  ).toEqual({});

  await tab('Stats');
  // Waits for the charts, which come last because they measure their texts first.
  await sees('Yesterday');
  // Each round discards the redraws it finds, so this ends only after a round in which nothing was
  // drawn. Otherwise late charts would count for the tabs below.
  await expect
    .poll(async () => {
      await page.waitForTimeout(SETTLE_MS);
      await page.evaluate(() => new Promise((done) => requestIdleCallback(done)));
      return takeRedraws(app);
    })
    .toEqual({ changed: [], same: [] });
  // Opens the other tabs once, so that their first drawing isn't taken for a redraw in the steps
  // that follow.
  for (const name of ['Friends', 'Settings', 'Home']) await tab(name);
  expect(
    await drawnInVain(app, {
      'the statistics': () => tab('Stats'),
      'the settings': () => tab('Settings'),
      'the home tab': () => tab('Home'),
    }),
  ).toEqual({});
});

test('a chat draws no message again when a letter is typed or another message arrives', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const { open, page, server, sees, signIn } = app;
  const [ada, ben] = [await student(server, 'ada'), await student(server, 'ben')];
  const { id } = await groupOf(ada, ben);
  fillChat(server, id, [ada, ben], 20);
  // Ada has read all 20 messages before she opens the chat, so none of them is new to her.
  await (await chatter(ada, id)).api.read(id, 20);
  await signIn(ada.email);
  const { say } = await chatter(ben, id);
  await watchRedraws(app);
  await open(`/groups/chat/${id}`);
  await sees('Message 20');
  expect(
    await drawnInVain(app, {
      typing: () => page.getByRole('textbox').pressSequentially('Hello'),
      'an answer': async () => {
        await say('Welcome');
        // The step ends only when the message is on the page, so the redraws it causes belong to
        // this step.
        await sees('Welcome');
      },
    }),
  ).toEqual({});
});
