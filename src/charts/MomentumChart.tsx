/*
 * Draws two running totals on one scale and lets the user pick a day by tap, drag or slider step.
 * Data that is too short or empty is turned away first, and the scrubber is mounted only for the
 * rest. It converts a touch into a day index and reports that to the parent, whose answer comes
 * back as the selection and places the cursor. Curves and cursor use the same height, top and
 * maximum, which is what keeps the dots on the lines.
 */
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { clamp, useSharedValue } from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { withAlpha } from '@/core/color';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { FadeInView, FitText, Pressable, sliderProps, TAP_MS, Text } from '@/ui';
import type { Momentum } from '@/utils/activity';
import { ChartEmpty } from './ChartEmpty';
import { AxisRow, AxisText } from './kit/axes';
import { plotPoints, straightLinePath } from './kit/geometry';
import { secondsLabel } from './kit/labels';
import { DashedLine, DrawnLine, FadedArea } from './kit/lines';
import { useGlide } from './kit/motion';
import { useChartWidth } from './kit/useChartWidth';

interface MomentumChartProps {
  momentum: Momentum;
  /** The index of the selected day. The parent keeps this state. */
  selected: number | null;
  /**
   * Receives null when the selection is to be cleared.
   */
  onSelect: (day: number | null) => void;
}

/**
 * The y position of zero. The maximum lies at the top guide, so values spread over 214 - 14 = 200,
 * and half the maximum is at 114.
 */
const HEIGHT = 214;
const TOP = 14;
const TOOLTIP_WIDTH = 136;
/**
 * No index is negative, so this differs from each real day.
 */
const NO_DAY = -1;

/** Compares the running totals of a period and the previous one. A tap or drag shows the values of a day. */
export function MomentumChart(props: MomentumChartProps) {
  const { t } = useTranslation();
  const { current, max } = props.momentum;
  // The cursor divides by the number of days less one, and by the maximum. These two checks keep
  // both divisors above zero.
  if (current.length < 2)
    return <ChartEmpty icon="chart-line" message={t('stats.charts.momentumTooShort')} />;
  if (max <= 0) return <ChartEmpty icon="chart-line" message={t('stats.charts.noTimeInPeriod')} />;
  return <Scrubber {...props} />;
}

/**
 * A component of its own, because its hooks could not follow the early returns above.
 */
