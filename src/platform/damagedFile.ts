import {
  backupDatabaseSync,
  defaultDatabaseDirectory,
  deleteDatabaseSync,
  openDatabaseSync,
  type SQLiteDatabase,
} from 'expo-sqlite';

/**
 * Gives a damaged file the content of a complete database, and keeps what it was beside it. That is one transaction:
 * a full device, or the app's end in the middle, leaves the old content. Returns the connection to go on with.
 */
export function replaceContent(name: string, damaged: SQLiteDatabase, fresh: SQLiteDatabase): SQLiteDatabase {
  // Not loaded by a start that finds all its files sound.
  const { File }: typeof import('expo-file-system') = require('expo-file-system');
  const folder = `file://${defaultDatabaseDirectory}/`;
  const kept = new File(`${folder}damaged-${Date.now()}-${name}`);
  try {
    new File(folder + name).copySync(kept);
    // Without it, a file that was cut off can't even be written over.
    damaged.execSync('PRAGMA writable_schema = ON');
    backupDatabaseSync({ sourceDatabase: fresh, destDatabase: damaged });
    return damaged;
  } catch (error) {
    if (!String(error).includes('not a database')) {
      if (kept.exists) kept.delete();
      throw error;
    }
  }
  // Nothing in it could be read, so there is nothing to lose between these steps.
  damaged.closeSync();
  deleteDatabaseSync(name);
  const file = openDatabaseSync(name);
  backupDatabaseSync({ sourceDatabase: fresh, destDatabase: file });
  return file;
}
