import { expect, jest, test } from '@jest/globals';
import { MINUTE_MS } from '@/core/time';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { liveTexts, openApp } from './openApp';

type App = Awaited<ReturnType<typeof openApp>>;

function listen() {
  const { AccessibilityInfo } = require('react-native');
  return jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mock.calls;
}

const addSubject = async (app: App, name: string) => {
  await app.press('+ Add Subject');
  app.fireEvent.changeText(app.screen.getByDisplayValue(''), name);
  const before = liveTexts(app.screen);
  await app.press('Add');
  return { before, after: liveTexts(app.screen) };
};

test('a card says its figures, a dialog its title, and a form why it refuses', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const goal = app.screen.getByRole('button', { name: 'Set daily goal' });
  expect(goal.props.accessibilityHint).toMatch(/m \/ 2h$/);
  const said = listen();
  const { before, after } = await addSubject(app, 'Spanish');
  expect(said).toEqual([['Add New Subject']]);
  // The region was there before its text.
  expect(after).toHaveLength(before.length);
  expect(before).not.toContain('This subject already exists.');
  expect(after).toContain('This subject already exists.');
});

test('the end of a run and each phase of a pomodoro are said once, and the clock is silent', async () => {
  const app = await openApp({ database: await sampleDatabase({ timer_mode: 'pomodoro' }) });
  const said = listen();
  await app.press(/Start studying/i);
  await app.wait(25 * MINUTE_MS + 2000);
  await app.wait(5 * MINUTE_MS + 2000);
  await app.wait(2 * MINUTE_MS);
  await app.press(/^stop$/i);
  expect(said.flat()).toEqual(['☕ Short break', '🍅 Focus 2/4', 'Session Complete']);
});
