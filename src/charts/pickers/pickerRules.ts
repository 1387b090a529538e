import { weekToOffset } from '@/utils/format';
import type { DayKey } from '@/utils/rows';

/** Five years. Earlier weeks can't be chosen. */
const MAX_WEEKS = 260;

/** Returns how many weeks can be chosen, from the first session's to the present one. */
export function weeksAvailable(firstDay?: DayKey | null): number {
  const [year, month, day] = (firstDay ?? '').split('-').map(Number);
  if (!year || !month || !day) return 1;
  return Math.min(MAX_WEEKS, weekToOffset(new Date(year, month - 1, day)) + 1);
}

export interface DateRange {
  start?: Date;
  end?: Date;
}

/**
 * Returns the range after a tap on a day. The tap ends a range that has only a start, unless the day is
 * before that. Otherwise it begins a new range.
 */
export const tapRangeDay = ({ start, end }: DateRange, day: Date): DateRange =>
  start && !end && day >= start ? { start, end: day } : { start: day };

/** Numbers all months consecutively, so that they can be counted and compared. January of year 0 is 0. */
export const monthNumber = (date: Date) => date.getFullYear() * 12 + date.getMonth();

export const firstOfMonth = (month: number) => new Date(Math.floor(month / 12), month % 12, 1);

/** Midnight of the date. */
export const dateOnly = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** Returns the cells of a month's grid. Those before the first day are undefined. */
export function monthCells(month: number, firstColumn: number): (Date | undefined)[] {
  const first = firstOfMonth(month);
  const days = new Date(first.getFullYear(), first.getMonth() + 1, 0).getDate();
  return Array.from({ length: firstColumn + days }, (_, cell) =>
    cell < firstColumn ? undefined : new Date(first.getFullYear(), first.getMonth(), cell - firstColumn + 1),
  );
}
