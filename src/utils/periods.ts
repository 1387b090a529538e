/*
 * Turns a chosen kind of period into a first and last day, and works out the statistics of the
 * sessions in it. `resolvePeriod` takes the whole span with its label from `spanOf`, then cuts the
 * days after today. Rows should go through `prepareSessions` first, as the sums take every row
 * that they are given. They are assigned to days by their `date`, never by their start time. Day
 * keys are compared as text, which works because year, month and day stand in this order with
 * fixed widths.
 */
import { t } from '@/core/i18n';
import {
  clockIn,
  dayKeyIn,
  dayKeysBetween,
  daysBetween,
  getTodayKey,
  isElsewhere,
  parseYmd,
  shiftDay,
  ymd,
} from './dayKeys';
import { formatDateParts, formatDayLabel, formatWeekRangeFrom, startOfWeekFor } from './format';
import { type DayKey, isUsableSession, type SessionRow } from './rows';

export type PeriodKind = 'day' | 'week' | 'month' | 'last7' | 'last30' | 'last90' | 'all' | 'custom';

export interface Period {
  kind: PeriodKind;
  startKey: DayKey;
  /** The last day; never after today. */
  endKey: DayKey;
  label: string;
  /**
   * Counts both ends, so a single day is 1.
   */
  days: number;
}

/**
 * Each kind reads only the choices that concern it, and falls back to today where one is missing.
 */
export interface PeriodChoices {
  today?: DayKey;
  dayKey?: DayKey | null;
  /**
   * Counts backwards: 1 is the week before the current one.
   */
  weekOffset?: number;
  year?: number;
  /** 0 = January. */
  month?: number;
  /** The day of the first session. */
  firstKey?: DayKey | null;
  /**
   * The two custom days may come in either order.
   */
  customStart?: DayKey | null;
  customEnd?: DayKey | null;
}

export interface PeriodSummary {
  totalSeconds: number;
  sessionCount: number;
  activeDays: number;
  /**
   * The average over days that have a session, not over all days of the period.
   */
  avgPerActiveDay: number;
  medianSessionSeconds: number;
  longestSessionSeconds: number;
  activeDayKeys: DayKey[];
}

type Rows = readonly SessionRow[];

export const sumSeconds = (rows: Rows) => rows.reduce((sum, row) => sum + row.duration, 0);

type Timed = Pick<SessionRow, 'date' | 'shown_start' | 'end_time' | 'utc_offset'>;

/**
 * Moves a session's times, so that this device shows them on the day under which the session is filed, and at
 * the time of day that the clocks showed where it was studied.
 */
export function getAdjustedSession<Session extends Timed>(session: Session): Session {
  const { date, shown_start, end_time } = session;
  if (!shown_start) return session;
  const key = dayKeyIn(session, shown_start);
  if (key === date && !isElsewhere(session)) return session;
  const there = clockIn(session);
  // The UTC getters read the clock of the place of study, and `new Date` with `setHours` sets the
  // same reading in this device's zone. A session at 02:30 on May 7 that is filed under May 6 has
  // a difference of -1 and moves to 02:30 on May 6. `Date` carries over the ends of months.
  const start = new Date(
    there.getUTCFullYear(),
    there.getUTCMonth(),
    there.getUTCDate() + daysBetween(key, date),
  ).setHours(there.getUTCHours(), there.getUTCMinutes(), there.getUTCSeconds(), there.getUTCMilliseconds());
  // The end moves by as much as the start, so the time between them stays the same. The offset is
  // cleared because the new times belong to this device's zone.
  return {
    ...session,
    shown_start: start,
    end_time: end_time ? end_time + start - shown_start : null,
    utc_offset: null,
  };
}

/** Returns the rows that count in statistics, with their times adjusted by `getAdjustedSession`. */
export const prepareSessions = (rows: Rows): SessionRow[] =>
  rows.filter(isUsableSession).map(getAdjustedSession);

/** A date as short month and day. */
export const monthDayLabel = (key: DayKey) =>
  formatDateParts(parseYmd(key), { month: 'short', day: 'numeric' });

/**
 * The whole span before the cut, so its end may lie after today.
 */
type Span = [start: DayKey, end: DayKey, label: string];

function monthSpan(today: DayKey, choices: PeriodChoices): Span {
  const now = parseYmd(today);
  const year = choices.year ?? now.getFullYear();
  const month = choices.month ?? now.getMonth();
  const first = new Date(year, month, 1);
  const label = formatDateParts(first, { month: 'long', year: 'numeric' });
  // Day 0 of the next month is the last day of this one: for month 1 of 2024, it is February 29.
  return [ymd(first), ymd(new Date(year, month + 1, 0)), label];
}

function customSpan(today: DayKey, { customStart, customEnd }: PeriodChoices): Span {
  const chosen: DayKey[] = [customStart || today, customEnd || today];
  // Sorting the keys as text puts the earlier day first. The default values only satisfy the type,
  // as there are always two entries.
  const [start = today, end = today] = chosen.sort();
  const label =
    start === end
      ? formatDayLabel(start)
      : t('stats.period.customRange', { start: monthDayLabel(start), end: monthDayLabel(end) });
  return [start, end, label];
}

