import { logger } from '@/core/logger';
import { ManualSessionError } from '@/store/manualSessionError';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { notificationAsync } from '@/ui/haptics';

/**
 * Returns a function that changes stored sessions: it runs `work`, and then the whole app shows the change.
 * If `work` is refused or fails, it returns the message for the user.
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
