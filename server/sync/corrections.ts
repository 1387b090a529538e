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
      UNION ALL SELECT start_time, end_time, timed_at FROM sessions INDEXED BY sessions_by_run
        WHERE account_id = ?1 AND run IN (SELECT value FROM json_each(?2)) AND run NOT NULL AND timed_at > 0`,
    accountId,
    JSON.stringify(names),
    from,
    to,
  );
