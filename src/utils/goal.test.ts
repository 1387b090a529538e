/*
 * Checks how a week's study days and daily goals are read, added up, stored and worded. A mask
 * says which weekdays count, and an optional plan gives each weekday its own hours in place of the
 * general goal. Both are indexed from Sunday, whatever the first weekday in the preferences, which
 * affects the order of the summary.
 */
import { beforeEach, expect, test } from 'vitest';
import { t } from '@/core/i18n';
import { applyLocalePrefs } from '@/core/locale';
import {
  formatGoal,
  goalFor,
  goalFromX,
  goalLookup,
  goalScheduleSummary,
  goalToX,
  goalUnitLabel,
  isRestDay,
  monthlyGoalHours,
  normalizeStudyDays,
  parseGoalByDay,
  resolveGoalSchedule,
  studyDaysPerWeek,
  studyDaysSummary,
  toggleStudyDay,
  weeklyGoalHours,
} from './goal';

const EVERY_DAY = '1111111';
/**
 * Position 0 is Sunday, so the two zeros are Sunday and Saturday.
 */
const WEEKDAYS = '0111110';
/**
 * Hours from Sunday to Saturday: 1 on Sunday, 3 on Friday, half an hour on Saturday.
 */
const PLAN = '[1,2,2,2,2,3,0.5]';

beforeEach(() => applyLocalePrefs({ localeOverride: 'en-US', weekStart: 'monday' }));

// A short mask is filled up with rest days, but an empty, overlong or malformed one counts as a
// full week.
test.each([
  ['', EVERY_DAY],
  ['1', '1000000'],
  ['11111111', EVERY_DAY],
  ['11a1111', EVERY_DAY],
])('the mask %j counts as %s', (mask, normal) => expect(normalizeStudyDays(mask)).toBe(normal));

test('the last study day can’t be switched off', () => {
  expect(toggleStudyDay('0000001', 6)).toBe('0000001');
  // Weekday 7 wraps round to 0, so this switches Sunday on. In the next line, a missing mask
  // counts as a full week before Sunday is switched off.
  expect(toggleStudyDay('0000001', 7)).toBe('1000001');
  expect(toggleStudyDay(null, 0)).toBe('0111111');
});

test('study days are found by date, counted and summarised', () => {
  expect([isRestDay(WEEKDAYS, new Date(2024, 0, 7)), isRestDay(WEEKDAYS, new Date(2024, 0, 8))]).toEqual([
    true,
    false,
  ]);
  expect(studyDaysPerWeek(WEEKDAYS)).toBe(5);
  expect(studyDaysSummary(WEEKDAYS)).toBe(t('settings.studyDays.weekdays'));
  expect(studyDaysSummary('0111111')).toBe(t('settings.studyDays.perWeek', { count: 6 }));
});

// The month is zero-based, so 1 is February, which has 29 days in 2024: 29 × 2 = 58. A last day of
// 40 is cut to the month's end, and 0 covers no days.
test.each([
  [undefined, EVERY_DAY, '', 58],
  [40, EVERY_DAY, '', 58],
  [10, EVERY_DAY, '', 20],
  [0, EVERY_DAY, '', 0],
  // 1 to 9 February 2024 is Thursday to the second Friday.
  [9, WEEKDAYS, PLAN, 2 + 3 + 2 + 2 + 2 + 2 + 3],
])('February up to day %s, on %s with plan %j, has a goal of %s hours', (lastDay, mask, plan, hours) => {
  expect(monthlyGoalHours(2, mask, 2024, 1, lastDay, plan)).toBe(hours);
});

test('the goal of a week is the sum of the goals of its study days', () => {
  // The plan replaces the general 1.5 hours: 4 × 2 + 3 = 11. Its hours for Saturday and Sunday
  // don't count, as the mask makes them rest days.
  expect([weeklyGoalHours(1.5, WEEKDAYS), weeklyGoalHours(1.5, WEEKDAYS, PLAN)]).toEqual([7.5, 11]);
});

// Goals are rounded to half hours, with 0.75 going up to 1, and capped at 18. A zero, a wrong
// length or anything but an array rejects the whole plan.
test.each([
  ['[2,2,2,2,2,2,2]', [2, 2, 2, 2, 2, 2, 2]],
  ['["1.5",0.74,0.75,30,1,1,1]', [1.5, 0.5, 1, 18, 1, 1, 1]],
  ['[2,2,2,2,2,2]', null],
  ['[2,2,2,2,2,2,0]', null],
  ['{"length":7}', null],
  ['[', null],
  ['', null],
])('the plan %s is read as %o', (plan, goals) => expect(parseGoalByDay(plan)).toEqual(goals));

test('goals are looked up by day', () => {
  const goal = goalLookup(2, PLAN);
  // 5 January 2024 is a Friday. A plain number in place of a lookup is the goal for any date.
  expect([goalFor(goal, '2024-01-05'), goalFor(goal, '2024-01-06'), goalFor(4, '2024-01-06')]).toEqual([
    3, 0.5, 4,
  ]);
});

// A plan is stored only if the goals of the study days differ, so the first row ignores its
// weekend. The single figure agrees with their mean, rounded to half hours: 19 / 7 ≈ 2.71 gives
// 2.5, and 14 / 5 = 2.8 gives 3.
test.each([
  [[1, 2, 2, 2, 2, 2, 1], WEEKDAYS, 2, ''],
  [[2, 3, 3, 3, 3, 3, 2], EVERY_DAY, 2.5, '[2,3,3,3,3,3,2]'],
  [[1, 2, 3, 3, 3, 3, 1], WEEKDAYS, 3, '[1,2,3,3,3,3,1]'],
  [[1, 1, 1, 1, 1, 1, 1], '0000000', 1, ''],
])('the goals %o on %s are stored as %s and %j', (goals, mask, goal_hours, goal_by_day) => {
  expect(resolveGoalSchedule(goals, mask)).toEqual({ goal_hours, goal_by_day });
});

test('the week’s summary joins neighbouring days with the same goal, but not its last day with its first', () => {
  const rest = t('home.goalSchedule.rest');
  expect(goalScheduleSummary(2, '', WEEKDAYS)).toBe(`Mon–Fri 2h · Sat–Sun ${rest}`);
  // Starting on Sunday puts the two rest days at opposite ends of the list, so they stay separate.
  expect(goalScheduleSummary(2, '', WEEKDAYS, 0)).toBe(`Sun ${rest} · Mon–Fri 2h · Sat ${rest}`);
  expect(goalScheduleSummary(2, PLAN, EVERY_DAY)).toBe('Mon–Thu 2h · Fri 3h · Sat 30 min · Sun 1h');
});

test('goals are written in minutes below an hour', () => {
  expect([0.5, 1, 2.5].map(formatGoal)).toEqual(['30 min', '1h', '2.5h']);
  expect([0.5, 1, 2.5].map(goalUnitLabel)).toEqual(['min a day', 'hour a day', 'hours a day']);
});

test('the slider turns goals into positions and back', () => {
  expect([0.5, 18, 25].map((hours) => goalToX(hours, 300))).toEqual([0, 300, 300]);
  // The middle is 0.5 + 17.5 / 2 = 9.25 hours, which goes up to 9.5. Positions off the track give
  // the nearest end.
  expect([-5, 150, 400].map((x) => goalFromX(x, 300))).toEqual([0.5, 9.5, 18]);
  expect(goalFromX(goalToX(3.5, 280, 1, 6), 280, 1, 6)).toBe(3.5);
});
