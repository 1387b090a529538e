/*
 * Turns the hourly totals of one study day into four rows of six cells, with a legend and a detail
 * area below them. The selected clock hour is the only state. It lives in the grid, each cell
 * reports its presses there, and the detail area follows from it. Cells and detail area take their
 * wording from one hook, so both describe an hour in the same way. When no peak hour is found, a
 * placeholder replaces the whole grid.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LTR, rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { sum } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { gridProps } from '@/platform/control';
import { FitText, Icon, Live, Text, useTimeFormat } from '@/ui';
import { pad } from '@/utils/dayKeys';
import { roundTo } from '@/utils/format';
import { ChartEmpty } from './ChartEmpty';
import { AxisText, IntensityLegend } from './kit/axes';
import { Callout, CalloutHeader } from './kit/Callout';
import { Cell } from './kit/Cell';
import { peakIndex } from './kit/geometry';
import { inkOn, intensityFill, minutesLevel } from './kit/intensity';
import { SubjectLine, type SubjectLookup } from './kit/subjects';

/** What was studied in one clock hour. */
export interface FocusHour {
  /**
   * May be a fraction. Anything above 0 but below 1 is told in seconds.
   */
  minutes: number;
  /** Most minutes first. */
  bySubject: readonly { name: string; minutes: number }[];
}

interface DailyFocusGridProps {
  /** By clock hour, 0 to 23. */
  data: readonly FocusHour[];
  lookOf: SubjectLookup;
  /** The hour in which the study day starts. */
  startHour?: number;
}

/**
 * Six clock hours belong to each name: 0 to 5, 6 to 11, 12 to 17 and 18 to 23. The names also form
 * the ends of translation keys, so renaming one here means renaming its key.
 */
const BANDS = ['Night', 'Morning', 'Afternoon', 'Evening'] as const;
/**
 * Offsets from the first hour of a row. Their count is also the step for moving down one row,
 * since the cells are numbered in reading order.
 */
const COLUMNS = [0, 1, 2, 3, 4, 5];

/**
 * At least 1, so that a short but real stretch never reads as zero: 0.005 minutes is 0.3 seconds
 * and gives 1.
 */
const wholeSeconds = (minutes: number) => Math.max(1, roundTo(minutes * 60));

/** Shows a study day as 24 cells, one for each hour. A tap on a cell shows what was studied in that hour. */
export function DailyFocusGrid({ data, lookOf, startHour = 0 }: DailyFocusGridProps) {
  const { t } = useTranslation();
  // Holds a clock hour, not a position in the grid, so it can index the data directly. A change of
  // data does not clear it.
  const [selected, setSelected] = useState<number | null>(null);
  const minutes = data.map((hour) => hour.minutes);
  // An index into the data and therefore a clock hour, which is why it can be compared with the
  // hour of a cell below.
  const peak = peakIndex(minutes);
  if (peak < 0) return <ChartEmpty icon="clock-outline" message={t('stats.charts.noFocusActivity')} />;

  // The modulo carries the day past midnight. With a start hour of 4, the first row holds 4 to 9
  // and the last one 22, 23, 0, 1, 2, 3. A row is named after its first hour, here 4 / 6 = 0 for
  // Night and 22 / 6 = 3 for Evening. The start hour must not be negative, because the remainder
  // would be negative too.
  const rows = BANDS.map((_, row) => COLUMNS.map((column) => (startHour + 6 * row + column) % 24));
  return (
    <View>
      <View {...gridProps({ right: 1, down: COLUMNS.length })} style={[styles.rows, LTR]}>
        {rows.map((hours, row) => (
          <View key={row} style={styles.row}>
            <View style={styles.band}>
              <FitText variant="metaStrong" minScale={0.7}>
                {t(`stats.charts.band${BANDS[Math.floor(hours[0]! / 6)]!}`)}
              </FitText>
              <FitText
                variant="tab"
                color="textSecondary"
                numberOfLines={2}
                minScale={0.7}
                style={styles.focused}
              >
                {t('stats.charts.minutesFocus', {
                  minutes: roundTo(sum(hours.map((hour) => minutes[hour] ?? 0))),
                })}
              </FitText>
            </View>
            {hours.map((hour) => (
              <HourCell
                key={hour}
                hour={hour}
                minutes={minutes[hour] ?? 0}
                isPeak={hour === peak}
                selected={hour === selected}
                onPress={() => setSelected(hour === selected ? null : hour)}
              />
            ))}
          </View>
        ))}
        <View aria-hidden style={[styles.legend, rtlSign() < 0 && styles.legendFromRight]}>
          <AxisText>{t('stats.charts.intensity')}</AxisText>
          <IntensityLegend
            from={t('time.minutesShort', { m: 0 })}
            to={t('time.minutesShort', { m: 60 })}
            swatch={styles.swatch}
          />
        </View>
      </View>
      <Live style={styles.detail}>
        {selected === null ? (
          <Text variant="caption" color="textSecondary" style={[styles.aside, styles.hint]}>
            {t('stats.charts.tapBlockHint')}
          </Text>
        ) : (
          <HourPanel hour={selected} {...data[selected]!} lookOf={lookOf} />
        )}
      </Live>
    </View>
  );
}

