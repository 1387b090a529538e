import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setDayStartMinutes } from '@/utils/dayKeys';
import type { SessionRow } from '@/utils/rows';
import type { Database } from './database';
import {
  deleteSession,
  insertManualSession,
  type ManualSessionInput,
  relabelSession,
  updateSession,
  updateSessionNotes,
} from './manualSessions';
import { getSessionById, getSessionTombstones } from './queries';
import { testDatabase } from './testing/testDatabase';
import { saveTimerSession } from './timerSessions';

const at = (text: string) => new Date(text).getTime();
const TEN = at('2024-05-01T10:00');
const ELEVEN = at('2024-05-01T11:00');
const input: ManualSessionInput = { startTimeMs: TEN, durationSec: 600, subject: 'Maths' };

let db: Database;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: at('2024-05-02T12:00') });
  db = await testDatabase();
});

afterEach(() => {
  vi.useRealTimers();
  setDayStartMinutes(0);
});

const givenUp = async () => (await getSessionTombstones(db)).map(({ start_time }) => start_time);
const startOf = async (id: number) => (await getSessionById(id, db))?.start_time;

test.each<[string, Partial<ManualSessionInput>, number?]>([
  ['invalidStart', { startTimeMs: Number.NaN }],
  ['needsDuration', { durationSec: 0 }],
  ['tooLong', { durationSec: 86_401 }],
  ['needsSubject', { subject: '  ' }],
  ['inFuture', { startTimeMs: at('2024-05-02T11:00'), durationSec: 3661 }],
  ['crossesMidnight', { startTimeMs: at('2024-05-01T23:30'), durationSec: 3600 }],
  ['crossesDayStart', { startTimeMs: at('2024-05-01T03:30'), durationSec: 3600 }, 240],
  ['noteTooLong', { notes: 'x'.repeat(501) }],
])('%s is refused', async (key, wrong, dayStart = 0) => {
  setDayStartMinutes(dayStart);
  const { t } = await import('@/core/i18n');
  const refused = insertManualSession({ ...input, ...wrong }, db);
  await expect(refused).rejects.toMatchObject({
    name: 'ManualSessionError',
    message: t(`sessions.errors.${key}` as 'sessions.errors.noteTooLong', { max: 500 }),
  });
  expect(await db.all('SELECT id FROM sessions')).toEqual([]);
});

test('two sessions entered for the same minute get starts of their own', async () => {
  const ids = await Promise.all([insertManualSession(input, db), insertManualSession(input, db)]);
  expect(await Promise.all(ids.map(startOf))).toEqual([TEN, TEN + 1]);
  expect(await getSessionById(ids[1], db)).toMatchObject({ end_time: TEN + 600_001, source: 'manual' });
});

test('another subject leaves a session’s break and end alone', async () => {
  await saveTimerSession('Maths', TEN, ELEVEN, 1530, {}, db);
  await relabelSession(1, { subject: 'Piano' }, db);
  expect(await getSessionById(1, db)).toMatchObject({
    subject: 'Piano',
    start_time: TEN,
    end_time: ELEVEN,
    duration: 1530,
    cloud_dirty: 2,
  });
});

test('a start once given up is never taken again', async () => {
  const id = await insertManualSession(input, db);
  await updateSession(id, { ...input, startTimeMs: ELEVEN }, db);
  await updateSession(id, input, db);
  expect(await getSessionById(id, db)).toMatchObject({
    start_time: TEN + 1,
    cloud_dirty: 3,
    edited_at: Date.now() + 1,
  });
  await deleteSession(id, db);
  expect(await givenUp()).toEqual([TEN, TEN + 1, ELEVEN]);
  await expect(deleteSession(id, db)).rejects.toThrow('no longer exists');
});

test('a new note gives the session a new start, a note that only looks new does not', async () => {
  const id = await insertManualSession({ ...input, notes: 'a' }, db);
  await updateSessionNotes(id, ' a ', db);
  expect(await startOf(id)).toBe(TEN);
  await updateSessionNotes(id, 'b', db);
  expect(await getSessionById(id, db)).toMatchObject({
    notes: 'b',
    start_time: TEN + 1,
    end_time: TEN + 600_001,
  });
  expect(await givenUp()).toEqual([TEN]);
});

test('a note moves no session into the next study day', async () => {
  const last = at('2024-05-02T00:00') - 1;
  const id = await insertManualSession({ ...input, startTimeMs: last, durationSec: 0.4 }, db);
  await updateSessionNotes(id, 'late', db);
  expect(await getSessionById(id, db)).toMatchObject({ notes: 'late', start_time: last });
  expect(await givenUp()).toEqual([]);
});

test.each<[string, (id: number) => Promise<void>]>([
  ['an edit', (id) => updateSession(id, { ...input, startTimeMs: ELEVEN }, db)],
  ['a note', (id) => updateSessionNotes(id, 'new', db)],
  ['a deletion', (id) => deleteSession(id, db)],
])('%s is taken back when its record of the old start fails', async (_, change) => {
  const id = await insertManualSession(input, db);
  const before = await getSessionById(id, db);
  await db.script(`CREATE TRIGGER full BEFORE INSERT ON deleted_sessions
    BEGIN SELECT RAISE(ABORT, 'full'); END`);
  await expect(change(id)).rejects.toThrow('full');
  expect(await getSessionById(id, db)).toEqual<SessionRow | null>(before);
});
