import { openDatabaseSync } from 'expo-sqlite';
import { replaceContent } from './damagedFile';
import { type DatabaseFile, databaseFile } from './databaseFile';

export { openSqliteFile as openDatabaseFile } from './databaseFile';

/**
 * Fills a new database, and only once it is complete puts it in the place of a damaged one, which is closed by
 * then and stays beside it. When anything fails, the file is as it was.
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

/** Asks the device not to clear the databases when it runs out of room. Android never does. */
export const keepDatabases = async (): Promise<unknown> => undefined;
