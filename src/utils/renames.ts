import type { SubjectTombstone } from './rows';
import { DEFAULT_SUBJECT } from './subjectLabel';

type Deletion = Omit<SubjectTombstone, 'cloud_dirty'>;

/** When each name was added to the list of subjects. A name without an entry has always been there. */
export type Births = ReadonlyMap<string, number>;

/** Reads the births from settings in the form in which devices exchange them. */
export const birthsOf = (settings?: { subject_births?: Readonly<Record<string, number>> }): Births =>
  new Map(Object.entries(settings?.subject_births ?? {}));

const oldestFirst = <Row extends { deleted_at: number }>(records: readonly Row[]) =>
  [...records].sort((a, b) => a.deleted_at - b.deleted_at);

/**
 * Returns the present name of the subject that was called `subject` at the instant `since`. The records have
 * to be sorted, oldest first.
 */
export const nameAfter = (records: readonly Deletion[], subject: string, since = 0) =>
  records.reduce(
    (now, { name, deleted_at, renamed_to }) =>
      (name === now && name !== DEFAULT_SUBJECT && deleted_at > since && renamed_to) || now,
    subject,
  );

/**
 * Maps these names to the present names of their subjects, where they differ. The births show which subject
 * is meant: when Maths was renamed to Algebra on Monday and another Maths was added on Tuesday, only the
 * older one is called Algebra now.
 */
export function renamesOf(
  records: readonly Deletion[],
  names: Iterable<string>,
  births: Births,
): ReadonlyMap<string, string> {
  const bornAt = (name: string) => births.get(name) ?? 0;
  // Goes through the records only once, from the latest back, because an account may have thousands of them,
  // and as many names.
  const earlier = oldestFirst(records);
  const now = new Map<string, string>();
  const renames = new Map<string, string>();
  for (const name of [...new Set(names)].sort((a, b) => bornAt(b) - bornAt(a))) {
    while (earlier.length > 0 && earlier.at(-1)!.deleted_at > bornAt(name)) {
      const { name: old, renamed_to } = earlier.pop()!;
      if (renamed_to && old !== DEFAULT_SUBJECT) now.set(old, now.get(renamed_to) ?? renamed_to);
    }
    const next = now.get(name) ?? name;
    if (next !== name) renames.set(name, next);
  }
  return renames;
}

/** Maps each name that was renamed or deleted to the present name of the last subject that had it. */
export function newNames(records: readonly Deletion[]): ReadonlyMap<string, string> {
  const sorted = oldestFirst(records);
  return new Map(
    sorted.map(({ name, deleted_at, renamed_to }) => [
      name,
      renamed_to ? nameAfter(sorted, name, deleted_at - 1) : name,
    ]),
  );
}

/** Keeps the later birth of each name. Sorted by name, because settings are compared as text. */
export function joinBirths(a: Births, b: Births): Births {
  const names = [...new Set([...a.keys(), ...b.keys()])].sort();
  return new Map(names.map((name) => [name, Math.max(a.get(name) ?? 0, b.get(name) ?? 0)]));
}

/**
 * Returns the names that were deleted or renamed, and neither added again nor given to another subject since.
 */
export function deadNames(records: readonly Deletion[], births: Births): ReadonlySet<string> {
  const dead = new Set<string>();
  for (const { name, deleted_at, renamed_to } of oldestFirst(records)) {
    if (name !== DEFAULT_SUBJECT && deleted_at >= (births.get(name) ?? 0)) dead.add(name);
    if (renamed_to) dead.delete(renamed_to);
  }
  return dead;
}
