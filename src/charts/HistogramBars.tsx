/*
 * Draws a row of bars that grow from a common base, one for each range of session lengths. The
 * chart chooses the field to show, finds its largest value and gives each bar its share of that.
 * The bar turns the share into an animated height and stacks its value on top.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { withAlpha } from '@/core/color';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, useText } from '@/core/tokens';
import { FitText, Text } from '@/ui';
import type { SessionDepth } from '@/utils/activity';
import { roundTo } from '@/utils/format';
import { ChartEmpty } from './ChartEmpty';
import { figureProps } from './kit/axes';
import { shareOf } from './kit/geometry';
import { useGlide } from './kit/motion';

export type DepthMetric = 'count' | 'time';

interface HistogramBarsProps {
  buckets: SessionDepth['buckets'];
  /** The first bucket that counts as deep work. From there on, bars have the full colour. */
  deepFromIndex: number;
  /**
   * Chooses both the bar heights and their texts: the number of sessions, or the percentage of the
   * time.
   */
  metric: DepthMetric;
  maxHeight?: number;
}

/** Shows how many sessions, or how much of the time, belong to each range of session lengths. */
export function HistogramBars({ buckets, deepFromIndex, metric, maxHeight = 120 }: HistogramBarsProps) {
  const { t } = useTranslation();
  // This is also true for an empty list, so the maximum below always has at least one value to
  // work with.
  if (buckets.every(({ count }) => count === 0)) {
    return <ChartEmpty icon="chart-bar" message={t('stats.charts.noSessionsInPeriod')} />;
  }
  const field = metric === 'count' ? 'count' : 'sharePct';
  // Bars are scaled to the largest bucket, not to 100 percent.
  const maxValue = Math.max(...buckets.map((bucket) => bucket[field]));
  return (
    <View style={[styles.chart, LTR]}>
      {buckets.map((bucket, index) => (
        <HistogramBar
          key={index}
          bucketLabel={bucket.label}
          valueLabel={metric === 'count' ? String(bucket.count) : `${roundTo(bucket.sharePct)}%`}
          drawn={bucket.count > 0}
          share={shareOf(bucket[field], maxValue)}
          maxHeight={maxHeight}
          delay={index * 60}
          highlight={index >= deepFromIndex}
        />
      ))}
    </View>
  );
}

interface HistogramBarProps {
  bucketLabel: string;
  valueLabel: string;
  /**
   * Set when the bucket has sessions, even if time is shown. A bucket whose percentage is tiny
   * therefore still gets its text and a low bar.
   */
  drawn: boolean;
  share: number;
  maxHeight: number;
  delay: number;
  highlight: boolean;
}

/**
 * The box is as high as the tallest bar, one line of text and the gap between them. All columns
 * thus have equal boxes, and a full bar still has room for its value.
 */
function HistogramBar({
  bucketLabel,
  valueLabel,
  drawn,
  share,
  maxHeight,
  delay,
  highlight,
}: HistogramBarProps) {
  const { colors } = useTheme();
  const { tab } = useText();
  // A share of 0.5 with a maximum height of 120 glides to 60.
  const height = useGlide(share * maxHeight, { delay, duration: 700 });
  const grown = useAnimatedStyle(() => ({ height: height.get() }));
  // A minimum of 3 keeps a bar visible that would be too low to see. Buckets without sessions have
  // no minimum and stay empty.
  const look = { minHeight: drawn ? 3 : 0, backgroundColor: withAlpha(colors.primary, highlight ? 1 : 0.3) };
  return (
    <View {...figureProps(bucketLabel, valueLabel)} style={styles.column}>
      <View style={[styles.box, { height: maxHeight + tab.lineHeight + space.xs }]}>
        {drawn && (
          <Text variant="tab" color="textSecondary" style={styles.value}>
            {valueLabel}
          </Text>
        )}
        <Animated.View style={[styles.bar, look, grown]} />
      </View>
      <FitText variant="tab" color="textSecondary" minScale={0.7} style={styles.label}>
        {bucketLabel}
      </FitText>
    </View>
  );
}

/**
 * Bars sit at the bottom of their box, so the value rides on top of the bar as it grows.
 */
const styles = StyleSheet.create({
  chart: { flexDirection: 'row', alignItems: 'flex-end', marginTop: space.sm },
  column: { flex: 1, alignItems: 'center', gap: space.sm },
  box: { alignSelf: 'stretch', justifyContent: 'flex-end', paddingHorizontal: 3, gap: space.xs },
  label: { maxWidth: '92%' },
  value: { textAlign: 'center' },
  bar: { borderTopLeftRadius: radius.chip, borderTopRightRadius: radius.chip },
});
