/*
 * Checks against a mocked device what the haptics functions pass on, that nothing reaches it while
 * the setting is off, and that its rejected promises cause no error.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { hapticsDevice } from '@/platform/haptics';
import { impactAsync, notificationAsync, selectionAsync, setHapticsEnabled, vibrate } from './haptics';

vi.mock('@/platform/haptics', () => ({
  hapticsDevice: { selection: vi.fn(), impact: vi.fn(), notification: vi.fn(), vibrate: vi.fn() },
}));

/**
 * Lists the arguments by device method, in the mock's key order, not by time.
 */
const calls = () => Object.values(hapticsDevice).flatMap((haptic) => vi.mocked(haptic).mock.calls);
const playAll = () => {
  selectionAsync();
  impactAsync();
  notificationAsync();
  vibrate(40);
};

beforeEach(() => {
  vi.resetAllMocks();
  // Like a device without haptic hardware.
  for (const name of ['selection', 'impact', 'notification'] as const)
    vi.mocked(hapticsDevice[name]).mockRejectedValue(new Error('no motor'));
});

test('haptics follow the setting, and a device without the hardware causes no error', () => {
  playAll();
  expect(calls()).toEqual([[], ['light'], ['success'], [40]]);
  setHapticsEnabled(false);
  playAll();
  // Still four, since the mocks keep the earlier calls and the silent round adds none.
  expect(calls()).toHaveLength(4);
  setHapticsEnabled(true);
  impactAsync('heavy');
  expect(calls()).toContainEqual(['heavy']);
});
