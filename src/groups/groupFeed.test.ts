/*
 * Runs the feed against a test server, with a scope whose requests pass through this file first.
 * Each write is noted in `sent` and then handed to `hook`, which can refuse it or change something
 * while it is on its way. Checks read from the server directly through `ada`, so they neither show
 * up in `sent` nor trigger the hook.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createScope } from '@/core/accountScope';
import { CloudError, type CloudRequestInit } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { HOUR_MS } from '@/core/time';
import { dayKeyFor } from '@/utils/dayKeys';
import type { SessionRow } from '@/utils/rows';
import { groupOf, SHARE_ALL, student } from '../../server/testing/testGroups';
import { startTestServer, type TestServer, type TestUser } from '../../server/testing/testServer';
import { createGroupFeed, type GroupFeed } from './groupFeed';
import type { GroupFeedPage, LeaderboardPage, PresenceReport, PresenceSnapshot } from './records';

let server: TestServer;
let ada: TestUser;
let path: string;
let feed: GroupFeed;
let signOut: () => void;
let sessions: SessionRow[];
let sent: string[];
/** Runs before each write reaches the server. */
let hook: (request: string, body: string) => unknown;

/**
 * A negative `hoursAgo` gives a session that ends in the future, such as -1 for one hour from now.
 */
const session = (hoursAgo: number, duration = 600) => {
  const end = Date.now() - hoursAgo * HOUR_MS;
  return {
    date: dayKeyFor(end),
    subject: 'Maths',
    duration,
    shown_start: end - duration * 1000,
    end_time: end,
    source: 'timer',
  } as SessionRow;
};
const presence = (status: PresenceReport['status']) => ({
  status,
  startedAt: null,
  elapsedBefore: 0,
  subject: null,
});
const activity = async () =>
  (await ada.request<GroupFeedPage>(`${path}/activity`)).items.map(({ duration }) => duration);
/**
 * A write refused this way never reaches the server, because the hook runs before the request is
 * passed on.
 */
const refuse = (status: number) => Promise.reject(new CloudError(status, 'forced'));

beforeEach(async () => {
  // The middle of a day and of a week.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 2, 11, 15), shouldAdvanceTime: true });
  server = await startTestServer();
  ada = await student(server, 'ada');
  path = `/api/groups/${(await groupOf(ada)).id}`;
  [sessions, sent, hook] = [[], [], () => {}];
  const { scope, close } = createScope(
    ada.profileId,
    async <Answer>(route: string, init?: CloudRequestInit) => {
      // The number at the end of a route is cut off, so that deletions of different sessions are
      // noted as the same text.
      const request = `${init?.method} ${route.replace(/\/\d+$/, '')}`;
      if (init) sent.push(request);
      if (init) await hook(request, String(init.body));
      return ada.request<Answer>(route, init);
    },
  );
  signOut = close;
  feed = createGroupFeed(scope, { sessionsIn: async () => sessions, timeZone: () => undefined });
  // Enabling the feed also starts a first run. The totals are the last thing a run stores, so
  // waiting for them keeps its requests out of what a test counts.
  await feed.setGroupFeedEnabled(true);
  await vi.waitFor(async () => expect(await kvStore.getItem('group_feed_totals_v1')).not.toBeNull(), 10_000);
  sent = [];
});
afterEach(async () => {
  signOut();
  await server.close();
});

// The three activity requests are the refused one, its repetition and the other session. The
// session that ends in the future is not sent, and the third run finds nothing to do.
test('sends each change once, continues where a failure stopped it, and counts a 404 as done', async () => {
  sessions = [session(3, 100), session(2, 200), session(-1, 1)];
  hook = (_, body) => body.includes('"duration":200') && refuse(500);
  await feed.reconcile();
  hook = (request) => request.startsWith('DELETE') && refuse(404);
  await feed.reconcile();
  await feed.reconcile();
  expect(sent).toEqual([...Array(3).fill('POST /api/activity'), 'POST /api/totals']);
  expect(await activity()).toEqual([200, 100]);

  // Only the session of 200 seconds stays. The deletion of the other one is answered with 404 by
  // the hook, and the new total of 200 shows that the run went on to the totals. The server itself
  // still has that item, which is why the last check asks only about 200.
  sessions = sessions.slice(1, 2);
  await feed.reconcile();
  expect((await ada.request<LeaderboardPage>(`${path}/leaderboard?period=week`)).together).toBe(200);
  sessions = [];
  hook = () => {};
  await feed.reconcile();
  expect(await activity()).not.toContain(200);
});

test('subjects are removed again if the user stops sharing them while they are sent', async () => {
  sessions = [session(1)];
  // The request held here was already written with its subject and is still sent afterwards. Only
  // the second run can replace it.
  hook = async () => {
    hook = () => {};
    await ada.send('PUT', '/api/me/sharing', { ...SHARE_ALL, shareSubjects: false });
    await feed.refreshGroupFeedState(true);
    // Not awaited, because it returns the promise of the current run, which is itself waiting for
    // this hook.
    void feed.reconcile();
  };
  await feed.reconcile();
  expect(server.context.db.all('SELECT subject FROM reported_activity')).toEqual([{ subject: null }]);
});

test('a stop that could not be sent is kept, even though the start before it was sent', async () => {
  const live = async () => (await ada.request<PresenceSnapshot>(`${path}/presence`)).members?.length;
  hook = (_, body) => body.includes('idle') && refuse(429);
  // The second call stores its report only after the first has sent and removed its own, so the
  // refusal with 429 leaves the stop in the store.
  await Promise.all([feed.reportPresence(presence('studying')), feed.reportPresence(presence('idle'))]);
  expect(await live()).toBe(1);
  hook = () => {};
  await feed.reconcile();
  expect(await live()).toBe(0);
});

test('damaged entries count as missing, and a sign-out while the feed is sending leaves none', async () => {
  const keys = ['state', 'sent', 'totals', 'presence'].map((name) => `group_feed_${name}_v1`);
  await kvStore.multiSet(keys.map((key) => [key, '{"broken']));
  sessions = [session(1)];
  await feed.reconcile();
  expect(sent).toEqual(['POST /api/activity', 'POST /api/totals']);
  sessions = [session(2)];
  // The sign-out happens during the first write. Whatever the run would store after that must not
  // bring back the removed entries.
  hook = signOut;
  await feed.reconcile();
  expect(await Promise.all(keys.map((key) => kvStore.getItem(key)))).toEqual([null, null, null, null]);
});
