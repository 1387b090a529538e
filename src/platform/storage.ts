import { openDatabaseSync, type SQLiteDatabase } from 'expo-sqlite';
import { replaceContent } from './damagedFile';
import { insertion, isDamage, readableRows, type Row as StoredRow } from './rescue';

/** Stores texts under keys, durably. A key without a value reads as null. */
export interface KeyValueStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  multiGet(keys: string[]): Promise<[string, string | null][]>;
  multiSet(pairs: [string, string][]): Promise<void>;
  multiRemove(keys: string[]): Promise<void>;
  getSync(key: string): string | null;
  /** On a phone, the value is durable when the call returns. */
  setSync(key: string, value: string): void;
}

interface Row {
  readonly key: string;
  readonly value: string;
}

const NAME = 'ExpoSQLiteStorage';
const SCHEMA = 'CREATE TABLE IF NOT EXISTS storage (key TEXT PRIMARY KEY NOT NULL, value TEXT)';

// Uses one connection, and one statement per call: during a transaction, `setSync` couldn't write.
let file: SQLiteDatabase | undefined;
let hasTable = false;
/** The rows rescued from a damaged file: read-only, until there is space to replace the file. */
let rescued: SQLiteDatabase | undefined;

function opened(): SQLiteDatabase {
  if (rescued) return rescued;
  file ??= openDatabaseSync(NAME);
  if (!hasTable) file.execSync(SCHEMA);
  hasTable = true;
  return file;
}

function rescue(damaged: SQLiteDatabase): SQLiteDatabase {
  // Without this, nothing can be read from a truncated file.
  damaged.execSync('PRAGMA writable_schema = ON');
  const steps = readableRows('storage');
  let step = steps.next();
  while (!step.done) {
    let rows: StoredRow[] | undefined;
    try {
      rows = damaged.getAllSync(step.value.sql, step.value.values);
    } catch {
      // `readableRows` leaves out what can't be read.
    }
    step = steps.next(rows);
  }
  const fresh = openDatabaseSync(':memory:', { useNewConnection: true });
  fresh.execSync(SCHEMA);
  if (step.value.length > 0) {
    const { sql, values } = insertion('storage', step.value);
    fresh.runSync(sql, values);
  }
  fresh.execSync('PRAGMA query_only = ON');
  return fresh;
}

/** Whether the file is empty, because there was no space to create the table. Replacing it loses nothing. */
const isNew = (file: SQLiteDatabase) =>
  !hasTable && file.getFirstSync('SELECT 1 FROM sqlite_master') === null;

/** Returns a database for the retry if the file was the cause of the error, and rethrows any other error. */
function mended(error: unknown): SQLiteDatabase {
  if (!file || !(rescued || isDamage(error) || isNew(file))) throw error;
  rescued ??= rescue(file);
  try {
    file = replaceContent(NAME, file, rescued);
    rescued = undefined;
  } catch {
    // The next write tries again to replace the file.
  }
  return opened();
}

function now<Result>(work: (file: SQLiteDatabase) => Result): Result {
  try {
    return work(opened());
  } catch (error) {
    return work(mended(error));
  }
}

async function later<Result>(work: (file: SQLiteDatabase) => Promise<Result>): Promise<Result> {
  try {
    return await work(opened());
  } catch (error) {
    return work(mended(error));
  }
}

const select = (keys: string[]) => `SELECT key, value FROM storage WHERE key IN (${keys.map(() => '?')})`;
const upsert = (pairs: unknown[]) => `INSERT INTO storage (key, value) VALUES ${pairs.map(() => '(?, ?)')}
  ON CONFLICT (key) DO UPDATE SET value = excluded.value`;

async function multiGet(keys: string[]): Promise<[string, string | null][]> {
  const rows = await later((file) => file.getAllAsync<Row>(select(keys), keys));
  const found = new Map(rows.map(({ key, value }) => [key, value]));
  return keys.map((key) => [key, found.get(key) ?? null]);
}

async function multiSet(pairs: [string, string][]): Promise<void> {
  if (pairs.length > 0) await later((file) => file.runAsync(upsert(pairs), pairs.flat()));
}

async function multiRemove(keys: string[]): Promise<void> {
  await later((file) => file.runAsync(`DELETE FROM storage WHERE key IN (${keys.map(() => '?')})`, keys));
}

export const storage: KeyValueStorage = {
  get: async (key) => (await multiGet([key]))[0]?.[1] ?? null,
  set: (key, value) => multiSet([[key, value]]),
  remove: (key) => multiRemove([key]),
  multiGet,
  multiSet,
  multiRemove,
  getSync: (key) => now((file) => file.getFirstSync<Row>(select([key]), [key])?.value ?? null),
  setSync: (key, value) => void now((file) => file.runSync(upsert([key]), [key, value])),
};
