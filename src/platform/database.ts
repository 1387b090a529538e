import { openSqliteFile } from './databaseFile';

export const openDatabaseFile = openSqliteFile;

/**
 * Resolves once this program has the databases to itself. In a browser another tab may hold them; then
 * `onHeldElsewhere` is called, and the wait ends when that tab closes.
 */
export async function databaseFree(_onHeldElsewhere?: () => void): Promise<void> {}
