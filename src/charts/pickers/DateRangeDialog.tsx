/*
 * Lets the user choose the first and last day of a range, and hands over both only when the button
 * is pressed. The form keeps a draft as dates: each tap in the calendar goes through
 * `tapRangeDay`, whose result replaces the draft. Day keys are used only where the range comes in,
 * is summed up or goes out.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { AppPickerDialog, Button, Live, Text } from '@/ui';
import { daysBetween, parseYmd, ymd } from '@/utils/dayKeys';
import { monthDayLabel } from '@/utils/periods';
import type { DayKey } from '@/utils/rows';
import { MonthGridPicker } from './MonthGridPicker';
import { type DateRange, tapRangeDay } from './pickerRules';

interface RangeFormProps {
  initialStart: DayKey;
  initialEnd: DayKey;
  minDate?: Date;
  /** The parent has to keep the range and close the dialog. */
  onApply: (start: DayKey, end: DayKey) => void;
}

interface DateRangeDialogProps extends RangeFormProps {
  visible: boolean;
  onClose: () => void;
}

/** The dialog for choosing a range of days. */
export function DateRangeDialog({ visible, onClose, ...form }: DateRangeDialogProps) {
  const { t } = useTranslation();
  // The form reads the initial days only when it mounts. The key contains both, so a change to
  // either one mounts a new form and drops the old draft.
  return (
    <AppPickerDialog visible={visible} onClose={onClose} title={t('sessions.range.title')}>
      <RangeForm key={`${form.initialStart} ${form.initialEnd}`} {...form} />
    </AppPickerDialog>
  );
}

function RangeForm({ initialStart, initialEnd, minDate, onApply }: RangeFormProps) {
  const { t } = useTranslation();
  const [{ start, end }, setRange] = useState<DateRange>({
    start: parseYmd(initialStart),
    end: parseYmd(initialEnd),
  });

  let summary = t(start ? 'sessions.range.selectEnd' : 'sessions.range.selectStart');
  if (start && end) {
    // Both ends count: the 3rd and the 5th are 2 days apart, so the summary says 3. A range of a
    // single day counts as 1.
    const [from, to] = [ymd(start), ymd(end)];
    summary = t('sessions.range.summary', {
      start: monthDayLabel(from),
      end: monthDayLabel(to),
      count: daysBetween(from, to) + 1,
    });
  }
  // The button stays disabled until both ends are set. The check in `onPress` also tells
  // TypeScript that neither is undefined.
  return (
    <>
      <Live style={styles.summary}>
        <Text variant="bodySm" color={end ? 'text' : 'textSecondary'} numberOfLines={1}>
          {summary}
        </Text>
      </Live>
      <MonthGridPicker
        rangeStart={start}
        rangeEnd={end}
        minDate={minDate}
        onSelect={(day) => setRange(tapRangeDay({ start, end }, day))}
      />
      <Button
        full
        label={t('sessions.range.apply')}
        disabled={!start || !end}
        onPress={() => start && end && onApply(ymd(start), ymd(end))}
        style={styles.apply}
      />
    </>
  );
}

const styles = StyleSheet.create({
  summary: { marginBottom: space.md },
  apply: { marginTop: space.lg },
});
