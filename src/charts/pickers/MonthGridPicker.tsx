/*
 * Shows one month as a grid of day buttons, with arrows to page through the months, and reports
 * the day that is tapped. Incoming dates first go through `dateOnly`, so that they can be compared
 * with the grid's days by their time. The shown month is a single number, to which the arrows add
 * their step. The choice and the range belong to the parent and change here only through new
 * props.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { weekdayIndex } from '@/core/locale';
import { useTheme } from '@/core/theme';
import { font, radius, space, typeface } from '@/core/tokens';
import { Text, Touchable } from '@/ui';
import { todayDate } from '@/utils/dayKeys';
import { formatDateParts, getWeekdayNames } from '@/utils/format';
import { PeriodPager, useShownPeriod } from './PeriodPager';
import { dateOnly, firstOfMonth, monthCells, monthNumber } from './pickerRules';

interface MonthGridPickerProps {
  /** The chosen day. Without one, the ends of the range are marked. */
  selected?: Date;
  rangeStart?: Date;
  rangeEnd?: Date;
  /** The month to open on when nothing is chosen. */
  initialMonth?: Date;
  minDate?: Date;
  /** Today unless given. */
  maxDate?: Date;
  /** Called with the day at midnight. */
  onSelect: (day: Date) => void;
}

/**
 * Compares exact times, so both dates must already be reduced to the day. Two missing dates are
 * not the same day, so a missing end of the range marks nothing.
 */
const sameDay = (a: Date | undefined, b: Date | undefined) =>
  a !== undefined && b !== undefined && a.getTime() === b.getTime();

/** A month calendar for choosing a day, or for showing a range of days. */
export function MonthGridPicker(props: MonthGridPickerProps) {
  const { selected, onSelect } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const today = todayDate();
  const last = dateOnly(props.maxDate ?? today);
  const first = props.minDate && dateOnly(props.minDate);
  const start = props.rangeStart && dateOnly(props.rangeStart);
  const end = props.rangeEnd && dateOnly(props.rangeEnd);
  // A chosen day replaces the ends of the range as the marked days, but the band between the ends
  // does not depend on it.
  const marked = selected ? [dateOnly(selected)] : [start, end];

  // The first date present decides: a range opens on the month of its start, even if
  // `initialMonth` is given.
  const opening = monthNumber(selected ?? start ?? props.initialMonth ?? today);
  const [month, showMonth] = useShownPeriod(selected, opening);
  const monthStart = firstOfMonth(month);

  // The limits are tested with `<=` and `>=` rather than for equality, so a month that is already
  // beyond a limit counts as being at the edge too. Without a `minDate`, there is no first month.
  return (
    <View>
      <PeriodPager
        previousLabel={t('sessions.picker.previousMonth')}
        nextLabel={t('sessions.picker.nextMonth')}
        atFirst={first !== undefined && month <= monthNumber(first)}
        atLast={month >= monthNumber(last)}
        onStep={(step) => showMonth(month + step)}
      >
        {formatDateParts(monthStart, { month: 'long', year: 'numeric' })}
      </PeriodPager>
      <View style={styles.weekdays}>
        {getWeekdayNames('narrow').map((name, column) => (
          <Text key={column} variant="micro" color="textSecondary" aria-hidden style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      <View style={styles.grid}>
        {monthCells(month, weekdayIndex(monthStart)).map((day, cell) => {
          // An empty cell takes up the same room as a day, which keeps the days after it under
          // their weekdays.
          if (!day) return <View key={cell} style={styles.cell} />;
          const isMarked = marked.some((date) => sameDay(date, day));
          // The band includes both ends: from the 10th to the 14th, five cells are tinted. It
          // needs two different days, so a range of one day, or one whose end is still missing,
          // shows only its marked day.
          const inBand = start && end && start < end && day >= start && day <= end;
          // Both limits are themselves allowed. Without a `maxDate`, every day after today is
          // disabled.
          const disabled = day > last || (first !== undefined && day < first);
          return (
            <View
              key={cell}
              style={[
                styles.cell,
                inBand && { backgroundColor: colors.accentWash },
                sameDay(day, start) && styles.bandStart,
                sameDay(day, end) && styles.bandEnd,
              ]}
            >
              <Day
                day={day}
                selected={isMarked}
                today={sameDay(day, today)}
                disabled={disabled}
                onPress={onSelect}
              />
            </View>
          );
        })}
      </View>
    </View>
  );
}

interface DayProps {
  day: Date;
  selected: boolean;
  today: boolean;
  disabled: boolean;
  onPress: (day: Date) => void;
}

/**
 * Being selected takes precedence over being today: the outline appears only on a day without the
 * fill, while the heavier type is used for both.
 */
function Day({ day, selected, today, disabled, onPress }: DayProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      aria-label={formatDateParts(day, { weekday: 'long', month: 'long', day: 'numeric' })}
      aria-selected={selected}
      disabled={disabled}
      haptic="selection"
      onPress={() => onPress(day)}
      style={[
        styles.day,
        selected && { backgroundColor: colors.primary },
        today && !selected && { borderWidth: 1.5, borderColor: colors.primary },
        disabled && styles.disabled,
      ]}
    >
      <Text
        variant="bodySmStrong"
        color={selected ? 'onAccent' : 'text'}
        style={typeface(selected || today ? font.semibold : font.regular)}
      >
        {day.getDate()}
      </Text>
    </Touchable>
  );
}

/**
 * The grid's ratio follows from its square cells, each about a seventh of the width: a grid 350
 * wide is 300 high, which is six rows of 50. Seven cells of 14.28% take up 99.96% of a row, too
 * much for an eighth to fit.
 */
const styles = StyleSheet.create({
  weekdays: { flexDirection: 'row', marginBottom: space.xs },
  weekday: { flex: 1, textAlign: 'center' },
  // Always as high as six weeks, so that the arrows don't move away from the finger while paging.
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', aspectRatio: 7 / 6 },
  // Slightly less than a seventh: on some phones, seven rounded widths are more than the whole.
  cell: { width: '14.28%', aspectRatio: 1, padding: 3 },
  bandStart: { borderTopStartRadius: radius.md, borderBottomStartRadius: radius.md },
  bandEnd: { borderTopEndRadius: radius.md, borderBottomEndRadius: radius.md },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.md },
  disabled: { opacity: 0.25 },
});
