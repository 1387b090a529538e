/*
 * Shows a month as a calendar in one of two views, with the subjects of a tapped day below it. The
 * parent holds the view, while the selected day is state of the card and so survives a change of
 * view. Both calendars get the same data and tap handler, and the widget on offer follows the
 * view.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Callout, CalloutHeader } from '@/charts/kit/Callout';
import { secondsLabel } from '@/charts/kit/labels';
import { SubjectLine } from '@/charts/kit/subjects';
import { MonthlyHeatMap } from '@/charts/MonthlyHeatMap';
import { MonthlyTotalsCalendar } from '@/charts/MonthlyTotalsCalendar';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useSetting } from '@/timer/useSetting';
import { Divider, Dropdown, Live } from '@/ui';
import { parseYmd } from '@/utils/dayKeys';
import { formatDateParts } from '@/utils/format';
import { sumSeconds } from '@/utils/periods';
import type { DayKey } from '@/utils/rows';
import { StarNote, StatsCard } from '../frame/StatsCard';
import { WidgetPrompt } from '../frame/WidgetPrompt';
import { type Rows, subjectSlices } from '../sums';
import { useSubjectLook } from '../useSubjectLook';
import type { MonthlyFigures } from './monthlyFigures';

/**
 * The order here is the order in the dropdown, and `CalendarView` is derived from the list. A new
 * view also needs an entry in `VIEWS`.
 */
export const CALENDAR_VIEWS = ['rings', 'totals'] as const;
export type CalendarView = (typeof CALENDAR_VIEWS)[number];

/**
 * `text` is a translation key with two uses: as it stands it labels the dropdown option, and with
 * `Subtitle` appended it gives the card's subtitle.
 */
const VIEWS = {
  rings: { text: 'stats.monthly.calendarRings', widget: 'MonthlyHeatmapWidgetProvider' },
  totals: { text: 'stats.monthly.calendarTotals', widget: 'MonthlyTotalsWidgetProvider' },
} as const;

interface CalendarCardProps {
  figures: MonthlyFigures;
  view: CalendarView;
  onView: (view: CalendarView) => void;
}

/** Shows the month's days as rings or as totals. A tap on a day lists its subjects. */
export function CalendarCard({ figures, view, onView }: CalendarCardProps) {
  const { t } = useTranslation();
  const goal = useSetting('goal_hours');
  const goalByDay = useSetting('goal_by_day');
  const studyDays = useSetting('study_days');
  const [selectedDate, setSelectedDate] = useState<DayKey | null>(null);
  const calendar = {
    data: figures.dayTotals,
    selectedDate,
    // A second tap on the selected day clears the selection, which closes the panel.
    onDatePress: (date: DayKey) => setSelectedDate(date === selectedDate ? null : date),
  };
  // The goal settings go to the rings only. The star note needs some studied time in the month,
  // because an empty month has no most active day.
  return (
    <StatsCard
      title={t('stats.monthly.calendarTitle')}
      subtitle={t(`${VIEWS[view].text}Subtitle`)}
      trailing={
        <Dropdown
          value={view}
          options={CALENDAR_VIEWS.map((value) => ({ value, label: t(VIEWS[value].text) }))}
          onSelect={onView}
          accessibilityLabel={t('stats.monthly.calendarViewA11y')}
        />
      }
    >
      {view === 'totals' ? (
        <MonthlyTotalsCalendar {...calendar} />
      ) : (
        <MonthlyHeatMap {...calendar} goal={goal} goalByDay={goalByDay} studyDays={studyDays} />
      )}
      <Live>
        {selectedDate && (
          <DayPanel date={selectedDate} rows={figures.rows.filter(({ date }) => date === selectedDate)} />
        )}
      </Live>
      <View style={styles.closing}>
        {figures.totalSeconds > 0 && (
          <View style={styles.note}>
            <StarNote label={t('stats.monthly.mostActiveDay')} />
          </View>
        )}
        <WidgetPrompt kind={VIEWS[view].widget} />
      </View>
    </StatsCard>
  );
}

/**
 * A day without sessions can be selected too: its `rows` are empty, so the panel shows just the
 * header with a total of zero, without the divider or any subject lines.
 */
function DayPanel({ date, rows }: { date: DayKey; rows: Rows }) {
  const { t } = useTranslation();
  const lookOf = useSubjectLook();
  // `subjectSlices` merges the day's rows by subject, so two sessions of one subject make a single
  // line and the name can serve as the key.
  return (
    <Callout kind="panel" style={styles.panel}>
      <CalloutHeader
        icon="calendar-outline"
        title={formatDateParts(parseYmd(date), { month: 'short', day: 'numeric', year: 'numeric' })}
        total={t('stats.monthly.focused', { duration: secondsLabel(sumSeconds(rows)) })}
      />
      {rows.length > 0 && <Divider inset="full" onElevated />}
      {subjectSlices(rows).map(({ name, duration }) => (
        <SubjectLine key={name} {...lookOf(name)} time={secondsLabel(duration)} />
      ))}
    </Callout>
  );
}

/**
 * The closing row wraps, so the widget prompt moves below the note when both don't fit side by
 * side.
 */
const styles = StyleSheet.create({
  closing: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  note: { marginTop: space.lg },
  panel: { gap: space.sm },
});
