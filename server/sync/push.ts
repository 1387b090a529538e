import type { BackupSession, DeletedSubject } from '@/account/backup/records';
import type { ReadBy, SyncedSettings } from '@/account/sync/protocol';
import { DAY_MS, MINUTE_MS } from '@/core/time';
import { minutesFromHHMM, refiledDay } from '@/utils/dayKeys';
import { birthsOf, deadNames, joinBirths, renamesOf } from '@/utils/renames';
import { isSameVersion, joined } from '@/utils/sessionVersions';
import { joinedSettings } from '@/utils/settingVersions';
import type { ServerDatabase } from '../database';
import { settingsOf } from './copy';
import type { CopyRecords } from './records';

export const dayStartOf = (settings?: { day_start_time?: unknown }) =>
  minutesFromHHMM(String(settings?.day_start_time ?? ''));

/**
 * Returns the session's day if days start at `to` instead of `from`. It stays the same if the session's time
 * zone isn't known.
 */
const dayOf = ({ date, start_time, moved_to, utc_offset }: BackupSession, from: number, to: number) =>
  utc_offset === null ? date : refiledDay(date, moved_to ?? start_time, utc_offset, from, to);

/** Returns the functions by which a push changes an account's copy. */
export function createPush(db: ServerDatabase, accountId: string, records: CopyRecords) {
  const { changed, lastSeq, nextSeq, subjectLog } = records;

  /**
   * Moves all sessions to the days that they belong to if days start at `to` instead of `from`, like
   * `refiledDay` for a single one. Devices do the same by themselves, so the sessions keep their `seq` and
   * aren't pulled again.
   */
  function refile(from: number, to: number): void {
    if (from === to) return;
    const start = 'ifnull(moved_to, start_time)';
    const day = (dayStart: string) =>
      `floor((${start} + (utc_offset - ${dayStart}) * ${MINUTE_MS}) * 1.0 / ${DAY_MS})`;
    const days = `(${day('?3')} - ${day('?2')})`;
    const count = db.run(
      `UPDATE sessions SET date = date(date, ${days} || ' days')
        WHERE account_id = ?1 AND utc_offset NOT NULL AND ${start} != 0 AND ${days} != 0`,
      ...[accountId, from, to],
    );
    if (count > 0) changed.add('sessions');
  }

  return {
    /**
     * Stores deletions and renames, and renames the sessions. Returns the stories that have to be filed again:
     * if a session began after the rename, only the timer knows whether it belongs to a newer subject with the
     * old name.
     */
    deleteSubjects(given: readonly DeletedSubject[]): number[] {
      const renamed = new Map<string, number>();
      for (const { name, deleted_at, renamed_to } of given) {
        const isNew = db.run(
          'INSERT OR IGNORE INTO deleted_subjects VALUES (?, ?, ?, ?, ?)',
          accountId,
          name,
          deleted_at,
          renamed_to,
          lastSeq() + 1,
        );
        if (isNew) nextSeq('settings');
        if (isNew && renamed_to) renamed.set(name, deleted_at);
      }
      if (renamed.size === 0) return [];
      const names = [...renamed.keys()];
      const renames = renamesOf(subjectLog(), names, birthsOf(settingsOf(db, accountId)?.data));
      // Without MATERIALIZED, SQLite would read the whole list again for each session. A day is subtracted
      // because clocks may be off.
      const list = `WITH list AS MATERIALIZED
        (SELECT value ->> 0 AS old, value ->> 1 AS new, value ->> 2 - ${DAY_MS} AS since FROM json_each(?1))`;
      const news = JSON.stringify([...renamed].map(([name, at]) => [name, renames.get(name) ?? name, at]));
      const stories = db.all<{ story: number }>(
        `${list} SELECT story FROM sessions CROSS JOIN list ON subject = old
          WHERE account_id = ?2 AND story NOT NULL AND start_time > since`,
        news,
        accountId,
      );
      // Sessions that stay under the old name, because another subject has it by now, get a new `seq` too: the
      // sender has renamed them, and has to pull them again.
      const count = db.run(
        `${list} UPDATE sessions SET subject = new, seq = next FROM (
            SELECT start_time AS start, new, ?3 + row_number() OVER () AS next
              FROM sessions JOIN list ON subject = old WHERE account_id = ?2
          ) WHERE account_id = ?2 AND start_time = start`,
        news,
        accountId,
        lastSeq(),
      );
      if (count > 0) nextSeq('sessions', count);
      return stories.map(({ story }) => story);
    },

    saveSettings(sent: SyncedSettings): void {
      const stored = settingsOf(db, accountId);
      const data = joinedSettings(stored?.data ?? sent, sent);
      const births = joinBirths(birthsOf(stored?.data), birthsOf(sent));
      const dead = deadNames(subjectLog(), births);
      // The list that was changed last may lack subjects that another device has added or renamed. So the
      // lists are joined, without the names that were deleted or renamed.
      const subjects = [data, stored?.data, sent].flatMap((version) => version?.subjects ?? []);
      const settings = {
        ...data,
        subjects: [...new Set(subjects)].filter((name) => !dead.has(name)),
        subject_births: births.size > 0 ? Object.fromEntries(births) : undefined,
      };
      const text = JSON.stringify(settings);
      // The sender assumes that the account now has its settings. If a stored value won over the sender's, a
      // new `seq` makes the sender pull it.
      if (text === stored?.text && text === JSON.stringify({ ...settings, ...sent })) return;
      db.run('REPLACE INTO settings VALUES (?, ?, ?)', accountId, text, nextSeq('settings'));
      refile(dayStartOf(stored?.data), dayStartOf(data));
    },

    /**
     * Saves the sessions, and returns those that differ in the copy, or may do so once the timer has filed
     * their runs again.
     */
    saveSessions(sessions: readonly BackupSession[], aheadMs: number, readBy: ReadBy): BackupSession[] {
      const starts = sessions.map(({ start_time }) => start_time);
      const deletions = records.deletionsAt(starts);
      const stored = records.sessionsAt(starts);
      const renames = renamesOf(
        subjectLog(),
        sessions.map(({ subject }) => subject),
        birthsOf(readBy),
      );
      const now = dayStartOf(settingsOf(db, accountId)?.data);
      const written: BackupSession[] = [];
      const unsettled = new Set(sessions);
      for (const session of sessions) {
        const { start_time, entered_at } = session;
        const deletion = deletions.get(start_time);
        // A deletion by the server doesn't count here, because the timer files the run again afterwards.
        if (deletion && !deletion.by_server && deletion.deleted_at >= (entered_at ?? 0)) continue;
        const old = stored.get(start_time);
        const sent = {
          ...session,
          subject: renames.get(session.subject) ?? session.subject,
          date: dayOf(session, dayStartOf(readBy), now),
        };
        const next = old ? joined(old, sent) : sent;
        if (!old || !isSameVersion(old, next)) written.push(next);
        if (!session.story && isSameVersion(session, next)) unsettled.delete(session);
      }
      records.writeSessions(written, aheadMs);
      return [...unsettled];
    },
  };
}

/** Returns the copy's versions and deletions of these sessions, where they differ from the sender's. */
export function correctionsTo(sent: readonly BackupSession[], records: CopyRecords) {
  const starts = sent.map(({ start_time }) => start_time);
  const stored = records.sessionsAt(starts);
  return {
    kept: sent.flatMap((session) => {
      const held = stored.get(session.start_time);
      return held && !isSameVersion(session, held) ? [held] : [];
    }),
    deletedSessions: [...records.deletionsAt(starts).values()].map(
      ({ start_time, deleted_at, by_server }) => ({ start_time, deleted_at, by_server }),
    ),
  };
}
