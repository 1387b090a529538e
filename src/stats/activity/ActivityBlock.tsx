/*
 * Shows the recent study days as a grid with a choice of metric, and the details of a marked day
 * below it. `useActivity` builds the calendar from the rows and holds the mark, and the caption,
 * the menu and the grid all read that one calendar, so their figures agree. Expanding the grid
 * opens the full-screen calendar with the same metric.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityGrid } from '@/charts/ActivityGrid';
import { Callout } from '@/charts/kit/Callout';
import { secondsLabel } from '@/charts/kit/labels';
import { useColumnWidth } from '@/charts/kit/useChartWidth';
import { SubjectBreakdown } from '@/charts/SubjectBreakdown';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space, stroke } from '@/core/tokens';
import { Dropdown, FitText, Live, Text } from '@/ui';
import type { ActivityDay, ActivityMetric } from '@/utils/activity';
import { formatDayLabel } from '@/utils/format';
import type { DayKey } from '@/utils/rows';
import { Gutters } from '../frame/StatsPage';
import type { Rows } from '../sums';
import { useSubjectLook } from '../useSubjectLook';
import { metricOptions, metricTotal } from './metrics';
import { useActivity } from './useActivity';

/** Shows the last months day by day, whatever period is chosen on the page. */
export function ActivityBlock({ rows, today }: { rows: Rows; today: DayKey }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const width = useColumnWidth();
  // Kept here and handed to the full-screen calendar in its address when that opens. A metric
  // chosen over there doesn't come back.
  const [metric, setMetric] = useState<ActivityMetric>('sessions');
  // Without a third argument the calendar covers the default span, not the whole history.
  const { calendar, range, marked, onMark } = useActivity(rows, today);
  // The mark is just a key, so the day is looked up again in the current calendar. If new rows or
  // a new date move it out of the span, nothing is found and the callout goes away.
  const day = calendar.days.find(({ key }) => key === marked);
  // `Live` stays mounted while the callout inside it comes and goes, so it is already in place
  // when a day is marked.
  return (
    <Gutters style={[styles.block, { borderColor: colors.border }]}>
      <View style={styles.header}>
        <FitText numberOfLines={2} minScale={0.7} variant="sectionTitle" role="heading" style={styles.title}>
          {t('stats.advanced.calendarTitle')}
        </FitText>
        <Dropdown
          value={metric}
          options={metricOptions(calendar.totals)}
          onSelect={setMetric}
          accessibilityLabel={t('stats.advanced.calendarMetricA11y')}
        />
      </View>
      <Text variant="caption" color="textSecondary" numberOfLines={2} style={styles.caption}>
        {t('stats.advanced.calendarCaption', {
          count: calendar.activeDays,
          total: metricTotal(calendar.totals, metric),
          range,
        })}
      </Text>
      <ActivityGrid
        calendar={calendar}
        metric={metric}
        width={width}
        marked={marked}
        onMark={onMark}
        onExpand={() => router.navigate(`/activity-calendar?metric=${metric}`)}
      />
      <Live>{day && <DayCallout day={day} />}</Live>
    </Gutters>
  );
}

/**
 * The two counts are translated on their own first, so each gets its own plural form, as with 1
 * session and 2 subjects. The finished texts are then put into one line, whose order the
 * translation decides.
 */
function DayCallout({ day }: { day: ActivityDay }) {
  const { t } = useTranslation();
  const lookOf = useSubjectLook();
  return (
    <Callout>
      <Text variant="metaStrong" color="primary">
        {formatDayLabel(day.key)}
      </Text>
      <Text variant="caption" color="textSecondary" style={styles.figures}>
        {t('stats.charts.dayCallout', {
          sessions: t('stats.metric.sessionCount', { count: day.sessions }),
          duration: secondsLabel(day.seconds),
          subjects: t('stats.metric.subjectCount', { count: day.subjects }),
        })}
      </Text>
      <SubjectBreakdown day={day} lookOf={lookOf} />
    </Callout>
  );
}

/**
 * The title takes the free width of the header, which keeps the menu at the far edge.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: space.lg, borderBottomWidth: stroke.thin },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  title: { flex: 1 },
  caption: { marginTop: 2, marginBottom: space.md },
  figures: { marginTop: 2 },
});
