import type { Births } from '@/utils/renames';
import type { SubjectTombstone } from '@/utils/rows';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { type Database, database } from './database';
import { getSettings, nextSubjectStamp, updateSettings, writeSettings } from './settings';
import { type AppSettings, DEFAULT_SETTINGS } from './settingsFields';

/** The settings that a reset returns to their defaults. */
const RESET_SETTINGS: readonly (keyof AppSettings)[] = [
  'name',
  'goal_hours',
  'theme',
  'subjects',
  'subject_births',
  'subject_colors',
  'keep_screen_awake',
  'primary_color',
  'has_rated',
  'default_subject_label',
  'study_days',
  'goal_by_day',
  'streak_repairs',
];

/**
 * The copies of the data that devices share: the account's and the drive's. Each is named after the column of
 * `sessions` that says since when the copy has had a session.
 */
export type SharedCopy = 'server_since' | 'drive_since';

type Stamps = Pick<AppSettings, 'changed_at' | 'subject_births'>;

/** For each copy, the stamps (times of change) of the settings that this device last shared with it. */
export type SharedStamps = Readonly<Record<SharedCopy, Stamps | undefined>>;

/**
 * Marks the drive's copy as erased, so that the next drive sync overwrites it instead of merging it. Does
 * nothing if `drive_seen_at` is null, because this device then uses no copy on the drive. `laterBy` is 1 for
 * a new reset, which has to count as later than the last one. It is 0 when this device follows another
 * device's reset, because a killed app follows the same one again.
 */
const eraseDrive = (laterBy: 0 | 1) => `UPDATE settings
  SET drive_erased_at = IFNULL(MAX(drive_seen_at, IFNULL(drive_erased_at, 0) + ${laterBy}), drive_erased_at)`;

/** Deletes every session and deletion record, and resets the settings that describe the user. */
export async function resetAllData(db: Database = database): Promise<void> {
  await db.transaction(async (tx) => {
    for (const table of ['sessions', 'deleted_sessions', 'deleted_subjects', 'unreadable_settings'])
      await tx.run(`DELETE FROM ${table}`);
    await resetSettings(tx);
    await tx.run(eraseDrive(1));
  });
}

/**
 * Whether the drive's copy may still have data that the account's copy had at the time `until`, and would
 * bring it back: the device on which the student reset the data may not use the drive. Returns false if this
 * device has already followed the same reset through the drive, because that deleted such data here.
 */
async function isOnDrive(until: number, { server_since, drive_since }: SharedStamps, tx: Database) {
  const both = 'SELECT 1 FROM sessions WHERE server_since <= ? AND drive_since NOT NULL';
  if (await tx.first(both, until)) return true;
  const [ours, theirs] = [drive_since?.changed_at, server_since?.changed_at];
  return RESET_SETTINGS.some((name) => ours?.has(name) && ours.get(name) === theirs?.get(name));
}

/**
 * Follows a reset on another device: deletes everything here that this copy had at the time `until`, by the
 * copy's own clock. Android's backup restores sessions without the stamps of the shared settings. In that
 * case, the copy counts as having had all settings.
 */
export async function resetSharedData(
  copy: SharedCopy,
  until: number,
  stamps: SharedStamps,
  db: Database = database,
): Promise<void> {
  const shared = stamps[copy];
  await db.transaction(async (tx) => {
    if (copy === 'server_since' && (await isOnDrive(until, stamps, tx))) await tx.run(eraseDrive(0));
    const gone = await tx.run(`DELETE FROM sessions WHERE ${copy} <= ?`, until);
    // This device had shared nothing with the copy before the reset, so its deletions and renames still have
    // to reach the copy.
    if (gone.changes === 0 && !shared) return;
    // Deletions after `until` are kept: the server may not know the run of a deleted session yet, and would
    // bring the session back.
    await tx.run('DELETE FROM deleted_sessions WHERE deleted_at <= ?', until);
    await resetSettings(tx, shared);
    await tx.run('DELETE FROM deleted_subjects');
  });
}

/**
 * Returns the present names of the shared subjects that this log mentions. A subject that was deleted and
 * added again counts as new, not as shared.
 */
function namesOfShared(
  shared: Births,
  births: Births,
  log: readonly SubjectTombstone[],
): ReadonlySet<string> {
  const names = new Set(log.map(({ name }) => name).filter((name) => shared.has(name) || !births.has(name)));
  for (const { name, deleted_at, renamed_to } of log) {
    const isMeant = deleted_at > (shared.get(name) ?? 0);
    if (isMeant && names.delete(name) && renamed_to) names.add(renamed_to);
  }
  return names;
}

/**
 * Resets the settings that describe the user. With `shared`, the stamps of the last shared settings, later
 * changes and new subjects are kept. Subjects of the remaining sessions always stay.
 */
async function resetSettings(tx: Database, shared?: Stamps): Promise<void> {
  const settings = await getSettings(tx);
  const { subjects, subject_births: births, subject_colors: colors, changed_at: stamps } = settings;
  const known = shared ?? settings;
  const rows = await tx.all<{ subject: string }>('SELECT DISTINCT subject FROM sessions');
  const named = new Set(rows.map(({ subject }) => subject));
  const log = await tx.all<SubjectTombstone>('SELECT * FROM deleted_subjects ORDER BY deleted_at');
  const old = namesOfShared(known.subject_births, births, log);
  const isNew = (name: string) =>
    births.has(name) && births.get(name) !== known.subject_births.get(name) && !old.has(name);
  const isKept = (name: string) => named.has(name) || isNew(name);
  // Settings without a stamp are reset too: they weren't changed on this device, but may have come from the
  // account. Onboarding removes the stamps of such settings.
  const gone = RESET_SETTINGS.filter((name) =>
    [undefined, known.changed_at.get(name)].includes(stamps.get(name)),
  );
  await writeSettings(
    {
      ...settings,
      ...Object.fromEntries(gone.map((name) => [name, DEFAULT_SETTINGS[name]])),
      subjects: subjects.filter((name) => name === DEFAULT_SUBJECT || isKept(name)),
      subject_births: new Map([...births].filter(([name]) => isKept(name))),
      subject_colors: new Map([...colors].filter(([name]) => isKept(name))),
      changed_at: new Map([...stamps].filter(([name]) => !gone.some((one) => one === name))),
    },
    tx,
  );
}

/**
 * Keeps the sessions and their subjects for the next owner of the device, and resets what describes the
 * former one.
 */
export async function keepOnlySessions(db: Database = database): Promise<void> {
  await db.transaction(async (tx) => {
    await tx.script(`DELETE FROM deleted_sessions; DELETE FROM deleted_subjects;
      UPDATE sessions SET server_since = NULL, drive_since = NULL`);
    await resetSettings(tx);
    const { subjects, subject_births } = await getSettings(tx);
    // The subjects count as added now, so that the new owner's earlier renames and deletions of subjects with
    // the same names don't apply to them.
    const now = await nextSubjectStamp(tx, subject_births);
    await updateSettings({ subject_births: new Map(subjects.map((name) => [name, now])) }, tx);
  });
}
