/*
 * Tests how the stores behind the social screens deal with responses that come late, fail or
 * arrive in the wrong order, and when they may skip a request. Most tests replace functions of
 * `groupApi` with held promises, start loads without awaiting them, and then answer by index in
 * the order the test needs. The number of held calls shows how many requests were sent. Caches can
 * outlive a store, so tests use their own user or group ids where a leftover entry would matter.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { CloudError } from '@/core/api';
import { createSignal } from '@/core/signal';
import { MINUTE_MS } from '@/core/time';
import { groupApi } from '@/groups/groupApi';
import type { BoardRow, GroupDetail, GroupSummary, LeaderboardPage, LiveMember } from '@/groups/records';
import { writeScreenCache } from './common/screenCache';
import { boardEntries, ownPlace } from './group/entries';
import { createGroupPage, type GroupPage } from './group/groupPage';
import { createGlobalBoard } from './leaderboard/globalBoard';
import { createGroupsList } from './list/groupsList';
import { createSharingEditor } from './profile/sharingEditor';

const timerChanged = createSignal();
// `vi.mock` is hoisted above the imports, so the factory mustn't read `timerChanged` itself. It is
// read only when something subscribes, and by then the signal has to exist.
vi.mock('@/groups/ownStatus', () => ({
  subscribeTimerStatus: (listener: () => void) => timerChanged.subscribe(listener),
}));

type Api = typeof groupApi;

/** Holds back the responses of one API function, so that a test can send them in any order. */
function hold<Name extends keyof Api>(name: Name) {
  // Grows with each call, so index 0 is the first request and `at(-1)` the newest. Settling an
  // entry a second time does nothing, which some tests rely on.
  const calls: { resolve(answer: Awaited<ReturnType<Api[Name]>>): void; reject(error: Error): void }[] = [];
  const spy = vi
    .spyOn(groupApi, name as 'list')
    .mockImplementation(() => new Promise((resolve, reject) => calls.push({ resolve, reject } as never)));
  // Runs even if the test fails, so a held function can't leak into the next test and leave it
  // waiting.
  onTestFinished(() => spy.mockRestore());
  return calls;
}

