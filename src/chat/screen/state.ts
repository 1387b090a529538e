import { createStore } from 'zustand';
import type { Room } from '../engine/room';
import type { ChatPhotoPick } from '../engine/types';
import { type ChatMessage, MessageState } from '../records';
import type { ChatAlbumPiece } from '../timeline/rows';

/** In window coordinates. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The content of a bubble: one message, or the photos of an album, with `m` as the first. */
export interface Subject {
  m: ChatMessage;
  pieces: ChatAlbumPiece[];
}

export interface ChatConfirm extends Subject {
  kind: 'delete' | 'report' | 'block' | 'unblock';
}

export interface Draft {
  text: string;
  photos: ChatPhotoPick[];
  replyTo?: ChatMessage;
}

/** The state of one visit to a chat, apart from the room's view. */
export interface ScreenState {
  note?: string;
  /** The `seq` of the message to which a tapped quote has just scrolled. */
  highlight?: number;
  /** The `seq`s of blocked senders' messages that were revealed with a tap. */
  revealed: number[];
  replyTo?: ChatMessage;
  slowUntil: number;
  open?: 'chatMenu' | 'messageMenu' | 'muteFor' | 'rules';
  /** The draft that will be sent once the rules are accepted. */
  stash?: Draft;
  isBusy: boolean;
  selection?: Subject & { rect: Rect };
  confirm?: ChatConfirm;
  sheet?: Subject & { emoji: string };
  viewer?: { uri: string; m: ChatMessage };
  viewerNote?: string;
  isSaving: boolean;
}

const LASTS_MS = { note: 3500, viewerNote: 2500, highlight: 1600 };

export function createScreenState(room: Room) {
  const store = createStore<ScreenState>(() => ({
    revealed: [],
    slowUntil: 0,
    isBusy: false,
    isSaving: false,
  }));
  const timers = new Map<string, ReturnType<typeof setTimeout>>();

  /** Sets a field for a while. The same value again doesn't prolong it. */
  function flash<Field extends keyof typeof LASTS_MS>(field: Field, value: ScreenState[Field]): void {
    if (store.getState()[field] === value) return;
    store.setState({ [field]: value });
    clearTimeout(timers.get(field));
    const clear = () => store.setState({ [field]: undefined });
    timers.set(field, setTimeout(clear, LASTS_MS[field]));
  }

  /** Closes the reply, selection or photo of a message that was deleted or hidden for everyone. */
  function dropWithdrawn(): void {
    const { messages } = room.getView();
    const { replyTo, selection, viewer } = store.getState();
    const isWithdrawn = ({ seq }: ChatMessage) =>
      messages.some((message) => message.seq === seq && message.state !== MessageState.normal);
    if (replyTo && isWithdrawn(replyTo)) store.setState({ replyTo: undefined });
    if (selection?.pieces.some(({ m }) => isWithdrawn(m))) store.setState({ selection: undefined });
    if (viewer && isWithdrawn(viewer.m)) store.setState({ viewer: undefined });
  }

  return {
    room,
    store,
    dropWithdrawn,
    get: store.getState,
    set: (patch: Partial<ScreenState>) => store.setState(patch),
    flash,
    say: (note: string) => flash('note', note),
  };
}

export type ScreenCore = ReturnType<typeof createScreenState>;
