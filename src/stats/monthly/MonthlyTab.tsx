/*
 * Shows the figures of one month as a column of cards, with a picker for another month.
 * `MonthlyTab` computes all figures in one call from the rows, today's date and the offset, and
 * hands the result to the cards, which read the goal settings themselves. The parent holds the
 * offset and the calendar view, so a choice goes up through a callback and comes back as a prop.
 */
import { StyleSheet } from 'react-native';
import { GoalVsActualChart } from '@/charts/GoalVsActualChart';
import { hoursLabel, NONE } from '@/charts/kit/labels';
import { MonthlyGoalGauge } from '@/charts/MonthlyGoalGauge';
import { monthNumber } from '@/charts/pickers/pickerRules';
import { YearMonthPicker } from '@/charts/pickers/YearMonthPicker';
import { SmoothLineChart } from '@/charts/SmoothLineChart';
import { SubjectFocusEvolutionChart } from '@/charts/SubjectFocusEvolutionChart';
import { useTranslation } from '@/core/i18n';
import { SECOND_MS } from '@/core/time';
import { openWrappedStory } from '@/recap/openWrappedStory';
import { useSetting } from '@/timer/useSetting';
import { Text } from '@/ui';
import { parseYmd } from '@/utils/dayKeys';
import { formatDateParts, msToHours } from '@/utils/format';
import { monthlyGoalHours } from '@/utils/goal';
import { Banner, StartSessionBanner } from '../frame/Banner';
import { KpiRow } from '../frame/KpiRow';
import { Rule, StatsCard } from '../frame/StatsCard';
import { Later, PeriodPage } from '../frame/StatsPage';
import type { PeriodTabProps } from '../useStats';
import { useSubjectLook } from '../useSubjectLook';
import { useWeeklyGoal } from '../useWeeklyGoal';
import { CalendarCard, type CalendarView } from './CalendarCard';
import { EvolutionPanel } from './EvolutionPanel';
import { computeMonthlyFigures, type MonthlyFigures } from './monthlyFigures';

/**
 * The calendar view is held outside because `CalendarCard` is remounted for each month and would
 * lose it.
 */
interface MonthlyTabProps extends PeriodTabProps {
  calendarView: CalendarView;
  onCalendarView: (view: CalendarView) => void;
}

export function MonthlyTab({
  stats: { rows, today },
  offset,
  onOffset,
  calendarView,
  onCalendarView,
}: MonthlyTabProps) {
  const { t } = useTranslation();
  const lookOf = useSubjectLook();
  const subjects = useSetting('subjects');
  // `offset` counts months back from today's, so 0 is the current month. The rows have to be
  // sorted latest first.
  const figures = computeMonthlyFigures(rows, today, offset, subjects);
  const { start, totalSeconds, weekHours, bySubject } = figures;
  // Besides being the title, this text is the key of `CalendarCard`, so choosing another month
  // remounts the card and drops the selected day.
  const month = formatDateParts(start, { month: 'long', year: 'numeric' });
  // The two banners exclude each other: the first needs an empty current month, the second some
  // studied time. An empty past month shows neither. `openWrappedStory` gets the month as
  // `getMonth` counts it, with January as 0. The cards within `Later` are missing from the first
  // render, so the header and the month's card appear sooner.
  return (
    <PeriodPage
      title={month}
      changeLabel={t('stats.monthly.changeMonth')}
      pickerTitle={t('stats.picker.selectMonth')}
      renderPicker={(close) => (
        <YearMonthPicker
          framed
          selected={start}
          onSelect={(chosen) => {
            // Turns the chosen month into an offset: with today in March, choosing January gives
            // 2. The picker closes after the offset is reported.
            onOffset(monthNumber(parseYmd(today)) - monthNumber(chosen));
            close();
          }}
        />
      )}
    >
      {offset === 0 && totalSeconds === 0 && <StartSessionBanner />}
      {totalSeconds > 0 && (
        <Banner
          solid
          icon="star-four-points"
          title={t('stats.monthly.wrappedTitle', { month })}
          body={t('stats.monthly.wrappedSubtitle')}
          onPress={() => openWrappedStory(start.getFullYear(), start.getMonth())}
        />
      )}
      <MonthCard figures={figures} />
      <Later>
        <GoalCard figures={figures} month={month} />
        <StatsCard title={t('stats.monthly.lastFiveWeeks')}>
          <SmoothLineChart data={weekHours} labels={bySubject.labels} />
        </StatsCard>
        <StatsCard title={t('stats.monthly.evolutionTitle')}>
          <SubjectFocusEvolutionChart data={bySubject} lookOf={lookOf} />
        </StatsCard>
        <CalendarCard key={month} figures={figures} view={calendarView} onView={onCalendarView} />
      </Later>
    </PeriodPage>
  );
}

