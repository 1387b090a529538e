// The chat's functions for the rest of the app. This file is light: it loads the chat's own script only when
// there is work for it.

import { router } from 'expo-router';
import { followProfile } from '@/account/useAccount';
import { currentScope, forEachScope } from '@/core/accountScope';
import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { createQueue } from '@/core/queue';
import { untilDone } from '@/core/untilDone';
import type { GroupSummary } from '@/groups/records';
import { selectionAsync } from '@/ui';
import type { Chats } from './engine/registry';
import { chatTitle } from './names';

/** Set while the chat cache may have content, so that a device without an account never opens it. */
const IN_USE_KEY = 'chat_cache_in_use';

const inTurn = createQueue();

const withChats = (work: (chats: Chats) => Promise<unknown>, isNeeded = async () => true) =>
  inTurn(async () => {
    if (await isNeeded()) await work((await import('./screens')).chats);
  });
const warn = (error: unknown) => logger.warn('[chat] failed:', error);

/** Loads a group's chat from the cache. Call this on pages that lead to the chat. Sends no request. */
export const prepareChat = (groupId: string) =>
  withChats(async (chats) => chats.current.getState().rooms?.chatRoom(groupId).prepare()).catch(warn);

export function openChat(group: Pick<GroupSummary, 'id' | 'emoji' | 'name'>): void {
  selectionAsync();
  router.navigate({ pathname: '/groups/chat/[id]', params: { id: group.id, name: chatTitle(group) } });
}

/** Call this after the user left or deleted the group. Never rejects. */
export const forgetChat = (groupId: string) => withChats((chats) => chats.forgetChat(groupId)).catch(warn);

/**
 * Opens the chats of each user who signs in, and sends their waiting messages and read marks. A sign-out
 * wipes the chats.
 */
export function followChatOwner(): () => void {
  const stopScopes = forEachScope((scope) => {
    const resume = async (chats: Chats) => {
      await chats.resume(scope);
      void chats.flushAllChatOutboxes();
    };
    void untilDone('Opening the chats', () => withChats(resume), scope.isOpen);
  });
  const stopProfiles = followProfile((profileId) => {
    const scope = currentScope();
    const isCurrent = () => currentScope() === scope;
    if (profileId !== null && scope) {
      const reset = async (chats: Chats) => {
        await chats.resetChats({ profileId, scope });
        void chats.flushAllChatOutboxes();
      };
      void untilDone('Marking the chats as used', () => kvStore.setItem(IN_USE_KEY, '1'), isCurrent);
      void untilDone('Opening the chats', () => withChats(reset), isCurrent);
    } else {
      const forget = (chats: Chats) => chats.resetChats(null).then(() => kvStore.removeItem(IN_USE_KEY));
      const isInUse = async () => Boolean(await kvStore.getItem(IN_USE_KEY));
      void untilDone('Forgetting the chats', () => withChats(forget, isInUse), isCurrent);
    }
  });
  return () => {
    stopScopes();
    stopProfiles();
  };
}
