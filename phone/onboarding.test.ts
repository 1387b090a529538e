/*
 * Plays a new student's first run against the whole app that `openApp` renders. The two mocks each
 * change one answer of a module that faces the phone and keep the rest real. One test walks
 * through the steps and compares texts and announcements; the other sends keyboard events and
 * measures how far a field is lifted.
 */
import { expect, jest, test } from '@jest/globals';
import { announced, openApp } from './openApp';

// Makes every onboarding step appear: the phone has the app blocker, and no notification permission yet.
jest.mock('@/modules/marlevo-widget', () => {
  const actual = jest.requireActual<typeof import('@/modules/marlevo-widget')>('@/modules/marlevo-widget');
  return { ...actual, widgetBridge: { ...actual.widgetBridge, appBlockerAvailable: true } };
});
jest.mock('@/platform/notifications', () => {
  const actual = jest.requireActual<typeof import('@/platform/notifications')>('@/platform/notifications');
  const getPermission = async () => ({ status: 'undetermined', canAskAgain: true });
  return { ...actual, notificationDevice: { ...actual.notificationDevice, getPermission } };
});

test('every step of the onboarding is shown, and its choices reach the home tab', async () => {
  const app = await openApp();
  await app.press('Get started');
  await app.press('Continue');
  await app.press('Continue');
  // Fake time moves on by 7 s here and by 1 s in the press before it, so the counter reads 00:07
  // or 00:08.
  await app.wait(7000);
  expect(app.texts()).toEqual(expect.arrayContaining(['Focus mode', expect.stringMatching(/^00:0[78]$/)]));
  await app.press('Continue');
  await app.press('Biology');
  await app.press('Continue');
  await app.press('Continue');
  const titles = [
    'Study together.',
    'Track Everything.',
    'Block the apps.',
    'Study anything.',
    'Start small.',
  ];
  // The whole list is compared, so a step announced twice or out of order fails too.
  expect(announced()).toEqual(['Welcome to Marlevo', ...titles, 'Show up daily.']);
  await app.press(/^Not now/);
  await app.wait();
  expect(app.texts()).toEqual(expect.arrayContaining(['Biology', '+ Add Subject']));
});

test.each([
  ['that stays free', 500, 24],
  ['that it would cover', 700, 141],
])('with the keyboard up, a field %s rises far enough', async (_, end, rise) => {
  const app = await openApp();
  await app.press('Get started');
  for (let step = 0; step < 3; step++) await app.press('Continue');
  // Loaded only now, because `openApp` resets the modules and an earlier import would be another
  // copy.
  const { DeviceEventEmitter, TextInput } = require('react-native');
  // `end` is the field's lower edge: 500 gives a frame from 456 to 500.
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({
    measureInWindow: (tell: (...frame: number[]) => void) => tell(16, end - 44, 300, 44),
  });
  const rises = () => {
    let view = app.screen.getByLabelText('Add your own');
    // Climbs to the nearest ancestor with an animated transform. A negative `translateY` moves up,
    // so the sign is turned.
    while (!view.props.jestAnimatedStyle?.value.transform) view = view.parent;
    return -view.props.jestAnimatedStyle.value.transform[0].translateY;
  };
  const keyboard = { endCoordinates: { height: 300 } };
  DeviceEventEmitter.emit('keyboardDidShow', keyboard);
  await app.wait();
  expect(rises()).toBe(rise);
  DeviceEventEmitter.emit('keyboardDidHide', keyboard);
  await app.wait();
  expect(rises()).toBe(0);
});
