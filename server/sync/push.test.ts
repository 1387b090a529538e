import { expect, test } from 'vitest';
import { PUSH_LIMITS } from '@/account/sync/protocol';
import { HOUR_MS, SECOND_MS } from '@/core/time';
import { startTestServer } from '../testing/testServer';

test('a small push that touches a whole history is done in a moment', async () => {
  const server = await startTestServer();
  const user = await server.signIn('ada@example.org');
  const push = (changes: object) =>
    user.send('POST', '/api/sync/push', {
      sessions: [],
      deletedSessions: [],
      deletedSubjects: [],
      ...changes,
    });
  const startDayAt = (day_start_time: string) =>
    push({ settings: { updatedAt: Date.now(), data: { subjects: [], day_start_time } } });
  await startDayAt('00:00');
  const count = 20 * PUSH_LIMITS.sessions;
  const now = Date.now();
  const sessions = Array.from({ length: count }, (_, index) => {
    const start_time = now - (index + 1) * HOUR_MS;
    return {
      date: new Date(start_time).toISOString().slice(0, 10),
      subject: `S${index % 200}`,
      duration: 60,
      start_time,
      end_time: start_time + 60 * SECOND_MS,
      source: 'manual',
      notes: null,
      edited_at: null,
      utc_offset: 0,
    };
  });
  for (let from = 0; from < count; from += PUSH_LIMITS.sessions)
    await push({ sessions: sessions.slice(from, from + PUSH_LIMITS.sessions) });

  const began = performance.now();
  await startDayAt('12:00');
  const chain = Array.from({ length: 200 }, (_, index) => index);
  await push({
    deletedSubjects: chain.map((index) => ({
      name: `S${index}`,
      deleted_at: now + index,
      renamed_to: `S${index + 1}`,
    })),
  });
  expect(performance.now() - began).toBeLessThan(10 * SECOND_MS);
  const page = await user.request<{ sessions: typeof sessions }>('/api/sync/pull?since=0');
  for (const { subject, date, start_time } of page.sessions)
    expect([subject, date]).toEqual(['S200', new Date(start_time - 12 * HOUR_MS).toISOString().slice(0, 10)]);
  await server.close();
});
