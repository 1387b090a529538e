import { insertion, type Row, readableRows } from '@/platform/rescue';
import { type Database, replaceDatabase } from './database';
import { getSettings, updateSettings } from './settings';
import { REBUILT } from './unreadableSettings';

/** Copies what can still be read of a table. */
export async function takeOver(table: string, damaged: Database, fresh: Database): Promise<void> {
  const steps = readableRows(table);
  let step = steps.next();
  while (!step.done) {
    const { sql, values } = step.value;
    step = steps.next(await damaged.all<Row>(sql, ...values).catch(() => undefined));
  }
  if (step.value.length > 0) {
    const { sql, values } = insertion(table, step.value);
    await fresh.run(sql, ...values);
  }
}

/** Goes on with a new database in place of the damaged one, and takes over whatever can still be read. */
export const replaceDamagedDatabase = () =>
  replaceDatabase(async (damaged, fresh) => {
    for (const table of ['sessions', 'deleted_sessions', 'deleted_subjects']) {
      await takeOver(table, damaged, fresh);
    }
    // What is left of one that was cut in two, and no longer says how long it lasted.
    await fresh.run(`DELETE FROM sessions WHERE source = '' AND duration = 0`);
    const settings = await getSettings(damaged).catch(() => undefined);
    if (settings) return updateSettings(settings, fresh);
    // Whoever has studied isn't led through the first run again.
    return fresh.script(`UPDATE settings SET onboarding_complete = 1, subjects = (${REBUILT.subjects})
      WHERE EXISTS (SELECT 1 FROM sessions)`);
  });
