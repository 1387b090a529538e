import type { SqlValue } from '@/platform/databaseFile';
import { type Births, joinBirths } from '@/utils/renames';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { type Database, database } from './database';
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
  'subject_births',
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

/** The stamp of what is done to a subject now: later than all that was done to any, even by a clock that is ahead. */
export async function nextSubjectStamp(tx: Database, births: Births): Promise<number> {
  const last = await tx.first<{ at: number | null }>('SELECT MAX(deleted_at) AS at FROM deleted_subjects');
  return Math.max(Date.now(), 1 + Math.max(last?.at ?? 0, ...births.values()));
}

async function withNewborns(tx: Database, before: AppSettings, subjects: readonly string[]): Promise<Births> {
  const added = subjects.filter((name) => name !== DEFAULT_SUBJECT && !before.subjects.includes(name));
  if (added.length === 0) return before.subject_births;
  const now = await nextSubjectStamp(tx, before.subject_births);
  return joinBirths(before.subject_births, new Map(added.map((name) => [name, now])));
}

/** Changes the fields that the patch names; undefined names none. */
export async function updateSettings(patch: Partial<AppSettings>, db: Database = database): Promise<void> {
  const changes = Object.fromEntries(Object.entries(patch).filter(([, value]) => value !== undefined));
  await db.transaction(async (tx) => {
    const before = await getSettings(tx);
    const subject_births = await withNewborns(tx, before, patch.subjects ?? []);
    await writeSettings(SETTING_NAMES, { ...before, subject_births, ...changes }, tx);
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

/** Leaves the sessions with the subjects that they name, for they go on to somebody else. */
export async function keepOnlySessions(db: Database = database): Promise<void> {
  await db.transaction(async (tx) => {
    const { subjects, subject_colors } = await getSettings(tx);
    const rows = await tx.all<{ subject: string }>('SELECT DISTINCT subject FROM sessions');
    const named = new Set(rows.map(({ subject }) => subject).concat(DEFAULT_SUBJECT));
    await tx.script('DELETE FROM deleted_sessions; DELETE FROM deleted_subjects;');
    await writeSettings(RESET_SETTINGS, DEFAULT_SETTINGS, tx);
    // Added now, so that nothing which the other one did to a subject of that name before means these.
    await updateSettings(
      {
        subjects: subjects.filter((name) => named.has(name)),
        subject_colors: new Map([...subject_colors].filter(([name]) => named.has(name))),
      },
      tx,
    );
  });
}
