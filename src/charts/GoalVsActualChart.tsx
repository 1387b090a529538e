import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { FitText } from '@/ui';
import { formatGoal } from '@/utils/goal';
import { Bar } from './kit/Bar';
import { shareOf } from './kit/geometry';
import { hoursLabel } from './kit/labels';

interface GoalVsActualChartProps {
  /** In hours, like the goal. */
  data: readonly number[];
  labels: readonly string[];
  goal: number;
}

/** A bar for each week that fills towards the goal. */
export const GoalVsActualChart = ({ data, labels, goal }: GoalVsActualChartProps) => (
  <View style={[styles.chart, LTR]}>
    {labels.map((label, index) => (
      <GoalBar key={label} label={label} actual={data[index] ?? 0} goal={goal} index={index} />
    ))}
  </View>
);

function GoalBar({
  label,
  actual,
  goal,
  index,
}: {
  label: string;
  actual: number;
  goal: number;
  index: number;
}) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <View accessible style={styles.row}>
      <FitText variant="metaStrong" color="textSecondary" minScale={0.8} style={styles.label}>
        {label}
      </FitText>
      <Bar
        share={shareOf(actual, goal)}
        height={10}
        fill={{ backgroundColor: withAlpha(colors.primary, actual >= goal ? 1 : 0.8) }}
        delay={index * 60}
        duration={600}
      />
      <FitText variant="caption" color="textSecondary" minScale={0.7} style={styles.value}>
        {t('stats.charts.ofGoal', { actual: hoursLabel(actual), goal: formatGoal(goal) })}
      </FitText>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  label: { width: 52, textAlign: 'left' },
  value: { width: 72, textAlign: 'right' },
});
