import { createStore } from 'zustand';
import { MINUTE_MS, SECOND_MS } from '@/core/time';
import { groupApi, isNotFound, markSocialStale } from '@/groups/groupApi';
import { fetchCached, patch, peek } from '@/groups/groupCache';
import { joinRows } from '@/groups/people';
import type {
  BoardPeriod,
  GroupDetail,
  GroupFeedPage,
  GroupSummary,
  LeaderboardPage,
  PresenceSnapshot,
} from '@/groups/records';
import type { RefreshReason } from '../common/liveRefresh';
import { readScreenCache, writeScreenCache } from '../common/screenCache';

const LASTS_MS = 2 * MINUTE_MS;
const PRESENCE_LASTS_MS = 30 * SECOND_MS;

export const PERIODS: readonly BoardPeriod[] = ['today', 'week', 'month'];

export type GroupTab = 'leaderboard' | 'activity' | 'members';

/** The lists of the page: a board for each period, and the feed. */
type Lists = Record<BoardPeriod, LeaderboardPage> & { feed: GroupFeedPage };
type ListName = keyof Lists;

export interface Live {
  presence: PresenceSnapshot;
  /** The server's clock minus the device's. */
  offset: number;
}

export interface GroupPageState {
  detail: GroupDetail | null;
  live: Live | null;
  /** As they are shown, grown by later pages; the cache keeps the first ones. */
  lists: Partial<Lists>;
  failed: Partial<Record<ListName | 'group', boolean>>;
  isGone: boolean;
  isPaging: boolean;
  tab: GroupTab;
  period: BoardPeriod;
}

export const studyingIn = (presence?: PresenceSnapshot) =>
  presence?.studying ??
  presence?.members?.filter(({ status }) => status === 'studying').map(({ profileId }) => profileId) ??
  [];

