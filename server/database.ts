import { accessSync, chmodSync, constants, existsSync, mkdirSync, statfsSync } from 'node:fs';
import { dirname } from 'node:path';
import { SECOND_MS } from '@/core/time';
import { openSqlite } from '@/platform/nodeSqlite';

export type SqlValue = string | number | Uint8Array | null;

/**
 * All methods are synchronous, so no request sees another's half-done work. "?" in SQL stands for a value.
 */
export interface ServerDatabase {
  /** Returns how many rows changed. */
  run(sql: string, ...values: SqlValue[]): number;
  first<Row>(sql: string, ...values: SqlValue[]): Row | undefined;
  all<Row>(sql: string, ...values: SqlValue[]): Row[];
  script(sql: string): void;
  /**
   * Creates a family's tables, or upgrades those of an older file. The first step creates them, and each
   * later step changes what the earlier ones left. Each step runs only once for a file.
   */
  upgrade(family: string, ...steps: string[]): void;
  /** Does all of the work or, if it throws, none. Inside another transaction, it becomes part of that. */
  transaction<Result>(work: () => Result): Result;
  /**
   * Like `transaction`, but without waiting for the disk. A power failure may undo it, so use it only for
   * data that can be made again.
   */
  quickTransaction<Result>(work: () => Result): Result;
  /**
   * Removes deleted data from the write-ahead log too. That is impossible while another program reads, such
   * as a backup: then this returns at once, and retries every second until it works.
   */
  emptyLog(): void;
  /**
   * Returns the path of a file next to the database, which copies of the database don't include. Undefined
   * for a database in memory.
   */
  beside(name: string): string | undefined;
  close(): void;
}

export const IN_MEMORY = ':memory:';

class InUse extends Error {}

/**
 * Keeps a second server from opening the database until this process ends, even by a crash, or calls the
 * returned function. SQLite locks only a small file next to the database, so other programs can still use it.
 */
function takeOver(path: string): () => void {
  const folder = dirname(path);
  mkdirSync(folder, { recursive: true });
  try {
    // No other user of this machine may read students' data, even if the folder was copied from elsewhere.
    chmodSync(folder, 0o700);
  } catch {
    // Some drives don't support permissions.
  }
  // The errors of `accessSync` name the file and what is wrong with it, unlike SQLite's.
  for (const file of [folder, path, ...['-lock', '-wal', '-shm'].map((end) => path + end)])
    if (existsSync(file)) accessSync(file, constants.R_OK | constants.W_OK);
  const lock = openSqlite(`${path}-lock`);
  try {
    lock.script('PRAGMA journal_mode = MEMORY; BEGIN EXCLUSIVE');
  } catch (error) {
    lock.close();
    if (!String(error).includes('locked')) throw error;
    throw new InUse(`Another server is using ${path}.`, { cause: error });
  }
  return lock.close;
}

const ANEW =
  'the server begins anew, and devices send their sessions again once their students have signed in.';

/** Adds the file's path to SQLite's errors about the disk or a damaged file, and advice if it is damaged. */
function explained<Result>(path: string, work: () => Result): Result {
  try {
    return work();
  } catch (error) {
    const { message } = error as Error;
    if (/I\/O|is full|unable to open|readonly/.test(message)) {
      const isFull = message.includes('is full') || statfsSync(dirname(path)).bavail === 0;
      throw new Error(`${path} can't be used: ${isFull ? 'the disk is full' : message}.`, { cause: error });
    }
    if (!/malformed|not a database/.test(message)) throw error;
    const advice =
      'Stop the server and go back to the last backup, as the README says. Without one, move the file away: ';
    throw new Error(`${path} is damaged. ${advice}${ANEW}`, { cause: error });
  }
}

