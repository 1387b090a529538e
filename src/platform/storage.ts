import Storage from 'expo-sqlite/kv-store';

/** Durable text values under text keys; a key that holds nothing reads as null. */
export interface KeyValueStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  multiGet(keys: string[]): Promise<[string, string | null][]>;
  multiSet(pairs: [string, string][]): Promise<void>;
  multiRemove(keys: string[]): Promise<void>;
  getSync(key: string): string | null;
  /** The value is durable when the call returns. */
  setSync(key: string, value: string): void;
}

export const storage: KeyValueStorage = {
  get: (key) => Storage.getItem(key),
  set: (key, value) => Storage.setItem(key, value),
  remove: async (key) => {
    await Storage.removeItem(key);
  },
  multiGet: (keys) => Storage.multiGet(keys),
  multiSet: (pairs) => Storage.multiSet(pairs),
  multiRemove: (keys) => Storage.multiRemove(keys),
  getSync: (key) => Storage.getItemSync(key),
  setSync: (key, value) => Storage.setItemSync(key, value),
};
