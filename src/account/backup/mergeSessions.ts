import type { Database } from '@/store/database';
import { freeStart } from '@/store/sessionStarts';
import { type BackupSession, type DeletedSession, SESSION_FIELDS } from './records';

// Each statement is a round trip to the database's thread, so all rows go in one, as JSON.

const INCOMING = `(SELECT ${SESSION_FIELDS.map((field, index) => `value ->> ${index} AS ${field}`)}
  FROM json_each(?1)) AS incoming`;
const AMONG = 'start_time IN (SELECT value FROM json_each(?1))';

const rowsOf = (sessions: readonly BackupSession[]) =>
  JSON.stringify(sessions.map((session) => SESSION_FIELDS.map((field) => session[field])));

const startsOf = (rows: readonly { start_time: number }[]) =>
  JSON.stringify(rows.map(({ start_time }) => start_time));

async function startsIn(tx: Database, table: string, starts: string): Promise<Set<number>> {
  const sql = `SELECT json_group_array(start_time) AS list FROM ${table} WHERE ${AMONG}`;
  return new Set(JSON.parse((await tx.first<{ list: string }>(sql, starts))?.list ?? '[]'));
}

/**
 * A session that was entered after the deletion is another one that happens to start at the same minute. It
 * steps aside, as it would have if the record had been here then.
 */
async function spareLaterSessions(tx: Database, starts: string): Promise<void> {
  const later = await tx.all<{ id: number; start_time: number }>(
    `SELECT id, start_time FROM sessions JOIN deleted_sessions USING (start_time)
      WHERE ${AMONG} AND entered_at > deleted_at`,
    starts,
  );
  for (const { id, start_time } of later) {
    await tx.run(
      `UPDATE sessions SET start_time = ?1, end_time = end_time + ?1 - start_time,
        cloud_dirty = IFNULL(cloud_dirty, 0) + 1 WHERE id = ?2`,
      (await freeStart(tx, start_time)) ?? start_time,
      id,
    );
  }
}

export async function mergeDeletedSessions(
  tx: Database,
  records: readonly DeletedSession[],
  cloudPull: boolean,
): Promise<void> {
  if (records.length === 0) return;
  await tx.run(
    `INSERT INTO deleted_sessions (start_time, deleted_at, cloud_dirty)
      SELECT value ->> 0, value ->> 1, ?2 FROM json_each(?1) WHERE true
      ON CONFLICT DO UPDATE SET deleted_at = excluded.deleted_at, cloud_dirty = ?2
      WHERE excluded.deleted_at > deleted_at OR (excluded.deleted_at = deleted_at AND ?2 IS NULL)`,
    JSON.stringify(records.map(({ start_time, deleted_at }) => [start_time, deleted_at || Date.now()])),
    cloudPull ? null : 1,
  );
  const starts = startsOf(records);
  await spareLaterSessions(tx, starts);
  await tx.run(`DELETE FROM sessions WHERE ${AMONG}`, starts);
}

/** Only a strictly newer edit replaces a local session. */
async function followServer(tx: Database, sessions: readonly BackupSession[]): Promise<void> {
  const rows = rowsOf(sessions);
  const update = (set: string, where: string) =>
    tx.run(
      `UPDATE sessions SET ${set} FROM ${INCOMING} WHERE sessions.start_time = incoming.start_time AND ${where}`,
      rows,
    );
  const edited = ['date', 'subject', 'duration', 'end_time', 'source', 'notes', 'edited_at'];
  await update('pomodoro = 1', 'incoming.pomodoro = 1 AND sessions.pomodoro IS NULL');
  await update(
    `${edited.map((field) => `${field} = incoming.${field}`)}, cloud_dirty = NULL`,
    'incoming.edited_at > IFNULL(sessions.edited_at, 0)',
  );
}

/** Adds the sessions that are neither here nor deleted, and returns them. */
export async function mergeSessions(
  tx: Database,
  given: readonly BackupSession[],
  cloudPull: boolean,
): Promise<BackupSession[]> {
  const sessions = given.filter(({ end_time }) => end_time !== null);
  if (sessions.length === 0) return [];
  const starts = startsOf(sessions);
  // The server holds a session or its record, never both: it has dropped this record for a later session.
  if (cloudPull) await tx.run(`DELETE FROM deleted_sessions WHERE ${AMONG} AND cloud_dirty IS NULL`, starts);
  const present = await startsIn(tx, 'sessions', starts);
  const taken = await startsIn(tx, 'deleted_sessions', starts);

  const known: BackupSession[] = [];
  const added: BackupSession[] = [];
  for (const session of sessions) {
    if (taken.has(session.start_time)) continue;
    taken.add(session.start_time);
    (present.has(session.start_time) ? known : added).push(session);
  }
  if (cloudPull && known.length > 0) await followServer(tx, known);
  if (added.length > 0) {
    await tx.run(
      `INSERT INTO sessions (${SESSION_FIELDS}, cloud_dirty) SELECT *, ?2 FROM ${INCOMING}`,
      rowsOf(added),
      cloudPull ? null : 1,
    );
  }
  return added;
}
