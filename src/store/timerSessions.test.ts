/*
 * Checks that a timer run is cut into study days, stored exactly once and filed under the right
 * date, also after a clash, a deletion, a failed insert or a journey. Most cases save through
 * `saveTimerSession` or insert an unsplit row directly, then compare the rows or the total of
 * studied seconds. The time zone and the day start are global state that the helpers and the
 * tested code both read.
 */
import { afterEach, expect, test } from 'vitest';
import { setDayStartMinutes } from '@/utils/dayKeys';
import { splitAtDayBoundaries } from '@/utils/dayPieces';
import type { SessionRecord } from '@/utils/rows';
import { inZone } from '@/utils/testing/fixtures';
import type { Database } from './database';
import { deleteSession, insertManualSession } from './manualSessions';
import { testDatabase } from './testing/testDatabase';
import { refileSessions, saveTimerSession, splitOverrunSessionsOnce } from './timerSessions';

// Both settings outlive a test. Left in place, they would shift midnight for the tests that
// follow.
afterEach(() => {
  inZone('UTC');
  setDayStartMinutes(0);
});

/**
 * A date and time without an offset is read as local time, so the zone set by `inZone` decides the
 * instant.
 */
const at = (text: string) => new Date(text).getTime();
/**
 * Null becomes an invalid date. Passed on as it is, it would print the time of the epoch, which
 * looks like a real one. Milliseconds don't show, so a start moved by a few of them prints the
 * same.
 */
const clock = (ms: number | null) => new Date(ms ?? Number.NaN).toTimeString().slice(0, 8);
const stored = async (db: Database) =>
  (await db.all<SessionRecord>('SELECT * FROM sessions ORDER BY date, start_time')).map(
    ({ date, duration, start_time, end_time, pomodoro }) =>
      `${date} ${clock(start_time)}-${clock(end_time)} ${duration}${pomodoro ? ' pomodoro' : ''}`,
  );

// The columns are the start, the end, the studied seconds and the expected seconds of the pieces.
// Durations count studied time, not elapsed time: with an hour paused, two hours on the clock give
// one piece of 3600. No piece exceeds 86,400 seconds, so on the day of 25 hours the surplus hour
// goes to the next day: 97,200 - 86,400 = 10,800.
test.each([
  ['a run over midnight', '2024-05-01T23:30', '2024-05-02T00:45', 4500, [1800, 2700]],
  ['an hour paused', '2024-05-01T23:00', '2024-05-02T01:00', 3600, [3600]],
  ['half a second of the first day', '2024-05-01T23:59:59.500', '2024-05-02T00:30', 1800, [1800]],
  ['70 hours', '2024-05-01T12:00', '2024-05-04T10:00', 252_000, [43_200, 86_400, 86_400, 36_000]],
  ['less than a second', '2024-05-01T12:00', '2024-05-01T13:00', 0.9, []],
  ['an end before the start', '2024-05-01T12:00', '2024-05-01T11:00', 90_000, [86_400]],
  ['a day of 25 hours', '2024-10-27T00:00', '2024-10-28T02:00', 97_200, [86_400, 10_800]],
  ['a day of 23 hours', '2024-03-31T00:00', '2024-04-01T01:00', 86_400, [82_800, 3600]],
])('%s is split into its days', (_, start, end, studied, expected) => {
  inZone('Europe/Berlin');
  const pieces = splitAtDayBoundaries(at(start), at(end), studied);
  expect(pieces.map(({ durationSec }) => durationSec)).toEqual(expected);
  // The last piece ends with the run, even where the end lies before the start.
  if (pieces.length > 0) expect(pieces.at(-1)?.endMs).toBe(at(end));
});

test('saving a run again adds nothing but a missing pomodoro mark', async () => {
  const db = await testDatabase();
  const run = ['Maths', at('2024-05-01T23:30'), at('2024-05-02T00:45'), 4500] as const;
  await saveTimerSession(...run, {}, db);
  // The run is found by its start, and only the row with that start is marked. The piece after
  // midnight stays without a mark.
  await saveTimerSession(...run, { pomodoro: true }, db);
  expect(await stored(db)).toEqual([
    '2024-05-01 23:30:00-00:00:00 1800 pomodoro',
    '2024-05-02 00:00:00-00:45:00 2700',
  ]);
});

test.each([
  ['half an hour', '2024-05-01T23:30'],
  ['half a second, too short for a session,', '2024-05-01T23:59:59.500'],
])('begun %s before midnight, a run avoids a session entered for midnight', async (_, start) => {
  const db = await testDatabase();
  const midnight = at('2024-05-02T00:00');
  await insertManualSession({ startTimeMs: midnight, durationSec: 60, subject: 'Reading' }, db);
  const save = () => saveTimerSession('Maths', at(start), at(start) + 14_400_000, 14_400, {}, db);
  await save();
  // Must add nothing. If the run's own start isn't among the stored ones, `savePiece` still
  // recognises its piece by the equal end time, although the piece had to give way to the manual
  // session.
  await save();
  // The four hours must appear once in full, and the manual minute must be untouched.
  expect(await db.all('SELECT subject, SUM(duration) AS studied FROM sessions GROUP BY subject')).toEqual([
    { subject: 'Maths', studied: 14_400 },
    { subject: 'Reading', studied: 60 },
  ]);
});

