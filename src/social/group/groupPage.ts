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
  /** The lists as they are shown, with all pages loaded so far. The cache keeps only the first pages. */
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

/**
 * The state of one group's page, and the functions that load it, none of which rejects. It starts with
 * whatever is cached.
 */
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

  /** Called when a load fails. A 404 means that the group no longer exists, or that the user isn't in it. */
  function noteGone(error: unknown): undefined {
    if (!isNotFound(error)) return;
    markSocialStale();
    setState({ isGone: true });
  }

  const readList = () => readScreenCache<{ groups?: GroupSummary[] }>('groups', userId);

  /**
   * Adds the group to the saved list of groups, which lacks it after joining by link. Otherwise, the user
   * couldn't get to the group after a restart offline.
   */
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
    // The cache returned the same first page again, so keep the later pages that the list already has.
    if (!page || (page === firstPages[name] && getState().lists[name])) return;
    firstPages[name] = page;
    show(name, page);
  }

  const loadBoard = (force = false, period = getState().period) =>
    loadList(period, () => groupApi.leaderboard(id, period), force);
  const loadFeed = (force = false) => loadList('feed', () => groupApi.activity(id), force);

  /** Whether the reader has loaded more pages of a list. Live refreshes then leave it as it is. */
  const isGrown = (name: ListName) =>
    getState().lists[name] !== undefined && getState().lists[name] !== firstPages[name];

  /**
   * Reloads the members and the board if someone is studying who isn't listed, and so has joined since the
   * last load.
   */
  async function listNewcomers(): Promise<void> {
    const { detail, live, period } = getState();
    const listed = detail?.members?.map(({ profileId }) => profileId);
    if (!listed || !live?.presence.members?.some(({ profileId }) => !listed.includes(profileId))) return;
    markSocialStale();
    await Promise.all([loadGroup(), isGrown(period) || loadBoard()]);
  }

  /** Adds a later page to a list, unless the list was replaced while the page was loading. */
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

    /**
     * Shows what the saved list of groups has about this group, until the server responds. Needed after a
     * restart.
     */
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

    /** Refreshes the page while it is open, because others join, leave and study meanwhile. */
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

    /**
     * Call this after changing or removing a member, who may be in every list. Reloads the board of the
     * selected period, and drops the other lists.
     */
    async reloadMembers(): Promise<void> {
      setState(({ lists, period }) => ({ lists: { [period]: lists[period] } }));
      await Promise.all([loadGroup(), loadBoard(), loadPresence('open')]);
    },
  };
}

export type GroupPage = ReturnType<typeof createGroupPage>;
