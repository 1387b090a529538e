import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import type { CloudRequest } from '@/core/accountScope';
import { CloudError } from '@/core/api';
import { DAY_MS, MINUTE_MS } from '@/core/time';
import {
  deleteSession,
  insertManualSession,
  updateSession,
  updateSessionNotes,
} from '@/store/manualSessions';
import { getAllSessions } from '@/store/queries';
import { getSettings, updateSettings } from '@/store/settings';
import { addSubject, deleteSubject, renameSubject } from '@/store/subjects';
import { saveTimerSession } from '@/store/timerSessions';
import { startTestServer, type TestServer } from '../../../server/testing/testServer';
import { testDevice } from '../testing/testDevice';

vi.setConfig({ testTimeout: 60_000 });

const SEEDS = Number(process.env.SEEDS ?? 8);
const STEPS = 150;
const NAMES = ['Biology', 'History', 'Piano', 'constructor', '__proto__'];
const NOW = new Date(2026, 5, 1).getTime();

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
afterEach(() => void vi.useRealTimers());

function dice(seed: number) {
  let state = seed * 7919;
  return (sides: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % sides;
  };
}

const seeds = Array.from({ length: SEEDS }, (_, index) => index + 1);

test.each(seeds)('three devices end with the same rows and the true sum: seed %i', async (seed) => {
  vi.useFakeTimers({ toFake: ['Date'], now: NOW });
  const roll = dice(seed);
  const pick = <Item>(items: readonly Item[]) => items[roll(items.length || 1)];
  const user = await server.signIn(`student${seed}@example.org`);
  let isCalm = false;
  let requests = 0;

  const request: CloudRequest = async <Answer>(...call: Parameters<CloudRequest>) => {
    requests += 1;
    const fate = isCalm ? 'fine' : pick(['offline', 'lost', 'fine', 'fine', 'fine', 'fine']);
    if (fate === 'offline') throw new CloudError(0, 'offline');
    const answer = await user.request<Answer>(...call);
    if (fate === 'lost') throw new CloudError(0, 'timeout');
    return answer;
  };
  const devices = [await testDevice(), await testDevice(), await testDevice()];
  for (const device of devices) device.launch(request);

  // Each session has a day of its own, which tells it through every edit. One device edits it, any deletes it.
  const truth = new Map<number, { duration: number; notes: string | null; editor: number }>();
  const dayOf = (start: number | null) => Math.floor((NOW - start!) / DAY_MS);
  const noonOf = (day: number) => NOW - day * DAY_MS - DAY_MS / 2;

  for (let step = 0; step < STEPS; step++) {
    vi.setSystemTime(Date.now() + MINUTE_MS);
    const editor = roll(devices.length);
    const device = devices[editor]!;
    const { db } = device;
    const { subjects } = await getSettings(db);
    const subject = pick(subjects)!;
    const unused = pick(NAMES.filter((name) => !subjects.includes(name)));
    const duration = 60 * (1 + roll(90));
    const row = pick(await getAllSessions(db));
    const known = row && truth.get(dayOf(row.start_time));
    const own = known?.editor === editor ? known : undefined;

    const actions = {
      async run() {
        await saveTimerSession(subject, noonOf(step), noonOf(step) + duration * 1000, duration, {}, db);
        truth.set(step, { duration, notes: null, editor });
      },
      async log() {
        await insertManualSession({ startTimeMs: noonOf(step), durationSec: duration, subject }, db);
        truth.set(step, { duration, notes: null, editor });
      },
      async edit() {
        if (!row || !own) return;
        const startTimeMs = pick([row.start_time!, noonOf(dayOf(row.start_time)) + roll(2) * MINUTE_MS])!;
        await updateSession(row.id, { startTimeMs, durationSec: duration, subject, notes: own.notes }, db);
        own.duration = duration;
      },
      async note() {
        if (!row || !own) return;
        own.notes = `Note ${step}`;
        await updateSessionNotes(row.id, own.notes, db);
      },
      async remove() {
        const { db: editors } = devices[known?.editor ?? editor]!;
        // A session that its editor has moved meanwhile is another one.
        if (!row || !(await editors.first('SELECT 1 FROM sessions WHERE start_time = ?', row.start_time)))
          return;
        await deleteSession(row.id, db);
        truth.delete(dayOf(row.start_time));
      },
      addSubject: () => unused && addSubject(unused, '#aa3355', db),
      rename: () => unused && subject !== 'All' && renameSubject(subject, unused, undefined, db),
      deleteSubject: () => subject !== 'All' && deleteSubject(subject, db),
      settings: () =>
        updateSettings({ goal_hours: 1 + roll(8), streak_repairs: [`2026-05-1${roll(9)}`] }, db),
      async kill() {
        device.writesToLive = roll(3);
        await device.engine.syncNow();
        device.writesToLive = Number.POSITIVE_INFINITY;
        device.launch(request);
      },
      async signOut() {
        const run = device.engine.syncNow();
        await new Promise((resolve) => setImmediate(resolve));
        await Promise.all([run, device.signOut()]);
        device.launch(request);
      },
      reset: () => roll(4) === 0 && server.resetCopy(user.profileId),
    };
    await pick(Object.values(actions))!();
    if (roll(2)) await device.engine.syncNow({ pull: roll(2) === 0 });
  }

  isCalm = true;
  for (let round = 0; round < 5; round++) {
    vi.setSystemTime(Date.now() + MINUTE_MS);
    for (const device of devices) await device.engine.syncNow();
  }
  const newcomer = await testDevice();
  newcomer.launch(request);
  await newcomer.engine.syncNow();

  const { sessions, settings } = await newcomer.contents();
  const held = sessions.map(({ start_time, duration, notes }) => [dayOf(start_time), duration, notes]);
  expect(held).toEqual([...truth].map(([day, { duration, notes }]) => [day, duration, notes]));
  for (const device of devices) expect(await device.contents()).toEqual({ sessions, settings });

  requests = 0;
  for (const device of devices) await device.engine.syncNow();
  expect(requests).toBe(devices.length);
});
