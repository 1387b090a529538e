import { openDatabaseSync } from 'expo-sqlite';
import { replaceContent } from './damagedFile';
import { type DatabaseFile, databaseFile } from './databaseFile';

export { openSqliteFile as openDatabaseFile } from './databaseFile';

/**
 * Fills a new database and, once that is complete, puts it in place of a damaged one. `fill` must close the
 * damaged one, of which a copy is kept. If anything fails, the damaged file stays as it was.
 */
export async function replaceDatabaseFile(
  name: string,
  fill: (fresh: DatabaseFile) => Promise<unknown>,
): Promise<void> {
  const fresh = openDatabaseSync(':memory:', { useNewConnection: true });
  try {
    await fill(databaseFile(fresh));
    replaceContent(name, openDatabaseSync(name), fresh).closeSync();
  } finally {
    fresh.closeSync();
  }
}

/** Asks a browser not to clear the databases when the device runs out of space. Android never clears them. */
export const keepDatabases = async (): Promise<unknown> => undefined;
