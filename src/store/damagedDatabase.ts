import { SECOND_MS } from '@/core/time';
import { insertion, type Row, readableRows } from '@/platform/rescue';
import type { SessionRecord } from '@/utils/rows';
import { type Database, replaceDatabase } from './database';
import { getSettings, updateSettings } from './settings';
import { REBUILT } from './unreadableSettings';

/** Adds rows, without those that the table rejects. */
async function insert(table: string, rows: readonly Row[], fresh: Database): Promise<void> {
  if (rows.length === 0) return;
  const { sql, values } = insertion(table, rows);
  await fresh.run(sql, ...values);
}

/** Copies the rows of a table that can still be read. */
export async function takeOver(table: string, damaged: Database, fresh: Database): Promise<void> {
  const steps = readableRows(table);
  let step = steps.next();
  while (!step.done) {
    const { sql, values } = step.value;
    step = steps.next(await damaged.all<Row>(sql, ...values).catch(() => undefined));
  }
  await insert(table, step.value, fresh);
}

/**
 * Restores sessions that only the indexes still have. The indexes contain just the times, so `edited_at` is
 * -1: any other version of such a session counts as later.
 */
async function takeOverTimes(damaged: Database, fresh: Database): Promise<void> {
  const read = (index: string, columns: string) =>
    damaged
      .all<SessionRecord & { id: number }>(`SELECT id, ${columns} FROM sessions INDEXED BY ${index}`)
      .catch(() => []);
  const starts = new Map(
    (await read('session_starts', 'start_time')).map(({ id, start_time }) => [id, start_time]),
  );
  const sessions = (await read('session_days', 'date, duration')).flatMap(({ id, date, duration }) => {
    const start_time = starts.get(id);
    const end_time = Number(start_time) + duration * SECOND_MS;
    return start_time ? { id, date, duration, start_time, end_time, edited_at: -1 } : [];
  });
  await insert('sessions', sessions, fresh);
}

/**
 * Copies `drive_erased_at`. Without it, the drive's copy would bring back erased data, or an old reset would
 * be followed again.
 */
async function takeOverDriveReset(damaged: Database, fresh: Database): Promise<void> {
  const known = await damaged
    .first<{ drive_erased_at: number | null }>('SELECT drive_erased_at FROM settings WHERE id = 1')
    .catch(() => null);
  await fresh.run('UPDATE settings SET drive_erased_at = ?', known?.drive_erased_at ?? null);
}

export async function takeOverAll(damaged: Database, fresh: Database): Promise<void> {
  for (const table of ['sessions', 'deleted_sessions', 'deleted_subjects']) {
    await takeOver(table, damaged, fresh);
  }
  // Removes the remains of sessions that were partly on a damaged page, and lost their duration.
  await fresh.run(`DELETE FROM sessions WHERE source = '' AND duration = 0`);
  await takeOverTimes(damaged, fresh);
  await takeOverDriveReset(damaged, fresh);
  const settings = await getSettings(damaged).catch(() => undefined);
  if (settings) return updateSettings(settings, fresh);
  // A student who has sessions doesn't have to go through onboarding again.
  return fresh.script(`UPDATE settings SET onboarding_complete = 1, subjects = (${REBUILT.subjects})
    WHERE EXISTS (SELECT 1 FROM sessions)`);
}

/** Replaces the damaged database with a new one, and copies everything that can still be read. */
export const replaceDamagedDatabase = () => replaceDatabase(takeOverAll);
