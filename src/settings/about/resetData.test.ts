import { expect, test, vi } from 'vitest';
import { deleteCloudData } from '@/account/resets';
import { resetData } from './resetData';

vi.mock('@/account/resets', () => ({ deleteCloudData: vi.fn(), noteReset: vi.fn() }));

test.each([
  ['with sync', true, 'nothing', undefined, ['server', 'device']],
  ['without sync', false, 'nothing', undefined, ['device']],
  ['offline', true, 'server', 'server', ['server']],
  ['with a broken database', true, 'device', 'device', ['server', 'device']],
])('erases the server first, then the device: %s', async (_, onServer, broken, failure, reached) => {
  const steps: string[] = [];
  const erase = (copy: string) => async () => {
    steps.push(copy);
    if (copy === broken) throw new Error('refused');
  };
  vi.mocked(deleteCloudData).mockImplementation(async () => void (await erase('server')()));
  expect(await resetData(onServer, erase('device'))).toBe(failure);
  expect(steps).toEqual(reached);
});
