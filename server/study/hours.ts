import { createWorkSignal } from '@/core/signal';
import type { DailyTotalsReport } from '@/groups/records';
import { parseYmd, shiftDay } from '@/utils/dayKeys';
import type { DayKey } from '@/utils/rows';
import { currentStreak, parseRepairs } from '@/utils/streak';
import type { ServerContext } from '../context';

const MAX_COUNTED_SECONDS = 16 * 3600;

/** One row for each day with study. `counted` is what boards sum: timer time, up to the day's limit. */
const SCHEMA = `
  CREATE TABLE IF NOT EXISTS study_days (
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    date TEXT NOT NULL,
    counted INTEGER NOT NULL,
    reported INTEGER NOT NULL,
    PRIMARY KEY (account_id, date)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS stale_days (account_id TEXT PRIMARY KEY REFERENCES accounts ON DELETE CASCADE)`;

/** Counted anew, for earlier versions took any length and any day. */
const RECOUNT = 'INSERT OR IGNORE INTO stale_days SELECT id FROM accounts';

const BEGAN = 'ifnull(moved_to, start_time) / 1000';
/** What the timer gave a session, as far as it fits between start and end; a run's later days begin a bit late. */
export const SECONDS = `max(0, min(duration, ifnull(timed, duration), end_time / 1000 - ${BEGAN} + 1))`;
/** Somewhere on earth, and with some day start, it was that day. */
const IS_DAY = `date BETWEEN date(${BEGAN} - 36 * 3600, 'unixepoch') AND date(${BEGAN} + 14 * 3600, 'unixepoch')`;

/** Everyone's study by day, from synced sessions or from reported totals. */
export function createHours({ db, accountChanged }: ServerContext) {
  db.upgrade('study days', SCHEMA, RECOUNT);
  const changed = createWorkSignal<string>();

  // Only noted here, so that neither a sync of many pages nor a stopped timer waits for the sums.
  accountChanged.subscribe(({ accountId, kind }) => {
    if (kind === 'sessions') db.run('INSERT OR IGNORE INTO stale_days VALUES (?)', accountId);
  });

  function sumSessions(accountId: string): void {
    db.run('DELETE FROM study_days WHERE account_id = ? AND NOT reported', accountId);
    db.run(
      `REPLACE INTO study_days
        SELECT account_id, date, min(round(sum(${SECONDS} * (source = 'timer'))), ${MAX_COUNTED_SECONDS}), 0
        FROM sessions WHERE account_id = ? AND duration > 0 AND ${IS_DAY} GROUP BY date`,
      accountId,
    );
    changed.emit(accountId);
  }

  return {
    /** An account's days changed; inside the transaction. */
    changed,

    /** To be called before days are read. */
    catchUp(): void {
      db.transaction(() => {
        const stale = db.all<{ account_id: string }>('DELETE FROM stale_days RETURNING account_id');
        for (const { account_id } of stale) sumSessions(account_id);
      });
    },

    report(accountId: string, days: DailyTotalsReport['days']): void {
      db.transaction(() => {
        for (const { date, timerSeconds, totalSeconds } of days) {
          const counted = Math.min(timerSeconds, totalSeconds, MAX_COUNTED_SECONDS);
          if (totalSeconds > 0)
            db.run('REPLACE INTO study_days VALUES (?, ?, ?, 1)', accountId, date, counted);
          else db.run('DELETE FROM study_days WHERE account_id = ? AND date = ?', accountId, date);
        }
        changed.emit(accountId);
      });
    },

    /** The seconds that count in so many days up to the last one. */
    counted: (accountId: string, last: DayKey, days: number) =>
      db.first<{ seconds: number }>(
        'SELECT total(counted) AS seconds FROM study_days WHERE account_id = ? AND date > ? AND date <= ?',
        accountId,
        shiftDay(last, -days),
        last,
      )!.seconds,

    streak(accountId: string, today: DayKey): number {
      const { studied, repairs } = db.first<{ studied: string | null; repairs: string | null }>(
        `SELECT group_concat(date) AS studied,
          (SELECT data -> 'streak_repairs' FROM settings WHERE account_id = ?1) AS repairs
          FROM study_days WHERE account_id = ?1`,
        accountId,
      )!;
      return currentStreak(studied?.split(',') ?? [], parseRepairs(repairs), parseYmd(today));
    },
  };
}
