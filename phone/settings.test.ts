/*
 * Changes settings through the app's own pages and checks what follows from them elsewhere: the
 * dates of sessions, the language, the window, the rating dialog, the daily goals and the
 * subjects' colours. Several tests put a second event in the middle of a change, such as a busy
 * database, an app that is left at once or a colour that arrives while a dialog is open. The order
 * of their steps is therefore what they test. Opening the app again without `database` continues
 * with what the previous one had stored.
 */
import { expect, test } from '@jest/globals';
import { DAY_MS } from '@/core/time';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp } from './openApp';

test('a later day start moves sessions to other days, and leaves a paused run alone', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const days = () => app.sessions().map(({ date }: { date: string }) => date);
  const before = days();
  await app.press(/Start studying/i);
  await app.wait(10_000);
  await app.press('Pause session');
  await app.go('/settings/regional');
  await app.press(/New day starts at/);
  // `\s` also matches the narrow no-break space that some versions of the platform's time
  // formatting put before PM.
  await app.press(/^12(:00)?\sPM$/);
  await app.press('Done');
  await app.wait(61_000);
  expect(app.texts().join()).toMatch(/Sessions before 12:00\sPM/);
  // An equal count shows that no session was lost and that the paused run was not saved as one.
  // The next line shows that at least one date has moved.
  expect(days()).toHaveLength(before.length);
  expect(days()).not.toEqual(before);
});

test('a new language is applied while a cover hides the screen, and the cover then disappears', async () => {
  const app = await openApp({ database: await sampleDatabase(), path: '/settings/language' });
  await app.press('Español');
  await app.wait(3000);
  expect(app.texts()).toContain('Idioma');
  // `getAllByText` returns every match, so a second copy of the name left on the screen would fail
  // here.
  expect(app.screen.getAllByText('Español')).toHaveLength(1);
});

test('the screen stays on from the moment the setting is switched on, on all pages, until a run is paused', async () => {
  const app = await openApp({
    database: await sampleDatabase({ keep_screen_awake: false }),
    path: '/settings/appearance',
  });
  const { act, fireEvent } = require('@testing-library/react-native/pure');
  const control = app.screen.getByRole('switch', { name: 'Keep Screen Awake' });
  await act(async () => fireEvent.press(control));
  await app.wait();
  await app.go('/');
  // No run has been started yet, so the setting alone must keep the screen on, and on a page other
  // than the one with the switch. Pausing a run then turns this off although the setting stays on.
  expect(device.window.staysAwake).toBe(true);
  await app.press(/Start studying/i);
  await app.press('Pause session');
  expect(device.window.staysAwake).toBe(false);
});

test('a student who has rated the app is never asked again', async () => {
  const app = await openApp({ database: await sampleDatabase({ has_rated: false }) });
  const { act } = require('@testing-library/react-native/pure');
  const moment = async () => {
    await act(async () => require('@/core/ratingMoment').ratingMoment.emit('level_up'));
    await app.wait();
  };
  await moment();
  await app.press('2 stars');
  await app.press('Rate');
  expect(app.texts()).toContain('Sorry about that. What went wrong?');
  // A whole month passes, so that a short minimum time between two requests can't be what keeps
  // the dialog away.
  await app.sleep(30 * DAY_MS);
  await app.wake();
  await moment();
  expect(app.screen.queryByRole('button', { name: '5 stars' })).toBeNull();
});

test('the page with a goal for each day opens with the slider’s goal, even while that is being saved', async () => {
  const app = await openApp({ database: await sampleDatabase(), path: '/settings/study' });
  const { act, fireEvent } = require('@testing-library/react-native/pure');
  const nativeEvent = { actionName: 'increment' };
  await act(async () => fireEvent(app.screen.getByRole('slider'), 'accessibilityAction', { nativeEvent }));
  // With `aria-valuenow`, the screen reader would also say the range, in whole numbers.
  const { props } = app.screen.getByRole('slider');
  expect([props['aria-valuetext'], props['aria-valuenow']]).toEqual(['2.5h', undefined]);
  // Keeps the database busy until `end` is called.
  let end = () => {};
  const { database } = require('@/store/database');
  void database.transaction(() => new Promise<void>((resolve) => (end = resolve)));
  // Lets the transaction begin. Until its callback has run, `end` is still the empty function, and
  // calling it would leave the database busy for good.
  await app.wait();
  await app.press('Set a different goal for each day', 'link');
  end();
  await app.wait();
  // One button for each day of the week, all with the slider's new goal: 2h plus one step of half
  // an hour.
  expect(app.screen.getAllByRole('button', { name: /goal, 2\.5h/ })).toHaveLength(7);
});

test('the slider’s goal is saved even if the app is left and killed at once', async () => {
  let app = await openApp({ database: await sampleDatabase({ goal_hours: 2 }), path: '/settings/study' });
  const { act, fireEvent } = require('@testing-library/react-native/pure');
  const nativeEvent = { actionName: 'increment' };
  await act(async () => fireEvent(app.screen.getByRole('slider'), 'accessibilityAction', { nativeEvent }));
  // The app is left directly after the step, without a wait in which a delayed save could finish.
  // The next `openApp` gets no database, so 2.5h can only come from what was stored by then.
  await app.sleep(1000);
  app = await openApp({ path: '/settings/study' });
  expect(app.screen.getByRole('slider').props['aria-valuetext']).toBe('2.5h');
});

test('a rename keeps the colour that the subject was given while its dialog was open', async () => {
  const app = await openApp({ database: await sampleDatabase(), path: '/settings/study' });
  await app.press('Edit Biology');
  const colors = new Map([
    ['Piano', '#123456'],
    ['Biology', '#C0FFEE'],
  ]);
  // The dialog was opened before this change. A rename that used the colour known at that time
  // would bring the old one back, so the colour has to be looked up when Save is pressed and then
  // moved to the new name.
  await app.saveSettings({ subject_colors: colors });
  app.fireEvent.changeText(app.screen.getByDisplayValue('Biology'), 'Botany');
  await app.press('Save');
  const { studyTimer } = require('@/timer/device');
  expect(studyTimer.snapshots.getState().settings.subject_colors.get('Botany')).toBe('#C0FFEE');
});
