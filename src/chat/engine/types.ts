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
  /** `name` is set once the photo is uploaded. */
  image: (ChatPhotoPick & { name?: string }) | null;
  createdAt: number;
  status: 'sending' | 'failed';
  /** The error code of a failed message. */
  error: string | null;
}

export interface ChatCursor {
  /** The server's changes are applied up to this `rev`. */
  rev: number;
  /** The cache has every message from this `seq` on. 0 if it has none. */
  oldestSeq: number;
  /** Whether the server has older messages. */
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
  /** The error code of a failed load, until the next sync succeeds. */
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

/** Everything that the engine needs from the device, except the cache. Tests replace it. */
export interface ChatDevice {
  appState: AppStateService;
  now(): number;
  /** Returns a function that cancels the timer. */
  after(ms: number, run: () => void): () => void;
  openSocket(path: string): Socket;
  readPhoto(uri: string): Promise<ArrayBuffer>;
  /** Deletes all picked photos except these. */
  keepPicked(uris: readonly string[]): Promise<void>;
  /** Deletes all picked and downloaded photos. */
  forgetPhotos(): Promise<void>;
}
