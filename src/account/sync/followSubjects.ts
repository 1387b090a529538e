import type { Database } from '@/store/database';
import { nameAfter } from '@/utils/renames';
import type { BackupSession, DeletedSubject } from '../backup/records';

// A deleted or renamed subject may be added again, which ends its record. Only the server's list and rows tell.

/** The server lists no subject of which it has a record, so it has dropped these: they were added again. */
export async function reviveSubjects(tx: Database, listed: readonly string[]): Promise<void> {
  await tx.run(
    'DELETE FROM deleted_subjects WHERE cloud_dirty IS NULL AND name IN (SELECT value FROM json_each(?))',
    JSON.stringify(listed),
  );
}

/** Rows without local changes bear the server's subject, after the renames that it has yet to hear of. */
export async function followRenames(tx: Database, sessions: readonly BackupSession[]): Promise<void> {
  if (sessions.length === 0) return;
  const unsent = await tx.all<DeletedSubject>(
    'SELECT * FROM deleted_subjects WHERE cloud_dirty NOT NULL ORDER BY deleted_at',
  );
  await tx.run(
    `UPDATE sessions SET subject = value ->> 1 FROM json_each(?)
      WHERE start_time = value ->> 0 AND cloud_dirty IS NULL AND subject != value ->> 1`,
    JSON.stringify(sessions.map(({ start_time, subject }) => [start_time, nameAfter(unsent, subject)])),
  );
}
