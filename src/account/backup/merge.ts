import { normalizeHex } from '@/core/color';
import { logger } from '@/core/logger';
import { type Database, database } from '@/store/database';
import { getSessionCount, getSubjectTombstones } from '@/store/queries';
import {
  type AppSettings,
  DEFAULT_SETTINGS,
  getSettings,
  resetAllData,
  updateSettings,
} from '@/store/settings';
import { refileSessions } from '@/store/timerSessions';
import {
  dayKeyFor,
  dayStartMinutes,
  minutesFromHHMM,
  refiledDay,
  setDayStartMinutes,
  utcOffsetAt,
} from '@/utils/dayKeys';
import { splitAtDayBoundaries } from '@/utils/dayPieces';
import { birthsOf, deadNames, joinBirths, renamesOf } from '@/utils/renames';
import { MAX_SESSION_SECONDS } from '@/utils/rows';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { IncomingSettings } from './backupSettings';
import type { BackupData } from './envelope';
import { mergeDeletedSessions, mergeSessions } from './mergeSessions';
import { mergeDeletedSubjects } from './mergeSubjects';
import type { BackupSession, DeletedSubject } from './records';
import { asLastWord } from './replacing';

export type MergeMode = 'merge' | 'replace';

export interface MergeOptions {
  preferIncomingSettings?: boolean;
  /** The names of those that stay all the same. */
  keptSettings?: readonly string[];
  /** The document is a page from the server: what it brings needs no upload, and its edits may win. */
  cloudPull?: boolean;
}

export interface MergeResult {
  mode: MergeMode;
  sessionsBefore: number;
  sessionsAfter: number;
  sessionsAdded: number;
}

/** Subjects, their colours and streak repairs are joined; each other setting is one side's. */
async function applySettings(
  tx: Database,
  local: AppSettings,
  incoming: IncomingSettings,
  isTheirs: (name: string) => boolean,
  records: readonly DeletedSubject[],
): Promise<void> {
  const births = joinBirths(local.subject_births, birthsOf(incoming));
  const dead = deadNames(records, births);
  const ranked = <Value>(name: string, theirs: Value, ours: Value) =>
    isTheirs(name) ? ([theirs, ours] as const) : ([ours, theirs] as const);
  const names = ranked('subjects', incoming.subjects, local.subjects)
    .flat()
    .filter((name) => !dead.has(name));
  const theirColors = new Map(Object.entries(incoming.subject_colors));
  const [winner, other] = ranked('subject_colors', theirColors, local.subject_colors);
  const accent = normalizeHex(incoming.primary_color)
    ? incoming.primary_color
    : DEFAULT_SETTINGS.primary_color;
  await updateSettings(
    {
      ...Object.fromEntries(
        Object.entries({ ...incoming, primary_color: accent }).filter(([name]) => isTheirs(name)),
      ),
      subjects: [...new Set([DEFAULT_SUBJECT, ...names])],
      subject_births: births,
      // In the winner's order, since settings are compared as text.
      subject_colors: new Map([...winner, ...other, ...winner]),
      streak_repairs: [...new Set([...local.streak_repairs, ...incoming.streak_repairs])].sort(),
    },
    tx,
  );
}

/** Files sessions of another day start by the one in force, and cuts those of more than a day. */
function filed(sessions: readonly BackupSession[], dayStart: number, cloudPull: boolean) {
  const now = dayStartMinutes();
  // The server never heard under which day start an older version filed its sessions.
  const isFiled = dayStart === now && !(cloudPull && now > 0);
  if (isFiled && sessions.every(({ duration }) => duration <= MAX_SESSION_SECONDS)) return sessions;
  return sessions.flatMap((session) => {
    const { start_time: identity, moved_to, end_time, duration, utc_offset } = session;
    const start = moved_to ?? identity;
    if (duration > MAX_SESSION_SECONDS && end_time) {
      return splitAtDayBoundaries(start, end_time, duration).map((piece, index) => ({
        ...session,
        date: piece.date,
        duration: piece.durationSec,
        start_time: index === 0 ? identity : piece.startMs,
        end_time: piece.endMs,
      }));
    }
    const date =
      utc_offset === null && start > 0 && cloudPull && now > 0
        ? dayKeyFor(start)
        : refiledDay(session.date, start, utc_offset ?? utcOffsetAt(start), dayStart, now);
    return { ...session, date };
  });
}

async function mergeInto(tx: Database, given: BackupData, mode: MergeMode, options: MergeOptions) {
  const { preferIncomingSettings = false, keptSettings = [], cloudPull = false } = options;
  const data = mode === 'replace' ? await asLastWord(tx, given) : given;
  if (mode === 'replace') await resetAllData(tx);
  const before = await getSettings(tx);
  const sessionsBefore = await getSessionCount(tx);

  await mergeDeletedSessions(tx, data.deletedSessions, cloudPull);
  await mergeDeletedSubjects(tx, data.deletedSubjects, before.subject_births, cloudPull);
  const records = await getSubjectTombstones(tx);
  const isTheirs = (name: string) =>
    mode === 'replace' || (preferIncomingSettings && !keptSettings.includes(name));
  await applySettings(tx, before, data.settings, isTheirs, records);

  const { day_start_time: dayStart } = await getSettings(tx);
  setDayStartMinutes(minutesFromHHMM(dayStart));
  if (dayStart !== before.day_start_time) {
    await refileSessions(minutesFromHHMM(before.day_start_time), tx);
  }
  // Each session bears its subject's name as the document's writer knew it. The server has followed all that it heard
  // of, and knows some runs by a subject that it has yet to hear of.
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
  await mergeSessions(tx, sessions, cloudPull);

  const sessionsAfter = await getSessionCount(tx);
  return { mode, sessionsBefore, sessionsAfter, sessionsAdded: Math.max(0, sessionsAfter - sessionsBefore) };
}

/** The one way by which data from outside enters the database: all of a document, or nothing of it. */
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
