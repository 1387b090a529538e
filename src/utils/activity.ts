/*
 * Turns study sessions into the figures for an activity calendar, a punch card, momentum, session
 * lengths and a comparison of subjects. The exported compute functions work separately: each
 * groups or sums the rows it is given and returns plain data. Nothing is remembered between calls,
 * but several results depend on the current day, or on the locale's first weekday and its names.
 * Day keys have the form YYYY-MM-DD, so comparing them as strings puts them in order of date.
 */
import { t } from '@/core/i18n';
import { weekdayIndex } from '@/core/locale';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { clockIn, dayKeysBetween, daysBetween, getTodayKey, parseYmd, ymd } from './dayKeys';
import { getMonthNames } from './format';
import {
  dayKeysIn,
  groupBy,
  medianSeconds,
  monthDayLabel,
  type Period,
  secondsBy,
  secondsByDay,
  sumSeconds,
} from './periods';
import type { DayKey, SessionRow } from './rows';

const CALENDAR_MIN_MONTHS = 6;
const CALENDAR_MAX_MONTHS = 12;
/**
 * A session of exactly this length counts as deep work.
 */
export const DEEP_WORK_MINUTES = 45;
/**
 * A subject last studied exactly this many days ago is already listed.
 */
export const NEGLECT_DAYS = 14;

/** Buckets of session lengths in minutes. `max` itself belongs to the next bucket. */
export const DEPTH_BUCKETS: readonly { min: number; max: number }[] = [
  { min: 0, max: 15 },
  { min: 15, max: 30 },
  { min: 30, max: 45 },
  { min: 45, max: 60 },
  { min: 60, max: 90 },
  { min: 90, max: Number.POSITIVE_INFINITY },
];

export interface CalendarRange {
  /** Always the first of a month. */
  startKey: DayKey;
  endKey: DayKey;
  label: string;
  /** Whether the start was moved back to show enough months. */
  padded: boolean;
  /** Whether the start was moved forward, to show no more than `maxMonths`. */
  clamped: boolean;
}

export interface ActivityDay {
  key: DayKey;
  seconds: number;
  sessions: number;
  subjects: number;
  /** Most seconds first. */
  bySubject: { name: string; seconds: number }[];
}

export interface ActivityCalendar {
  days: ActivityDay[];
  /** Columns of seven cells; null before the first and after the last day. */
  weeks: (ActivityDay | null)[][];
  /** For each week, the name of the month to show at it, or null. */
  monthLabels: (string | null)[];
  /**
   * An index into `weeks`, or null if today is outside the calendar.
   */
  todayColumn: number | null;
  /**
   * The highest value that a single day reaches, separately for each metric; 0 if there are no
   * days.
   */
  max: { sessions: number; time: number; subjects: number };
  /**
   * `subjects` counts each subject once for the whole range, so it can be less than the sum over
   * the days.
   */
  totals: { sessions: number; time: number; subjects: number };
  /**
   * Days with at least one session, whatever its length.
   */
  activeDays: number;
}

export type ActivityMetric = 'sessions' | 'time' | 'subjects';

/**
 * `row` counts weekdays from the locale's first, and `hour` is the clock hour from 0 to 23.
 * `minutes` can be a fraction.
 */
interface PunchCell {
  row: number;
  hour: number;
  minutes: number;
}

export interface PunchCardData {
  /** The minutes studied in each of the 24 hours, for seven weekdays from the week's first. */
  minutes: number[][];
  peak: number;
  totalMinutes: number;
  /** Up to three cells, fullest first. */
  top: PunchCell[];
}

export interface Momentum {
  /** The running total in seconds at each day of the period. */
  current: number[];
  /**
   * Follows the days of the earlier period, so entry 0 is that period's first day.
   */
  previous: number[];
  currentTotal: number;
  previousTotal: number;
  /**
   * The larger of the two totals. Running totals don't fall, so neither line rises above it.
   */
  max: number;
  /** The labels of the first, middle and last day. */
  axis: [string, string, string];
  labels: string[];
}

export interface SessionDepth {
  buckets: { label: string; count: number; seconds: number; sharePct: number }[];
  medianSeconds: number;
  /**
   * A share of the time, not of the number of sessions.
   */
  deepWorkPct: number;
  timerSeconds: number;
  manualSeconds: number;
  /** The percentage of time that the timer measured. Null if there is no time at all. */
  timerPct: number | null;
  totalSeconds: number;
  sessionCount: number;
}

export interface SubjectDeepDiveRow {
  name: string;
  seconds: number;
  sharePct: number;
  sessionCount: number;
  avgSeconds: number;
  prevSeconds: number;
  /**
   * Null if no last day is known, which differs from 0 for today.
   */
  daysSinceLastStudied: number | null;
}

