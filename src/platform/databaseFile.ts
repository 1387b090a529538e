import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

export type SqlValue = string | number | null;

export interface RunResult {
  readonly lastInsertRowId: number;
  readonly changes: number;
}

/** A connection to one SQLite file. In statements, "?" stands for a parameter. */
export interface DatabaseFile {
  run(sql: string, values: SqlValue[]): Promise<RunResult>;
  first<Row>(sql: string, values: SqlValue[]): Promise<Row | null>;
  all<Row>(sql: string, values: SqlValue[]): Promise<Row[]>;
  /** Runs several statements without parameters. */
  script(sql: string): Promise<void>;
  close(): Promise<void>;
}

/** Prepares a statement again if `expo-sqlite` has lost the native object that it had just created. */
function retryPrepareOnSharedObjectRace(connection: SQLiteDatabase): void {
  const prepare = connection.prepareAsync.bind(connection);
  connection.prepareAsync = (sql) =>
    prepare(sql).catch((error) => {
      if (/shared ?object/i.test(String(error?.message ?? error))) return prepare(sql);
      throw error;
    });
}

export function databaseFile(connection: SQLiteDatabase): DatabaseFile {
  retryPrepareOnSharedObjectRace(connection);
  return {
    run: (sql, values) => connection.runAsync(sql, values),
    first: (sql, values) => connection.getFirstAsync(sql, values),
    all: (sql, values) => connection.getAllAsync(sql, values),
    script: (sql) => connection.execAsync(sql),
    close: () => connection.closeAsync(),
  };
}

/** Opens a file in the device's folder for databases, and creates the file if it doesn't exist. */
export const openSqliteFile = async (name: string) => databaseFile(await openDatabaseAsync(name));
