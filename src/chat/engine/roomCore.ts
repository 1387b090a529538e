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

/** The state that the parts of a room share, and their access to the server and the cache. */
export function createRoomCore(groupId: string, account: AccountScope, world: RoomWorld) {
  const { scope: life, close } = createScope(account.userId, account.request);
  const changed = createSignal();
  const inTurn = createQueue();

  const core = {
    groupId,
    world,
    /** Once this scope is closed, the room sends, stores and shows nothing more. */
    life,
    api: createChatApi(life.request),
    view: EMPTY_VIEW,
    rev: 0,
    oldestSeq: 0,
    serverMore: false,
    /**
     * Changed messages that are older than all in the view. A page of older messages that is just loading may
     * have outdated copies of them.
     */
    unheld: new Map<number, ChatMessage>(),
    /** How many screens show the room. */
    attached: 0,
    /** The number of `promise` calls that aren't done yet. */
    promises: 0,
    /**
     * The `seq` up to which the viewer has read on this device. 0 if there has been nothing to tell the
     * server.
     */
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

    /**
     * Repeats work until it is done, so that nothing the student wrote or read gets lost. Resolves to false
     * if the room is closed first.
     */
    async promise(what: string, work: () => Promise<unknown>): Promise<boolean> {
      core.promises += 1;
      const isDone = await untilDone(what, work, life.isOpen);
      core.promises -= 1;
      return isDone;
    },

    /** Deletes a message from the stored outbox, after it was sent or discarded. */
    dropItem(clientId: string): void {
      void core.promise('Dropping a message from the outbox', () => world.cache.dropOutgoing(clientId));
    },

    /**
     * Starts a write that nobody has to await, because the cache keeps the order. Write the cursor last: it
     * says which messages the cache has.
     */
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

    /** Runs one task at a time, such as a catch-up with the server or a change from the socket. */
    queue: (task: () => Promise<void>) =>
      inTurn(task).catch((error) => logger.debug('[chat] task failed:', error)),

    /** Creates a timer. A new `start` replaces the last one, and closing the room stops it. */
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

    /** Call this when the user is no longer in the group. Deletes the cached chat, and closes the room. */
    gone(): void {
      core.store((cache) => cache.forgetGroup(groupId));
      markSocialStale();
      core.close({ status: 'gone', pending: [] });
    },
  };
  return core;
}

export type RoomCore = ReturnType<typeof createRoomCore>;
