/*
 * Runs the app on a sample database and checks what a screen reader is told: titles, refusals,
 * phases of a run, notices and running time. `announced` gives the spoken texts in order and keeps
 * growing during a test, so comparing it with an exact list proves silence as well as speech.
 * `liveTexts` gives the live regions at one moment, which is why it is read before and after a
 * step.
 */
import { expect, test } from '@jest/globals';
import { MINUTE_MS } from '@/core/time';
import { focus } from '@/locales/en/focus';
import { home } from '@/locales/en/home';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { announced, liveTexts, openApp, repeats } from './openApp';

type App = Awaited<ReturnType<typeof openApp>>;

const addSubject = async (app: App, name: string) => {
  await app.press('+ Add Subject');
  app.fireEvent.changeText(app.screen.getByDisplayValue(''), name);
  // Read after typing, so that a difference between the two lists comes from pressing Add.
  const before = liveTexts(app.screen);
  await app.press('Add');
  return { before, after: liveTexts(app.screen) };
};

test('the screen reader gets a card’s figures, a page’s or dialog’s title, and the reason why a form refuses', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const goal = app.screen.getByRole('button', { name: 'Set daily goal' });
  expect(goal.props.accessibilityHint).toMatch(/m \/ 2h$/);
  const { before, after } = await addSubject(app, 'Spanish');
  expect(announced()).toEqual(['Home', 'Add New Subject']);
  // The live region has to exist before its text does.
  expect(after).toHaveLength(before.length);
  expect(before).not.toContain('This subject already exists.');
  expect(after).toContain('This subject already exists.');
  await app.press('Cancel');
  await app.go('/log-session?id=5');
  await app.leave();
  await app.wait();
  await app.go('/stats');
  // Skips the two titles already checked above.
  expect(announced().slice(2)).toEqual(['Edit Session', 'Home', 'Stats']);
});

test('the end of a run and each phase of a pomodoro are announced once, and the clock is silent', async () => {
  const app = await openApp({ database: await sampleDatabase({ timer_mode: 'pomodoro' }) });
  await app.press(/Start studying/i);
  // The extra 2 seconds carry the run past the end of a phase: 25 minutes of focus, then 5 of
  // break. The 2 minutes after that lie inside the second focus phase and must add nothing to the
  // list.
  await app.wait(25 * MINUTE_MS + 2000);
  await app.wait(5 * MINUTE_MS + 2000);
  await app.wait(2 * MINUTE_MS);
  await app.press(/^stop$/i);
  expect(announced()).toEqual(['Home', '☕ Short break', '🍅 Focus 2/4', 'Session Complete']);
});

test('a notice is announced when its page comes to the front, and not while another page covers it', async () => {
  const app = await openApp({ path: '/session-detail?id=0', database: await sampleDatabase() });
  const notices = () => announced().filter((text) => text.includes('. '));
  const [first, ...rest] = notices();
  expect([first, rest]).toEqual([expect.stringMatching(/^That session is no longer/), []]);
  await app.go('/feedback');
  // Changes the text of the notice while /feedback covers its page. The page must stay silent now
  // and speak once it is in front again, which makes two notices in all.
  await app.saveSettings({ app_language: 'de' });
  expect(notices()).toEqual([first]);
  await app.leave();
  await app.wait();
  expect(notices()).toHaveLength(2);
});

test('running time is announced once a minute at most, in every ring and on every clock', async () => {
  const app = await openApp({ database: await sampleDatabase({ timer_mode: 'pomodoro' }) });
  const most: Record<string, number> = {};
  await app.press(/Start studying/i);
  for (const ring_style of Object.keys(home.ringStyles)) {
    await app.saveSettings({ ring_style });
    most[ring_style] = await repeats(app, ring_style === 'liquid' ? 60 : 3);
  }
  await app.press('Open full-screen clock');
  for (const clock_style of Object.keys(focus.clockStyles)) {
    await app.saveSettings({ clock_style });
    most[`${clock_style} clock`] = await repeats(app, 3);
  }
  await app.press('More options');
  most.controls = await repeats(app, 3);
  await app.wait(25 * MINUTE_MS);
  most.break = await repeats(app, 60);
  // Keeps the names of the cases that spoke more than once, so a failure shows which ring or clock
  // it was.
  expect(Object.entries(most).filter(([, times]) => times > 1)).toEqual([]);
});
