import type { Database } from '@/store/database';
import { DRIVE_LAST_AT_KEY, DRIVE_SETTINGS_KEY } from './drive/driveKeys';
import { keepStamps, POSITION_KEY, SNAPSHOT_KEY, type Values } from './sync/syncState';

const MARK_KEY = 'database_mark';

/** The number in the file's header that tells it from all others. Each file gets one when it is first asked. */
const markOf = (db: Database) =>
  db.transaction(async (tx) => {
    const read = () => tx.first<{ application_id: number }>('PRAGMA application_id');
    if ((await read())?.application_id === 0) {
      await tx.script(`PRAGMA application_id = ${1 + Math.floor(Math.random() * (2 ** 31 - 1))}`);
    }
    return String((await read())?.application_id);
  });

/** The next sync with the server, and with the drive, begins anew. Only of the settings, the later change still holds. */
export async function forgetDatabase(values: Values): Promise<void> {
  for (const key of [SNAPSHOT_KEY, DRIVE_SETTINGS_KEY]) await keepStamps(values, key);
  await values.multiRemove([POSITION_KEY, DRIVE_LAST_AT_KEY]);
}

/**
 * To be called before a sync. What is remembered of the database holds for that file alone: a browser that runs out of
 * room clears it away, and keeps the rest.
 */
export async function checkDatabase(db: Database, values: Values): Promise<void> {
  const known = await values.getItem(MARK_KEY);
  const mark = await markOf(db);
  if (mark === known) return;
  if (known !== null) await forgetDatabase(values);
  await values.setItem(MARK_KEY, mark);
}