/**
 * Builds all the texts for an hour, and the caller picks the one that fits. Half a minute is told
 * as 30 seconds, and from 1 minute on the count is in minutes. Hour 23 ends at 24, so formatHour
 * has to accept that value.
 */
function useHourTexts(hour: number, minutes: number) {
  const { t } = useTranslation();
  const { formatHour } = useTimeFormat();
  const span = { start: formatHour(hour), end: formatHour(hour + 1) };
  return {
    range: t('time.timeRange', span),
    nothing: t('stats.charts.noSessionBetween', span),
    total:
      minutes < 1
        ? t('stats.charts.focusedSecs', { count: wholeSeconds(minutes) })
        : t('stats.charts.focusedMins', { count: roundTo(minutes) }),
  };
}

interface HourCellProps {
  hour: number;
  minutes: number;
  isPeak: boolean;
  selected: boolean;
  onPress: () => void;
}

function HourCell({ hour, minutes, isPeak, selected, onPress }: HourCellProps) {
  const { colors } = useTheme();
  const { range, nothing, total } = useHourTexts(hour, minutes);
  // The colour of the number is chosen from this same fill, so the two have to change together.
  // The opacity further dims the number of an empty cell, unless it is selected.
  const fill = intensityFill(minutesLevel(minutes), colors);
  return (
    <Cell
      label={minutes > 0 ? `${range}, ${total}` : nothing}
      selected={selected}
      onPress={onPress}
      style={[
        styles.cell,
        { backgroundColor: fill, borderColor: colors.border },
        selected && { borderWidth: stroke.thick, borderColor: colors.primary },
      ]}
    >
      <Text
        variant="tab"
        color={inkOn(fill, colors)}
        style={{ opacity: minutes > 0 || selected ? 0.9 : 0.4 }}
      >
        {pad(hour)}
      </Text>
      {isPeak && <Icon name="star" size={7} color="warning" style={styles.star} />}
    </Cell>
  );
}

/**
 * Describes the selected hour in one of two forms: a muted panel that says nothing was studied, or
 * the total followed by a line for each subject. Subjects appear in the order they arrive in. Time
 * without any subject gets a note instead of an empty list.
 */
function HourPanel({
  hour,
  minutes,
  bySubject,
  lookOf,
}: FocusHour & { hour: number; lookOf: SubjectLookup }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { range, nothing, total } = useHourTexts(hour, minutes);
  // Has to come after the hooks, which must run in the same order on each render.
  if (minutes <= 0) {
    return (
      <Callout
        kind="panel"
        style={[styles.panel, { backgroundColor: colors.surfaceAlt, borderColor: colors.border }]}
      >
        <Text variant="caption" color="textSecondary" style={styles.hint}>
          {nothing}
        </Text>
      </Callout>
    );
  }
  // Switches units at the same limit as the total above it, but in the short form: 0.25 minutes
  // becomes 15 seconds.
  const time = (part: number) =>
    part < 1
      ? t('stats.charts.secondsShort', { s: wholeSeconds(part) })
      : t('time.minutesShort', { m: roundTo(part) });
  return (
    <Callout kind="panel" style={styles.panel}>
      <CalloutHeader icon="clock-outline" title={range} total={total} />
      {bySubject.map((part) => (
        <SubjectLine key={part.name} {...lookOf(part.name)} time={time(part.minutes)} />
      ))}
      {bySubject.length === 0 && (
        <Text variant="caption" color="textSecondary" style={styles.aside}>
          {t('stats.charts.uncategorized')}
        </Text>
      )}
    </Callout>
  );
}

/**
 * The negative margin of the band takes back 4 of the row's gap of 6, so the first cell starts 2
 * after it. The reversed legend is packed from its start, which row-reverse puts on the right, so
 * it stays at the right edge.
 */
const styles = StyleSheet.create({
  focused: { textAlign: 'left' },
  rows: { gap: space.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  band: { width: 82, marginEnd: -4, alignItems: 'flex-start' },
  cell: {
    flex: 1,
    height: 32,
    borderRadius: radius.sm,
    borderWidth: stroke.thin,
    alignItems: 'center',
    justifyContent: 'center',
  },
  star: { position: 'absolute', top: 1, right: 1 },
  legendFromRight: { flexDirection: 'row-reverse', justifyContent: 'flex-start' },
  legend: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 6 },
  swatch: { width: 8, height: 8, borderRadius: 2.5 },
  detail: { minHeight: 40, paddingTop: space.lg },
  aside: { fontStyle: 'italic' },
  hint: { textAlign: 'center' },
  panel: { marginTop: 0, gap: 6 },
});
