import { t } from '@/core/i18n';
import { weekStartsOn } from '@/core/locale';
import { clamp, sum } from '@/core/numbers';
import { parseYmd } from './dayKeys';
import { getWeekdayNames } from './format';
import type { DayKey } from './rows';

/** Seven characters, Sunday first: 1 for a study day, 0 for a rest day. */
export type StudyDaysMask = string;

/** The two settings that make up the daily goal. */
export interface GoalSchedule {
  goal_hours: number;
  /** '' for one goal on every day, else the JSON of seven goals, Sunday first. */
  goal_by_day: string;
}

/** Daily goal hours: one number for every day, or a look-up by day. */
export type Goal = number | ((key: DayKey) => number);

type Stored = string | null | undefined;

export const STUDY_DAYS_DEFAULT: StudyDaysMask = '1111111';
export const GOAL_BY_DAY_NONE = '';
export const GOAL_MIN = 0.5;
export const GOAL_MAX = 18;
export const GOAL_STEP = 0.5;
/** The goal that onboarding suggests. The setting itself has another default. */
export const GOAL_DEFAULT = 1;

const weekday = (index: number) => ((index % 7) + 7) % 7;

export function normalizeStudyDays(mask: Stored): StudyDaysMask {
  const filled = (mask || STUDY_DAYS_DEFAULT).padEnd(7, '0').slice(0, 7);
  return /^[01]+$/.test(filled) ? filled : STUDY_DAYS_DEFAULT;
}

export const isStudyDayIndex = (mask: Stored, index: number) =>
  normalizeStudyDays(mask)[weekday(index)] === '1';
const isStudyDay = (mask: Stored, date: Date) => isStudyDayIndex(mask, date.getDay());
export const isRestDay = (mask: Stored, date: Date) => !isStudyDay(mask, date);

/** Switches a weekday between study day and rest day. The last study day can't be switched off. */
export function toggleStudyDay(mask: Stored, index: number): StudyDaysMask {
  const days = [...normalizeStudyDays(mask)];
  const at = weekday(index);
  const isOn = days[at] === '1';
  if (!isOn || studyDaysPerWeek(mask) > 1) days[at] = isOn ? '0' : '1';
  return days.join('');
}

export const studyDaysPerWeek = (mask: Stored) => normalizeStudyDays(mask).replaceAll('0', '').length;

export function studyDaysSummary(mask: Stored): string {
  switch (normalizeStudyDays(mask)) {
    case '1111111':
      return t('settings.studyDays.everyDay');
    case '0111110':
      return t('settings.studyDays.weekdays');
    case '1000001':
      return t('settings.studyDays.weekends');
    default:
      return t('settings.studyDays.perWeek', { count: studyDaysPerWeek(mask) });
  }
}

const snap = (hours: number) => {
  'worklet';
  return Math.round(hours / GOAL_STEP) * GOAL_STEP;
};

export const clampGoal = (hours: number) => clamp(snap(hours), GOAL_MIN, GOAL_MAX);

/** The seven goals of a stored schedule, Sunday first; null when there is one goal for every day. */
export function parseGoalByDay(schedule: Stored): number[] | null {
  let list: unknown;
  try {
    list = JSON.parse(schedule || 'null');
  } catch {
    return null;
  }
  if (!Array.isArray(list) || list.length !== 7) return null;
  const goals = list.map(Number);
  return goals.every((goal) => Number.isFinite(goal) && goal > 0) ? goals.map(clampGoal) : null;
}

export const serializeGoalByDay = (goals: readonly number[] | null) =>
  goals?.length === 7 ? JSON.stringify(goals.map(clampGoal)) : GOAL_BY_DAY_NONE;

export const hasCustomGoals = (schedule: Stored) => parseGoalByDay(schedule) !== null;

/** Returns the goal of a weekday, even if that is a rest day: callers have to skip those. */
const goalHoursForWeekday = (goalHours: number, schedule: Stored, index: number) =>
  parseGoalByDay(schedule)?.[weekday(index)] ?? goalHours;

const goalHoursForDate = (goalHours: number, schedule: Stored, date: Date) =>
  goalHoursForWeekday(goalHours, schedule, date.getDay());

export const goalHoursForDayKey = (goalHours: number, schedule: Stored, key: DayKey) =>
  goalHoursForDate(goalHours, schedule, parseYmd(key));

/** Like `goalHoursForDayKey`, but parses the schedule only once for many days. */
export function goalLookup(goalHours: number, schedule: Stored): (key: DayKey) => number {
  const goals = parseGoalByDay(schedule);
  return (key) => goals?.[parseYmd(key).getDay()] ?? goalHours;
}

