import type { DonutSlice } from '@/charts/DonutChart';
import { bandOfHour, TIME_OF_DAY_BANDS } from '@/charts/kit/timeOfDay';
import { clockIn } from '@/utils/dayKeys';
import { secondsBy } from '@/utils/periods';
import type { DayKey, SessionRow } from '@/utils/rows';

export type Rows = readonly SessionRow[];

/** Takes all rows, latest first, and returns those from the first to the last day, earliest first. */
export const rowsBetween = (rows: Rows, first: DayKey, last: DayKey) =>
  rows.filter(({ date }) => date >= first && date <= last).reverse();

/** Returns the time of each subject, most time first. Equal ones keep the order of the rows. */
export const subjectSlices = (rows: Rows): DonutSlice[] =>
  [...secondsBy(rows, 'subject')]
    .map(([name, duration]) => ({ name, duration }))
    .sort((a, b) => b.duration - a.duration);

/** Sums up the seconds in each slot. Rows for which `slotOf` returns null are left out. */
export function secondsBySlot(
  rows: Rows,
  slots: number,
  slotOf: (row: SessionRow) => number | null,
): number[] {
  const sums = Array<number>(slots).fill(0);
  for (const row of rows) {
    const slot = slotOf(row);
    if (slot !== null) sums[slot] = (sums[slot] ?? 0) + row.duration;
  }
  return sums;
}

export const startHourOf = (session: SessionRow) =>
  session.shown_start ? clockIn(session).getUTCHours() : null;

/** Sums up the seconds in each of `TIME_OF_DAY_BANDS`. A session counts fully for the band it starts in. */
export const secondsByBand = (rows: Rows) =>
  secondsBySlot(rows, TIME_OF_DAY_BANDS.length, (row) => {
    const hour = startHourOf(row);
    return hour === null ? null : bandOfHour(hour);
  });

export const countPomodoros = (rows: Rows) => rows.filter((row) => row.pomodoro === 1).length;
