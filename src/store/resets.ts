import type { Births } from '@/utils/renames';
import type { SubjectTombstone } from '@/utils/rows';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { type Database, database } from './database';
import { getSettings, nextSubjectStamp, updateSettings, writeSettings } from './settings';
import { type AppSettings, DEFAULT_SETTINGS } from './settingsFields';

/** What a reset takes back. */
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

/** The copies of the data that devices share, by the column that tells since when each has a session. */
export type SharedCopy = 'server_since' | 'drive_since';

type Stamps = Pick<AppSettings, 'changed_at' | 'subject_births'>;

/** Those of the settings that each copy held when this device last saw it. */
export type SharedStamps = Readonly<Record<SharedCopy, Stamps | undefined>>;

/**
 * Has the next drive sync overwrite the copy, not merge it. Without a copy (`drive_seen_at`), nothing changes. Another reset
 * is always a later one; to follow one again, after a kill, is not.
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
 * Whether the drive's copy may still hold what the account's held until then. The device that was reset may keep up none
 * there, and its file would bring it all back. Where this one has followed the reset over the drive already, nothing is left.
 */
async function isOnDrive(until: number, { server_since, drive_since }: SharedStamps, tx: Database) {
  const both = 'SELECT 1 FROM sessions WHERE server_since <= ? AND drive_since NOT NULL';
  if (await tx.first(both, until)) return true;
  const [ours, theirs] = [drive_since?.changed_at, server_since?.changed_at];
  return RESET_SETTINGS.some((name) => ours?.has(name) && ours.get(name) === theirs?.get(name));
}

/**
 * The student has reset the data on another device: all that this copy held until then, by its own time, goes here, too.
 * Android's backup brings sessions back without the stamps of its settings: then it held all.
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
    // What a device has deleted or renamed before it ever shared anything with the copy is news there.
    if (gone.changes === 0 && !shared) return;
    // What was deleted since stays so: the account may have yet to hear of the run that it was.
    await tx.run('DELETE FROM deleted_sessions WHERE deleted_at <= ?', until);
    await resetSettings(tx, shared);
    await tx.run('DELETE FROM deleted_subjects');
  });
}

/** What the shared subjects of this log are called now. One that was deleted and added again is new. */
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
 * Takes back what describes the user, but for what was changed or added since it was shared with these stamps, and the
 * subjects of what is left.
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
  // One without a stamp wasn't changed here: a first run takes the stamps off what the account has brought.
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

/** Leaves the sessions with the subjects that they name, for they go on to somebody else. */
export async function keepOnlySessions(db: Database = database): Promise<void> {
  await db.transaction(async (tx) => {
    await tx.script(`DELETE FROM deleted_sessions; DELETE FROM deleted_subjects;
      UPDATE sessions SET server_since = NULL, drive_since = NULL`);
    await resetSettings(tx);
    const { subjects, subject_births } = await getSettings(tx);
    // Added now, so that nothing which the other one did to a subject of that name before means these.
    const now = await nextSubjectStamp(tx, subject_births);
    await updateSettings({ subject_births: new Map(subjects.map((name) => [name, now])) }, tx);
  });
}