test('after the clock was set back, a second run over the same midnight is stored completely', async () => {
  const db = await testDatabase();
  await saveTimerSession('Maths', at('2024-05-01T23:30'), at('2024-05-02T00:45'), 4500, {}, db);
  // Its second piece also begins at midnight, but ends at 00:10 and not at 00:45. It therefore
  // counts as another session and gets a free start, which makes 4500 + 1200 = 5700.
  await saveTimerSession('Maths', at('2024-05-01T23:50'), at('2024-05-02T00:10'), 1200, {}, db);
  expect(await db.first('SELECT SUM(duration) AS studied FROM sessions')).toEqual({ studied: 5700 });
});

test('a deleted session doesn’t come back when its run is saved again', async () => {
  const db = await testDatabase();
  const save = () => saveTimerSession('Maths', at('2024-05-01T12:00'), at('2024-05-01T13:00'), 3600, {}, db);
  await save();
  await deleteSession(1, db);
  // `isRunSaved` also searches `deleted_sessions`, so the run still counts as saved.
  await save();
  expect(await stored(db)).toEqual([]);
});

/**
 * Inserts a session that is not split at midnight. It notes no `utc_offset`, because
 * `splitOverrunSessions` passes over rows that have one unless they are longer than a day.
 */
const insertOld = (db: Database, start: string, end: string, duration: number) =>
  db.run(
    "INSERT INTO sessions (date, subject, duration, start_time, end_time) VALUES (?, 'Maths', ?, ?, ?)",
    start.slice(0, 10),
    duration,
    at(start),
    at(end),
  );

// The old session of 9000 seconds splits into 1800 and 7200. A stored session that ends at 00:45
// is a different one, so the total is 2700 + 9000 = 11,700. One that ends at 02:00 is the second
// piece itself and must not be added again.
test.each([
  ['another session', '2024-05-02T00:45', 2700, 11_700],
  ['the same piece', '2024-05-02T02:00', 7200, 9000],
])('splitting a session with %s already at midnight counts each once', async (_, end, seconds, studied) => {
  const db = await testDatabase();
  await saveTimerSession('Maths', at('2024-05-02T00:00'), at(end), seconds, {}, db);
  await insertOld(db, '2024-05-01T23:30', '2024-05-02T02:00', 9000);
  await splitOverrunSessionsOnce(db);
  expect(await db.first('SELECT SUM(duration) AS studied FROM sessions')).toEqual({ studied });
});

test('a run is stored whole or not at all', async () => {
  const db = await testDatabase();
  // Lets the piece of the first day in and fails on the second, so the transaction has to take
  // back a row already inserted.
  await db.script(`CREATE TRIGGER full BEFORE INSERT ON sessions WHEN NEW.date = '2024-05-02'
    BEGIN SELECT RAISE(ABORT, 'full'); END`);
  const run = saveTimerSession('Maths', at('2024-05-01T23:30'), at('2024-05-02T00:45'), 4500, {}, db);
  await expect(run).rejects.toThrow('full');
  expect(await stored(db)).toEqual([]);
});

test('a very old session is split at the day boundary, once in the life of a database', async () => {
  const db = await testDatabase();
  await insertOld(db, '2024-05-01T23:00', '2024-05-02T01:00', 7200);
  // Counts the sessions that were split, not the pieces.
  expect(await splitOverrunSessionsOnce(db)).toBe(1);
  expect(await stored(db)).toEqual([
    '2024-05-01 23:00:00-00:00:00 3600',
    '2024-05-02 00:00:00-01:00:00 3600',
  ]);
  // A split sets `timed_at` but leaves `edited_at` alone, because it doesn't count as an edit.
  // SQLite returns the comparison as 1.
  expect(await db.all('SELECT edited_at, timed_at > 0 AS isLater FROM sessions')).toEqual(
    Array(2).fill({ edited_at: null, isLater: 1 }),
  );
  await insertOld(db, '2024-05-03T23:00', '2024-05-04T01:00', 7200);
  // The first call recorded the job in `migrations`, so this new overrun isn't even looked at.
  expect(await splitOverrunSessionsOnce(db)).toBe(0);
});

test('a database restored from a damaged one doesn’t split sessions studied in another time zone', async () => {
  const db = await testDatabase();
  const abroad = { utcOffset: -480 };
  // At 480 minutes west of UTC the run lasts from 15:30 to 16:30 and crosses no midnight. The
  // offset stored with it keeps the later split from applying this device's midnight.
  await saveTimerSession('Maths', at('2024-05-01T23:30'), at('2024-05-02T00:30'), 3600, abroad, db);
  expect(await splitOverrunSessionsOnce(db)).toBe(0);
});

test.each(['noted', 'unknown'])(
  'a day start changed abroad and changed back leaves every day as it was (offset %s)',
  async (offset) => {
    inZone('Asia/Kolkata');
    const db = await testDatabase();
    const days = ['2024-05-01', '2024-05-02', '2024-05-03'];
    for (const day of days)
      await saveTimerSession('Maths', at(`${day}T10:00`), at(`${day}T11:00`), 3600, {}, db);
    // Without an offset, `refileSessions` falls back on the clocks of the device, which are those
    // of New York by then.
    if (offset === 'unknown') await db.run('UPDATE sessions SET utc_offset = NULL');
    inZone('America/New_York');
    const filed = async () =>
      (await db.all<{ date: string }>('SELECT date FROM sessions')).map(({ date }) => date);
    // The new day start must be set before the call, which reads it from the global setting and is
    // given only the old one.
    setDayStartMinutes(240);
    await refileSessions(0, db);
    // 10:00 in Kolkata is 00:30 in New York, before a day start of 04:00. With an unknown offset
    // the dates may therefore differ at this point, and only the way back is checked.
    if (offset === 'noted') expect(await filed()).toEqual(days);
    setDayStartMinutes(0);
    await refileSessions(240, db);
    expect(await filed()).toEqual(days);
  },
);
