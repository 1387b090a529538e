import type { Database } from '@/store/database';
import { getSubjectTombstones } from '@/store/queries';
import { DEFAULT_SETTINGS, getSettings, nextSubjectStamp, RESET_SETTINGS } from '@/store/settings';
import { minutesFromHHMM, refiledDay, utcOffsetAt } from '@/utils/dayKeys';
import { birthsOf, joinBirths } from '@/utils/renames';
import { changed, nextStamp } from '@/utils/sessionVersions';
import { stampsAfter } from '@/utils/settingVersions';
import { type IncomingSettings, toBackupSettings } from './backupSettings';
import type { BackupData } from './envelope';
import type { BackupSession, DeletedSession } from './records';

/** The deletions that this device knows of, by the start of the session. */
async function deletionsIn(tx: Database): Promise<ReadonlyMap<number, DeletedSession>> {
  const records = await tx.all<DeletedSession>(
    'SELECT start_time, deleted_at, replaced FROM deleted_sessions',
  );
  return new Map(records.map((record) => [record.start_time, record]));
}

/** A session that comes back after its deletion, on every device. */
function enteredAnew(session: BackupSession, { deleted_at }: DeletedSession, now: number): BackupSession {
  const entered_at = Math.max(now, deleted_at + 1);
  return { ...session, entered_at, edited_at: entered_at, timed_at: entered_at, noted_at: entered_at };
}

/** A backup that replaced all took these away, though the student never deleted them: merged, they come back. */
export async function withReplaced(tx: Database, data: BackupData): Promise<BackupData> {
  const now = Date.now();
  const records = await deletionsIn(tx);
  const sessions = data.sessions.map((session) => {
    const record = records.get(session.start_time);
    return record?.replaced ? enteredAnew(session, record, now) : session;
  });

  const moments = new Set([...records.values()].map(({ replaced }) => replaced));
  const lastDeleted = new Map<string, number>();
  for (const { name, deleted_at } of await getSubjectTombstones(tx))
    lastDeleted.set(name, Math.max(deleted_at, lastDeleted.get(name) ?? 0));
  const stamp = await nextSubjectStamp(tx, (await getSettings(tx)).subject_births);
  const { subjects = [] } = data.settings;
  const reborn = subjects.filter((name) => moments.has(lastDeleted.get(name)));
  const births = joinBirths(birthsOf(data.settings), new Map(reborn.map((name) => [name, stamp])));
  return { ...data, sessions, settings: { ...data.settings, subject_births: Object.fromEntries(births) } };
}

/** A file that lacks a setting which a reset takes back leaves it at its initial value, on every device. */
function wholeSettings(given: IncomingSettings): IncomingSettings {
  const [file, initial] = [given, toBackupSettings(DEFAULT_SETTINGS)] as Readonly<Record<string, unknown>>[];
  return {
    ...given,
    ...Object.fromEntries(RESET_SETTINGS.map((name) => [name, file![name] ?? initial![name]])),
  };
}

/**
 * A document that replaces all data, with what makes it win on every other device too: it deletes what it lacks,
 * and its settings and what it holds otherwise than this device count as changed now.
 */
export async function asLastWord(tx: Database, data: BackupData): Promise<BackupData> {
  const now = Date.now();
  const local = await getSettings(tx);
  const held = await tx.all<BackupSession>('SELECT * FROM sessions WHERE start_time > 0');
  const records = await deletionsIn(tx);
  const log = await getSubjectTombstones(tx);

  const given = new Map(data.sessions.map((session) => [session.start_time, session]));
  const [from, to] = [local, data.settings].map(({ day_start_time }) => minutesFromHHMM(day_start_time));
  const known = new Map(held.map((row) => [row.start_time, row]));
  const sessions = data.sessions.map((session) => {
    const { start_time, pomodoro, moved_to, end_time, duration, date, source, subject, notes } = session;
    const old = known.get(start_time);
    const record = records.get(start_time);
    if (record) return enteredAnew(session, record, now);
    if (!old) return session;
    const utc_offset = session.utc_offset ?? old.utc_offset;
    const start = old.moved_to ?? start_time;
    const day = refiledDay(old.date, start, old.utc_offset ?? utcOffsetAt(start), from!, to!);
    const change = { moved_to, end_time, duration, date, source, utc_offset, subject, notes };
    return { ...(changed({ ...old, date: day }, change, now) ?? { ...old, date }), pomodoro };
  });

  const stamp = await nextSubjectStamp(tx, local.subject_births);
  const settings = wholeSettings(data.settings);
  const { subjects = [] } = settings;
  const names = new Set([...subjects, ...data.sessions.map(({ subject }) => subject)]);
  const reborn = new Map(log.filter(({ name }) => names.has(name)).map(({ name }) => [name, stamp]));
  const births = joinBirths(joinBirths(local.subject_births, birthsOf(data.settings)), reborn);
  return {
    sessions,
    settings: {
      ...settings,
      subject_births: Object.fromEntries(births),
      changed_at: stampsAfter({ changed_at: toBackupSettings(local).changed_at }, settings, now),
    },
    deletedSessions: [
      ...data.deletedSessions,
      ...[...records.values()].filter(({ start_time }) => !given.has(start_time)),
      ...held
        .filter(({ start_time }) => !given.has(start_time))
        .map((row) => ({ start_time: row.start_time, deleted_at: nextStamp(now, row), replaced: stamp })),
    ],
    deletedSubjects: [
      ...data.deletedSubjects,
      ...log,
      // Also a subject that was deleted before, and whose name only sessions bear.
      ...[...names, ...local.subjects]
        .filter((name) => !subjects.includes(name))
        .map((name) => ({ name, deleted_at: stamp, renamed_to: null })),
    ],
  };
}
