import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { FitText, Text } from '@/ui';
import { ChartEmpty } from './ChartEmpty';
import { AxisText } from './kit/axes';
import { Bar } from './kit/Bar';
import { formatDecimalHours } from './kit/labels';
import { Dot, type SubjectLook, type SubjectLookup } from './kit/subjects';

export interface SubjectCompareRow {
  name: string;
  todayHours: number;
  yesterdayHours: number;
}

interface ChartProps {
  data: readonly SubjectCompareRow[];
  lookOf: SubjectLookup;
}

/** Each subject's time on a day against the day before. */
export function DailySubjectCompareChart({ data, lookOf }: ChartProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  if (data.length === 0)
    return <ChartEmpty icon="chart-bar" message={t('stats.charts.noSubjectsToCompare')} />;

  const maxHours = Math.max(0.1, ...data.flatMap((row) => [row.todayHours, row.yesterdayHours]));
  return (
    <View style={[styles.chart, LTR]}>
      <View aria-hidden style={styles.legend}>
        <View style={styles.entry}>
          <View style={[styles.swatch, { backgroundColor: colors.primary }]} />
          <AxisText>{t('stats.charts.today')}</AxisText>
        </View>
        <View style={styles.entry}>
          <View style={[styles.swatch, outlined(colors.accentBorder, colors.primary)]} />
          <AxisText>{t('stats.charts.yesterday')}</AxisText>
        </View>
      </View>
      {data.map((row, index) => (
        <SubjectCompareBar key={row.name} {...row} {...lookOf(row.name)} maxHours={maxHours} index={index} />
      ))}
    </View>
  );
}

const outlined = (backgroundColor: string, borderColor: string) => ({
  backgroundColor,
  borderColor,
  borderWidth: 0.5,
});

function SubjectCompareBar(props: SubjectCompareRow & SubjectLook & { maxHours: number; index: number }) {
  const { label, color, todayHours, yesterdayHours, maxHours, index } = props;
  const { t } = useTranslation();
  const both = { maxHours, replayOn: `${todayHours} ${yesterdayHours} ${maxHours}` };
  return (
    <View accessible style={styles.block}>
      <View style={styles.subject}>
        <Dot color={color} />
        <Text variant="buttonSm" numberOfLines={1} style={styles.name}>
          {label}
        </Text>
      </View>
      <DayLine
        {...both}
        day={t('stats.charts.today')}
        hours={todayHours}
        ink="text"
        fill={{ backgroundColor: color }}
        delay={index * 100}
      />
      <DayLine
        {...both}
        day={t('stats.charts.yesterday')}
        hours={yesterdayHours}
        ink="textSecondary"
        fill={outlined(withAlpha(color, 0.25), color)}
        delay={index * 100 + 100}
      />
    </View>
  );
}

interface DayLineProps extends Pick<ComponentProps<typeof Bar>, 'fill' | 'delay' | 'replayOn'> {
  day: string;
  hours: number;
  maxHours: number;
  ink: string;
}

const DayLine = ({ day, hours, maxHours, ink, ...bar }: DayLineProps) => (
  <View style={styles.line}>
    <FitText variant="tab" color="textSecondary" minScale={0.8} style={styles.day}>
      {day}
    </FitText>
    <Bar {...bar} share={hours / maxHours} height={8} duration={800} />
    <FitText variant="caption" color={ink} numberOfLines={2} minScale={0.7} style={styles.value}>
      {formatDecimalHours(hours)}
    </FitText>
  </View>
);

const styles = StyleSheet.create({
  chart: { gap: 18 },
  legend: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.md, marginBottom: -2 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  swatch: { width: 10, height: 6, borderRadius: 2 },
  block: { gap: space.xs },
  subject: { flexDirection: 'row', alignItems: 'center', gap: space.sm, marginBottom: 2 },
  name: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  day: { width: 56, textAlign: 'left' },
  value: { width: 50, textAlign: 'right' },
});
