/*
 * Compares how study time built up in this period and in the previous one, as a chart with a
 * legend and a verdict below it. The selection belongs to the parent, which keeps it as a
 * fraction; this card converts it to a day for the chart and back again on a tap.
 */
import { StyleSheet, View } from 'react-native';
import { secondsLabel } from '@/charts/kit/labels';
import { MomentumChart } from '@/charts/MomentumChart';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { Text } from '@/ui';
import { computeMomentum } from '@/utils/activity';
import { ratioDelta } from '@/utils/periods';
import { StatsCard } from '../frame/StatsCard';
import type { Comparison } from './comparison';
import { DeltaChip } from './DeltaChip';

interface MomentumCardProps {
  comparison: Comparison;
  /** The selected place in the chart, as a fraction of its width. */
  place: number | null;
  /**
   * Receives null when the selection is cleared.
   */
  onRead: (place: number | null) => void;
}

export function MomentumCard({ comparison, place, onRead }: MomentumCardProps) {
  const { t } = useTranslation();
  const momentum = computeMomentum(
    comparison.rows,
    comparison.period,
    comparison.previousRows,
    comparison.previous,
  );
  // The index of the last point, by which fractions and days are converted. With 31 points it is
  // 30, so a tap on day 15 reports 0.5. If the period then changes to one with 7 points, 0.5
  // selects day 3, which is again the middle.
  const last = momentum.current.length - 1;
  return (
    <StatsCard title={t('stats.advanced.momentumTitle')} hint={t('stats.advanced.momentumHint')}>
      <MomentumChart
        momentum={momentum}
        selected={place === null ? null : Math.round(place * last)}
        onSelect={(day) => onRead(day === null ? null : day / last)}
      />
      <Totals current={momentum.currentTotal} previous={momentum.previousTotal} />
    </StatsCard>
  );
}

/**
 * The legend and verdict below the chart. Each row is `accessible`, so a screen reader reads its
 * label and time together. `DeltaChip` gets the unrounded ratio of the two totals.
 */
function Totals({ current, previous }: { current: number; previous: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <View style={styles.legend}>
      <View accessible style={styles.row}>
        <View style={styles.sample}>
          <View style={[styles.dash, { backgroundColor: colors.primary }]} />
        </View>
        <Text variant="meta" style={styles.label}>
          {t('stats.advanced.legendThis')}
        </Text>
        <Text variant="buttonSm">{secondsLabel(current)}</Text>
      </View>
      <View accessible style={styles.row}>
        <View style={styles.sample}>
          {[0, 1, 2].map((dash) => (
            <View key={dash} style={[styles.dash, { backgroundColor: colors.textTertiary }]} />
          ))}
        </View>
        <Text variant="meta" color="textSecondary" style={styles.label}>
          {t('stats.advanced.legendPrevious')}
        </Text>
        <Text variant="meta" color="textSecondary">
          {secondsLabel(previous)}
        </Text>
      </View>
      <View style={styles.verdict}>
        <DeltaChip ratio={ratioDelta(current, previous)} />
      </View>
    </View>
  );
}

/**
 * The line samples share one width of 16. A single `dash` fills it as a solid line, while three of
 * them with two gaps of 2 are 4 wide each and look dashed.
 */
const styles = StyleSheet.create({
  legend: { marginTop: space.lg, gap: space.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  sample: { flexDirection: 'row', width: 16, gap: 2 },
  dash: { flex: 1, height: 3, borderRadius: 2 },
  label: { flex: 1 },
  verdict: { alignItems: 'center', marginTop: space.xs },
});
