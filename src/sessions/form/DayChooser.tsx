/*
 * Lets the session form show or choose a study day. A day recorded by the timer appears as plain
 * text, while any other can be changed by single steps or in a calendar dialog. The chosen day
 * lives in the parent: both ways of choosing report a day key through onChange, and the new day
 * comes back as a prop. The only state here is whether the calendar is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthGridPicker } from '@/charts/pickers/MonthGridPicker';
import { PeriodPager } from '@/charts/pickers/PeriodPager';
import { useTranslation } from '@/core/i18n';
import { radius, space } from '@/core/tokens';
import { screenReader } from '@/platform/screenReader';
import { AppPickerDialog, Icon, Text, Touchable } from '@/ui';
import { parseYmd, shiftDay, ymd } from '@/utils/dayKeys';
import { formatDateParts } from '@/utils/format';
import type { DayKey } from '@/utils/rows';
import { earliestDay } from './sessionDraft';

const dateLabel = (day: DayKey) =>
  formatDateParts(parseYmd(day), { weekday: 'short', day: 'numeric', month: 'short', year: 'numeric' });

/** The study day of a session that the timer recorded. It can't be changed. */
export function RecordedDay({ day }: { day: DayKey }) {
  const { t } = useTranslation();
  const date = dateLabel(day);
  return (
    <View accessible aria-label={t('sessions.log.recordedOn', { date })} style={styles.date}>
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
  const first = earliestDay(today);
  // Day keys are texts like 2024-05-08, so comparing them as texts also orders them by date. Both
  // limits can be chosen: with that day as today, the range runs from 2023-05-09 to 2024-05-08.
  const isOutside = (other: DayKey) => other < first || other > today;
  // Doesn't check the range itself; atFirst and atLast tell the pager where the range ends.
  function step(by: 1 | -1) {
    const next = shiftDay(day, by);
    onChange(next);
    // Announces next, because day still holds the old date until the parent renders again.
    screenReader.announce(dateLabel(next));
  }
  return (
    <>
      <PeriodPager
        previousLabel={t('sessions.log.previousDay')}
        nextLabel={t('sessions.log.nextDay')}
        atFirst={isOutside(shiftDay(day, -1))}
        atLast={isOutside(shiftDay(day, 1))}
        onStep={step}
      >
        <Touchable haptic="selection" onPress={() => setPicking(true)} style={[styles.date, styles.fill]}>
          <Icon name="calendar-month-outline" size={20} color="accent" />
          <Text variant="bodyStrong" style={styles.shrink}>
            {dateLabel(day)}
          </Text>
        </Touchable>
      </PeriodPager>
      <AppPickerDialog
        visible={picking}
        onClose={() => setPicking(false)}
        title={t('sessions.log.selectDate')}
      >
        <MonthGridPicker
          selected={parseYmd(day)}
          minDate={parseYmd(first)}
          onSelect={(date) => {
            // The calendar works with Date objects, but the draft holds day keys.
            onChange(ymd(date));
            setPicking(false);
          }}
        />
      </AppPickerDialog>
    </>
  );
}

const styles = StyleSheet.create({
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    minHeight: 44,
    borderRadius: radius.md,
  },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
});