/**
 * Lets promise chains that are already able to continue run to their next held request.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
const rows = (...ids: string[]) => ids.map((profileId) => ({ profileId, seconds: 60 }) as BoardRow);
const named = (name: string) => ({ groups: [{ name } as GroupSummary] });

// The two loads are numbered 1 and 2, and number 2 is answered first. The answer to number 1 comes
// last but must be dropped, as must the cached groups, which `showCached` spreads beneath what is
// already shown.
test('the list of groups shows only the newest response, and the cache never overwrites it', async () => {
  const calls = hold('list');
  writeScreenCache('groups', 'ada', named('cached'));
  const list = createGroupsList('ada');
  void Promise.all([list.load(), list.load()]);
  calls[1]!.resolve(named('new'));
  calls[0]!.resolve(named('old'));
  await list.showCached();
  await settle();
  // The accepted answer has made the list fresh, so this sends no third request.
  await list.loadIfStale();
  expect([list.state.getState().groups, calls.length]).toEqual([named('new').groups, 2]);
});

// The answers are functions because `lists[0]` and `lists[1]` don't exist yet when the array is
// built: each request is sent only after its 404.
test('after a 404 for the live counts, only the list reloads, and no error shows if that fails', async () => {
  const [live, lists, discover] = [hold('live'), hold('list'), hold('discover')];
  const list = createGroupsList('ben');
  for (const answer of [
    () => lists[0]!.resolve(named('new')),
    () => lists[1]!.reject(new Error('offline')),
  ]) {
    // Can't be awaited yet, since it waits for the list request that is answered below.
    const refresh = list.refreshCounts('poll');
    live.at(-1)!.reject(new CloudError(404, 'not_found'));
    await settle();
    answer();
    await refresh;
  }
  // The state has no `failed`, so the rejected second reload left the first answer as it was.
  // `load` would also have requested the discover list, and its empty array shows that `load`
  // didn't run.
  expect([list.state.getState(), discover]).toEqual([named('new'), []]);
});

test('an open list is updated when the user joins or leaves a group on another device', async () => {
  const [live, lists] = [hold('live'), hold('list')];
  hold('discover');
  const list = createGroupsList('cleo');
  const withIds = (...ids: string[]) => ({
    groups: ids.map((id) => ({ id, memberCount: 2 }) as GroupSummary),
  });
  void list.load();
  lists[0]!.resolve(withIds('a', 'b'));
  await settle();
  // The first round has the same ids, so the counts are merged without a reload, and answering
  // `lists.at(-1)` again has no effect. The second round lacks `a` and the third adds `c`, and
  // each of them reloads the list.
  for (const ids of [['a', 'b'], ['b'], ['b', 'c']]) {
    void list.refreshCounts('poll');
    live.at(-1)!.resolve(withIds(...ids));
    await settle();
    lists.at(-1)!.resolve(withIds(...ids));
    await settle();
    expect(list.state.getState().groups).toEqual(withIds(...ids).groups);
  }
  // One request from the first load and one for each of the two rounds with different ids.
  expect(lists).toHaveLength(3);
});

// On `resume` the whole list is requested, because the live counts lack the unread messages. If no
// second request were sent, `?.` would let the test go on and fail at the comparison of 0 with 3.
test('an open list counts messages that were written while the app was in the background', async () => {
  const lists = hold('list');
  hold('discover');
  const list = createGroupsList('eve');
  const withUnread = (unread: number) => ({ groups: [{ id: 'a', chat: { unread } } as GroupSummary] });
  void list.load();
  lists[0]!.resolve(withUnread(0));
  await settle();
  void list.refreshCounts('resume');
  lists[1]?.resolve(withUnread(3));
  await settle();
  expect(list.state.getState().groups).toEqual(withUnread(3).groups);
});

// Each round makes a new list and a new page, so only the shared cache links them. Round 1 finds
// no cached page and requests it. Round 2 has the same count and sends nothing. In round 3 the
// list says 2 while the cached page says 1, so the page is outdated and requested again.
test("a group's page reloads if the list has a new number of members, and otherwise uses the cache", async () => {
  const [details, boards, lists] = [hold('get'), hold('leaderboard'), hold('list')];
  hold('presence');
  hold('discover');
  const group = { id: 'grows', memberCount: 1 } as GroupSummary;
  const asked: number[] = [];
  for (const memberCount of [1, 1, 2]) {
    const list = createGroupsList('dora');
    void list.load();
    lists.at(-1)!.resolve({ groups: [{ ...group, memberCount }] });
    await settle();
    void createGroupPage(group.id, 'dora').refresh();
    details.at(-1)?.resolve({ group, chatEnabled: false });
    boards.at(-1)?.resolve({ rows: [], meRow: null, me: 'dora', nextOffset: null, today: '' });
    await settle();
    // Adds two totals per round, details and boards, which are cumulative: 1 and 1, still 1 and 1,
    // then 2 and 2.
    asked.push(details.length, boards.length);
  }
  expect(asked).toEqual([1, 1, 1, 1, 2, 2]);
});

test('a board keeps its later pages on the next focus, and a new board gets no late page of the old one', async () => {
  const calls = hold('leaderboard');
  const page = createGroupPage('group', 'user');
  const keys = () =>
    boardEntries(page.state.getState().lists.week!)
      .map(({ key }) => key)
      .join('');
  const first: LeaderboardPage = {
    rows: rows('a', 'b'),
    meRow: rows('m')[0]!,
    me: 'm',
    nextOffset: 2,
    today: '2026-03-11',
  };
  const answer = (call: number, board: Partial<LeaderboardPage>) =>
    calls[call]!.resolve({ ...first, ...board });

  // The array is evaluated in order, so `loadBoard` has to send its request before `answer(0, …)`
  // looks it up.
  await Promise.all([page.loadBoard(), answer(0, {})]);
  // The user's own row `m` isn't among the rows `a` and `b`, so it is added at the end. Without
  // `myRank` there is no place to show.
  expect([keys(), ownPlace(first), ownPlace({ ...first, myRank: 9, total: 20 })]).toEqual([
    'abm',
    undefined,
    { rank: 9, count: 20 },
  ]);
  // The second page repeats `b`, which must be listed once, and contains `m`, which moves from the
  // end to its real position.
  await Promise.all([page.loadMoreBoard(), answer(1, { rows: rows('b', 'm', 'c'), nextOffset: 5 })]);
  // Sends no request: the next two calls below have the indexes 2 and 3.
  await page.loadBoard();
  expect(keys()).toBe('abmc');

  // Call 2 asks for a further page of the old board, then call 3 replaces the board. Call 3 is
  // answered first, so the rows of call 2 no longer belong to what is shown and must be ignored.
  const late = page.loadMoreBoard();
  await Promise.all([page.loadBoard(true), answer(3, { rows: rows('x') })]);
  await Promise.all([late, answer(2, { rows: rows('late') })]);
  expect(keys()).toBe('xm');
});

// The first two polls replace both the number of members and the rows. After `loadMoreBoard` there
// are 3 rows, and a poll that answers with 1 may update only the number of members, or the user
// would lose the rows they scrolled to.
test("an open page shows who joins, but doesn't replace a list of which more pages were loaded", async () => {
  const [details, boards] = [hold('get'), hold('leaderboard')];
  hold('presence');
  const page = createGroupPage('open', 'ada');
  const poll = async (...members: string[]) => {
    void page.follow('poll');
    const group = { id: 'open', memberCount: members.length } as GroupSummary;
    details.at(-1)!.resolve({ group, members: [], chatEnabled: false });
    boards.at(-1)!.resolve({ rows: rows(...members), meRow: null, me: 'a', nextOffset: 1, today: '' });
    await settle();
    const { detail, lists } = page.state.getState();
    return [detail?.group.memberCount, lists.week?.rows.length];
  };
  expect([await poll('a'), await poll('a', 'b')]).toEqual([
    [1, 1],
    [2, 2],
  ]);
  const more = page.loadMoreBoard();
  boards.at(-1)!.resolve({ rows: rows('c'), meRow: null, me: 'a', nextOffset: null, today: '' });
  await more;
  expect(await poll('a')).toEqual([1, 3]);
});

test("a change of the user's timer doesn't make the tab's lists reload", async () => {
  const calls = [hold('list'), hold('discover'), hold('global')] as const;
  const [list, global] = [createGroupsList('finn'), createGlobalBoard('finn')];
  const comeBack = () => Promise.all([list.loadIfStale(), global.open()]);
  const first = comeBack();
  calls[0][0]!.resolve(named('a'));
  calls[1][0]!.resolve(named('b'));
  calls[2][0]!.resolve({ rows: rows('a'), nextOffset: null });
  await first;
  await settle();
  timerChanged.emit();
  // Not awaited, because a request sent by mistake would never be answered and the test would hang
  // instead of failing at the count.
  void comeBack();
  expect(calls.map(({ length }) => length)).toEqual([1, 1, 1]);
});

// Call 0 is the week's board, call 1 its next page and call 2 the month. Going back to the week
// sends nothing and makes both open requests obsolete, so their rows mustn't appear. Resolving
// call 0 again in the loop does nothing.
test('a global board that is shown again sends no request, and ignores responses to earlier ones', async () => {
  const calls = hold('global');
  const global = createGlobalBoard('ada');
  const week = { rows: rows('a'), nextOffset: 1 };
  await Promise.all([global.open(), calls[0]!.resolve(week)]);
  const late = [global.loadMore(), global.open('month')];
  await global.open('week');
  for (const call of calls) call.resolve({ rows: rows('late'), nextOffset: null });
  await Promise.all(late);
  expect([global.state.getState().board, calls.length]).toEqual([week, 3]);
});

// `allSettled` is needed because the first save is meant to reject. The answer to the second still
// says `shareLive: true`, yet the switch has to keep the user's choice.
test('if saving a switch fails, only that switch returns to its old state', async () => {
  const calls = hold('saveSharing');
  const all = { consented: true, shareTimes: true, shareSubjects: true, shareLive: true, showOnGlobal: true };
  const editor = createSharingEditor(all);
  const saves = Promise.allSettled([editor.save({ shareTimes: false }), editor.save({ shareLive: false })]);
  await settle();
  calls[0]!.reject(new Error('offline'));
  await settle();
  calls[1]!.resolve(all);
  await saves;
  expect(editor.shown.getState()).toEqual({ ...all, shareLive: false });
  // The second request must contain `shareTimes: true`, so the failed change isn't sent along with
  // the next one. `undefined` overrides the value from `all` and matches a request without
  // `consented`.
  expect(groupApi.saveSharing).toHaveBeenLastCalledWith({ ...all, consented: undefined, shareLive: false });
});

// The name of each case is also its group id, so the second case doesn't start with the first
// one's cached page.
test.each<[string, (page: GroupPage) => Promise<void>]>([
  ['is opened again', (page) => page.refresh()],
  ['stays open', (page) => page.follow('poll')],
])('someone who has joined and studies is listed at once when the page %s', async (how, load) => {
  // Only the date is faked, so promises and timers still run normally.
  vi.useFakeTimers({ toFake: ['Date'] });
  const people = (ids: string[]) => ids.map((profileId) => ({ profileId }));
  const group = { id: how } as GroupSummary;
  let joined = ['ada'];
  let studying: string[] = [];
  const get = vi
    .spyOn(groupApi, 'get')
    .mockImplementation(async () => ({ group, members: people(joined), chatEnabled: false }) as GroupDetail);
  const board = () => ({ rows: rows(...joined), meRow: null, me: 'ada', nextOffset: null, today: '' });
  vi.spyOn(groupApi, 'leaderboard').mockImplementation(async () => board());
  vi.spyOn(groupApi, 'presence').mockImplementation(async () => {
    // The studying members join just after the list of members was requested.
    joined = ['ada', ...studying.filter((id) => id !== 'nobody')];
    return { members: people(studying) as LiveMember[], serverNow: 0 };
  });
  onTestFinished(() => {
    vi.restoreAllMocks();
    vi.useRealTimers();
  });
  const page = createGroupPage(how, 'ada');
  // In round 2 `ben` studies but is missing from the members just received, so the page has to ask
  // again. `nobody` never becomes a member, so asking again can't help in round 3, and the limit
  // of 2 requests guards against an endless loop.
  for (const ids of [[], ['ben'], ['ben', 'nobody']]) {
    studying = ids;
    get.mockClear();
    await load(page);
    const { detail, lists } = page.state.getState();
    expect([detail?.members?.length, lists.week?.rows.length]).toEqual([joined.length, joined.length]);
    expect(get.mock.calls.length).toBeLessThanOrEqual(2);
    // Moves on by a minute, so that the next round doesn't count as immediately following this
    // one.
    vi.setSystemTime(Date.now() + MINUTE_MS);
  }
});
