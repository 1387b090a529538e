/*
 * Runs the study timer against a simulated phone and checks what happens at the end of a block:
 * which notifications are planned, what rings, and when the focus sound stops. Most tests start a
 * run through `openWith` or `runFor`, move time on with `app.sleep` or `app.wait`, and then read
 * the shared `device`, which holds planned triggers, shown notifications, channels and players.
 * Android's part is played by `deliverNext` and `tellShown`, which can also reach a process
 * without a screen. Conditions such as silent mode or an old API level are set on `device` before
 * the app opens.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, jest, test } from '@jest/globals';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp, startProcess } from './openApp';

// The router's entry would look for the routes, which a process without a screen never loads.
jest.mock('expo-router/entry', () => ({}));

/**
 * Gives the minutes from now to each planned notification, in the order in which they were
 * planned. The current time is read at each call, so the same trigger yields a smaller number
 * after a sleep.
 */
const planned = () =>
  [...device.triggers.values()].map(({ trigger }) =>
    Math.round((trigger.timestamp - Date.now()) / MINUTE_MS),
  );

/** Reports to the app that a notification was shown, as Android does even if the app isn't running. */
async function tellShown(notification: { id: string }) {
  const { AppRegistry } = require('react-native');
  const { act } = require('@testing-library/react-native/pure');
  const { EventType } = require('react-native-notify-kit');
  const event = { type: EventType.DELIVERED, detail: { notification } };
  await act(async () => AppRegistry.startHeadlessTask(1, 'app.notifee.notification-event', event));
}

/** Shows the next planned notification when it is due, as Android does. Leaves `app` in the background. */
async function deliverNext(app?: Awaited<ReturnType<typeof openApp>>) {
  // Takes the trigger that was added first, so it relies on the app planning its notifications in
  // order of time.
  const [{ notification, trigger }] = device.triggers.values();
  // Without `app` the clock stays where it is, and the caller has to set the time itself.
  await app?.sleep(trigger.timestamp - Date.now());
  device.triggers.delete(notification.id);
  // The notification counts as shown before the app hears of it, so a handler that looks at the
  // phone finds it there.
  device.shown.set(notification.id, notification);
  await tellShown(notification);
  return notification;
}

/**
 * Starts a pomodoro run with the alarm on. Both are saved before the start, and `settings` comes
 * last in the object, so a test can override either of them.
 */
async function openWith(settings: Parameters<Awaited<ReturnType<typeof openApp>>['saveSettings']>[0]) {
  const app = await openApp({ database: await sampleDatabase() });
  await app.saveSettings({ timer_mode: 'pomodoro', focus_alarm_enabled: true, ...settings });
  await app.press(/Start studying/i);
  return app;
}

/**
 * Starts a run with a target of `minutes`. With 0 there is no end to count down to, and the run is
 * a stopwatch.
 */
async function runFor(minutes: number) {
  const app = await openApp({ database: await sampleDatabase() });
  const { act } = require('@testing-library/react-native/pure');
  const { setTargetMs } = require('@/timer/device').studyTimer.snapshots.getState();
  await act(async () => void setTargetMs(minutes * MINUTE_MS));
  await app.press(/Start studying/i);
  return app;
}

test('a pomodoro cycle continues while the app isn’t running, and a notification is planned for each change', async () => {
  let app = await openWith({});
  // Blocks of 25 minutes with breaks of 5 end at 25, 30, 55, 60, 85, 90 and 115. The break after
  // the fourth block is longer, 15 minutes, and ends at 130.
  expect(planned()).toEqual([25, 30, 55, 60, 85, 90, 115, 130]);
  await app.sleep(62 * MINUTE_MS);
  // With the old triggers gone, those found below can only come from the app that is opened next.
  device.triggers.clear();
  app = await openApp();
  app.screen.getByText(/Focus 3\/4/);
  expect(app.sessions().slice(-2)).toMatchObject(Array(2).fill({ duration: 1500, pomodoro: 1 }));
  // Two blocks and two breaks took 60 of the 62 minutes, so the third block has 23 left: 85 − 62 =
  // 23, 90 − 62 = 28, 115 − 62 = 53 and 130 − 62 = 68.
  expect(planned()).toEqual([23, 28, 53, 68]);
  await app.press(/Pause session/);
  expect(planned()).toEqual([]);
});