function spanOf(kind: PeriodKind, today: DayKey, choices: PeriodChoices): Span {
  // Today is one of the days, so 30 days up to May 8 start 29 days earlier, on April 9.
  const lastDays = (count: number): Span => [
    shiftDay(today, 1 - count),
    today,
    t('stats.period.lastDays', { count }),
  ];
  switch (kind) {
    case 'day': {
      const day = choices.dayKey || today;
      return [day, day, formatDayLabel(day)];
    }
    case 'week': {
      const start = shiftDay(ymd(startOfWeekFor(parseYmd(today))), -7 * (choices.weekOffset ?? 0));
      return [start, shiftDay(start, 6), formatWeekRangeFrom(parseYmd(start))];
    }
    case 'month':
      return monthSpan(today, choices);
    case 'last7':
      return lastDays(7);
    case 'last30':
      return lastDays(30);
    case 'last90':
      return lastDays(90);
    case 'all':
      return [choices.firstKey || today, today, t('stats.period.allTime')];
    case 'custom':
      return customSpan(today, choices);
    // Only a value outside the type gets here, and it gives today alone.
    default:
      return [today, today, ''];
  }
}

/**
 * A span that starts after today becomes today, so the result is never empty or reversed.
 */
function clampSpan(start: DayKey, end: DayKey, today: DayKey): [start: DayKey, end: DayKey] {
  if (start >= today) return [today, today];
  return [start, end < today ? end : today];
}

/** Returns the days of a chosen period, without those after today. The label names the whole period. */
export function resolvePeriod(kind: PeriodKind, choices: PeriodChoices = {}): Period {
  const today = choices.today ?? getTodayKey();
  const [start, end, label] = spanOf(kind, today, choices);
  const [startKey, endKey] = clampSpan(start, end, today);
  return { kind, startKey, endKey, label, days: daysBetween(startKey, endKey) + 1 };
}

/** Returns the period of the same length that ends the day before this one begins. */
export function previousPeriod({ kind, startKey, days }: Period): Period {
  // For May 6 to 8, the end is May 5 and the start is two days earlier, May 3. The kind is kept,
  // though such a span needn't be a calendar week or month.
  const endKey = shiftDay(startKey, -1);
  return { kind, startKey: shiftDay(endKey, 1 - days), endKey, label: t('stats.period.previous'), days };
}

export const sessionsIn = (rows: Rows, { startKey, endKey }: Period) =>
  rows.filter((row) => row.date >= startKey && row.date <= endKey);

export const dayKeysIn = ({ startKey, endKey }: Period) => dayKeysBetween(startKey, endKey);

/**
 * The groups come in the order in which their keys first appear, and hold the same row objects as
 * `rows`.
 */
export function groupBy(rows: Rows, field: 'date' | 'subject'): Map<string, SessionRow[]> {
  const groups = new Map<string, SessionRow[]>();
  for (const row of rows) {
    const group = groups.get(row[field]);
    if (group) group.push(row);
    else groups.set(row[field], [row]);
  }
  return groups;
}

export function secondsBy(rows: Rows, field: 'date' | 'subject'): Map<string, number> {
  const sums = new Map<string, number>();
  for (const row of rows) sums.set(row[field], (sums.get(row[field]) ?? 0) + row.duration);
  return sums;
}

/**
 * Gives one entry for each day of the period, 0 where nothing was studied. Rows outside the period
 * are summed but not listed, so they needn't be filtered out first.
 */
export function secondsByDay(rows: Rows, period: Period): { key: DayKey; seconds: number }[] {
  const sums = secondsBy(rows, 'date');
  return dayKeysIn(period).map((key) => ({ key, seconds: sums.get(key) ?? 0 }));
}

export function medianSeconds(rows: Rows): number {
  const sorted = rows.map((row) => row.duration).sort((a, b) => a - b);
  // The two middle places are the same for an odd count: both 1 for three rows, but 1 and 2 for
  // four. Without rows, neither exists and the median is 0.
  const low = sorted[Math.floor((sorted.length - 1) / 2)] ?? 0;
  const high = sorted[Math.floor(sorted.length / 2)] ?? 0;
  return (low + high) / 2;
}

export function computePeriodSummary(rows: Rows): PeriodSummary {
  const totalSeconds = sumSeconds(rows);
  // Takes each day once. The rows may come in any order, so the days are sorted.
  const activeDayKeys = [...new Set(rows.map((row) => row.date))].sort();
  return {
    totalSeconds,
    sessionCount: rows.length,
    activeDays: activeDayKeys.length,
    avgPerActiveDay: activeDayKeys.length > 0 ? totalSeconds / activeDayKeys.length : 0,
    medianSessionSeconds: medianSeconds(rows),
    longestSessionSeconds: rows.reduce((longest, row) => Math.max(longest, row.duration), 0),
    activeDayKeys,
  };
}

/** The change in per cent, or null if there was nothing before. */
export const pctDelta = (current: number, base: number) =>
  base > 0 ? ((current - base) / base) * 100 : null;

/**
 * The result is a factor, not a difference: 3 after 2 gives 1.5.
 */
export const ratioDelta = (current: number, base: number) => (base > 0 ? current / base : null);
