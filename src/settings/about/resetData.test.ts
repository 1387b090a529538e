/*
 * Runs `resetData` with a faked server and a faked device wipe, which both record their steps in
 * one list. Each case breaks at most one step and checks the returned error key and that nothing
 * after the break was reached.
 */
import { expect, test, vi } from 'vitest';
import { CloudError, cloudRequest } from '@/core/api';
import { isDeviceFull } from '@/platform/room';
import { database } from '@/store/database';
import { resetData } from './resetData';

vi.mock('@/platform/room', () => ({ isDeviceFull: vi.fn(async () => false) }));
// The rest of the module stays real, so `CloudError` is the same class that `resetData` tests for.
vi.mock('@/core/api', async (original) => ({ ...(await original<object>()), cloudRequest: vi.fn() }));

// The columns are the name, whether the server is included, the step that breaks, the expected
// error key and the steps reached.
test.each([
  ['with sync', true, '', undefined, ['GET', 'DELETE', 'device']],
  ['without sync', false, '', undefined, ['device']],
  ['offline', true, 'GET', 'settings.account.deleteFailedMessage', ['GET']],
  ['the answer lost', true, 'DELETE', 'settings.account.deleteFailedMessage', ['GET', 'DELETE']],
  ['with a broken database', true, 'device', 'misc.errorBoundary.message', ['GET', 'DELETE', 'device']],
  ['on a full phone', false, 'room', 'misc.errorBoundary.full', []],
])('erases the server first, then the device: %s', async (_, onServer, broken, failure, reached) => {
  const steps: string[] = [];
  async function reach(step: string): Promise<void> {
    steps.push(step);
    // The step is recorded before it throws, so a broken step still appears in the list.
    if (step === broken) throw step === 'device' ? new Error('disk full') : new CloudError(0, 'offline');
  }
  vi.mocked(isDeviceFull).mockResolvedValue(broken === 'room');
  // Here a database call fails before the wipe, so the list stays empty.
  if (broken === 'room') vi.spyOn(database, 'run').mockRejectedValueOnce(new Error('disk full'));
  vi.mocked(cloudRequest).mockImplementation(async (_path, { method = 'GET' } = {}) => {
    await reach(method);
    return { seq: 0, erased_at: 1, sessions: [], deletedSessions: [], deletedSubjects: [] };
  });
  expect(await resetData(onServer, () => reach('device'))).toBe(failure);
  expect(steps).toEqual(reached);
});