test('a block that ends in the background stops the rain, and rings at the alarm volume until it is stopped', async () => {
  const app = await openWith({ focus_sound_id: 'rain' });
  await app.press('Play Rain');
  expect([...device.players]).toMatchObject([
    {
      uri: expect.stringMatching(/^android\.resource:.*\/raw\/focus_rain$/),
      playing: true,
      loop: true,
      title: 'Rain',
    },
  ]);

  const { id, android } = await deliverNext(app);
  expect(android).toMatchObject({
    category: 'alarm',
    loopSound: true,
    timeoutAfter: 20_000,
    actions: [{ title: 'Stop ringing' }],
  });
  const { AndroidAudioUsage } = require('expo-notifications');
  expect(device.channels.get(android.channelId)).toMatchObject({
    sound: 'alarm_chime.ogg',
    audioAttributes: { usage: AndroidAudioUsage.ALARM },
  });
  expect(device.players.size).toBe(0);

  await app.wake();
  // Coming back to the app must not silence the alarm by itself. Only the button does.
  expect(device.shown.has(id)).toBe(true);
  await app.press('Stop ringing');
  expect(device.shown.has(id)).toBe(false);
});

test('a phone in silent mode plays the rain, and then the preview of an alarm', async () => {
  device.isSilent = true;
  const app = await openWith({ focus_sound_id: 'rain' });
  // Lists the sounds that are playing, by the last part of their address. Both are expected below,
  // so the preview must not stop the rain.
  const heard = () =>
    [...device.players].flatMap(({ uri, playing }) => (playing ? uri.split('/').at(-1) : []));
  await app.press('Play Rain');
  await app.go('/focus-alarm');
  await app.press('Play Siren');
  expect(heard()).toEqual(['focus_rain', 'alarm_siren']);
});

const PAUSE = 'Pause session';
const RESUME = 'Resume session';

// The two flags say whether the rain plays right after the call, and whether it plays once a
// paused run has been resumed. Pausing the run during the call, for example, gives false and then
// true: the end of the call must not bring the rain back, but resuming must. Where no run is
// paused, the second flag repeats the first.
test.each<[string, (string | RegExp)[], boolean, boolean]>([
  ['nothing else happens', [], true, true],
  ['the run is paused', [PAUSE], false, true],
  ['the run is paused and resumed', [PAUSE, RESUME], true, true],
  ['the run is stopped', [/^stop$/i], false, false],
  ['the rain is played and paused', ['Play Rain', 'Pause Rain'], false, false],
  ['the rain is played and the run paused', ['Play Rain', PAUSE], false, true],
])('after a call in which %s, the rain plays if it should', async (_, deeds, afterCall, onceResumed) => {
  const app = await openWith({ focus_sound_id: 'rain' });
  const { act } = require('@testing-library/react-native/pure');
  const rains = () => [...device.players].some(({ playing }) => playing);
  await app.press('Play Rain');
  await act(async () => device.beginCall());
  expect(rains()).toBe(false);
  for (const deed of deeds) await app.press(deed);
  await act(async () => device.endCall());
  expect(rains()).toBe(afterCall);
  if (app.screen.queryByRole('button', { name: RESUME })) await app.press(RESUME);
  expect(rains()).toBe(onceResumed);
});

test('the alarm sounds only once on Android 7, where nothing would end its repetition', async () => {
  // Android can end a notification by a timeout only from API level 26 on. The level has to be set
  // before the run starts, because the notifications are planned then.
  device.apiLevel = 25;
  await openWith({});
  const [{ notification }] = device.triggers.values();
  expect(notification.android.loopSound).not.toBe(true);
});

