import { type AccountScope, createScope } from '@/core/accountScope';
import { CloudError } from '@/core/api';
import { logger } from '@/core/logger';
import { createQueue } from '@/core/queue';
import { createSignal } from '@/core/signal';
import { untilDone } from '@/core/untilDone';
import { markSocialStale } from '@/groups/groupApi';
import { createChatApi } from '../chatApi';
import type { ChatMessage, ChatProfileMap, ChatSelf } from '../records';
import type { ChatCache } from './cache';
import type { ChatDevice, ChatView } from './types';

export const errorCode = (error: unknown) => (error instanceof CloudError ? error.code : 'unknown');

const EMPTY_VIEW: ChatView = {
  status: 'loading',
  error: null,
  messages: [],
  pending: [],
  profiles: {},
  me: null,
  more: false,
  loadingOlder: false,
  live: false,
  photoQuota: null,
};

export interface RoomWorld extends ChatDevice {
  cache: ChatCache;
}

/** What the parts of a room share: its view, its place in the history, and the way to server and cache. */
export function createRoomCore(groupId: string, account: AccountScope, world: RoomWorld) {
  const { scope: life, close } = createScope(account.userId, account.request);
  const changed = createSignal();
  const inTurn = createQueue();

  const core = {
    groupId,
    world,
    /** Once it is closed the room asks, stores and shows nothing more. */
    life,
    api: createChatApi(life.request),
    view: EMPTY_VIEW,
    rev: 0,
    oldestSeq: 0,
    serverMore: false,
    /** Changes of messages older than the view, in case a page with an earlier copy is on its way. */
    unheld: new Map<number, ChatMessage>(),
    /** How many screens show the room. */
    attached: 0,
    /** How much is promised to the student and not done yet. */
    promises: 0,
    /** Up to where the viewer has read here, as far as this device still has to tell the server. */
    readSeq: 0,

    subscribe: changed.subscribe,

    set(patch: Partial<ChatView>): void {
      if (!life.isOpen()) return;
      core.view = { ...core.view, ...patch };
      changed.emit();
    },

    setMe(patch: Partial<ChatSelf>): void {
      if (core.view.me) core.set({ me: { ...core.view.me, ...patch } });
    },

    /** What the student wrote or read reaches the cache and the server in the end. Tells whether it did. */
    async promise(what: string, work: () => Promise<unknown>): Promise<boolean> {
      core.promises += 1;
      const isDone = await untilDone(what, work, life.isOpen);
      core.promises -= 1;
      return isDone;
    },

    /** A waiting message is sent or given up. */
    dropItem(clientId: string): void {
      void core.promise('Dropping a message from the outbox', () => world.cache.dropOutgoing(clientId));
    },

    /** Nobody waits for a write: the cache keeps their order, and the cursor goes last. */
    store(write: (cache: ChatCache) => Promise<unknown>): void {
      if (life.isOpen()) void write(world.cache);
    },

    saveCursor(): void {
      const { rev, oldestSeq, serverMore: more, view } = core;
      core.store((cache) => cache.writeCursor(groupId, { rev, oldestSeq, more, me: view.me }));
    },

    saveMessages(messages: ChatMessage[], profiles?: ChatProfileMap): void {
      core.store(async (cache) => {
        const { trimmedBelow } = await cache.saveMessages(groupId, messages);
        if (trimmedBelow === null || trimmedBelow <= core.oldestSeq) return;
        core.oldestSeq = trimmedBelow;
        core.serverMore = true;
        core.saveCursor();
      });
      if (profiles) core.store((cache) => cache.saveProfiles(profiles));
    },

    /** Catch-ups and the socket's changes run one after another. */
    queue: (task: () => Promise<void>) =>
      inTurn(task).catch((error) => logger.debug('[chat] task failed:', error)),

    /** A timer of which only one runs at a time, and none once the room is closed. */
    timer() {
      let cancel = () => {};
      life.onClose(() => cancel());
      return {
        stop: () => cancel(),
        start(ms: number, run: () => void): void {
          cancel();
          if (life.isOpen()) cancel = world.after(ms, run);
        },
      };
    },

    close(last: Partial<ChatView> = EMPTY_VIEW): void {
      core.set({ ...last, live: false });
      close();
    },

    /** The user is no longer in the group. */
    gone(): void {
      core.store((cache) => cache.forgetGroup(groupId));
      markSocialStale();
      core.close({ status: 'gone', pending: [] });
    },
  };
  return core;
}

export type RoomCore = ReturnType<typeof createRoomCore>;
