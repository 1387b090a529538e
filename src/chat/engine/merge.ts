import type { ChatMessage, ChatProfileMap } from '../records';
import type { RoomCore } from './roomCore';
import type { ChatOutboxItem } from './types';

export const newerOf = (held: ChatMessage | undefined, given: ChatMessage) =>
  held && held.rev > given.rev ? held : given;

/** Returns the waiting messages that the server doesn't have yet. Deletes the others from the outbox. */
export function withoutEchoed(core: RoomCore, messages: readonly ChatMessage[]) {
  const { pending, me } = core.view;
  const own = messages.filter(({ sender }) => !me || sender === me.profileId);
  const rest = pending.filter((item) => !own.some(({ clientId }) => clientId === item.clientId));
  if (rest.length === pending.length) return pending;
  for (const item of pending) {
    if (!rest.includes(item)) core.dropItem(item.clientId);
  }
  return rest;
}

/** Returns the waiting messages, preceded by those that an earlier launch left unsent. */
export const withStored = ({ view }: RoomCore, stored: ChatOutboxItem[]) => [
  ...stored,
  ...view.pending.filter((item) => !stored.some(({ clientId }) => clientId === item.clientId)),
];

/**
 * Returns `known` itself unless a profile is new or has changed, because every bubble re-renders for a new
 * object.
 */
export function withProfiles(known: ChatProfileMap, given: ChatProfileMap = {}): ChatProfileMap {
  const isKnown = (id: string) => JSON.stringify(known[id]) === JSON.stringify(given[id]);
  return Object.keys(given).every(isKnown) ? known : { ...known, ...given };
}

/**
 * Merges messages from the server into the view and the cache. Both hold an unbroken sequence up to the
 * newest message, so a changed message from before that sequence is left out.
 */
export function apply(core: RoomCore, messages: ChatMessage[], given?: ChatProfileMap, rev?: number): void {
  if (messages.length > 0) {
    const { view } = core;
    const oldestHeld = view.more ? (view.messages.at(-1)?.seq ?? 0) : 0;
    const bySeq = new Map(view.messages.map((message) => [message.seq, message]));
    for (const message of messages) {
      const place = message.seq >= oldestHeld ? bySeq : core.unheld;
      place.set(message.seq, newerOf(place.get(message.seq), message));
      if (!core.serverMore) core.oldestSeq = Math.min(core.oldestSeq || message.seq, message.seq);
    }
    const profiles = withProfiles(view.profiles, given);
    core.saveMessages(
      messages.filter(({ seq }) => seq >= core.oldestSeq),
      profiles === view.profiles ? undefined : given,
    );
    core.set({
      messages: [...bySeq.values()].sort((a, b) => b.seq - a.seq),
      profiles,
      pending: withoutEchoed(core, messages),
    });
  }
  if (rev === undefined || rev <= core.rev) return;
  core.rev = rev;
  core.saveCursor();
}