function Scrubber({ momentum, selected, onSelect }: MomentumChartProps) {
  const { t } = useTranslation();
  const width = useChartWidth();
  const { current, previous, labels, max, axis } = momentum;
  // The current period sets the range of days. The previous one may be shorter, so its missing
  // days are read as 0.
  const last = current.length - 1;
  // A shared value, because the gesture callbacks read and write it on the UI thread without a
  // render.
  const reported = useSharedValue(NO_DAY);

  // Picks the nearest day. With a width of 300 and 7 days, x = 130 gives 2.6 and so day 3. A
  // finger that leaves the chart stays on the first or last day.
  const dayAt = (x: number) => {
    'worklet';
    return clamp(Math.round((x / width) * last), 0, last);
  };
  // Starts only after 8 points of sideways movement, which leaves vertical movement to the page.
  // Resetting the last reported day at the start makes the first update of each drag count.
  const drag = Gesture.Pan()
    .activeOffsetX([-8, 8])
    .onStart(() => reported.set(NO_DAY))
    .onUpdate(({ x }) => {
      const day = dayAt(x);
      // Many updates fall on the same day. Only a change of day is worth a call to the parent and
      // the render that follows.
      if (day === reported.get()) return;
      reported.set(day);
      scheduleOnRN(onSelect, day);
    });
  // A tap on the selected day clears it, while a drag can only select. Both schedule the callback,
  // because it is a normal function that has to run on the React Native thread.
  const tap = Gesture.Tap()
    .maxDuration(TAP_MS)
    .maxDistance(8)
    .onEnd(({ x }, isTap) => {
      const day = dayAt(x);
      if (isTap) scheduleOnRN(onSelect, day === selected ? null : day);
    });

  // Without a selection the slider reads the last day and steps from there: with 7 days, one step
  // back selects day 5.
  const read = selected ?? last;
  const slider = sliderProps({
    label: t('stats.advanced.momentumTitle'),
    value: read,
    min: 0,
    max: last,
    text: [
      labels[read],
      `${t('stats.charts.tooltipThis')} ${secondsLabel(current[read] ?? 0)}`,
      `${t('stats.charts.tooltipPrevious')} ${secondsLabel(previous[read] ?? 0)}`,
    ].join(', '),
    // A step beyond either end is held at that end.
    onStep: (steps) => onSelect(clamp(read + steps, 0, last)),
  });

  // In the race, the gesture that activates first cancels the other, so a drag does not also end
  // as a tap. The label for the maximum gives way to the cursor, and a selected day without a
  // label shows no cursor.
  return (
    // Catches presses on the chart. Otherwise they would press the page around it, which clears the
    // selection.
    <Pressable accessible={false} tabIndex={-1} onPress={() => {}} style={[styles.chart, LTR, { width }]}>
      <GestureDetector gesture={Gesture.Race(drag, tap)} touchAction="pan-y">
        <View {...slider} collapsable={false}>
          <Curves momentum={momentum} width={width} />
          {selected !== null && labels[selected] ? (
            <Cursor momentum={momentum} width={width} day={selected} />
          ) : (
            <AxisText style={styles.max}>{secondsLabel(max)}</AxisText>
          )}
        </View>
      </GestureDetector>
      <AxisRow labels={axis} />
    </Pressable>
  );
}

function Curves({ momentum, width }: { momentum: Momentum; width: number }) {
  const { colors } = useTheme();
  // The area and both lines share this one value, so they advance together.
  const progress = useGlide(1, { delay: 200, duration: 900, replayOn: momentum });
  const plot = { width, zero: HEIGHT, rise: HEIGHT - TOP, max: momentum.max };
  // Used twice: as the solid line, and as the upper edge of the area, which is closed along the
  // base through both lower corners.
  const line = straightLinePath(plotPoints(momentum.current, plot));
  const guide = { x1: 0, x2: width, stroke: colors.border };
  return (
    // A little taller than the plot, so that lines along its base don't lose their lower half.
    <Svg aria-hidden width={width} height={HEIGHT + space.xs}>
      <Line {...guide} y1={TOP} y2={TOP} strokeWidth={stroke.hairline} />
      <Line {...guide} y1={HEIGHT} y2={HEIGHT} strokeWidth={stroke.thin} />
      <FadedArea
        d={`${line} L ${width} ${HEIGHT} L 0 ${HEIGHT} Z`}
        color={colors.primary}
        top={0.18}
        bottom={0}
        progress={progress}
      />
      <DashedLine
        d={straightLinePath(plotPoints(momentum.previous, plot))}
        color={colors.textTertiary}
        progress={progress}
      />
      {/* A line that never falls is at most as long as width and height together. */}
      <DrawnLine d={line} color={colors.primary} width={2.5} reach={width + HEIGHT} progress={progress} />
    </Svg>
  );
}

