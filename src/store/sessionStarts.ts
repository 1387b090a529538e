import type { Database } from './database';

/** How far after the wanted start a free one is searched. */
const SEARCH_MS = 2000;

/**
 * Returns the first instant from `from` on that isn't the start of a stored or deleted session, because
 * sessions are identified by their start on all devices.
 */
export async function freeStart(db: Database, from: number): Promise<number | undefined> {
  const taken = await db.all<{ start_time: number }>(
    `SELECT start_time FROM sessions WHERE start_time >= ?1 AND start_time < ?2
      UNION SELECT start_time FROM deleted_sessions WHERE start_time >= ?1 AND start_time < ?2
      ORDER BY start_time`,
    from,
    from + SEARCH_MS,
  );
  const gap = taken.findIndex(({ start_time }, index) => start_time !== from + index);
  const free = from + (gap < 0 ? taken.length : gap);
  return free < from + SEARCH_MS ? free : undefined;
}
