import { expect, test } from '@jest/globals';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { openApp } from './openApp';

test('a reminder’s start action leads to the home tab, with nothing left below it', async () => {
  const app = await openApp({ database: await sampleDatabase() });
  const { router } = require('expo-router');
  const { act } = require('@testing-library/react-native/pure');
  const { DeviceEventEmitter } = require('react-native');
  const response = { actionIdentifier: 'start-session', notification: { request: { content: {} } } };
  for (const path of ['/sessions', '/stats', '/settings/about']) {
    await app.go(path);
    await act(async () => DeviceEventEmitter.emit('onDidReceiveNotificationResponse', response));
    await app.wait();
    expect([path, app.screen.queryAllByText(/Start studying/i).length, router.canDismiss()]).toEqual([
      path,
      1,
      false,
    ]);
  }
});
