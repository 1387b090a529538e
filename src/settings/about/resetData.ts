import { startAfresh } from '@/account/startAfresh';
import { CloudError } from '@/core/api';
import type { PlainTextKey } from '@/core/i18n';
import { logger } from '@/core/logger';
import { whyRefused } from '@/core/refusal';

/**
 * Erases the server's copy first, or sync would bring everything back. Resolves to an error text's key if it
 * failed.
 */
export async function resetData(
  onServer: boolean,
  wipeDevice: () => Promise<void>,
): Promise<PlainTextKey | undefined> {
  try {
    await startAfresh(onServer, wipeDevice);
    return undefined;
  } catch (error) {
    logger.error('[reset] failed:', error);
    return error instanceof CloudError
      ? 'settings.account.deleteFailedMessage'
      : whyRefused('misc.errorBoundary.message');
  }
}
