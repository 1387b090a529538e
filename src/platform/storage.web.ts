import type { KeyValueStorage } from './storage';

/** All or nothing, like the one statement on Android. */
async function multiSet(pairs: [string, string][]): Promise<void> {
  const replaced: [string, string | null][] = [];
  try {
    for (const [key, value] of pairs) {
      const before = localStorage.getItem(key);
      localStorage.setItem(key, value);
      replaced.unshift([key, before]);
    }
  } catch (error) {
    for (const [key, before] of replaced) {
      if (before === null) localStorage.removeItem(key);
      else localStorage.setItem(key, before);
    }
    throw error;
  }
}

export const storage: KeyValueStorage = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  multiGet: async (keys) => keys.map((key) => [key, localStorage.getItem(key)]),
  multiSet,
  multiRemove: async (keys) => {
    for (const key of keys) localStorage.removeItem(key);
  },
  getSync: (key) => localStorage.getItem(key),
  setSync: (key, value) => localStorage.setItem(key, value),
};
