/*
 * Checks how periods are resolved, how sessions are adjusted and how they are added up. The clock
 * and the locale are set before each test, so that "today" and the labels are the same on any
 * machine. The tests on clock changes and journeys switch the time zone themselves. They build a
 * session in one zone and read it in another.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { t } from '@/core/i18n';
import { applyLocalePrefs } from '@/core/locale';
import { dayKeysBetween } from './dayKeys';
import {
  computePeriodSummary,
  type PeriodChoices,
  type PeriodKind,
  pctDelta,
  prepareSessions,
  previousPeriod,
  ratioDelta,
  resolvePeriod,
  secondsByDay,
  sessionsIn,
} from './periods';
import { inZone, sessionOn } from './testing/fixtures';

beforeEach(() => {
  // With weeks from Sunday, the current week would start on May 5 and not on May 6 as the table
  // expects.
  applyLocalePrefs({ localeOverride: 'en-US', weekStart: 'monday' });
  // A Wednesday.
  vi.useFakeTimers({ now: new Date(2024, 4, 8, 12) });
});

// Each row has the kind, the choices, the first and last day, the number of days and the label.
// The days are cut at today but the label is not: the current week has 3 days, yet reads "May 6 -
// May 12". From 2023-05-08 there are 367 days, as February 29 lies between and both ends count.
test.each<[PeriodKind, PeriodChoices, string, string, number, string]>([
  ['day', {}, '2024-05-08', '2024-05-08', 1, 'Today'],
  ['day', { dayKey: '2024-05-10' }, '2024-05-08', '2024-05-08', 1, 'Friday, May 10'],
  ['week', {}, '2024-05-06', '2024-05-08', 3, 'May 6 - May 12'],
  ['week', { weekOffset: 1 }, '2024-04-29', '2024-05-05', 7, 'Apr 29 - May 5'],
  ['month', {}, '2024-05-01', '2024-05-08', 8, 'May 2024'],
  ['month', { year: 2024, month: 1 }, '2024-02-01', '2024-02-29', 29, 'February 2024'],
  ['last30', {}, '2024-04-09', '2024-05-08', 30, 'Last 30 days'],
  ['all', {}, '2024-05-08', '2024-05-08', 1, 'All time'],
  ['all', { firstKey: '2023-05-08' }, '2023-05-08', '2024-05-08', 367, 'All time'],
  [
    'custom',
    { customStart: '2024-05-20', customEnd: '2024-05-01' },
    '2024-05-01',
    '2024-05-08',
    8,
    'May 1 - May 20',
  ],
  [
    'custom',
    { customStart: '2024-05-07', customEnd: '2024-05-07' },
    '2024-05-07',
    '2024-05-07',
    1,
    'Yesterday',
  ],
])('%s with %o runs from %s to %s', (kind, choices, startKey, endKey, days, label) => {
  expect(resolvePeriod(kind, choices)).toEqual({ kind, startKey, endKey, days, label });
});

test('the period before has the same length, and ends the day before', () => {
  const before = (kind: PeriodKind, today: string) => previousPeriod(resolvePeriod(kind, { today }));
  expect(before('last7', '2024-03-10')).toMatchObject({
    startKey: '2024-02-26',
    endKey: '2024-03-03',
    days: 7,
  });
  // The week so far is Monday to Wednesday, so the period before it is Friday to Sunday, not the
  // same weekdays a week earlier.
  expect(before('week', '2024-05-08')).toMatchObject({
    startKey: '2024-05-03',
    endKey: '2024-05-05',
    days: 3,
  });
  expect(before('week', '2024-05-08').label).toBe(t('stats.period.previous'));
});

test('days are listed across a clock change and a leap day', () => {
  // In Cairo, the clocks went forward at midnight on April 26, 2024. That day has no 00:00 and
  // only 23 hours, so counting in steps of 24 hours could go wrong.
  inZone('Africa/Cairo');
  expect(dayKeysBetween('2024-02-28', '2024-03-01')).toEqual(['2024-02-28', '2024-02-29', '2024-03-01']);
  expect(dayKeysBetween('2024-04-20', '2024-05-02')).toHaveLength(13);
  expect(dayKeysBetween('2024-03-02', '2024-03-01')).toEqual([]);
});

test('only sessions of a second to a day count, with their times on the day under which they are filed', () => {
  // Only 86,400 and 1 pass: both limits are included.
  const durations = [0, -5, 86_401, 86_400, 1];
  expect(prepareSessions(durations.map((seconds) => sessionOn('2024-05-06', seconds)))).toHaveLength(2);

  const tuesday = sessionOn('2024-05-07', 60, 150);
  const monday = sessionOn('2024-05-06', 60, 150);
  // The times are Tuesday's but the date is Monday's, so they have to move back by one day.
  const filedOnMonday = { ...tuesday, date: monday.date };
  expect(prepareSessions([filedOnMonday])).toEqual([monday]);
  const withoutTimes = { ...monday, shown_start: null, end_time: null };
  expect(prepareSessions([withoutTimes])).toEqual([withoutTimes]);
});

test.each([
  // In the nights of the second and third row, the clocks change at home, in Berlin.
  ['Asia/Tokyo', '2024-05-07', 60],
  ['America/New_York', '2024-03-30', 21 * 60],
  ['Asia/Tokyo', '2024-10-27', 8 * 60],
])('after a journey from %s, a session keeps its day and hour', (zone, date, minute) => {
  inZone(zone);
  const there = sessionOn(date, 3600, minute);
  // `getTimezoneOffset` counts minutes from local time to UTC, so the sign is turned: Tokyo gives
  // -540 and is stored as 540. This has to be read before the zone changes to Berlin.
  const utc_offset = 0 - new Date(there.shown_start!).getTimezoneOffset();
  inZone('Europe/Berlin');
  expect(prepareSessions([{ ...there, utc_offset }])).toEqual([sessionOn(date, 3600, minute)]);
});

test('a period has totals, averages and active days', () => {
  const rows = [
    sessionOn('2024-05-07', 100),
    sessionOn('2024-05-06', 300),
    sessionOn('2024-05-07', 200),
    sessionOn('2024-05-06', 400),
  ];
  expect(computePeriodSummary(rows)).toEqual({
    totalSeconds: 1000,
    sessionCount: 4,
    activeDays: 2,
    avgPerActiveDay: 500,
    medianSessionSeconds: 250,
    longestSessionSeconds: 400,
    activeDayKeys: ['2024-05-06', '2024-05-07'],
  });
  // The order of the values follows the order in which the summary's fields are written.
  expect(Object.values(computePeriodSummary([]))).toEqual([0, 0, 0, 0, 0, 0, []]);

  const week = resolvePeriod('week');
  // Wednesday has no session but is still listed, with 0.
  expect(secondsByDay(rows, week).map((day) => day.seconds)).toEqual([700, 300, 0]);
  expect(sessionsIn([...rows, sessionOn('2024-05-05', 1)], week)).toEqual(rows);
});

test('a change from zero has no percentage and no ratio', () => {
  expect([pctDelta(150, 100), pctDelta(1, 0), ratioDelta(3, 2), ratioDelta(1, 0)]).toEqual([
    50,
    null,
    1.5,
    null,
  ]);
});
