import { weekdayIndex } from '@/core/locale';
import { HOUR_MS, SECOND_MS } from '@/core/time';
import { clockIn, dayNumber, parseYmd } from '@/utils/dayKeys';
import { type Goal, goalFor } from '@/utils/goal';
import { secondsBy, sumSeconds } from '@/utils/periods';
import { type DayKey, isUsableSession, type SessionRow } from '@/utils/rows';

/** The totals and records that decide which achievements are earned. */
export interface AchievementStats {
  /** Counts every stored session. All others but `streak` count only usable ones (`isUsableSession`). */
  totalSessions: number;
  totalDurationMs: number;
  /** The longest ever, so that a broken streak keeps what it earned. */
  streak: number;
  uniqueSubjects: number;
  /** A session reached into 12:00–14:00 of the day on which it began. */
  middayFocus: boolean;
  maxSessionMs: number;
  goalMetCount: number;
  maxDayMs: number;
  /** The study time of the best weekend. */
  weekendTotalMs: number;
  maxSubjectMs: number;
  /** Whether there was study on both days of one weekend. */
  weekendStudy: boolean;
  distinctDays: number;
  maxSessionsInDay: number;
  earlyBirdCount: number;
  nightOwlCount: number;
  /** The weeks in which every studied day met its goal. */
  perfectWeeks: number;
  monthsActive: number;
}

const SUNDAY = 0;
const SATURDAY = 6;

const largest = (values: Iterable<number>) => [...values].reduce((most, value) => Math.max(most, value), 0);

/** Returns the figures that depend on the local time at which a session began, not on its study day. */
function clockFigures(sessions: readonly SessionRow[]) {
  const figures = { earlyBirdCount: 0, nightOwlCount: 0, middayFocus: false };
  for (const session of sessions) {
    const start = clockIn(session);
    const hour = start.getUTCHours();
    if (hour < 8) figures.earlyBirdCount++;
    if (hour >= 21) figures.nightOwlCount++;
    if (!figures.middayFocus && hour < 14) {
      const end = start.getTime() + session.duration * SECOND_MS;
      figures.middayFocus = end > start.setUTCHours(12, 0, 0, 0);
    }
  }
  return figures;
}

function calendarFigures(secondsByDay: ReadonlyMap<DayKey, number>, goal: Goal) {
  let goalMetCount = 0;
  // The keys of these maps are the day numbers on which a week or weekend begins.
  const isPerfect = new Map<number, boolean>();
  const weekends = new Map<number, number>();
  let weekendStudy = false;
  const months = new Set<string>();
  for (const [key, seconds] of secondsByDay) {
    const date = parseYmd(key);
    const day = dayNumber(key);
    const hours = goalFor(goal, key);
    const isMet = hours > 0 && seconds * SECOND_MS >= hours * HOUR_MS;
    if (isMet) goalMetCount++;
    const week = day - weekdayIndex(date);
    isPerfect.set(week, isMet && (isPerfect.get(week) ?? true));
    if (date.getDay() === SATURDAY || date.getDay() === SUNDAY) {
      const saturday = date.getDay() === SUNDAY ? day - 1 : day;
      weekendStudy ||= weekends.has(saturday);
      weekends.set(saturday, (weekends.get(saturday) ?? 0) + seconds);
    }
    months.add(key.slice(0, 7));
  }
  return {
    goalMetCount,
    perfectWeeks: [...isPerfect.values()].filter(Boolean).length,
    weekendStudy,
    weekendTotalMs: largest(weekends.values()) * SECOND_MS,
    monthsActive: months.size,
  };
}

export function computeAchievementStats(
  sessions: readonly SessionRow[],
  streak: number,
  goal: Goal,
): AchievementStats {
  const usable = sessions.filter(isUsableSession);
  const days = secondsBy(usable, 'date');
  const subjects = secondsBy(
    usable.filter((row) => row.subject),
    'subject',
  );
  const sessionsOfDay = new Map<DayKey, number>();
  for (const { date } of usable) sessionsOfDay.set(date, (sessionsOfDay.get(date) ?? 0) + 1);
  return {
    totalSessions: sessions.length,
    totalDurationMs: sumSeconds(usable) * SECOND_MS,
    streak,
    uniqueSubjects: subjects.size,
    maxSessionMs: largest(usable.map((row) => row.duration)) * SECOND_MS,
    maxDayMs: largest(days.values()) * SECOND_MS,
    maxSubjectMs: largest(subjects.values()) * SECOND_MS,
    distinctDays: days.size,
    maxSessionsInDay: largest(sessionsOfDay.values()),
    ...clockFigures(usable),
    ...calendarFigures(days, goal),
  };
}
