import type { Database } from '@/store/database';
import { DRIVE_LAST_AT_KEY, DRIVE_SETTINGS_KEY } from './drive/driveKeys';
import { keepStamps, POSITION_KEY, SNAPSHOT_KEY, type Values } from './sync/syncState';

const MARK_KEY = 'database_mark';

/** Returns the id in the database file's header. A file without one first gets a random id. */
const markOf = (db: Database) =>
  db.transaction(async (tx) => {
    const read = () => tx.first<{ application_id: number }>('PRAGMA application_id');
    if ((await read())?.application_id === 0) {
      await tx.script(`PRAGMA application_id = ${1 + Math.floor(Math.random() * (2 ** 31 - 1))}`);
    }
    return String((await read())?.application_id);
  });

/**
 * Makes the next sync with the server and with the drive start from the beginning. Of the settings that were
 * last shared with them, only the stamps are kept, so that the later change of each setting still wins.
 */
export async function forgetDatabase(values: Values): Promise<void> {
  for (const key of [SNAPSHOT_KEY, DRIVE_SETTINGS_KEY]) await keepStamps(values, key);
  await values.multiRemove([POSITION_KEY, DRIVE_LAST_AT_KEY]);
}

/**
 * Call this before a sync. Forgets stored values that describe another database file, such as the sync
 * position. A browser that runs out of space deletes the database, but keeps these values.
 */
export async function checkDatabase(db: Database, values: Values): Promise<void> {
  const known = await values.getItem(MARK_KEY);
  const mark = await markOf(db);
  if (mark === known) return;
  if (known !== null) await forgetDatabase(values);
  await values.setItem(MARK_KEY, mark);
}
