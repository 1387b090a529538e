import { forEachScope } from '@/core/accountScope';
import { createSignal } from '@/core/signal';
import { isWithin } from '@/core/time';
import { lastSocialWriteAt } from './groupApi';
import { subscribeTimerStatus } from './ownStatus';
import type { GroupChatState } from './records';

export type ChatChange = { groupId: string } & Partial<GroupChatState>;

/** The user has read or muted a chat, which a list that is still fresh doesn't know. */
export const chatChanged = createSignal<ChatChange>();

/** `at` is when the load began: whatever happened after that may be missing from the value. */
const entries = new Map<string, { at: number; value: unknown }>();
const loads = new Map<string, Promise<unknown>>();
let timerChangedAt = 0;
let isWatching = false;

function watch(): void {
  isWatching = true;
  subscribeTimerStatus(() => {
    timerChangedAt = Date.now();
  });
  forEachScope((scope) => scope.onClose(clearGroupCache));
}

/** Whether what began to load at this instant is young enough, and knows of the user's last write. */
export const isFresh = (at: number, maxAge: number) => isWithin(maxAge, at) && at > lastSocialWriteAt();

/**
 * While the entry is fresh, and knows of the last change of the user's timer, it gives the very same object. Callers of
 * one key share a load, forced or not.
 */
export function fetchCached<Value>(
  key: string,
  maxAge: number,
  load: () => Promise<Value>,
  { force = false } = {},
): Promise<Value> {
  if (!isWatching) watch();
  const entry = entries.get(key);
  if (entry && entry.at > timerChangedAt && isFresh(entry.at, maxAge) && !force)
    return Promise.resolve(entry.value as Value);
  const running = loads.get(key);
  if (running) return running as Promise<Value>;

  const at = Date.now();
  const isWanted = () => loads.get(key) === loading;
  const loading: Promise<Value> = load()
    .then((value) => {
      if (isWanted()) entries.set(key, { at, value });
      return value;
    })
    .finally(() => isWanted() && loads.delete(key));
  loads.set(key, loading);
  return loading;
}

/** The cached value, however old. */
export const peek = <Value>(key: string) => (entries.get(key)?.value ?? null) as Value | null;

/** Changes a cached value, which keeps its age. */
export function patch<Value>(key: string, change: (value: Value) => Value): void {
  const entry = entries.get(key);
  if (entry) entry.value = change(entry.value as Value);
}

/** What is cached of a group is to be loaded anew. */
export function outdate(groupId: string): void {
  for (const [key, entry] of entries) if (key.includes(groupId)) entry.at = 0;
}

function clearGroupCache(): void {
  entries.clear();
  loads.clear();
}
