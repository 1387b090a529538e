import * as v from 'valibot';
import { isDayKey } from '@/account/backup/records';
import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { ActivityItem, LiveMember, PresenceReport } from '@/groups/records';
import { dayNumber, minutesFromHHMM } from '@/utils/dayKeys';
import { MAX_SUBJECT_LENGTH } from '@/utils/names';
import { MAX_SESSION_SECONDS } from '@/utils/rows';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import type { ServerContext } from '../context';
import { checked, digits, Refusal, readBody, text, whole } from '../http';
import { setZone } from '../me/accounts';
import { readSharing } from '../me/sharing';
import { rateLimit } from '../rateLimit';
import type { TimerService } from '../timer/routes';
import { studyDays } from '../timer/studyDays';
import { createHours, SECONDS } from './hours';

const FEED_MS = 3 * DAY_MS;
/** The most sessions of one member in the feed. Nobody has more in the few days that it shows. */
const FEED_SESSIONS = 500;
/**
 * How old a report may be, and how far ahead. Devices report the last week, and their date can be up to two
 * days away from the server's.
 */
const REPORTED_DAYS = 10;
const AHEAD_DAYS = 2;
const REPORTS_A_MINUTE = 600;

/** Used for accounts whose time zone isn't known. */
const SERVER_ZONE = new Intl.DateTimeFormat().resolvedOptions().timeZone;

const OWNER = 'account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE';

/** What the devices of an account without sync have reported. */
const SCHEMA = `
  CREATE TABLE reported_presence (${OWNER} PRIMARY KEY, report TEXT NOT NULL, at INTEGER NOT NULL);
  CREATE TABLE reported_activity (
    ${OWNER},
    end_time INTEGER NOT NULL,
    duration INTEGER NOT NULL,
    date TEXT NOT NULL,
    source TEXT NOT NULL,
    subject TEXT,
    PRIMARY KEY (account_id, end_time)
  ) WITHOUT ROWID`;

const Seconds = whole(0, MAX_SESSION_SECONDS);
const Day = v.pipe(v.string(), v.check(isDayKey));
const Subject = v.nullable(text(1, MAX_SUBJECT_LENGTH));

const Presence = v.object({
  status: v.picklist(['idle', 'paused', 'studying']),
  startedAt: v.nullable(whole()),
  elapsedBefore: Seconds,
  subject: Subject,
});

const Activity = v.object({
  endTime: whole(),
  duration: Seconds,
  date: Day,
  source: v.picklist(['timer', 'manual']),
  subject: Subject,
});

const Totals = v.object({
  tz: v.optional(text(1, 64)),
  days: v.pipe(
    v.array(v.object({ date: Day, timerSeconds: Seconds, totalSeconds: Seconds })),
    v.maxLength(8),
  ),
});

type Live = Pick<LiveMember, keyof PresenceReport>;

/**
 * Provides what is known of everyone's study, from sync and the shared timer or else from reports, as far as
 * they share it.
 */
