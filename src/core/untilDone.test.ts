import { afterEach, expect, test, vi } from 'vitest';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from './time';
import { serverReached, untilDone } from './untilDone';

afterEach(() => {
  vi.useRealTimers();
});

test('failed work is done within a minute once it can be, or at once when the server is back', async () => {
  vi.useFakeTimers();
  let isRefused = true;
  const work = vi.fn(async () => {
    if (isRefused) throw new Error('disk full');
  });
  const first = untilDone('first', work);
  await vi.advanceTimersByTimeAsync(HOUR_MS);
  expect(work.mock.calls.length).toBeLessThan(130);
  isRefused = false;
  await vi.advanceTimersByTimeAsync(MINUTE_MS);
  expect(await first).toBe(true);

  isRefused = true;
  const second = untilDone('second', work);
  await vi.advanceTimersByTimeAsync(HOUR_MS);
  isRefused = false;
  serverReached.emit();
  expect(await second).toBe(true);
});

test('work that is no longer wanted is given up', async () => {
  vi.useFakeTimers();
  let isWanted = true;
  const work = vi.fn().mockRejectedValue(new Error('offline'));
  const done = untilDone('work', work, () => isWanted);
  await vi.advanceTimersByTimeAsync(0);
  isWanted = false;
  await vi.advanceTimersByTimeAsync(SECOND_MS);
  expect(await done).toBe(false);
  expect(work).toHaveBeenCalledOnce();
});
