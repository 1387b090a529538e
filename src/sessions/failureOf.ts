import { logger } from '@/core/logger';
import { ManualSessionError } from '@/store/manualSessionError';

/** Does the work, and returns what to tell the user when it was refused or failed. */
export async function failureOf(
  work: () => Promise<unknown>,
  name: string,
  message: string,
): Promise<string | undefined> {
  try {
    await work();
    return undefined;
  } catch (error) {
    if (error instanceof ManualSessionError) return error.message;
    logger.error(`${name} failed:`, error);
    return message;
  }
}
