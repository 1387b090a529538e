import { kvStore } from '@/core/kvStore';

/** Reads an object or a list from the key-value store. Returns null if it is missing or damaged. */
export async function readStored<Value extends object>(key: string): Promise<Value | null> {
  try {
    const value = JSON.parse((await kvStore.getItem(key)) ?? 'null');
    return typeof value === 'object' ? value : null;
  } catch {
    return null;
  }
}
