/*
 * Holds the composer's local state: mention suggestions, a countdown and the photos staged for a
 * send. The first two run timers in effects whose cleanup stops them, so a changed argument or an
 * unmount leaves no old timer behind. The photo hook combines its own list with the image
 * allowance in the visit's view, and reports limits and refusals through `visit`.
 */
import { useEffect, useState } from 'react';
import { t } from '@/core/i18n';
import { SECOND_MS } from '@/core/time';
import { isDeviceFull } from '@/platform/room';
import type { Room } from '../engine/room';
import type { ChatPhotoPick } from '../engine/types';
import { pickChatPhotos } from '../photos/pickChatPhotos';
import type { ChatProfile } from '../records';
import { CHAT_IMAGES_PER_SEND } from '../rules';
import { chatErrorText } from '../screen/sending';
import { useView, type Visit } from '../screen/visit';

const TYPING_PAUSE_MS = 150;
const NOBODY: ChatProfile[] = [];

/** Returns the members who match the mention being typed. The last list stays until the next one loads. */
export function useMentionSuggestions(room: Room, query: string | undefined): ChatProfile[] {
  const [answers] = useState(() => new Map<string, ChatProfile[]>());
  const [members, setMembers] = useState(NOBODY);
  useEffect(() => {
    // An earlier answer, even an empty list, is shown at once without a timer or a request.
    const known = query === undefined ? NOBODY : answers.get(query);
    if (known) setMembers(known);
    if (known || query === undefined) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const answer = await room.members(query).catch(() => undefined);
      // Only someone with a username can be mentioned.
      const found = answer?.members.filter(({ username }) => username);
      // A late answer is still kept for its query, though `isCurrent` stops it from replacing a
      // newer list. A failed request leaves `found` undefined, so nothing is stored and the same
      // query can ask again.
      if (found) answers.set(query, found);
      if (isCurrent) setMembers(found ?? NOBODY);
    }, TYPING_PAUSE_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [room, query, answers]);
  return query === undefined ? NOBODY : members;
}

/** Counts down the seconds until an instant, rounded up. */
export function useCountdown(until: number): number {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    function tick(): void {
      const left = Math.max(0, until - Date.now());
      setSeconds(Math.ceil(left / SECOND_MS));
      // Wakes when the shown number is due to change: with 2500 ms left it shows 3 and waits 500
      // ms. At 2000 ms it shows 2, and as the remainder is 0, it waits a full second.
      if (left > 0) timer = setTimeout(tick, left % SECOND_MS || SECOND_MS);
    }
    tick();
    return () => clearTimeout(timer);
  }, [until]);
  return seconds;
}

/** The photos picked for the next send. */
export function useStagedPhotos(visit: Visit, staged: ChatPhotoPick[] = []) {
  const imagesLeft = useView(visit, (view) => view.me?.imagesLeft ?? CHAT_IMAGES_PER_SEND);
  const [photos, setPhotos] = useState(staged);
  const [isPicking, setPicking] = useState(false);
  const room = Math.min(CHAT_IMAGES_PER_SEND, imagesLeft) - photos.length;
  const sayLimit = () => visit.say(t('chat.photoLimit', { count: CHAT_IMAGES_PER_SEND }));

  /** Says why photos couldn't be added. Picking copies them, which fails on a full device. */
  async function sayRefusal(code?: string): Promise<void> {
    const isFull = await isDeviceFull().catch(() => false);
    visit.say(isFull ? t('misc.errorBoundary.full') : chatErrorText(code));
  }

  async function pick(): Promise<void> {
    const picked = await pickChatPhotos(room);
    // Adds to the list as it is now, because `setPhotos` may have changed it while the picker was
    // open.
    setPhotos((staged) => [...staged, ...picked.photos]);
    if (picked.more) sayLimit();
    else if (picked.refusal) await sayRefusal(picked.refusal);
  }

  function attach(): void {
    if (isPicking) return;
    if (room > 0) {
      setPicking(true);
      // A failed pick is turned into a message first, so that `isPicking` is then reset as after a
      // success.
      void pick()
        .catch(() => sayRefusal())
        .then(() => setPicking(false));
    } else if (photos.length >= CHAT_IMAGES_PER_SEND) sayLimit();
    else visit.sayNoPhotosLeft();
  }

  return { photos, setPhotos, isPicking, hasRoom: room > 0, attach };
}