export function studyRoutes(context: ServerContext, timers: TimerService) {
  const { db, api, now } = context;
  db.upgrade('study reports', SCHEMA);
  const hours = createHours(context);
  const countReport = rateLimit(now, REPORTS_A_MINUTE, MINUTE_MS);

  function acceptFrom(accountId: string, { servesGlobal = false } = {}): void {
    countReport(accountId);
    const { consented, showOnGlobal } = readSharing(db, accountId);
    if (!consented && !(servesGlobal && showOnGlobal)) throw new Refusal(403, 'consent_required');
  }

  function placeOf(accountId: string) {
    const { zone, dayStart } = db.first<{ zone: string | null; dayStart: string | null }>(
      `SELECT time_zone AS zone,
        (SELECT CAST(data ->> 'day_start_time' AS TEXT) FROM settings WHERE account_id = id) AS dayStart
        FROM accounts WHERE id = ?`,
      accountId,
    )!;
    return { zone: zone ?? SERVER_ZONE, dayStart: minutesFromHHMM(dayStart) };
  }

  const isRecent = (ms: number) => ms > now() - REPORTED_DAYS * DAY_MS && ms < now() + AHEAD_DAYS * DAY_MS;

  api.post('/presence', async (c) => {
    const report = await readBody(c, Presence);
    acceptFrom(c.var.accountId);
    db.run('REPLACE INTO reported_presence VALUES (?, ?, ?)', c.var.accountId, JSON.stringify(report), now());
    return c.body(null, 204);
  });

  api.post('/activity', async (c) => {
    const { accountId } = c.var;
    const { endTime, duration, date, source, subject } = await readBody(c, Activity);
    acceptFrom(accountId);
    if (!isRecent(endTime)) throw new Refusal(400, 'invalid_request');
    db.run(
      'REPLACE INTO reported_activity VALUES (?, ?, ?, ?, ?, ?)',
      accountId,
      endTime,
      duration,
      date,
      source,
      subject,
    );
    // Delete what the feed no longer shows.
    db.run(
      `DELETE FROM reported_activity WHERE account_id = ?1 AND end_time <= max(?2, ifnull(
        (SELECT end_time FROM reported_activity WHERE account_id = ?1
          ORDER BY end_time DESC LIMIT 1 OFFSET ${FEED_SESSIONS}), 0))`,
      accountId,
      now() - REPORTED_DAYS * DAY_MS,
    );
    return c.body(null, 204);
  });

  api.delete('/activity/:endTime', (c) => {
    const endTime = checked(digits, c.req.param('endTime'));
    db.run('DELETE FROM reported_activity WHERE account_id = ? AND end_time = ?', c.var.accountId, endTime);
    return c.body(null, 204);
  });

  api.post('/totals', async (c) => {
    const { accountId } = c.var;
    const { tz, days } = await readBody(c, Totals);
    acceptFrom(accountId, { servesGlobal: true });
    const before = placeOf(accountId);
    if (tz) setZone(db, accountId, tz);
    hours.report(
      accountId,
      days.filter(({ date }) => isRecent(dayNumber(date) * DAY_MS)),
      [before, placeOf(accountId)].map(({ zone }) => studyDays(zone)),
    );
    return c.body(null, 204);
  });

  function timerPresence(accountId: string): Live | undefined {
    const { status, runStartedAt, elapsedBefore, subject } = timers.stateOf(accountId);
    if (status === 'idle') return undefined;
    return {
      status: status === 'running' ? 'studying' : 'paused',
      startedAt: runStartedAt && runStartedAt + now() - timers.nowOf(accountId),
      elapsedBefore: Math.floor(elapsedBefore / SECOND_MS),
      subject,
    };
  }

  /**
   * Returns the last report, unless it says "idle" or is a day old: a device that stays silent isn't studying
   * for ever.
   */
  function reportedPresence(accountId: string): Live | undefined {
    const row = db.first<{ report: string }>(
      'SELECT report FROM reported_presence WHERE account_id = ? AND at > ?',
      accountId,
      now() - DAY_MS,
    );
    const report = row && JSON.parse(row.report);
    return report?.status === 'idle' ? undefined : report;
  }

  /** The default subject is left out, because it says nothing, and every device has its own name for it. */
  const shownSubject = (subject: string | null, isShared: boolean) =>
    isShared && subject !== DEFAULT_SUBJECT ? subject : null;

  return {
    hours,

    todayOf(accountId: string) {
      const { zone, dayStart } = placeOf(accountId);
      return studyDays(zone, dayStart).dayKeyFor(now());
    },

    /** Returns those of the accounts whose timers are running or paused. */
    liveAmong: (accountIds: readonly string[]) =>
      db
        .all<{ id: string }>(
          `SELECT value AS id FROM json_each(?) LEFT JOIN timers ON timers.account_id = value
            LEFT JOIN reported_presence AS reported ON reported.account_id = value AND at > ?
            WHERE state ->> 'status' != 'idle' OR report ->> 'status' != 'idle'`,
          JSON.stringify(accountIds),
          now() - DAY_MS,
        )
        .map(({ id }) => id),

    sharedPresence(accountId: string): Live | undefined {
      const live = timerPresence(accountId) ?? reportedPresence(accountId);
      if (!live) return undefined;
      const { shareLive, shareSubjects } = readSharing(db, accountId);
      return shareLive ? { ...live, subject: shownSubject(live.subject, shareSubjects) } : undefined;
    },

    /**
     * Returns the sessions of the last days. `at` is for sorting them, and is only the day if the account
     * keeps its times private.
     */
    sharedActivity(accountId: string) {
      const { shareTimes, shareSubjects } = readSharing(db, accountId);
      const items = db.all<ActivityItem>(
        `WITH synced AS (
          SELECT end_time AS endTime, ${SECONDS} AS duration, date, source, subject FROM sessions
            WHERE account_id = ?1 AND start_time > ?2 AND duration > 0
            ORDER BY start_time DESC LIMIT ${FEED_SESSIONS}
        )
        SELECT * FROM synced UNION ALL
        SELECT end_time, duration, date, source, subject FROM reported_activity
          WHERE account_id = ?1 AND end_time NOT IN (SELECT endTime FROM synced)
        ORDER BY endTime DESC LIMIT ${FEED_SESSIONS}`,
        accountId,
        now() - REPORTED_DAYS * DAY_MS,
      );
      return items
        .map(({ endTime, subject, ...item }) => ({
          ...item,
          subject: shownSubject(subject, shareSubjects),
          ...(shareTimes ? { endTime, at: Math.round(endTime) } : { at: dayNumber(item.date) * DAY_MS }),
        }))
        .filter(({ at }) => at > now() - FEED_MS && isRecent(at));
    },
  };
}

export type Study = ReturnType<typeof studyRoutes>;
