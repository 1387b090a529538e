/*
 * Draws two bars for each subject, today's above yesterday's, with all of them on one scale so
 * that lengths can be compared across subjects. The values are first rendered in a ruler, and the
 * width it reports sets one shared column for the numbers. The chart works out this scale once and
 * hands it to each subject's block, which passes it on to its two lines.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { FitText, Ruler, Text } from '@/ui';
import { ChartEmpty } from './ChartEmpty';
import { AxisText } from './kit/axes';
import { Bar } from './kit/Bar';
import { formatDecimalHours } from './kit/labels';
import { Dot, type SubjectLook, type SubjectLookup } from './kit/subjects';

export interface SubjectCompareRow {
  /**
   * Serves as the React key and finds the label and colour, so it must be unique within the data.
   */
  name: string;
  todayHours: number;
  yesterdayHours: number;
}

interface ChartProps {
  data: readonly SubjectCompareRow[];
  lookOf: SubjectLookup;
}

/**
 * Limits for the column of numbers. The lower one also applies before anything has been measured.
 */
const VALUE_WIDTH = { min: 50, max: 84 };

/** Compares each subject's time on a day with its time on the day before. */
export function DailySubjectCompareChart({ data, lookOf }: ChartProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Stays 0 until the ruler reports, so the first render uses the minimum of 50 and a later one
  // the measured width.
  const [widest, setWidest] = useState(0);
  if (data.length === 0)
    return <ChartEmpty icon="chart-bar" message={t('stats.charts.noSubjectsToCompare')} />;

  // Both days go into one list, because they share the maximum as well as the column width.
  const hours = data.flatMap((row) => [row.todayHours, row.yesterdayHours]);
  // The floor of 0.1 prevents a division by zero when each value is 0. With 2 hours today and 0.5
  // yesterday as the largest values, the bars get shares of 1 and 0.25.
  const scale = {
    maxHours: Math.max(0.1, ...hours),
    valueWidth: clamp(Math.ceil(widest), VALUE_WIDTH.min, VALUE_WIDTH.max),
  };
  return (
    <View style={[styles.chart, LTR]}>
      <Ruler onMeasure={setWidest}>
        {hours.map((value, index) => (
          <Text key={index} variant="caption">
            {formatDecimalHours(value)}
          </Text>
        ))}
      </Ruler>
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
        <SubjectCompareBar key={row.name} {...row} {...lookOf(row.name)} {...scale} index={index} />
      ))}
    </View>
  );
}

/**
 * Used for yesterday's bars and for their swatch in the legend, so that the two keep matching.
 */
const outlined = (backgroundColor: string, borderColor: string) => ({
  backgroundColor,
  borderColor,
  borderWidth: 0.5,
});

interface Scale {
  maxHours: number;
  valueWidth: number;
}

/**
 * The delays let the bars start one after another. The subject at index 2 uses 200 and 300, so its
 * second bar starts together with the first bar of the next subject.
 */
function SubjectCompareBar(props: SubjectCompareRow & SubjectLook & Scale & { index: number }) {
  const { label, color, todayHours, yesterdayHours, maxHours, valueWidth, index } = props;
  const { t } = useTranslation();
  // A string of the three numbers stays equal between renders until one of them changes. A newly
  // measured column width therefore leaves it as it was.
  const both = { maxHours, valueWidth, replayOn: `${todayHours} ${yesterdayHours} ${maxHours}` };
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

/**
 * The props taken from Bar are passed through untouched. The rest is used by the line itself.
 */
interface DayLineProps extends Scale, Pick<ComponentProps<typeof Bar>, 'fill' | 'delay' | 'replayOn'> {
  day: string;
  hours: number;
  ink: string;
}

/**
 * The share lies between 0 and 1, because the maximum is taken over these same hours. Day and
 * value have the same widths on each line, which makes all bars start and end at the same place.
 */
const DayLine = ({ day, hours, maxHours, valueWidth, ink, ...bar }: DayLineProps) => (
  <View style={styles.line}>
    <FitText variant="tab" color="textSecondary" minScale={0.8} style={styles.day}>
      {day}
    </FitText>
    <Bar {...bar} share={hours / maxHours} height={8} duration={800} />
    <FitText
      variant="caption"
      color={ink}
      numberOfLines={2}
      minScale={0.7}
      style={[styles.value, { width: valueWidth }]}
    >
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
  value: { textAlign: 'right' },
});
