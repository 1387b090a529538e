/*
 * Turns a composer draft into room messages. `send` first stops at unaccepted rules and parks the
 * draft in `stash`, from which `acceptRules` sends it later. Otherwise `dispatchSend` cuts the
 * photos to the quota and hands text and photos to the room. A refused draft only produces a note,
 * and the reply stays chosen.
 */
import { t } from '@/core/i18n';
import { createSignal } from '@/core/signal';
import { randomUuid } from '@/platform/uuid';
import { showSaveFailed } from '@/ui/overlays/alert';
import { getTimeFormat } from '@/ui/timeFormat';
import type { ChatMessage } from '../records';
import { albumClientId, CHAT_IMAGES_PER_DAY, SLOW_MODE_MS } from '../rules';
import type { Draft, ScreenCore } from './state';

const ERROR_CODES = [
  'slow_mode',
  'link_not_allowed',
  'message_blocked',
  'too_long',
  'duplicate_spam',
  'new_member_cooldown',
  'chat_quota',
  'rules_required',
  'empty_message',
  'images_not_allowed',
  'images_disabled',
  'image_too_large',
  'image_quota',
  'image_missing',
  'invalid_image',
] as const;

/**
 * An unknown or absent code becomes 'generic', so no unlisted code ends up in a translation key.
 */
export const chatErrorText = (code?: string | null) =>
  t(`chat.errors.${ERROR_CODES.find((known) => known === code) ?? 'generic'}`);

/**
 * Sends the composer's drafts to the room, and handles replies, the rules, the photo quota, albums and slow
 * mode.
 */
export function createSending({ room, get, set, say }: ScreenCore) {
  /** Emitted once a draft no longer has to stay in the composer. */
  const sent = createSignal();
  const replyChosen = createSignal();

  const resetTime = (at = room.getView().me?.imagesResetAt ?? Date.now()) => getTimeFormat().formatTime(at);

  const sayNoPhotosLeft = (resetAt?: number) =>
    say(t('chat.photoQuotaNone', { limit: CHAT_IMAGES_PER_DAY, time: resetTime(resetAt) }));

  /** Returns an error code if the room refuses the draft. The first photo carries the text and the reply. */
  function dispatchSend({ text, photos: picked }: Draft): string | null {
    // With 2 left and 5 picked, 2 are sent and the note gives both counts. If `imagesLeft` is
    // undefined, `slice` keeps them all.
    const photos = picked.slice(0, room.getView().me?.imagesLeft);
    if (photos.length < picked.length) {
      const counts = { sent: photos.length, total: picked.length };
      if (photos.length === 0) sayNoPhotosLeft();
      else say(t('chat.photoQuotaPartial', { ...counts, time: resetTime() }));
      if (photos.length === 0 && !text.trim()) return null;
    }
    const albumId = randomUuid().replaceAll('-', '');
    // Only two or more photos get album ids, all built from the same `albumId`. A single photo is
    // sent without one.
    const idOf = (index: number) => (photos.length > 1 ? { clientId: albumClientId(albumId, index) } : {});
    // The first call decides for the whole draft: on a refusal, no further photo is sent and no
    // image slots are taken.
    const refusal = room.send(text, get().replyTo?.seq ?? null, photos[0], idOf(0));
    if (refusal) return refusal;
    for (const [index, photo] of photos.entries()) if (index > 0) room.send('', null, photo, idOf(index));
    if (photos.length > 0) room.takeImageSlots(photos.length);
    return null;
  }

  function send(draft: Draft): void {
    const { me } = room.getView();
    if (me && !me.rulesAccepted) {
      set({ open: 'rules', stash: draft });
      return;
    }
    const refusal = dispatchSend(draft);
    if (refusal) {
      say(chatErrorText(refusal));
      return;
    }
    set({ replyTo: undefined, slowUntil: me?.isPublic ? Date.now() + SLOW_MODE_MS : 0 });
    sent.emit();
  }

  const closeRules = () => set({ open: undefined, stash: undefined });

  return {
    sent,
    replyChosen,
    send,
    sayNoPhotosLeft,
    closeRules,

    reply(replyTo: ChatMessage): void {
      set({ replyTo, selection: undefined });
      replyChosen.emit();
    },

    async acceptRules(): Promise<void> {
      set({ isBusy: true });
      try {
        await room.acceptRules();
        // Read before `closeRules`, which clears the stash. `send` checks the rules again, so the
        // room's view must show them as accepted by now, or the dialog would reopen.
        const { stash } = get();
        closeRules();
        if (stash) send(stash);
      } catch {
        // An alert, because the rules dialog covers the screen's notes.
        showSaveFailed();
      }
      set({ isBusy: false });
    },
  };
}
