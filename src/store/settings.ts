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

/**
 * Returns the stamp for a change to a subject made now: later than all earlier changes to any subject, even
 * those by a clock that is ahead.
 */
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

/** Returns the shared settings as they are stored, and their stamps as a plain object. */
const versionOf = (settings: AppSettings) => ({
  ...Object.fromEntries(SHARED_SETTINGS.map((name) => [name, storedSetting(name, settings)])),
  changed_at: Object.fromEntries(settings.changed_at),
});

/**
 * Changes the settings that the patch contains, without undefined ones. They count as changed now, unless the
 * patch has its own `changed_at`.
 */
export async function updateSettings(patch: Partial<AppSettings>, db: Database = database): Promise<void> {
  const changes = Object.fromEntries(Object.entries(patch).filter(([, value]) => value !== undefined));
  await db.transaction(async (tx) => {
    const before = await getSettings(tx);
    const subject_births = await withNewborns(tx, before, patch.subjects ?? []);
    const next = { ...before, subject_births, ...changes };
    if (!patch.changed_at) {
      const stamps = stampsAfter(versionOf(before), versionOf(next), Date.now());
      // The answers in onboarding don't count as changes, so that the settings of a returning student win
      // over them.
      const isFirstRun = next.onboarding_complete && !before.onboarding_complete;
      next.changed_at = new Map(isFirstRun ? [] : Object.entries(stamps));
    }
    await writeSettings(next, tx);
  });
}
