/*
 * Sends two presses to a control within a fraction of a second, or one press to a busy page, and
 * checks which of them take effect. `tapTwice` is the shared step: it measures a button once and
 * taps that point twice, so the second tap lands on whatever the first has put there. Where a page
 * clock is used, it is installed before the page opens, and the gap between taps is then run in
 * page time. The long last test walks through HOME in order on one page, so each row starts from
 * the state that the row before has left.
 */
import { setTimeout } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import { inNoTime } from './support/clock';
import { placeOf } from './support/place';
import { sampleDatabase } from './support/sampleDatabase';
import { expect, openApp, test } from './support/test';

/** The controls that are tapped twice, the time between both taps, and the dialog that a single tap opens. */
const HOME: [name: string, gapMs: number, dialog?: string][] = [
  ['More options', 60, 'More options'],
  ['Add a subject', 120, 'Add New Subject'],
  ['Cancel', 180],
  ['Set a focus timer', 250, 'Set a focus timer'],
  ['Timer', 60],
  ['Set daily goal', 120, 'Daily Study Goal'],
  ['Save', 180],
  ['START STUDYING', 250],
  ['STOP', 60, 'Session Complete'],
  ['Awesome', 120],
  ['+ Add Subject', 250, 'Add New Subject'],
];

const PHONE = { size: { width: 360, height: 640 }, touch: true, reducedMotion: true };

/**
 * The point is measured before the first tap and reused, so the second tap goes to a place on the
 * screen and not to the button, which may have gone by then. If several buttons share the name,
 * `last()` takes the one latest in the document. `exact` has no effect when `name` is a regular
 * expression.
 */
async function tapTwice(page: Page, name: string | RegExp, gapMs: number) {
  const control = page.getByRole('button', { name, exact: true }).last();
  const box = await placeOf(control);
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await inNoTime(page, async () => {
    await page.touchscreen.tap(x, y);
    // Runs the timers that fall due within the gap, so whatever the first tap has scheduled for up
    // to `gapMs` later has happened before the second tap.
    await page.clock.runFor(gapMs);
    await page.touchscreen.tap(x, y);
  });
}

