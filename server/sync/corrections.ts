import { SAME_RUN_MS } from '@/timer/link/protocol';
import { markOf } from '@/utils/dayPieces';
import type { ServerDatabase } from '../database';

/** What the student did to one of a run's sessions. */
export interface Correction {
  /** The start of the session. One that was moved counts as deleted there, and as corrected at its new start. */
  readonly start: number;
  /** Null when it was deleted. */
  readonly end: number | null;
  /** When the student did so. */
  readonly at: number;
}

/** Reads the corrections of the run that goes by these names, and the deletions of all sessions within these times. */
export const correctionsOf = (
  db: ServerDatabase,
  accountId: string,
  names: readonly number[],
  from: number,
  to: number,
) =>
  db.all<Correction>(
    `SELECT start_time AS start, NULL AS end, deleted_at AS at FROM deleted_sessions
        WHERE account_id = ?1 AND start_time BETWEEN ?3 AND ?4 AND NOT by_server
      UNION ALL SELECT start_time, end_time, timed_at FROM sessions INDEXED BY sessions_by_story
        WHERE account_id = ?1 AND story IN (SELECT value FROM json_each(?2)) AND story NOT NULL AND timed_at > 0`,
    accountId,
    JSON.stringify(names),
    from,
    to,
  );

/**
 * How much later the run's sessions start on devices that began it later. Begun 5 seconds after the phone, a tablet has
 * its first session and its blocks 5 seconds later, and those of later days by the difference of their marks.
 */
export const delaysOf = (names: readonly number[]) =>
  names
    .filter((name) => name - names[0]! < SAME_RUN_MS)
    .flatMap((name) => [name - names[0]!, markOf(name) - markOf(names[0]!)]);

/**
 * For a run that goes by these names, tells whether a session is the one that a device knows by the start `old`. It
 * isn't when another of the run's `own` sessions starts there.
 */
export function createSameness(names: readonly number[], own: readonly number[]) {
  const delays = delaysOf(names);
  return (start: number, old: number) =>
    start === old ||
    (!own.includes(old) && (delays.includes(old - start) || (names.includes(start) && names.includes(old))));
}
