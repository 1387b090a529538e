import type { kvStore } from '@/core/kvStore';
import type { Database } from '@/store/database';

export type Values = Pick<typeof kvStore, 'getItem' | 'setItem' | 'multiRemove'>;

/** The `seq` of the last page that was applied. */
export const POSITION_KEY = 'cloud_last_seq';
/** The text of the settings that the server holds. */
export const SNAPSHOT_KEY = 'cloud_settings_snapshot';
export const EPOCH_KEY = 'cloud_epoch';
export const LAST_SYNC_KEY = 'cloud_last_sync_at';
export const RECHECKED_KEY = 'cloud_rechecked_v1';

/** Makes the next run pull and upload everything. */
export async function forgetCloudPosition(db: Database, values: Values): Promise<void> {
  await db.transaction(async (tx) => {
    for (const table of ['sessions', 'deleted_sessions', 'deleted_subjects']) {
      await tx.run(`UPDATE ${table} SET cloud_dirty = 1 WHERE cloud_dirty IS NULL`);
    }
  });
  await values.multiRemove([POSITION_KEY, SNAPSHOT_KEY]);
}
