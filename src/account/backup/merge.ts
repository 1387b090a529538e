import { logger } from '@/core/logger';
import { type Database, database } from '@/store/database';
import { getSessionCount, getSubjectTombstones } from '@/store/queries';
import { resetAllData } from '@/store/resets';
import { getSettings, updateSettings } from '@/store/settings';
import { refileSessions, splitOverrunSessions } from '@/store/timerSessions';
import {
  dayKeyFor,
  dayStartMinutes,
  minutesFromHHMM,
  refiledDay,
  setDayStartMinutes,
  utcOffsetAt,
} from '@/utils/dayKeys';
import { birthsOf, deadNames, joinBirths, renamesOf } from '@/utils/renames';
import { MAX_SESSION_SECONDS } from '@/utils/rows';
import { joinedSettings } from '@/utils/settingVersions';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { type IncomingSettings, toBackupSettings } from './backupSettings';
import type { BackupData } from './envelope';
import { mergeDeletedSessions, mergeSessions } from './mergeSessions';
import { mergeDeletedSubjects } from './mergeSubjects';
import type { BackupSession, DeletedSubject } from './records';

export type MergeMode = 'merge' | 'replace';

export interface MergeOptions {
  /**
   * Which side's settings win. If this is an object, it has the settings on which both sides last agreed, and
   * the later change of each setting wins. Left out for a file that the student imports.
   */
  settings?: 'ours' | 'theirs' | IncomingSettings;
  /** Whether the data comes from the server: it then needs no upload, and wins a tie between two versions. */
  cloudPull?: boolean;
}

export interface MergeResult {
  mode: MergeMode;
  sessionsBefore: number;
  sessionsAfter: number;
  sessionsAdded: number;
}

/** Joins the settings. Undeleted subjects, colours and streak repairs stay when either side has them. */
async function applySettings(
  tx: Database,
  incoming: IncomingSettings,
  winner: NonNullable<MergeOptions['settings']>,
  records: readonly DeletedSubject[],
  mode: MergeMode,
): Promise<void> {
  const local = toBackupSettings(await getSettings(tx));
  // With "theirs", none of our settings may count as changed later.
  const ours = winner === 'theirs' ? { ...local, changed_at: {} } : local;
  const joint =
    winner === 'ours' ? local : joinedSettings(ours, incoming, winner === 'theirs' ? local : winner);
  const births = joinBirths(birthsOf(local), birthsOf(incoming));
  const dead = deadNames(records, births);
  const versions = [joint, local, incoming];
  const names = versions.flatMap(({ subjects = [] }) => subjects).filter((name) => !dead.has(name));
  // `joint` comes first because the order counts: settings are compared as text. It is added again at the
  // end, so that its colours win.
  const colors = [...versions, joint].flatMap(({ subject_colors = {} }) => Object.entries(subject_colors));
  const repairs = versions.flatMap(({ streak_repairs = [] }) => streak_repairs);
  await updateSettings(
    {
      ...joint,
      subjects: [...new Set(joint.subjects.includes(DEFAULT_SUBJECT) ? names : [DEFAULT_SUBJECT, ...names])],
      subject_births: births,
      subject_colors: new Map(colors),
      streak_repairs: [...new Set(repairs)].sort(),
      // The settings of a file that replaces all data count as changed now. Otherwise those on other devices
      // would win.
      changed_at: mode === 'replace' ? undefined : new Map(Object.entries(joint.changed_at)),
    },
    tx,
  );
}

/** Moves sessions that were filed under another day start to their study day under the present one. */
function filed(sessions: readonly BackupSession[], dayStart: number, cloudPull: boolean) {
  const now = dayStartMinutes();
  // When the day start changes, the server leaves sessions without a `utc_offset` on their day, so this
  // device finds their day itself.
  const isOfServer = cloudPull && now > 0;
  if (dayStart === now && !isOfServer) return sessions;
  return sessions.map((session) => {
    const { start_time, moved_to, utc_offset } = session;
    const start = moved_to ?? start_time;
    const date =
      utc_offset === null && start > 0 && isOfServer
        ? dayKeyFor(start)
        : refiledDay(session.date, start, utc_offset ?? utcOffsetAt(start), dayStart, now);
    return { ...session, date };
  });
}

async function mergeInto(tx: Database, data: BackupData, mode: MergeMode, options: MergeOptions) {
  const { settings = mode === 'replace' ? 'theirs' : 'ours', cloudPull = false } = options;
  if (mode === 'replace') await resetAllData(tx);
  const before = await getSettings(tx);
  const sessionsBefore = await getSessionCount(tx);

  await mergeDeletedSessions(tx, data.deletedSessions, cloudPull);
  await mergeDeletedSubjects(tx, data.deletedSubjects, before.subject_births, cloudPull);
  const records = await getSubjectTombstones(tx);
  await applySettings(tx, data.settings, settings, records, mode);

  const { day_start_time: dayStart } = await getSettings(tx);
  setDayStartMinutes(minutesFromHHMM(dayStart));
  if (dayStart !== before.day_start_time) {
    await refileSessions(minutesFromHHMM(before.day_start_time), tx);
  }
  // The data names subjects as its writer knew them, so later renames are applied. The server has already
  // applied those that it knows of: for its data, only renames count that this device has yet to send.
  const news = cloudPull
    ? await tx.all<DeletedSubject>('SELECT * FROM deleted_subjects WHERE cloud_dirty NOT NULL')
    : records;
  const renames = renamesOf(
    news,
    data.sessions.map(({ subject }) => subject),
    birthsOf(data.settings),
  );
  const sessions = filed(data.sessions, minutesFromHHMM(data.settings.day_start_time), cloudPull).map(
    (session) => {
      const subject = renames.get(session.subject);
      return subject ? { ...session, subject } : session;
    },
  );
  const last = await tx.first<{ id: number }>('SELECT IFNULL(MAX(id), 0) AS id FROM sessions');
  const copy = cloudPull ? 'server_since' : options.settings && 'drive_since';
  await mergeSessions(tx, sessions, copy);
  // Only files of very old versions, which have no `changed_at`, contain runs over several study days as one
  // session. Those are split. All other sessions stay as they are, unless they are too long to count.
  const isCut = copy || data.settings.changed_at;
  await splitOverrunSessions({ after: last!.id, longerThan: isCut ? MAX_SESSION_SECONDS : 0 }, tx);

  const sessionsAfter = await getSessionCount(tx);
  return { mode, sessionsBefore, sessionsAfter, sessionsAdded: Math.max(0, sessionsAfter - sessionsBefore) };
}

/**
 * Merges data from a file, the drive or the server: all of it or, after an error, nothing. No other function
 * may bring data from outside into the database.
 */
export async function merge(
  { data }: { data: BackupData },
  mode: MergeMode,
  options: MergeOptions = {},
  db: Database = database,
): Promise<MergeResult> {
  const dayStart = dayStartMinutes();
  try {
    const result = await db.transaction((tx) => mergeInto(tx, data, mode, options));
    logger.debug('[Backup] Merge complete:', result);
    return result;
  } catch (error) {
    setDayStartMinutes(dayStart);
    throw error;
  }
}
