import { logger } from '@/core/logger';
import { studyTimer } from '@/timer/device';

/** Updates the app after a merge: settings, today's total, widgets and every list of sessions. */
export const refreshAfterRemoteChange = (timer = studyTimer.snapshots) =>
  timer
    .getState()
    .refreshAfterRemoteChange()
    .catch((error) => logger.error('[Sync] Failed to refresh app state:', error));
