import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { useTheme } from '@/core/theme';
import { getSessionById } from '@/store/queries';
import { PageNotice, ReadFailedNotice } from '@/ui';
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
function useStoredSession(id: number, active: boolean) {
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
      if (found === 'missing' && wasFound.current) return goBack();
      if (typeof found === 'object') wasFound.current = true;
      setSession(found);
    });
    return () => {
      isDropped = true;
    };
  }, [id, active, reads]);

  return { session, readAgain: () => setReads(reads + 1) };
}

interface SessionPageProps {
  /** NaN when the link to the page names no session. */
  id: number;
  /** The session is read anew whenever this turns true. */
  active?: boolean;
  children: (session: SessionRow, readAgain: () => void) => ReactNode;
}

/** Shows a stored session once it is read, or why there is none. */
export function SessionPage({ id, active = true, children }: SessionPageProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { session, readAgain } = useStoredSession(id, active);
  if (session === 'loading')
    return <ActivityIndicator size="large" color={colors.accent} style={styles.spinner} />;
  if (session === 'failed') return <ReadFailedNotice onRetry={readAgain} />;
  if (session === 'missing')
    return (
      <PageNotice
        icon="clock-alert-outline"
        title={t('sessions.detail.unavailableTitle')}
        message={t('sessions.detail.unavailableBody')}
        action={t('sessions.detail.goBack')}
        onAction={goBack}
      />
    );
  return children(session, readAgain);
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
