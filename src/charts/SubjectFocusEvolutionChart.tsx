import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { AppModal, DialogBody, DialogTitle, Icon, Text, Touchable } from '@/ui';
import { ChartEmpty } from './ChartEmpty';
import { AxisRow } from './kit/axes';
import { plotPoints, smoothLinePath } from './kit/geometry';
import { formatDecimalHours } from './kit/labels';
import { DrawnLine, PointDot } from './kit/lines';
import { useGlide } from './kit/motion';
import { Dot, type SubjectLookup } from './kit/subjects';
import { useChartWidth } from './kit/useChartWidth';

interface SubjectEvolutionData {
  /** A label for each week, oldest first. */
  labels: readonly string[];
  /** Each subject's hours in the same weeks. */
  datasets: readonly { name: string; data: readonly number[] }[];
}

interface ChartProps {
  data: SubjectEvolutionData;
  lookOf: SubjectLookup;
}

const HEIGHT = 180;
const TOUCH_WIDTH = 32;

/** A line for each subject over the weeks; a tap on a week lists its hours. */
export function SubjectFocusEvolutionChart(props: ChartProps) {
  const { t } = useTranslation();
  if (props.data.datasets.some(({ data }) => data.some((hours) => hours > 0))) return <Lines {...props} />;
  return <ChartEmpty icon="chart-line-variant" message={t('stats.charts.noSubjectTrends')} />;
}

function Lines({ data, lookOf }: ChartProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const width = useChartWidth();
  const progress = useGlide(1, { delay: 200, duration: 1000 });
  const [week, setWeek] = useState<number | null>(null);
  const { labels, datasets } = data;
  const plot = { width, zero: 165, rise: 130, max: Math.max(1, ...datasets.flatMap((set) => set.data)) };
  const lines = datasets.map((set) => ({
    ...lookOf(set.name),
    name: set.name,
    points: plotPoints(set.data, plot),
  }));

  return (
    <View style={[styles.chart, LTR, { width }]}>
      <Svg aria-hidden width={width} height={HEIGHT}>
        {lines.map(({ name, color, points }) => (
          <DrawnLine key={name} d={smoothLinePath(points)} color={color} progress={progress} />
        ))}
      </Svg>
      {lines.map(({ name, color, points }) =>
        points.map((point, index) => (
          <PointDot key={`${index} ${name}`} {...{ point, index, color, progress }} ring={colors.card} />
        )),
      )}
      {labels.map((label, index) => (
        <Touchable
          key={index}
          aria-label={t('stats.charts.weekOf', { week: label })}
          onPress={() => setWeek(index)}
          style={[styles.week, { left: (index / (labels.length - 1)) * width - TOUCH_WIDTH / 2 }]}
        />
      ))}
      <AxisRow labels={labels} style={styles.axis} />
      <View style={styles.legend}>
        {lines.map(({ name, label, color }) => (
          <View key={name} style={styles.entry}>
            <Dot color={color} />
            <Text variant="caption" color="textSecondary" numberOfLines={1} style={styles.shrink}>
              {label}
            </Text>
          </View>
        ))}
      </View>
      {week !== null && <WeekDialog data={data} lookOf={lookOf} week={week} onClose={() => setWeek(null)} />}
    </View>
  );
}

function WeekDialog({ data, lookOf, week, onClose }: ChartProps & { week: number; onClose: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const rows = data.datasets
    .map((set) => ({ ...lookOf(set.name), name: set.name, hours: set.data[week] ?? 0 }))
    .sort((a, b) => b.hours - a.hours);
  return (
    <AppModal visible onClose={onClose}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text variant="micro" color="primary">
            {t('stats.charts.studyBreakdown')}
          </Text>
          <DialogTitle>{t('stats.charts.weekOf', { week: data.labels[week] ?? '' })}</DialogTitle>
        </View>
        <Touchable
          aria-label={t('misc.close')}
          hitSlop={6}
          onPress={onClose}
          style={[styles.close, { backgroundColor: colors.divider }]}
        >
          <Icon name="close" size={18} />
        </Touchable>
      </View>
      <DialogBody>
        <View style={styles.rows}>
          {rows.map(({ name, label, color, hours }) => (
            <View key={name} accessible style={[styles.row, { backgroundColor: colors.surfaceAlt }]}>
              <Dot color={color} size={10} />
              <Text variant="bodySmStrong" numberOfLines={1} style={styles.name}>
                {label}
              </Text>
              <Text variant="buttonSm" color="textSecondary">
                {formatDecimalHours(hours)}
              </Text>
            </View>
          ))}
        </View>
      </DialogBody>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  chart: { alignSelf: 'center' },
  week: { position: 'absolute', top: 0, width: TOUCH_WIDTH, height: HEIGHT },
  axis: { marginTop: space.md },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.md,
    marginTop: space.lg,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  shrink: { flexShrink: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.md, marginBottom: space.lg },
  titles: { flex: 1, gap: 2 },
  close: { width: 32, height: 32, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  rows: { gap: space.md },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: space.sm,
    paddingHorizontal: space.md,
    borderRadius: radius.md,
  },
  name: { flex: 1 },
});
