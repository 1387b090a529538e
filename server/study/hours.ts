import { createWorkSignal } from '@/core/signal';
import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { DailyTotalsReport } from '@/groups/records';
import { dayNumber, parseYmd, shiftDay } from '@/utils/dayKeys';
import type { StudyDays } from '@/utils/dayPieces';
import type { DayKey } from '@/utils/rows';
import { currentStreak, parseRepairs } from '@/utils/streak';
import type { ServerContext } from '../context';
import { listOf } from '../sync/copy';
import { studyDays } from '../timer/studyDays';
import { type Claim, grantTime } from './grantTime';

const MAX_COUNTED_SECONDS = 16 * 3600;
/**
 * Leaderboards, and the checks for unusual time, look no further back. Streaks do, but need only the dates.
 */
const COUNTED_MS = 40 * DAY_MS;
/** The most sessions that count in this time. Nobody has more, since this is 200 a day. */
const COUNTED_SESSIONS = 8000;

/** One row for each day with study. Leaderboards sum `counted`: the timer's time, up to the daily limit. */
const SCHEMA = `
  CREATE TABLE study_days (
    account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    date TEXT NOT NULL,
    counted INTEGER NOT NULL,
    reported INTEGER NOT NULL,
    PRIMARY KEY (account_id, date)
  ) WITHOUT ROWID;
  CREATE TABLE stale_days (
    account_id TEXT PRIMARY KEY REFERENCES accounts ON DELETE CASCADE,
    due INTEGER NOT NULL
  )`;

/** The highest UTC offset there is, in minutes. */
const MOST_EAST = 14 * 60;
const BEGAN = 'ifnull(moved_to, start_time) / 1000';
/**
 * The seconds of a session that count: no more than the timer gave it, and no more than lie between its start
 * and end. One more second is allowed, because a run's later days start up to a second late.
 */
export const SECONDS = `max(0, min(duration, ifnull(timed, duration), end_time / 1000 - ${BEGAN} + 1))`;
/** Whether the session's date was possible at its start, in any time zone and with any day start. */
const IS_DAY = `date BETWEEN date(${BEGAN} - 36 * 3600, 'unixepoch') AND date(${BEGAN} + 14 * 3600, 'unixepoch')`;

/**
 * The timer ran at some time between these seconds. If the student corrected the times, all that is known of
 * the run's end is that it came before the correction.
 */
const RAN_FROM = `min(start_time / 1000, ${BEGAN})`;
const RAN_UNTIL = '(max(end_time, ifnull(timed_at, ifnull(edited_at, 0))) + 999) / 1000';
const CLAIM = `json_object('date', date, 'seconds', ${SECONDS}, 'utcOffset', min(utc_offset, ${MOST_EAST}),
  'from', ${RAN_FROM} - ahead / 1000.0, 'until', ${RAN_UNTIL} - ahead / 1000.0)`;

const utcDays = studyDays();

type DayClaim = Claim & { date: DayKey; utcOffset: number | null };

