/*
 * Checks when the cache hands out a stored object again and when it loads anew. The loader makes a
 * new empty object on each run, so identity alone tells a cached answer from a fresh one. The
 * clock is faked, and the mock turns the timer's status into a signal that a test can emit by
 * itself.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { switchScope } from '@/core/accountScope';
import { createSignal } from '@/core/signal';
import { groupApi, groupPath } from './groupApi';
import { fetchCached, peek } from './groupCache';

const timerChanged = createSignal();
vi.mock('./ownStatus', () => ({
  subscribeTimerStatus: (listener: () => void) => timerChanged.subscribe(listener),
}));

/**
 * The cache keeps the time of the last timer change in a module variable that outlives a test.
 * Each test therefore begins 10 seconds after the one before, or its entries could count as older
 * than that change.
 */
let start = Date.now();
beforeEach(() => {
  start += 10_000;
  vi.useFakeTimers({ now: start });
  switchScope('ada');
});
afterEach(() => vi.useRealTimers());

const fetchNew = (force = false) => fetchCached('key', 1000, async () => ({}), { force });

test.each([
  ['it is too old', () => vi.advanceTimersByTime(1000)],
  ['the clock is set back', () => vi.setSystemTime(start - 1000)],
  ['a write in the same millisecond, even a failed one', () => groupApi.leave('group').catch(() => {})],
  ["a change of the user's timer", () => timerChanged.emit()],
])('an entry stays the same object until %s', async (_, happen) => {
  const [first, joined] = await Promise.all([fetchNew(), fetchNew(true)]);
  expect(joined).toBe(first);
  expect(await fetchNew()).toBe(first);
  await happen();
  expect(peek('key')).toBe(first);
  expect(await fetchNew()).not.toBe(first);
});

test("a load that ends after a change of user doesn't enter the cache", async () => {
  const loading = fetchNew();
  switchScope('ben');
  await loading;
  expect(peek('key')).toBeNull();
});

test.each(['..', '../me', 'a?b#c', '%2e%2e', ''])('the id "%s" stays one part of its path', (id) => {
  expect(new URL(`${groupPath(id)}/leave`, 'http://host').pathname).toMatch(/^\/api\/groups\/[^/]+\/leave$/);
});
