import sqlite from 'node-sqlite3-wasm';
import type { DatabaseFile } from './databaseFile';

/** Opens a file by its path. */
export function openFile(path: string): DatabaseFile {
  const connection = new sqlite.Database(path);
  return {
    async run(sql, values) {
      const { changes, lastInsertRowid } = connection.run(sql, values);
      return { changes, lastInsertRowId: Number(lastInsertRowid) };
    },
    first: async <Row>(sql: string, values: (string | number | null)[]) =>
      (connection.get(sql, values) as Row | undefined) ?? null,
    all: async <Row>(sql: string, values: (string | number | null)[]) => connection.all(sql, values) as Row[],
    script: async (sql) => connection.exec(sql),
    close: async () => connection.close(),
  };
}

/** Unit tests keep their databases in memory. */
export const openDatabaseFile = async (_name: string) => openFile(':memory:');

export const replaceDatabaseFile = async (
  _name: string,
  fill: (fresh: DatabaseFile) => Promise<unknown>,
): Promise<void> => void (await fill(openFile(':memory:')));

export const keepDatabases = async (): Promise<unknown> => undefined;
