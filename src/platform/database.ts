import { defaultDatabaseDirectory } from 'expo-sqlite';
import { files } from './files';

export { openSqliteFile as openDatabaseFile } from './databaseFile';

/** Keeps a closed file under another name, so that the next to be opened is new. */
export async function setAsideDatabaseFile(name: string): Promise<void> {
  const folder = `file://${defaultDatabaseDirectory}/`;
  if (await files.exists(folder + name)) {
    await files.move(folder + name, `${folder}damaged-${Date.now()}-${name}`);
  }
}

/** Asks the device not to clear the databases when it runs out of room. Android never does. */
export const keepDatabases = async (): Promise<unknown> => undefined;
