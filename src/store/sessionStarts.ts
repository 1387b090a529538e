import type { Database } from './database';

/** How far from the wanted start a free one is searched, and so the most that a note nudges a session. */
export const NUDGE_MS = 2000;

/**
 * The first instant from the wanted one on that no session starts at, and none that was deleted or moved:
 * its start tells a session from all others, on every device.
 */
export async function freeStart(db: Database, from: number, exceptId = 0): Promise<number | undefined> {
  const taken = await db.all<{ start_time: number }>(
    `SELECT start_time FROM sessions WHERE start_time >= ?1 AND start_time < ?2 AND id != ?3
      UNION SELECT start_time FROM deleted_sessions WHERE start_time >= ?1 AND start_time < ?2
      ORDER BY start_time`,
    from,
    from + NUDGE_MS,
    exceptId,
  );
  const gap = taken.findIndex(({ start_time }, index) => start_time !== from + index);
  const free = from + (gap < 0 ? taken.length : gap);
  return free < from + NUDGE_MS ? free : undefined;
}

/** Records that no session starts at this instant any more, so that sync and backups bring none back. */
export async function giveUpStart(db: Database, start: number | null): Promise<void> {
  if (!start) return;
  await db.run(
    'INSERT OR REPLACE INTO deleted_sessions (start_time, deleted_at) VALUES (?, ?)',
    start,
    Date.now(),
  );
}

export const isStartGivenUp = async (db: Database, start: number) =>
  (await db.first('SELECT 1 FROM deleted_sessions WHERE start_time = ?', start)) !== null;
