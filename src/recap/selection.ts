import { firstOfMonth, monthNumber, weeksAvailable } from '@/charts/pickers/pickerRules';
import { clamp } from '@/core/numbers';
import { parseYmd, todayDate } from '@/utils/dayKeys';
import type { DayKey } from '@/utils/rows';

export const PERIODS = ['week', 'month', 'year'] as const;
export type RecapPeriod = (typeof PERIODS)[number];

/** The selected period. Week, month and year keep their own values while another of them is shown. */
export interface Selection {
  period: RecapPeriod;
  /** How many weeks before the current one. */
  week: number;
  /** The month's number, as returned by `monthNumber`. */
  month: number;
  year: number;
}

type Param = string | string[] | undefined;

/** A link may contain any number, even one so large that no date exists for it. */
const MAX_WEEKS_BACK = 5200;

export const firstParam = (param: Param) => (Array.isArray(param) ? param[0] : param);

function intParam(param: Param, low = -Infinity, high = Infinity): number | undefined {
  const value = Number.parseInt(firstParam(param) ?? '', 10);
  return value >= low && value <= high ? value : undefined;
}

/** Returns the selection for a route's parameters. Missing or invalid ones give the current period. */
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

/** Returns the previous (-1) or the next (1) period. */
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
