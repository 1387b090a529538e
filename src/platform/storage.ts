import { openDatabaseSync } from 'expo-sqlite';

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

interface Row {
  readonly key: string;
  readonly value: string;
}

// One connection, and one statement for each call: any transaction would lock the synchronous write out.
const database = openDatabaseSync('ExpoSQLiteStorage');
database.execSync('CREATE TABLE IF NOT EXISTS storage (key TEXT PRIMARY KEY NOT NULL, value TEXT)');

const select = (keys: string[]) => `SELECT key, value FROM storage WHERE key IN (${keys.map(() => '?')})`;
const upsert = (pairs: unknown[]) => `INSERT INTO storage (key, value) VALUES ${pairs.map(() => '(?, ?)')}
  ON CONFLICT (key) DO UPDATE SET value = excluded.value`;

async function multiGet(keys: string[]): Promise<[string, string | null][]> {
  const rows = await database.getAllAsync<Row>(select(keys), keys);
  const found = new Map(rows.map(({ key, value }) => [key, value]));
  return keys.map((key) => [key, found.get(key) ?? null]);
}

async function multiSet(pairs: [string, string][]): Promise<void> {
  if (pairs.length > 0) await database.runAsync(upsert(pairs), pairs.flat());
}

async function multiRemove(keys: string[]): Promise<void> {
  await database.runAsync(`DELETE FROM storage WHERE key IN (${keys.map(() => '?')})`, keys);
}

export const storage: KeyValueStorage = {
  get: async (key) => (await multiGet([key]))[0]?.[1] ?? null,
  set: (key, value) => multiSet([[key, value]]),
  remove: (key) => multiRemove([key]),
  multiGet,
  multiSet,
  multiRemove,
  getSync: (key) => database.getFirstSync<Row>(select([key]), [key])?.value ?? null,
  setSync: (key, value) => void database.runSync(upsert([key]), [key, value]),
};
