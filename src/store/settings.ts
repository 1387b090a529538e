import type { SqlValue } from '@/platform/databaseFile';
import { type Database, database, replaceDatabase } from './database';
import {
  type AppSettings,
  DEFAULT_SETTINGS,
  readSettings,
  SETTING_NAMES,
  storedSetting,
} from './settingsFields';

export { type AppSettings, DEFAULT_SETTINGS } from './settingsFields';

const RESET_SETTINGS = [
  'name',
  'goal_hours',
  'theme',
  'subjects',
  'keep_screen_awake',
  'primary_color',
  'has_rated',
  'subject_colors',
  'default_subject_label',
  'study_days',
  'goal_by_day',
  'streak_repairs',
] as const;

async function writeSettings(names: readonly (keyof AppSettings)[], settings: AppSettings, db: Database) {
  await db.run(
    `UPDATE settings SET ${names.map((name) => `${name} = ?`).join(', ')} WHERE id = 1`,
    ...names.map((name) => storedSetting(name, settings)),
  );
}

export async function getSettings(db: Database = database): Promise<AppSettings> {
  const row = await db.first<Record<string, SqlValue>>(
    `SELECT ${SETTING_NAMES.join(', ')} FROM settings WHERE id = 1`,
  );
  return row ? readSettings(row) : DEFAULT_SETTINGS;
}

/** Changes the fields that the patch names; undefined names none. */
export async function updateSettings(patch: Partial<AppSettings>, db: Database = database): Promise<void> {
  const changes = Object.fromEntries(Object.entries(patch).filter(([, value]) => value !== undefined));
  await db.transaction(async (tx) => {
    await writeSettings(SETTING_NAMES, { ...(await getSettings(tx)), ...changes }, tx);
  });
}

/** Deletes every session and deletion record, and resets the settings that describe the user. */
export async function resetAllData(db: Database = database): Promise<void> {
  await db.transaction(async (tx) => {
    await tx.script(`DELETE FROM sessions; DELETE FROM deleted_sessions; DELETE FROM deleted_subjects;
      DELETE FROM unreadable_settings;`);
    await writeSettings(RESET_SETTINGS, DEFAULT_SETTINGS, tx);
  });
}

/** Goes on with a new database file in place of a damaged one, whose settings stay if they can be read. */
export async function replaceDamagedDatabase(): Promise<void> {
  const settings = await getSettings().catch(() => undefined);
  await replaceDatabase();
  if (settings) await updateSettings(settings);
}
