import { storage } from '@/platform/storage';
import { createStoreQueue } from './restart';
import { wait } from './time';

const MAX_RETRIES = 3;
const FIRST_WAIT_MS = 50;

const isLocked = (error: unknown) =>
  String((error as Error | undefined)?.message ?? error).includes('database is locked');

async function withRetry<T>(operation: () => Promise<T>): Promise<T> {
  for (let attempt = 0; ; attempt++) {
    try {
      return await operation();
    } catch (error) {
      if (!isLocked(error) || attempt === MAX_RETRIES) throw error;
      await wait(FIRST_WAIT_MS * 2 ** attempt);
    }
  }
}

const queue = createStoreQueue();
const enqueue = <T>(operation: () => Promise<T>) => queue(() => withRetry(operation));

/** Stores small texts by key. Operations run one after another, except the synchronous ones. */
export const kvStore = {
  getItem: (key: string) => enqueue(() => storage.get(key)),
  setItem: (key: string, value: string) => enqueue(() => storage.set(key, value)),
  removeItem: (key: string) => enqueue(() => storage.remove(key)),
  multiGet: (keys: string[]) => enqueue(() => storage.multiGet(keys)),
  multiSet: (pairs: [string, string][]) => enqueue(() => storage.multiSet(pairs)),
  multiRemove: (keys: string[]) => enqueue(() => storage.multiRemove(keys)),
  getItemSync: (key: string) => storage.getSync(key),
  setItemSync: (key: string, value: string) => storage.setSync(key, value),
};
