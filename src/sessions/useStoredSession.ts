/*
 * Loads one session and turns each outcome into a state: the row, 'missing' or 'failed'. A read
 * starts when the page becomes active, when the id changes and when `readAgain` raises the
 * counter. The effect's cleanup discards the result of a read that has been overtaken.
 */
import { useEffect, useRef, useState } from 'react';
import { logger } from '@/core/logger';
import { getSessionById } from '@/store/queries';
import { goBack } from '@/ui/goBack';
import type { SessionRow } from '@/utils/records';

type StoredSession = SessionRow | 'missing' | 'failed';

async function readSession(id: number): Promise<StoredSession> {
  try {
    return (await getSessionById(id)) ?? 'missing';
  } catch (error) {
    logger.error('[sessions] failed to load session:', error);
    return 'failed';
  }
}

/**
 * Reads a session whenever `active` turns true. One that was there and has gone, deleted on another device,
 * takes its page along.
 */
export function useStoredSession(id: number, active = true) {
  const [session, setSession] = useState<StoredSession | 'loading'>(
    Number.isFinite(id) ? 'loading' : 'missing',
  );
  const [reads, setReads] = useState(0);
  const wasFound = useRef(false);

  useEffect(() => {
    if (!active || !Number.isFinite(id)) return;
    let isDropped = false;
    readSession(id).then((found) => {
      if (isDropped) return;
      // If no read has found the session yet, the page stays open and shows it as missing.
      if (found === 'missing' && wasFound.current) return goBack();
      if (typeof found === 'object') wasFound.current = true;
      // The previous state stays until this point, so a repeated read does not return to
      // 'loading'.
      setSession(found);
    });
    return () => {
      isDropped = true;
    };
  }, [id, active, reads]);

  return { session, readAgain: () => setReads(reads + 1) };
}
