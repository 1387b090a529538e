import { MINUTE_MS, SECOND_MS } from '@/core/time';
import { isNotFound } from '@/groups/groupApi';
import { type ChatMessage, type ChatSelf, type ChatSocketEvent, profileIdsOf } from '../records';
import { CHAT_PAGE } from '../rules';
import { apply, newerOf, withoutEchoed, withProfiles, withStored } from './merge';
import { errorCode, type RoomCore } from './roomCore';
import type { ChatOutboxItem } from './types';

const ME_LASTS_MS = 5 * MINUTE_MS;
const TRY_AGAIN_MS = 5 * SECOND_MS;

/** The reading side of a room: loads messages from cache and server, and applies the socket's events. */
export function createHistory(core: RoomCore) {
  const { groupId, api, world } = core;
  const { cache } = world;
  const retryTimer = core.timer();
  let meAt = 0;
  /** Set when an older page failed to load. The next successful sync loads it again. */
  let awaitsOlder = false;

  const hasOlder = (messages: ChatMessage[]) =>
    (messages.at(-1)?.seq ?? 0) > core.oldestSeq || core.serverMore;

  /** Keeps the latest read mark, because the server's response may be older than what was read meanwhile. */
  const keepingReadMark = (me: ChatSelf) => ({
    ...me,
    readSeq: Math.max(me.readSeq, core.readSeq, core.view.me?.readSeq ?? 0),
  });

  function failed(error: unknown): void {
    const { status, messages, live } = core.view;
    const code = errorCode(error);
    const opened = messages.length > 0 ? 'ready' : 'error';
    if (isNotFound(error)) core.gone();
    else if (code === 'chat_disabled') core.set({ status: 'disabled' });
    else core.set({ error: code, status: status === 'loading' ? opened : status });
    // A socket that reconnects triggers the retry by itself. If it has stayed open, only this timer does.
    if (live && core.view.error) retryTimer.start(TRY_AGAIN_MS, refresh);
  }

  async function openFromCache(stored: ChatOutboxItem[]): Promise<void> {
    const [cursor, cached] = await Promise.all([
      cache.readCursor(groupId),
      cache.readMessages(groupId, null, CHAT_PAGE),
    ]);
    const messages = cached.filter(({ seq }) => cursor && seq >= cursor.oldestSeq);
    const profiles = await cache.readProfiles(profileIdsOf(messages));
    const pending = withStored(core, stored);
    // Ignore a cursor whose messages are missing in the cache.
    if (!cursor || (cursor.oldestSeq > 0 && messages.length === 0)) return core.set({ pending });
    core.rev = cursor.rev;
    core.oldestSeq = cursor.oldestSeq;
    core.serverMore = cursor.more;
    const me = cursor.me && keepingReadMark(cursor.me);
    core.set({ status: 'ready', messages, profiles, pending, me, more: hasOlder(messages) });
  }

  async function refreshMe(): Promise<void> {
    if (core.view.me?.imagesAllowed !== undefined && world.now() - meAt < ME_LASTS_MS) return;
    meAt = world.now();
    try {
      core.set({ me: keepingReadMark((await api.first(groupId, 1)).me) });
      core.saveCursor();
    } catch {
      meAt = 0;
    }
  }

  async function loadNewest(): Promise<void> {
    const before = new Set(core.view.messages);
    const { messages, profiles, me, rev, more } = await api.first(groupId, CHAT_PAGE);
    // While the page was loading, the response to a send may have added a newer message.
    const later = core.view.messages.filter((message) => !before.has(message) && message.rev > rev);
    // A server that was restored from an older copy may have fewer messages than were read. The read mark
    // then goes back to the newest message.
    const newest = Math.max(0, ...[...messages, ...later].map(({ seq }) => seq));
    core.readSeq = Math.min(core.readSeq, newest);
    core.rev = rev;
    core.oldestSeq = messages.at(-1)?.seq ?? 0;
    core.serverMore = more;
    core.unheld.clear();
    meAt = world.now();
    core.store(() => cache.dropGroup(groupId));
    core.saveMessages(messages, profiles);
    core.set({
      status: 'ready',
      error: null,
      messages,
      profiles: withProfiles(core.view.profiles, profiles),
      me: { ...me, readSeq: Math.min(keepingReadMark(me).readSeq, newest) },
      more,
      pending: withoutEchoed(core, messages),
    });
    core.saveCursor();
    apply(core, later);
  }

  /** Call this only in a task of `core.queue`. */
  async function catchUp(): Promise<void> {
    try {
      if (!core.view.me || core.rev === 0) return await loadNewest();
      void refreshMe();
      const page = await api.sync(groupId, core.rev);
      if (page.reset) return await loadNewest();
      apply(core, page.messages, page.profiles, page.rev);
      if (core.view.error) core.set({ error: null });
      if (awaitsOlder) void loadOlder();
    } catch (error) {
      failed(error);
    }
  }

  async function readOlder(edge: number): Promise<void> {
    const isCurrent = () => core.view.messages.at(-1)?.seq === edge;
    const cached = await cache.readMessages(groupId, edge, CHAT_PAGE);
    const read = cached.filter(({ seq }) => seq >= core.oldestSeq);
    let profiles = await cache.readProfiles(profileIdsOf(read));
    const before = read.at(-1)?.seq ?? edge;
    let more = before > core.oldestSeq || core.serverMore;

    if (read.length < CHAT_PAGE && more) {
      const page = await api.older(groupId, before, CHAT_PAGE).catch((error) => {
        if (read.length === 0) throw error;
        return { messages: [], profiles: {}, more };
      });
      if (!isCurrent()) return;
      const messages = page.messages.map((message) => newerOf(core.unheld.get(message.seq), message));
      // Save the page only if it adjoins the cached messages: once the cache is full, the view may go back
      // further than the cache.
      if (before >= core.oldestSeq) {
        core.oldestSeq = messages.at(-1)?.seq ?? core.oldestSeq;
        core.serverMore = page.more;
        core.saveMessages(messages, page.profiles);
        core.saveCursor();
      }
      read.push(...messages);
      profiles = { ...profiles, ...page.profiles };
      more = page.more;
    }
    if (!isCurrent()) return;
    const older = read.map((message) => newerOf(core.unheld.get(message.seq), message));
    core.set({
      messages: [...core.view.messages, ...older],
      profiles: withProfiles(core.view.profiles, profiles),
      more,
    });
  }

  async function loadOlder(): Promise<void> {
    const { loadingOlder, more, messages } = core.view;
    const oldest = messages.at(-1);
    if (loadingOlder || !more || !oldest) return;
    core.set({ loadingOlder: true });
    awaitsOlder = false;
    await readOlder(oldest.seq).catch((error) => {
      awaitsOlder = true;
      failed(error);
    });
    core.set({ loadingOlder: false });
  }

  async function nameUnknown(message: ChatMessage): Promise<void> {
    const unknown = () => profileIdsOf([message]).filter((id) => !core.view.profiles[id]);
    if (unknown().length === 0) return;
    const cached = await cache.readProfiles(unknown());
    core.set({ profiles: withProfiles(core.view.profiles, cached) });
    if (unknown().length === 0) return;
    const { profiles } = await api.older(groupId, message.seq + 1, 1);
    core.set({ profiles: withProfiles(core.view.profiles, profiles) });
    core.store(() => cache.saveProfiles(profiles));
  }

  const refresh = () => core.queue(catchUp);

  function onEvent(event: ChatSocketEvent): void {
    if (event.type === 'hello' || event.type === 'sync') {
      if (event.me && core.view.me) {
        core.setMe(keepingReadMark(event.me));
        core.saveCursor();
      }
      if (event.rev !== core.rev) void refresh();
    } else if ((event.type === 'msg' || event.type === 'upd') && event.m && typeof event.rev === 'number') {
      const { m, p, rev } = event;
      void core.queue(async () => {
        if (rev <= core.rev) return apply(core, [m]);
        if (rev !== core.rev + 1 || !core.view.me) return catchUp();
        apply(core, [m], p && { [p.profileId]: p }, rev);
        nameUnknown(m).catch(() => {});
      });
    }
  }

  return { openFromCache, refresh, loadOlder, onEvent, failed };
}

export type History = ReturnType<typeof createHistory>;
