import { afterEach, expect, test, vi } from 'vitest';
import { applyLocalePrefs } from '@/core/locale';
import { parseYmd } from '@/utils/dayKeys';
import { inZone, sessionOn } from '@/utils/testing/fixtures';
import {
  computeWrapped,
  computeWrappedWeek,
  computeWrappedYear,
  firstSessionDate,
  streakAsOf,
} from './recaps';

const HOUR = 3600;
const of = (date: string, hours: number, subject: string, hour = 10) =>
  sessionOn(date, hours * HOUR, hour * 60, { subject });

const SESSIONS = [
  of('2024-10-05', 9, 'Piano'),
  of('2024-04-01', 1, 'Piano'),
  of('2024-03-31', 3, '__proto__', 18),
  of('2024-03-30', 3, 'Biology'),
  of('2024-03-25', 2, 'Piano', 2),
  of('2024-03-25', 1, ''),
  of('2024-03-02', 25, 'Piano'),
  of('2024-03-01', 0, 'Piano'),
];

afterEach(() => {
  vi.useRealTimers();
  inZone('UTC');
});

test('a week has seven days, in the order of the user’s week, even when the clocks change', () => {
  inZone('Europe/Berlin');
  applyLocalePrefs({ localeOverride: '', weekStart: 'monday' });
  const week = (goal: number) => computeWrappedWeek(SESSIONS, parseYmd('2024-03-25'), goal);
  expect(week(3)).toEqual({
    perDayHours: [3, 0, 0, 0, 0, 3, 3],
    totalHours: 9,
    topSubject: '__proto__',
    activeDays: 3,
    goalMetDays: 3,
    hasData: true,
  });
  expect([week(3.5).goalMetDays, week(0).goalMetDays]).toEqual([0, 3]);
});

test('a month has its top subjects and best day, and ties go to the first one among the sessions', () => {
  const month = computeWrapped(SESSIONS, 2024, 2);
  expect(month).toMatchObject({
    monthLabel: 'March 2024',
    sessionCount: 4,
    subjectCount: 3,
    topSubjects: [
      { name: '__proto__', hours: 3, pct: 38 },
      { name: 'Biology', hours: 3, pct: 38 },
      { name: 'Piano', hours: 2, pct: 25 },
    ],
    bestDay: { label: 'Sunday, Mar 31', hours: 3 },
    longestStreak: 2,
    weekdayHours: [3, 3, 0, 0, 0, 0, 3],
    personality: { label: 'Morning Person' },
  });
  expect(month.dayHeat).toEqual([...Array(24).fill(0), 3, 0, 0, 0, 0, 3, 3]);
});

test.each([
  [[2.5], 'Night Owl'],
  [[4], 'Early Bird'],
  [[20.99], 'Evening Grinder'],
  [[21], 'Night Owl'],
  [[18, 9], 'Morning Person'],
  [[], 'Getting Started'],
])('sessions that began at the hours %j give the type: %s', (hours, label) => {
  const sessions = hours.map((hour) => of('2024-03-05', 1, 'Piano', hour));
  expect(computeWrapped(sessions, 2024, 2).personality.label).toBe(label);
});

test('a year counts its days so far, and the first of equal months is the best', () => {
  vi.useFakeTimers({ now: new Date(2025, 0, 1, 12) });
  expect(computeWrappedYear(SESSIONS, 2024, 3)).toMatchObject({
    totalHours: 19,
    topSubject: 'Piano',
    bestMonth: { name: 'March', shortName: 'Mar', hours: 9 },
    monthsActive: 3,
    goalMetDays: 4,
    longestStreak: 3,
    consistencyPct: 1,
  });
  expect(computeWrappedYear([of('2025-01-01', 1, 'Piano')], 2025, 3).consistencyPct).toBe(100);
  expect(computeWrappedYear(SESSIONS, 2023, 3)).toMatchObject({
    hasData: false,
    bestMonth: null,
    topSubject: '—',
  });
});

test('the streak of a past day and the first day count only usable sessions', () => {
  const days = ['2024-03-02', '2024-03-31', '2024-04-02', '2024-04-03'];
  expect(days.map((day) => streakAsOf(SESSIONS, parseYmd(day)))).toEqual([0, 2, 3, 0]);
  expect([firstSessionDate(SESSIONS), firstSessionDate([])]).toEqual(['2024-03-25', null]);
});