/** Sums everyone's study by day, from synced sessions or from reported totals. */
export function createHours({ db, now, accountChanged }: ServerContext) {
  db.upgrade('study days', SCHEMA);
  const changed = createWorkSignal<string>();

  // The sums are made later, so that neither a sync of many pages nor a stopped timer waits for them.
  accountChanged.subscribe(({ accountId, kind }) => {
    if (kind === 'sessions') db.run('REPLACE INTO stale_days VALUES (?, 0)', accountId);
  });

  function sumSessions(accountId: string): void {
    const studied = `sessions WHERE account_id = ? AND duration > 0 AND ${IS_DAY}`;
    const present = Math.ceil(now() / SECOND_MS);
    const timed = `${studied} AND source = 'timer' AND date > ?
      ORDER BY start_time DESC LIMIT ${COUNTED_SESSIONS}`;
    const claims = listOf<DayClaim>(db, CLAIM, timed, accountId, utcDays.dayKeyFor(now() - COUNTED_MS));
    const granted = grantTime(claims.map((claim) => ({ ...claim, until: Math.min(claim.until, present) })));
    const { zone } = db.first<{ zone: string | null }>(
      'SELECT time_zone AS zone FROM accounts WHERE id = ?',
      accountId,
    )!;
    const home = zone ? studyDays(zone).utcOffsetAt(now()) : MOST_EAST;
    const days = new Map<DayKey, { seconds: number; east: number }>();
    // When to sum the days again: time that lies ahead counts only once it has passed.
    let next = Number.POSITIVE_INFINITY;
    for (const [index, { date, seconds, from, until, utcOffset }] of claims.entries()) {
      const day = days.get(date) ?? { seconds: 0, east: Number.NEGATIVE_INFINITY };
      days.set(date, {
        seconds: day.seconds + granted[index]!,
        east: Math.max(day.east, utcOffset ?? home),
      });
      if (granted[index]! < seconds && until > present) {
        next = Math.min(next, Math.max(from * SECOND_MS, Math.min(until * SECOND_MS, now() + MINUTE_MS)));
      }
    }
    const counted = [...days].map(([date, { seconds, east }]) => {
      const passed = (now() - dayNumber(date) * DAY_MS + east * MINUTE_MS) / SECOND_MS;
      if (seconds > passed) next = Math.min(next, now() + MINUTE_MS);
      return [date, Math.max(0, Math.min(seconds, passed))];
    });
    db.run('DELETE FROM study_days WHERE account_id = ? AND NOT reported', accountId);
    db.run(`REPLACE INTO study_days SELECT DISTINCT account_id, date, 0, 0 FROM ${studied}`, accountId);
    db.run(
      `REPLACE INTO study_days
        SELECT ?, value ->> 0, min(round(value ->> 1), ${MAX_COUNTED_SECONDS}), 0 FROM json_each(?)`,
      accountId,
      JSON.stringify(counted),
    );
    if (next < Number.POSITIVE_INFINITY) db.run('REPLACE INTO stale_days VALUES (?, ?)', accountId, next);
    changed.emit(accountId);
  }

  const countedOn = (accountId: string, date: DayKey) =>
    db.first<{ counted: number }>(
      'SELECT counted FROM study_days WHERE account_id = ? AND date = ?',
      accountId,
      date,
    )?.counted ?? 0;

  return {
    /** Emits an account whose days have changed, inside the transaction. */
    changed,

    /**
     * Brings the days of these accounts, or of all, up to date before they are read. Each step yields its
     * account, so that the work counts towards that account's share of the server's time.
     */
    *catchUp(accountIds?: readonly string[]): Generator<string> {
      const stale = db.all<{ id: string }>(
        `SELECT account_id AS id FROM stale_days
          WHERE due <= ?1 AND (?2 IS NULL OR account_id IN (SELECT value FROM json_each(?2)))`,
        now(),
        accountIds ? JSON.stringify(accountIds) : null,
      );
      for (const { id } of stale) {
        db.quickTransaction(() => {
          // Another request may have done this meanwhile.
          const isStale = db.run('DELETE FROM stale_days WHERE account_id = ? AND due <= ?', id, now());
          if (isStale) sumSessions(id);
        });
        yield id;
      }
    },

    /**
     * Stores the daily totals that devices report. The calendars are those of the time zones in which the
     * account has been since its last report.
     */
    report(accountId: string, days: DailyTotalsReport['days'], calendars: readonly StudyDays[]): void {
      db.transaction(() => {
        for (const { date, timerSeconds, totalSeconds } of days) {
          const began = Math.min(...calendars.map(({ dayEndMs }) => dayEndMs(shiftDay(date, -1))));
          // Time that has counted once still does, even if the student is now where the day began later.
          const known = countedOn(accountId, date);
          const passed = Math.max(known, Math.floor((now() - began) / SECOND_MS));
          const counted = Math.min(timerSeconds, totalSeconds, passed, MAX_COUNTED_SECONDS);
          if (totalSeconds > 0)
            db.run('REPLACE INTO study_days VALUES (?, ?, ?, 1)', accountId, date, counted);
          else db.run('DELETE FROM study_days WHERE account_id = ? AND date = ?', accountId, date);
        }
        changed.emit(accountId);
      });
    },

    /** Returns the seconds that count in this many days, up to and including `last`. */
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
