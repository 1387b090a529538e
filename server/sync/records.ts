import {
  type BackupSession,
  type DeletedSession,
  type DeletedSubject,
  membersOf,
} from '@/account/backup/records';
import { SAME_RUN_MS } from '@/timer/link/protocol';
import { SESSION_FIELDS } from '@/utils/sessionVersions';
import type { ServerDatabase } from '../database';
import { copyOf, listOf } from './copy';

type Deletion = DeletedSession & { by_server: number };
type Kind = 'sessions' | 'settings';

const AMONG = 'account_id = ? AND start_time IN (SELECT value FROM json_each(?))';

const startsOf = (rows: readonly { start_time: number }[]) => rows.map(({ start_time }) => start_time);

/**
 * Returns the length that the timer gave a session. Null for a manual one, and once its times were corrected.
 */
const timedLength = ({ source, duration, timed_at, edited_at }: BackupSession) =>
  source === 'timer' && (timed_at ?? edited_at ?? 0) <= 0 ? duration : null;

/**
 * Reads and writes the records of an account's copy, inside a transaction. Each written record gets the next
 * `seq`, by which devices find what is new to them.
 */
export function openRecords(db: ServerDatabase, accountId: string) {
  let { seq, erased_at } = copyOf(db, accountId);
  const changed = new Set<Kind>();

  /** Takes the next `count` values of `seq` for changes of this kind, and returns the last one. */
  function nextSeq(kind: Kind, count = 1): number {
    changed.add(kind);
    seq += count;
    return seq;
  }

  const readSessions = (where: string, ...values: string[]) =>
    listOf<BackupSession>(db, membersOf(SESSION_FIELDS), `sessions WHERE ${where}`, accountId, ...values);

  const sessionsAt = (starts: readonly number[]) =>
    new Map(readSessions(AMONG, JSON.stringify(starts)).map((row) => [row.start_time, row]));

  const deletionsAt = (starts: readonly number[]) =>
    new Map(
      db
        .all<Deletion>(`SELECT * FROM deleted_sessions WHERE ${AMONG}`, accountId, JSON.stringify(starts))
        .map((record) => [record.start_time, record]),
    );

  return {
    /** When the student last reset all data, or 0. */
    erasedAt: erased_at,
    /** The kinds of records that devices will be told to pull. */
    changed,
    lastSeq: () => seq,
    nextSeq,
    /** Returns the sessions that meet an SQL condition, whose first parameter is the account. */
    readSessions,
    sessionsAt,
    deletionsAt,

    /**
     * Returns the stories of the sessions that start within `SAME_RUN_MS` of these starts: a device that
     * began a run a little later knows its sessions by other starts.
     */
    storiesNear: (starts: readonly number[]) =>
      db.all<{ story: number }>(
        `SELECT DISTINCT story FROM json_each(?) CROSS JOIN sessions
          ON start_time > value - ${SAME_RUN_MS} AND start_time < value + ${SAME_RUN_MS}
          WHERE account_id = ? AND story NOT NULL`,
        JSON.stringify(starts),
        accountId,
      ),

    subjectLog: () =>
      db.all<DeletedSubject & { seq: number }>(
        'SELECT * FROM deleted_subjects WHERE account_id = ? ORDER BY deleted_at, seq',
        accountId,
      ),

    /**
     * Stores sessions, and removes their deletions. `aheadMs` is how far the sender's clock is ahead. It
     * isn't stored for shared runs, because the server's clock dates them.
     */
    writeSessions(rows: readonly BackupSession[], aheadMs = 0): void {
      if (rows.length === 0) return;
      const columns = [...SESSION_FIELDS, 'seq'];
      const starts = JSON.stringify(startsOf(rows));
      db.run(`DELETE FROM deleted_sessions WHERE ${AMONG}`, accountId, starts);
      // A session that comes back from before a reset gets back the `timed` length that it had.
      const erased = db.all<{ start_time: number; timed: number }>(
        `DELETE FROM erased_lengths WHERE ${AMONG} RETURNING start_time, timed`,
        accountId,
        starts,
      );
      const erasedLengths = new Map(erased.map(({ start_time, timed }) => [start_time, timed]));
      db.run(
        `INSERT INTO sessions (account_id, ${columns}, timed, ahead)
          SELECT ?, ${[...columns, 'timed', 'ahead'].map((_, index) => `value ->> ${index}`)} FROM jsonb_each(?) WHERE true
          ON CONFLICT DO UPDATE SET ${columns.map((name) => `${name} = excluded.${name}`)},
            timed = ifnull(excluded.timed, timed)`,
        accountId,
        JSON.stringify(
          rows.map((row) => [
            ...SESSION_FIELDS.map((field) => row[field]),
            nextSeq('sessions'),
            timedLength(row) ?? erasedLengths.get(row.start_time) ?? null,
            row.story ? 0 : aheadMs,
          ]),
        ),
      );
    },

    /**
     * Stores deletions, and deletes the sessions. A session that was entered after its deletion is a new one,
     * and stays.
     */
    deleteSessions(given: readonly DeletedSession[], byServer = 0): void {
      const known = deletionsAt(startsOf(given));
      const held = sessionsAt(startsOf(given));
      const records = given.filter(({ start_time, deleted_at }) => {
        const old = known.get(start_time);
        // A deletion by the student replaces the server's. With the same `deleted_at`, it isn't the
        // student's: devices also send back the server's own deletions.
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
      db.run(`DELETE FROM sessions WHERE ${AMONG}`, accountId, JSON.stringify(startsOf(records)));
    },

    /**
     * Stores the lengths that the timer gave these sessions, even if the student has corrected their times.
     */
    noteTimed(sessions: readonly BackupSession[]): void {
      const sql =
        'UPDATE sessions SET timed = ?1 WHERE account_id = ?2 AND start_time = ?3 AND timed IS NOT ?1';
      for (const { duration, start_time } of sessions) {
        if (db.run(sql, duration, accountId, start_time)) changed.add('sessions');
      }
    },

    /**
     * Call this last, because it stores the `seq` reached. Returns the kinds of records that devices have to
     * pull.
     */
    end() {
      db.run('UPDATE sync_copies SET seq = ? WHERE account_id = ?', seq, accountId);
      return changed;
    },
  };
}

export type CopyRecords = ReturnType<typeof openRecords>;
