import type { kvStore } from '@/core/kvStore';
import type { Database } from '@/store/database';

export type Values = Pick<typeof kvStore, 'getItem' | 'setItem' | 'multiRemove'>;

/** The `seq` of the last page that was applied. */
export const POSITION_KEY = 'cloud_last_seq';
/** The text of the settings that the server holds. Missing until this device has synced with the account once. */
export const SNAPSHOT_KEY = 'cloud_settings_snapshot';
export const EPOCH_KEY = 'cloud_epoch';
/** The time of the account's last reset that this device knows of. */
export const ERASED_KEY = 'cloud_erased_at';
export const LAST_SYNC_KEY = 'cloud_last_sync_at';
export const RECHECKED_KEY = 'cloud_rechecked_v1';

/** Kept after a sign-out, because the same account may sign in again. */
export const KEYS_OF_ACCOUNT = [SNAPSHOT_KEY, ERASED_KEY];

/**
 * Of the stored settings of a copy, keeps only the stamps: when each setting was changed, and when each
 * subject was added. A later reset needs them to know which settings the copy had.
 */
export async function keepStamps(values: Values, key: string): Promise<void> {
  const held = await values.getItem(key);
  if (held === null) return;
  const { changed_at, subject_births } = JSON.parse(held);
  await values.setItem(key, JSON.stringify({ changed_at, subject_births }));
}

/** Makes the next exchange pull and upload everything. */
export async function forgetCloudPosition(db: Database, values: Values): Promise<void> {
  await db.transaction(async (tx) => {
    for (const table of ['sessions', 'deleted_sessions', 'deleted_subjects']) {
      await tx.run(`UPDATE ${table} SET cloud_dirty = 1 WHERE cloud_dirty IS NULL`);
    }
  });
  await values.multiRemove([POSITION_KEY]);
  await keepStamps(values, SNAPSHOT_KEY);
}
