import type { SqlValue } from '@/platform/databaseFile';
import { type Births, joinBirths } from '@/utils/renames';
import { stampsAfter } from '@/utils/settingVersions';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { type Database, database } from './database';
import {
  type AppSettings,
  DEFAULT_SETTINGS,
  readSettings,
  SETTING_NAMES,
  SHARED_SETTINGS,
  storedSetting,
} from './settingsFields';

export { type AppSettings, DEFAULT_SETTINGS } from './settingsFields';

/** Sets every field. */
export async function writeSettings(settings: AppSettings, db: Database): Promise<void> {
  await db.run(
    `UPDATE settings SET ${SETTING_NAMES.map((name) => `${name} = ?`).join(', ')} WHERE id = 1`,
    ...SETTING_NAMES.map((name) => storedSetting(name, settings)),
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

/** As they are stored, and as plain members. */
const versionOf = (settings: AppSettings) => ({
  ...Object.fromEntries(SHARED_SETTINGS.map((name) => [name, storedSetting(name, settings)])),
  changed_at: Object.fromEntries(settings.changed_at),
});

/** Changes the fields that the patch names; undefined names none. They count as changed now unless it says when. */
export async function updateSettings(patch: Partial<AppSettings>, db: Database = database): Promise<void> {
  const changes = Object.fromEntries(Object.entries(patch).filter(([, value]) => value !== undefined));
  await db.transaction(async (tx) => {
    const before = await getSettings(tx);
    const subject_births = await withNewborns(tx, before, patch.subjects ?? []);
    const next = { ...before, subject_births, ...changes };
    if (!patch.changed_at) {
      const stamps = stampsAfter(versionOf(before), versionOf(next), Date.now());
      // What the first run asked is no change: the settings of a student who returns win over it.
      const isFirstRun = next.onboarding_complete && !before.onboarding_complete;
      next.changed_at = new Map(isFirstRun ? [] : Object.entries(stamps));
    }
    await writeSettings(next, tx);
  });
}
