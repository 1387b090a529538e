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
    /** Tells them from those of an earlier sign-in. */
    key: randomUuid(),
    /** A closed room is replaced: the user may have joined the group again. */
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

/** There are rooms only while the cache is known to be the signed-in user's. */
export function createChats(world: RoomWorld) {
  const { cache } = world;
  const current = createStore<{ rooms?: ReturnType<typeof createRooms> }>(() => ({}));

  function closeRooms(): void {
    current.getState().rooms?.close();
    current.setState({ rooms: undefined });
  }

  /** Those of messages that were sent or given up. While no room is open, nobody has picked others. */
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

    /** Opens the chats that this user left here, before the server has named the profile: it may be out of reach. */
    async resume(scope: AccountScope): Promise<void> {
      if (await cache.belongsTo(scope.userId)) await openRooms(scope);
    },

    /** Another user, or none, finds nothing of the former one's chats. */
    async resetChats(owner: { profileId: string; scope: AccountScope } | null): Promise<void> {
      if (current.getState().rooms?.scope !== owner?.scope) closeRooms();
      if (await cache.setCacheOwner(owner && { profileId: owner.profileId, userId: owner.scope.userId })) {
        closeRooms();
        await world.forgetPhotos().catch(() => {});
      }
      if (owner) await openRooms(owner.scope);
    },

    /** Sends what was written and read before, as soon as the cache gives it. */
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
