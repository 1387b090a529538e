import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { refiledDay } from '@/utils/dayKeys';
import { changed } from '@/utils/sessionVersions';
import type { CopyRecords } from './records';

/** Nobody notices less, and a clock that is set back further has lost the time. */
const EARLY_MS = { least: MINUTE_MS / 2, most: DAY_MS };

/**
 * While the server's clock was ahead, shared runs got times that were yet to come. Left there, they would take these from
 * the runs that the student began then. So what ended between these instants is moved to when it was, as a student can do
 * by hand.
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
      // What was cut where the day begins stays on its day.
      const date = dayIf(SECOND_MS / MINUTE_MS) === row.date ? dayIf(minutes) : row.date;
      const times = { date, moved_to: start - earlyMs, end_time: row.end_time! - earlyMs };
      // By the run's own time, or it would seem to have gone on after a correction.
      return changed(row, times, until) ?? [];
    }),
  );
}
