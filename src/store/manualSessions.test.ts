/*
 * Exercises entering, correcting and deleting sessions by hand against a fresh test database, with
 * the date fixed at noon on 2 May 2024. The tests call the store's functions and then read the
 * rows, the shown starts or the records of deletions. Several rely on the difference between
 * `start_time`, which identifies a session and never changes here, and the shown start, which a
 * correction may move. Day start, time zone and clock are shared by the tests, so they are reset
 * after each.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setDayStartMinutes } from '@/utils/dayKeys';
import { inZone } from '@/utils/testing/fixtures';
import type { Database } from './database';
import {
  deleteSession,
  insertManualSession,
  type ManualSessionInput,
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
  // Replaces `Date` but no timer functions, so asynchronous work that waits on timers still runs.
  // The checks for sessions in the future need a fixed now.
  vi.useFakeTimers({ toFake: ['Date'], now: at('2024-05-02T12:00') });
  db = await testDatabase();
});

afterEach(() => {
  vi.useRealTimers();
  setDayStartMinutes(0);
  inZone('UTC');
});

const givenUp = async () => (await getSessionTombstones(db)).map(({ start_time }) => start_time);
const startOf = async (id: number) => (await getSessionById(id, db))?.shown_start;

// Some rows break two rules and so fix the order of the checks: the duration is checked before the
// subject, and the subject before the future. In the `inFuture` row, 11:00 plus 3661 seconds is
// 12:01:01, one second past the tolerance of a minute. With a day start of 240 minutes, 03:30 to
// 04:30 crosses 04:00 but not midnight.
test.each<[string, Partial<ManualSessionInput>, number?]>([
  ['invalidStart', { startTimeMs: Number.NaN }],
  ['needsDuration', { durationSec: 0 }],
  ['tooLong', { durationSec: 86_401 }],
  ['tooLong', { subject: '', durationSec: 86_401 }],
  ['needsSubject', { subject: '  ', startTimeMs: at('2024-05-03T11:00') }],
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

test('two sessions entered for the same minute get different starts', async () => {
  // Equal input gives both sessions the same wanted identity. The second gets the next free
  // millisecond, and its shown start and end shift by the same 1 ms.
  const ids = await Promise.all([insertManualSession(input, db), insertManualSession(input, db)]);
  expect(await Promise.all(ids.map(startOf))).toEqual([TEN, TEN + 1]);
  expect(await getSessionById(ids[1], db)).toMatchObject({ end_time: TEN + 600_001, source: 'manual' });
});

test('changing a session’s subject changes neither its break nor its end', async () => {
  // 1530 seconds studied within an hour leave a break. If a change of subject also recalculated
  // the times, the end would become the start plus 1530 seconds and the break would be lost.
  await saveTimerSession('Maths', TEN, ELEVEN, 1530, {}, db);
  await updateSession(1, { subject: 'Piano' }, db);
  expect(await getSessionById(1, db)).toMatchObject({
    subject: 'Piano',
    shown_start: TEN,
    end_time: ELEVEN,
    duration: 1530,
    cloud_dirty: 2,
  });
});

test('a session with a corrected start keeps its identity, and only its shown start changes', async () => {
  const id = await insertManualSession(input, db);
  const identity = async () =>
    (await db.first<{ start_time: number }>('SELECT start_time FROM sessions'))!.start_time;
  const first = await identity();
  await updateSession(id, { ...input, startTimeMs: ELEVEN }, db);
  expect(await getSessionById(id, db)).toMatchObject({ shown_start: ELEVEN, end_time: ELEVEN + 600_000 });
  expect(await identity()).toBe(first);
  await updateSession(id, input, db);
  // Moving the start back to `TEN` restores what is shown. The identity was never touched, so it
  // is still the one from the insertion.
  expect([await startOf(id), await identity()]).toEqual([TEN, first]);
  await deleteSession(id, db);
  expect(await givenUp()).toEqual([first]);
  // The same input wants the same identity again, but the deleted session's record still holds it.
  // The new session therefore starts 1 ms later, and the old record can't be taken for its
  // deletion.
  expect(await startOf(await insertManualSession(input, db))).toBe(TEN + 1);
  await expect(deleteSession(id, db)).rejects.toThrow('no longer exists');
});

test('each change counts as later than the one before it, even if the clock was set back', async () => {
  const id = await insertManualSession({ ...input, notes: 'a' }, db);
  const stamps = () =>
    db.first<Record<string, number>>(
      'SELECT entered_at, timed_at, noted_at, edited_at, cloud_dirty FROM sessions',
    );
  const { entered_at = 0 } = (await stamps())!;
  // From here on the clock is an hour behind the stored stamps, so later stamps can't simply be
  // the current time.
  vi.setSystemTime(Date.now() - 3_600_000);
  // Trimmed, this is the note already stored, so nothing is written: no stamp, and no increase of
  // `cloud_dirty`.
  await updateSessionNotes(id, ' a ', db);
  expect(await stamps()).toMatchObject({ noted_at: null, cloud_dirty: 1 });
  await updateSessionNotes(id, 'b', db);
  const noted = (await stamps())!;
  expect(noted).toMatchObject({ timed_at: 0, cloud_dirty: 2 });
  expect(noted.noted_at).toBeGreaterThan(entered_at);
  await updateSession(id, { ...input, notes: 'b', durationSec: 900 }, db);
  const timed = (await stamps())!;
  // With the clock behind, the new stamp is the latest earlier one plus 1.
  expect(timed.edited_at).toBe(noted.edited_at! + 1);
  expect(timed.timed_at).toBeGreaterThan(timed.noted_at!);
  await deleteSession(id, db);
  expect((await getSessionTombstones(db))[0]?.deleted_at).toBeGreaterThan(timed.timed_at!);
});

test('a session studied in another time zone keeps its day there when it is corrected', async () => {
  inZone('Asia/Kolkata');
  const start = at('2024-05-01T08:00');
  const id = await insertManualSession({ ...input, startTimeMs: start }, db);
  inZone('America/New_York');
  // The start is unchanged, so the stored offset of 330 minutes applies: 08:00 to 22:00 on one
  // day. By New York's clocks it would run from 22:30 to 12:30 and be refused for crossing
  // midnight.
  await updateSession(id, { ...input, startTimeMs: start, durationSec: 14 * 3600 }, db);
  expect(await getSessionById(id, db)).toMatchObject({ date: '2024-05-01', utc_offset: 330 });
  await updateSession(id, { ...input, startTimeMs: start + 60_000, utcOffset: 330 }, db);
  expect(await getSessionById(id, db)).toMatchObject({ date: '2024-05-01', utc_offset: 330 });
  // The start moves by a minute and no offset is given, so the device's offset is used. 08:00 in
  // Kolkata is 22:30 on 30 April in New York, and the day changes with it.
  await updateSession(id, { ...input, startTimeMs: start }, db);
  expect(await getSessionById(id, db)).toMatchObject({ date: '2024-04-30', utc_offset: -240 });
});

test('a session isn’t deleted if the record of its deletion can’t be stored', async () => {
  const id = await insertManualSession(input, db);
  // The session's row is deleted before this insertion fails, so the session survives only because
  // the transaction is rolled back.
  await db.script(`CREATE TRIGGER full BEFORE INSERT ON deleted_sessions
    BEGIN SELECT RAISE(ABORT, 'full'); END`);
  await expect(deleteSession(id, db)).rejects.toThrow('full');
  expect(await getSessionById(id, db)).not.toBeNull();
});
