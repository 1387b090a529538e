import { firstOfMonth, monthNumber, weeksAvailable } from '@/charts/pickers/pickerRules';
import { clamp } from '@/core/numbers';
import { parseYmd, todayDate } from '@/utils/dayKeys';
import type { DayKey } from '@/utils/rows';

export const PERIODS = ['week', 'month', 'year'] as const;
export type RecapPeriod = (typeof PERIODS)[number];

/** The period on show. Each of the three keeps its own place while another is shown. */
export interface Selection {
  period: RecapPeriod;
  /** In weeks before this one. */
  week: number;
  /** As `monthNumber` counts. */
  month: number;
  year: number;
}

type Param = string | string[] | undefined;

/** A link may name any number, and the calendar must be able to count to it. */
const MAX_WEEKS_BACK = 5200;

export const firstParam = (param: Param) => (Array.isArray(param) ? param[0] : param);

function intParam(param: Param, low = -Infinity, high = Infinity): number | undefined {
  const value = Number.parseInt(firstParam(param) ?? '', 10);
  return value >= low && value <= high ? value : undefined;
}

/** What a route's parameters choose; the present where they say nothing that makes sense. */
export function selectionFrom(params: Readonly<Record<string, Param>>, today = todayDate()): Selection {
  const year = intParam(params.year, 1900, 9999);
  const month = intParam(params.month, 0, 11);
  return {
    period: PERIODS.find((period) => period === firstParam(params.period)) ?? 'week',
    week: clamp(intParam(params.week) ?? 0, 0, MAX_WEEKS_BACK),
    month: monthNumber(year === undefined || month === undefined ? today : new Date(year, month, 1)),
    year: year ?? today.getFullYear(),
  };
}

export function yearAndMonth({ month }: Selection): [year: number, month: number] {
  const first = firstOfMonth(month);
  return [first.getFullYear(), first.getMonth()];
}

/** The period before (-1) or after (1). */
export function stepped(selection: Selection, step: 1 | -1): Selection {
  const { period } = selection;
  return { ...selection, [period]: selection[period] + (period === 'week' ? -step : step) };
}

/** Whether there is a period before or after, between the first session and today. */
export function neighbours(
  { period, week, month, year }: Selection,
  firstDay: DayKey | null,
  today = todayDate(),
) {
  const earliest = firstDay ? parseYmd(firstDay) : today;
  switch (period) {
    case 'week':
      return { hasPrevious: week < weeksAvailable(firstDay) - 1, hasNext: week > 0 };
    case 'month':
      return { hasPrevious: month > monthNumber(earliest), hasNext: month < monthNumber(today) };
    case 'year':
      return { hasPrevious: year > earliest.getFullYear(), hasNext: year < today.getFullYear() };
  }
}
