/*
 * Draws one month as rows of seven day buttons under the weekday names, with a caption and a
 * legend below. The chart's width is cut into equal whole columns; an empty spacer moves the first
 * day to its weekday, and the other days wrap after it. The caller draws the inside of each day
 * and owns the selection: a press only reports the date, which is marked once it comes back as
 * `selectedDate`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { weekdayIndex } from '@/core/locale';
import { space } from '@/core/tokens';
import { gridProps } from '@/platform/control';
import { Text } from '@/ui';
import { parseYmd } from '@/utils/dayKeys';
import { formatDateParts, formatDurationShort, getWeekdayNames } from '@/utils/format';
import type { DayKey } from '@/utils/rows';
import { ChartEmpty } from '../ChartEmpty';
import { AxisText } from './axes';
import { Cell } from './Cell';
import { hoursToMs } from './labels';
import { useChartWidth } from './useChartWidth';

interface DayTotal {
  date: DayKey;
  totalHours: number;
}

export interface MonthCalendarProps {
  /** Every day of one month. */
  data: readonly DayTotal[];
  selectedDate?: DayKey | null;
  onDatePress?: (date: DayKey) => void;
}

interface MonthGridProps extends MonthCalendarProps {
  /**
   * `index` counts from 0, and `side` is the column less the cell's padding of 2 on both sides: a
   * column of 46 leaves 42.
   */
  renderDay: (day: DayTotal, index: number, side: number) => ReactNode;
  /** Returns the footer's text for the month's name. By default, that is the name alone. */
  caption?: (month: string) => string;
  legend: ReactNode;
}

/** A day counts as studied from its first minute. */
export const isStudied = (hours: number) => hours >= 1 / 60;

/** A month calendar whose days are buttons. */
export function MonthGrid({ data, selectedDate, onDatePress, renderDay, caption, legend }: MonthGridProps) {
  const { t } = useTranslation();
  // Rounding down keeps seven columns within the chart: a width of 326 gives columns of 46 and a
  // calendar of 322. This hook has to stay above the early return, so that every render calls the
  // same hooks.
  const column = Math.floor(useChartWidth() / 7);
  if (!data[0]) return <ChartEmpty icon="calendar-blank-outline" message={t('stats.charts.noActiveDays')} />;

  // The name of the month and the spacer come from the first entry, and the spoken day number from
  // the position. So the data must start on the 1st, in order and without gaps.
  const first = parseYmd(data[0].date);
  const month = formatDateParts(first, { month: 'long' });
  const detail = (hours: number) =>
    isStudied(hours) ? formatDurationShort(hoursToMs(hours)) : t('stats.charts.noStudyLogged');
  return (
    <View style={[styles.calendar, LTR, { width: 7 * column }]}>
      <View aria-hidden style={styles.weekdays}>
        {getWeekdayNames('short').map((name, index) => (
          <AxisText key={index} style={styles.weekday}>
            {name}
          </AxisText>
        ))}
      </View>
      <View {...gridProps({ right: 1, down: 7 })} style={styles.days}>
        <View style={{ width: weekdayIndex(first) * column }} />
        {data.map((day, index) => (
          <Cell
            key={index}
            label={t('stats.charts.monthDayA11y', { month, day: index + 1, detail: detail(day.totalHours) })}
            selected={day.date === selectedDate}
            onPress={() => onDatePress?.(day.date)}
            style={styles.day}
          >
            {renderDay(day, index, column - 4)}
          </Cell>
        ))}
      </View>
      <View style={styles.footer}>
        <Text variant="micro">{caption?.(month) ?? month}</Text>
        {legend}
      </View>
    </View>
  );
}

/**
 * In `days`, the left padding of 1 undoes the left margin of -1, so the days still line up with
 * the weekday names.
 */
const styles = StyleSheet.create({
  // A little wider than seven days, because Android's rounding could otherwise wrap the seventh.
  days: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -1, paddingLeft: 1 },
  calendar: { alignSelf: 'center' },
  weekdays: { flexDirection: 'row', marginBottom: space.md },
  weekday: { flex: 1, textAlign: 'center' },
  day: { padding: 2 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.sm,
    marginTop: space.xl,
  },
});
