/*
 * Lets the user page through years and choose a month as a tile in a three-column grid. Limits,
 * choice and today are all turned into consecutive month numbers, so one integer comparison
 * settles each question across year boundaries. The shown year is state of its own: paging changes
 * it without touching the choice, and a new `selected` brings the pager back to that date's year.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { font, radius, space, typeface } from '@/core/tokens';
import { Text, Touchable } from '@/ui';
import { todayDate } from '@/utils/dayKeys';
import { getMonthNames } from '@/utils/format';
import { PeriodPager, useShownPeriod } from './PeriodPager';
import { firstOfMonth, monthNumber } from './pickerRules';

interface YearMonthPickerProps {
  /** Any day of the chosen month. */
  selected: Date;
  minDate?: Date;
  /** Today unless given. */
  maxDate?: Date;
  /** Gives every month a thin frame. */
  framed?: boolean;
  /** Called with the month's first day at midnight. */
  onSelect: (month: Date) => void;
}

/** Shows the twelve months of a year, to choose one. */
export function YearMonthPicker({ selected, minDate, maxDate, framed, onSelect }: YearMonthPickerProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const today = todayDate();
  // The limits count whole months. With a `maxDate` of 8 March, all of March can be chosen and
  // April can't.
  const last = monthNumber(maxDate ?? today);
  // Without `minDate` no month number lies below the limit, so no tile is disabled as too early
  // and the arrow to the previous year stays enabled.
  const first = minDate ? monthNumber(minDate) : Number.NEGATIVE_INFINITY;
  const [year, showYear] = useShownPeriod(selected, selected.getFullYear());

  return (
    <View>
      <PeriodPager
        previousLabel={t('sessions.picker.previousYear')}
        nextLabel={t('sessions.picker.nextYear')}
        atFirst={year * 12 <= first}
        atLast={year * 12 + 11 >= last}
        onStep={(step) => showYear(year + step)}
      >
        {String(year)}
      </PeriodPager>
      <View style={styles.months}>
        {getMonthNames('short').map((name, index) => {
          // March 2026 has index 2 and becomes 2026 * 12 + 2 = 24314. `firstOfMonth` turns that
          // back into 1 March 2026 when the tile is tapped.
          const month = year * 12 + index;
          const chosen = month === monthNumber(selected);
          const current = month === monthNumber(today);
          const disabled = month < first || month > last;
          return (
            <View key={index} style={styles.cell}>
              <Touchable
                aria-label={t('sessions.picker.monthYear', { month: name, year })}
                aria-selected={chosen}
                disabled={disabled}
                haptic="selection"
                onPress={() => onSelect(firstOfMonth(month))}
                style={[
                  styles.month,
                  framed &&
                    !current && [styles.framed, { borderColor: chosen ? colors.primary : colors.border }],
                  chosen && { backgroundColor: colors.primary },
                  current && !chosen && { borderColor: colors.primary },
                  disabled && styles.disabled,
                ]}
              >
                <Text
                  variant="bodySmStrong"
                  color={chosen ? 'onAccent' : 'text'}
                  numberOfLines={1}
                  style={typeface(chosen || current ? font.semibold : font.regular)}
                >
                  {name}
                </Text>
              </Touchable>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Border and vertical padding add up to `space.md` in both variants (1.5 + md - 1.5, or 1 + md -
 * 1), so framed and unframed tiles are equally tall.
 */
const styles = StyleSheet.create({
  months: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', padding: space.xs },
  month: {
    alignItems: 'center',
    paddingVertical: space.md - 1.5,
    borderRadius: radius.md,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  framed: { borderWidth: 1, paddingVertical: space.md - 1 },
  disabled: { opacity: 0.25 },
});
