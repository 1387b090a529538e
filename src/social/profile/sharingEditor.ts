import { createStore } from 'zustand';
import { chatApi } from '@/chat/chatApi';
import { createQueue } from '@/core/queue';
import { groupApi } from '@/groups/groupApi';
import type { ChatNotify, SharingChoices, SharingSettings } from '@/groups/records';

const choicesOf = ({ consented: _, notifyChat: __, ...choices }: SharingSettings): SharingChoices => choices;

/**
 * The sharing settings while they are edited. A change shows at once. If saving it fails, only that change is
 * undone.
 */
export function createSharingEditor(initial: SharingSettings) {
  const shown = createStore(() => initial);
  // One save at a time: each sends all choices, so two at once could undo each other.
  const inTurn = createQueue();
  let stored = initial;

  function showWhile(change: Partial<SharingSettings>, send: () => Promise<unknown>): Promise<void> {
    shown.setState(change);
    return inTurn(async () => {
      try {
        await send();
        stored = { ...stored, ...change };
      } catch (error) {
        const names = Object.keys(change) as (keyof SharingSettings)[];
        shown.setState(Object.fromEntries(names.map((name) => [name, stored[name]])));
        throw error;
      }
    });
  }

  return {
    shown,

    save: (change: Partial<SharingChoices>) =>
      showWhile(change, () => groupApi.saveSharing(choicesOf({ ...stored, ...change }))),

    saveChatNotify: (notify: ChatNotify) =>
      showWhile({ notifyChat: notify }, () => chatApi.setNotify(notify)),

    /** Saves all choices as they are shown. To the server, this is the user's consent. */
    agree: () =>
      inTurn(async () => {
        stored = await groupApi.saveSharing(choicesOf(shown.getState()));
        shown.setState(stored);
      }),
  };
}
