import { logger } from '@/core/logger';
import { ManualSessionError } from '@/store/manualSessionError';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { notificationAsync } from '@/ui/haptics';

/**
 * The way to change stored sessions: does the work and lets the whole app follow. Returns what to tell the
 * user when the work was refused or failed.
 */
export function useSessionChange() {
  const notifySessionsChanged = useStudyTimer((state) => state.notifySessionsChanged);
  return async (work: () => Promise<void>, name: string, failure: string): Promise<string | undefined> => {
    try {
      await work();
    } catch (error) {
      if (error instanceof ManualSessionError) return error.message;
      logger.error(`${name} failed:`, error);
      return failure;
    }
    notificationAsync();
    await notifySessionsChanged();
    return undefined;
  };
}
