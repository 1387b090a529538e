/*
 * Turns a list of study sessions into the figures of a week, month or year recap. Each recap works
 * out its first and last day, passes them to `study`, and builds its own figures from the rows,
 * the seconds per day and the ranked subjects that come back. Sums stay in seconds until they are
 * turned into hours for the result. The streak and first-day helpers at the end skip `study` and
 * look at the whole history. Nothing is stored between calls, and the sessions passed in are not
 * changed.
 */
import { NONE } from '@/charts/kit/labels';
import { weekdayIndex } from '@/core/locale';
import { HOUR_MS, SECOND_MS } from '@/core/time';
import { dayKeysBetween, daysBetween, parseYmd, shiftDay, todayDate, ymd } from '@/utils/dayKeys';
import { formatDateParts, getMonthNames, roundTo } from '@/utils/format';
import { type Goal, goalFor } from '@/utils/goal';
import { secondsBy, sumSeconds } from '@/utils/periods';
import { type DayKey, isUsableSession, type SessionRow } from '@/utils/rows';
import { currentStreak, longestStreak } from '@/utils/streak';
import { personalityOf, type StudyPersonality } from './personality';

// Ties between subjects and between days go to the one that comes first in the sessions.

type Sessions = readonly SessionRow[];

const TOP_SUBJECTS = 5;

interface Totals {
  /**
   * Includes sessions without a subject name, so it can exceed the sum over the subjects.
   */
  totalHours: number;
  activeDays: number;
  hasData: boolean;
}

export interface WrappedWeek extends Totals {
  /** The days are in the order of the user's week. */
  perDayHours: number[];
  /**
   * `NONE` if no session of the week has a subject name.
   */
  topSubject: string;
  goalMetDays: number;
}

export interface WrappedMonth extends Totals {
  monthLabel: string;
  year: number;
  /** 0 is January. */
  month: number;
  sessionCount: number;
  topSubject: { name: string; hours: number } | null;
  /**
   * Counts all named subjects, not just those listed in `topSubjects`.
   */
  subjectCount: number;
  /**
   * At most `TOP_SUBJECTS` entries, highest first. `pct` is a share of all named subjects, so the
   * listed ones may add up to less than 100.
   */
  topSubjects: { name: string; hours: number; pct: number }[];
  bestDay: { label: string; hours: number } | null;
  /**
   * Only days inside the month are passed on, so a streak that began earlier is cut off at the
   * 1st.
   */
  longestStreak: number;
  /** Sunday first, whatever the user's week start. */
  weekdayHours: number[];
  /** The hours of each day of the month. */
  dayHeat: number[];
  personality: StudyPersonality;
}

export interface WrappedYear extends Totals {
  year: number;
  label: string;
  longestStreak: number;
  topSubject: string;
  monthHours: number[];
  bestMonth: { name: string; shortName: string; hours: number } | null;
  monthsActive: number;
  goalMetDays: number;
  /** The percentage of the year's days so far on which the user studied. */
  consistencyPct: number;
}

/**
 * For example, 5400 seconds are 1.5 hours.
 */
const toHours = (seconds: number) => (seconds * SECOND_MS) / HOUR_MS;

/**
 * Spreading the map makes a new array, so sorting leaves the map as it was. The sort is stable:
 * equal sums keep the map's order.
 */
const mostFirst = (sums: ReadonlyMap<string, number>) => [...sums].sort(([, a], [, b]) => b - a);

/** Returns what all recaps need about the days from `first` to `last`. */
function study(sessions: Sessions, first: DayKey, last: DayKey) {
  // Day keys are compared as text, which gives date order because year, month and day have fixed
  // widths. Both ends are included.
  const rows = sessions.filter((row) => row.date >= first && row.date <= last && isUsableSession(row));
  const days = secondsBy(rows, 'date');
  // Sessions with an empty subject are dropped from the ranking here, but still count in `rows`,
  // `days` and the totals.
  const subjects = mostFirst(secondsBy(rows, 'subject')).filter(([name]) => name);
  const totals: Totals = {
    totalHours: toHours(sumSeconds(rows)),
    activeDays: days.size,
    hasData: rows.length > 0,
  };
  return { rows, days, subjects, totals };
}

/** Adds up the days' hours in `slots` groups. `slotOf` returns a day's group. */
function hoursBy(days: ReadonlyMap<DayKey, number>, slots: number, slotOf: (date: Date) => number) {
  const sums = Array<number>(slots).fill(0);
  // `slotOf` must return a whole number from 0 to `slots - 1`. Any other index holds no number
  // yet, and the sum would become NaN.
  for (const [key, seconds] of days) sums[slotOf(parseYmd(key))]! += seconds;
  return sums.map(toHours);
}

/**
 * Only days with sessions are in the map, so a day without study is not counted, whatever its
 * goal.
 */
