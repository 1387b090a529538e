import { dayStartMinutes, minutesFromHHMM, setDayStartMinutes } from '@/utils/dayKeys';
import { type Database, database } from './database';
import { updateSettings } from './settings';
import { refileSessions } from './timerSessions';

/**
 * Stores a new day start and moves the sessions to their new study days: both or neither. Returns how many
 * moved.
 */
export async function saveDayStart(time: string, db: Database = database): Promise<number> {
  const before = dayStartMinutes();
  try {
    return await db.transaction(async (tx) => {
      await updateSettings({ day_start_time: time }, tx);
      setDayStartMinutes(minutesFromHHMM(time));
      return refileSessions(before, tx);
    });
  } catch (error) {
    setDayStartMinutes(before);
    throw error;
  }
}
