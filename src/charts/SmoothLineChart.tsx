import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { withAlpha } from '@/core/color';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { Text } from '@/ui';
import { ChartEmpty } from './ChartEmpty';
import { AxisRow, figureProps } from './kit/axes';
import { plotPoints, smoothLinePath } from './kit/geometry';
import { hoursLabel } from './kit/labels';
import { DrawnLine, FadedArea, PointDot } from './kit/lines';
import { useGlide } from './kit/motion';
import { useChartWidth } from './kit/useChartWidth';

interface SmoothLineChartProps {
  /** In hours, oldest first. */
  data: readonly number[];
  labels: readonly string[];
}

const HEIGHT = 208;
const LABEL_WIDTH = 64;
const HALO = 3;

function isMarked(index: number, count: number): boolean {
  if (count <= 7) return true;
  return count <= 14 ? index % 2 === 0 : index % 5 === 0 || index === count - 1;
}

/** Places a point's label. The first and the last one stay inside the chart. */
function labelPlace(x: number, index: number, count: number) {
  if (index === 0) return { left: x + 1 - HALO, alignItems: 'flex-start' } as const;
  if (index === count - 1) return { left: x - LABEL_WIDTH - 1 + HALO, alignItems: 'flex-end' } as const;
  return { left: x - LABEL_WIDTH / 2, alignItems: 'center' } as const;
}

/** Draws a short series of hours as a curve with a shaded area below it. */
export function SmoothLineChart(props: SmoothLineChartProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  if (props.data.every((hours) => hours === 0)) {
    return <ChartEmpty icon="chart-line" message={t('stats.charts.noTrendData')} />;
  }
  if (props.data.length > 1) return <Curve {...props} />;
  return (
    <View style={styles.waiting}>
      <ActivityIndicator color={colors.primary} />
      <Text variant="caption" color="textSecondary">
        {t('stats.charts.loading')}
      </Text>
    </View>
  );
}

function Curve({ data, labels }: SmoothLineChartProps) {
  const { colors } = useTheme();
  const width = useChartWidth();
  const progress = useGlide(1, { delay: 400, duration: 1200 });
  const points = plotPoints(data, { width, zero: 188, rise: 140, max: Math.max(1, ...data) });
  const marks = points.flatMap((point, index) => (isMarked(index, data.length) ? { point, index } : []));
  const line = smoothLinePath(points);
  const drawn = { color: colors.primary, progress };

  return (
    <View
      {...figureProps(...data.map((hours, index) => `${labels[index] ?? ''} ${hoursLabel(hours)}`))}
      style={[styles.chart, LTR, { width }]}
    >
      <Svg aria-hidden width={width} height={HEIGHT}>
        <FadedArea d={`${line} L ${width} ${HEIGHT} L 0 ${HEIGHT} Z`} top={0.7} bottom={0.05} {...drawn} />
        <DrawnLine d={line} {...drawn} />
      </Svg>
      {marks.map((mark) => (
        <PointDot key={mark.index} {...mark} {...drawn} ring={colors.surfaceAlt} />
      ))}
      {marks.map(({ point, index }) => (
        <View
          key={index}
          style={[styles.label, { top: point.y - 22 }, labelPlace(point.x, index, data.length)]}
        >
          <Text
            variant="tab"
            color="primary"
            numberOfLines={1}
            style={[styles.value, { backgroundColor: withAlpha(colors.card, 0.8) }]}
          >
            {hoursLabel(data[index] ?? 0)}
          </Text>
        </View>
      ))}
      <AxisRow labels={labels} style={styles.axis} />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 248, alignItems: 'center', justifyContent: 'center', gap: space.sm },
  chart: { alignSelf: 'center' },
  label: { position: 'absolute', width: LABEL_WIDTH },
  // A steep curve runs through its own labels, so their background is a little wider than the text.
  value: { paddingHorizontal: HALO, borderRadius: radius.chip },
  axis: { marginTop: 10, marginHorizontal: -space.xs },
});
