/*
 * Adapts a synchronous SQLite connection to the promises of `DatabaseFile`. The async wrappers
 * turn an error that SQLite throws into a rejection.
 */
import type { DatabaseFile } from './databaseFile';
import { openSqlite } from './nodeSqlite';

export function openFile(path: string): DatabaseFile {
  const file = openSqlite(path);
  return {
    async run(sql, values) {
      const { changes, lastInsertRowid } = file.run(sql, values);
      return { changes: Number(changes), lastInsertRowId: Number(lastInsertRowid) };
    },
    // `DatabaseFile` promises null when no row matches, so an undefined result is converted.
    first: async <Row>(sql: string, values: (string | number | null)[]) =>
      (file.first(sql, values) as Row | undefined) ?? null,
    all: async <Row>(sql: string, values: (string | number | null)[]) => file.all(sql, values) as Row[],
    script: async (sql) => file.script(sql),
    close: async () => file.close(),
  };
}

/** Unit tests keep their databases in memory. */
export const openDatabaseFile = async (_name: string) => openFile(':memory:');

/**
 * Fills a new in-memory database and stores nothing under the name, so the caller learns only
 * whether `fill` succeeded.
 */
export const replaceDatabaseFile = async (
  _name: string,
  fill: (fresh: DatabaseFile) => Promise<unknown>,
): Promise<void> => void (await fill(openFile(':memory:')));

export const keepDatabases = async (): Promise<unknown> => undefined;