export const goalFor = (goal: Goal, key: DayKey) => (typeof goal === 'number' ? goal : goal(key));

/** The goal of each weekday, 0 on rest days. */
function goalsOfWeek(goalHours: number, mask: Stored, schedule: Stored): number[] {
  const goals = parseGoalByDay(schedule);
  return [...normalizeStudyDays(mask)].map((day, index) => (day === '1' ? (goals?.[index] ?? goalHours) : 0));
}

export const weeklyGoalHours = (goalHours: number, mask: Stored, schedule?: Stored) =>
  sum(goalsOfWeek(goalHours, mask, schedule));

/** Adds up the goals of a month (0 = January), up to `lastDay` or to its end. */
export function monthlyGoalHours(
  goalHours: number,
  mask: Stored,
  year: number,
  month: number,
  lastDay?: number | null,
  schedule?: Stored,
): number {
  const goals = goalsOfWeek(goalHours, mask, schedule);
  const monthDays = new Date(year, month + 1, 0).getDate();
  const days = Math.min(lastDay ?? monthDays, monthDays);
  const first = new Date(year, month, 1).getDay();
  let hours = 0;
  for (let day = 0; day < days; day++) hours += goals[(first + day) % 7] ?? 0;
  return hours;
}

export const goalsForEditing = (goalHours: number, schedule: Stored): number[] =>
  parseGoalByDay(schedule) ?? Array<number>(7).fill(clampGoal(goalHours));

/**
 * Turns seven edited goals into the two settings. If all study days have the same goal, only that one is
 * stored.
 */
export function resolveGoalSchedule(goals: readonly number[], mask: StudyDaysMask): GoalSchedule {
  const clamped = goals.map(clampGoal);
  const onStudyDays = clamped.filter((_, index) => mask[index] === '1');
  const counted = onStudyDays.length > 0 ? onStudyDays : clamped;
  const mean = clampGoal(sum(counted) / counted.length);
  return counted.every((goal) => goal === counted[0])
    ? { goal_hours: mean, goal_by_day: GOAL_BY_DAY_NONE }
    : { goal_hours: mean, goal_by_day: serializeGoalByDay(clamped) };
}

/**
 * Formats the week's goals in one line. Neighbouring days with the same goal are joined, as in "Mon–Fri 2h".
 */
export function goalScheduleSummary(
  goalHours: number,
  schedule: Stored,
  mask: StudyDaysMask,
  weekStart = weekStartsOn(),
): string {
  const goals = goalsForEditing(goalHours, schedule);
  const names = getWeekdayNames('short', weekStart);
  const runs: { first?: string; last?: string; goal: number | undefined }[] = [];
  names.forEach((name, position) => {
    const index = weekday(weekStart + position);
    const goal = mask[index] === '1' ? goals[index] : undefined;
    const run = runs.at(-1);
    if (run && run.goal === goal) run.last = name;
    else runs.push({ first: name, goal });
  });
  return runs
    .map(({ first, last, goal }) => {
      const days = last ? `${first}–${last}` : first;
      return `${days} ${goal === undefined ? t('home.goalSchedule.rest') : formatGoal(goal)}`;
    })
    .join(' · ');
}

const goalMinutes = (hours: number) => Math.round(hours * 60);

/** The goal's number alone: minutes below an hour, else hours. */
export const goalNumeral = (hours: number) =>
  hours < 1 ? String(goalMinutes(hours)) : hours.toFixed(Number.isInteger(hours) ? 0 : 1);

export const formatGoal = (hours: number) =>
  hours < 1
    ? t('home.goalFormat.minutes', { m: goalNumeral(hours) })
    : t('home.goalFormat.hours', { h: goalNumeral(hours) });

/** The text below `goalNumeral`, such as "hours a day". */
export const goalUnitLabel = (hours: number) =>
  hours < 1
    ? t('home.goalFormat.minutesADay', { count: goalMinutes(hours) })
    : t('home.goalFormat.hoursADay', { count: hours });

// On the animation thread, default values of parameters can't see this module's constants. So the functions
// below fill in `min` and `max` themselves.

/** Where a goal stands on a slider of the given width. */
export function goalToX(hours: number, width: number, min?: number, max?: number): number {
  'worklet';
  const low = min ?? GOAL_MIN;
  const high = max ?? GOAL_MAX;
  return ((clamp(hours, low, high) - low) / (high - low)) * width;
}

export function goalFromX(x: number, width: number, min?: number, max?: number): number {
  'worklet';
  const low = min ?? GOAL_MIN;
  const high = max ?? GOAL_MAX;
  return snap((clamp(x, 0, width) / width) * (high - low) + low);
}
