/*
 * Shows the day of a session, either fixed or to be chosen with two arrows and a calendar. The
 * chosen day belongs to the caller: a step or a pick goes out through `onChange`, and the label
 * changes once the new `day` comes back in. Days travel as keys and become dates just for the
 * label and the calendar. The one state kept here is whether the calendar is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthGridPicker } from '@/charts/MonthGridPicker';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { radius, space } from '@/core/tokens';
import { AppPickerDialog } from '@/ui/AppModal';
import { selectionAsync } from '@/ui/haptics';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { parseYmd, shiftDay, ymd } from '@/utils/dayKeys';
import { formatDateParts } from '@/utils/format';
import type { DayKey } from '@/utils/records';
import { earliestDay } from './sessionDraft';

/**
 * Used for recorded and chosen days alike, so both read the same.
 */
const dateLabel = (day: DayKey) =>
  formatDateParts(parseYmd(day), { weekday: 'short', day: 'numeric', month: 'short', year: 'numeric' });

/** The study day of a session that the timer recorded, which stays. */
export function RecordedDay({ day }: { day: DayKey }) {
  const { t } = useTranslation();
  const date = dateLabel(day);
  // `accessible` makes the row one element for a screen reader, which reads the translated
  // sentence instead of the bare date.
  return (
    <View accessible aria-label={t('sessions.log.recordedOn', { date })} style={[styles.row, styles.date]}>
      <Icon name="timer-outline" size={20} color="textSecondary" />
      <Text variant="bodyStrong">{date}</Text>
    </View>
  );
}

interface DayChooserProps {
  day: DayKey;
  today: DayKey;
  onChange: (day: DayKey) => void;
}

/** Steps from day to day, or opens the calendar. */
export function DayChooser({ day, today, onChange }: DayChooserProps) {
  const { t } = useTranslation();
  const [picking, setPicking] = useState(false);
  // Limits both the back arrow and the calendar, so the two can't disagree. The keys are compared
  // with `<=` and `>=` below, which needs them to sort in the order of their dates.
  const first = earliestDay(today);
  return (
    <View style={styles.row}>
      <Arrow
        icon="chevron-left"
        label={t('sessions.log.previousDay')}
        disabled={day <= first}
        onPress={() => onChange(shiftDay(day, -1))}
      />
      <Touchable
        onPress={() => {
          selectionAsync();
          setPicking(true);
        }}
        style={styles.date}
      >
        <Icon name="calendar-month-outline" size={20} color="accent" />
        <Text variant="bodyStrong">{dateLabel(day)}</Text>
      </Touchable>
      <Arrow
        icon="chevron-right"
        label={t('sessions.log.nextDay')}
        disabled={day >= today || day < first}
        onPress={() => onChange(shiftDay(day, 1))}
      />
      <AppPickerDialog
        visible={picking}
        onClose={() => setPicking(false)}
        title={t('sessions.log.selectDate')}
      >
        <MonthGridPicker
          selected={parseYmd(day)}
          minDate={parseYmd(first)}
          onSelect={(date) => {
            // The calendar gives a date, while the caller expects a key. A pick also closes the
            // dialog, so there is no separate step to confirm it.
            onChange(ymd(date));
            setPicking(false);
          }}
        />
      </AppPickerDialog>
    </View>
  );
}

interface ArrowProps {
  icon: 'chevron-left' | 'chevron-right';
  label: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The caller decides what a press does; `dirIcon` is applied to the picture alone. While disabled,
 * the arrow is faded but keeps its 44 by 44 space, so the date between the arrows doesn't shift at
 * either limit.
 */
const Arrow = ({ icon, label, disabled, onPress }: ArrowProps) => (
  <Touchable
    aria-label={label}
    disabled={disabled}
    onPress={() => {
      selectionAsync();
      onPress();
    }}
    style={[styles.arrow, disabled && styles.disabled]}
  >
    <Icon name={dirIcon(icon)} size={26} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  date: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    minHeight: 44,
    borderRadius: radius.md,
  },
  arrow: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  disabled: { opacity: 0.3 },
});
