import { MINUTE_MS } from '@/core/time';
import { matchesSearch, parseSearchQuery, type SessionDayGroup, sessionSearchEntry } from '@/store/notes';
import { todayDate } from '@/utils/dayKeys';
import type { SessionRow } from '@/utils/rows';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';

/** The `SessionSearchEntry` of each session, by the session's id. */
export type SearchEntries = ReadonlyMap<number, string>;

export type ListItem =
  | { kind: 'totals' }
  | { kind: 'day'; day: SessionDayGroup }
  | { kind: 'session'; session: SessionRow; isLastOfDay: boolean };

/**
 * The subjects to filter by: the listed ones that have sessions, in their order, then those that only
 * sessions still have. The built-in subject is left out unless the user has named it.
 */
export function subjectsOf(
  sessions: readonly SessionRow[],
  listed: readonly string[],
  defaultLabel: string,
): string[] {
  const found = new Set(sessions.map(({ subject }) => subject));
  return [
    ...listed.filter((name) => found.has(name) && (name !== DEFAULT_SUBJECT || defaultLabel.trim())),
    ...[...found].filter((name) => !listed.includes(name)).sort(),
  ];
}

/** Prepares sessions for the search. Their subjects are found by the names that the user sees. */
export function searchEntries(
  sessions: readonly SessionRow[],
  labelOf: (subject: string) => string,
): SearchEntries {
  const today = todayDate();
  return new Map(
    sessions.map(({ id, subject, notes, date }) => [
      id,
      sessionSearchEntry({ subject: labelOf(subject), notes, date }, today),
    ]),
  );
}

/** Returns the ids of the sessions that a search text finds, or null if it contains nothing to search for. */
export function search(entries: SearchEntries, text: string): ReadonlySet<number> | null {
  const query = parseSearchQuery(text);
  if (query.length === 0) return null;
  return new Set([...entries].filter(([, entry]) => matchesSearch(entry, query)).map(([id]) => id));
}

export function listItems(days: readonly SessionDayGroup[]): ListItem[] {
  if (days.length === 0) return [];
  const items: ListItem[] = [{ kind: 'totals' }];
  for (const day of days) {
    items.push({ kind: 'day', day });
    for (const session of day.data)
      items.push({ kind: 'session', session, isLastOfDay: session === day.data.at(-1) });
  }
  return items;
}

/** Returns the length of all pauses in a timed session, or 0 if it is under a minute. */
export function pausedMs({ source, shown_start, end_time, duration }: SessionRow): number {
  if (source === 'manual' || !shown_start || !end_time) return 0;
  const paused = end_time - shown_start - duration * 1000;
  return paused < MINUTE_MS ? 0 : paused;
}
