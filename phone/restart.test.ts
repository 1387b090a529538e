/*
 * Checks that a change of layout direction restarts the script once and leaves the app able to
 * save. `device` counts the reloads and sets how many calls the old script still makes after
 * asking for one; `restartScript` then plays the new script.
 */
import { expect, jest, test } from '@jest/globals';
import { sampleDatabase } from '../e2e/support/sampleDatabase';
import { device, openApp, restartScript } from './openApp';

type App = Awaited<ReturnType<typeof openApp>>;

/**
 * Requires the module on each call, because a restart replaces the store.
 */
const timerState = () => require('@/timer/device').studyTimer.snapshots.getState();

async function canSave({ saveSettings }: App): Promise<boolean> {
  await saveSettings({ onboarding_complete: true, haptics_enabled: false });
  const { settings } = timerState();
  return settings.onboarding_complete && !settings.haptics_enabled;
}

test.each([
  ['new', 9],
  ['new', 13],
  ['restored', 9],
])('a %s phone switches to Arabic, even if the old script still makes %i calls', async (phone, calls) => {
  // A new phone takes Arabic from the system, a restored one from its saved settings while the
  // system stays English.
  if (phone === 'new') device.language = 'ar';
  device.callsAfterReload = calls;
  await openApp({ database: phone === 'new' ? undefined : await sampleDatabase({ app_language: 'ar' }) });
  const app = await restartScript();
  expect(await canSave(app)).toBe(true);
  expect(device.reloads).toBe(1);
});

test('the app is soon ready if the phone ignores the request to restart', async () => {
  device.language = 'ar';
  // The old script's calls never run out, as if no restart came.
  device.callsAfterReload = Number.POSITIVE_INFINITY;
  // Replaces the spy that collects warnings as faults, so the expected warning doesn't fail the
  // test.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const app = await openApp();
  await app.wait(3000);
  expect(await canSave(app)).toBe(true);
});

test('the restart for a new layout direction waits until the stores are idle, and the run continues', async () => {
  let app = await openApp({ database: await sampleDatabase() });
  await app.press(/Start studying/i);
  device.callsAfterReload = 0;
  const { database }: typeof import('@/store/database') = require('@/store/database');
  const { openChatDatabase }: typeof import('@/chat/engine/cache') = require('@/chat/engine/cache');
  const { kvStore }: typeof import('@/core/kvStore') = require('@/core/kvStore');
  const { wait }: typeof import('@/core/time') = require('@/core/time');
  const done: string[] = [];
  for (const [nth, store] of [database, openChatDatabase()].entries()) {
    // Not awaited, as the transactions end only when fake time moves on: after 1 s and 2 s. Both
    // must still count 0 restarts.
    void store.transaction(async (tx) => {
      await tx.script('CREATE TABLE merged (id INTEGER)');
      await wait(1000 * (nth + 1));
      await kvStore.setItem('merged', 'yes');
      done.push(`after ${device.reloads} restarts`);
    });
  }
  await app.saveSettings({ app_language: 'ar' });
  await app.wait(3000);
  expect([done, device.reloads]).toEqual([['after 0 restarts', 'after 0 restarts'], 1]);
  app = await restartScript();
  expect([await canSave(app), timerState().isRunning]).toEqual([true, true]);
});