const goalMetDays = (days: ReadonlyMap<DayKey, number>, goal: Goal) =>
  [...days].filter(([key, seconds]) => toHours(seconds) >= goalFor(goal, key)).length;

export function computeWrappedWeek(sessions: Sessions, weekStart: Date, goal: Goal): WrappedWeek {
  const first = ymd(weekStart);
  // Six days after the first is the seventh day, as `study` includes both ends. Each weekday
  // therefore occurs once, and each slot holds a single day.
  const { days, subjects, totals } = study(sessions, first, shiftDay(first, 6));
  return {
    ...totals,
    perDayHours: hoursBy(days, 7, weekdayIndex),
    topSubject: subjects[0]?.[0] ?? NONE,
    goalMetDays: goalMetDays(days, goal),
  };
}

/** Returns the recap of a month. 0 is January. */
export function computeWrapped(sessions: Sessions, year: number, month: number): WrappedMonth {
  const start = new Date(year, month, 1);
  const first = ymd(start);
  // Day 0 of the next month is the last day of this one: for month 1 of 2024 it is 29 February.
  // December works too, as month 12 rolls over into the next year.
  const last = ymd(new Date(year, month + 1, 0));
  const { rows, days, subjects, totals } = study(sessions, first, last);
  // The base for the percentages leaves out unnamed study. With 3 hours of one subject, 1 of
  // another and 2 unnamed, the shares are 75 and 25. Without named subjects the list is empty, and
  // nothing is divided.
  const named = subjects.reduce((sum, [, seconds]) => sum + seconds, 0);
  const topSubjects = subjects
    .slice(0, TOP_SUBJECTS)
    .map(([name, seconds]) => ({ name, hours: toHours(seconds), pct: roundTo((seconds / named) * 100) }));
  // Undefined if no day has sessions, which makes `bestDay` null.
  const [best] = mostFirst(days);
  return {
    ...totals,
    monthLabel: formatDateParts(start, { month: 'long', year: 'numeric' }),
    year,
    month,
    sessionCount: rows.length,
    topSubject: topSubjects[0] ?? null,
    subjectCount: subjects.length,
    topSubjects,
    bestDay: best
      ? {
          label: formatDateParts(parseYmd(best[0]), { weekday: 'long', month: 'short', day: 'numeric' }),
          hours: toHours(best[1]),
        }
      : null,
    longestStreak: longestStreak([...days.keys()], []),
    weekdayHours: hoursBy(days, 7, (date) => date.getDay()),
    dayHeat: dayKeysBetween(first, last).map((key) => toHours(days.get(key) ?? 0)),
    personality: personalityOf(rows),
  };
}

export function computeWrappedYear(sessions: Sessions, year: number, goal: Goal): WrappedYear {
  const first = `${year}-01-01`;
  const last = `${year}-12-31`;
  const { days, subjects, totals } = study(sessions, first, last);
  const today = todayDate();
  // The difference leaves out one end, hence the 1: on 10 January it is 9 + 1 = 10 days. A year
  // other than the current one counts in full.
  const daysSoFar = daysBetween(first, today.getFullYear() === year ? ymd(today) : last) + 1;
  const monthHours = hoursBy(days, 12, (date) => date.getMonth());
  const hours = Math.max(...monthHours);
  // If months tie, the earliest in the calendar wins. Without any study this is 0, which would
  // name January, so `bestMonth` checks `hasData` first.
  const best = monthHours.indexOf(hours);
  return {
    ...totals,
    year,
    label: String(year),
    longestStreak: longestStreak([...days.keys()], []),
    topSubject: subjects[0]?.[0] ?? NONE,
    monthHours,
    bestMonth: totals.hasData
      ? { name: getMonthNames('long')[best]!, shortName: getMonthNames('short')[best]!, hours }
      : null,
    monthsActive: monthHours.filter((studied) => studied > 0).length,
    goalMetDays: goalMetDays(days, goal),
    consistencyPct: roundTo((days.size / daysSoFar) * 100),
  };
}

/**
 * Each day appears once, in the order of the sessions, which need not be by date.
 */
const studiedDays = (sessions: Sessions) => [
  ...new Set(sessions.filter(isUsableSession).map((row) => row.date)),
];

/** Returns the streak as of this day. Of the repaired days, only those in `repairs` count. */
export const streakAsOf = (sessions: Sessions, day: Date, repairs: readonly DayKey[] = []) =>
  currentStreak(studiedDays(sessions), repairs, day);

/**
 * Sorting day keys as text puts the earliest first. It sorts in place, but `studiedDays` has just
 * made the array, so no caller's data is reordered.
 */
export const firstSessionDate = (sessions: Sessions): DayKey | null =>
  studiedDays(sessions).sort()[0] ?? null;
