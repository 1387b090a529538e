/*
 * Shows the statistics in four tabs and holds what has to outlast a change of tab: the period
 * chosen in each and the view of the monthly calendar. The tab and the calendar view can also be
 * set by a link. The statistics are read once for all tabs by `useStats`, and the content switches
 * from a skeleton or a failure notice to the chosen tab when they arrive. Pulling to refresh
 * reaches the pages through a context.
 */
import { router, useLocalSearchParams, useNavigation } from 'expo-router';
import { Tabs } from 'expo-router/js-tabs';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { FadeInView, Icon, ReadFailedNotice, selectionAsync, Text, Touchable } from '@/ui';
import { AdvancedSkeleton } from './advanced/AdvancedSkeleton';
import { AdvancedTab } from './advanced/AdvancedTab';
import { DailySkeleton } from './daily/DailySkeleton';
import { DailyTab } from './daily/DailyTab';
import { SegmentedControl, STATS_TABS, type StatsTab } from './frame/SegmentedControl';
import { StatsPage } from './frame/StatsPage';
import { RefreshContext, useRefresh } from './frame/useRefresh';
import { useChartWidgets } from './frame/WidgetPrompt';
import { CALENDAR_VIEWS, type CalendarView } from './monthly/CalendarCard';
import { MonthlySkeleton } from './monthly/MonthlySkeleton';
import { MonthlyTab } from './monthly/MonthlyTab';
import { useStats } from './useStats';
import { WeeklySkeleton } from './weekly/WeeklySkeleton';
import { WeeklyTab } from './weekly/WeeklyTab';

/**
 * Looked up by the active tab, so a new tab needs an entry here too.
 */
const SKELETONS = {
  daily: DailySkeleton,
  weekly: WeeklySkeleton,
  monthly: MonthlySkeleton,
  advanced: AdvancedSkeleton,
};

/**
 * Holds a choice that a link can also set, by the parameter `name`. The parameter is then cleared, so that
 * the same link works again.
 */
function useLinkedChoice<Choice extends string>(name: string, choices: readonly Choice[], initial: Choice) {
  const navigation = useNavigation<{ setParams(params: Record<string, undefined>): void }>();
  const parameter = useLocalSearchParams()[name];
  // A value that isn't among the choices matches nothing and is ignored.
  const linked = choices.find((choice) => choice === parameter);
  // Starts with the linked choice at once, so the default doesn't show for a moment first.
  const [choice, setChoice] = useState(linked ?? initial);
  // As an effect event it sees the current `navigation` without being a dependency, so the effect
  // below depends on `linked` alone.
  const follow = useEffectEvent((wanted: Choice) => {
    setChoice(wanted);
    navigation.setParams({ [name]: undefined });
  });
  // A link to 'weekly' sets the choice and clears the parameter, `linked` turns undefined, and
  // this runs again without effect. The same link then counts as a change once more. Without the
  // clearing, `linked` would stay 'weekly' and a second press would do nothing.
  useEffect(() => {
    if (linked) follow(linked);
  }, [linked]);
  return [choice, setChoice] as const;
}

export function StatsScreen() {
  const [tab, setTab] = useLinkedChoice<StatsTab>('tab', STATS_TABS, 'daily');
  const [calendarView, setCalendarView] = useLinkedChoice<CalendarView>('calendar', CALENDAR_VIEWS, 'totals');
  // The offsets are kept apart and up here, because the tab's content is mounted anew at each
  // change of tab and would lose them.
  const [dayOffset, setDayOffset] = useState(0);
  const [weekOffset, setWeekOffset] = useState(0);
  const [monthOffset, setMonthOffset] = useState(0);
  const today = useStudyTimer((state) => state.today);
  const { stats, status, retry } = useStats(today);
  const refresh = useRefresh(status === 'reading', retry);
  useChartWidgets();

  function changeTab(next: StatsTab) {
    // A press on the active tab gives no haptic feedback. A link sets the tab without passing
    // through here, so it gives none either.
    if (next === tab) return;
    void selectionAsync();
    setTab(next);
  }

  const Skeleton = SKELETONS[tab];
  // The key of `FadeInView` changes with the tab and when the statistics arrive, as from 'daily
  // true' to 'daily false', which mounts the content anew and starts the fade. Reading again while
  // the old statistics stay leaves the key alone, so nothing flickers.
  return (
    <View style={styles.fill}>
      <Tabs.Screen options={OPTIONS} />
      <SegmentedControl activeTab={tab} onTabChange={changeTab} />
      <RefreshContext value={refresh}>
        <FadeInView key={`${tab} ${!stats}`} duration={stats ? 150 : 200} style={styles.content}>
          {!stats &&
            (status === 'failed' ? (
              <ReadFailedNotice onRetry={retry} />
            ) : (
              <StatsPage refreshControl={undefined}>
                <Skeleton />
              </StatsPage>
            ))}
          {stats && tab === 'daily' && <DailyTab stats={stats} offset={dayOffset} onOffset={setDayOffset} />}
          {stats && tab === 'weekly' && (
            <WeeklyTab stats={stats} offset={weekOffset} onOffset={setWeekOffset} />
          )}
          {stats && tab === 'monthly' && (
            <MonthlyTab
              stats={stats}
              offset={monthOffset}
              onOffset={setMonthOffset}
              calendarView={calendarView}
              onCalendarView={setCalendarView}
            />
          )}
          {stats && tab === 'advanced' && <AdvancedTab stats={stats} />}
        </FadeInView>
      </RefreshContext>
    </View>
  );
}

/**
 * `navigate` is used for the list of sessions, which the header offers on all tabs.
 */
function AllSessionsButton() {
  const { t } = useTranslation();
  return (
    <Touchable
      aria-label={t('stats.allSessions')}
      hitSlop={10}
      onPress={() => router.navigate('/sessions')}
      style={styles.allSessions}
    >
      <Icon name="history" size={22} color="primary" />
      <Text variant="buttonSm" color="primary">
        {t('stats.allSessions')}
      </Text>
    </Touchable>
  );
}

/**
 * Made once outside the component, so the tab's options stay the same object between renders.
 */
const OPTIONS = { headerRight: () => <AllSessionsButton /> };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flex: 1, overflow: 'hidden' },
  allSessions: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
