import { createStore } from 'zustand';
import type { AccountScope } from '@/core/accountScope';
import { logger } from '@/core/logger';
import { untilDone } from '@/core/untilDone';
import { randomUuid } from '@/platform/uuid';
import { createRoom, type Room } from './room';
import type { RoomWorld } from './roomCore';

/** The rooms of one user, one for each group. */
function createRooms(scope: AccountScope, world: RoomWorld) {
  const rooms = new Map<string, Room>();

  function setBlocked(profileId: string, on: boolean): void {
    for (const room of rooms.values()) room.setBlocked(profileId, on);
  }

  return {
    scope,
    /** New for each sign-in, so that an open chat screen doesn't keep a room from before. */
    key: randomUuid(),
    /** Replaces a closed room: it was unused for a while, or the user has left the group and may be back. */
    chatRoom(groupId: string): Room {
      const known = rooms.get(groupId);
      if (known?.isOpen()) return known;
      const room = createRoom(groupId, scope, world, setBlocked);
      rooms.set(groupId, room);
      return room;
    },
    forget(groupId: string): void {
      rooms.get(groupId)?.gone();
      rooms.delete(groupId);
    },
    close(): void {
      for (const room of rooms.values()) room.close();
    },
  };
}

/** The signed-in user's chats. `rooms` is set only while the cache is known to belong to that user. */
export function createChats(world: RoomWorld) {
  const { cache } = world;
  const current = createStore<{ rooms?: ReturnType<typeof createRooms> }>(() => ({}));

  function closeRooms(): void {
    current.getState().rooms?.close();
    current.setState({ rooms: undefined });
  }

  /**
   * Deletes the picked photos of messages that were sent or discarded. Call this only while no room is open,
   * or it would also delete photos that were just picked and aren't in a message yet.
   */
  async function dropOldPhotos(): Promise<void> {
    const waiting = await cache.readOutbox();
    await world.keepPicked(waiting.flatMap(({ image }) => image?.uri ?? []));
  }

  async function openRooms(scope: AccountScope): Promise<void> {
    const isDue = () => scope.isOpen() && current.getState().rooms?.scope !== scope;
    if (!isDue()) return;
    closeRooms();
    await dropOldPhotos().catch((error) => logger.debug('[chat] old photos stay:', error));
    if (!isDue()) return;
    current.setState({ rooms: createRooms(scope, world) });
    scope.onClose(() => current.getState().rooms?.scope === scope && closeRooms());
  }

  return {
    current,

    /**
     * Opens the chats if the cache belongs to this user, without waiting for the profile from the server,
     * which may be unreachable.
     */
    async resume(scope: AccountScope): Promise<void> {
      if (await cache.belongsTo(scope.userId)) await openRooms(scope);
    },

    /** Wipes the chats of any other user, and opens those of `owner`, which is null after a sign-out. */
    async resetChats(owner: { profileId: string; scope: AccountScope } | null): Promise<void> {
      if (current.getState().rooms?.scope !== owner?.scope) closeRooms();
      if (await cache.setCacheOwner(owner && { profileId: owner.profileId, userId: owner.scope.userId })) {
        closeRooms();
        await world.forgetPhotos().catch(() => {});
      }
      if (owner) await openRooms(owner.scope);
    },

    /** Sends messages and read marks that are waiting in the cache. Retries until the cache can be read. */
    async flushAllChatOutboxes(): Promise<void> {
      const { rooms } = current.getState();
      const isWanted = () => rooms !== undefined && current.getState().rooms === rooms;
      const send = async () => {
        for (const groupId of await cache.waitingGroups())
          if (isWanted()) await rooms?.chatRoom(groupId).start();
      };
      await untilDone('Looking for waiting messages', send, isWanted);
    },

    async forgetChat(groupId: string): Promise<void> {
      current.getState().rooms?.forget(groupId);
      await cache.forgetGroup(groupId);
    },
  };
}

export type Chats = ReturnType<typeof createChats>;
