import { DatabaseSync, type DatabaseSyncOptions, type StatementSync } from 'node:sqlite';

type Value = string | number | Uint8Array | null;

/** SQLite as Node.js brings it: for the server and for tests. Each statement is prepared once. */
export function openSqlite(path: string, options: DatabaseSyncOptions = {}) {
  const file = new DatabaseSync(path, options);
  const statements = new Map<string, StatementSync>();

  function prepared(sql: string): StatementSync {
    const statement = statements.get(sql) ?? file.prepare(sql);
    statements.set(sql, statement);
    return statement;
  }

  // It would bind 5 as 5.0, which in JSON and in texts is another value.
  const bound = (values: readonly Value[]) =>
    values.map((value) => (Number.isSafeInteger(value) ? BigInt(value as number) : value));

  return {
    run: (sql: string, values: readonly Value[] = []) => prepared(sql).run(...bound(values)),
    first: (sql: string, values: readonly Value[] = []) => prepared(sql).get(...bound(values)),
    all: (sql: string, values: readonly Value[] = []) => prepared(sql).all(...bound(values)),
    /** Row by row: the file stays locked until the last one, or until the caller ends it. */
    each: (sql: string, values: readonly Value[] = []) => file.prepare(sql).iterate(...bound(values)),
    script: (sql: string) => file.exec(sql),
    isInTransaction: () => file.isTransaction,
    close: () => file.close(),
  };
}
