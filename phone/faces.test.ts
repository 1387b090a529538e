/*
 * Opens the app on a sample database, starts a run and checks what the student sees of it: the
 * ring in each style, the status text, the ring arrows and the full-screen clock. Settings are
 * changed while the run goes on. What the phone itself would do, such as hiding its bar, is read
 * from the shared `device`, and text layouts are reported by hand through events.
 */
import { expect, jest, test } from '@jest/globals';
import { focus } from '@/locales/en/focus';
import { home } from '@/locales/en/home';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp } from './openApp';

test('every ring style shows a run', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  await app.press(/Start studying/i);
  for (const ring_style of Object.keys(home.ringStyles)) {
    await app.saveSettings({ ring_style });
    // The style stands on both sides, so a failure names the style that broke.
    expect([ring_style, app.screen.queryAllByRole('timer').length]).toEqual([ring_style, 1]);
  }
});

test('a status takes a second line only if it would be too small to read on one', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  await app.press(/Start studying/i);
  const status = app.screen.getByText(/^studying/i);
  expect(status.props.numberOfLines).toBe(1);
  // Android reports this for a text that it has shrunk to 5 dp.
  app.fireEvent(status, 'textLayout', { nativeEvent: { lines: [{ capHeight: 3.6, text: 'STUDYING' }] } });
  await app.wait();
  expect(status.props.numberOfLines).toBe(2);
});

test('a status with another line below it is truncated before it gets too small to read', async () => {
  const app = await openApp({ database: await sampleDatabase({ timer_mode: 'pomodoro' }) });
  await app.press(/Start studying/i);
  const status = app.screen.getByText(/^studying/i);
  // Sent only once, because Android doesn't report the same layout again.
  app.fireEvent(status, 'textLayout', { nativeEvent: { lines: [{ capHeight: 3.6, text: 'STUDYING' }] } });
  await app.wait();
  expect(status.props).toMatchObject({ numberOfLines: 1, allowFontScaling: false });
});

test('a tap on a hidden ring arrow only shows the arrow', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const { act } = require('@testing-library/react-native/pure');
  const arrow = app.screen.getByRole('button', { name: 'Next ring style' });
  const tap = async () => {
    const touch = { nativeEvent: { pageX: 390, pageY: 500, timestamp: performance.now() } };
    // The touch keeps the time from before this step, so the handlers run 1 ms later than the
    // touch they are told about.
    jest.advanceTimersByTime(1);
    for (const event of ['startShouldSetResponderCapture', 'pressIn', 'press'])
      await act(async () => app.fireEvent(arrow, event, touch));
    await app.wait();
  };
  const ring = () => require('@/timer/device').studyTimer.snapshots.getState().settings.ring_style;
  // Six seconds without a touch hide the arrow. The first tap must therefore leave the style at
  // `pulse`, and only the second, on a visible arrow, may move on to `liquid`.
  await app.wait(6000);
  await tap();
  expect(ring()).toBe('pulse');
  await tap();
  expect(ring()).toBe('liquid');
});

test('every clock style shows a run, and closing the clock gives the phone its navigation bar and sleep back', async () => {
  // With `keep_screen_awake` off, only the open clock can be the reason that the screen stays
  // awake.
  const app = await openApp({ database: await sampleDatabase({ keep_screen_awake: false }) });
  const phone = () => ({ isBarHidden: device.isBarHidden, staysAwake: device.window.staysAwake });
  await app.press(/Start studying/i);
  await app.press('Open full-screen clock');
  expect(phone()).toEqual({ isBarHidden: true, staysAwake: true });
  for (const clock_style of Object.keys(focus.clockStyles)) await app.saveSettings({ clock_style });

  await app.press('More options');
  expect(device.isBarHidden).toBe(false);
  await app.wait(4000);
  expect(device.isBarHidden).toBe(true);

  await app.sleep(0);
  // A fresh window has lost the flag, so the app must set it again when it wakes and can't rely on
  // having set it once.
  device.window = { staysAwake: false };
  await app.wake();
  expect(phone()).toEqual({ isBarHidden: true, staysAwake: true });

  // Closes the clock as the system's back button does, while the navigation bar is hidden.
  await app.leave();
  await app.wait();
  expect(phone()).toEqual({ isBarHidden: false, staysAwake: false });
  // Throws if the button is missing: closing the clock must not end the run.
  app.screen.getByRole('button', { name: /^stop$/i });
});
