/*
 * Checks with a test database that a new day start changes the stored setting, the value in memory
 * and the days of sessions together. The tests save timer sessions while days begin at midnight,
 * switch to 04:00 and read the days back. The value in memory outlives a test, so it returns to 0
 * afterwards.
 */
import { afterEach, expect, test } from 'vitest';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { dayStartMinutes, setDayStartMinutes } from '@/utils/dayKeys';
import { saveDayStart } from './dayStart';
import { getAllSessions } from './queries';
import { getSettings } from './settings';
import { testDatabase } from './testing/testDatabase';
import { saveTimerSession } from './timerSessions';

afterEach(() => setDayStartMinutes(0));

test('a day start is stored with its re-filed sessions, or not at all', async () => {
  const db = await testDatabase();
  const start = new Date(2024, 2, 12, 2).getTime();
  await saveTimerSession('All', start, start + MINUTE_MS, 60, {}, db);
  const state = async () => [
    (await getSettings(db)).day_start_time,
    dayStartMinutes(),
    (await getAllSessions(db))[0]?.date,
  ];

  // The trigger fails the re-filing, which runs after the setting is written and the value in
  // memory is set. So the rollback and the reset in `catch` are both needed to pass.
  await db.script("CREATE TRIGGER refusing BEFORE UPDATE ON sessions BEGIN SELECT RAISE(ABORT, 'no'); END");
  await expect(saveDayStart('04:00', db)).rejects.toThrow();
  expect(await state()).toEqual(['00:00', 0, '2024-03-12']);

  await db.script('DROP TRIGGER refusing');
  expect(await saveDayStart('04:00', db)).toBe(1);
  // 02:00 on the 12th is before 04:00, so it now belongs to the 11th.
  expect(await state()).toEqual(['04:00', 240, '2024-03-11']);
});

test('an afternoon that followed a pause over night keeps its day', async () => {
  const db = await testDatabase();
  const start = new Date(2024, 2, 12, 20).getTime();
  const resumes = [[18 * HOUR_MS, HOUR_MS]] as const;
  await saveTimerSession('All', start, start + 20 * HOUR_MS, 3 * 3600, { resumes }, db);
  await saveDayStart('04:00', db);
  // The parts begin at 20:00 on the 12th and, 18 hours later, at 14:00 on the 13th. Both are after
  // 04:00, so neither moves.
  expect((await getAllSessions(db)).map(({ date }) => date)).toEqual(['2024-03-13', '2024-03-12']);
});
