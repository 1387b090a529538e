import type { Database } from '@/store/database';
import { getSubjectTombstones } from '@/store/queries';
import { nameAfter, newNames, oldestFirst } from '@/utils/renames';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { DeletedSubject } from './records';

/** Gives every session the name that its subject has after these renames. */
export async function replayRenames(tx: Database, records: readonly DeletedSubject[]): Promise<void> {
  const pairs = newNames(records);
  if (pairs.size === 0) return;
  await tx.run(
    `WITH renames AS MATERIALIZED (SELECT value ->> 0 AS old, value ->> 1 AS new FROM json_each(?))
      UPDATE sessions SET subject = new FROM renames WHERE subject = old`,
    JSON.stringify([...pairs]),
  );
}

/** A name that a later rename leads to is alive. */
const isUndoneBy = (records: readonly DeletedSubject[], { name, deleted_at }: DeletedSubject) =>
  records.some((other) => other.renamed_to === name && other.deleted_at > deleted_at);

export async function mergeDeletedSubjects(
  tx: Database,
  given: readonly DeletedSubject[],
  cloudPull: boolean,
): Promise<void> {
  if (given.length === 0) return;
  const local = await getSubjectTombstones(tx);
  const knownAt = new Map(local.map(({ name, deleted_at }) => [name, deleted_at]));
  const news = oldestFirst(
    given.map((record) => ({ ...record, deleted_at: record.deleted_at || Date.now() })),
  )
    .filter((record) => record.name !== DEFAULT_SUBJECT && !isUndoneBy(local, record))
    .filter(({ name, deleted_at }) => deleted_at > (knownAt.get(name) ?? 0));
  if (news.length === 0) return;

  await replayRenames(tx, news);
  const isOverruled = (record: DeletedSubject) =>
    isUndoneBy(news, record) || news.some(({ name }) => name === record.name);
  // The server may never apply such a rename: the sessions that it moved here must go up instead.
  const moved = local.flatMap((record) =>
    record.renamed_to && isOverruled(record)
      ? nameAfter([...oldestFirst(local), ...news], record.renamed_to)
      : [],
  );
  await tx.run(
    `UPDATE sessions SET cloud_dirty = IFNULL(cloud_dirty, 0) + 1
      WHERE subject IN (SELECT value FROM json_each(?))`,
    JSON.stringify(moved),
  );
  await tx.run(
    `REPLACE INTO deleted_subjects (name, deleted_at, renamed_to, cloud_dirty)
      SELECT value ->> 'name', value ->> 'deleted_at', value ->> 'renamed_to', ?2 FROM json_each(?1)`,
    JSON.stringify(news),
    cloudPull ? null : 1,
  );
  await tx.run(
    `DELETE FROM deleted_subjects WHERE name IN (SELECT undone.name FROM deleted_subjects AS undone
      JOIN deleted_subjects AS later ON later.renamed_to = undone.name AND later.deleted_at > undone.deleted_at)`,
  );
}
