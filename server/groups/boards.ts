/*
 * Answers requests for a group's live members, its ranking and its feed of sessions. Each handler
 * has `requireMember` refuse strangers before it returns anything, then combines the member list
 * from the store with the study data. The ranking and the feed are computed again for each page
 * and then cut. A public group reveals less: ids alone for who is studying, people passed through
 * `inPublic` on the ranking, and no feed at all.
 */
import * as v from 'valibot';
import type { BoardRow, GroupFeedPage, LeaderboardPage, PresenceSnapshot } from '@/groups/records';
import { PERIOD_DAYS } from '@/groups/rules';
import type { ServerContext } from '../context';
import { checked, digits, Refusal } from '../http';
import { inPublic } from '../me/accounts';
import type { Study } from '../study/routes';
import { inSteps } from '../turns';
import type { Groups } from './groups';
import { membersOf, requireMember } from './store';

/** A private group fits on one page. */
const BOARD_PAGE = 50;
const MAX_FEED_PAGE = 50;

const BoardQuery = v.object({
  period: v.picklist(['today', 'week', 'month']),
  offset: v.optional(digits, '0'),
});

const FeedQuery = v.object({
  limit: v.optional(v.pipe(digits, v.minValue(1), v.maxValue(MAX_FEED_PAGE)), String(MAX_FEED_PAGE)),
  // The time of the last item that was sent, and how many items of that same time were sent so far.
  before: v.optional(v.pipe(v.string(), v.regex(/^\d{1,15}:\d{1,6}$/))),
});

/** Adds the routes that show the members of a group each other's study. */
export function boardRoutes({ db, api, now }: ServerContext, groups: Groups, study: Study): void {
  const peopleIn = (groupId: string) => membersOf(db, groupId).map(({ role: _, ...person }) => person);

  api.get('/groups/:id/presence', (c) => {
    const { group } = requireMember(db, c.req.param('id'), c.var.accountId);
    const seen = group.isPublic
      ? { studying: groups.studyingIn(group, c.req.query('fresh') === '1') }
      : { members: groups.liveMembers(group.id) };
    return c.json({ ...seen, serverNow: now() } satisfies PresenceSnapshot);
  });

  api.get('/groups/:id/leaderboard', async (c) => {
    const me = c.var.accountId;
    const { period, offset } = checked(BoardQuery, c.req.query());
    const members = peopleIn(c.req.param('id')).map(({ profileId }) => profileId);
    await inSteps(study.hours.catchUp(members), c.var.turn);
    // Checked after the wait, since the caller may leave or the group may end while the hours
    // catch up. No other wait follows, so the list read next still has the caller, and `place`
    // can't be -1.
    const { group } = requireMember(db, c.req.param('id'), me);
    // Each member's period ends with their own present day, in their own time zone.
    const ranked = peopleIn(group.id)
      .map((person) => ({
        ...(group.isPublic ? inPublic(person) : person),
        seconds: study.hours.counted(person.profileId, study.todayOf(person.profileId), PERIOD_DAYS[period]),
      }))
      .sort((a, b) => b.seconds - a.seconds);
    const withStreak = (row: BoardRow) => ({
      ...row,
      streak: study.hours.streak(row.profileId, study.todayOf(row.profileId)),
    });
    const end = offset + BOARD_PAGE;
    const place = ranked.findIndex(({ profileId }) => profileId === me);
    // With 120 members and the caller at index 60, offset 0 gives their row as `meRow`, 61 as
    // `myRank` and 50 as `nextOffset`. Offset 50 covers that index, so `meRow` is null.
    return c.json({
      rows: ranked.slice(offset, end).map(withStreak),
      meRow: place >= offset && place < end ? null : withStreak(ranked[place]!),
      me,
      myRank: place + 1,
      total: ranked.length,
      together: ranked.reduce((sum, { seconds }) => sum + seconds, 0),
      nextOffset: end < ranked.length ? end : null,
      today: study.todayOf(me),
    } satisfies LeaderboardPage);
  });

  api.get('/groups/:id/activity', (c) => {
    const { group } = requireMember(db, c.req.param('id'), c.var.accountId);
    if (group.isPublic) throw new Refusal(403, 'forbidden');
    const { limit, before } = checked(FeedQuery, c.req.query());
    // "1000:2" gives `until` 1000 and `given` 2. Without a cursor, no item is too late and none is
    // skipped.
    const [until = Number.POSITIVE_INFINITY, given = 0] = before?.split(':').map(Number) ?? [];
    const entries = peopleIn(group.id)
      .flatMap((person) =>
        study
          .sharedActivity(person.profileId)
          .map(({ at, ...item }) => ({ at, item: { ...person, ...item } })),
      )
      .filter(({ at }) => at <= until)
      .sort((a, b) => b.at - a.at);
    const end = given + limit;
    // Take the times 9, 7, 7, 7, 5 and a limit of 2. The first page ends with the first 7, so its
    // cursor is "7:1". The next request keeps 7, 7, 7, 5, skips one and returns "7:3". The third
    // sends 5 and no cursor. A time alone would repeat or lose items that share it.
    const last = entries.length > end && entries[end - 1];
    return c.json({
      items: entries.slice(given, end).map(({ item }) => item),
      nextCursor: last ? `${last.at}:${end - entries.findIndex(({ at }) => at === last.at)}` : null,
    } satisfies GroupFeedPage);
  });
}
