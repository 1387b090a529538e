import { forEachScope } from '@/core/accountScope';
import { createSignal } from '@/core/signal';
import { isWithin } from '@/core/time';
import { lastSocialWriteAt } from './groupApi';
import { subscribeTimerStatus } from './ownStatus';
import type { GroupChatState } from './records';

export type ChatChange = { groupId: string } & Partial<GroupChatState>;

/** Emitted when the user has read or muted a chat, so that the list of groups shows it without reloading. */
export const chatChanged = createSignal<ChatChange>();

/** `at` is when the load began, because the value may lack anything that happened after that. */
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

/**
 * Returns whether data whose load began at `at` is younger than `maxAge`, and than the last change
 * (`lastSocialWriteAt`).
 */
export const isFresh = (at: number, maxAge: number) => isWithin(maxAge, at) && at > lastSocialWriteAt();

/**
 * Returns the cached object itself while it is fresh, and newer than the last change of the user's timer.
 * Otherwise loads the value again. Calls with the same key share a running load, even with `force`.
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

/** Marks everything cached of a group as outdated, so that it is loaded again when next needed. */
export function outdate(groupId: string): void {
  for (const [key, entry] of entries) if (key.includes(groupId)) entry.at = 0;
}

function clearGroupCache(): void {
  entries.clear();
  loads.clear();
}
