/*
 * Checks how feedEntries assigns sessions to days around midnight.
 */
import { expect, test } from 'vitest';
import type { GroupFeedItem } from '@/groups/records';
import { feedEntries } from './entries';

test('a run over midnight is listed under both of its days', () => {
  const midnight = new Date(2026, 2, 2).getTime();
  // The function subtracts 1 ms: the first end becomes midnight itself, on 2 March, and the second
  // falls on 1 March.
  const ends = [midnight + 1, midnight];
  const items = ends.map((endTime) => ({ endTime, duration: 600 }) as GroupFeedItem);
  const days = feedEntries(items).flatMap((entry) => (entry.kind === 'day' ? entry.day : []));
  expect(days).toEqual(['2026-03-02', '2026-03-01']);
});