export interface SubjectDeepDive {
  rows: SubjectDeepDiveRow[];
  neglected: { name: string; days: number }[];
}

type Rows = readonly SessionRow[];

/**
 * A total of zero gives 0 instead of NaN, so empty periods need no special case.
 */
const percent = (part: number, total: number) => (total > 0 ? (part / total) * 100 : 0);

/**
 * Chooses the text by the limits: a bucket from 0 reads like '<15m', one without an upper limit
 * like '90m+', and the others like '15-30m'.
 */
const depthBucketLabel = ({ min, max }: { min: number; max: number }) => {
  if (min === 0) return t('stats.depth.under', { max });
  return Number.isFinite(max) ? t('stats.depth.between', { min, max }) : t('stats.depth.over', { min });
};

/** Returns the months that an activity calendar shows: at least six, but never more than `maxMonths`. */
export function resolveCalendarRange(
  firstKey: DayKey | null | undefined,
  todayKey = getTodayKey(),
  maxMonths = CALENDAR_MAX_MONTHS,
): CalendarRange {
  const today = parseYmd(todayKey);
  // Date carries negative months into earlier years: five months back from March 2024 is month -3,
  // which becomes October 2023. Using day 1 avoids the overflow that a 31st would cause in a
  // shorter month.
  const monthStart = (monthsBack: number) =>
    ymd(new Date(today.getFullYear(), today.getMonth() - monthsBack, 1));

  // The current month counts as one of the six, hence one less.
  const paddedStart = monthStart(CALENDAR_MIN_MONTHS - 1);
  const firstMonth = firstKey ? `${firstKey.slice(0, 7)}-01` : null;
  // A first month equal to the padded start needs no padding.
  const padded = !firstMonth || firstMonth > paddedStart;
  const wanted = padded ? paddedStart : firstMonth;
  // An infinite cap can't go through `monthStart`, where it would make an invalid date. Using
  // `wanted` instead means that nothing is clamped.
  const capStart = Number.isFinite(maxMonths) ? monthStart(maxMonths - 1) : wanted;
  // If studying began in May 2021 and today is in March 2024, a cap of 12 moves the start to April
  // 2023. A cap below six can also shorten a padded range, so both flags can be true.
  const clamped = wanted < capStart;
  const startKey = clamped ? capStart : wanted;
  return { startKey, endKey: ymd(today), label: monthRangeLabel(parseYmd(startKey), today), padded, clamped };
}

function monthRangeLabel(first: Date, last: Date): string {
  const names = getMonthNames('short');
  const start = names[first.getMonth()] ?? '';
  const end = names[last.getMonth()] ?? '';
  const [startYear, endYear] = [first.getFullYear(), last.getFullYear()];
  return startYear === endYear
    ? t('stats.calendarRange.sameYear', { start, end, year: endYear })
    : t('stats.calendarRange.acrossYears', { start, startYear, end, endYear });
}

function activityDay(key: DayKey, rows: Rows): ActivityDay {
  const bySubject = [...secondsBy(rows, 'subject')]
    .map(([name, seconds]) => ({ name, seconds }))
    .sort((a, b) => b.seconds - a.seconds);
  return { key, seconds: sumSeconds(rows), sessions: rows.length, subjects: bySubject.length, bySubject };
}

/**
 * Names each month at the first week that begins in it. The last month gets its name even if no week does.
 */
function monthLabelsOf(weeks: ActivityCalendar['weeks'], lastKey: DayKey | undefined): (string | null)[] {
  const names = getMonthNames('short');
  const nameOf = (month: string) => names[Number(month.slice(5)) - 1] ?? null;
  let labelled: string | undefined;
  const labels = weeks.map((week) => {
    // The first week may open with empty cells, so its first real day decides the month.
    const month = week.find((day) => day !== null)?.key.slice(0, 7);
    if (!month || month === labelled) return null;
    labelled = month;
    return nameOf(month);
  });
  const lastMonth = lastKey?.slice(0, 7);
  // From 10 January to 2 February 2024, the last week begins on 29 January, so the loop never
  // meets February. The first week that contains a February day then gets its name.
  if (lastMonth && lastMonth !== labelled) {
    labels[weeks.findIndex((week) => week.some((day) => day?.key.startsWith(lastMonth)))] = nameOf(lastMonth);
  }
  return labels;
}

