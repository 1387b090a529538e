/*
 * Shows the statistics of one week, chosen by `offset`, which counts weeks back from the current
 * one. The tab keeps no state of its own: from `today` and `offset` it derives the week's first
 * day, computes one set of figures from the rows, and hands that same set to its cards, so that
 * they agree with each other. Picking another week only calls `onOffset`, so the owner has to pass
 * the new offset back in.
 */
import { StyleSheet, View } from 'react-native';
import { AnimatedBar } from '@/charts/AnimatedBar';
import { ChartEmpty } from '@/charts/ChartEmpty';
import { WeekPickerList } from '@/charts/pickers/WeekPickerList';
import { TimeOfDayFocusChart } from '@/charts/TimeOfDayFocusChart';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { weekStartsOn } from '@/core/locale';
import { useSetting } from '@/timer/useSetting';
import { daysBetween, parseYmd, shiftDay, ymd } from '@/utils/dayKeys';
import { formatWeekRangeFrom, getWeekdayNames, startOfWeekFor } from '@/utils/format';
import { isStudyDayIndex } from '@/utils/goal';
import { StartSessionBanner } from '../frame/Banner';
import { StarNote, StatsCard } from '../frame/StatsCard';
import { Later, PeriodPage } from '../frame/StatsPage';
import { SubjectShares } from '../frame/SubjectShares';
import { WidgetPrompt } from '../frame/WidgetPrompt';
import type { PeriodTabProps } from '../useStats';
import { ProgressCard } from './ProgressCard';
import { WeeklyRecapCard } from './WeeklyRecapCard';
import { computeWeeklyFigures, type WeeklyFigures } from './weeklyFigures';

export function WeeklyTab({ stats: { rows, overview, today }, offset, onOffset }: PeriodTabProps) {
  const { t } = useTranslation();
  // Goes to the start of today's week before it goes back by whole weeks, so that each offset
  // lands on the first day of a week. If the current week began on 2026-03-16, an offset of 2
  // shifts by -14 days, to 2026-03-02.
  const first = shiftDay(ymd(startOfWeekFor(parseYmd(today))), -7 * offset);
  const figures = computeWeeklyFigures(rows, first);
  return (
    <PeriodPage
      title={formatWeekRangeFrom(parseYmd(first))}
      changeLabel={t('stats.weekly.changeWeek')}
      pickerTitle={t('stats.picker.selectWeek')}
      renderPicker={(close) => (
        <WeekPickerList
          selected={offset}
          earliestDate={overview.firstKey}
          onSelect={(weeksBack) => {
            onOffset(weeksBack);
            close();
          }}
        />
      )}
    >
      {offset === 0 && figures.totalSeconds === 0 && <StartSessionBanner />}
      {figures.totalSeconds > 0 && (
        <WeeklyRecapCard figures={figures} overview={overview} weekOffset={offset} />
      )}
      <ProgressCard figures={figures} />
      <Later>
        <StatsCard title={t('stats.weekly.donutTitle')}>
          <SubjectShares
            slices={figures.slices}
            label={t(offset === 0 ? 'stats.weekly.donutThisWeek' : 'stats.weekly.donutSelected')}
          />
        </StatsCard>
        <DayByDayCard figures={figures} todayIndex={daysBetween(first, today)} />
        <StatsCard title={t('stats.weekly.timeOfDayTitle')}>
          <TimeOfDayFocusChart data={figures.bandHours} />
        </StatsCard>
      </Later>
    </PeriodPage>
  );
}

/**
 * `todayIndex` is 0 to 6 only in the current week. One week back, with today the third day of its
 * own week, it is 7 + 2 = 9, which matches no bar, so none is marked as today.
 */
function DayByDayCard({ figures, todayIndex }: { figures: WeeklyFigures; todayIndex: number }) {
  const { t } = useTranslation();
  const studyDays = useSetting('study_days');
  const { daySeconds, bestDayIdx } = figures;
  const names = getWeekdayNames('short');
  // In a week without time, `bestDayIdx` is -1 and this is undefined. The star is then left out,
  // and the empty chart replaces the bars.
  const best = names[bestDayIdx];
  // The longest day sets the scale, but never below 0.1 hours: if that day has 180 seconds, or
  // 0.05 hours, its value is half of the maximum.
  return (
    <StatsCard
      title={t('stats.weekly.dayByDay')}
      trailing={best && <StarNote label={t('stats.weekly.best', { day: best })} color="accent" />}
    >
      {best ? (
        <View style={[styles.bars, LTR]}>
          {daySeconds.map((seconds, index) => (
            <AnimatedBar
              key={index}
              label={names[index] ?? ''}
              value={seconds / 3600}
              maxValue={Math.max(0.1, Math.max(...daySeconds) / 3600)}
              maxHeight={160}
              delay={index * 100}
              isToday={index === todayIndex}
              isBestDay={index === bestDayIdx}
              isRest={!isStudyDayIndex(studyDays, weekStartsOn() + index)}
            />
          ))}
        </View>
      ) : (
        <ChartEmpty icon="chart-bar" message={t('stats.weekly.noDailyActivity')} />
      )}
      <WidgetPrompt kind="WeeklyBarWidgetProvider" />
    </StatsCard>
  );
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', alignItems: 'flex-end', height: 210, marginTop: 8 },
});
