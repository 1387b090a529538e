/*
 * Tests what surrounds the pages: update prompts, the return to the foreground, time zones, the
 * window's colours, stray taps, failing screens and damaged databases. The mocks below replace the
 * network, the analytics client and one goal function, and they read the `mock…` variables at each
 * call, so a test can change them while the app runs. `device` stands for the phone: tests set its
 * language, zone or store, then usually let the app sleep and wake to notice it. It is shared
 * between tests, so `beforeEach` resets the update state that they change.
 */
import { readdirSync } from 'node:fs';
import { beforeEach, expect, jest, test } from '@jest/globals';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';
import { DARK_CANVAS } from '@/faces/shapes/colors';
import { withBadPage } from '../e2e/support/damagedDatabase';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp, startProcess } from './openApp';

const config = require('../app.config.js');
// The manifests below hold no flag for a required update, so the version decides. From 1.3.2,
// version 1.4.0 is offered as a soft update and 2.0.0 is forced.
config.version = '1.3.2';
Object.assign(config.extra, { updateManifestUrl: 'https://site.test/version.json', analyticsKey: 'key' });

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names start with `mock`.
 */
let mockManifest: object;
let mockEvents: [name: string, values: unknown][];
let mockIsBroken = false;

jest.mock('expo/src/winter/fetch', () => ({
  fetch: async () => ({ ok: true, json: async () => mockManifest }),
}));
jest.mock('posthog-react-native', () => ({
  PostHog: class {
    capture = (name: string, values: unknown) => mockEvents.push([name, values]);
    async register() {}
    async optIn() {}
    async flush() {}
  },
}));
jest.mock('@/utils/goal', () => {
  const rules = jest.requireActual<typeof import('@/utils/goal')>('@/utils/goal');
  const goalsForEditing: typeof rules.goalsForEditing = (...values) => {
    // Checked at each call, so a page can start to fail in the middle of a test. The module's
    // other functions stay real.
    if (mockIsBroken) throw new Error('broken');
    return rules.goalsForEditing(...values);
  };
  return { ...rules, goalsForEditing };
});

beforeEach(() => {
  // The manifest names the installed version, so a test that doesn't set another one gets no
  // update prompt.
  mockManifest = { latestVersion: config.version };
  mockEvents = [];
  // With `undefined` the store offers no update and the app shows its own prompt. A test that
  // assigns an empty list lets the store install updates, and their requests are collected there.
  device.storeUpdates = undefined;
  device.isUpdating = false;
});

const sent = (event: string) => mockEvents.filter(([name]) => name === event).map(([, values]) => values);

test('a newer version is offered once in a study day', async () => {
  mockManifest = { latestVersion: '1.4.0', releaseNotes: 'Faster' };
  let app = await openApp({ database: await sampleDatabase() });
  expect(app.texts()).toContain('Faster');
  await app.press(/later/i);
  expect(app.texts()).not.toContain('Faster');
  // Opened again without a database, so the app finds its own record that the update was already
  // offered today.
  app = await openApp();
  expect(app.texts()).not.toContain('Faster');
  await app.sleep(DAY_MS);
  app = await openApp();
  expect(app.texts()).toContain('Faster');
  // Three openings give two prompts, because the second opening falls on the same study day as the
  // first.
  expect(sent('app_update_prompt_shown')).toEqual([{ type: 'soft' }, { type: 'soft' }]);
});

test('a required version blocks even the onboarding, and Back does not lead past it', async () => {
  mockManifest = { latestVersion: '2.0.0' };
  const app = await openApp();
  expect(app.screen.queryByRole('button', { name: /Get started/i })).toBeNull();
  expect(app.screen.queryByRole('button', { name: /update now/i })).not.toBeNull();
  expect(sent('app_update_prompt_shown')).toEqual([{ type: 'force' }]);
  const { BackHandler, DeviceEventEmitter } = require('react-native');
  const leaveApp = jest.spyOn(BackHandler, 'exitApp');
  // React Native calls `exitApp` when no listener takes the press, so the gate has to take it.
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(leaveApp).not.toHaveBeenCalled();
});

