/*
 * Shows the studied hours of a week as a number and as a bar against the goal, with a row of key
 * figures below. The figures come ready-made from the caller, while the goal is read from the
 * settings here. So the goal is the present one, whichever week the figures belong to.
 */
import { StyleSheet, View } from 'react-native';
import { Bar } from '@/charts/kit/Bar';
import { shareOf } from '@/charts/kit/geometry';
import { hoursLabel } from '@/charts/kit/labels';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, useText } from '@/core/tokens';
import { CountUp, Icon, Text } from '@/ui';
import { formatGoal } from '@/utils/goal';
import { KpiRow, multiplierItem } from '../frame/KpiRow';
import { Rule, StatsCard } from '../frame/StatsCard';
import { useWeeklyGoal } from '../useWeeklyGoal';
import type { WeeklyFigures } from './weeklyFigures';

/** The week's hours against its goal. */
export function ProgressCard({ figures }: { figures: WeeklyFigures }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { statMd } = useText();
  const goal = useWeeklyGoal();
  // `hours` stays a number because `CountUp` and `shareOf` both work with it. For 7.5 hours and a
  // goal of 10, the number is shown with one decimal and the bar gets the share of 7.5 in 10.
  const { hours, avgDailyHours, totalSessions, prevWeekMult, pomodoros } = figures;
  // The suffix is the translated hours text with an empty value, which leaves the unit in the form
  // of the current language. The pomodoro line tests `> 0` and not the bare number, because a bare
  // 0 would be rendered as a child outside a `Text`, which React Native doesn't allow.
  return (
    <StatsCard title={t('stats.weekly.progressTitle')}>
      <View style={styles.row}>
        <View accessible style={styles.hours}>
          <CountUp
            value={hours}
            decimals={1}
            suffix={t('time.hoursCompact', { value: '' })}
            style={[statMd, { color: colors.text }]}
          />
          <Text variant="label" color="textSecondary" style={styles.goal}>
            {t('stats.weekly.ofGoal', { goal: formatGoal(goal) })}
          </Text>
        </View>
        <View style={[styles.well, { backgroundColor: colors.accentWash }]}>
          <Icon name="trophy-outline" size={22} color="primary" />
        </View>
      </View>
      <View style={[styles.row, styles.track]}>
        <Bar
          share={shareOf(hours, goal)}
          height={10}
          fill={{ backgroundColor: colors.primary }}
          delay={0}
          duration={900}
        />
      </View>
      <Rule />
      <KpiRow
        items={[
          { label: t('stats.weekly.kpiAvgDaily'), value: hoursLabel(avgDailyHours) },
          { label: t('stats.weekly.kpiSessions'), value: String(totalSessions) },
          multiplierItem(t('stats.weekly.kpiLastWeek'), prevWeekMult),
        ]}
      />
      {pomodoros > 0 && (
        <Text variant="metaStrong" color="textSecondary" style={styles.pomodoros}>
          {t('stats.pomodoros', { count: pomodoros })}
        </Text>
      )}
    </StatsCard>
  );
}

/**
 * `hours` aligns its texts at the bottom, and the margin of 2 lifts the small goal text a little
 * towards the baseline of the large number.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  hours: { flex: 1, flexDirection: 'row', alignItems: 'flex-end' },
  goal: { marginBottom: 2 },
  well: { width: 44, height: 44, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  track: { marginTop: space.md },
  pomodoros: { marginTop: space.lg, textAlign: 'center' },
});
