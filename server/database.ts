import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import sqlite from 'node-sqlite3-wasm';
import { Refusal } from './http';

export type SqlValue = string | number | Uint8Array | null;

/** Synchronous, so no request ever sees another one's half-done work. Values stand as "?" in a statement. */
export interface ServerDatabase {
  /** Returns how many rows changed. */
  run(sql: string, ...values: SqlValue[]): number;
  first<Row>(sql: string, ...values: SqlValue[]): Row | undefined;
  all<Row>(sql: string, ...values: SqlValue[]): Row[];
  script(sql: string): void;
  /**
   * Makes a family's tables or brings those of an older file up to date. The first step creates them, and each
   * later one changes what those before it left; a file runs every step once.
   */
  upgrade(family: string, ...steps: string[]): void;
  /** All of the work or, when it throws, none. Inside another transaction it joins that one. */
  transaction<Result>(work: () => Result): Result;
  close(): void;
}

export const IN_MEMORY = ':memory:';

/** The binding cuts a text at its first NUL: the statement would mean another id than the caller named. */
function uncut(values: SqlValue[]): SqlValue[] {
  if (values.some((value) => typeof value === 'string' && value.includes('\0')))
    throw new Refusal(400, 'invalid_request');
  return values;
}

/** Another process may have got the number since: in a container that happens at each start. */
function isHeldByAnother(path: string): boolean {
  try {
    const pid = Number(readFileSync(`${path}.pid`, 'utf8'));
    if (!(pid > 0) || pid === process.pid || !process.kill(pid, 0)) return false;
    // Only Linux tells which files a process has open.
    const openFiles = `/proc/${pid}/fd`;
    if (!existsSync(openFiles)) return true;
    const { dev, ino } = statSync(path);
    return readdirSync(openFiles).some((name) => {
      const file = statSync(`${openFiles}/${name}`, { throwIfNoEntry: false });
      return file?.dev === dev && file.ino === ino;
    });
  } catch {
    return false;
  }
}

/** The binding locks a file with a folder, which a killed process leaves behind. */
function takeOver(path: string): void {
  mkdirSync(dirname(path), { recursive: true });
  if (isHeldByAnother(path)) {
    throw new Error(`Another server is using ${path}. If none is, remove ${path}.pid.`);
  }
  writeFileSync(`${path}.pid`, String(process.pid));
  rmSync(`${path}.lock`, { recursive: true, force: true });
}

/** SQLite itself names neither the file nor a way out. */
function explained<Result>(path: string, work: () => Result): Result {
  try {
    return work();
  } catch (error) {
    if (!/malformed|not a database/.test(String(error))) throw error;
    const advice =
      'Stop the server and put the last backup of its folder back. Without one, move the file away: ' +
      'the server begins anew, and devices send their sessions again once their students have signed in.';
    throw new Error(`${path} is damaged. ${advice}`, { cause: error });
  }
}

export function openDatabase(path: string): ServerDatabase {
  if (path !== IN_MEMORY) takeOver(path);
  const connection = new sqlite.Database(path);
  const exec = (sql: string) => explained(path, () => connection.exec(sql));
  // The binding has no shared memory: its write-ahead log works only with the exclusive lock.
  exec('PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA foreign_keys = ON');
  // What is deleted leaves the file too.
  exec('PRAGMA secure_delete = ON');
  exec('CREATE TABLE IF NOT EXISTS schema_steps (family TEXT PRIMARY KEY, done INTEGER NOT NULL)');
  const db: ServerDatabase = {
    run: (sql, ...values) => explained(path, () => connection.run(sql, uncut(values)).changes),
    first: <Row>(sql: string, ...values: SqlValue[]) =>
      explained(path, () => connection.get(sql, uncut(values)) ?? undefined) as Row | undefined,
    all: <Row>(sql: string, ...values: SqlValue[]) =>
      explained(path, () => connection.all(sql, uncut(values))) as Row[],
    script: exec,
    upgrade(family, ...steps) {
      const known = db.first<{ done: number }>('SELECT done FROM schema_steps WHERE family = ?', family);
      const done = known?.done ?? 0;
      if (done === steps.length) return;
      if (done > steps.length) throw new Error(`A newer version has changed the tables of ${path}.`);
      db.transaction(() => {
        for (const step of steps.slice(done)) exec(step);
        db.run('REPLACE INTO schema_steps VALUES (?, ?)', family, steps.length);
      });
    },
    transaction(work) {
      if (connection.inTransaction) return work();
      exec('BEGIN');
      try {
        const result = work();
        exec('COMMIT');
        return result;
      } finally {
        if (connection.inTransaction) connection.exec('ROLLBACK');
      }
    },
    close() {
      connection.close();
      if (path !== IN_MEMORY) rmSync(`${path}.pid`, { force: true });
    },
  };
  return db;
}
