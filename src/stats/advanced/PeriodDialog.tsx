/*
 * Picks the dialog that suits a kind of period and turns its result into a change of
 * `PeriodChoices`. `hasPicker` tells the tab which kinds have a dialog, and `firstChoices`
 * supplies the custom range before one is chosen. Each result holds only the fields of its own
 * kind, and the tab merges it into the earlier choices, so the other kinds keep theirs.
 */
import { DateRangeDialog } from '@/charts/pickers/DateRangeDialog';
import { MonthGridPicker } from '@/charts/pickers/MonthGridPicker';
import { monthNumber } from '@/charts/pickers/pickerRules';
import { WeekPickerList } from '@/charts/pickers/WeekPickerList';
import { YearMonthPicker } from '@/charts/pickers/YearMonthPicker';
import { useTranslation } from '@/core/i18n';
import { AppPickerDialog } from '@/ui';
import { parseYmd, shiftDay, ymd } from '@/utils/dayKeys';
import { type PeriodChoices, type PeriodKind, resolvePeriod } from '@/utils/periods';
import type { DayKey } from '@/utils/rows';

/**
 * A kind added here also needs a case in `PeriodDialog`, or it opens the date range dialog.
 */
export const hasPicker = (kind: PeriodKind) => ['day', 'week', 'month', 'custom'].includes(kind);

/**
 * Both ends count, so going back 13 days gives a range of 14 days: on the 20th it starts on the
 * 7th.
 */
export const firstChoices = (today: DayKey): PeriodChoices => ({
  customStart: shiftDay(today, -13),
  customEnd: today,
});

interface PeriodDialogProps {
  kind: PeriodKind;
  choices: PeriodChoices & { today: DayKey };
  /** Today is passed as null, and this month as undefined, so that the choice follows the current date. */
  onChoose: (change: PeriodChoices) => void;
  onClose: () => void;
}

/** The dialog that chooses the day, week, month or custom range. */
export function PeriodDialog({ kind, choices, onChoose, onClose }: PeriodDialogProps) {
  const { t } = useTranslation();
  const { today, firstKey, weekOffset = 0 } = choices;
  // Resolving the period first lets the pickers open on the right dates even when the stored
  // choice is empty because it follows today.
  const { startKey, endKey } = resolvePeriod(kind, choices);
  const minDate = firstKey ? parseYmd(firstKey) : undefined;
  // The dialog is visible for as long as it is mounted, so the parent closes it by no longer
  // rendering it.
  const dialog = { visible: true, onClose };

  // The undefined fields have to be present: the tab spreads the change over the earlier choices,
  // and an omitted `year` or `month` would leave the old month selected. Months count from 0, as
  // in `Date`, so March is stored as 2.
  function chooseMonth(first: Date) {
    const isThisMonth = monthNumber(first) === monthNumber(parseYmd(today));
    onChoose(
      isThisMonth
        ? { year: undefined, month: undefined }
        : { year: first.getFullYear(), month: first.getMonth() },
    );
  }

  switch (kind) {
    case 'day':
      return (
        <AppPickerDialog {...dialog} title={t('stats.picker.selectDate')}>
          <MonthGridPicker
            selected={parseYmd(startKey)}
            minDate={minDate}
            onSelect={(day) => onChoose({ dayKey: ymd(day) === today ? null : ymd(day) })}
          />
        </AppPickerDialog>
      );
    case 'week':
      return (
        <AppPickerDialog {...dialog} title={t('stats.picker.selectWeek')}>
          <WeekPickerList
            selected={weekOffset}
            earliestDate={firstKey}
            onSelect={(weeksBack) => onChoose({ weekOffset: weeksBack })}
          />
        </AppPickerDialog>
      );
    case 'month':
      return (
        <AppPickerDialog {...dialog} title={t('stats.picker.selectMonth')}>
          <YearMonthPicker selected={parseYmd(startKey)} minDate={minDate} onSelect={chooseMonth} />
        </AppPickerDialog>
      );
    default:
      return (
        <DateRangeDialog
          {...dialog}
          initialStart={startKey}
          initialEnd={endKey}
          minDate={minDate}
          onApply={(customStart, customEnd) => onChoose({ customStart, customEnd })}
        />
      );
  }
}
