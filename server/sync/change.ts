import {
  type BackupSession,
  type DeletedSession,
  type DeletedSubject,
  membersOf,
  SESSION_FIELDS,
} from '@/account/backup/records';
import type { SyncedSettings, SyncPushRequest } from '@/account/sync/protocol';
import { DAY_MS } from '@/core/time';
import { minutesFromHHMM, refiledDay } from '@/utils/dayKeys';
import { birthsOf, deadNames, joinBirths, nameAfter, renamesOf } from '@/utils/renames';
import { isStudentsStamp } from '@/utils/rows';
import { isSameVersion, joined } from '@/utils/sessionVersions';
import { joinedSettings, stampsAfter } from '@/utils/settingVersions';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { ServerDatabase } from '../database';
import { copyOf, listOf, settingsOf } from './copy';

/** A session of a shared run, as the timer knows it. */
export type TimerSession = Pick<
  BackupSession,
  'date' | 'subject' | 'duration' | 'start_time' | 'end_time' | 'utc_offset'
> &
  Partial<Pick<BackupSession, 'pomodoro' | 'moved_to'>> & {
    /** When the subject's name came onto the list of the device that chose it. */
    subjectSince?: number;
  };

type Deletion = DeletedSession & { by_server: number };

const AMONG = 'account_id = ? AND start_time IN (SELECT value FROM json_each(?))';

const listed = (values: readonly (number | string)[]) => JSON.stringify(values);
const startsOf = (rows: readonly { start_time: number }[]) =>
  listed(rows.map(({ start_time }) => start_time));

/** From the timer: without any stamp, so that whatever the student did wins over it. */
const byTimer = ({ subjectSince: _, ...session }: TimerSession, run: number): BackupSession => ({
  pomodoro: null,
  moved_to: null,
  ...session,
  source: 'timer',
  notes: null,
  edited_at: null,
  entered_at: null,
  timed_at: null,
  noted_at: null,
  run,
});

const dayStartOf = (settings?: { day_start_time?: unknown }) =>
  minutesFromHHMM(String(settings?.day_start_time ?? ''));

/** The day of a session under another day start, where it is known by which clock it was studied. */
const dayOf = ({ date, start_time, moved_to, utc_offset }: BackupSession, from: number, to: number) =>
  utc_offset === null ? date : refiledDay(date, moved_to ?? start_time, utc_offset, from, to);

/** Older versions stamped the server's own corrections, too. */
const isEdited = ({ start_time, edited_at, timed_at }: BackupSession) =>
  !!timed_at || isStudentsStamp(start_time, edited_at);

/** The length that the timer gave a session; unknown once the student has corrected its times. */
const timedLength = ({ source, duration, start_time, timed_at, edited_at }: BackupSession) =>
  source === 'timer' && !isStudentsStamp(start_time, timed_at ?? edited_at) ? duration : null;

type Rule = (session: BackupSession, old: BackupSession) => boolean;

/**
 * Which of these edited sessions each new one follows: that of the same start, or else of the same day, or any that is
 * left. Corrected times replace no session that is stored beside them.
 */
function partnersOf(
  sessions: readonly BackupSession[],
  old: readonly BackupSession[],
  isSame: Rule,
  isStored: (start: number) => boolean,
) {
  const partners = new Map<BackupSession, BackupSession>();
  const left = new Set(old);
  const mayFollow: Rule = (session, one) => !one.timed_at || !isStored(session.start_time);
  const isSameDay: Rule = (session, one) => session.date === one.date && mayFollow(session, one);
  for (const rule of [isSame, isSameDay, mayFollow]) {
    for (const session of sessions) {
      const partner = partners.has(session) ? undefined : [...left].find((one) => rule(session, one));
      if (!partner) continue;
      partners.set(session, partner);
      left.delete(partner);
    }
  }
  return { partners, left };
}

/**
 * One change of an account's copy, to be made inside a transaction. `pulled` is how much of the copy its sender has
 * heard of.
 */
