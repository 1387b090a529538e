import { createStore } from 'zustand';
import type { Room } from '../engine/room';
import type { ChatPhotoPick } from '../engine/types';
import { type ChatMessage, MessageState } from '../records';
import type { ChatAlbumPiece } from '../timeline/rows';

/** In the window. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What a bubble stands for: one message, or the photos of an album with `m` as the first. */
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

/** What one visit of a chat holds besides the room's view. */
export interface ScreenState {
  note?: string;
  /** The seq to which a quote has just led. */
  highlight?: number;
  /** Blocked senders' messages that were tapped open. */
  revealed: number[];
  replyTo?: ChatMessage;
  slowUntil: number;
  open?: 'chatMenu' | 'messageMenu' | 'muteFor' | 'rules';
  /** What waits for the rules to be accepted. */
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

  /** What was withdrawn for everyone leaves whatever is open of it. */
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
