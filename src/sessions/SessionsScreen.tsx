import { router, Stack } from 'expo-router';
import { useDeferredValue, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { getAllSessions } from '@/store/queries';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { Icon, ReadFailedNotice, Text, Touchable } from '@/ui';
import { selectionAsync } from '@/ui/haptics';
import { getAdjustedSession } from '@/utils/periods';
import type { SessionRow } from '@/utils/records';
import { SessionList } from './SessionList';
import { SessionSearch } from './SessionSearch';

/** All sessions, read anew whenever they change. */
function useAllSessions() {
  const version = useStudyTimer((state) => state.sessionsVersion);
  const [sessions, setSessions] = useState<SessionRow[]>();
  const [progress, setProgress] = useState<'reading' | 'read' | 'failed'>('reading');
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    let isOvertaken = false;
    async function read() {
      setProgress('reading');
      try {
        const rows = (await getAllSessions()).map(getAdjustedSession);
        if (isOvertaken) return;
        setSessions(rows);
        setProgress('read');
      } catch (error) {
        logger.error('[sessions] failed to load sessions:', error);
        if (!isOvertaken) setProgress('failed');
      }
    }
    void read();
    return () => {
      isOvertaken = true;
    };
  }, [version, attempt]);

  return { sessions, progress, readAgain: () => setAttempt(attempt + 1) };
}

/** Every stored session by day, with a search and a filter by subject. */
export function SessionsScreen() {
  const { colors } = useTheme();
  const { language } = useTranslation();
  const { sessions, progress, readAgain } = useAllSessions();
  const [text, setText] = useState('');
  const [subjects, setSubjects] = useState<readonly string[]>([]);
  // The field never waits for the list.
  const searchedText = useDeferredValue(text);

  const clearFilters = () => {
    setText('');
    setSubjects([]);
  };
  return (
    <View style={styles.page}>
      <Stack.Screen options={{ headerRight: () => <AddButton /> }} />
      {progress === 'failed' ? (
        <ReadFailedNotice onRetry={readAgain} />
      ) : (
        sessions && (
          <>
            <SessionSearch
              sessions={sessions}
              text={text}
              onText={setText}
              subjects={subjects}
              onSubjects={setSubjects}
            />
            <SessionList
              key={language}
              sessions={sessions}
              text={searchedText}
              subjects={subjects}
              onClearFilters={clearFilters}
            />
          </>
        )
      )}
      {/* Lies over the list, which keeps its place meanwhile. */}
      {progress === 'reading' && (
        <ActivityIndicator
          size="large"
          color={colors.primary}
          style={[StyleSheet.absoluteFill, { backgroundColor: colors.background }]}
        />
      )}
    </View>
  );
}

function AddButton() {
  const { t } = useTranslation();
  const logPastSession = () => {
    selectionAsync();
    router.push('/log-session');
  };
  return (
    <Touchable
      onPress={logPastSession}
      hitSlop={12}
      aria-label={t('sessions.list.logPastSession')}
      style={styles.add}
    >
      <Icon name="plus" size={20} color="primary" />
      <Text variant="bodySmStrong" color="primary">
        {t('sessions.list.add')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  add: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