export function computeActivityCalendar(rows: Rows, firstKey: DayKey, lastKey: DayKey): ActivityCalendar {
  // Both ends are included. All totals below use these rows, so sessions outside the range can't
  // affect them.
  const kept = rows.filter((row) => row.date >= firstKey && row.date <= lastKey);
  const byDate = groupBy(kept, 'date');
  // Days without sessions get an entry too, so a position in `days` converts directly to a cell of
  // the grid.
  const days = dayKeysBetween(firstKey, lastKey).map((key) => activityDay(key, byDate.get(key) ?? []));

  // The empty cells before the first day: 2 for a Wednesday when weeks start on Monday. Without
  // any days it must be 0, or the grid would get a column of blanks.
  const lead = days.length > 0 ? weekdayIndex(parseYmd(firstKey)) : 0;
  // Cell n holds day n - lead. Before the first day that index is negative and after the last it
  // is too high; both read undefined and become null.
  const weeks = Array.from({ length: Math.ceil((lead + days.length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => days[week * 7 + weekday - lead] ?? null),
  );
  const todayKey = getTodayKey();
  // Day 9 with a lead of 2 is cell 11, and so in column 1. A result of -1 means that today isn't
  // shown.
  const todayAt = days.findIndex((day) => day.key === todayKey);
  const most = (metric: ActivityMetric) =>
    days.reduce((max, day) => Math.max(max, activityValue(day, metric)), 0);
  return {
    days,
    weeks,
    monthLabels: monthLabelsOf(weeks, days.at(-1)?.key),
    todayColumn: todayAt < 0 ? null : Math.floor((todayAt + lead) / 7),
    max: { sessions: most('sessions'), time: most('time'), subjects: most('subjects') },
    totals: {
      sessions: kept.length,
      time: sumSeconds(kept),
      subjects: new Set(kept.map((row) => row.subject)).size,
    },
    activeDays: byDate.size,
  };
}

export function activityValue(day: ActivityDay, metric: ActivityMetric): number {
  if (metric === 'sessions') return day.sessions;
  return metric === 'time' ? day.seconds : day.subjects;
}

/**
 * Adds to `hours` in place, so several sessions can build up the same weekday.
 */
function addClockMinutes(hours: number[], session: SessionRow): void {
  // A session without a shown start becomes 0, which the loop's condition rejects, so it adds no
  // minutes at all.
  const start = session.shown_start ?? 0;
  const end = start + session.duration * SECOND_MS;
  for (let cursor = start; start > 0 && cursor < end; ) {
    // The returned date carries the session's local clock time in its UTC fields, so it must be
    // read with the UTC getters.
    const clock = clockIn(session, cursor);
    const hour = clock.getUTCHours();
    // Goes on to the next full hour of the clock, or to the end if that is sooner: from 9:40, the
    // first step is 20 minutes. The remainder comes from the clock, not from the cursor, because
    // some zones are offset by half hours.
    const next = Math.min(cursor + HOUR_MS - (clock.getTime() % HOUR_MS), end);
    // The cursor moves in elapsed time. An hour that the clock repeats in autumn therefore
    // collects up to 120 minutes from one session, and one skipped in spring gets none.
    hours[hour] = (hours[hour] ?? 0) + (next - cursor) / MINUTE_MS;
    cursor = next;
  }
}

/** Spreads each session over the clock hours it ran in, on the weekday it is filed under. */
export function computePunchCard(rows: Rows): PunchCardData {
  // The callback makes a separate array for each weekday; one shared array would mix them all.
  const minutes = Array.from({ length: 7 }, () => Array<number>(24).fill(0));
  for (const [date, sessions] of groupBy(rows, 'date')) {
    // The filing date alone picks the row. Minutes after midnight thus stay on the day the session
    // is filed under: an hour from 23:30 on Wednesday fills hours 23 and 0 of Wednesday.
    const hours = minutes[weekdayIndex(parseYmd(date))] ?? [];
    for (const session of sessions) addClockMinutes(hours, session);
  }
  const cells = minutes.flatMap((hours, row) => hours.map((value, hour) => ({ row, hour, minutes: value })));
  // Hours without study are left out, so there may be fewer than three top cells, or none. Sorting
  // is stable, so equal cells stay in order of weekday, then hour.
  const top = cells.filter((cell) => cell.minutes > 0).sort((a, b) => b.minutes - a.minutes);
  return {
    minutes,
    peak: top[0]?.minutes ?? 0,
    totalMinutes: cells.reduce((sum, cell) => sum + cell.minutes, 0),
    top: top.slice(0, 3),
  };
}

function runningTotal(rows: Rows, period: Period): number[] {
  let total = 0;
  // Days without study repeat the total so far: 600 seconds on the first day and 1200 on the third
  // give 600, 600, 1800.
  return secondsByDay(rows, period).map(({ seconds }) => {
    total += seconds;
    return total;
  });
}

/** Formats each month and day only once, even if the period spans several years. */
function dayLabels(days: readonly DayKey[]): string[] {
  const known = new Map<string, string>();
  return days.map((key) => {
    // The key without its year is enough to find a label again, since labels show only month and
    // day.
    const label = known.get(key.slice(5)) ?? monthDayLabel(key);
    known.set(key.slice(5), label);
    return label;
  });
}

/** Compares the running total of a period with that of the period before. */
export function computeMomentum(
  rows: Rows,
  period: Period,
  previousRows: Rows,
  previousPeriod: Period,
): Momentum {
  const current = runningTotal(rows, period);
  const previous = runningTotal(previousRows, previousPeriod);
  const currentTotal = current.at(-1) ?? 0;
  const previousTotal = previous.at(-1) ?? 0;
  const days = dayKeysIn(period);
  // Seven days give index 3, the fourth day. An even number gives the first day of the second
  // half.
  const middle = days[Math.floor(days.length / 2)] ?? period.startKey;
  return {
    current,
    previous,
    currentTotal,
    previousTotal,
    max: Math.max(currentTotal, previousTotal),
    axis: [monthDayLabel(period.startKey), monthDayLabel(middle), monthDayLabel(period.endKey)],
    labels: dayLabels(days),
  };
}

export function computeSessionDepth(rows: Rows): SessionDepth {
  const totalSeconds = sumSeconds(rows);
  // Every source other than 'manual' counts as the timer, so timer and manual time always add up
  // to the total.
  const timerSeconds = sumSeconds(rows.filter((row) => row.source !== 'manual'));
  const deepSeconds = sumSeconds(rows.filter((row) => row.duration >= DEEP_WORK_MINUTES * 60));
  return {
    buckets: DEPTH_BUCKETS.map((bucket) => {
      // Limits are in minutes and durations in seconds. The lower limit is included and the upper
      // isn't, so a session of 900 seconds falls only into the bucket from 15 to 30.
      const inside = rows.filter((row) => row.duration >= bucket.min * 60 && row.duration < bucket.max * 60);
      const seconds = sumSeconds(inside);
      const sharePct = percent(seconds, totalSeconds);
      return { label: depthBucketLabel(bucket), count: inside.length, seconds, sharePct };
    }),
    medianSeconds: medianSeconds(rows),
    deepWorkPct: percent(deepSeconds, totalSeconds),
    timerSeconds,
    manualSeconds: totalSeconds - timerSeconds,
    timerPct: totalSeconds > 0 ? percent(timerSeconds, totalSeconds) : null,
    totalSeconds,
    sessionCount: rows.length,
  };
}

export function lastStudiedBySubject(rows: Rows): Map<string, DayKey> {
  const last = new Map<string, DayKey>();
  for (const { subject, date } of rows) {
    // The empty string sorts before any day key, so a subject's first row is always taken. Later
    // rows replace it only if they are newer, so the order of the rows doesn't matter.
    if (date > (last.get(subject) ?? '')) last.set(subject, date);
  }
  return last;
}

/**
 * Compares the period's subjects with the period before, and finds listed ones not studied for
 * `NEGLECT_DAYS`.
 */
export function computeSubjectDeepDive(
  rows: Rows,
  previousRows: Rows,
  lastStudied: ReadonlyMap<string, DayKey>,
  subjects: readonly string[],
): SubjectDeepDive {
  // Read once, so that all subjects are measured from the same day.
  const today = getTodayKey();
  const daysSince = (name: string) => {
    const key = lastStudied.get(name);
    return key === undefined ? null : daysBetween(key, today);
  };
  const total = sumSeconds(rows);
  // Used only to look up subjects of the current period. One studied only in the period before
  // gets no row.
  const before = secondsBy(previousRows, 'subject');
  // Rows are sorted by time and neglected subjects by the longest gap. A listed subject without a
  // last day counts as 0 days there, which keeps it out: never studied isn't the same as
  // neglected.
  return {
    rows: [...groupBy(rows, 'subject')]
      .map(([name, sessions]) => {
        const seconds = sumSeconds(sessions);
        return {
          name,
          seconds,
          sharePct: percent(seconds, total),
          sessionCount: sessions.length,
          avgSeconds: seconds / sessions.length,
          prevSeconds: before.get(name) ?? 0,
          daysSinceLastStudied: daysSince(name),
        };
      })
      .sort((a, b) => b.seconds - a.seconds),
    neglected: subjects
      .map((name) => ({ name, days: daysSince(name) ?? 0 }))
      .filter(({ days }) => days >= NEGLECT_DAYS)
      .sort((a, b) => b.days - a.days),
  };
}
