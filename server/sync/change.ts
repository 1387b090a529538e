import {
  type BackupSession,
  type DeletedSession,
  type DeletedSubject,
  SESSION_FIELDS,
} from '@/account/backup/records';
import type { PushedSession, SyncPushRequest } from '@/account/sync/protocol';
import { nameAfter, oldestFirst } from '@/utils/renames';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { ServerDatabase } from '../database';
import { copyOf, listOf } from './copy';

type StoredSession = BackupSession & { by_server: number };

const STORED_FIELDS = [...SESSION_FIELDS, 'by_server'] as const;
const AMONG = 'account_id = ? AND start_time IN (SELECT value FROM json_each(?))';

const startsOf = (rows: readonly { start_time: number }[]) =>
  JSON.stringify(rows.map(({ start_time }) => start_time));

const differ = (a: BackupSession, b: BackupSession, fields: readonly (keyof BackupSession)[]) =>
  fields.some((field) => a[field] !== b[field]);

/** What the server holds of a session after it was sent this version. */
function winner(stored: StoredSession | undefined, sent: StoredSession): StoredSession {
  if (!stored) return sent;
  const pomodoro = stored.pomodoro ?? sent.pomodoro;
  const lead = (sent.edited_at ?? 0) - (stored.edited_at ?? 0);
  if (lead < 0 || (lead === 0 && stored.by_server)) return { ...stored, pomodoro };
  if (lead > 0 || !differ(stored, sent, ['duration', 'end_time', 'source', 'notes'])) {
    return { ...sent, pomodoro };
  }
  // Devices follow only a newer edit, so this must count as one: the oldest that it can be.
  return { ...sent, pomodoro, edited_at: Math.max(stored.edited_at ?? 0, sent.start_time) + 1 };
}

/**
 * One change of an account's copy, to be made inside a transaction. It can undo only those deletions that its
 * sender has pulled.
 */
export function beginChange(db: ServerDatabase, accountId: string, pulled?: SyncPushRequest['pulled']) {
  let { seq, epoch } = copyOf(db, accountId);
  const since = pulled ? (pulled.epoch === epoch ? pulled.seq : 0) : Number.MAX_SAFE_INTEGER;
  const changed = new Set<'sessions' | 'settings'>();

  function nextSeq(kind: 'sessions' | 'settings'): number {
    changed.add(kind);
    return ++seq;
  }

  const readSessions = (where: string, value: string) =>
    listOf<StoredSession>(db, STORED_FIELDS, `sessions WHERE ${where}`, accountId, value);

  const subjectRecords = () =>
    db.all<DeletedSubject>(
      'SELECT * FROM deleted_subjects WHERE account_id = ? ORDER BY deleted_at, seq',
      accountId,
    );

  function writeSessions(rows: readonly StoredSession[]): void {
    const columns = [...STORED_FIELDS, 'seq'];
    db.run(
      `REPLACE INTO sessions (account_id, ${columns})
        SELECT ?, ${columns.map((_, index) => `value ->> ${index}`)} FROM jsonb_each(?)`,
      accountId,
      JSON.stringify(rows.map((row) => [...STORED_FIELDS.map((field) => row[field]), nextSeq('sessions')])),
    );
  }

  return {
    deleteSessions(records: readonly DeletedSession[]): void {
      for (const { start_time, deleted_at } of records) {
        const isNew = db.run(
          `INSERT INTO deleted_sessions VALUES (?, ?, ?, ?) ON CONFLICT DO UPDATE
            SET deleted_at = excluded.deleted_at, seq = excluded.seq WHERE excluded.deleted_at > deleted_at`,
          accountId,
          start_time,
          deleted_at,
          seq + 1,
        );
        if (isNew) nextSeq('sessions');
      }
      db.run(`DELETE FROM sessions WHERE ${AMONG}`, accountId, startsOf(records));
    },

    deleteSubjects(records: readonly DeletedSubject[]): void {
      for (const { name, deleted_at, renamed_to } of oldestFirst(records)) {
        if (name === DEFAULT_SUBJECT) continue;
        const isNew = db.run(
          `INSERT INTO deleted_subjects VALUES (?, ?, ?, ?, ?) ON CONFLICT DO UPDATE
            SET deleted_at = excluded.deleted_at, renamed_to = excluded.renamed_to, seq = excluded.seq
            WHERE excluded.deleted_at > deleted_at`,
          accountId,
          name,
          deleted_at,
          renamed_to,
          seq + 1,
        );
        if (isNew) nextSeq('settings');
        if (!isNew || !renamed_to) continue;
        db.run(
          'DELETE FROM deleted_subjects WHERE account_id = ? AND name = ? AND deleted_at < ?',
          accountId,
          renamed_to,
          deleted_at,
        );
        const subject = nameAfter(subjectRecords(), renamed_to);
        writeSessions(
          readSessions('account_id = ? AND subject = ?', name).map((row) => ({ ...row, subject })),
        );
      }
    },

    saveSettings({ data, updatedAt }: NonNullable<SyncPushRequest['settings']>): void {
      const stored = db.first<{ data: string; updated_at: number }>(
        'SELECT * FROM settings WHERE account_id = ?',
        accountId,
      );
      const write = (text: string, at: number) =>
        db.run('REPLACE INTO settings VALUES (?, ?, ?, ?)', accountId, text, at, nextSeq('settings'));
      // The sender takes its settings for agreed: it has to pull the newer ones once more.
      if (stored && updatedAt < stored.updated_at) return void write(stored.data, stored.updated_at);
      db.run(
        `DELETE FROM deleted_subjects WHERE account_id = ? AND seq <= ? AND deleted_at <= ?
          AND name IN (SELECT value FROM json_each(?))`,
        accountId,
        since,
        updatedAt,
        JSON.stringify(data.subjects),
      );
      const gone = new Set(subjectRecords().map(({ name }) => name));
      const text = JSON.stringify({ ...data, subjects: data.subjects.filter((name) => !gone.has(name)) });
      if (text !== stored?.data) write(text, updatedAt);
    },

    /** Returns the stored versions that won over those given. */
    saveSessions(sessions: readonly PushedSession[], { byServer = false } = {}): BackupSession[] {
      const starts = startsOf(sessions);
      if (!byServer)
        db.run(`DELETE FROM deleted_sessions WHERE ${AMONG} AND seq <= ?`, accountId, starts, since);
      const deleted = new Set(
        db
          .all<DeletedSession>(`SELECT start_time FROM deleted_sessions WHERE ${AMONG}`, accountId, starts)
          .map(({ start_time }) => start_time),
      );
      const stored = new Map(readSessions(AMONG, starts).map((row) => [row.start_time, row]));
      const renames = subjectRecords();
      const written: StoredSession[] = [];
      const kept: BackupSession[] = [];
      for (const session of sessions) {
        if (deleted.has(session.start_time)) continue;
        const sent = { ...session, pomodoro: session.pomodoro ?? null, by_server: Number(byServer) };
        const old = stored.get(session.start_time);
        const next = winner(old, { ...sent, subject: nameAfter(renames, sent.subject) });
        if (!old || differ(old, next, SESSION_FIELDS) || next.by_server > old.by_server) written.push(next);
        const { by_server: _, ...row } = next;
        if (differ({ ...sent, pomodoro: row.pomodoro }, row, SESSION_FIELDS)) kept.push(row);
      }
      writeSessions(written);
      return kept;
    },

    /** Returns the kinds of what really changed. */
    end() {
      db.run('UPDATE sync_copies SET seq = ? WHERE account_id = ?', seq, accountId);
      return changed;
    },
  };
}

export type Change = ReturnType<typeof beginChange>;
