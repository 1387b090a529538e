/*
 * Sends requests to a test server as several students, and checks who may do what in a group, how
 * people join and leave, and what the board, the feed and the presence list reveal. Each test gets
 * its own server with ada and ben as students, and creates the groups it needs. The server reads
 * the time from `now`, so a test moves the clock by assigning to it. Some tests also use the
 * server's database or `server.groups` directly, to set up a state or to look at what is stored.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { CloudError } from '@/core/api';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time';
import type {
  GroupDetail,
  GroupFeedPage,
  GroupSummary,
  LeaderboardPage,
  PresenceSnapshot,
} from '@/groups/records';
import { fillChat } from '../testing/testChat';
import {
  commandTimer,
  groupOf,
  join,
  publicGroupOf,
  SHARE_ALL,
  startTimer,
  student,
  syncStudy,
} from '../testing/testGroups';
import { startTestServer, type TestServer, type TestUser } from '../testing/testServer';

let server: TestServer;
let now: number;
let ada: TestUser;
let ben: TestUser;

beforeEach(async () => {
  // Noon on 11 March 2026, as months count from 0. Tests below write out '2026-03-11' and the day
  // before it, so these must change together.
  now = new Date(2026, 2, 11, 12).getTime();
  server = await startTestServer({ now: () => now });
  ada = await student(server, 'ada');
  ben = await student(server, 'ben');
});
afterEach(() => server.close());

const statusOf = (call: Promise<unknown>) =>
  call.then(
    () => 200,
    (error: CloudError) => error.status,
  );
const codeOf = (call: Promise<unknown>) =>
  call.then(
    () => 'ok',
    (error: CloudError) => error.code,
  );
const pathOf = ({ id }: GroupSummary, rest = '') => `/api/groups/${id}${rest}`;

// Each row ends with the status codes for a stranger, a member, an admin and the owner.
test.each([
  ['GET', '', undefined, [404, 200, 200, 200]],
  ['GET', '/presence', undefined, [404, 200, 200, 200]],
  ['GET', '/leaderboard?period=week', undefined, [404, 200, 200, 200]],
  ['GET', '/activity?limit=50', undefined, [404, 200, 200, 200]],
  ['PATCH', '', { name: 'New', emoji: '🎯' }, [404, 403, 200, 200]],
  ['DELETE', '', undefined, [404, 403, 403, 200]],
  ['POST', '/leave', {}, [404, 200, 200, 200]],
  ['POST', '/invite/reset', {}, [404, 403, 403, 200]],
  ['POST', '/members/:member/role', { role: 'admin' }, [404, 403, 403, 200]],
  ['POST', '/members/:member/role', { role: 'owner' }, [400, 400, 400, 400]],
  ['POST', '/members/:admin/role', { role: 'member' }, [404, 403, 403, 200]],
  ['POST', '/members/:owner/role', { role: 'member' }, [404, 403, 403, 403]],
  ['POST', '/members/:stranger/role', { role: 'admin' }, [404, 404, 404, 404]],
  ['DELETE', '/members/:member', undefined, [404, 403, 200, 200]],
  ['DELETE', '/members/:admin', undefined, [404, 403, 403, 200]],
  ['DELETE', '/members/:owner', undefined, [404, 403, 403, 403]],
  ['POST', '/report/:member', { reason: 'fake_time' }, [404, 200, 200, 200]],
  ['POST', '/report/:stranger', { reason: 'fake_time' }, [404, 404, 404, 404]],
])('%s %s %j', async (method, route, body, expected) => {
  const [stranger, admin, member, otherAdmin] = await Promise.all([
    student(server, 'cleo'),
    student(server, 'dev'),
    student(server, 'eli'),
    student(server, 'fay'),
  ]);
  // `admin` is fay and `member` is eli, so that dev and ben act on somebody else of their own
  // role. Only cleo and ada are both caller and target.
  const targets = { stranger, member, admin: otherAdmin, owner: ada };
  const rest = route.replace(/:(\w+)/, (_, role: keyof typeof targets) => targets[role].profileId);
  const answers = [];
  for (const caller of [stranger, ben, admin, ada]) {
    // Each caller gets a new group, because a successful DELETE or leave would change what the
    // next one finds. cleo stays outside, ben is a member, dev becomes an admin and ada is the
    // owner, which is the order of the expected codes.
    const group = await groupOf(ada, ben, admin, member, otherAdmin);
    for (const { profileId } of [admin, otherAdmin]) server.groups.setRole(group.id, profileId, 'admin');
    expect(await statusOf(server.call(pathOf(group, rest), { method }))).toBe(401);
    answers.push(await statusOf(caller.send(method, pathOf(group, rest), body)));
  }
  expect(answers).toEqual(expected);
});

test('joining a group needs consent, a username, a free place and a valid invite code', async () => {
  const group = await groupOf(ada);
  const cleo = await server.signIn('cleo@example.org');
  // Sharing globally isn't the consent that groups ask for, so joining still fails.
  await cleo.send('PUT', '/api/me/sharing/global', { on: true });
  expect(await codeOf(join(cleo, group))).toBe('consent_required');
  await cleo.send('PUT', '/api/me/sharing', SHARE_ALL);
  expect(await codeOf(groupOf(cleo))).toBe('username_required');

  const renewed = await ada.send<GroupSummary>('POST', pathOf(group, '/invite/reset'), {});
  expect(await codeOf(join(ben, group))).toBe('not_found');
  server.context.db.run('UPDATE groups SET max_members = 1');
  expect(await server.call(`/api/invites/${renewed.inviteCode}`)).toEqual({
    name: 'Study Squad',
    emoji: '🚀',
    description: null,
    isPublic: false,
    memberCount: 1,
    full: true,
  });
  // ben finds no place, but ada is in already: `join` returns a known membership before it looks
  // for a free place.
  expect([await codeOf(join(ben, renewed)), await codeOf(join(ada, renewed))]).toEqual(['group_full', 'ok']);

  // ada owns one group already, so nine more make ten. Creating another gives `group_limit`,
  // because ada owns all ten. Joining ben's gives `membership_limit`, because the role there would
  // be that of a member.
  for (let count = 1; count < 10; count++) await groupOf(ada);
  expect(await codeOf(groupOf(ada))).toBe('group_limit');
  expect(await codeOf(groupOf(ben, ada))).toBe('membership_limit');
  // These are 41 letters, a name that is blank apart from an invisible character, an insult in
  // capitals, and a line break.
  for (const name of ['x'.repeat(41), ' \u200b', 'the SHIT club', 'a\nb']) {
    expect(await codeOf(ben.send('POST', '/api/groups', { name }))).toBe('name_invalid');
  }
});

test('a group whose request failed on a full disk was not created, so a retry creates only one', async () => {
  const make = () =>
    ada.request('/api/groups', { method: 'POST', body: JSON.stringify({ name: 'Maths' }), once: 'a' });
  const { db } = server.context;
  // Makes the insert into `answers` fail, not the one into `groups`. The single group at the end
  // then shows that the failed request left nothing behind, although the retry has the same key.
  db.script("CREATE TRIGGER full BEFORE INSERT ON answers BEGIN SELECT RAISE(ABORT, 'full'); END");
  expect(await statusOf(make())).toBe(500);
  db.script('DROP TRIGGER full');
  await make();
  expect(await ada.request('/api/groups')).toMatchObject({ groups: { length: 1 } });
});

test('a repeated request is done again if a member has come back, or the group was deleted, since the first', async () => {
  const once = (user: TestUser, method: string, path: string, body = {}) =>
    user.request<{ group: GroupSummary }>(path, { method, body: JSON.stringify(body), once: 'a' });
  const make = () => once(ada, 'POST', '/api/groups', { name: 'Maths' });
  const { group } = await make();
  const members = async () => (await ada.request<GroupDetail>(pathOf(group))).members?.length;
  for (const leave of [
    () => once(ben, 'POST', pathOf(group, '/leave')),
    () => once(ada, 'DELETE', pathOf(group, `/members/${ben.profileId}`)),
  ]) {
    // The second `leave` of a round must succeed although ben is gone, where a new request would
    // get 404. The first `leave` of the second round also has a used key, yet it must remove ben
    // again: merely repeating the old answer would leave two members.
    for (let time = 0; time < 2; time++) {
      await join(ben, group);
      expect(await members()).toBe(2);
      await leave();
      await leave();
      expect(await members()).toBe(1);
    }
  }
  await ada.send('DELETE', pathOf(group));
  expect((await make()).group.id).not.toBe(group.id);
});

test('a group passes from its owner to an admin, then to a member, and ends with its last member', async () => {
  const cleo = await student(server, 'cleo');
  const group = await groupOf(ada, ben, cleo);
  const left: string[] = [];
  server.groups.memberLeft.subscribe(({ accountId }) => left.push(accountId));
  const roles = async () =>
    (await ben.request<GroupDetail>(pathOf(group))).members?.map(
      ({ username, role }) => `${username} ${role}`,
    );
  await ada.send('POST', pathOf(group, `/members/${cleo.profileId}/role`), { role: 'admin' });
  await ada.send('POST', pathOf(group, '/leave'), {});
  expect(await roles()).toEqual(['cleo owner', 'ben member']);
  // Deleting an account removes it from its groups through `accountDeleting`, so the group passes
  // on just as if cleo had left.
  await cleo.send('DELETE', '/api/me');
  expect(await roles()).toEqual(['ben owner']);
  fillChat(server, group.id, [ada, ben], 2100);
  await ben.send('POST', pathOf(group, '/leave'), {});
  // The invite is invalid at once, because `end` replaces its code. The group's row goes later,
  // when `leftovers` has erased the rest of its data.
  expect(await codeOf(join(ada, group))).toBe('not_found');
  expect(left).toEqual([ada, cleo, ben].map(({ profileId }) => profileId));
  await server.context.leftovers.erase();
  expect(server.context.db.all('SELECT 1 FROM groups WHERE NOT is_public')).toEqual([]);
});

test('an id with a NUL character matches no group and no member', async () => {
  const group = await groupOf(ada, ben);
  const calls = [
    ['POST', `${group.id}%00/leave`],
    ['DELETE', `${group.id}/members/${ben.profileId}%00`],
  ] as const;
  for (const [method, path] of calls) {
    expect(await statusOf(ada.send(method, `/api/groups/${path}`, {}))).toBe(404);
  }
  // Still two, so neither call acted on the group or the member whose id stands before the NUL.
  expect(await ada.request(pathOf(group))).toMatchObject({ group: { memberCount: 2 } });
});

test('a board counts timer time, up to 16 hours a day', async () => {
  const group = await groupOf(ada, ben);
  await syncStudy(
    ada,
    now,
    { hours: 1 },
    { hours: 5, source: 'manual', daysAgo: 1 },
    { hours: 2, daysAgo: 6 },
    { hours: 3, daysAgo: 7 },
    { hours: 4, daysAgo: 30 },
  );
  // These are 20 hours on the day before, of which the board counts 16.
  await ben.send('POST', '/api/totals', {
    days: [{ date: '2026-03-10', timerSeconds: 72_000, totalSeconds: 72_000 }],
  });
  const board = async (period: string) =>
    (await ada.request<LeaderboardPage>(pathOf(group, `/leaderboard?period=${period}`))).rows.map(
      ({ username, seconds, streak }) => `${username} ${seconds / 3600}h ${streak}d`,
    );
  // ada's week is 1 + 2 hours: the session from 6 days ago is in, the one from 7 days ago isn't.
  // The month adds those 3 hours, but not the 4 from 30 days ago. The 5 hours entered by hand are
  // missing from each sum, yet they make the streak 2 days long.
  expect(await board('today')).toEqual(['ada 1h 2d', 'ben 0h 1d']);
  expect(await board('week')).toEqual(['ben 16h 1d', 'ada 3h 2d']);
  expect(await board('month')).toEqual(['ben 16h 1d', 'ada 6h 2d']);
  await ada.send('DELETE', '/api/sync/data');
  expect(await board('month')).toEqual(['ben 16h 1d', 'ada 0h 0d']);
});

test('a timed session that was made longer by hand counts with the timer’s length', async () => {
  const group = await groupOf(ada);
  const session = {
    start_time: now - HOUR_MS,
    date: '2026-03-11',
    subject: 'All',
    source: 'timer',
    notes: null,
  };
  const push = (minutes: number, stamp: number | null) =>
    ada.push({
      sessions: [
        {
          ...session,
          duration: 60 * minutes,
          end_time: now,
          edited_at: stamp,
          timed_at: stamp,
          entered_at: null,
        },
      ],
    });
  const counted = async () => {
    const board = await ada.request<LeaderboardPage>(pathOf(group, '/leaderboard?period=today'));
    const feed = await ada.request<GroupFeedPage>(pathOf(group, '/activity'));
    return [board.rows[0]!.seconds / 60, feed.items[0]!.duration / 60];
  };
  const seen = [];
  // The first push sets the timer's length, 10 minutes. Edits to 720 and to 60 count as 10, while
  // the one to 5 counts as 5. The limit stays the timer's length, not the shortest length so far:
  // after 5, the edit to 60 gives 10 again.
  for (const [minutes, stamp] of [
    [10, null],
    [720, now],
    [5, now + 1000],
    [60, now + 2000],
  ] as const) {
    await push(minutes, stamp);
    seen.push(await counted());
  }
  // The session doesn't get longer either if a reset erases it, and a backup brings it back.
  await ada.send('DELETE', '/api/sync/data');
  await push(60, now + 2000);
  seen.push(await counted());
  expect(seen).toEqual([
    [10, 10],
    [10, 10],
    [5, 5],
    [10, 10],
    [10, 10],
  ]);
});

test('what a member keeps private never leaves the server', async () => {
  const [group, open] = [await groupOf(ada, ben), await publicGroupOf(ada, ben)];
  await ben.send('PATCH', '/api/me', { displayName: 'Ben Real' });
  await syncStudy(ben, now - 1234, { hours: 1 }, { hours: 2 });
  await startTimer(ben, now);
  const read = (of: GroupSummary, routes: string[]) =>
    Promise.all(routes.map((route) => ada.request(pathOf(of, route)))).then(JSON.stringify);
  const routes = ['', '/presence', '/leaderboard?period=week'];
  const seen = () => read(group, [...routes, '/activity?limit=1']);
  // The uneven milliseconds make this number easy to recognize, so finding it in an answer means
  // that the end time was revealed.
  const end = String(now - 1234);
  // A public group's list of who is studying may be some seconds old.
  now += MINUTE_MS;

  expect(await seen()).toMatch(new RegExp(`"studyingNow":1.*"startedAt".*Maths.*${end}`));
  expect(await seen()).not.toMatch(/example\.org|private note/);
  expect(await read(open, routes)).toContain(`"studying":["${ben.profileId}"]`);
  expect(await read(open, routes)).not.toMatch(/startedAt|Maths|Ben Real/);
  expect(await statusOf(ada.request(pathOf(open, '/activity')))).toBe(403);

  await ben.send('PUT', '/api/me/sharing', { ...SHARE_ALL, shareSubjects: false, shareTimes: false });
  expect(await seen()).not.toMatch(new RegExp(`Maths|endTime|${end}`));
  await ben.send('PUT', '/api/me/sharing', { ...SHARE_ALL, shareLive: false });
  // The clock hasn't moved since the public group was last read, so `studyingIn` still uses the
  // list it kept, with ben in it. Its `share_live` condition is what removes ben at once.
  expect((await seen()) + (await read(open, routes))).not.toMatch(/startedAt|"studyingNow":1|"studying":\["/);
});

test('the feed’s pages have no gaps or duplicates, and a device that stays silent for a day isn’t shown as studying', async () => {
  const group = await groupOf(ada, ben);
  await ben.send('PUT', '/api/me/sharing', { ...SHARE_ALL, shareTimes: false });
  await syncStudy(ada, now, { hours: 1 }, { hours: 7, daysAgo: 2 }, { hours: 8, daysAgo: 4 });
  await syncStudy(ben, now - HOUR_MS, ...[2, 3, 4, 5, 6].map((hours) => ({ hours })));
  // These 9 hours, dated 2099, must be missing from the feed, and so must ada's 8 hours from 4
  // days ago.
  const ahead = { endTime: now, duration: 9 * 3600, date: '2099-01-01', source: 'timer', subject: null };
  await ben.send('POST', '/api/activity', ahead);
  const hours = [];
  // The empty string adds no `before` to the first request, whereas null would end the loop before
  // it began. Seven items in pages of two take four requests, and the last one returns a single
  // item and a null cursor.
  for (let cursor: string | null = ''; cursor !== null; ) {
    const page: GroupFeedPage = await ada.request(
      pathOf(group, `/activity?limit=2${cursor && `&before=${cursor}`}`),
    );
    hours.push(...page.items.map(({ duration }) => duration / 3600));
    cursor = page.nextCursor;
  }
  expect(hours).toEqual([1, 2, 3, 4, 5, 6, 7]);

  await ben.send('POST', '/api/presence', {
    status: 'studying',
    startedAt: now,
    elapsedBefore: 0,
    subject: null,
  });
  now += DAY_MS;
  expect((await ada.request<PresenceSnapshot>(pathOf(group, '/presence'))).members).toEqual([]);
});

test('the feed has only the latest 500 sessions of each member', async () => {
  const group = await groupOf(ada, ben);
  const many = Array.from({ length: 500 }, () => ({ hours: 0.01 }));
  for (const end of [now, now - 500 * MINUTE_MS]) await syncStudy(ben, end, ...many);
  // ben's sessions all end by `now`, so the count in the cursor works as an offset: 499 asks for
  // the 500th item and 500 for the 501st, which must not exist although 1000 were synced.
  const itemsAfter = async (count: number) =>
    (await ada.request<GroupFeedPage>(pathOf(group, `/activity?limit=1&before=${now}:${count}`))).items;
  expect([await itemsAfter(499), await itemsAfter(500)]).toMatchObject([[{ username: 'ben' }], []]);
});

test('the server keeps only the latest sessions and push tokens that devices report', async () => {
  const { db } = server.context;
  // Writes 600 rows directly into the table, with end times 1 to 600 ms before `now`. The one
  // report that follows must cut them to 500 and be the latest itself.
  db.run(
    `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 600)
      INSERT INTO reported_activity SELECT ?, ? - i, 60, '2026-03-11', 'timer', NULL FROM n`,
    ...[ada.profileId, now],
  );
  const last = { endTime: now, duration: 60, date: '2026-03-11', source: 'timer', subject: null };
  await ada.send('POST', '/api/activity', last);
  for (let count = 0; count < 21; count++) {
    await ada.send('PUT', '/api/me/push-token', {
      token: `phone ${count}`,
      locale: 'en',
      platform: 'android',
    });
  }
  const sql = `SELECT count(*) AS items, max(end_time) AS last,
    (SELECT group_concat(token) FROM push_tokens) AS tokens FROM reported_activity`;
  const { items, last: end, tokens } = db.first<{ items: number; last: number; tokens: string }>(sql)!;
  expect([items, end, tokens.split(',').at(0), tokens.split(',').length]).toEqual([500, now, 'phone 1', 20]);
});

test('a run on the shared timer is shown live, and then counts on the leaderboard', async () => {
  const group = await groupOf(ada, ben);
  const live = async () => (await ada.request<PresenceSnapshot>(pathOf(group, '/presence'))).members;
  // Kept before the clock moves, because the stop command names the run by its start time.
  const runId = now;
  await startTimer(ben, now);
  expect(await live()).toMatchObject([
    { username: 'ben', status: 'studying', startedAt: now, elapsedBefore: 0 },
  ]);
  now += HOUR_MS;
  await commandTimer(ben, { type: 'pause', at: now });
  expect(await live()).toMatchObject([{ status: 'paused', startedAt: null, elapsedBefore: 3600 }]);
  await commandTimer(ben, { type: 'stop', runId, studiedMs: HOUR_MS, at: now });
  expect(await live()).toEqual([]);
  // The hour was sent as milliseconds, and counts here as 3600 seconds. ada has none, and so ranks
  // second.
  expect(await ada.request(pathOf(group, '/leaderboard?period=week'))).toMatchObject({
    together: 3600,
    myRank: 2,
  });
});