test.each([
  ['countdown', 25, 'SET_ALARM_CLOCK'],
  ['stopwatch', 0, 'SET_EXACT_AND_ALLOW_WHILE_IDLE'],
])(
  'a %s ends on time, and only a countdown is shown as the next alarm of the phone',
  async (_, minutes, type) => {
    const app = await runFor(minutes);
    const { AlarmType } = require('react-native-notify-kit');
    // `AlarmType` also maps its numbers back to names, which makes a failure readable.
    expect([...device.triggers.values()].map(({ trigger }) => AlarmType[trigger.alarmManager.type])).toEqual([
      type,
    ]);
    await app.sleep(0);
    const { timeoutAfter } = device.shown.get('study-timer').android;
    // The timer's notification goes away with the run. A stopwatch has 0 minutes here, so `||`
    // picks the limit of 16 hours, 960 minutes.
    expect(Math.round(timeoutAfter / MINUTE_MS)).toBe(minutes || 16 * 60);
  },
);

test('a countdown that ends in the background is announced once, and saved with its true times', async () => {
  const app = await runFor(25);
  const { title } = await deliverNext(app);
  await app.wake();
  const { start_time, end_time, duration } = app.sessions().at(-1);
  // The app wakes only after the end, so the times must come from the run's target and not from
  // the moment of waking: 25 minutes are 1500 seconds.
  expect([end_time - start_time, duration]).toEqual([25 * MINUTE_MS, 1500]);
  expect([...device.scheduled.values()].map(({ content }) => content.title)).not.toContain(title);
});

test('an app that a notification has started handles the notification, and can then be opened', async () => {
  await runFor(25);
  const [{ trigger }] = device.triggers.values();
  startProcess();
  // Loads the app's entry in the new process but opens no screen, as when Android starts the app
  // just to handle a notification.
  require('@/shell/entry');
  await deliverNext();
  // `deliverNext` had no app to put to sleep, so the clock is moved to the end of the run here.
  jest.setSystemTime(trigger.timestamp);
  const app = await openApp({ isWoken: true });
  expect(app.sessions().at(-1).duration).toBe(1500);
});

test('a phone that was off rings once for all that ended meanwhile, and keeps showing the last notification', async () => {
  await openWith({});
  // The whole plan takes 130 minutes, so after 3 hours every trigger is overdue.
  jest.setSystemTime(Date.now() + 3 * HOUR_MS);
  startProcess();
  require('@/shell/entry');
  const late = [...device.triggers.values()].map(({ notification }) => notification);
  device.triggers.clear();
  // All of them are shown before the app hears of the first, because a phone that starts up
  // catches up on them together.
  for (const notification of late) device.shown.set(notification.id, notification);
  for (const notification of late) await tellShown(notification);
  const rings = ({ android }: (typeof late)[0]) => android.loopSound;
  // Four of the late notifications are made to ring in a loop, and after the app has handled them
  // all only one of those may remain.
  expect([late.filter(rings).length, [...device.shown.values()].filter(rings).length]).toEqual([4, 1]);
  const { AndroidGroupAlertBehavior } = require('react-native-notify-kit');
  // The last one stays for the student to read: without a timeout it doesn't vanish, and `SUMMARY`
  // keeps a notification that isn't its group's summary quiet.
  const { title, android } = [...device.shown.values()].at(-1);
  expect([title, android.groupAlertBehavior, android.timeoutAfter]).toEqual([
    late.at(-1).title,
    AndroidGroupAlertBehavior.SUMMARY,
    undefined,
  ]);
});

test('where notifications are refused, the rain still ends with the run', async () => {
  device.isMute = true;
  const app = await openWith({ focus_sound_id: 'rain' });
  await app.press('Play Rain');
  await app.sleep(24 * MINUTE_MS);
  const [rain] = device.players;
  const { act } = require('@testing-library/react-native/pure');
  // No notification can mark the end here, so the test sends the player's own status reports. The
  // one after 24 minutes must leave the rain alone, and the one after 25, when the block is over,
  // must release the player.
  await act(async () => rain.tell({ isLoaded: true }));
  expect(device.players.size).toBe(1);
  await app.sleep(MINUTE_MS);
  await act(async () => rain.tell({ isLoaded: true }));
  expect(device.players.size).toBe(0);
});