test('the store installs a required update, and a student who leaves the store finds the app blocked', async () => {
  mockManifest = { latestVersion: '2.0.0' };
  device.storeUpdates = [];
  const app = await openApp({ database: await sampleDatabase() });
  expect(sent('play_update_popup_shown')).toEqual([{ mode: 'immediate' }]);
  expect(sent('app_update_prompt_shown')).toEqual([]);
  for (let time = 0; time < 2; time++) {
    await app.sleep(MINUTE_MS);
    await app.wake();
  }
  // One request when the app opens and one for each of the two returns.
  expect(device.storeUpdates).toEqual([1, 1, 1]);
  expect(app.screen.queryByRole('button', { name: /update now/i })).not.toBeNull();
  // The app's own gate appears after a return from the store, and it is reported once even though
  // the student returns twice.
  expect(sent('app_update_prompt_shown')).toEqual([{ type: 'force' }]);
});

test('the app stays blocked for a student who returns while a required update is downloading', async () => {
  mockManifest = { latestVersion: '2.0.0' };
  device.storeUpdates = [];
  const app = await openApp({ database: await sampleDatabase() });
  const gate = () => app.screen.queryByRole('button', { name: /update now/i });
  expect(gate()).toBeNull();
  await app.sleep(MINUTE_MS);
  // Set while the app is in the background, so the app learns of the download when it wakes. A
  // download that is under way must not open the app.
  device.isUpdating = true;
  await app.wake();
  expect(gate()).not.toBeNull();
});

test('clock times and texts follow the phone when the app is opened again', async () => {
  const app = await openApp({ database: await sampleDatabase(), path: '/sessions' });
  const times = () => app.texts().filter((text) => /\d:\d\d/.test(text));
  expect(times().join()).toMatch(/[AP]M/);
  await app.sleep(MINUTE_MS);
  // Only the phone's setting changes here, not one of the app's, so the new format has to be read
  // on waking. The language below works the same way.
  device.uses24h = true;
  await app.wake();
  expect(times().join()).not.toMatch(/[AP]M/);
  await app.sleep(MINUTE_MS);
  device.language = 'de';
  await app.wake();
  expect(app.texts()).toContain('Heute');
});

// The run starts at 3:00 PM UTC with a target of one hour, so it ends at 4:00 PM UTC. That is 1:00
// AM in Tokyo (540 minutes ahead) and 6:00 PM in Cairo (120 ahead). A session started after the
// journey falls on 12 March in Tokyo, where midnight has passed, and still on 11 March in Cairo.
test.each([
  { where: 'in the pocket', timeZone: 'Asia/Tokyo', utc_offset: 540, date: '2026-03-12', end: '1:00 AM' },
  { where: 'on the desk', timeZone: 'Africa/Cairo', utc_offset: 120, date: '2026-03-11', end: '6:00 PM' },
])(
  'a phone that travels $where keeps the times of earlier sessions, and continues in $timeZone',
  async ({ where, timeZone, utc_offset, date, end }) => {
    const app = await openApp({ database: await sampleDatabase() });
    const times = () => app.texts().filter((text) => /\d:\d\d/.test(text));
    const { act } = require('@testing-library/react-native/pure');
    const { setTargetMs, stopTimer } = require('@/timer/device').studyTimer.snapshots.getState();
    const stop = () => act(async () => void (await stopTimer({ silent: true })));
    await act(async () => setTargetMs(HOUR_MS));
    await app.press(/Start studying/i);
    expect(times()).toEqual(['Ends at 4:00 PM']);
    await app.go('/sessions');
    const studied = times();
    // In the pocket, the app can notice the new zone when it wakes. On the desk it never leaves
    // the foreground, so it has to notice within a minute by itself.
    if (where === 'in the pocket') await app.sleep(10 * MINUTE_MS);
    device.timeZone = timeZone;
    if (where === 'in the pocket') await app.wake();
    else await app.wait(MINUTE_MS);
    // Saved sessions keep the clock times of the place where they were studied.
    expect(times()).toEqual(studied);
    expect(device.scheduled.get('study-reminder-5').timeZone).toBe(timeZone);
    await app.leave();
    await app.wait();
    expect(times()).toEqual([`Ends at ${end}`]);
    // This run began in UTC and ends in the new zone. It is saved with offset 0, because the zone
    // at the start of a run counts.
    await stop();
    await app.press(/Start studying/i);
    await app.wait(MINUTE_MS);
    // The reverse case: the second run began in the new zone and is stopped after the phone is
    // back in UTC, so it keeps the new zone's offset. The third run begins directly after the
    // change and must already have offset 0.
    device.timeZone = 'UTC';
    await stop();
    await app.press(/Start studying/i);
    await app.wait(MINUTE_MS);
    await stop();
    expect(app.sessions().slice(-3)).toMatchObject([
      { date: '2026-03-11', utc_offset: 0 },
      { date, utc_offset },
      { date: '2026-03-11', utc_offset: 0 },
    ]);
  },
);

