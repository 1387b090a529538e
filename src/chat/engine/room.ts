import type { AccountScope } from '@/core/accountScope';
import { MINUTE_MS } from '@/core/time';
import { MessageState, reactionOf, withReaction } from '../records';
import { createConnection } from './connection';
import { createHistory } from './history';
import { apply } from './merge';
import { createOutbox } from './outbox';
import { createReadMarks } from './readMarks';
import { createRoomCore, type RoomCore, type RoomWorld } from './roomCore';

const EVICT_AFTER_MS = 5 * MINUTE_MS;

/**
 * Shows the viewer's reaction at once. If sending it fails, only the reaction is undone, not what arrived
 * meanwhile.
 */
async function react(core: RoomCore, seq: number, emoji: string | null): Promise<void> {
  const meId = core.view.me?.profileId;
  const before = core.view.messages.find((message) => message.seq === seq);
  if (!meId || !before) return;
  const show = (shown: string | null) =>
    core.set({
      messages: core.view.messages.map((message) =>
        message.seq === seq && message.state === MessageState.normal
          ? { ...message, reactions: withReaction(message.reactions, meId, shown) }
          : message,
      ),
    });
  show(emoji);
  try {
    apply(core, [(await core.api.react(core.groupId, seq, emoji)).message]);
  } catch (error) {
    // If a newer copy of the message has arrived from the server, its reactions are already right.
    const isSameCopy = core.view.messages.some(({ rev }) => rev === before.rev);
    if (isSameCopy) show(reactionOf(before.reactions, meId));
    throw error;
  }
}

/**
 * One group's chat for one user. `seq` orders the messages, and `rev` counts all changes to them. The view
 * and the cache each hold an unbroken sequence of messages up to the newest. A message waits in the outbox
 * until the server has it. The server recognises a retry by its `clientId`. `onBlock` updates all rooms when
 * the user blocks or unblocks someone.
 */
export function createRoom(
  groupId: string,
  account: AccountScope,
  world: RoomWorld,
  onBlock: (profileId: string, on: boolean) => void,
) {
  const core = createRoomCore(groupId, account, world);
  const { api } = core;
  const history = createHistory(core);
  let restored: Promise<void> | undefined;
  const restore = () =>
    (restored ??= core.queue(async () => {
      await readMarks.restore();
      await restoreOutbox(history.openFromCache);
    }));
  const { isBusy, restore: restoreOutbox, ...outbox } = createOutbox(core, restore, () => connect());
  const { connect, disconnect } = createConnection(core, history, outbox.flushOutbox);
  const readMarks = createReadMarks(core);
  const evictionTimer = core.timer();
  let started: Promise<void> | undefined;
  let stopWatchingApp = () => {};

  function start(): Promise<void> {
    started ??= restore()
      .then(history.refresh)
      .then(() => {
        void outbox.flushOutbox();
        void readMarks.flush();
      });
    return started;
  }

  function wake(): void {
    void connect();
    void history.refresh();
    void outbox.flushOutbox();
  }

  function rest(): void {
    disconnect();
    void readMarks.flush();
  }

  const evictLater = () =>
    evictionTimer.start(EVICT_AFTER_MS, () => (isBusy() ? evictLater() : core.close()));

  /** Reads the cache before any screen shows the room, so that the screen opens with messages. */
  function prepare(): Promise<void> {
    if (core.attached === 0) evictLater();
    return restore();
  }

  /** Call this once for each screen that shows the room. Returns a function that detaches the screen. */
  function attach(): () => void {
    core.attached += 1;
    evictionTimer.stop();
    if (core.attached === 1) {
      stopWatchingApp = world.appState.subscribe((state) => (state === 'active' ? wake() : rest()));
      void start().then(connect);
    }
    return () => {
      core.attached -= 1;
      if (core.attached > 0) return;
      stopWatchingApp();
      rest();
      evictLater();
    };
  }

  return {
    ...outbox,
    groupId,
    prepare,
    start,
    attach,
    markRead: readMarks.mark,
    subscribe: core.subscribe,
    getView: () => core.view,
    isOpen: core.life.isOpen,
    close: () => core.close(),
    gone: core.gone,
    refresh: history.refresh,
    loadOlder: history.loadOlder,
    members: (query: string) => api.members(groupId, query),
    react: (seq: number, emoji: string | null) => react(core, seq, emoji),
    remove: async (seq: number) => apply(core, [(await api.remove(groupId, seq)).message]),
    report: (seq: number, reason?: string) => api.report(groupId, seq, reason),

    async acceptRules(): Promise<void> {
      await api.acceptRules();
      core.setMe({ rulesAccepted: true });
      core.saveCursor();
      for (const item of core.view.pending) if (item.error === 'rules_required') outbox.retry(item.clientId);
    },

    async mute(until: number | null): Promise<void> {
      await api.mute(groupId, until);
      core.setMe({ mutedUntil: until });
      core.saveCursor();
    },

    async block(profileId: string, on: boolean): Promise<void> {
      await (on ? api.block(profileId) : api.unblock(profileId));
      onBlock(profileId, on);
    },

    setBlocked(profileId: string, on: boolean): void {
      const others = core.view.me?.blocked.filter((id) => id !== profileId);
      if (!others) return;
      core.setMe({ blocked: on ? [...others, profileId] : others });
      core.saveCursor();
    },
  };
}

export type Room = ReturnType<typeof createRoom>;