function Cursor({ momentum, width, day }: { momentum: Momentum; width: number; day: number }) {
  const { colors } = useTheme();
  const { current, previous, labels, max } = momentum;
  // With 7 days and a width of 300, day 3 is at 3 / 6 * 300 = 150, the inverse of the way a touch
  // is read.
  const x = (day / (current.length - 1)) * width;
  const [now = 0, before = 0] = [current[day], previous[day]];
  // Half the size is taken off, because a view is placed by its corner. Half the maximum with a
  // size of 10 gives a top of 109, which puts the centre at 114, on the curve.
  const dot = (seconds: number, size: number, backgroundColor: string) => ({
    left: x - size / 2,
    top: HEIGHT - (seconds / max) * (HEIGHT - TOP) - size / 2,
    width: size,
    height: size,
    backgroundColor,
    borderColor: colors.card,
  });
  // The dot of the current period is drawn last and covers the other where they meet. The tooltip
  // is centred on the day but kept inside the chart: at a width of 300, x = 10 gives a left of 0
  // and x = 290 gives 164 instead of 222.
  return (
    <View style={styles.cursor}>
      <View style={[styles.rule, { left: x - 1 }]}>
        <Svg aria-hidden width={2} height={HEIGHT}>
          <Line
            x1={1}
            x2={1}
            y1={TOP}
            y2={HEIGHT}
            stroke={withAlpha(colors.primary, 0.35)}
            strokeDasharray="3 3"
          />
        </Svg>
      </View>
      <View style={[styles.dot, dot(before, 10, colors.textTertiary)]} />
      <View style={[styles.dot, dot(now, 11, colors.primary)]} />
      <MomentumTooltip
        label={labels[day] ?? ''}
        currentSeconds={now}
        previousSeconds={before}
        left={Math.max(0, Math.min(x - TOOLTIP_WIDTH / 2, width - TOOLTIP_WIDTH))}
      />
    </View>
  );
}

interface MomentumTooltipProps {
  label: string;
  currentSeconds: number;
  previousSeconds: number;
  left: number;
}

function MomentumTooltip({ label, currentSeconds, previousSeconds, left }: MomentumTooltipProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Positive when the current period is ahead. The wording tells the direction, so the duration is
  // made from the absolute value.
  const lead = currentSeconds - previousSeconds;
  const duration = secondsLabel(Math.abs(lead));
  // Less than a minute either way counts as level: 59 seconds is level, 60 is ahead and -60 is
  // behind.
  const [verdict, color] =
    Math.abs(lead) < 60
      ? [t('stats.charts.level'), 'textSecondary']
      : lead > 0
        ? [t('stats.charts.ahead', { duration }), 'success']
        : [t('stats.charts.behind', { duration }), 'danger'];
  const look = { left, borderColor: colors.border, backgroundColor: withAlpha(colors.elevated, 0.45) };
  return (
    <FadeInView duration={150} style={[styles.tooltip, look]}>
      <Text variant="metaStrong" style={styles.day}>
        {label}
      </Text>
      <TooltipRow label={t('stats.charts.tooltipThis')} seconds={currentSeconds} color="primary" />
      <TooltipRow label={t('stats.charts.tooltipPrevious')} seconds={previousSeconds} color="textSecondary" />
      <FitText variant="caption" color={color} minScale={0.7} style={styles.verdict}>
        {verdict}
      </FitText>
    </FadeInView>
  );
}

/**
 * Only the label may shrink, so a long translation is cut before the value is.
 */
const TooltipRow = ({ label, seconds, color }: { label: string; seconds: number; color: string }) => (
  <View style={styles.row}>
    <Text variant="caption" color="textSecondary" numberOfLines={1} style={styles.rowLabel}>
      {label}
    </Text>
    <Text variant="caption" color={color}>
      {secondsLabel(seconds)}
    </Text>
  </View>
);

/**
 * The cursor covers the whole chart, so it must let touches through to the gestures below. The
 * tooltip's width has to stay the constant that its position is calculated with.
 */
const styles = StyleSheet.create({
  chart: { alignSelf: 'center' },
  // Above the guide line, because the higher curve ends right below it.
  max: { position: 'absolute', right: 0, bottom: HEIGHT + space.xs - TOP + 1 },
  cursor: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  rule: { position: 'absolute' },
  dot: { position: 'absolute', borderRadius: radius.pill, borderWidth: stroke.thick },
  tooltip: {
    position: 'absolute',
    top: TOP,
    width: TOOLTIP_WIDTH,
    padding: space.sm,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
  day: { marginBottom: space.xs, textAlign: 'left' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: space.xs },
  rowLabel: { flexShrink: 1 },
  verdict: { marginTop: 2, textAlign: 'left' },
});
