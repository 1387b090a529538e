import { kvStore } from '@/core/kvStore';
import { readStored } from '@/groups/storedJson';

const keyOf = (name: string, userId: string) => `screen_cache_v1:${name}:${userId}`;

/** Returns what a screen last showed this user, so that it can show that while it loads. */
export const readScreenCache = <Value extends object>(name: string, userId: string) =>
  readStored<Value>(keyOf(name, userId));

export function writeScreenCache(name: string, userId: string, value: object): void {
  kvStore.setItem(keyOf(name, userId), JSON.stringify(value)).catch(() => {});
}
