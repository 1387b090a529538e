import { buildValues } from '@/platform/buildValues';
import { type CrashClient, createCrashClient } from '@/platform/crashClient';
import { catchUncaught } from '@/platform/uncaughtErrors';
import { firstFrame } from './firstFrame';
import { logger } from './logger';

let client: Promise<CrashClient> | undefined;
let stopCatching = () => {};

function getClient(dsn: string): Promise<CrashClient> {
  if (!client) {
    // From now on the client catches uncaught errors itself.
    stopCatching();
    client = createCrashClient({ dsn, environment: buildValues.appVariant || 'development' });
  }
  return client;
}

/** Reports an error, if the build has a `crashDsn`. An early error doesn't wait for the first frame. */
export async function reportCrash(error: unknown, componentStack?: string | null): Promise<void> {
  if (!buildValues.crashDsn) return;
  try {
    await (await getClient(buildValues.crashDsn)).report(error, componentStack);
  } catch (failure) {
    logger.warn('[crash] report failed:', failure);
  }
}

/** Call this once, as early as possible. */
export function startCrashReports(): void {
  const dsn = buildValues.crashDsn;
  if (!dsn) return;
  stopCatching = catchUncaught(reportCrash);
  firstFrame
    .then(() => getClient(dsn))
    .catch((error) => logger.warn('[crash] client failed to start:', error));
}
