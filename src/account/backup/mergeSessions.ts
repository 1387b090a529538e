import type { Database } from '@/store/database';
import type { SharedCopy } from '@/store/resets';
import { isSameVersion, joined, SESSION_FIELDS } from '@/utils/sessionVersions';
import { type BackupSession, type DeletedSession, membersOf } from './records';

// Each statement is a round trip to the database's thread, so it gets all rows at once, as JSON.

type Row = BackupSession & { cloud_dirty: number | null; server_since?: number | null };

const COLUMNS = [...SESSION_FIELDS, 'cloud_dirty'] as const;
const INCOMING = `(SELECT ${COLUMNS.map((field, index) => `value ->> ${index} AS ${field}`)}
  FROM json_each(?)) AS incoming`;

const AMONG = 'start_time IN (SELECT value FROM json_each(?))';

const startsOf = (rows: readonly { start_time: number }[]) =>
  JSON.stringify(rows.map(({ start_time }) => start_time));

const rowsOf = (rows: readonly Row[]) => JSON.stringify(rows.map((row) => COLUMNS.map((name) => row[name])));

async function rowsAt<Item extends { start_time: number }>(
  tx: Database,
  table: string,
  columns: readonly (keyof Item & string)[],
  starts: string,
): Promise<Map<number, Item>> {
  const sql = `SELECT json_group_array(${membersOf(columns)}) AS list
    FROM ${table} WHERE ${AMONG}`;
  const rows: Item[] = JSON.parse((await tx.first<{ list: string }>(sql, starts))?.list ?? '[]');
  return new Map(rows.map((row) => [row.start_time, row]));
}

export async function mergeDeletedSessions(
  tx: Database,
  given: readonly DeletedSession[],
  cloudPull: boolean,
): Promise<void> {
  const takenBack = given.filter(({ by_server }) => by_server);
  if (takenBack.length > 0) {
    // Sessions with edits that aren't uploaded yet stay, because the server's timer will file them again,
    // with the edits.
    await tx.run(
      `DELETE FROM sessions WHERE ${AMONG} AND (cloud_dirty IS NULL OR IFNULL(edited_at, timed_at) IS NULL)`,
      startsOf(takenBack),
    );
  }
  const records = given.filter(({ by_server }) => !by_server);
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
  await tx.run(
    `DELETE FROM sessions WHERE ${AMONG} AND IFNULL(entered_at, 0) <=
      (SELECT deleted_at FROM deleted_sessions AS record WHERE record.start_time = sessions.start_time)`,
    starts,
  );
  // The remaining sessions were entered after the deletion. The record's sender lacks them, so they are sent
  // again.
  await tx.run(`UPDATE sessions SET cloud_dirty = IFNULL(cloud_dirty, 0) + 1 WHERE ${AMONG}`, starts);
  await tx.run(
    `DELETE FROM deleted_sessions WHERE ${AMONG} AND start_time IN (SELECT start_time FROM sessions)`,
    starts,
  );
}

/**
 * Returns the session with the day that it has on this device, if both versions have the same times and no
 * `utc_offset`. When the day start changes, only devices move such sessions, not the server, and a device
 * that has travelled since would choose another day. From a file, a version without a `utc_offset` may also
 * be a whole run that was split here, so it changes no times.
 */
function asFiledHere(session: BackupSession, held: BackupSession, isFile: boolean): BackupSession {
  if (session.utc_offset !== null) return session;
  if (held.utc_offset !== null) return isFile ? { ...session, timed_at: 0 } : session;
  return session.end_time === held.end_time ? { ...session, date: held.date } : session;
}

/**
 * Merges sessions into those on this device, except deleted ones. `copy` says whether they come from the
 * account's copy or the drive's. Without it, they come from a file that the student imported, and count as
 * new to both copies: a reset that this device doesn't know of yet won't delete them, and all are uploaded
 * again, because the copies may have lost them to that reset.
 */
export async function mergeSessions(
  tx: Database,
  given: readonly BackupSession[],
  copy: SharedCopy | undefined,
): Promise<void> {
  const cloudPull = copy === 'server_since';
  const sessions = new Map<number, BackupSession>();
  for (const session of given) {
    if (!sessions.has(session.start_time)) sessions.set(session.start_time, session);
  }
  if (sessions.size === 0) return;
  const starts = JSON.stringify([...sessions.keys()]);
  // The server never has both a session and its deletion record: it drops the record when the session is
  // entered again. So synced records of these sessions are out of date.
  if (cloudPull) await tx.run(`DELETE FROM deleted_sessions WHERE ${AMONG} AND cloud_dirty IS NULL`, starts);
  const records = await rowsAt<DeletedSession>(tx, 'deleted_sessions', ['start_time', 'deleted_at'], starts);
  const present = await rowsAt<Row>(tx, 'sessions', [...COLUMNS, 'server_since'], starts);

  const added: Row[] = [];
  const joint: Row[] = [];
  for (const incoming of sessions.values()) {
    const record = records.get(incoming.start_time);
    if (record && (incoming.entered_at ?? 0) <= record.deleted_at) continue;
    const held = present.get(incoming.start_time);
    if (!held) {
      added.push({ ...incoming, cloud_dirty: cloudPull ? null : 1 });
      continue;
    }
    const session = asFiledHere(incoming, held, !copy);
    const theirs = joined(session, held);
    // Two devices may have renamed a subject differently. A rename leaves no stamp on the sessions, so both
    // devices take the subject from the shared copy.
    const next = cloudPull ? theirs : { ...joined(held, session), ...(copy && { subject: theirs.subject }) };
    const isOnServer = cloudPull ? isSameVersion(next, session) : held.cloud_dirty === null;
    if (isSameVersion(next, held) && isOnServer === (held.cloud_dirty === null)) continue;
    joint.push({ ...next, cloud_dirty: cloudPull && isOnServer ? null : (held.cloud_dirty ?? 0) + 1 });
  }
  if (joint.length > 0) {
    await tx.run(
      `UPDATE sessions SET ${COLUMNS.map((name) => `${name} = incoming.${name}`)} FROM ${INCOMING}
        WHERE sessions.start_time = incoming.start_time`,
      rowsOf(joint),
    );
  }
  if (added.length > 0) {
    if (records.size > 0) await tx.run(`DELETE FROM deleted_sessions WHERE ${AMONG}`, startsOf(added));
    await tx.run(
      `INSERT INTO sessions (${[...COLUMNS, ...(copy ? [copy] : [])]}) SELECT *${copy ? ', 0' : ''} FROM ${INCOMING}`,
      rowsOf(added),
    );
  }
  if (!copy) {
    // If the file has a run as a whole, its later days may be separate sessions here. These count as new too.
    const spans = [...sessions.values()].map(({ start_time, end_time, utc_offset }) => [
      start_time,
      utc_offset === null ? (end_time ?? start_time) : start_time,
    ]);
    await tx.run(
      `UPDATE sessions SET server_since = NULL, drive_since = NULL, cloud_dirty = IFNULL(cloud_dirty, 0) + 1
        FROM json_each(?) WHERE start_time BETWEEN value ->> 0 AND value ->> 1`,
      JSON.stringify(spans),
    );
  }
  // Notes that the server has these sessions too. For the drive, nothing is noted: its copy may have been
  // written after a reset that this device doesn't know of yet. So the sessions count as new until they are
  // uploaded there.
  const met = cloudPull ? [...present.values()].filter((row) => row.server_since === null) : [];
  if (met.length > 0) await tx.run(`UPDATE sessions SET server_since = 0 WHERE ${AMONG}`, startsOf(met));
}
