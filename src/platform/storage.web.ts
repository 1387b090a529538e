import type { KeyValueStorage } from './storage';

type Change = readonly [key: string, value: string | null];

// Browsers write `localStorage` up to a minute late. If the browser is killed before that, a run that was
// stopped or paused would continue at the next launch. So each change also goes into a ledger in IndexedDB,
// which is written at once. `localStorage` holds the number of its latest change. If the ledger has later
// changes, `localStorage` has lost them.
const NUMBER_KEY = 'storage_changes';
const LEDGER = 'changes';

let ledger: IDBDatabase | undefined;

const latest = () => Number(localStorage.getItem(NUMBER_KEY));

function put([key, value]: Change): void {
  if (value === null) localStorage.removeItem(key);
  else localStorage.setItem(key, value);
}

const result = <Value>(request: IDBRequest<Value>) =>
  new Promise<Value>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

function openLedger(): Promise<IDBDatabase> {
  const request = indexedDB.open('marlevo-storage', 1);
  request.onupgradeneeded = () =>
    request.result.createObjectStore(LEDGER, { keyPath: 'key' }).createIndex('number', 'number');
  return result(request);
}

/** Restores what `localStorage` has lost. Await this before the first use. */
export async function restoreStorage(): Promise<void> {
  try {
    ledger = await openLedger();
    const byNumber = ledger.transaction(LEDGER).objectStore(LEDGER).index('number');
    const lost = await result(byNumber.getAll(IDBKeyRange.lowerBound(latest(), true)));
    for (const { key, value } of lost) put([key, value]);
    if (lost.length > 0) put([NUMBER_KEY, String(lost.at(-1).number)]);
  } catch {
    // Continue with what `localStorage` has.
  }
}

function enter(changes: readonly Change[], number: number): void {
  try {
    const entry = ledger?.transaction(LEDGER, 'readwrite', { durability: 'strict' });
    for (const [key, value] of changes) entry?.objectStore(LEDGER).put({ key, value, number });
    // Without this, the change would be lost if the page is closed now.
    entry?.commit();
  } catch {
    // The browser has closed the ledger, for example because it deletes the site's data.
  }
}

/** Makes all changes or none, like the single statement on Android. */
function change(changes: readonly Change[]): void {
  // Higher than the number of any lost change, even if `restoreStorage` couldn't read the ledger.
  const number = Math.max(latest() + 1, Date.now());
  const replaced: Change[] = [];
  try {
    for (const next of [...changes, [NUMBER_KEY, String(number)] as const]) {
      const before = localStorage.getItem(next[0]);
      put(next);
      replaced.unshift([next[0], before]);
    }
  } catch (error) {
    for (const before of replaced) put(before);
    throw error;
  }
  enter(changes, number);
}

export const storage: KeyValueStorage = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => change([[key, value]]),
  remove: async (key) => change([[key, null]]),
  multiGet: async (keys) => keys.map((key) => [key, localStorage.getItem(key)]),
  multiSet: async (pairs) => change(pairs),
  multiRemove: async (keys) => change(keys.map((key) => [key, null])),
  getSync: (key) => localStorage.getItem(key),
  setSync: (key, value) => change([[key, value]]),
};
