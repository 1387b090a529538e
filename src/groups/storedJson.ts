import { kvStore } from '@/core/kvStore';

/** An entry of the key-value store that holds a record or a list; a damaged one counts as absent. */
export async function readStored<Value extends object>(key: string): Promise<Value | null> {
  try {
    const value = JSON.parse((await kvStore.getItem(key)) ?? 'null');
    return typeof value === 'object' ? value : null;
  } catch {
    return null;
  }
}
