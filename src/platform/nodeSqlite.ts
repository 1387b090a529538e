import { DatabaseSync, type DatabaseSyncOptions, type StatementSync } from 'node:sqlite';

type Value = string | number | Uint8Array | null;

/**
 * Opens a file with Node.js's own SQLite, for the server and for tests. Prepares a statement only once,
 * except in `each`.
 */
export function openSqlite(path: string, options: DatabaseSyncOptions = {}) {
  const file = new DatabaseSync(path, options);
  const statements = new Map<string, StatementSync>();

  function prepared(sql: string): StatementSync {
    const statement = statements.get(sql) ?? file.prepare(sql);
    statements.set(sql, statement);
    return statement;
  }

  // As a number, 5 would be bound as 5.0, which is another value in JSON and in texts.
  const bound = (values: readonly Value[]) =>
    values.map((value) => (Number.isSafeInteger(value) ? BigInt(value as number) : value));

  return {
    run: (sql: string, values: readonly Value[] = []) => prepared(sql).run(...bound(values)),
    first: (sql: string, values: readonly Value[] = []) => prepared(sql).get(...bound(values)),
    all: (sql: string, values: readonly Value[] = []) => prepared(sql).all(...bound(values)),
    /** Returns the rows one by one. The file stays locked until the last row, or until the caller stops. */
    each: (sql: string, values: readonly Value[] = []) => file.prepare(sql).iterate(...bound(values)),
    script: (sql: string) => file.exec(sql),
    isInTransaction: () => file.isTransaction,
    close: () => file.close(),
  };
}
