/*
 * Shows the statistics of one study day, chosen by how many days it lies before today. The day's
 * rows are turned into one set of figures, which the time card, the key figures and the charts all
 * read, so the cards cannot disagree about the day. The streak and the personal records come from
 * the overview instead and do not depend on the chosen day. Picking a date only reports a new
 * offset to the parent, which passes it back as a prop.
 */
import { DailyFocusGrid } from '@/charts/DailyFocusGrid';
import { DailySubjectCompareChart } from '@/charts/DailySubjectCompareChart';
import { NONE } from '@/charts/kit/labels';
import { MonthGridPicker } from '@/charts/pickers/MonthGridPicker';
import { useTranslation } from '@/core/i18n';
import { Card, useTimeFormat } from '@/ui';
import { dayStartHour, daysBetween, parseYmd, shiftDay, ymd } from '@/utils/dayKeys';
import { formatDateParts } from '@/utils/format';
import { monthDayLabel } from '@/utils/periods';
import { StartSessionBanner } from '../frame/Banner';
import { KpiRow, multiplierItem } from '../frame/KpiRow';
import { StarNote, StatsCard } from '../frame/StatsCard';
import { Later, PeriodPage } from '../frame/StatsPage';
import { SubjectShares } from '../frame/SubjectShares';
import { WidgetPrompt } from '../frame/WidgetPrompt';
import { PersonalRecords } from '../overview/PersonalRecords';
import { StreakHero } from '../overview/StreakHero';
import type { PeriodTabProps } from '../useStats';
import { useSubjectLook } from '../useSubjectLook';
import { computeDailyFigures, type DailyFigures } from './dailyFigures';
import { TimeCard } from './TimeCard';

/**
 * Indexed by the offset: 0 is today and 1 is yesterday. A larger offset finds no entry and falls
 * back to the general text, so the order here matters.
 */
const HEADERS = ['stats.daily.headerToday', 'stats.daily.headerYesterday'] as const;
const CAPTIONS = ['stats.daily.timeFocusedToday', 'stats.daily.timeFocusedYesterday'] as const;

export function DailyTab({ stats: { rows, overview, today }, offset, onOffset }: PeriodTabProps) {
  const { t } = useTranslation();
  // An offset of 2 with today at 2026-03-11 gives 2026-03-09.
  const day = shiftDay(today, -offset);
  // Needs the rows latest first, and looks up both this day and the one before it, so the rows
  // must not be cut down to the chosen day beforehand.
  const figures = computeDailyFigures(rows, day);
  const isToday = offset === 0;
  // Built once because it is placed either inside the streak card, which is shown for today only,
  // or in a plain card for other days.
  const keyFigures = <DailyKpiRow figures={figures} />;
  return (
    <PeriodPage
      title={t(HEADERS[offset] ?? 'stats.daily.headerOther', {
        date: monthDayLabel(day),
        weekday: formatDateParts(parseYmd(day), { weekday: 'long' }),
      })}
      changeLabel={t('stats.daily.changeDay')}
      pickerTitle={t('stats.picker.selectDate')}
      renderPicker={(close) => (
        <MonthGridPicker
          selected={parseYmd(day)}
          onSelect={(date) => {
            // Turns the date back into days before today. A date after today would give a negative
            // number, so it is clamped to 0 and selects today.
            onOffset(Math.max(0, daysBetween(ymd(date), today)));
            close();
          }}
        />
      )}
    >
      {isToday && figures.totalSeconds === 0 && <StartSessionBanner />}
      <TimeCard caption={t(CAPTIONS[offset] ?? 'stats.daily.timeFocused')} figures={figures} />
      {isToday ? <StreakHero overview={overview}>{keyFigures}</StreakHero> : <Card>{keyFigures}</Card>}
      <PersonalRecords records={overview.records} />
      <Later>
        <DailyCharts figures={figures} isToday={isToday} />
      </Later>
    </PeriodPage>
  );
}

/**
 * Each figure has its own empty case: the multiple is null if the day before has no time, the peak
 * hour if no hour stands out, and the subject if there are no slices.
 */
function DailyKpiRow({ figures: { yesterdayMult, peakHour, topSubject } }: { figures: DailyFigures }) {
  const { t } = useTranslation();
  const { formatHour } = useTimeFormat();
  const lookOf = useSubjectLook();
  return (
    <KpiRow
      items={[
        multiplierItem(t('stats.charts.yesterday'), yesterdayMult),
        { label: t('stats.daily.peakHour'), value: peakHour === null ? NONE : formatHour(peakHour) },
        {
          label: t('stats.monthly.kpiTopSubject'),
          value: topSubject === null ? NONE : lookOf(topSubject).label,
          fit: true,
        },
      ]}
    />
  );
}

function DailyCharts({ figures, isToday }: { figures: DailyFigures; isToday: boolean }) {
  const { t } = useTranslation();
  const lookOf = useSubjectLook();
  // Sessions without a start time are in no hour, so this can be false although the day has a
  // total. The star's note is then left out, as the grid has no busiest hour to mark.
  const hasHours = figures.hours.some(({ minutes }) => minutes > 0);
  return (
    <>
      <StatsCard title={t('stats.daily.compareTitle')}>
        <DailySubjectCompareChart data={figures.comparison} lookOf={lookOf} />
      </StatsCard>
      <StatsCard title={t('stats.daily.donutTitle')}>
        <SubjectShares
          slices={figures.slices}
          label={t(isToday ? 'stats.daily.donutToday' : 'stats.daily.donutSelected')}
        />
        <WidgetPrompt kind="DailySubjectWidgetProvider" />
      </StatsCard>
      <StatsCard
        title={t('stats.daily.hourlyTitle')}
        trailing={hasHours && <StarNote label={t('stats.daily.peakHour')} />}
      >
        <DailyFocusGrid data={figures.hours} lookOf={lookOf} startHour={dayStartHour()} />
      </StatsCard>
    </>
  );
}
