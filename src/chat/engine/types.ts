import type { Socket } from '@/core/liveLine';
import type { AppStateService } from '@/platform/appState';
import type { ChatMessage, ChatProfileMap, ChatSelf } from '../records';

/** A picked photo, made small enough to send. */
export interface ChatPhotoPick {
  uri: string;
  w: number;
  h: number;
  thumb?: string;
}

export interface ChatOutboxItem {
  clientId: string;
  groupId: string;
  text: string;
  replyTo: number | null;
  /** It has a name once it is uploaded. */
  image: (ChatPhotoPick & { name?: string }) | null;
  createdAt: number;
  status: 'sending' | 'failed';
  /** The code of the refusal. */
  error: string | null;
}

export interface ChatCursor {
  /** The change number up to which the server's changes are applied. */
  rev: number;
  /** The cache holds every message from this one on; 0 while it holds none. */
  oldestSeq: number;
  /** The server has older ones. */
  more: boolean;
  me: ChatSelf | null;
}

interface ChatPhotoQuota {
  at: number;
  resetAt: number;
}

/** All that a screen shows of a chat. It is replaced at each change, never changed in place. */
export interface ChatView {
  status: 'loading' | 'ready' | 'error' | 'disabled' | 'gone';
  /** The code of the last failure. */
  error: string | null;
  /** Newest first. */
  messages: ChatMessage[];
  /** In the order of sending. */
  pending: ChatOutboxItem[];
  profiles: ChatProfileMap;
  me: ChatSelf | null;
  more: boolean;
  loadingOlder: boolean;
  live: boolean;
  photoQuota: ChatPhotoQuota | null;
}

/** What the engine needs of the world besides its cache, so that tests can hand it another. */
export interface ChatDevice {
  appState: AppStateService;
  now(): number;
  /** Returns what cancels the timer. */
  after(ms: number, run: () => void): () => void;
  openSocket(path: string): Socket;
  readPhoto(uri: string): Promise<ArrayBuffer>;
  /** Deletes the photos that were picked and aren't waiting any more. */
  keepPicked(uris: readonly string[]): Promise<void>;
  /** Deletes all photos. */
  forgetPhotos(): Promise<void>;
}
