import { damage } from '@/core/damage';
import { logger } from '@/core/logger';
import { createQueue, type Queue } from '@/core/queue';
import { createStoreQueue } from '@/core/restart';
import { openDatabaseFile, replaceDatabaseFile } from '@/platform/database';
import type { DatabaseFile, RunResult, SqlValue } from '@/platform/databaseFile';
import { isDamage } from '@/platform/rescue';
import { SCHEMA, SCHEMA_STEPS, SCHEMA_VERSION, type SchemaStep } from './schema';
import { rebuildUnreadableSettings } from './unreadableSettings';

/**
 * A connection, or an open transaction on it. Store operations take a `Database` as their last argument: with
 * the handle of a transaction they are part of it, without one they wait for their turn.
 */
export interface Database {
  /** Runs one statement with "?" for its values. */
  run(sql: string, ...values: SqlValue[]): Promise<RunResult>;
  first<Row>(sql: string, ...values: SqlValue[]): Promise<Row | null>;
  all<Row>(sql: string, ...values: SqlValue[]): Promise<Row[]>;
  /** Runs several statements without values. */
  script(sql: string): Promise<void>;
  /**
   * Runs `work` in a transaction, and rolls all of it back if it fails. `work` must use the handle that it
   * gets, and pass it on: an operation without it waits for the end of the transaction, so awaiting it inside
   * `work` would never end. On the handle of an open transaction, `work` joins that one.
   */
  transaction<Result>(work: (tx: Database) => Promise<Result>): Promise<Result>;
}

const statements = (file: DatabaseFile, turn: Queue): Omit<Database, 'transaction'> => ({
  run: (sql, ...values) => turn(() => file.run(sql, values)),
  first: (sql, ...values) => turn(() => file.first(sql, values)),
  all: (sql, ...values) => turn(() => file.all(sql, values)),
  script: (sql) => turn(() => file.script(sql)),
});

async function runTransaction<Result>(file: DatabaseFile, work: (tx: Database) => Promise<Result>) {
  const turn = createQueue();
  let isOver = false;
  const tx: Database = {
    ...statements(file, async (statement) => {
      if (isOver) throw new Error('The transaction is over');
      return turn(statement);
    }),
    transaction: (joining) => joining(tx),
  };
  // If one of several simultaneous statements fails, others may still be running. They have to finish before
  // the transaction ends, and no new ones may start.
  const end = (sql: string) => {
    isOver = true;
    return turn(() => file.script(sql));
  };
  await file.script('BEGIN');
  try {
    const result = await work(tx);
    await end('COMMIT');
    return result;
  } catch (error) {
    // SQLite rolls back some failed transactions by itself. After that, this statement fails.
    await end('ROLLBACK').catch(() => {});
    throw error;
  }
}

export function connect(file: DatabaseFile): Database {
  const turn = createStoreQueue();
  return {
    ...statements(file, turn),
    transaction: (work) => turn(() => runTransaction(file, work)),
  };
}

/** Checks the file itself, because most errors don't show whether it is damaged. */
async function isDamaged(file: DatabaseFile): Promise<boolean> {
  try {
    const sql = 'PRAGMA integrity_check(1)';
    return (await connect(file).first<{ integrity_check: string }>(sql))?.integrity_check !== 'ok';
  } catch (error) {
    return isDamage(error);
  }
}

/** Manages the only connection to a database file. */
export function databaseOpener(name: string, prepare: (db: Database) => Promise<void>) {
  interface Opened {
    readonly file: DatabaseFile;
    readonly db: Database;
  }
  let opened: Promise<Opened> | undefined;
  let wasDamaged = false;

  async function openFile(): Promise<Opened> {
    const file = await openDatabaseFile(name);
    const db = connect(file);
    try {
      await prepare(db);
    } catch (error) {
      wasDamaged = await isDamaged(file);
      await file.close().catch(() => {});
      throw error;
    }
    return { file, db };
  }
  function begin(work: () => Promise<Opened>): Promise<Opened> {
    const attempt = work().catch((error) => {
      if (opened === attempt) opened = undefined;
      throw error;
    });
    opened = attempt;
    return attempt;
  }
  const open = () => opened ?? begin(openFile);

  return {
    /** The first call opens and prepares the file. After a failure, the next call tries again. */
    open: async () => (await open()).db,
    /** Whether the file itself is damaged, so that retrying won't help. */
    isDamaged: () =>
      open().then(
        ({ file }) => isDamaged(file),
        () => wasDamaged,
      ),
    /**
     * Replaces the damaged file with a new one, into which `takeOver` copies what can still be read. The
     * damaged file stays in place until the new one is complete.
     */
    async replace(takeOver: (damaged: Database, fresh: Database) => Promise<unknown>): Promise<void> {
      const before = opened;
      await begin(async () => {
        // A file that couldn't be prepared may still be readable, so it is opened without `prepare`.
        const file = (await before?.catch(() => undefined))?.file ?? (await openDatabaseFile(name));
        await replaceDatabaseFile(name, async (freshFile) => {
          const fresh = connect(freshFile);
          try {
            await prepare(fresh);
            // Without this, nothing can be read from a file whose end is missing.
            await file.script('PRAGMA writable_schema = ON');
            await fresh.transaction((tx) => takeOver(connect(file), tx));
          } finally {
            await file.close().catch(() => {});
          }
        });
        return openFile();
      });
    },
  };
}

