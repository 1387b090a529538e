import { t } from '@/core/i18n';
import { parseYmd, shiftDay, ymd } from '@/utils/dayKeys';
import { getWeekdayNames, startOfWeekFor } from '@/utils/format';
import { monthDayLabel, secondsBy, sumSeconds } from '@/utils/periods';
import { type DayKey, isUsableSession } from '@/utils/rows';
import { currentStreak, longestStreak, repairableDate, repairQuota, streakIfRepaired } from '@/utils/streak';
import type { Rows } from '../sums';

export interface WeekDot {
  label: string;
  /** Whether the day was studied or repaired. */
  logged: boolean;
  repaired: boolean;
  isToday: boolean;
  isFuture: boolean;
  key: DayKey;
}

export interface TimedRecord {
  seconds: number;
  when: string;
}

export interface StatsRecords {
  bestDay: TimedRecord | null;
  bestWeek: TimedRecord | null;
  longestSession: TimedRecord | null;
  avgSession: { seconds: number; count: number };
}

export interface StatsOverview {
  currentStreak: number;
  longestStreak: number;
  /** Whether the student has studied today. Neither a repair nor a run that is still going counts. */
  todayLogged: boolean;
  weekDots: WeekDot[];
  records: StatsRecords;
  /** The time of each week with study, newest first. */
  weekTotalsSeconds: number[];
  /** The streak that repairing yesterday would give; null when there is nothing to repair. */
  repairedStreak: number | null;
  repairsRemaining: number;
  nextRepairAt: DayKey | null;
  /** The day of the first session. */
  firstKey: DayKey | null;
}

const weekOf = (day: DayKey) => ymd(startOfWeekFor(parseYmd(day)));

const weekLabel = (first: DayKey) =>
  t('stats.dateRange', { start: monthDayLabel(first), end: monthDayLabel(shiftDay(first, 6)) });

/** Returns the entry with the most seconds. Of equal ones the first wins. */
function recordOf(
  entries: Iterable<readonly [DayKey, number]>,
  label: (key: DayKey) => string,
): TimedRecord | null {
  let best: readonly [DayKey, number] | undefined;
  for (const entry of entries) if (!best || entry[1] > best[1]) best = entry;
  return best ? { seconds: best[1], when: label(best[0]) } : null;
}

function weekDotsOf(studied: readonly DayKey[], repairs: readonly DayKey[], today: DayKey): WeekDot[] {
  return getWeekdayNames('narrow').map((label, column) => {
    const key = shiftDay(weekOf(today), column);
    const isStudied = studied.includes(key);
    const repaired = !isStudied && repairs.includes(key);
    return {
      key,
      label,
      logged: isStudied || repaired,
      repaired,
      isToday: key === today,
      isFuture: key > today,
    };
  });
}

/**
 * Computes streaks and records from all rows, which must come latest first. Rows without a usable duration
 * count only for the current streak. `openDays` are the earlier days of a run that is still going.
 */
export function computeOverview(
  rows: Rows,
  repairs: readonly DayKey[],
  today: DayKey,
  openDays: readonly DayKey[] = [],
): StatsOverview {
  const valid = rows.filter(isUsableSession);
  const days = secondsBy(valid, 'date');
  const weeks = new Map<DayKey, number>();
  for (const [day, seconds] of days) {
    const week = weekOf(day);
    weeks.set(week, (weeks.get(week) ?? 0) + seconds);
  }
  const studied = [...openDays, ...days.keys()];
  const todayDate = parseYmd(today);
  const missed = repairableDate(studied, repairs, todayDate);
  const quota = repairQuota(repairs, todayDate);

  return {
    currentStreak: currentStreak([...openDays, ...new Set(rows.map((row) => row.date))], repairs, todayDate),
    longestStreak: longestStreak(studied, repairs),
    todayLogged: days.has(today),
    weekDots: weekDotsOf(studied, repairs, today),
    records: {
      bestDay: recordOf(days, monthDayLabel),
      bestWeek: recordOf(weeks, weekLabel),
      longestSession: recordOf(
        valid.map((row) => [row.date, row.duration]),
        monthDayLabel,
      ),
      avgSession: { seconds: sumSeconds(valid) / Math.max(1, valid.length), count: valid.length },
    },
    weekTotalsSeconds: [...weeks.values()],
    repairedStreak: missed === null ? null : streakIfRepaired(studied, repairs, missed, todayDate),
    repairsRemaining: quota.remaining,
    nextRepairAt: quota.nextAt,
    firstKey: studied.at(-1) ?? null,
  };
}
