import { createStore } from 'zustand';
import { chatApi } from '@/chat/chatApi';
import { createQueue } from '@/core/queue';
import { groupApi } from '@/groups/groupApi';
import type { ChatNotify, SharingChoices, SharingSettings } from '@/groups/records';

const choicesOf = ({ consented: _, notifyChat: __, ...choices }: SharingSettings): SharingChoices => choices;

/** The sharing record while it is edited. A change shows at once, and a refused one springs back alone. */
export function createSharingEditor(initial: SharingSettings) {
  const shown = createStore(() => initial);
  // Each save carries the whole record: two at once could undo each other.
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

    /** Saves all that is shown, which is the consent. */
    agree: () =>
      inTurn(async () => {
        stored = await groupApi.saveSharing(choicesOf(shown.getState()));
        shown.setState(stored);
      }),
  };
}
