import { deleteCloudData, noteReset } from '@/account/resets';
import { startAfresh } from '@/account/startAfresh';
import { logger } from '@/core/logger';

/** Whose copy could not be erased. */
export type ResetFailure = 'server' | 'device';

/** Erases the server's copy first: without it, sync would bring everything back. */
export async function resetData(
  onServer: boolean,
  wipeDevice: () => Promise<void>,
): Promise<ResetFailure | undefined> {
  let failing: ResetFailure = 'server';
  try {
    await startAfresh(async () => {
      const erasedAt = onServer ? await deleteCloudData() : undefined;
      failing = 'device';
      await wipeDevice();
      await noteReset(erasedAt);
    });
    return undefined;
  } catch (error) {
    logger.error('[reset] failed:', error);
    return failing;
  }
}