export function beginChange(db: ServerDatabase, accountId: string, pulled?: SyncPushRequest['pulled']) {
  let { seq, epoch, erased_at } = copyOf(db, accountId);
  const since = pulled ? (pulled.epoch === epoch ? pulled.seq : 0) : Number.MAX_SAFE_INTEGER;
  const changed = new Set<'sessions' | 'settings'>();

  function nextSeq(kind: 'sessions' | 'settings'): number {
    changed.add(kind);
    return ++seq;
  }

  const readSessions = (where: string, ...values: string[]) =>
    listOf<BackupSession>(db, membersOf(SESSION_FIELDS), `sessions WHERE ${where}`, accountId, ...values);

  const subjectRecords = () =>
    db.all<DeletedSubject & { seq: number }>(
      'SELECT * FROM deleted_subjects WHERE account_id = ? ORDER BY deleted_at, seq',
      accountId,
    );

  const births = () => birthsOf(settingsOf(db, accountId)?.data);

  function writeSessions(rows: readonly BackupSession[]): void {
    if (rows.length === 0) return;
    db.run(`DELETE FROM deleted_sessions WHERE ${AMONG}`, accountId, startsOf(rows));
    const columns = [...SESSION_FIELDS, 'seq'];
    db.run(
      `INSERT INTO sessions (account_id, ${columns}, timed)
        SELECT ?, ${[...columns, 'timed'].map((_, index) => `value ->> ${index}`)} FROM jsonb_each(?) WHERE true
        ON CONFLICT DO UPDATE SET ${columns.map((name) => `${name} = excluded.${name}`)},
          timed = ifnull(excluded.timed, timed)`,
      accountId,
      JSON.stringify(
        rows.map((row) => [
          ...SESSION_FIELDS.map((field) => row[field]),
          nextSeq('sessions'),
          timedLength(row),
        ]),
      ),
    );
  }

  const deletionsAt = (starts: string) =>
    new Map(
      db
        .all<Deletion>(`SELECT * FROM deleted_sessions WHERE ${AMONG}`, accountId, starts)
        .map((record) => [record.start_time, record]),
    );

  /** A session that was entered after the deletion is another one, and stays. */
  function deleteSessions(given: readonly DeletedSession[], byServer = 0): void {
    const starts = startsOf(given);
    const known = deletionsAt(starts);
    const held = new Map(readSessions(AMONG, starts).map((row) => [row.start_time, row]));
    const records = given.filter(({ start_time, deleted_at }) => {
      const old = known.get(start_time);
      // Devices send back the server's own records, too.
      const isStudents = old && old.by_server > byServer && deleted_at !== old.deleted_at;
      const isNew = !old || deleted_at > old.deleted_at || isStudents;
      return isNew && (held.get(start_time)?.entered_at ?? 0) <= deleted_at;
    });
    db.run(
      `REPLACE INTO deleted_sessions (account_id, start_time, deleted_at, by_server, seq)
        SELECT ?, value ->> 0, value ->> 1, ?, value ->> 2 FROM jsonb_each(?)`,
      accountId,
      byServer,
      JSON.stringify(
        records.map(({ start_time, deleted_at }) => [start_time, deleted_at, nextSeq('sessions')]),
      ),
    );
    db.run(`DELETE FROM sessions WHERE ${AMONG}`, accountId, startsOf(records));
  }

  /** An older version that lists a name although it has heard of its deletion has added it again. */
  function reborn({ subjects }: SyncedSettings, updatedAt: number): Pick<SyncedSettings, 'subject_births'> {
    const heard = subjectRecords().filter(
      (record) => record.seq <= since && record.deleted_at <= updatedAt && subjects.includes(record.name),
    );
    return {
      subject_births: Object.fromEntries(heard.map(({ name, deleted_at }) => [name, deleted_at + 1])),
    };
  }

  /** Devices file their own by themselves, so they need not hear of it. */
  function refile(from: number, to: number): void {
    if (from === to) return;
    const moved = readSessions('account_id = ?')
      .map((row) => ({ start: row.start_time, date: row.date, day: dayOf(row, from, to) }))
      .filter(({ date, day }) => date !== day);
    db.run(
      // Read first, or each session would be held against each of the list.
      `WITH moved AS MATERIALIZED (SELECT value ->> 'start' AS start, value ->> 'day' AS day FROM json_each(?))
        UPDATE sessions SET date = day FROM moved WHERE account_id = ? AND start_time = start`,
      JSON.stringify(moved),
      accountId,
    );
    if (moved.length > 0) changed.add('sessions');
  }

  /** The start under which a run's session is filed: beside one of another making at that very instant. */
  function freeStart(start: number, names: readonly number[]): number {
    const [taken] = readSessions(AMONG, listed([start]));
    const isOwn = taken?.source === 'timer' && names.includes(taken.run ?? start);
    return taken && !isOwn ? freeStart(start + 1, names) : start;
  }

  return {
    deleteSessions,

    /** Returns the runs that may be of a newer subject under a renamed one's name: only the timer knows. */
    deleteSubjects(records: readonly DeletedSubject[]): number[] {
      const renamed = new Map<string, number>();
      for (const { name, deleted_at, renamed_to } of records) {
        if (name === DEFAULT_SUBJECT) continue;
        const isNew = db.run(
          'INSERT OR IGNORE INTO deleted_subjects VALUES (?, ?, ?, ?, ?)',
          accountId,
          name,
          deleted_at,
          renamed_to,
          seq + 1,
        );
        if (isNew) nextSeq('settings');
        if (isNew && renamed_to) renamed.set(name, deleted_at);
      }
      if (renamed.size === 0) return [];
      const names = [...renamed.keys()];
      const renames = renamesOf(subjectRecords(), names, births());
      // Read first, or each session would be held against each of the list. A day's leeway, for clocks that are off.
      const list = `WITH list AS MATERIALIZED
        (SELECT value ->> 0 AS old, value ->> 1 AS new, value ->> 2 - ${DAY_MS} AS since FROM json_each(?1))`;
      const given = JSON.stringify([...renamed].map(([name, at]) => [name, renames.get(name) ?? name, at]));
      const runs = db.all<{ run: number }>(
        `${list} SELECT run FROM sessions JOIN list ON subject = old
          WHERE account_id = ?2 AND run NOT NULL AND start_time > since`,
        given,
        accountId,
      );
      // Also where the name is another subject's by now: the sender has renamed its sessions, and hears of it.
      const count = db.run(
        `${list} UPDATE sessions SET subject = new, seq = next FROM (
            SELECT start_time AS start, new, ?3 + row_number() OVER () AS next
              FROM sessions JOIN list ON subject = old WHERE account_id = ?2
          ) WHERE account_id = ?2 AND start_time = start`,
        given,
        accountId,
        seq,
      );
      if (count > 0) changed.add('sessions');
      seq += count;
      return runs.map(({ run }) => run);
    },

    saveSettings({ data: sent, updatedAt: sentAt }: NonNullable<SyncPushRequest['settings']>): void {
      const stored = settingsOf(db, accountId);
      const held = stored?.data ?? sent;
      // Whoever has seen the stored ones changes them by any clock.
      const isSeen = pulled !== undefined && stored !== undefined && stored.seq <= since;
      const updatedAt = Math.max(sentAt, stored?.updatedAt ?? 0);
      // Older versions don't tell what they changed, or when.
      const isLate = !sent.changed_at && !isSeen && sentAt < updatedAt;
      const given = { ...sent, changed_at: sent.changed_at ?? stampsAfter(held, sent, sentAt) };
      const data = joinedSettings(held, isLate ? {} : given, isSeen ? held : undefined);
      const records = subjectRecords();
      const births = joinBirths(
        birthsOf(stored?.data),
        birthsOf(sent.subject_births ? sent : reborn(sent, sentAt)),
      );
      const dead = deadNames(records, births);
      const settings = {
        ...data,
        subjects: data.subjects.filter((name) => !dead.has(name)),
        subject_births: births.size > 0 ? Object.fromEntries(births) : undefined,
      };
      const text = JSON.stringify(settings);
      // The sender takes its settings for agreed: where others won, it has to pull once more.
      if (text === stored?.text && text === JSON.stringify({ ...settings, ...sent })) return;
      db.run('REPLACE INTO settings VALUES (?, ?, ?, ?)', accountId, text, updatedAt, nextSeq('settings'));
      refile(dayStartOf(stored?.data), dayStartOf(data));
    },

    /**
     * Returns the runs that these belong to. Older versions don't name a run, and begin its later sessions exactly
     * with the day: these get its name.
     */
    nameRuns(sessions: readonly BackupSession[]): number[] {
      const unnamed = sessions.filter(({ run, source }) => !run && source === 'timer');
      const found = db.all<{ start: number; run: number }>(
        `SELECT value ->> 0 AS start, run FROM json_each(?) JOIN sessions ON account_id = ?
          AND start_time > value ->> 0 AND start_time < value ->> 0 + 1000 AND end_time = value ->> 1
          WHERE run NOT NULL`,
        JSON.stringify(unnamed.map(({ start_time, end_time }) => [start_time, end_time])),
        accountId,
      );
      const runs = new Map(found.map(({ start, run }) => [start, run]));
      for (const session of unnamed) session.run = runs.get(session.start_time) ?? null;
      return sessions.flatMap(({ run }) => run ?? []);
    },

    /** Returns the versions that the sender lacks. */
    saveSessions(sessions: readonly BackupSession[], readBy?: SyncPushRequest['readBy']): BackupSession[] {
      const starts = startsOf(sessions);
      const deletions = deletionsAt(starts);
      const stored = new Map(readSessions(AMONG, starts).map((row) => [row.start_time, row]));
      // Older versions tell only what they have heard of.
      const renames = renamesOf(
        subjectRecords().filter((record) => readBy || record.seq > since),
        sessions.map(({ subject }) => subject),
        birthsOf(readBy),
      );
      const now = dayStartOf(settingsOf(db, accountId)?.data);
      const dayStart = readBy ? dayStartOf(readBy) : now;
      const written: BackupSession[] = [];
      const kept: BackupSession[] = [];
      for (const session of sessions) {
        const { start_time, entered_at } = session;
        const deletion = deletions.get(start_time);
        // What the timer took back it files anew when it hears of this run.
        if (deletion && !deletion.by_server && deletion.deleted_at >= (entered_at ?? 0)) continue;
        const old = stored.get(start_time);
        const sent = {
          ...session,
          subject: renames.get(session.subject) ?? session.subject,
          date: dayOf(session, dayStart, now),
        };
        const next = old ? joined(old, sent) : sent;
        if (!old || !isSameVersion(old, next)) written.push(next);
        if (!isSameVersion(session, next)) kept.push(next);
      }
      writeSessions(written);
      return kept;
    },

    /** See `SyncService`. */
    fileRun(
      names: readonly number[],
      given: readonly TimerSession[],
      openSince = Number.POSITIVE_INFINITY,
    ): void {
      const records = subjectRecords();
      // However late a device tells of its run, what the student erased stays so.
      const isErased = ({ end_time }: Pick<BackupSession, 'end_time'>) => (end_time ?? 0) <= erased_at;
      const isFirst = (start: number) => names.includes(start);
      const run = names[0] ?? 0;
      const sessions = given
        .filter((session) => !isErased(session))
        .map((session) => {
          const subject = nameAfter(records, session.subject, session.subjectSince);
          return byTimer({ ...session, subject, start_time: freeStart(session.start_time, names) }, run);
        });
      const starts = [...names, ...sessions.map(({ start_time }) => start_time)];
      const own = new Set(sessions.map(({ start_time }) => start_time));
      // Each start that devices share a run by is a name, but so is that of a later run or block.
      const isSame = (start: number, old: number) =>
        start === old || (isFirst(start) && isFirst(old) && !own.has(old));
      const deletions = deletionsAt(listed(starts));
      const deleted = [...deletions.values()].filter(({ by_server }) => !by_server);
      const due = sessions.filter(
        ({ start_time }) => !deleted.some((record) => isSame(start_time, record.start_time)),
      );
      const held = readSessions(
        `account_id = ?1 AND source = 'timer' AND start_time IN (
          SELECT start_time FROM sessions WHERE account_id = ?1 AND run IN (SELECT value FROM json_each(?2))
          UNION ALL SELECT value FROM json_each(?3))`,
        listed(names),
        listed(starts),
      ).filter((row) => !isErased(row) && (row.start_time < openSince || !isEdited(row)));

      // Each session takes what the student did to the one that it follows.
      const stored = new Map(held.map((row) => [row.start_time, row]));
      const { partners, left } = partnersOf(
        due,
        held.filter(isEdited),
        (session, old) => isSame(session.start_time, old.start_time),
        (start) => stored.has(start),
      );
      const filed = due.map((given) => {
        const { start_time } = given;
        const old = stored.get(start_time);
        // Devices may still hold the record of a session that was taken back, and send it once more.
        const takenBackAt = deletions.get(start_time)?.deleted_at;
        const session = { ...given, entered_at: takenBackAt ? takenBackAt + 1 : (old?.entered_at ?? null) };
        const partner = partners.get(given);
        if (!partner)
          return { ...session, edited_at: old?.edited_at ?? null, timed_at: old?.timed_at ?? null };
        const moved_to = partner.moved_to ?? (partner.start_time === start_time ? null : partner.start_time);
        return { ...joined(session, { ...partner, moved_to }), start_time, run };
      });

      const kept = new Set(filed.map(({ start_time }) => start_time));
      // Times that the student corrected stand without the run's.
      for (const row of left) if (row.timed_at) kept.add(row.start_time);
      const gone = held.filter(({ start_time }) => !kept.has(start_time));
      if (gone.length > 0) {
        deleteSessions(
          // As early as can be, for a deletion by the student holds, however late it comes.
          gone.map(({ start_time, entered_at }) => ({ start_time, deleted_at: entered_at ?? start_time })),
          1,
        );
      }
      const written = filed.filter((row) => {
        const old = stored.get(row.start_time);
        return !old || !isSameVersion(old, row);
      });
      writeSessions(written);
      // Also where the student's correction came first.
      const setTimed =
        'UPDATE sessions SET timed = ?1 WHERE account_id = ?2 AND start_time = ?3 AND timed IS NOT ?1';
      for (const { duration, start_time } of due) {
        if (db.run(setTimed, duration, accountId, start_time)) changed.add('sessions');
      }
    },

    /** Returns the kinds of what really changed. */
    end() {
      db.run('UPDATE sync_copies SET seq = ? WHERE account_id = ?', seq, accountId);
      return changed;
    },
  };
}

export type Change = ReturnType<typeof beginChange>;
