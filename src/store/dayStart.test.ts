import { afterEach, expect, test } from 'vitest';
import { MINUTE_MS } from '@/core/time';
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

  await db.script("CREATE TRIGGER refusing BEFORE UPDATE ON sessions BEGIN SELECT RAISE(ABORT, 'no'); END");
  await expect(saveDayStart('04:00', db)).rejects.toThrow();
  expect(await state()).toEqual(['00:00', 0, '2024-03-12']);

  await db.script('DROP TRIGGER refusing');
  expect(await saveDayStart('04:00', db)).toBe(1);
  expect(await state()).toEqual(['04:00', 240, '2024-03-11']);
});
