import { openFile } from '@/platform/database.node';
import { connect, type Database, initDatabase } from '../database';

/**
 * Returns a new in-memory database for one test. `olderVersion` is SQL that first makes it a database of
 * an older version.
 */
export async function testDatabase(olderVersion = ''): Promise<Database> {
  const db = connect(openFile(':memory:'));
  if (olderVersion) await db.script(olderVersion);
  await initDatabase(db);
  return db;
}
