import { accessSync, chmodSync, constants, existsSync, mkdirSync, statfsSync } from 'node:fs';
import { dirname } from 'node:path';
import { SECOND_MS } from '@/core/time';
import { openSqlite } from '@/platform/nodeSqlite';

export type SqlValue = string | number | Uint8Array | null;

/** Synchronous, so no request ever sees another one's half-done work. Values stand as "?" in a statement. */
export interface ServerDatabase {
  /** Returns how many rows changed. */
  run(sql: string, ...values: SqlValue[]): number;
  first<Row>(sql: string, ...values: SqlValue[]): Row | undefined;
  all<Row>(sql: string, ...values: SqlValue[]): Row[];
  script(sql: string): void;
  /**
   * Makes a family's tables or brings those of an older file up to date. The first step creates them, and each later
   * one changes what those before it left; a file runs every step once.
   */
  upgrade(family: string, ...steps: string[]): void;
  /** All of the work or, when it throws, none. Inside another transaction it joins that one. */
  transaction<Result>(work: () => Result): Result;
  /** The same without waiting for the disk: for what can be had again, should a power failure take it. */
  quickTransaction<Result>(work: () => Result): Result;
  /**
   * What was deleted leaves the log beside the file, too. While another program reads, such as a backup, it can't: then
   * nobody waits, and it is tried again until it has worked.
   */
  emptyLog(): void;
  /** A file that no copy of the database takes along. There is none beside one in memory. */
  beside(name: string): string | undefined;
  close(): void;
}

export const IN_MEMORY = ':memory:';

class InUse extends Error {}

/**
 * Keeps a second server away: the lock that SQLite holds on a small file beside the data ends with this process, however
 * that ends. The data itself stays free for other programs.
 */
function takeOver(path: string): () => void {
  const folder = dirname(path);
  mkdirSync(folder, { recursive: true });
  try {
    // Students' data is for no other user of this machine, also in a folder that was copied there.
    chmodSync(folder, 0o700);
  } catch {
    // Some drives know no owners.
  }
  // The system names the file and what is wrong with it, which SQLite doesn't.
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

/** SQLite itself names neither the file nor a way out. */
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

/** Notes which steps each family's tables have been through. What came before the first release kept no such list. */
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

/** What is acknowledged is on the disk. */
const FLUSHING = 'PRAGMA synchronous = FULL';
/** How long a statement waits while another program writes into the file. */
const OTHERS_MS = 5 * SECOND_MS;

/** For a server's own use, or `beside` one. */
export function openDatabase(path: string, { beside = path === IN_MEMORY } = {}): ServerDatabase {
  const release = beside ? () => {} : takeOver(path);
  const file = explained(path, () => openSqlite(path, { timeout: OTHERS_MS }));
  const exec = (sql: string) => explained(path, () => file.script(sql));
  // What is deleted leaves the disk.
  exec(`PRAGMA journal_mode = WAL; ${FLUSHING}; PRAGMA secure_delete = ON`);
  // In KB. With the usual 2000, one look at the global board reads it all anew.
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
  // The server may have ended before it had worked.
  if (!beside) db.emptyLog();
  return db;
}
