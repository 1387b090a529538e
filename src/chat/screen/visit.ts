import { useSyncExternalStore } from 'react';
import { useStore } from 'zustand';
import { createSignal } from '@/core/signal';
import type { Room } from '../engine/room';
import type { ChatView } from '../engine/types';
import type { People } from '../names';
import type { ChatMessage } from '../records';
import { createActions } from './actions';
import { createSending } from './sending';
import { createScreenState, type ScreenState } from './state';

/**
 * One visit to a chat: its room, the state of the screen, and all that the user can do. The object stays the
 * same, and each part of the screen selects what it shows, so that little re-renders.
 */
export function createVisit(room: Room) {
  const core = createScreenState(room);
  return { ...core, ...createSending(core), ...createActions(core), quotePressed: createSignal<number>() };
}

export type Visit = ReturnType<typeof createVisit>;

export const useScreenState = <Part>(visit: Visit, select: (state: ScreenState) => Part) =>
  useStore(visit.store, select);

export const useView = <Part>({ room }: Visit, select: (view: ChatView) => Part) =>
  useSyncExternalStore(room.subscribe, () => select(room.getView()));

/** Whether the message is hidden, because its sender is blocked and it wasn't revealed with a tap. */
export function useIsBlocked(
  visit: Visit,
  { sender = '', seq = 0 }: Partial<Pick<ChatMessage, 'sender' | 'seq'>> = {},
): boolean {
  const isBlocked = useView(visit, (view) => view.me?.blocked.includes(sender) ?? false);
  const isRevealed = useScreenState(visit, (state) => state.revealed.includes(seq));
  return isBlocked && !isRevealed;
}

export function usePeople(visit: Visit): People {
  const profiles = useView(visit, (view) => view.profiles);
  const meId = useView(visit, (view) => view.me?.profileId);
  return { profiles, meId };
}
