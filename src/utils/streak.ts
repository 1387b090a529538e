import { dayNumber, daysBetween, shiftDay, todayDate, ymd } from './dayKeys';
import type { DayKey } from './rows';

const REPAIR_WINDOW_DAYS = 7;
const REPAIRS_PER_WINDOW = 1;

type Keys = readonly DayKey[];

export interface RepairQuota {
  used: number;
  remaining: number;
  /** The day on which the next repair becomes possible; null while one remains. */
  nextAt: DayKey | null;
}

/**
 * Returns the days that a streak can include, as day numbers: studied days, and repaired days next to a
 * studied one.
 */
function coveredDays(studied: Keys, repairs: Keys): Set<number> {
  const days = new Set(studied.map(dayNumber));
  const bridges = repairs.map(dayNumber).filter((day) => days.has(day - 1) || days.has(day + 1));
  for (const day of bridges) days.add(day);
  return days;
}

function runFrom(day: number, step: 1 | -1, covered: ReadonlySet<number>): number {
  let length = 0;
  while (covered.has(day + step * length)) length++;
  return length;
}

/** Counts the days in a row up to today. If the student hasn't studied today yet, the streak isn't broken. */
export function currentStreak(studied: Keys, repairs: Keys, today = todayDate()): number {
  const covered = coveredDays(studied, repairs);
  const day = dayNumber(ymd(today));
  return runFrom(covered.has(day) ? day : day - 1, -1, covered);
}

export function longestStreak(studied: Keys, repairs: Keys): number {
  const covered = coveredDays(studied, repairs);
  let longest = 0;
  for (const day of covered) {
    if (!covered.has(day - 1)) longest = Math.max(longest, runFrom(day, 1, covered));
  }
  return longest;
}

/** Returns yesterday if it alone breaks the streak. No other day can be repaired. */
export function repairableDate(studied: Keys, repairs: Keys, today = todayDate()): DayKey | null {
  const covered = coveredDays(studied, repairs);
  const yesterday = dayNumber(ymd(today)) - 1;
  return !covered.has(yesterday) && covered.has(yesterday - 1) ? shiftDay(ymd(today), -1) : null;
}

export const streakIfRepaired = (studied: Keys, repairs: Keys, key: DayKey, today = todayDate()) =>
  currentStreak(studied, [...repairs, key], today);

export function repairQuota(repairs: Keys, today = todayDate()): RepairQuota {
  const todayKey = ymd(today);
  const counted = repairs
    .filter((key) => {
      const age = daysBetween(key, todayKey);
      return age >= 0 && age < REPAIR_WINDOW_DAYS;
    })
    .sort();
  const remaining = Math.max(0, REPAIRS_PER_WINDOW - counted.length);
  const oldest = counted[0];
  return {
    used: counted.length,
    remaining,
    nextAt: remaining === 0 && oldest ? shiftDay(oldest, REPAIR_WINDOW_DAYS) : null,
  };
}

/**
 * Adds a repair to the stored list. Old repairs are never removed, because streaks and levels depend on all
 * of them.
 */
export const addRepair = (repairs: Keys, key: DayKey): DayKey[] => [...new Set([...repairs, key])].sort();

/** Reads the stored list, without any entries that aren't day keys. */
export function parseRepairs(stored: string | null | undefined): DayKey[] {
  try {
    const list: unknown = JSON.parse(stored || '[]');
    return Array.isArray(list)
      ? list.filter((key): key is DayKey => typeof key === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(key))
      : [];
  } catch {
    return [];
  }
}
