import { expect, jest, test } from '@jest/globals';
import { openApp } from './openApp';

// A phone that offers every step: it has the app blocker, and hasn't been asked about notifications.
jest.mock('@/modules/marlevo-widget', () => {
  const actual = jest.requireActual<typeof import('@/modules/marlevo-widget')>('@/modules/marlevo-widget');
  return { ...actual, widgetBridge: { ...actual.widgetBridge, appBlockerAvailable: true } };
});
jest.mock('@/platform/notifications', () => {
  const actual = jest.requireActual<typeof import('@/platform/notifications')>('@/platform/notifications');
  const getPermission = async () => ({ status: 'undetermined', canAskAgain: true });
  return { ...actual, notificationDevice: { ...actual.notificationDevice, getPermission } };
});

test('every step of the first run shows, and its choices reach the home tab', async () => {
  const app = await openApp();
  await app.press('Get started');
  await app.press('Continue');
  await app.press('Continue');
  await app.wait(7000);
  expect(app.texts()).toEqual(expect.arrayContaining(['Focus mode', expect.stringMatching(/^00:0[78]$/)]));
  await app.press('Continue');
  await app.press('Biology');
  await app.press('Continue');
  await app.press('Continue');
  await app.press(/^Not now/);
  await app.wait();
  expect(app.texts()).toEqual(expect.arrayContaining(['Biology', '+ Add Subject']));
});
