import type { Database } from '@/store/database';
import { getSessionTombstones, getSubjectTombstones } from '@/store/queries';
import { getSettings, nextSubjectStamp } from '@/store/settings';
import { minutesFromHHMM, refiledDay, utcOffsetAt } from '@/utils/dayKeys';
import { birthsOf, joinBirths } from '@/utils/renames';
import { changed, nextStamp } from '@/utils/sessionVersions';
import { stampsAfter } from '@/utils/settingVersions';
import { toBackupSettings } from './backupSettings';
import type { BackupData } from './envelope';
import type { BackupSession } from './records';

/**
 * A document that replaces all data, with what makes it win on every other device too: it deletes what it lacks,
 * and its settings and what it holds otherwise than this device count as changed now.
 */
export async function asLastWord(tx: Database, data: BackupData): Promise<BackupData> {
  const now = Date.now();
  const local = await getSettings(tx);
  const held = await tx.all<BackupSession>('SELECT * FROM sessions WHERE start_time > 0');
  const records = new Map((await getSessionTombstones(tx)).map((record) => [record.start_time, record]));
  const log = await getSubjectTombstones(tx);

  const given = new Map(data.sessions.map((session) => [session.start_time, session]));
  const [from, to] = [local, data.settings].map(({ day_start_time }) => minutesFromHHMM(day_start_time));
  const known = new Map(held.map((row) => [row.start_time, row]));
  const sessions = data.sessions.map((session) => {
    const { start_time, pomodoro, moved_to, end_time, duration, date, source, subject, notes } = session;
    const old = known.get(start_time);
    const record = records.get(start_time);
    if (record) {
      const entered_at = Math.max(now, record.deleted_at + 1);
      return { ...session, entered_at, edited_at: entered_at, timed_at: entered_at, noted_at: entered_at };
    }
    if (!old) return session;
    const utc_offset = session.utc_offset ?? old.utc_offset;
    const start = old.moved_to ?? start_time;
    const day = refiledDay(old.date, start, old.utc_offset ?? utcOffsetAt(start), from!, to!);
    const change = { moved_to, end_time, duration, date, source, utc_offset, subject, notes };
    return { ...(changed({ ...old, date: day }, change, now) ?? { ...old, date }), pomodoro };
  });

  const stamp = await nextSubjectStamp(tx, local.subject_births);
  const { subjects = [] } = data.settings;
  const names = new Set([...subjects, ...data.sessions.map(({ subject }) => subject)]);
  const reborn = new Map(log.filter(({ name }) => names.has(name)).map(({ name }) => [name, stamp]));
  const births = joinBirths(joinBirths(local.subject_births, birthsOf(data.settings)), reborn);
  return {
    sessions,
    settings: {
      ...data.settings,
      subject_births: Object.fromEntries(births),
      changed_at: stampsAfter({ changed_at: toBackupSettings(local).changed_at }, data.settings, now),
    },
    deletedSessions: [
      ...data.deletedSessions,
      ...[...records.values()].filter(({ start_time }) => !given.has(start_time)),
      ...held
        .filter(({ start_time }) => !given.has(start_time))
        .map((row) => ({ start_time: row.start_time, deleted_at: nextStamp(now, row) })),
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
