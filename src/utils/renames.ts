import type { SubjectTombstone } from './rows';
import { DEFAULT_SUBJECT } from './subjectLabel';

type Deletion = Omit<SubjectTombstone, 'cloud_dirty'>;

export const oldestFirst = <Row extends { deleted_at: number }>(records: readonly Row[]) =>
  [...records].sort((a, b) => a.deleted_at - b.deleted_at);

/** What a subject is called after all of these renames, which come oldest first. */
export const nameAfter = (records: readonly Deletion[], subject: string) =>
  records.reduce((now, { name, renamed_to }) => (name === now && renamed_to) || now, subject);

/** The present name of each subject that was renamed, by its old one. */
export function newNames(records: readonly Deletion[]): ReadonlyMap<string, string> {
  const renames = oldestFirst(
    records.filter(({ name, renamed_to }) => renamed_to && name !== DEFAULT_SUBJECT),
  );
  return new Map(renames.map(({ name }) => [name, nameAfter(renames, name)]));
}
