import { createStore } from 'zustand';
import { shallow } from 'zustand/shallow';
import { cloud } from '@/core/api';
import { MINUTE_MS } from '@/core/time';
import { groupApi, isNotFound } from '@/groups/groupApi';
import { type ChatChange, isFresh, outdate, peek } from '@/groups/groupCache';
import type { GroupDetail, GroupSummary } from '@/groups/records';
import type { RefreshReason } from '../common/liveRefresh';
import { readScreenCache, writeScreenCache } from '../common/screenCache';

const LIST_LASTS_MS = MINUTE_MS;
const DISCOVER_LASTS_MS = 5 * MINUTE_MS;

interface GroupsList {
  groups?: GroupSummary[];
  discover?: GroupSummary[];
  /** Whether the user has agreed to sharing and has a username. */
  ready?: boolean;
  failed?: boolean;
}

const idsOf = (groups: readonly Pick<GroupSummary, 'id'>[]) => groups.map(({ id }) => id);

/** Marks a group's cached page as outdated if its number of members or unread messages isn't the list's. */
function comparePages({ groups = [] }: GroupsList): void {
  for (const { id, memberCount, chat } of groups) {
    const page = peek<GroupDetail>(`group:${id}`);
    if (page && (page.group.memberCount !== memberCount || page.chatUnread !== chat?.unread)) outdate(id);
  }
}

/** The state of the groups page for one user, and the functions that load it. */
export function createGroupsList(userId: string) {
  const state = createStore<GroupsList>(() => ({}));
  state.subscribe(comparePages);
  let listLoadedAt = 0;
  let discoverLoadedAt = 0;
  let newestLoad = 0;
  let isReadyConfirmed = false;
  let consentCheck: Promise<void> | undefined;

  async function loadDiscover(): Promise<void> {
    discoverLoadedAt = Date.now();
    try {
      const { groups } = await groupApi.discover();
      state.setState({ discover: groups });
      writeScreenCache('groups_discover', userId, groups);
    } catch {
      discoverLoadedAt = 0;
    }
  }

  function checkConsent(): void {
    consentCheck ??= Promise.all([groupApi.sharing(), cloud.me()])
      .then(([{ consented }, { user }]) => {
        isReadyConfirmed = consented && Boolean(user.username);
        state.setState({ ready: isReadyConfirmed });
      })
      .catch(() => {})
      .finally(() => {
        consentCheck = undefined;
      });
  }

  async function remember(groups: GroupSummary[]): Promise<void> {
    await consentCheck;
    writeScreenCache('groups', userId, { groups, ready: state.getState().ready ?? true });
  }

  async function load(force = false): Promise<void> {
    const thisLoad = ++newestLoad;
    if (force || !isFresh(discoverLoadedAt, DISCOVER_LASTS_MS)) void loadDiscover();
    if (!isReadyConfirmed) checkConsent();
    const at = Date.now();
    const answer = await groupApi.list().catch(() => undefined);
    if (thisLoad !== newestLoad) return;
    listLoadedAt = answer ? at : 0;
    state.setState({ ...answer, failed: !answer });
    if (answer) void remember(answer.groups);
  }

  return {
    state,
    load,

    loadIfStale: async () => (isFresh(listLoadedAt, LIST_LASTS_MS) ? undefined : load()),

    /** Shows the cached lists, except where the server has already responded. */
    async showCached(): Promise<void> {
      const [cached, discover] = await Promise.all([
        readScreenCache<GroupsList>('groups', userId),
        readScreenCache<GroupSummary[]>('groups_discover', userId),
      ]);
      state.setState((shown) => ({ ...cached, ...(discover && { discover }), ...shown }));
    },

    changeChat({ groupId, ...change }: ChatChange): void {
      const { groups } = state.getState();
      const old = groups?.find(({ id }) => id === groupId);
      const chat = old?.chat && { ...old.chat, ...change };
      if (shallow(chat, old?.chat)) return;
      state.setState({ groups: groups?.map((group) => (group === old ? { ...group, chat } : group)) });
    },

    async refreshCounts(reason: RefreshReason): Promise<void> {
      const loadQuietly = () => groupApi.list().then(state.setState, () => {});
      // `groupApi.live` doesn't return the numbers of unread messages, which may have changed while the app
      // was in the background.
      if (reason === 'resume') return loadQuietly();
      try {
        const live = await groupApi.live(reason === 'own');
        const { groups = [] } = state.getState();
        // The user has joined or left a group on another device or was removed, or a group was deleted.
        if (!shallow(idsOf(groups), idsOf(live.groups))) return await load();
        state.setState({ groups: groups.map((group, index) => ({ ...group, ...live.groups[index] })) });
      } catch (error) {
        if (isNotFound(error)) await loadQuietly();
      }
    },
  };
}
