/*
 * Reads all stored sessions and shows them in a list that can be searched and filtered by subject.
 * `useSessionQuery` runs the read and supplies the rows, a status and a retry; the status decides
 * between the notice, the list and the spinner. The screen holds the search text and the chosen
 * subjects, and `SearchedSessions` hands them to both the search controls and the list. The
 * header's button opens the form for logging a session.
 */
import { router, Stack } from 'expo-router';
import { useDeferredValue, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { getAllSessions } from '@/store/queries';
import { useSessionQuery } from '@/timer/useSessionQuery';
import { Icon, ReadFailedNotice, Text, Touchable } from '@/ui';
import { getAdjustedSession } from '@/utils/periods';
import { SessionList } from './list/SessionList';
import { SessionSearch, type SessionSearchProps } from './list/SessionSearch';

/**
 * Adjusts the rows once, right after the read, so that the search and the list work on the same
 * values. It stands outside the component, which keeps its identity the same on every render.
 */
const readAllSessions = async () => (await getAllSessions()).map(getAdjustedSession);

/** Every stored session by day, with a search and a filter by subject. */
export function SessionsScreen() {
  const { colors } = useTheme();
  const { data: sessions, status, retry } = useSessionQuery('all sessions', readAllSessions);
  // Kept up here because a failed read unmounts `SearchedSessions`; the search and the filter are
  // still set after a retry.
  const [text, setText] = useState('');
  const [subjects, setSubjects] = useState<readonly string[]>([]);
  return (
    <View style={styles.page}>
      <Stack.Screen options={{ headerRight: () => <AddButton /> }} />
      {status === 'failed' ? (
        <ReadFailedNotice onRetry={retry} />
      ) : (
        sessions && (
          <SearchedSessions
            sessions={sessions}
            text={text}
            onText={setText}
            subjects={subjects}
            onSubjects={setSubjects}
          />
        )
      )}
      {/* Covers the list instead of replacing it, so that the list keeps its scroll position. */}
      {status === 'reading' && (
        <ActivityIndicator
          size="large"
          color={colors.primary}
          style={[StyleSheet.absoluteFill, { backgroundColor: colors.background }]}
        />
      )}
    </View>
  );
}

function SearchedSessions(props: SessionSearchProps) {
  // Only the text is deferred below; a tapped chip reaches the list without that delay.
  const { sessions, text, onText, subjects, onSubjects } = props;
  // Deferred, so that typing never waits for the list.
  const searchedText = useDeferredValue(text);
  // Resets both, since the text and the subjects each narrow the list.
  const clearFilters = () => {
    onText('');
    onSubjects([]);
  };
  return (
    <>
      <SessionSearch {...props} />
      <SessionList
        sessions={sessions}
        text={searchedText}
        subjects={subjects}
        onClearFilters={clearFilters}
      />
    </>
  );
}

/**
 * Passes no `id` to the form's route, unlike the edit button on a session's own page.
 */
function AddButton() {
  const { t } = useTranslation();
  return (
    <Touchable
      haptic="selection"
      onPress={() => router.navigate('/log-session')}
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
