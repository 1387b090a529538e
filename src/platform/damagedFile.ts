import {
  backupDatabaseSync,
  defaultDatabaseDirectory,
  deleteDatabaseSync,
  openDatabaseSync,
  type SQLiteDatabase,
} from 'expo-sqlite';

/**
 * Replaces a damaged file's content with that of a complete database, and keeps a copy of the damaged file
 * next to it. The replacement is one transaction: if the device is full, or the app ends halfway, the old
 * content stays. Returns the connection to use from then on.
 */
export function replaceContent(name: string, damaged: SQLiteDatabase, fresh: SQLiteDatabase): SQLiteDatabase {
  // Required only here, so that a launch with intact files doesn't load it.
  const { File }: typeof import('expo-file-system') = require('expo-file-system');
  const folder = `file://${defaultDatabaseDirectory}/`;
  const kept = new File(`${folder}damaged-${Date.now()}-${name}`);
  try {
    new File(folder + name).copySync(kept);
    // Without this, a truncated file can't even be overwritten.
    damaged.execSync('PRAGMA writable_schema = ON');
    backupDatabaseSync({ sourceDatabase: fresh, destDatabase: damaged });
    return damaged;
  } catch (error) {
    if (!String(error).includes('not a database')) {
      if (kept.exists) kept.delete();
      throw error;
    }
  }
  // Nothing in the file could be read, so nothing is lost if the app ends between these steps.
  damaged.closeSync();
  deleteDatabaseSync(name);
  const file = openDatabaseSync(name);
  backupDatabaseSync({ sourceDatabase: fresh, destDatabase: file });
  return file;
}
