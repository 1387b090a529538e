import { openFile } from '@/platform/database.node';
import { connect, type Database, initDatabase } from '../database';

/** A new database in memory for one test; the script may first make it a file of an older version. */
export async function testDatabase(olderVersion = ''): Promise<Database> {
  const db = connect(openFile(':memory:'));
  if (olderVersion) await db.script(olderVersion);
  await initDatabase(db);
  return db;
}
