/*
 * Checks the activity statistics against small sets of sessions whose results can be worked out by
 * hand. Each test starts at the same moment and with weeks that begin on Monday, because the code
 * under test reads both the current day and the locale. The cases concentrate on edges: range
 * limits, clock changes, ties, odd subject names and empty input.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { applyLocalePrefs } from '@/core/locale';
import {
  computeActivityCalendar,
  computeMomentum,
  computePunchCard,
  computeSessionDepth,
  computeSubjectDeepDive,
  lastStudiedBySubject,
  resolveCalendarRange,
} from './activity';
import { previousPeriod, resolvePeriod } from './periods';
import { inZone, sessionOn } from './testing/fixtures';

const HOUR = 3600;

beforeEach(() => {
  // Makes weekday 0 a Monday and the labels English; the expected rows, columns and texts below
  // rely on both.
  applyLocalePrefs({ localeOverride: 'en-US', weekStart: 'monday' });
  // Months count from 0, so this is noon on Friday, 15 March 2024, in local time.
  vi.useFakeTimers({ now: new Date(2024, 2, 15, 12) });
});

test.each([
  [null, undefined, '2023-10-01', 'Oct 2023 - Mar 2024', true, false],
  ['2024-02-10', undefined, '2023-10-01', 'Oct 2023 - Mar 2024', true, false],
  ['2023-10-20', undefined, '2023-10-01', 'Oct 2023 - Mar 2024', false, false],
  ['2021-05-05', undefined, '2023-04-01', 'Apr 2023 - Mar 2024', false, true],
  ['2021-05-05', Number.POSITIVE_INFINITY, '2021-05-01', 'May 2021 - Mar 2024', false, false],
  [null, 2, '2024-02-01', 'Feb - Mar 2024', true, true],
])(
  'studying since %s with a cap of %s, the calendar starts on %s',
  (first, cap, startKey, label, padded, clamped) => {
    const endKey = '2024-03-15';
    expect(resolveCalendarRange(first, undefined, cap)).toEqual({ startKey, endKey, label, padded, clamped });
  },
);

test('the calendar puts days into weeks, and counts their sessions, time and subjects', () => {
  // 'constructor' and '__proto__' exist on every plain object, so grouping by subject would go
  // wrong if it used one instead of a Map. The row of 5 March lies one day before the range and
  // must not count anywhere.
  const rows = [
    sessionOn('2024-03-14', 60, 600, { subject: 'constructor' }),
    sessionOn('2024-03-14', 200, 600, { subject: '__proto__' }),
    sessionOn('2024-03-14', 50, 600, { subject: 'constructor' }),
    sessionOn('2024-03-16', 10),
    sessionOn('2024-03-05', 999),
  ];
  // Wednesday to Saturday of the next week.
  const calendar = computeActivityCalendar(rows, '2024-03-06', '2024-03-16');
  // 6 March is a Wednesday, so two empty cells come first. With the 11 days that makes 13 cells,
  // and the second week is filled up with one more.
  expect(calendar.weeks.map((week) => week.map((day) => day?.key.slice(8) ?? ''))).toEqual([
    ['', '', '06', '07', '08', '09', '10'],
    ['11', '12', '13', '14', '15', '16', ''],
  ]);
  expect(calendar.days[8]).toEqual({
    key: '2024-03-14',
    seconds: 310,
    sessions: 3,
    subjects: 2,
    bySubject: [
      { name: '__proto__', seconds: 200 },
      { name: 'constructor', seconds: 110 },
    ],
  });
  // Today is day 9 of the range; with the two leading cells, it is cell 11 and so in column 1. The
  // time is 60 + 200 + 50 + 10 = 320.
  expect(calendar).toMatchObject({
    todayColumn: 1,
    max: { sessions: 3, time: 310, subjects: 2 },
    totals: { sessions: 4, time: 320, subjects: 3 },
    activeDays: 2,
  });
  // This range ends the day before today.
  expect(computeActivityCalendar(rows, '2024-03-01', '2024-03-14').todayColumn).toBeNull();
});

// In the first case, the fourth week begins on 29 January, so no week begins in February and the
// last month is named there by the extra rule. In the third, the range ends before it starts and
// has no weeks.
test.each([
  ['2024-01-10', '2024-02-02', ['Jan', null, null, 'Feb']],
  ['2024-01-31', '2024-02-12', ['Jan', 'Feb', null]],
  ['2024-03-02', '2024-03-01', []],
])('the weeks from %s to %s are labelled %o', (first, last, labels) => {
  expect(computeActivityCalendar([], first, last).monthLabels).toEqual(labels);
});

test('the punch card spreads a session over its clock hours, on the weekday under which it is filed', () => {
  // On a Wednesday: a session from 9:40, and one from 23:30 that runs into Thursday.
  const card = computePunchCard([sessionOn('2024-03-13', 50 * 60, 580), sessionOn('2024-03-13', HOUR, 1410)]);
  const wednesday = card.minutes[2] ?? [];
  // The first session gives 20 minutes to hour 9 and 30 to hour 10. The second gives 30 to hour 23
  // and 30 to hour 0, still in Wednesday's row.
  expect([9, 10, 23, 0].map((hour) => wednesday[hour])).toEqual([20, 30, 30, 30]);
  expect([card.peak, card.totalMinutes]).toEqual([30, 110]);
  // All three cells hold 30 minutes, so the order shows that ties stay in the order of the hours.
  expect(card.top.map((cell) => [cell.row, cell.hour])).toEqual([
    [2, 0],
    [2, 10],
    [2, 23],
  ]);
  expect(computePunchCard([sessionOn('2024-03-13', 60, 0, { shown_start: null })]).top).toEqual([]);
});

// In Berlin, hour 2 happens twice on the October date and is skipped on the March one. Kolkata is
// half an hour off the full UTC hours, so its clock hours don't begin at full hours of epoch time.
test.each([
  ['Europe/Berlin', '2024-10-27', [60, 120, 60]],
  ['Europe/Berlin', '2024-03-31', [60, 0, 60]],
  ['Asia/Kolkata', '2024-03-31', [60, 60, 60]],
])('the hours 1, 2 and 3 in %s on %s hold %o minutes', (zone, date, minutes) => {
  inZone(zone);
  // Eight hours of elapsed time from midnight must add up to 480 minutes, whatever the clock does
  // meanwhile.
  const card = computePunchCard([sessionOn(date, 8 * HOUR, 0)]);
  expect(card.minutes[6]?.slice(1, 4)).toEqual(minutes);
  expect(card.totalMinutes).toBe(480);
});

test('momentum adds up the days of a period, and of the one before', () => {
  const period = resolvePeriod('last7');
  const rows = [sessionOn('2024-03-09', 600), sessionOn('2024-03-11', 1200)];
  // The last seven days are 9 to 15 March, so 8 March is the last day of the period before.
  const momentum = computeMomentum(rows, period, [sessionOn('2024-03-08', 5000)], previousPeriod(period));
  expect(momentum).toMatchObject({
    current: [600, 600, 1800, 1800, 1800, 1800, 1800],
    previous: [0, 0, 0, 0, 0, 0, 5000],
    currentTotal: 1800,
    max: 5000,
    axis: ['Mar 9', 'Mar 12', 'Mar 15'],
  });
});

test('sessions are sorted by length, and deep work starts at 45 minutes', () => {
  // The first length is 899 seconds, one short of the second bucket. The others sit exactly on
  // lower limits, which belong to the bucket they open.
  const minutes = [14 + 59 / 60, 15, 45, 90];
  const rows = minutes.map((length) => sessionOn('2024-03-14', length * 60));
  const depth = computeSessionDepth([...rows, sessionOn('2024-03-14', 1801, 0, { source: 'manual' })]);
  expect(depth.buckets.map(({ label, count }) => [label, count])).toEqual([
    ['<15m', 1],
    ['15-30m', 1],
    ['30-45m', 1],
    ['45-60m', 1],
    ['60-90m', 0],
    ['90m+', 1],
  ]);
  expect(depth).toMatchObject({ totalSeconds: 11_700, manualSeconds: 1801, medianSeconds: 1801 });
  // Only the sessions of 45 and 90 minutes count as deep: 2700 + 5400 = 8100 seconds.
  expect(depth.deepWorkPct).toBeCloseTo((8100 / 11_700) * 100);
  expect(computeSessionDepth([])).toMatchObject({ deepWorkPct: 0, timerPct: null, medianSeconds: 0 });
});

test('subjects are compared with the period before, and those not studied for two weeks are listed', () => {
  const on = (date: string, seconds: number, subject: string) => sessionOn(date, seconds, 600, { subject });
  const rows = [on('2024-03-14', 100, 'Art'), on('2024-03-12', 300, '101'), on('2024-03-13', 100, 'Art')];
  const before = [on('2024-03-01', 50, '101'), on('2024-03-02', 10, 'Latin'), on('2024-02-01', 10, 'Music')];
  const last = lastStudiedBySubject([...rows, ...before]);
  const dive = computeSubjectDeepDive(rows, before, last, ['Latin', 'Never', '101', 'Music', 'constructor']);
  expect(dive.rows).toEqual([
    {
      name: '101',
      seconds: 300,
      sharePct: 60,
      sessionCount: 1,
      avgSeconds: 300,
      prevSeconds: 50,
      daysSinceLastStudied: 3,
    },
    {
      name: 'Art',
      seconds: 200,
      sharePct: 40,
      sessionCount: 2,
      avgSeconds: 100,
      prevSeconds: 0,
      daysSinceLastStudied: 1,
    },
  ]);
  // Latin was last studied 13 days ago, one too few. 'Never' and 'constructor' have no last day,
  // so they aren't listed either.
  expect(dive.neglected).toEqual([{ name: 'Music', days: 43 }]);
  // Moves Latin to exactly 14 days, the first value that counts.
  last.set('Latin', '2024-03-01');
  expect(computeSubjectDeepDive([], [], last, ['Latin']).neglected).toEqual([{ name: 'Latin', days: 14 }]);
});
