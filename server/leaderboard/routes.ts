/*
 * Keeps weekly and monthly study totals for each account and serves the global board from them.
 * One account's totals are computed again when its hours change, and those of all accounts when
 * the board's day changes. A timer and the requests share `catchUp` for this. A request then reads
 * the top places of a period, cuts its page out of them and adds the caller's own standing.
 */
import * as v from 'valibot';
import { MINUTE_MS } from '@/core/time';
import type { BoardStanding, GlobalBoardPage, GlobalPeriod } from '@/groups/records';
import { GLOBAL_PAGE, GLOBAL_TOP, PERIOD_DAYS } from '@/groups/rules';
import { shiftDay } from '@/utils/dayKeys';
import type { DayKey } from '@/utils/rows';
import type { ServerContext } from '../context';
import { checked, digits, type Turn } from '../http';
import { readPerson } from '../me/accounts';
import { readSharing } from '../me/sharing';
import type { Study } from '../study/routes';
import { studyDays } from '../timer/studyDays';
import { inSteps } from '../turns';
import { holdIfUnusual, keepReview, REVIEWS_SCHEMA, reviewOf } from './fairPlay';

const UPKEEP_MS = MINUTE_MS;

/** Returns the day of the global board, which is the same in all time zones. */
export const boardDay = (now: number) => studyDays('Asia/Kolkata').dayKeyFor(now);

/**
 * Keeps each account's totals up to the board's present day, so that a request reads only the top. `joined`
 * decides ties.
 */
const SCHEMA = `
  CREATE TABLE standings (
    account_id TEXT PRIMARY KEY REFERENCES accounts ON DELETE CASCADE,
    joined INTEGER NOT NULL,
    week INTEGER NOT NULL,
    month INTEGER NOT NULL
  );
  CREATE INDEX standings_by_week ON standings (week DESC, joined);
  CREATE INDEX standings_by_month ON standings (month DESC, joined)`;

/**
 * `topOf` puts `period` into its SQL as a column name, so it must stay a fixed list. The defaults
 * are strings because they pass through `digits` like the text of a query.
 */
const Query = v.object({
  period: v.picklist(['week', 'month']),
  offset: v.optional(digits, '0'),
  limit: v.optional(v.pipe(digits, v.minValue(1), v.maxValue(100)), String(GLOBAL_PAGE)),
});

interface Place {
  profileId: string;
  seconds: number;
}

export function leaderboardRoutes(
  { db, api, now, closing, accountDeleting }: ServerContext,
  { hours }: Study,
) {
  db.upgrade('standings', SCHEMA);
  db.upgrade('board reviews', REVIEWS_SCHEMA);
  // `deleteAccount` emits this before it takes the owner off the account, so the review can still
  // be found by owner.
  accountDeleting.subscribe((accountId) => keepReview(db, accountId));
  // Undefined after a start, so the first `catchUp` computes the totals of all accounts.
  let summedOn: DayKey | undefined;

  /** Updates the totals of one account, or of all. */
  function sum(today: DayKey, ...accountId: [] | [string]): void {
    // The lower bounds are exclusive: for 7 days up to the 10th, `date` must be after the 3rd,
    // which leaves the 4th to the 10th. `LEFT JOIN` and `total` give 0 instead of NULL to accounts
    // without study days, as the columns require. The accounts' `rowid` becomes `joined`, so the
    // lower one wins a tie.
    db.run(
      `REPLACE INTO standings
        SELECT id, accounts.rowid, total(counted) FILTER (WHERE date > ?1), total(counted)
        FROM accounts LEFT JOIN study_days ON account_id = id AND date > ?2 AND date <= ?3
        ${accountId.length > 0 ? 'WHERE id = ?4' : ''} GROUP BY id`,
      shiftDay(today, -PERIOD_DAYS.week),
      shiftDay(today, -PERIOD_DAYS.month),
      today,
      ...accountId,
    );
  }

  hours.changed.subscribe((accountId) => {
    sum(boardDay(now()), accountId);
    holdIfUnusual(db, accountId, boardDay(now()));
  });

  async function catchUp(accountIds?: readonly string[], turn?: Turn): Promise<void> {
    await inSteps(hours.catchUp(accountIds), turn);
    // Read the day after the wait, since it may have changed meanwhile.
    const today = boardDay(now());
    // On a new day all accounts are summed, even if `accountIds` names only one, because days drop
    // out of everybody's periods. `summedOn` is set afterwards, so a failed sum is tried again.
    if (summedOn !== today) sum(today);
    summedOn = today;
  }

  // A request updates only its caller's totals. Those of others may be a minute old.
  const upkeep = setInterval(() => {
    catchUp().catch((error) => console.error('The boards could not be brought up to date:', error));
  }, UPKEEP_MS).unref();
  closing.subscribe(() => clearInterval(upkeep));

  // `CROSS JOIN` makes SQLite read `standings` first, in the order of its index, so it can stop at
  // the limit. Accounts without a `sharing` row are left out, and those without a review count as
  // approved.
  const topOf = (period: GlobalPeriod) =>
    db.all<Place>(
      `SELECT account_id AS profileId, ${period} AS seconds
        FROM standings CROSS JOIN sharing USING (account_id) JOIN accounts ON id = account_id
          LEFT JOIN board_reviews USING (owner)
        WHERE ${period} > 0 AND show_on_global AND coalesce(state, 'approved') = 'approved'
        ORDER BY ${period} DESC, joined LIMIT ${GLOBAL_TOP}`,
    );

  function standingOf(profileId: string, period: GlobalPeriod, top: readonly Place[]): BoardStanding {
    const { username, avatarEmoji } = readPerson(db, profileId);
    const state = reviewOf(db, profileId)?.state;
    const seconds = hours.counted(profileId, boardDay(now()), PERIOD_DAYS[period]);
    // An account that isn't in the list gives -1 + 1 = 0, which becomes null.
    const rank = top.findIndex((place) => place.profileId === profileId) + 1 || null;
    // Missing while the board has free places; `toBoard` is then 0. Otherwise the caller must pass
    // the last place by a second, as a tie may be lost: with 3600 seconds there and 3000 here,
    // `toBoard` is 601.
    const last = top[GLOBAL_TOP - 1];
    return {
      profileId,
      username,
      avatarEmoji,
      optedIn: readSharing(db, profileId).showOnGlobal,
      seconds,
      rank,
      keptOff: state === 'kept_off' || state === 'banned',
      held: state === 'held',
      toBoard: rank ? undefined : last ? Math.max(0, last.seconds - seconds + 1) : 0,
    };
  }

  api.get('/leaderboard', async (c) => {
    const { period, offset, limit } = checked(Query, c.req.query());
    await catchUp([c.var.accountId], c.var.turn);
    const top = topOf(period);
    const end = offset + limit;
    // With `offset` 20, `limit` 10 and 25 places, the page has the ranks 21 to 25, and
    // `nextOffset` is null because 30 is past the end.
    return c.json({
      rows: top.slice(offset, end).map(({ profileId, seconds }, index) => ({
        ...readPerson(db, profileId),
        // The board shows only what students chose for it: a username and an emoji.
        displayName: null,
        avatarUrl: null,
        seconds,
        rank: offset + index + 1,
      })),
      me: standingOf(c.var.accountId, period, top),
      nextOffset: end < top.length ? end : null,
    } satisfies GlobalBoardPage);
  });

  return { catchUp };
}
