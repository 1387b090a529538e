/*
 * Goes through the statistics pages in one long test with a single session of a subject with a
 * long name. It repairs a streak, opens the tabs, feeds made-up text measurements to the subject's
 * name to see its font size change, and then tries the refresh, a deep link and the calendar's
 * pinch. The steps share one app, so each begins on the page and with the settings that the
 * previous ones left.
 */
import { expect, test } from '@jest/globals';
import type { TextProps } from 'react-native';
import { DAY_MS, HOUR_MS } from '@/core/time';
import { saveTimerSession } from '@/store/timerSessions';
import { databaseWith } from '../e2e/support/sampleDatabase';
import { openApp } from './openApp';

const SUBJECT = 'Organic Chemistry and Biochemistry';

test('a repaired streak reaches the timer, and every tab opens and refreshes', async () => {
  // 10:00 two days ago, so yesterday is the one day missing. Repairing it gives a streak of 2.
  const start = new Date(Date.now() - 2 * DAY_MS).setHours(10);
  const app = await openApp({
    path: '/stats',
    database: await databaseWith({}, (db) => saveTimerSession(SUBJECT, start, start + HOUR_MS, 3600, {}, db)),
  });
  await app.press(/^Fix yesterday/);
  expect(require('@/timer/device').studyTimer.snapshots.getState().streak).toBe(2);

  for (const [tab, title] of [
    ['Weekly', 'Your best time of day'],
    ['Monthly', 'Your study calendar'],
    ['Advanced', 'Subject deep dive'],
  ] as const) {
    await app.press(tab, 'tab');
    await app.wait();
    expect(app.texts()).toContain(title);
  }

  // Hindi letters are taller than a calendar's cells. `openApp` reports texts that are cut off.
  await app.saveSettings({ app_language: 'hi' });
  expect(app.texts()).toContain('पिछले 30 दिन');
  await app.saveSettings({ app_language: 'en' });

  await app.press('Monthly', 'tab');
  const shrinks = ({ props }: { props: TextProps }) => props.adjustsFontSizeToFit;
  const name = app.screen.getAllByText(SUBJECT).find(shrinks);
  const layOut = (width: number) => app.fireEvent(name, 'layout', { nativeEvent: { layout: { width } } });
  // Reports how the text was broken into lines, lays it out again at the same width and returns
  // the resulting font size.
  const sizeOnceLaidOut = async (...lines: object[]) => {
    app.fireEvent(name, 'textLayout', { nativeEvent: { lines } });
    await app.wait();
    layOut(90);
    return require('react-native').StyleSheet.flatten(name.props.style).fontSize;
  };
  layOut(90);
  const [first, second] = ['Organic Chemistry and ', 'Biochemistry'].map((text) => ({ capHeight: 11, text }));
  // The first line ends with a space, so the name was broken between words and keeps its size of
  // 16.
  expect(await sizeOnceLaidOut(first!, second!)).toBe(16);
  // Now the first line stops inside a word, and the size goes down to 16 × 0.9 = 14.4.
  expect(await sizeOnceLaidOut({ ...first, text: 'Organic Chem' }, second!)).toBeCloseTo(14.4);
  // Android reports this for a text that it has shrunk to 5 dp.
  expect(await sizeOnceLaidOut({ capHeight: 3.6 })).toBeCloseTo(11.2);
  expect(shrinks(name)).toBeFalsy();
  layOut(120);
  expect(shrinks(name)).toBe(true);

  const control = () => app.screen.UNSAFE_getByType(require('react-native').RefreshControl);
  app.fireEvent(control(), 'refresh');
  // Long enough to see the spinner, which has to stay for a moment even if the data is there at
  // once.
  await app.wait(200);
  expect(control().props.refreshing).toBe(true);
  await app.wait();
  expect(control().props.refreshing).toBe(false);

  await app.go('/stats?tab=monthly&calendar=rings');
  expect(app.texts()).toContain('Goal rings');

  await app.go('/activity-calendar');
  // A scroll view would end the pinch inside it, unless it is gesture-handler's own and allows interruption.
  const { NativeViewGestureHandler } = require('react-native-gesture-handler');
  const { props } = app.screen.UNSAFE_getByType(NativeViewGestureHandler);
  expect(props.disallowInterruption).toBe(false);
});
