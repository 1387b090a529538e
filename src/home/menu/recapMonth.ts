import type { SessionRow } from '@/utils/rows';

/** A calendar month; 0 = January. */
export interface Month {
  readonly year: number;
  readonly month: number;
}

const monthOf = (date: Date): Month => ({ year: date.getFullYear(), month: date.getMonth() });

export const firstOfLastMonth = (today: Date) => new Date(today.getFullYear(), today.getMonth() - 1, 1);

/** Returns the recap's month: this month if it has study time, else last month. Undefined if neither has. */
export function recapMonth(
  sessions: readonly Pick<SessionRow, 'date' | 'duration'>[],
  today: Date,
): Month | undefined {
  return [today, firstOfLastMonth(today)].map(monthOf).find(({ year, month }) => {
    const prefix = `${year}-${String(month + 1).padStart(2, '0')}`;
    return sessions.some(({ date, duration }) => duration > 0 && date.startsWith(prefix));
  });
}
