import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { PageNotice, ReadFailedNotice } from '@/ui';
import { goBack } from '@/ui/goBack';
import type { SessionRow } from '@/utils/records';
import type { useStoredSession } from './useStoredSession';

interface SessionPageProps extends ReturnType<typeof useStoredSession> {
  children: (session: SessionRow) => ReactNode;
}

/** Shows a stored session once it is read, or why there is none. */
export function SessionPage({ session, readAgain, children }: SessionPageProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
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
  return children(session);
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
