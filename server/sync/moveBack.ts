import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { refiledDay } from '@/utils/dayKeys';
import { changed } from '@/utils/sessionVersions';
import type { CopyRecords } from './records';

/**
 * Sessions are moved back only by times between these. Nobody notices a smaller difference, and a clock that
 * is set back further has lost the right time.
 */
const EARLY_MS = { least: MINUTE_MS / 2, most: DAY_MS };

/**
 * Moves the shared runs that ended after `since` back by `earlyMs`, like a student can do by hand. They were
 * timed while the server's clock was ahead. With those times, they would take time from the runs that the
 * student begins once the clock gets there.
 */
export function moveBack(
  records: CopyRecords,
  { earlyMs, since, until }: Record<'earlyMs' | 'since' | 'until', number>,
  dayStart: number,
): void {
  if (earlyMs < EARLY_MS.least || earlyMs > EARLY_MS.most) return;
  const rows = records.readSessions(
    `account_id = ?1 AND ifnull(timed_at, 0) = 0 AND story IN
      (SELECT story FROM sessions WHERE account_id = ?1 AND story NOT NULL AND end_time > ?2)`,
    String(since),
  );
  const minutes = earlyMs / MINUTE_MS;
  records.writeSessions(
    rows.flatMap((row) => {
      const start = row.moved_to ?? row.start_time;
      const dayIf = (later: number) =>
        refiledDay(row.date, start, row.utc_offset ?? 0, dayStart, dayStart + later);
      // If a run was split, the session of a later day starts where that day begins. It stays on that day.
      const date = dayIf(SECOND_MS / MINUTE_MS) === row.date ? dayIf(minutes) : row.date;
      const times = { date, moved_to: start - earlyMs, end_time: row.end_time! - earlyMs };
      // The correction is dated by the account's own time. By the machine's, which is earlier, the run would
      // seem to have continued after it.
      return changed(row, times, until) ?? [];
    }),
  );
}
