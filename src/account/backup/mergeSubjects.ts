/*
 * Stores incoming deletion records of subjects and then brings the local sessions in line with
 * them. The insert decides whether anything follows: if it changes no row, the sessions are left
 * alone. Otherwise the renames are worked out from the stored records, which are read after the
 * insert so that the new ones count too.
 */
import type { Database } from '@/store/database';
import { getSubjectTombstones } from '@/store/queries';
import { type Births, renamesOf } from '@/utils/renames';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { DeletedSubject } from './records';

/**
 * Stores the deletions and renames that are new to this device, and applies the renames to its sessions,
 * unless a newer subject has the old name by now.
 */
export async function mergeDeletedSubjects(
  tx: Database,
  given: readonly DeletedSubject[],
  births: Births,
  cloudPull: boolean,
): Promise<void> {
  const records = given.filter(({ name }) => name !== DEFAULT_SUBJECT);
  if (records.length === 0) return;
  // A conflicting record keeps its values here; a cloud pull only clears its `cloud_dirty`, which
  // still counts as a change. `WHERE true` keeps SQLite from reading `ON CONFLICT` as a join
  // condition.
  const { changes } = await tx.run(
    `INSERT INTO deleted_subjects (name, deleted_at, renamed_to, cloud_dirty)
      SELECT value ->> 'name', value ->> 'deleted_at', value ->> 'renamed_to', ?2 FROM json_each(?1) WHERE true
      ON CONFLICT DO UPDATE SET cloud_dirty = NULL WHERE ?2 IS NULL AND cloud_dirty NOT NULL`,
    JSON.stringify(records.map((record) => ({ ...record, deleted_at: record.deleted_at || Date.now() }))),
    cloudPull ? null : 1,
  );
  if (changes === 0) return;
  const names = records.map(({ name }) => name);
  const renames = renamesOf(await getSubjectTombstones(tx), names, births);
  if (renames.size === 0) return;
  // Sessions are matched by the subject they had before this statement, so the pairs A to B and B
  // to A would swap the two.
  await tx.run(
    `WITH renames AS MATERIALIZED (SELECT value ->> 0 AS old, value ->> 1 AS new FROM json_each(?))
      UPDATE sessions SET subject = new FROM renames WHERE subject = old`,
    JSON.stringify([...renames]),
  );
}
