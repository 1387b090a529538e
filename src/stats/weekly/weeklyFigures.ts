import { peakIndex } from '@/charts/kit/geometry';
import { SECOND_MS } from '@/core/time';
import { daysBetween, shiftDay } from '@/utils/dayKeys';
import { msToHours } from '@/utils/format';
import { getAdjustedSession, ratioDelta, sumSeconds } from '@/utils/periods';
import type { DayKey } from '@/utils/rows';
import { countPomodoros, type Rows, rowsBetween, secondsByBand, secondsBySlot, subjectSlices } from '../sums';

const toHours = (seconds: number) => msToHours(seconds * SECOND_MS);

/** Computes the figures of the week that begins on `first`, from all rows, which must come latest first. */
export function computeWeeklyFigures(all: Rows, first: DayKey) {
  const rows = rowsBetween(all, first, shiftDay(first, 6)).map(getAdjustedSession);
  const totalSeconds = sumSeconds(rows);
  const daySeconds = secondsBySlot(rows, 7, ({ date }) => daysBetween(first, date));
  return {
    totalSeconds,
    hours: toHours(totalSeconds),
    /** Always the average of seven days, including rest days and days to come. */
    avgDailyHours: toHours(totalSeconds / 7),
    totalSessions: rows.length,
    pomodoros: countPomodoros(rows),
    /** The week's time as a multiple of the whole previous week's, or null if that had none. */
    prevWeekMult: ratioDelta(
      totalSeconds,
      sumSeconds(rowsBetween(all, shiftDay(first, -7), shiftDay(first, -1))),
    ),
    daySeconds,
    /** -1 in a week without time. */
    bestDayIdx: peakIndex(daySeconds),
    slices: subjectSlices(rows),
    bandHours: secondsByBand(rows).map(toHours),
  };
}

export type WeeklyFigures = ReturnType<typeof computeWeeklyFigures>;

/**
 * Returns the week's rank in per cent: 10 means that it is among the best 10% of all weeks with study. Null
 * for a week without study, and if there is no other week to compare it with.
 */
export function weekRank(seconds: number, weekTotals: readonly number[]): number | null {
  if (weekTotals.length < 2 || seconds <= 0) return null;
  const atLeastAsGood = weekTotals.filter((total) => total >= seconds).length;
  // Multiplies first, because 7 / 25 * 100 gives slightly more than 28.
  return Math.max(1, Math.ceil((atLeastAsGood * 100) / weekTotals.length));
}
