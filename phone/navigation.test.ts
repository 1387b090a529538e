import { expect, test } from '@jest/globals';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp, pushTap, respond, shownPath } from './openApp';

test('a reminder’s start action leads to the home tab, with nothing left below it', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const { router } = require('expo-router');
  const response = { actionIdentifier: 'start-session', notification: { request: { content: {} } } };
  for (const path of ['/sessions', '/stats', '/settings/about']) {
    await app.go(path);
    await respond(response);
    await app.wait();
    expect([path, app.screen.queryAllByText(/Start studying/i).length, router.canDismiss()]).toEqual([
      path,
      1,
      false,
    ]);
  }
});

test('a group’s push opens its page, also when the tap started the app, and only once', async () => {
  device.launchResponse = pushTap('group_chat', 'g1');
  let app = await openApp({ database: await sampleDatabase() });
  expect(shownPath()).toBe('/groups/chat/g1');
  await app.press('Go back');
  expect(shownPath()).toBe('/');

  app = await openApp();
  expect(shownPath()).toBe('/');
  await respond(pushTap('group_join', 'g2'));
  await app.wait();
  expect(shownPath()).toBe('/groups/g2');
});

test.each([
  ['a push', '/', pushTap('group_join', 'g1'), '/groups/g1'],
  ['an invitation', '/join/ABCD2345', undefined, '/join/ABCD2345'],
])('%s waits for the end of the first run', async (_, path, tap, opened) => {
  device.launchResponse = tap;
  const app = await openApp({ path });
  await app.press(/Get started/i);
  while (app.screen.queryByText('Continue')) await app.press('Continue');
  await app.wait();
  expect(shownPath()).toBe(opened);
});
