import { afterEach, expect, test, vi } from 'vitest';
import { storage } from '@/platform/storage';
import { kvStore } from './kvStore';

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test('a locked database is tried again after 50, 100 and 200 ms, while later calls wait', async () => {
  vi.useFakeTimers();
  const set = vi.spyOn(storage, 'set').mockRejectedValue(new Error('Error 5: database is locked'));
  const get = vi.spyOn(storage, 'get');
  const failure = expect(kvStore.setItem('a', '1')).rejects.toThrow('database is locked');
  const later = kvStore.getItem('a');
  await vi.advanceTimersByTimeAsync(349);
  expect(set).toHaveBeenCalledTimes(3);
  expect(get).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  await failure;
  expect(set).toHaveBeenCalledTimes(4);
  expect(await later).toBeNull();
});

test('any other failure reaches the caller at once and the queue goes on', async () => {
  const set = vi.spyOn(storage, 'set').mockRejectedValueOnce('disk full');
  await expect(kvStore.setItem('b', '1')).rejects.toBe('disk full');
  expect(set).toHaveBeenCalledTimes(1);
  await kvStore.multiSet([['c', '2']]);
  expect(await kvStore.multiGet(['b', 'c'])).toEqual([
    ['b', null],
    ['c', '2'],
  ]);
});
