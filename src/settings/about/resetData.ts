import { startAfresh } from '@/account/startAfresh';
import { CloudError } from '@/core/api';
import { logger } from '@/core/logger';

/** Whose copy could not be erased. */
export type ResetFailure = 'server' | 'device';

/** Erases the server's copy first: without it, sync would bring everything back. */
export async function resetData(
  onServer: boolean,
  wipeDevice: () => Promise<void>,
): Promise<ResetFailure | undefined> {
  try {
    await startAfresh(onServer, wipeDevice);
    return undefined;
  } catch (error) {
    logger.error('[reset] failed:', error);
    return error instanceof CloudError ? 'server' : 'device';
  }
}
