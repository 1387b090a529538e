/*
 * Turns study sessions into the numbers, labels and bars of a share card for one week, month or
 * year. `cardFigures` lets `figuresOf` compute the recap that matches the selection and map it to
 * the common `CardFigures` shape. It does this for the chosen period and the one before, and
 * compares their hours for the headline. Texts are translated while the figures are built, so a
 * result keeps the language it was made in.
 */
import { hoursLabel, NONE } from '@/charts/kit/labels';
import { t } from '@/core/i18n';
import { parseYmd, shiftDay, todayDate, ymd } from '@/utils/dayKeys';
import {
  formatWeekRangeFrom,
  getMonthNames,
  getWeekdayNames,
  roundTo,
  weekStartForOffset,
} from '@/utils/format';
import type { Goal } from '@/utils/goal';
import { pctDelta } from '@/utils/periods';
import type { SessionRow } from '@/utils/rows';
import {
  computeWrapped,
  computeWrappedWeek,
  computeWrappedYear,
  streakAsOf,
  type WrappedMonth,
  type WrappedYear,
} from '../recaps';
import { type Selection, stepped, yearAndMonth } from '../selection';
import type { ShareTheme } from './themes';

export interface ShareCardExtra {
  label: string;
  value: string;
}

/** The figures that a card shows for its period. */
export interface CardFigures {
  periodLabel: string;
  streak: number;
  hours: number;
  topSubject: string;
  /** In hours. Each bar has its label in `barLabels`. */
  bars: readonly number[];
  barLabels: readonly string[];
  /**
   * Set together with `periodDays` for weeks and months. A year leaves both out and fills `extras`
   * instead.
   */
  activeDays?: number;
  periodDays?: number;
  extras?: readonly ShareCardExtra[];
  /**
   * Added by `cardFigures` alone, so a card built straight from `monthFigures` has none.
   */
  headline?: string;
}

export interface ShareCardData extends CardFigures {
  theme: ShareTheme;
  /**
   * Null if the level couldn't be computed; the card's other figures don't depend on it.
   */
  level: number | null;
}

const TREND_TEXTS = {
  week: 'wrapped.card.upVsWeek',
  month: 'wrapped.card.upVsMonth',
  year: 'wrapped.card.upVsYear',
} as const;
/**
 * Compared with the rounded percentage, so a rise of 4.5% that rounds to 5 is enough.
 */
const MIN_TREND_PCT = 5;

function yearCardExtras({
  bestMonth,
  monthsActive,
  goalMetDays,
  consistencyPct,
}: WrappedYear): ShareCardExtra[] {
  return [
    {
      label: t('wrapped.card.bestMonth'),
      value: bestMonth
        ? t('wrapped.card.bestMonthValue', {
            month: bestMonth.shortName,
            hours: hoursLabel(bestMonth.hours, 0),
          })
        : NONE,
    },
    {
      label: t('wrapped.card.monthsActive'),
      value: t('wrapped.card.monthsActiveValue', { count: monthsActive }),
    },
    { label: t('wrapped.card.goalDays'), value: String(goalMetDays) },
    { label: t('wrapped.card.consistency'), value: t('wrapped.card.percent', { pct: consistencyPct }) },
  ];
}

function weekFigures(sessions: readonly SessionRow[], start: Date, goal: Goal): CardFigures {
  const recap = computeWrappedWeek(sessions, start, goal);
  // For a week that starts on Monday the 12th this is Sunday the 18th. Until that day has passed,
  // the streak is taken as of today, because the days still to come have no sessions and would
  // break it.
  const lastDay = parseYmd(shiftDay(ymd(start), 6));
  const isOver = lastDay < todayDate();
  return {
    periodLabel: formatWeekRangeFrom(start),
    streak: streakAsOf(sessions, isOver ? lastDay : todayDate()),
    hours: recap.totalHours,
    topSubject: recap.topSubject,
    activeDays: recap.activeDays,
    periodDays: 7,
    bars: recap.perDayHours,
    barLabels: getWeekdayNames('narrow'),
  };
}

/**
 * `dayHeat` has an entry for each day of the month, so its length is the number of days. The names
 * are requested from weekday 0 to match the order of `weekdayHours`; the user's own week order
 * could put labels under the wrong bars.
 */
export const monthFigures = (recap: WrappedMonth): CardFigures => ({
  periodLabel: recap.monthLabel,
  streak: recap.longestStreak,
  hours: recap.totalHours,
  topSubject: recap.topSubject?.name ?? NONE,
  activeDays: recap.activeDays,
  periodDays: recap.dayHeat.length,
  bars: recap.weekdayHours,
  barLabels: getWeekdayNames('narrow', 0),
});

const yearFigures = (recap: WrappedYear): CardFigures => ({
  periodLabel: recap.label,
  streak: recap.longestStreak,
  hours: recap.totalHours,
  topSubject: recap.topSubject,
  bars: recap.monthHours,
  barLabels: getMonthNames('narrow'),
  extras: yearCardExtras(recap),
});

function figuresOf(sessions: readonly SessionRow[], selection: Selection, goal: Goal): CardFigures {
  switch (selection.period) {
    case 'week':
      // Week offsets count backwards: 0 is the current week and 1 the week before.
      return weekFigures(sessions, weekStartForOffset(selection.week), goal);
    case 'month':
      return monthFigures(computeWrapped(sessions, ...yearAndMonth(selection)));
    case 'year':
      return yearFigures(computeWrappedYear(sessions, selection.year, goal));
  }
}

/**
 * Returns the figures of the selected period. The headline mentions a rise over the previous period, but
 * never a fall.
 */
export function cardFigures(sessions: readonly SessionRow[], selection: Selection, goal: Goal): CardFigures {
  const figures = figuresOf(sessions, selection, goal);
  // The step is in time, so -1 means the earlier period even though the offset of a week grows
  // towards the past.
  const before = figuresOf(sessions, stepped(selection, -1), goal);
  // Without hours in the earlier period there is no percentage. It then counts as 0, which is
  // below the minimum and gives no headline.
  const pct = roundTo(pctDelta(figures.hours, before.hours) ?? 0);
  return pct < MIN_TREND_PCT ? figures : { ...figures, headline: t(TREND_TEXTS[selection.period], { pct }) };
}
