/*
 * Carries out what the user does with existing messages, such as reacting, saving photos,
 * deleting, reporting, blocking and muting. Calls go to the room, while the screen state holds the
 * menus, dialogs and busy flags around them. Deletes, reports and blocks take two steps: `ask`
 * stores a confirmation, and `runConfirm` executes it. Outcomes reach the user as short-lived
 * notes through `say` and `flash`.
 */
import { setStringAsync } from 'expo-clipboard';
import { type PlainTextKey, t } from '@/core/i18n';
import { chatChanged } from '@/groups/groupCache';
import { selectionAsync } from '@/ui/haptics';
import { errorCode } from '../engine/roomCore';
import { fetchPhoto, savePhotoToDevice } from '../photos/downloads';
import { type ChatMessage, reactionOf } from '../records';
import { HEART } from '../rules';
import { chatErrorText } from './sending';
import type { ChatConfirm, ScreenCore, Subject } from './state';

/**
 * Only these two codes get a text of their own after a confirmed action. Others fall back to the
 * generic chat error.
 */
const REFUSALS = new Map<string, PlainTextKey>([
  ['rate_limited', 'social.errors.tooMany'],
  ['forbidden', 'social.errors.notAllowed'],
]);

export function createActions({ room, get, set, say, flash }: ScreenCore) {
  const sayFailed = () => say(chatErrorText());

  /** Reads the room's copy of the message, because a selected one may be outdated. */
  function ownReactionOn(seq: number): string | null {
    const { me, messages } = room.getView();
    const message = messages.find((other) => other.seq === seq);
    return me && message ? reactionOf(message.reactions, me.profileId) : null;
  }

  function toggleReaction({ seq }: ChatMessage, emoji: string): void {
    selectionAsync();
    set({ selection: undefined });
    // Null withdraws the reaction. With a heart already set, choosing the heart sends null, and
    // choosing another emoji sends that emoji.
    room.react(seq, ownReactionOn(seq) === emoji ? null : emoji).catch(sayFailed);
  }

  async function save(photos: { name: string; uri?: string }[], field: 'note' | 'viewerNote') {
    set({ isSaving: true });
    let isSaved = true;
    for (const { name, uri } of photos) {
      const here = uri ? Promise.resolve(uri) : fetchPhoto(room.groupId, name);
      // The await stands before `&& isSaved`, so one failure doesn't keep later photos from being
      // tried. Results of true, false, true still end as false, and a rejected download or save
      // counts as false.
      isSaved = (await here.then((local) => savePhotoToDevice(local, name)).catch(() => false)) && isSaved;
    }
    flash(field, t(isSaved ? 'chat.photoSaved' : 'chat.photoSaveFailed'));
    set({ isSaving: false });
  }

  async function carryOut({ kind, m, pieces }: ChatConfirm): Promise<void> {
    if (kind === 'delete') {
      // Removed one at a time, so a rejected removal ends the loop and leaves the later pieces.
      // Pieces that are still pending are skipped.
      for (const piece of pieces) if (!piece.pending) await room.remove(piece.m.seq);
    } else if (kind === 'report') {
      let isHidden = true;
      // Here too the call comes first, so the remaining pieces are still reported after one wasn't
      // hidden.
      for (const piece of pieces) isHidden = (await room.report(piece.m.seq)).hidden && isHidden;
      say(t(isHidden ? 'chat.reportedHidden' : 'chat.reported'));
    } else {
      await room.block(m.sender, kind === 'block');
    }
  }

  return {
    toggleReaction,
    savePhoto: (uri: string, name: string) => save([{ uri, name }], 'viewerNote'),
    clearSelection: () => get().selection && set({ selection: undefined }),
    close: () => set({ open: undefined }),
    reveal: (seq: number) => set({ revealed: [...get().revealed, seq] }),
    ask: (kind: ChatConfirm['kind'], { m, pieces }: Subject) =>
      set({ selection: undefined, confirm: { kind, m, pieces } }),

    /** Unlike `toggleReaction`, never removes a heart. */
    addHeart(message: ChatMessage): void {
      if (ownReactionOn(message.seq) !== HEART) toggleReaction(message, HEART);
    },

    removeOwnReactions({ pieces }: Subject): void {
      set({ sheet: undefined });
      selectionAsync();
      for (const { m } of pieces) if (ownReactionOn(m.seq)) room.react(m.seq, null).catch(sayFailed);
    },

    copy({ text }: ChatMessage): void {
      set({ selection: undefined });
      setStringAsync(text).then((isCopied) => (isCopied ? say(t('chat.copied')) : sayFailed()), sayFailed);
    },

    savePhotos({ pieces }: Subject): Promise<void> {
      set({ selection: undefined });
      const names = pieces.map(({ m }) => m.image?.name ?? '').filter(Boolean);
      return save(
        names.map((name) => ({ name })),
        'note',
      );
    },

    async runConfirm(confirm: ChatConfirm): Promise<void> {
      set({ isBusy: true });
      // Catching here lets the last line run after a failure too, so the dialog closes and the
      // busy flag clears.
      await carryOut(confirm).catch((error) => {
        const refusal = REFUSALS.get(errorCode(error));
        say(refusal ? t(refusal) : chatErrorText());
      });
      set({ isBusy: false, confirm: undefined });
    },

    /** Null unmutes. */
    mute(forMs: number | null): void {
      set({ open: undefined });
      // Null passes through `&&` and unmutes, while 3,600,000 gives a time one hour from now. The
      // change is announced only once the room's promise resolves.
      const until = forMs && Date.now() + forMs;
      room.mute(until).then(() => {
        say(t(until ? 'chat.muted' : 'chat.unmuted'));
        chatChanged.emit({ groupId: room.groupId, mutedUntil: until });
      }, sayFailed);
    },
  };
}
