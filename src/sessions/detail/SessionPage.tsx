import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { getSessionById } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { goBack, PageNotice, ReadFailedNotice, useGoOn } from '@/ui';
import type { SessionRow } from '@/utils/rows';

interface SessionPageProps {
  /** NaN when the link to the page names no session. */
  id: number;
  /** While false, the page keeps the session as it was read last. */
  active?: boolean;
  children: (session: SessionRow) => ReactNode;
}

/**
 * Shows a stored session once it is read, or why there is none. If the session is deleted while its page is
 * open, here or on another device, the page closes.
 */
export function SessionPage({ id, active = true, children }: SessionPageProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { data, status, retry } = useSessionQuery(active ? `session ${id}` : null, async () =>
    Number.isFinite(id) ? ((await getSessionById(id)) ?? null) : null,
  );
  const [session, setSession] = useState<SessionRow>();
  if (data && data !== session) setSession(data);

  const hasGone = data === null && session !== undefined;
  const goOn = useEffectEvent(useGoOn());
  useEffect(() => {
    if (hasGone) goOn();
  }, [hasGone]);

  if (session) return children(session);
  if (status === 'reading')
    return <ActivityIndicator size="large" color={colors.accent} style={styles.spinner} />;
  if (status === 'failed') return <ReadFailedNotice onRetry={retry} />;
  return (
    <PageNotice
      icon="clock-alert-outline"
      title={t('sessions.detail.unavailableTitle')}
      message={t('sessions.detail.unavailableBody')}
      action={t('sessions.detail.goBack')}
      onAction={goBack}
    />
  );
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
