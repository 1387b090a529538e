/*
 * Draws one row for each week: its label, a bar and a text that sets the hours against the goal.
 * The labels decide which rows exist, and the data is matched to them by index. All texts are
 * measured together, so that the bars end at the same place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { FitText, Ruler, Text } from '@/ui';
import { formatGoal } from '@/utils/goal';
import { Bar } from './kit/Bar';
import { shareOf } from './kit/geometry';
import { hoursLabel } from './kit/labels';

interface GoalVsActualChartProps {
  /** In hours, like the goal. */
  data: readonly number[];
  /**
   * Also the React keys, so no two may be equal.
   */
  labels: readonly string[];
  goal: number;
}

/** A bar for each week that fills towards the goal. */
export function GoalVsActualChart({ data, labels, goal }: GoalVsActualChartProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [widest, setWidest] = useState(0);
  // A label without a value counts as 0 hours, and values beyond the last label are ignored. The
  // text is built once here, so the measured text is the one shown.
  const weeks = labels.map((label, index) => {
    const actual = data[index] ?? 0;
    const text = t('stats.charts.ofGoal', { actual: hoursLabel(actual), goal: formatGoal(goal) });
    return { label, actual, text };
  });
  // Measured, because some languages write the unit in full.
  const width = clamp(Math.ceil(widest), 72, 110);
  // The bar's colour becomes solid exactly when the goal is reached: with a goal of 10, 9.9 hours
  // are drawn at 0.8 and 10 hours at 1.
  return (
    <View style={[styles.chart, LTR]}>
      <Ruler onMeasure={setWidest}>
        {weeks.map(({ label, text }) => (
          <Text key={label} variant="caption">
            {text}
          </Text>
        ))}
      </Ruler>
      {weeks.map(({ label, actual, text }, index) => (
        <View key={label} accessible style={styles.row}>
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
          <FitText variant="caption" color="textSecondary" minScale={0.7} style={[styles.value, { width }]}>
            {text}
          </FitText>
        </View>
      ))}
    </View>
  );
}

/**
 * The fixed label width makes all bars start at the same place.
 */
const styles = StyleSheet.create({
  chart: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  label: { width: 52, textAlign: 'left' },
  value: { textAlign: 'right' },
});
