import type { KeyValueStorage } from './storage';

export const storage: KeyValueStorage = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  multiGet: async (keys) => keys.map((key) => [key, localStorage.getItem(key)]),
  multiSet: async (pairs) => {
    for (const [key, value] of pairs) localStorage.setItem(key, value);
  },
  multiRemove: async (keys) => {
    for (const key of keys) localStorage.removeItem(key);
  },
  getSync: (key) => localStorage.getItem(key),
  setSync: (key, value) => localStorage.setItem(key, value),
};
