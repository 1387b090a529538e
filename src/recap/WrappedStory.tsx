import { NavigationBar } from 'expo-navigation-bar';
import { router, Stack, useLocalSearchParams } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { ThemeProviderCustom, useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { useSetting } from '@/timer/useSetting';
import { FadeInView, goBack, Icon, ReadFailedNotice, Text, useBack, WhileInFront } from '@/ui';
import { computeWrapped } from './recaps';
import { selectionFrom, yearAndMonth } from './selection';
import { NIGHT, WHITE, white } from './share/themes';
import { useStudyRecord } from './useStudyRecord';
import { StoryFrame } from './wrapped/StoryFrame';
import { StoryPlayer, slidesOf } from './wrapped/StoryPlayer';
import { WrappedBackground } from './wrapped/WrappedBackground';

/** Shows a month's recap as a story, on a dark screen in every theme. */
export function WrappedStory() {
  const accent = useTheme().colors.primary;
  const primaryColor = useSetting('primary_color');
  return (
    <ThemeProviderCustom theme="dark" primaryColor={primaryColor}>
      <Story accent={accent} />
    </ThemeProviderCustom>
  );
}

function Story({ accent }: { accent: string }) {
  const [year, month] = yearAndMonth(selectionFrom(useLocalSearchParams()));
  const { data: record, status, retry } = useStudyRecord();
  const recap = record && computeWrapped(record.sessions, year, month);
  useBack(goBack);
  const share = () => router.replace(`/share?period=month&year=${year}&month=${month}&source=wrapped`);
  return (
    <View style={styles.screen}>
      {recap && <Stack.Screen options={{ title: recap.monthLabel }} />}
      <WhileInFront>
        <StatusBar style="light" />
        <NavigationBar style="light" />
      </WhileInFront>
      <WrappedBackground accent={accent} />
      {record && recap?.hasData ? (
        <StoryPlayer
          key={slidesOf(recap).length}
          data={recap}
          accent={accent}
          level={record.level}
          onShare={share}
        />
      ) : (
        <StoryFrame>
          {recap ? (
            <EmptyMonth month={recap.monthLabel} />
          ) : status === 'failed' ? (
            <ReadFailedNotice onRetry={retry} />
          ) : (
            <ActivityIndicator size="large" color={WHITE} style={styles.middle} />
          )}
        </StoryFrame>
      )}
    </View>
  );
}

function EmptyMonth({ month }: { month: string }) {
  const { t } = useTranslation();
  return (
    <FadeInView duration={300} style={styles.middle}>
      <Icon name="calendar-blank-outline" size={48} color={white(0.9)} />
      <Text variant="modalTitle" color={WHITE} style={styles.title}>
        {t('wrapped.story.emptyTitle', { month })}
      </Text>
      <Text variant="bodySm" color={white(0.75)} style={styles.body}>
        {t('wrapped.story.emptyBody')}
      </Text>
    </FadeInView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: NIGHT },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 30 },
  title: { marginTop: space.lg, textAlign: 'center' },
  body: { marginTop: space.sm, textAlign: 'center' },
});