/**
 * Goes through milliseconds because `msToHours` expects them: 5400 s become 5,400,000 ms and then
 * 1.5 hours.
 */
const hoursOf = ({ totalSeconds }: MonthlyFigures) => msToHours(totalSeconds * SECOND_MS);

/**
 * `bySubject` covers five weeks and can reach back before the month, while `coach` and `evolution`
 * depend on the month's own rows. Early in a month there may thus be datasets but no coach line,
 * and then the fallback text is shown. Without an evolution the top subject is `NONE`.
 */
function MonthCard({ figures }: { figures: MonthlyFigures }) {
  const { t } = useTranslation();
  const lookOf = useSubjectLook();
  const { activeDays, evolution, bySubject, coach } = figures;
  return (
    <StatsCard title={t('stats.monthly.soFarTitle')}>
      <KpiRow
        items={[
          { label: t('stats.monthly.kpiTotal'), value: hoursLabel(hoursOf(figures)) },
          { label: t('stats.monthly.kpiActiveDays'), value: String(activeDays) },
          {
            label: t('stats.monthly.kpiTopSubject'),
            value: evolution ? lookOf(evolution.dominant.name).label : NONE,
            fit: true,
          },
        ]}
      />
      {bySubject.datasets.length > 0 && (
        <>
          <Rule />
          <Text variant="bodySm">{coach ?? t('stats.monthly.coachEmpty')}</Text>
        </>
      )}
      <Rule />
      <EvolutionPanel evolution={evolution} />
    </StatsCard>
  );
}

function GoalCard({ figures, month }: { figures: MonthlyFigures; month: string }) {
  const { t } = useTranslation();
  const goalHours = useSetting('goal_hours');
  const studyDays = useSetting('study_days');
  const goalByDay = useSetting('goal_by_day');
  const weeklyGoal = useWeeklyGoal();
  // `weekHours` and `bySubject.labels` both hold five entries, oldest week first, so they match by
  // index. A label names the last day of its week.
  const { start, daysCounted, weekHours, bySubject } = figures;
  // Null sets no last day and gives the goal of the whole month. `daysCounted` gives the part that
  // should be reached by now: on the 10th it is 10, and for a past month it is the month's last
  // day, so both values cover the same days.
  const goalUpTo = (day: number | null) =>
    monthlyGoalHours(goalHours, studyDays, start.getFullYear(), start.getMonth(), day, goalByDay);
  return (
    <StatsCard title={t('stats.monthly.onTrackTitle')} subtitle={month}>
      <MonthlyGoalGauge value={hoursOf(figures)} goal={goalUpTo(null)} expected={goalUpTo(daysCounted)} />
      <Rule />
      <Text variant="micro" color="textSecondary" style={styles.weeks}>
        {t('stats.monthly.weekByWeek')}
      </Text>
      <GoalVsActualChart data={weekHours} labels={bySubject.labels} goal={weeklyGoal} />
    </StatsCard>
  );
}

const styles = StyleSheet.create({ weeks: { marginBottom: 14 } });
