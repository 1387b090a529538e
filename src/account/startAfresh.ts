import { CloudError } from '@/core/api';
import { kvStore } from '@/core/kvStore';
import { replaceDamagedDatabase } from '@/store/damagedDatabase';
import { isDatabaseDamaged } from '@/store/database';
import { SYNC_ENABLED_KEY, SYNC_OVERWRITE_KEY } from './drive/driveKeys';
import { forgetDatabase } from './knownDatabase';
import { syncTurn } from './syncTurn';

/** Where the database is too damaged for it, the work is done on a new one. */
async function onSoundDatabase<Result>(work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } catch (error) {
    if (error instanceof CloudError || !(await isDatabaseDamaged())) throw error;
    await replaceDamagedDatabase();
    return work();
  }
}

/** Does work that erases or replaces all data, so that neither server sync nor the drive brings the old back. */
export const startAfresh = <Result>(work: () => Promise<Result>) =>
  syncTurn(async () => {
    // A copy that this device doesn't keep up is not its to overwrite: it may be all that the user has.
    if ((await kvStore.getItem(SYNC_ENABLED_KEY)) !== 'true') return onSoundDatabase(work);
    const wasMarked = (await kvStore.getItem(SYNC_OVERWRITE_KEY)) !== null;
    await kvStore.setItem(SYNC_OVERWRITE_KEY, String(Date.now()));
    try {
      return await onSoundDatabase(work);
    } catch (error) {
      if (!wasMarked) await kvStore.removeItem(SYNC_OVERWRITE_KEY);
      throw error;
    }
  });

/** Replaces a damaged database. What the server and the drive hold comes back with the next sync. */
export const recoverDatabase = () =>
  syncTurn(async () => {
    // First, for a device that counts as synced would miss what it had, and send up what it lacks.
    await forgetDatabase(kvStore);
    await replaceDamagedDatabase();
  });