test('listeners for the app’s return to the foreground already find the phone’s new time zone', () => {
  startProcess();
  const { AppState } = require('react-native');
  const offsets: number[] = [];
  const { appState } = require('@/platform/appState');
  appState.subscribe(() => offsets.push(new Date().getTimezoneOffset()));
  device.timeZone = 'Asia/Tokyo';
  // Calls the registered listeners in the order of their registration, as the platform would. The
  // app's own update of the time zone must therefore come before `appState` tells its subscribers.
  for (const [, hear] of AppState.addEventListener.mock.calls) hear('active');
  // `getTimezoneOffset` counts minutes from local time to UTC, so a zone 9 hours ahead gives -540.
  // The single entry also shows that a return is reported once.
  expect(offsets).toEqual([-540]);
});

test('a new window shows the run, and the buttons of its navigation bar are visible', async () => {
  const { processColor } = require('react-native');
  const app = await openApp({ database: await sampleDatabase({ theme: 'light', keep_screen_awake: true }) });
  await app.press(/Start studying/i);
  await app.replaceWindow();
  expect(app.screen.queryByRole('button', { name: 'Pause session' })).not.toBeNull();
  // A new window starts without the old one's flags and colours, so the app has to apply all three
  // again. Dark buttons are the ones that can be seen on the light theme's bar.
  expect(device.window).toEqual({ staysAwake: true, buttons: 'dark', color: processColor('#F4F4F5') });
});

test('the window, which shows under the buttons in landscape, has the colour of the page', async () => {
  const { processColor } = require('react-native');
  const app = await openApp({ database: await sampleDatabase({ theme: 'dark', clock_style: 'neon' }) });
  await app.press(/Start studying/i);
  await app.go('/timer-focus');
  expect(device.window).toMatchObject({ buttons: 'light', color: processColor('#141414') });
  await app.saveSettings({ theme: 'light' });
  // The full-screen clock stays dark in the light theme, so the buttons stay light here. They turn
  // dark after the page is left.
  expect(device.window).toMatchObject({ buttons: 'light', color: processColor(DARK_CANVAS) });
  await app.leave();
  await app.wait();
  expect(device.window).toMatchObject({ buttons: 'dark', color: processColor('#F4F4F5') });
});

test('a second tap within 300 ms doesn’t press a control that has just appeared under the finger', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const { act } = require('@testing-library/react-native/pure');
  const tap = (name: RegExp, pageX: number) =>
    act(async () => {
      // When several buttons match, the last one in the tree is taken.
      const control = app.screen.getAllByRole('button', { name }).at(-1);
      app.fireEvent(control, 'pressIn', { nativeEvent: { pageX, pageY: 500, timestamp: performance.now() } });
      app.fireEvent.press(control);
    });
  const isPaused = () => app.screen.queryByRole('button', { name: 'Resume session' }) !== null;
  await tap(/Start studying/i, 280);
  // The Pause button has just replaced Start, and this tap lands only 10 dp from the first, so it
  // counts as the rest of a double tap. The next one is 40 dp from the first and works at once.
  await tap(/Pause session/, 290);
  expect(isPaused()).toBe(false);
  await tap(/Pause session/, 320);
  expect(isPaused()).toBe(true);
  await tap(/Resume session/, 320);
  expect(isPaused()).toBe(true);
  // The taps themselves take no time on the fake clock, so the tap before this was ignored for
  // being too early. After 300 ms the same tap at the same place works.
  jest.advanceTimersByTime(300);
  await tap(/Resume session/, 320);
  expect(isPaused()).toBe(false);
});

