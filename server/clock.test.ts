import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { SyncPullPage } from '@/account/sync/protocol';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { TimerSnapshot } from '@/timer/link/protocol';
import { startTestServer } from './testing/testServer';

test('a clock that is set back takes no minute of a run and prolongs no limit, also over a restart', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'marlevo-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  // Setting the time leaves `performance` alone, as on a machine.
  vi.useFakeTimers({ toFake: ['Date', 'performance', 'setInterval', 'clearInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  const open = async () => {
    const server = await startTestServer({ databaseFile: join(folder, 'server.db'), now: undefined });
    return { server, ada: await server.signIn('ada@example.org') };
  };
  let { server, ada } = await open();
  onTestFinished(() => server.close());
  const tell = (cmd: object) =>
    ada.send<TimerSnapshot>('POST', '/api/timer/command', { baseVersion: 0, cmd });
  const rename = () => ada.send('PATCH', '/api/me', { displayName: 'Ada' });

  // As after the machine's start, until it has asked the network.
  const ahead = Date.now() + 2 * HOUR_MS;
  vi.setSystemTime(ahead);
  expect((await ada.request<TimerSnapshot>('/api/timer')).serverNow).toBe(ahead);
  vi.setSystemTime(ahead - 2 * HOUR_MS);

  const begin = Date.now();
  await tell({ type: 'start', subject: 'Maths', targetMs: null, at: begin });
  vi.advanceTimersByTime(30 * MINUTE_MS);
  for (let count = 0; count < 30; count++) await rename();
  await expect(rename()).rejects.toThrow('429');
  vi.setSystemTime(Date.now() - HOUR_MS);
  await expect(rename()).rejects.toThrow('429');
  vi.advanceTimersByTime(MINUTE_MS + SECOND_MS);
  await rename();

  await server.close();
  ({ server, ada } = await open());
  vi.advanceTimersByTime(9 * MINUTE_MS);
  const { serverNow, state } = await ada.request<TimerSnapshot>('/api/timer');
  const studiedMs = serverNow - state.runStartedAt!;
  expect(studiedMs / MINUTE_MS).toBeCloseTo(40, 1);
  await tell({ type: 'stop', runId: begin, studiedMs, at: serverNow });
  vi.setSystemTime(Date.now() + HOUR_MS);
  expect(await ada.request('/api/timer')).toMatchObject({ state: { status: 'idle' } });
  const { sessions } = await ada.request<SyncPullPage>('/api/sync/pull?since=0');
  expect(sessions.map(({ duration }) => Math.round(duration / 60))).toEqual([40]);
});