/** Creates the table that counts each family's upgrade steps. Refuses files from before the first release. */
function prepare(path: string, file: ReturnType<typeof openSqlite>): void {
  const tables = file.all('SELECT name FROM sqlite_master', []) as { name: string }[];
  if (tables.some(({ name }) => name === 'upgrades')) return;
  if (tables.length > 0) {
    throw new Error(`${path} is from before version 1.0.0. Move the folder ${dirname(path)} away: ${ANEW}`);
  }
  file.script('CREATE TABLE upgrades (family TEXT PRIMARY KEY, done INTEGER NOT NULL)');
}

/** Whether a server has the file open. */
export function isServed(path: string): boolean {
  try {
    takeOver(path)();
    return false;
  } catch (error) {
    if (error instanceof InUse) return true;
    throw error;
  }
}

/** Makes each commit wait until its data is on the disk. */
const FLUSHING = 'PRAGMA synchronous = FULL';
/** How long a statement waits while another program writes into the file. */
const OTHERS_MS = 5 * SECOND_MS;

/** Opens the database as its server or, with `beside`, while a server may have it open. */
export function openDatabase(path: string, { beside = path === IN_MEMORY } = {}): ServerDatabase {
  const release = beside ? () => {} : takeOver(path);
  const file = explained(path, () => openSqlite(path, { timeout: OTHERS_MS }));
  const exec = (sql: string) => explained(path, () => file.script(sql));
  // `secure_delete` overwrites deleted data on the disk.
  exec(`PRAGMA journal_mode = WAL; ${FLUSHING}; PRAGMA secure_delete = ON`);
  // In KB. With the default of 2000, each request for the global board would read all of it from the disk.
  exec('PRAGMA cache_size = -32000');
  explained(path, () => prepare(path, file));
  let nextTry: ReturnType<typeof setTimeout> | undefined;
  const db: ServerDatabase = {
    run: (sql, ...values) => explained(path, () => Number(file.run(sql, values).changes)),
    first: <Row>(sql: string, ...values: SqlValue[]) =>
      explained(path, () => file.first(sql, values)) as Row | undefined,
    all: <Row>(sql: string, ...values: SqlValue[]) => explained(path, () => file.all(sql, values)) as Row[],
    script: exec,
    upgrade(family, ...steps) {
      const known = db.first<{ done: number }>('SELECT done FROM upgrades WHERE family = ?', family);
      const done = known?.done ?? 0;
      if (done === steps.length) return;
      if (done > steps.length) {
        const advice = 'Start that one, or go back to a backup from before, as the README says.';
        throw new Error(`A newer version has changed ${path}. ${advice}`);
      }
      db.transaction(() => {
        for (const step of steps.slice(done)) exec(step);
        db.run('REPLACE INTO upgrades VALUES (?, ?)', family, steps.length);
      });
    },
    transaction(work) {
      if (file.isInTransaction()) return work();
      exec('BEGIN IMMEDIATE');
      try {
        const result = work();
        exec('COMMIT');
        return result;
      } finally {
        if (file.isInTransaction()) file.script('ROLLBACK');
      }
    },
    quickTransaction(work) {
      if (file.isInTransaction()) return work();
      exec('PRAGMA synchronous = NORMAL');
      try {
        return db.transaction(work);
      } finally {
        exec(FLUSHING);
      }
    },
    emptyLog() {
      clearTimeout(nextTry);
      nextTry = setTimeout(db.emptyLog, SECOND_MS).unref();
      exec('PRAGMA busy_timeout = 0');
      try {
        if (db.first<{ busy: number }>('PRAGMA wal_checkpoint(TRUNCATE)')!.busy === 0) clearTimeout(nextTry);
      } catch (error) {
        console.error('What was deleted is still in the log:', error);
      }
      exec(`PRAGMA busy_timeout = ${OTHERS_MS}`);
    },
    beside: (name) => (path === IN_MEMORY ? undefined : `${path}.${name}`),
    close() {
      clearTimeout(nextTry);
      file.close();
      release();
    },
  };
  // The server may have stopped before it could empty the log.
  if (!beside) db.emptyLog();
  return db;
}
