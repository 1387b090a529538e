/*
 * Tests the order in which sessions are read, the totals of days, and the counting and repairing
 * of streaks. Rows are inserted with plain SQL, which allows values that the store's own functions
 * would refuse, such as a duration of 0. The streak tests fix the date, because streaks and
 * repairs are counted from today.
 */
import { afterEach, expect, test, vi } from 'vitest';
import {
  getAllSessions,
  getFirstSessionDate,
  getLongestStreak,
  getSessionsByDate,
  getSessionsInRange,
  getStreak,
  getTotalDurationByDate,
  repairStreak,
} from './queries';
import { getSettings, updateSettings } from './settings';
import { testDatabase } from './testing/testDatabase';

afterEach(() => void vi.useRealTimers());

test('sessions are read in a fixed order', async () => {
  const db = await testDatabase();
  // Sessions 1 and 6 share a start, so the id decides. SQLite sorts NULL lowest, which puts
  // session 3 last within its day in descending order and first in ascending order. The first date
  // skips 1 May, whose only session has no duration.
  await db.run(`INSERT INTO sessions (id, date, duration, start_time) VALUES
    (1, '2024-05-02', 60, 9), (2, '2024-05-02', 60, 14), (3, '2024-05-02', 60, NULL),
    (4, '2024-05-01', 0, 5), (5, '2024-05-03', 90000, 20), (6, '2024-05-02', 60, 9)`);
  const ids = (rows: { id: number }[]) => rows.map(({ id }) => id);
  expect(ids(await getSessionsByDate('2024-05-02', db))).toEqual([2, 6, 1, 3]);
  expect(ids(await getAllSessions(db))).toEqual([5, 2, 6, 1, 3, 4]);
  expect(ids(await getSessionsInRange('2024-05-01', '2024-05-02', db))).toEqual([4, 3, 1, 6, 2]);
  expect(await getTotalDurationByDate('2024-05-02', db)).toBe(240);
  expect(await getTotalDurationByDate('2024-05-09', db)).toBe(0);
  expect(await getFirstSessionDate(db)).toBe('2024-05-02');
});

test('yesterday can be repaired once', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-05-05T12:00') });
  const db = await testDatabase();
  // 3 May counts as studied despite its duration of 0, so 4 May is the only gap.
  await db.run(`INSERT INTO sessions (date, duration) VALUES
    ('2024-05-02', 60), ('2024-05-03', 0), ('2024-05-05', 60)`);
  expect(await getStreak([], db)).toBe(1);
  // The second repair sees the first one's result, finds yesterday repaired and returns null. The
  // first joins 2 to 5 May into a streak of 4.
  expect(await Promise.all([repairStreak([], db), repairStreak([], db)])).toEqual([4, null]);
  expect([await getStreak([], db), await getLongestStreak(db)]).toEqual([4, 4]);
});

test('a repair continues the streak from a day whose run isn’t saved yet', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-05-05T12:00') });
  // 3 May comes only from the open days. With 4 May repaired the streak is 2, although today has
  // no session yet.
  expect(await repairStreak(['2024-05-03'], await testDatabase())).toBe(2);
});

test('a repair keeps all earlier repairs, however old they are', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-12-31T12:00') });
  const db = await testDatabase();
  const missed = ['2024-02-10', '2024-07-01', '2024-12-30'];
  await db.run(
    `WITH RECURSIVE days (date) AS (
      SELECT '2024-01-01' UNION ALL SELECT date(date, '+1 day') FROM days WHERE date < '2024-12-31')
      INSERT INTO sessions (date, duration) SELECT date, 60 FROM days WHERE date NOT IN (?, ?, ?)`,
    ...missed,
  );
  await updateSettings({ streak_repairs: missed.slice(0, 2) }, db);
  // 2024 has 366 days, so the streak spans them all only if both old repairs still count beside
  // the new one.
  expect(await repairStreak([], db)).toBe(366);
  expect((await getSettings(db)).streak_repairs).toEqual(missed);
});