/** What the page of one group shows. It begins with whatever the cache has, and no load of it rejects. */
export function createGroupPage(id: string, userId: string) {
  const keyOf = (name: ListName) => (name === 'feed' ? `feed:${id}` : `board:${id}:${name}`);
  const firstPages: Partial<Lists> = Object.fromEntries(
    [...PERIODS, 'feed' as const].map((name) => [name, peek(keyOf(name)) ?? undefined]),
  );
  const state = createStore<GroupPageState>(() => ({
    detail: peek(`group:${id}`),
    live: peek(`live:${id}`),
    lists: { ...firstPages },
    failed: {},
    isGone: false,
    isPaging: false,
    tab: 'leaderboard',
    period: 'week',
  }));
  const { getState, setState } = state;

  const setFailed = (name: ListName | 'group', isFailed: boolean) =>
    setState(({ failed }) => ({ failed: { ...failed, [name]: isFailed } }));
  const show = <Name extends ListName>(name: Name, list: Lists[Name]) =>
    setState(({ lists }) => ({ lists: { ...lists, [name]: list } }));

  /** Whichever load learns it: the group is no more, or the user isn't in it. */
  function noteGone(error: unknown): undefined {
    if (!isNotFound(error)) return;
    markSocialStale();
    setState({ isGone: true });
  }

  const readList = () => readScreenCache<{ groups?: GroupSummary[] }>('groups', userId);

  /** The saved list of groups lacks one that was joined by link, and a restart offline would find no way to it. */
  async function addToList(group: GroupSummary): Promise<void> {
    const list = await readList();
    if (list?.groups?.some((known) => known.id === id)) return;
    writeScreenCache('groups', userId, { ready: true, ...list, groups: [...(list?.groups ?? []), group] });
  }

  async function loadGroup(force = false): Promise<void> {
    const members = !getState().detail?.group.isPublic;
    const load = () => groupApi.get(id, { members });
    const detail = await fetchCached(`group:${id}`, LASTS_MS, load, { force }).catch(noteGone);
    setFailed('group', !detail);
    if (!detail) return;
    setState({ detail, isGone: false });
    void addToList(detail.group);
  }

  async function loadPresence(reason: RefreshReason | 'open' | 'pull'): Promise<void> {
    const load = async (): Promise<Live> => {
      const presence = await groupApi.presence(id, reason === 'own' || reason === 'pull');
      return { presence, offset: presence.serverNow - Date.now() };
    };
    const maxAge = reason === 'open' ? PRESENCE_LASTS_MS : 0;
    const live = await fetchCached(`live:${id}`, maxAge, load).catch(noteGone);
    if (live) setState({ live });
  }

  async function loadList<Name extends ListName>(
    name: Name,
    load: () => Promise<Lists[Name]>,
    force: boolean,
  ) {
    const page = await fetchCached(keyOf(name), LASTS_MS, load, { force }).catch(noteGone);
    setFailed(name, !page);
    // The very same page once more: the list keeps what it has grown by.
    if (!page || (page === firstPages[name] && getState().lists[name])) return;
    firstPages[name] = page;
    show(name, page);
  }

  const loadBoard = (force = false, period = getState().period) =>
    loadList(period, () => groupApi.leaderboard(id, period), force);
  const loadFeed = (force = false) => loadList('feed', () => groupApi.activity(id), force);

  /** A list that the reader has grown stays as it is. */
  const isGrown = (name: ListName) =>
    getState().lists[name] !== undefined && getState().lists[name] !== firstPages[name];

  /** Whoever studies and isn't listed has joined since the lists were loaded. */
  async function listNewcomers(): Promise<void> {
    const { detail, live, period } = getState();
    const listed = detail?.members?.map(({ profileId }) => profileId);
    if (!listed || !live?.presence.members?.some(({ profileId }) => !listed.includes(profileId))) return;
    markSocialStale();
    await Promise.all([loadGroup(), isGrown(period) || loadBoard()]);
  }

  /** A later page counts only for the very list that it was asked for. */
  async function grow<Name extends ListName>(name: Name, grown: (list: Lists[Name]) => Promise<Lists[Name]>) {
    const list = getState().lists[name] as Lists[Name] | undefined;
    if (!list || getState().isPaging) return;
    setState({ isPaging: true });
    const next = await grown(list).catch(() => undefined);
    if (next && getState().lists[name] === list) show(name, next);
    setState({ isPaging: false });
  }

  function changeDetail(change: Partial<GroupDetail>): void {
    patch<GroupDetail>(`group:${id}`, (detail) => ({ ...detail, ...change }));
    setState(({ detail }) => ({ detail: detail && { ...detail, ...change } }));
  }

  return {
    state,
    loadBoard,
    loadFeed,
    changeDetail,

    /** After a restart, until the server answers: what the list of groups knew of this one. */
    async showCached(): Promise<void> {
      const group = (await readList())?.groups?.find((known) => known.id === id);
      if (!group || getState().detail) return;
      setState({ detail: { group, chatEnabled: Boolean(group.chat), chatUnread: group.chat?.unread } });
    },

    async refresh(force = false): Promise<void> {
      const showsFeed = getState().tab === 'activity';
      await Promise.all([
        loadGroup(force),
        loadPresence(force ? 'pull' : 'open'),
        loadBoard(force),
        showsFeed && loadFeed(force),
      ]);
      await listNewcomers();
    },

    /** For others join, leave and study while the page is open. */
    async follow(reason: RefreshReason): Promise<void> {
      const { tab, period } = getState();
      await Promise.all([
        loadGroup(true),
        loadPresence(reason),
        isGrown(period) || loadBoard(true),
        tab !== 'activity' || isGrown('feed') || loadFeed(true),
      ]);
      await listNewcomers();
    },

    selectTab(tab: GroupTab): void {
      setState({ tab });
      if (tab === 'activity') void loadFeed();
    },

    selectPeriod(period: BoardPeriod): void {
      setState({ period });
      void loadBoard();
    },

    async loadMoreBoard(): Promise<void> {
      const { period, lists } = getState();
      const offset = lists[period]?.nextOffset;
      if (!offset) return;
      await grow(period, async (board) => {
        const page = await groupApi.leaderboard(id, period, offset);
        if (page.today !== board.today) return board;
        const rows = joinRows(board.rows, page.rows);
        const meRow = rows.some(({ profileId }) => profileId === board.me) ? null : board.meRow;
        return { ...board, rows, meRow, nextOffset: page.nextOffset };
      });
    },

    async loadMoreFeed(): Promise<void> {
      const cursor = getState().lists.feed?.nextCursor;
      if (!cursor) return;
      await grow('feed', async ({ items }) => {
        const page = await groupApi.activity(id, cursor);
        return { items: [...items, ...page.items], nextCursor: page.nextCursor };
      });
    },

    /** After a change of a member, who may stand in every list. */
    async reloadMembers(): Promise<void> {
      setState(({ lists, period }) => ({ lists: { [period]: lists[period] } }));
      await Promise.all([loadGroup(), loadBoard(), loadPresence('open')]);
    },
  };
}

export type GroupPage = ReturnType<typeof createGroupPage>;
