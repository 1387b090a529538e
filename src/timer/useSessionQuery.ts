import { useEffect, useEffectEvent, useState } from 'react';
import { logger } from '@/core/logger';
import { findDamage } from '@/store/database';
import { useStudyTimer } from './useStudyTimer';

export interface SessionQuery<Data> {
  /** The last result, kept while the next one is read or if that fails. Undefined before the first. */
  data: Data | undefined;
  status: 'reading' | 'read' | 'failed';
  retry(): void;
}

/**
 * Reads stored sessions for a screen. Reads again when sessions change, when a study day begins, and when the
 * time zone or `key` changes. The key names the query with all that `read` depends on; null pauses the query.
 */
export function useSessionQuery<Data>(key: string | null, read: () => Promise<Data>): SessionQuery<Data> {
  const version = useStudyTimer((state) => state.sessionsVersion);
  const today = useStudyTimer((state) => state.today);
  const timeZone = useStudyTimer((state) => state.timeZone);
  const isJudged = useStudyTimer((state) => state.unjudgedSince === null);
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<{ request?: string; data?: Data; failed?: boolean }>({});
  const request = key === null ? null : `${key} (${today}, ${timeZone}, ${version}, ${attempt})`;
  const readNow = useEffectEvent(read);

  useEffect(() => {
    if (request === null || !isJudged) return;
    let isLatest = true;
    readNow().then(
      (data) => isLatest && setAnswer({ request, data }),
      (error) => {
        logger.error(`[sessions] failed to read ${request}:`, error);
        void findDamage();
        if (isLatest) setAnswer(({ data }) => ({ request, data, failed: true }));
      },
    );
    return () => {
      isLatest = false;
    };
  }, [request, isJudged]);

  const isAnswered = answer.request !== undefined && (request === null || request === answer.request);
  return {
    data: answer.data,
    status: !isAnswered ? 'reading' : answer.failed ? 'failed' : 'read',
    retry: () => setAttempt((count) => count + 1),
  };
}