test('where notifications are refused, switching the alarm on leads to the settings', async () => {
  device.isMute = true;
  const app = await openApp({ database: await sampleDatabase(), path: '/focus-alarm' });
  const { Linking } = require('react-native');
  const openSettings = jest.spyOn(Linking, 'openSettings').mockImplementation(async () => {});
  await app.press('Ring when timer ends', 'switch');
  app.screen.getByText('Notifications are turned off');
  await app.press('Open settings');
  await app.press(/Notifications are off/);
  // Once from the dialog's button and once from the line on the page.
  expect(openSettings).toHaveBeenCalledTimes(2);
});

test('a sound is downloaded, checked and played from the documents folder', async () => {
  const app = await openWith({});
  await app.press(/Choose a focus sound/);
  await app.press(/Fireplace/);
  app.screen.getByRole('button', { name: 'Pause Fireplace' });
  // The address lies in the documents folder, unlike that of the rain, which is a resource within
  // the app.
  expect([...device.players]).toMatchObject([
    { uri: 'file:///documents/focus-sounds/v1/focus_fireplace.ogg', playing: true },
  ]);
});

test('the student’s own alarm sound rings in the foreground, and the default one in the background', async () => {
  const app = await openWith({});
  device.pickedFile = { uri: 'file:///picked', name: 'Bells.wav', mimeType: 'audio/x-wav' };
  writeFileSync(join(device.folder, 'picked'), 'bells');
  await app.go('/focus-alarm');
  app.screen.getByText(/Rings only while Marlevo is on the screen/);
  await app.press(/From a file/);
  await app.leave();
  const channel = () => [...device.triggers.values()][0].notification.android.channelId;
  expect(channel()).toBe('study-breaks');
  // Leaves 15 seconds of the 25 minutes, enough to return to the app before the block ends.
  await app.sleep(24.75 * MINUTE_MS);
  expect(channel()).toBe('alarm_chime');
  await app.wake();
  await app.wait(20_000);
  // The block ended 15 seconds into the wait, so the student's sound has been ringing for 5
  // seconds. After the next 20 seconds it has had 25, and must have stopped by itself.
  expect([...device.players]).toMatchObject([
    { uri: 'file:///documents/focus_alarm.wav', playing: true, loop: true },
  ]);
  await app.wait(20_000);
  expect([device.players.size, app.screen.queryByText('Stop ringing')]).toEqual([0, null]);
});

test('reminders stay scheduled during a run in case the app is killed, except for today’s during a pause', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  // Matches one digit right after the prefix, so the separate `study-reminder-later-0` isn't
  // counted.
  const reminders = () => [...device.scheduled.keys()].filter((id) => /^study-reminder-\d$/.test(id));
  const { studyTimer } = require('@/timer/device');
  const { act } = require('@testing-library/react-native/pure');
  await act(async () => studyTimer.snapshots.getState().setTargetMs(25 * MINUTE_MS));
  await app.press(/Start studying/i);
  expect(reminders()).toHaveLength(7);
  await app.press(/Pause session/);
  // Today's reminder is left out, so next week's is scheduled separately.
  expect([reminders().length, device.scheduled.has('study-reminder-later-0')]).toEqual([6, true]);
});

test('the evening reminder counts today in the streak once the student has studied', async () => {
  // Months count from 0, so this is 12 March 2026, a Thursday. That is day 4 of the week, hence
  // `study-reminder-4` below.
  jest.setSystemTime(new Date(2026, 2, 12, 15));
  // The sample data ends a day earlier, so the streak stands at 120 until a minute of study today
  // makes it 121.
  const app = await openApp({ database: await sampleDatabase({}, Date.now() - DAY_MS) });
  const streak = () => device.scheduled.get('study-reminder-4').content.body.match(/\d+/)?.[0];
  expect(streak()).toBe('120');
  await app.press(/Start studying/i);
  await app.wait(MINUTE_MS);
  await app.press(/^stop$/i);
  expect(streak()).toBe('121');
});
