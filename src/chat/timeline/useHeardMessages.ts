import { useEffect, useEffectEvent, useRef } from 'react';
import { screenReader } from '@/platform/screenReader';
import { lineOf, senderName } from '../names';
import { MessageState } from '../records';
import type { Visit } from '../screen/visit';

/** Makes screen readers announce new messages from others while `isHeard`, but no earlier ones. */
export function useHeardMessages({ room }: Visit, isHeard: boolean, newestSeq = 0): void {
  const heard = useRef<number>(undefined);
  const sayNew = useEffectEvent((after: number) => {
    const { messages, profiles, me } = room.getView();
    const people = { profiles, meId: me?.profileId };
    const said = messages
      .filter(
        ({ seq, sender, state }) => seq > after && state === MessageState.normal && sender !== people.meId,
      )
      .filter(({ sender }) => !me?.blocked.includes(sender))
      .map((m) => `${senderName(people, m.sender)}, ${lineOf(m, 'said')}`)
      .reverse();
    if (said.length > 0) screenReader.announce(said.join('. '));
  });
  useEffect(() => {
    if (isHeard && heard.current !== undefined) sayNew(heard.current);
    heard.current = isHeard ? newestSeq : undefined;
  }, [isHeard, newestSeq]);
}