test('in the onboarding each tap on the main button counts, and a double tap on a subject chooses it once', async () => {
  const { open, page } = await openApp(PHONE);
  await page.clock.install();
  await open('/');
  const step = page.getByRole('progressbar');
  await tapTwice(page, 'Get started', 60);
  // Here the second tap is wanted, although it lands on the step that the first has brought up:
  // the bar reads 3 only if both count.
  await expect(step).toHaveAttribute('aria-valuenow', '3');
  await page.getByRole('button', { name: 'Continue' }).tap();
  await tapTwice(page, 'Physics', 180);
  // The list with one entry demands exactly one pressed element. A second tap that switched
  // Physics off again would leave none.
  await expect(page.locator('[aria-pressed=true]')).toHaveText(['Physics']);
  await tapTwice(page, 'Continue', 250);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('quick taps on different controls all count', async () => {
  const { open, page, button } = await openApp({ database: await sampleDatabase(), ...PHONE });
  const tab = (name: string) => page.getByRole('tab', { name });
  await page.clock.install();
  await open('/');
  await inNoTime(page, async () => {
    // The buttons depend on one another: "Cancel" needs the dialog of "+ Add Subject", and "Pause
    // session" needs a run. A tap lost for coming too soon after another would leave the next one
    // without its button.
    for (const name of ['+ Add Subject', 'Cancel', 'START STUDYING', 'Pause session'])
      await button(name).tap();
    // 350 ms is more than the widest gap in HOME, 250 ms, so the next tap is not taken for the
    // second half of a double tap on "Pause session".
    await page.clock.runFor(350);
    await button('Resume session').tap();
    for (const name of ['Stats', 'Friends', 'Settings']) await tab(name).tap();
    await button(/^Study/).tap();
    await page.clock.runFor(350);
    await page.getByRole('link', { name: /each day/ }).tap();
    // Both presses go to a button with the same name, so the title is awaited after each one:
    // first Study, then Settings.
    for (const title of [/Study/, /Settings/]) {
      await button('Go back').tap();
      await expect(page).toHaveTitle(title);
    }
  });
  await tab('Home').tap();
  await button('Pause session').waitFor();

  await tab('Settings').tap();
  const row = await placeOf(button(/^Appearance/));
  const [x, y] = [row.x + 40, row.y + 20];
  await inNoTime(page, async () => {
    await page.touchscreen.tap(x, y);
    await expect(page).toHaveTitle(/Appearance/);
    // A touch does not move the mouse, and the wheel turns where the mouse is. The pointer
    // therefore has to go to the tapped point, which now lies in the page that the tap has opened.
    await page.mouse.move(x, y);
    await page.mouse.wheel(0, 200);
    // Takes the largest offset among the elements below `main`, so the test need not know which of
    // them scrolls.
    const scrolled = () =>
      page.locator('main *').evaluateAll((views) => Math.max(...views.map((view) => view.scrollTop)));
    await expect.poll(scrolled).toBe(200);
  });
});

test('a press that a busy page handles late does not hit a control that was not there when the press began', async () => {
  const { open, page, button } = await openApp({ database: await sampleDatabase() });
  await open('/');
  // This is also the place where the button to stop will appear.
  await button('START STUDYING').hover({ position: { x: 60, y: 50 } });
  // Listens before the script starts, as the message could otherwise pass unheard.
  const isBusy = page.waitForEvent('console');
  // Starts the run and then blocks the page's main thread until the browser reports waiting input.
  // The press is thus made while the page still shows the old button, and handled when "STOP" may
  // have taken its place. The result must not be awaited yet, since the loop ends only with the
  // press below.
  const work = button('START STUDYING').evaluate((control: HTMLElement) => {
    control.click();
    console.log('busy');
    const { scheduling } = navigator as unknown as { scheduling: { isInputPending(): boolean } };
    while (!scheduling.isInputPending());
  });
  await isBusy;
  // A quicker press would count as a double tap.
  await setTimeout(500);
  const down = page.mouse.down();
  // The timer has to show a second from 01 to 09, so the run has started and gone on while the
  // mouse button is still down.
  await Promise.all([work, down, page.getByRole('timer', { name: /:0[1-9]$/ }).waitFor()]);
  await page.mouse.up();
  // With `trial`, Playwright checks that the button could be clicked but does not click it. That
  // fails if "STOP" is gone or covered, for instance by the "Session Complete" dialog that it
  // opens in HOME.
  await button('STOP').click({ trial: true });
});

test('a dialog that has done its work ignores further presses', async () => {
  const { open, page, button } = await openApp({ database: await sampleDatabase() });
  const openEmpty = async () => {
    await button('+ Add Subject').click();
    await expect(page.getByRole('textbox')).toHaveValue('');
  };
  await open('/');
  for (const [subject, from] of [
    ['Latin', ''],
    ['Greek', 'Greek'],
  ] as const) {
    await openEmpty();
    await page.keyboard.type(subject);
    // Clicks "Add" again and again until it is gone, because a slow device delivers presses late. With `from`,
    // the clicks begin only once the page below the dialog shows that new subject.
    const presses = button('Add').evaluate(async (control: HTMLElement, from) => {
      // A message to itself gives the page a turn between two clicks, without the minimum delay
      // that browsers put on nested timeouts.
      const { port1, port2 } = new MessageChannel();
      while (control.isConnected) {
        if (document.querySelector('main')!.textContent!.includes(from)) control.click();
        port2.postMessage('');
        await new Promise((next) => {
          port1.onmessage = next;
        });
      }
    }, from);
    // In the Greek round the clicks wait in the page for the subject to appear, and only this key
    // makes it appear. Awaiting `presses` before it would never end.
    if (from) await page.keyboard.press('Enter');
    await presses;
    await button(subject).waitFor();
  }
  await openEmpty();
});

test('the second tap of a double tap does nothing, whatever the first has opened', async () => {
  const { open, page, sees, button } = await openApp({
    database: await sampleDatabase({ goal_hours: 2 }),
    ...PHONE,
  });
  const dialog = page.getByRole('dialog');

  await page.clock.install();
  await open('/');
  for (const [name, gapMs, title] of HOME) {
    // Playwright reads "25:00" as 25 minutes, which gives the run a length before "STOP" is
    // expected to open "Session Complete".
    if (name === 'STOP') await page.clock.fastForward('25:00');
    await tapTwice(page, name, gapMs);
    // A row without a title demands that no dialog is left. After "Timer", for example, the dialog
    // opened by the row before it must be gone and the second tap must not have opened another.
    await expect(dialog, name).toHaveCount(title ? 1 : 0);
    if (title) await expect(dialog, name).toHaveAccessibleName(title);
  }
  // The field has kept the focus.
  await page.keyboard.type('Chemistry');
  await tapTwice(page, 'Add', 60);
  await expect(dialog).toHaveCount(0);
  await button('Chemistry').waitFor();
  await button('+ Add Subject').tap();
  await page.keyboard.type('Latin');
  await inNoTime(page, async () => {
    await page.keyboard.press('Enter');
    // The focus is back on the button that opens the dialog, so the second Enter would open it
    // anew if it counted.
    await expect(button('+ Add Subject')).toBeFocused();
    await page.keyboard.press('Enter');
  });
  await expect(dialog).toHaveCount(0);

  // At this size, the choices in the dialog cover the goal's slider.
  await page.setViewportSize({ width: 412, height: 915 });
  await open('/settings/study');
  await tapTwice(page, /^Stop the stopwatch after/, 180);
  await tapTwice(page, '4 h', 120);
  await expect(dialog).toHaveCount(0);
  // The goal is still the 2 hours from the database, so the second tap on "4 h" has not moved the
  // slider below. The arrow key then does move it, to 2.5.
  await sees('2h / day');
  await page.getByRole('slider').press('ArrowRight');
  await page.getByRole('link', { name: /each day/ }).tap();
  await expect(button(/Monday/)).toContainText('2.5h');

  await page.setViewportSize(PHONE.size);
  await open('/settings/backup');
  await button(/^Import/).tap();
  await tapTwice(page, 'Replace', 120);
  // The second step is still waiting for its own press, so the second tap on "Replace" has not
  // confirmed it.
  await button('Replace everything').waitFor();

  await open('/sessions');
  await tapTwice(page, 'Log a past session', 120);
  await expect(page).toHaveTitle(/Log a Session/);
  // Going back once has to reach the list. If both taps had opened the form, a second form would
  // lie in between.
  await button('Go back').tap();
  await expect(page).toHaveTitle(/All Sessions/);

  await open('/set-timer?tab=pomodoro');
  const more = button('More Focus');
  // Quick taps on this button are meant to add up, unlike those on the buttons in HOME.
  for (let tap = 0; tap < 3; tap++) await more.tap();
  await sees('40 min');

  await open('/');
  // Quick presses on the ring's arrows all count, even before the first new style is stored.
  await button('Previous ring style').evaluate((arrow: HTMLElement) => {
    arrow.click();
    arrow.click();
  });
  // Two steps back and one forward leave the ring one style before the one it began with.
  await button('Next ring style').dispatchEvent('click');
  await sees('focus');

  await open('/settings/appearance');
  // Chooses both themes and then the first again, before the second is stored.
  await page.getByRole('button', { name: /^(Light|OLED)$/ }).evaluateAll((cards: HTMLElement[]) => {
    for (const card of [...cards, cards[0]!]) card.click();
  });
  await button('Minimal clock').tap();
  await expect(button('Minimal clock')).toHaveAttribute('aria-pressed', 'true');
  // With the cards in the order Light, OLED, the clicks go Light, OLED, Light. The last one has to
  // win, and choosing a clock right afterwards must not bring an older theme back.
  await expect(button('Light')).toHaveAttribute('aria-pressed', 'true');
});
