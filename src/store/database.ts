export type SqlValue = string | number | null;

/** A connection, or an open transaction on it. Statements of others never fall into a transaction. */
export interface Database {
  /** Runs one statement with "?" parameters. */
  run(sql: string, ...values: SqlValue[]): Promise<{ lastInsertRowId: number; changes: number }>;
  first<Row>(sql: string, ...values: SqlValue[]): Promise<Row | null>;
  all<Row>(sql: string, ...values: SqlValue[]): Promise<Row[]>;
  /** Runs several statements without parameters. */
  script(sql: string): Promise<void>;
  /**
   * Runs the work and commits, or rolls everything back when it fails. The work must use the handle it is
   * given, also for the store operations it calls: anything else waits until the transaction is over.
   * On the handle of an open transaction, the work joins that one.
   */
  transaction<Result>(work: (tx: Database) => Promise<Result>): Promise<Result>;
}

/** The one open connection to the record. */
export async function getDatabase(): Promise<Database> {
  throw new Error('not built yet');
}