test('a closed dialog ignores presses, and the slider below it the second tap of a double tap', async () => {
  const app = await openApp({ database: await sampleDatabase(), path: '/settings/study' });
  const { act } = require('@testing-library/react-native/pure');
  const { DeviceEventEmitter } = require('react-native');
  const { GestureDetector, State } = require('react-native-gesture-handler');
  const [, tap] = app.screen.UNSAFE_getByType(GestureDetector).props.gesture.toGestureArray();
  const tapSlider = () => {
    // The touch lies within 10 dp of the press at (40, 300) that closes the dialog, so it can pass
    // for the second half of a double tap. `x: 0` is the slider's left end.
    const touch = { handlerTag: tap.handlerTag, x: 0, absoluteX: 30, absoluteY: 310 };
    const states = [State.UNDETERMINED, State.BEGAN, State.ACTIVE, State.END];
    return act(async () => {
      // `slice(1)` shifts the list by one, so the index of a state here is the index of its
      // predecessor in `states`: entry 0 goes from UNDETERMINED to BEGAN.
      for (const [passed, state] of states.slice(1).entries())
        DeviceEventEmitter.emit('onGestureHandlerStateChange', { ...touch, oldState: states[passed], state });
    });
  };
  const goal = () => app.screen.getByRole('slider').props['aria-valuetext'];
  await app.press(/^Stop the stopwatch/);
  // Both buttons are looked up while the dialog is open, because one of them is used after it has
  // closed.
  const [four, six] = ['4 h', '6 h'].map((name) => app.screen.getByRole('button', { name }));
  const touch = { pageX: 40, pageY: 300, timestamp: performance.now() };
  await act(async () => app.fireEvent.press(four, { nativeEvent: touch }));
  await tapSlider();
  // Android delivers a touch late if the script was busy.
  await act(async () => six.props.onClick({}));
  await app.wait();
  expect(app.texts()).toContain('4 h');
  expect(goal()).toBe('2h');
  // The same touch counts once some time has passed, and sets the lowest goal. This shows that the
  // first one was ignored for its timing and not because the simulated gesture has no effect.
  await tapSlider();
  await app.wait();
  expect(goal()).toBe('30 min');
});

test('a screen that fails can be tried again, and the run continues', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const before = app.sessions().length;
  await app.press(/Start studying/i);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  mockIsBroken = true;
  await app.go('/daily-goals');
  await app.wait(MINUTE_MS);
  await app.press(/try again/i);
  await app.press(/^stop$/i);
  // The run went on behind the failed screen: the minute of waiting is in its duration, along with
  // a few seconds from the other steps.
  expect(app.sessions().slice(before)).toMatchObject([{ duration: 63 }]);
  // Trying again starts the app's opening anew, so the event is sent twice.
  expect(sent('app_opened')).toEqual([{ onboarding_complete: true }, { onboarding_complete: true }]);
});

test.each([
  ['header', false],
  ['session_days', true],
  ['settings', true],
])('a database with a damaged %s is replaced, and kept in the same folder', async (part, survives) => {
  const sound = await sampleDatabase();
  // An SQLite file begins with a 16-byte header string. Without it, SQLite refuses the whole file
  // and no session can be read from it, while one bad page leaves the rest readable.
  const database = part === 'header' ? Buffer.from(sound).fill(0xee, 0, 16) : await withBadPage(sound, part);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const app = await openApp({ database, path: '/sessions' });
  await app.wait(MINUTE_MS);
  await app.press('Reset App Data');
  await app.press('Confirm');
  await app.wait();
  expect(app.sessions().length > 300).toBe(survives);
  // The damaged file is renamed rather than deleted, with digits in its name that keep several
  // such files apart.
  expect(readdirSync(device.folder)).toContainEqual(expect.stringMatching(/^damaged-\d+-Marlevo\.db$/));
});
