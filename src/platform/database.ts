import { openDatabaseSync } from 'expo-sqlite';
import { replaceContent } from './damagedFile';
import { type DatabaseFile, databaseFile } from './databaseFile';

export { openSqliteFile as openDatabaseFile } from './databaseFile';

/**
 * Creates a database for `fill` to fill, and then replaces the damaged file's content with it. `fill` must
 * also close the damaged database. Keeps a copy of the damaged file, which stays as it was if anything fails.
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
