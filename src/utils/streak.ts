import { daysBetween, shiftDay, todayDate, ymd } from './dayKeys';
import type { DayKey } from './records';

export const REPAIR_WINDOW_DAYS = 7;
export const REPAIRS_PER_WINDOW = 1;
export const REPAIR_HISTORY_DAYS = 60;

type Keys = readonly DayKey[];

export interface RepairQuota {
  used: number;
  remaining: number;
  /** The day on which the next repair becomes possible; null while one remains. */
  nextAt: DayKey | null;
}

/** The days a streak may run over: studied ones, and repaired ones beside a studied one. */
function coveredDays(studied: Keys, repairs: Keys): Set<DayKey> {
  const days = new Set(studied);
  const bridges = repairs.filter((key) => key && (days.has(shiftDay(key, -1)) || days.has(shiftDay(key, 1))));
  for (const key of bridges) days.add(key);
  return days;
}

/** The days in a row up to today; a today without study does not break the run yet. */
export function currentStreak(studied: Keys, repairs: Keys, today = todayDate()): number {
  const covered = coveredDays(studied, repairs);
  let key = ymd(today);
  if (!covered.has(key)) key = shiftDay(key, -1);
  let days = 0;
  for (; covered.has(key); key = shiftDay(key, -1)) days++;
  return days;
}

export function longestStreak(studied: Keys, repairs: Keys): number {
  let longest = 0;
  let run = 0;
  let previous: DayKey | undefined;
  for (const key of [...coveredDays(studied, repairs)].sort()) {
    run = previous && daysBetween(previous, key) === 1 ? run + 1 : 1;
    longest = Math.max(longest, run);
    previous = key;
  }
  return longest;
}

/** Yesterday, when it alone breaks the streak; nothing else can be repaired. */
export function repairableDate(studied: Keys, repairs: Keys, today = todayDate()): DayKey | null {
  const covered = coveredDays(studied, repairs);
  const yesterday = shiftDay(ymd(today), -1);
  return !covered.has(yesterday) && covered.has(shiftDay(yesterday, -1)) ? yesterday : null;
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

/** The stored list with one more repair; those long past leave it. */
export function addRepair(repairs: Keys, key: DayKey, today = todayDate()): DayKey[] {
  const oldest = shiftDay(ymd(today), -REPAIR_HISTORY_DAYS);
  return [...new Set([...repairs, key])].filter((repair) => repair >= oldest).sort();
}

/** Reads the stored list and drops whatever is no day key. */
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
