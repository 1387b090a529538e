/*
 * Tests how the server behaves when a machine's clock was ahead and is then set right. `setUp`
 * runs a real test server on a made-up clock, whose parts the tests move by hand: the true time,
 * how far the machine is ahead of it, and how long it has been running. The first test follows a
 * timer run through the correction and a restart, the second checks rate limits and the erasure of
 * synced data.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import type { SyncPullPage, SyncPushAnswer } from '@/account/sync/protocol';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';
import type { TimerSnapshot } from '@/timer/link/protocol';
import { startTestServer } from './testing/testServer';

/** A server that can be restarted, on a machine whose clock is ahead. */
async function setUp(aheadMs: number) {
  const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  // Months count from zero, so this is 11 March, 9:00 UTC.
  const clock = { now: Date.UTC(2026, 2, 11, 9), aheadMs, upMs: 0 };
  const open = () =>
    startTestServer({
      databaseFile: join(folder, 'server.db'),
      now: () => clock.now + clock.aheadMs,
      // Passing time leaves this value alone, while setting the clock moves it by the same amount,
      // as `bootedAt` promises.
      bootedAt: () => clock.aheadMs - clock.upMs,
    });
  let server = await open();
  // Closes whichever server is open by then. Vitest runs these callbacks in reverse order, so the
  // folder is removed after the database in it was closed.
  onTestFinished(() => server.close());
  return {
    clock,
    // Reads `server` at the time of the call. After a restart, a new sign-in is needed to reach
    // the new server.
    signIn: () => server.signIn('ada@example.org'),
    async restart(meanwhile = () => {}) {
      await server.close();
      meanwhile();
      server = await open();
    },
  };
}

test.each([MINUTE_MS, HOUR_MS, 10 * HOUR_MS])(
  'a run begun with the clock %i ms ahead keeps counting evenly once the clock is set, on another machine too',
  async (aheadMs) => {
    const { clock, signIn, restart } = await setUp(aheadMs);
    // The time as the server sees it: with the clock an hour ahead, the run begins at 10:00
    // although it is 9:00.
    const begin = clock.now + aheadMs;
    const tell = async (cmd: object) =>
      (await signIn()).send<TimerSnapshot>('POST', '/api/timer/command', { baseVersion: 0, cmd });
    const now = async () => (await (await signIn()).request<TimerSnapshot>('/api/timer')).serverNow;
    await tell({ type: 'start', subject: 'Maths', targetMs: null, at: begin });
    clock.now += 20 * MINUTE_MS;
    clock.aheadMs = 0;
    // The machine's clock has gone back by `aheadMs`, but the run has to show the 20 minutes that
    // really passed.
    expect(await now()).toBe(begin + 20 * MINUTE_MS);
    await restart(() => {
      // Another machine has another start time, so the server can't rely on `bootedAt` staying the
      // same.
      clock.upMs = 30 * DAY_MS;
    });
    clock.now += 10 * MINUTE_MS;
    expect(await now()).toBe(begin + 30 * MINUTE_MS);
    clock.now += 10 * MINUTE_MS;
    await tell({ type: 'stop', runId: begin, studiedMs: 40 * MINUTE_MS, at: begin + 40 * MINUTE_MS });
    // With no run left to protect, the server's time is the machine's again.
    expect(await now()).toBe(clock.now);
    const { sessions } = await (await signIn()).request<SyncPullPage>('/api/sync/pull?since=0');
    // 20, 10 and 10 minutes make 2400 seconds. The session ends at the true 9:40, not at the
    // shifted time that the stop command gave.
    expect(sessions).toMatchObject([{ duration: 2400, end_time: clock.now, date: '2026-03-11' }]);
  },
);

test('once a clock that was ahead is set, it locks nobody out, and a reset still erases what was sent before', async () => {
  const { clock, signIn } = await setUp(2 * HOUR_MS);
  const ada = await signIn();
  const rename = () => ada.send('PATCH', '/api/me', { displayName: 'Ada' });
  // Uses up the limit while the clock is two hours ahead, so these calls are counted at times that
  // later lie in the future.
  for (let count = 0; count < 30; count++) await rename();
  await expect(rename()).rejects.toThrow('429');
  const before = await ada.push({});

  clock.aheadMs = 0;
  await rename();
  // The reset erases sessions that were sent before it, and none that are sent afterwards.
  const { erased_at } = await ada.send<{ erased_at: number }>('DELETE', '/api/sync/data');
  // The machine now says two hours less than at the first push. If the reset took that time as it
  // is, the sessions sent before would count as newer and survive.
  expect(erased_at).toBeGreaterThanOrEqual((before as SyncPushAnswer).now!);
  expect(((await ada.push({})) as SyncPushAnswer).now).toBeGreaterThan(erased_at);
});
