/*
 * Sums up the selected period in one card: the total time with its change, then two rows of key
 * figures. The same function summarises both periods, so each figure is compared with one
 * calculated in the same way. Only the first row of figures shows the change; the second gives
 * values of this period alone.
 */
import { StyleSheet, View } from 'react-native';
import { secondsLabel } from '@/charts/kit/labels';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { Text } from '@/ui';
import { computePeriodSummary, ratioDelta } from '@/utils/periods';
import { KpiRow } from '../frame/KpiRow';
import { Rule, StatsCard } from '../frame/StatsCard';
import { type Comparison, deltaSub } from './comparison';
import { DeltaChip } from './DeltaChip';

export function SummaryCard({ comparison: { period, rows, previousRows } }: { comparison: Comparison }) {
  // `DeltaChip` is compact here and so disappears when the previous period had no time. The line
  // below the total still shows that period's duration.
  const { t } = useTranslation();
  const now = computePeriodSummary(rows);
  const before = computePeriodSummary(previousRows);
  // Builds an item for a duration given in seconds. It has no `sub`, so the item for the time per
  // active day spreads the result and adds its own. The daily average divides by all days of the
  // period, including those without study: 36,000 seconds in 30 days give 1,200 a day, even if
  // only ten days were active.
  const time = (label: string, seconds: number) => ({ label, value: secondsLabel(seconds), fit: true });
  return (
    <StatsCard title={t('stats.advanced.periodTitle')}>
      <View style={styles.total}>
        <Text variant="statMd" color="primary">
          {secondsLabel(now.totalSeconds)}
        </Text>
        <DeltaChip compact ratio={ratioDelta(now.totalSeconds, before.totalSeconds)} />
      </View>
      <Text variant="caption" color="textTertiary" style={styles.before}>
        {t('stats.advanced.vsBefore', { duration: secondsLabel(before.totalSeconds) })}
      </Text>
      <KpiRow
        items={[
          {
            label: t('stats.advanced.kpiSessions'),
            value: String(now.sessionCount),
            sub: deltaSub(now.sessionCount, before.sessionCount),
          },
          {
            label: t('stats.advanced.kpiActiveDays'),
            value: `${now.activeDays}/${period.days}`,
            sub: deltaSub(now.activeDays, before.activeDays),
            fit: true,
          },
          {
            ...time(t('stats.advanced.kpiPerActiveDay'), now.avgPerActiveDay),
            sub: deltaSub(now.avgPerActiveDay, before.avgPerActiveDay),
          },
        ]}
      />
      <Rule />
      <KpiRow
        items={[
          time(t('stats.advanced.kpiMedian'), now.medianSessionSeconds),
          time(t('stats.advanced.kpiLongest'), now.longestSessionSeconds),
          time(t('stats.advanced.kpiDailyAvg'), now.totalSeconds / period.days),
        ]}
      />
    </StatsCard>
  );
}

/**
 * Wrapping lets the chip move below the total when both don't fit on one line.
 */
const styles = StyleSheet.create({
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
  },
  before: { marginTop: space.xs, marginBottom: space.lg, textAlign: 'center' },
});
