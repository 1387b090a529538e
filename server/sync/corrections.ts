import { SAME_RUN_MS } from '@/timer/link/protocol';
import { markOf } from '@/utils/dayPieces';
import type { ServerDatabase } from '../database';

/** A session that the student has deleted, or whose times they have corrected. */
export interface Correction {
  /** The start by which the session is known, even if the student has moved it. */
  readonly start: number;
  /** Null when it was deleted. */
  readonly end: number | null;
  /** When the student corrected or deleted it. */
  readonly at: number;
}

/**
 * Reads the corrections of the run or cycle with these `names` (its starts on the student's devices), and the
 * student's deletions of any sessions that start between `from` and `to`.
 */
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
 * Returns how much later the run's sessions may start on other devices. If a tablet began the run 5 seconds
 * after the phone, the first session and all blocks start 5 seconds later there. Sessions of later days
 * differ by as much as the `markOf` of the two starts.
 */
export const delaysOf = (names: readonly number[]) =>
  names
    .filter((name) => name - names[0]! < SAME_RUN_MS)
    .flatMap((name) => [name - names[0]!, markOf(name) - markOf(names[0]!)]);

/**
 * For the run with these names, returns a function that tells whether its session `start` is the one that a
 * device knows by the start `old`. It isn't if another of the run's `own` sessions starts at `old`.
 */
export function createSameness(names: readonly number[], own: readonly number[]) {
  const delays = delaysOf(names);
  return (start: number, old: number) =>
    start === old ||
    (!own.includes(old) && (delays.includes(old - start) || (names.includes(start) && names.includes(old))));
}
