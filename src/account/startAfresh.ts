import { kvStore } from '@/core/kvStore';
import { SYNC_ENABLED_KEY, SYNC_OVERWRITE_KEY } from './drive/driveKeys';
import { syncTurn } from './syncTurn';

/** Does work that erases or replaces all data, so that neither server sync nor the drive brings the old back. */
export const startAfresh = <Result>(work: () => Promise<Result>) =>
  syncTurn(async () => {
    // A copy that this device doesn't keep up is not its to overwrite: it may be all that the user has.
    if ((await kvStore.getItem(SYNC_ENABLED_KEY)) !== 'true') return work();
    const wasMarked = (await kvStore.getItem(SYNC_OVERWRITE_KEY)) !== null;
    await kvStore.setItem(SYNC_OVERWRITE_KEY, String(Date.now()));
    try {
      return await work();
    } catch (error) {
      if (!wasMarked) await kvStore.removeItem(SYNC_OVERWRITE_KEY);
      throw error;
    }
  });