/** Runs some work on the database, which it opens first if necessary. */
type Use = <Result>(work: (db: Database) => Promise<Result>) => Promise<Result>;

const through = (use: Use): Database => ({
  run: (sql, ...values) => use((db) => db.run(sql, ...values)),
  first: (sql, ...values) => use((db) => db.first(sql, ...values)),
  all: (sql, ...values) => use((db) => db.all(sql, ...values)),
  script: (sql) => use((db) => db.script(sql)),
  transaction: (work) => use((db) => db.transaction(work)),
});

/**
 * Returns a database that the app can do without. If its file turns out to be damaged, a new one replaces it
 * automatically.
 */
export function selfMending(
  name: string,
  prepare: (db: Database) => Promise<void>,
  takeOver: (damaged: Database, fresh: Database) => Promise<unknown>,
): Database {
  const { open, isDamaged, replace } = databaseOpener(name, prepare);
  return through(async (work) => {
    try {
      return await work(await open());
    } catch (error) {
      if (!(await isDamaged())) throw error;
      logger.warn(`${name} is damaged and gives way to a new file:`, error);
      await replace(takeOver);
      return work(await open());
    }
  });
}

/**
 * Brings the database up to date, and returns the steps that remain after a failure. It is all one
 * transaction, because each transaction has to wait for the disk.
 */
async function updateSchema(tx: Database): Promise<SchemaStep[]> {
  await tx.script(SCHEMA);
  const done = await tx.all<{ id: number }>('SELECT id FROM migrations');
  const columns = await tx.all<{ name: string }>(
    `SELECT tables.name || '.' || columns.name AS name
      FROM sqlite_master AS tables, pragma_table_info(tables.name) AS columns WHERE tables.type = 'table'`,
  );
  const doneIds = new Set(done.map(({ id }) => id));
  const present = new Set(columns.map(({ name }) => name));
  // Older versions of the app also recorded steps that had failed. So a step that adds a column counts as
  // done only if the column exists.
  const isDue = ({ id, adds }: SchemaStep) => (adds ? !present.has(adds) : !doneIds.has(id));

  const keep = (steps: SchemaStep[]) =>
    tx.run(
      `INSERT OR IGNORE INTO migrations (id, name) VALUES ${steps.map(() => '(?, ?)').join(', ')}`,
      ...steps.flatMap(({ id, name }) => [id, name]),
    );

  const found = SCHEMA_STEPS.filter((step) => !isDue(step) && !doneIds.has(step.id));
  if (found.length > 0) await keep(found);
  const due = SCHEMA_STEPS.filter(isDue);
  for (const [index, step] of due.entries()) {
    await tx.script('SAVEPOINT step');
    try {
      await tx.run(step.sql);
      await keep([step]);
    } catch (error) {
      logger.error(`Migration "${step.name}" failed:`, error);
      // Later steps may depend on this one, so they have to wait. The next time the database is opened, it
      // continues with this step.
      await tx.script('ROLLBACK TO step');
      return due.slice(index);
    }
    await tx.script('RELEASE step');
  }
  await tx.script(`PRAGMA user_version = ${SCHEMA_VERSION}`);
  return [];
}

/** A quick check that saves nearly every start from looking at each table. */
async function isUpToDate(db: Database): Promise<boolean> {
  const file = await db.first<{ user_version: number }>('PRAGMA user_version');
  return file?.user_version === SCHEMA_VERSION && (await db.first('SELECT id FROM settings')) !== null;
}

export async function initDatabase(db: Database): Promise<void> {
  try {
    await db.script('PRAGMA busy_timeout = 5000; PRAGMA journal_mode = TRUNCATE; PRAGMA mmap_size = 0;');
    const left = (await isUpToDate(db)) ? [] : await db.transaction(updateSchema);
    const missing = left.find((step) => step.adds);
    // The steps before the failed one are kept. Because opening fails here, the next statement opens the
    // database again, and continues with the rest.
    if (missing) throw new Error(`The column ${missing.adds} could not be added`);
    await rebuildUnreadableSettings(db);
  } catch (error) {
    logger.error('Database initialization failed:', error);
    throw error;
  }
}

/** The only connection to the app's database. */
export const {
  open: getDatabase,
  isDamaged: isDatabaseDamaged,
  replace: replaceDatabase,
} = databaseOpener('Marlevo.db', initDatabase);

/** Call this after a failed read. If the database is damaged, error pages then also offer a reset. */
export const findDamage = async () => damage.setState({ isFound: await isDatabaseDamaged() });

/**
 * The app's database, which opens when it is first used. Store operations use it unless they are given a
 * transaction.
 */
export const database = through(async (work) => work(await getDatabase()));
