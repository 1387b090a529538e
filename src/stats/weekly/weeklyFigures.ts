import { peakIndex } from '@/charts/kit/geometry';
import { SECOND_MS } from '@/core/time';
import { daysBetween, shiftDay } from '@/utils/dayKeys';
import { msToHours } from '@/utils/format';
import { getAdjustedSession, ratioDelta, sumSeconds } from '@/utils/periods';
import type { DayKey } from '@/utils/rows';
import { countPomodoros, type Rows, rowsBetween, secondsByBand, secondsBySlot, subjectSlices } from '../sums';

const toHours = (seconds: number) => msToHours(seconds * SECOND_MS);

/** The figures of the week that begins on a day, from all rows, latest first. */
export function computeWeeklyFigures(all: Rows, first: DayKey) {
  const rows = rowsBetween(all, first, shiftDay(first, 6)).map(getAdjustedSession);
  const totalSeconds = sumSeconds(rows);
  const daySeconds = secondsBySlot(rows, 7, ({ date }) => daysBetween(first, date));
  return {
    totalSeconds,
    hours: toHours(totalSeconds),
    /** Of seven days, however many have passed or are for rest. */
    avgDailyHours: toHours(totalSeconds / 7),
    totalSessions: rows.length,
    pomodoros: countPomodoros(rows),
    /** Against the whole week before; null when that has no time. */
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

/** Among the best how many per cent of all weeks with study a week lies; null without others to rank it by. */
export function weekRank(seconds: number, weekTotals: readonly number[]): number | null {
  if (weekTotals.length < 2 || seconds <= 0) return null;
  const atLeastAsGood = weekTotals.filter((total) => total >= seconds).length;
  // Multiplied first: 7 / 25 * 100 lies just above 28.
  return Math.max(1, Math.ceil((atLeastAsGood * 100) / weekTotals.length));
}
