/*
 * Keeps values in a map in memory, so they are gone when the process ends. The synchronous and
 * asynchronous methods share this map, and a missing key reads as null.
 */
import type { KeyValueStorage } from './storage';

const values = new Map<string, string>();
const read = (key: string) => values.get(key) ?? null;

export const storage: KeyValueStorage = {
  get: async (key) => read(key),
  set: async (key, value) => void values.set(key, value),
  remove: async (key) => void values.delete(key),
  multiGet: async (keys) => keys.map((key) => [key, read(key)]),
  multiSet: async (pairs) => {
    for (const [key, value] of pairs) values.set(key, value);
  },
  multiRemove: async (keys) => {
    for (const key of keys) values.delete(key);
  },
  getSync: read,
  setSync: (key, value) => void values.set(key, value),
};
