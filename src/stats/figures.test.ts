/*
 * Checks the calculations behind the statistics tabs on small sets of sessions, without rendering
 * anything. Sessions are made by `study` and mostly put in the store's order by `stored`, since
 * several results depend on the latest row coming first. Dates are fixed in early 2026 and passed
 * in as today, so the results do not depend on the clock. The start of the study day is shared
 * state, which is set back after each test.
 */
import { afterEach, describe, expect, test } from 'vitest';
import { dayKeysBetween, setDayStartMinutes } from '@/utils/dayKeys';
import type { SessionRow } from '@/utils/rows';
import { sessionOn } from '@/utils/testing/fixtures';
import { comparePeriods, deltaSub, trendOfRatio } from './advanced/comparison';
import { computeDailyFigures } from './daily/dailyFigures';
import { computeMonthlyFigures } from './monthly/monthlyFigures';
import { computeOverview } from './overview/overview';
import { streakStatus } from './overview/streakStatus';
import { computeWeeklyFigures, weekRank } from './weekly/weeklyFigures';

/** Creates a session of so many minutes. `time` is a clock time, or past 24:00 for study after midnight. */
function study(date: string, minutes: number, subject = 'All', time = '10:00') {
  // Hours may exceed 23: "28:00" becomes minute 1680, which is 04:00 on the next calendar day but
  // still belongs to the study day `date`.
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return sessionOn(date, minutes * 60, hour * 60 + minute, { subject });
}

/** Sorts the rows as the store returns them. */
const stored = (...rows: SessionRow[]) =>
  rows.sort((a, b) => b.date.localeCompare(a.date) || (b.shown_start ?? 0) - (a.shown_start ?? 0));

// The start of the day outlives a test, so without this the 04:30 set below would shift the hours
// in later tests.
afterEach(() => setDayStartMinutes(0));

describe('a day', () => {
  const DAY = '2026-03-11';
  // Keeps only hours with time, as pairs of hour and minutes, so that an expectation need not list
  // all 24.
  const minutesByHour = (rows: SessionRow[]) =>
    computeDailyFigures(rows, DAY).hours.flatMap(({ minutes }, hour) =>
      minutes > 0 ? [[hour, minutes]] : [],
    );

  test('of equal hours the earlier is first, of equal subjects the later; yesterday’s are listed too', () => {
    // The name 'constructor' is also a property that every plain object inherits, so totals kept
    // in such an object under the subject's name would go wrong here.
    const figures = computeDailyFigures(
      stored(
        study(DAY, 30, 'Art', '09:10'),
        study(DAY, 30, 'constructor', '21:40'),
        study('2026-03-10', 48, 'Law'),
      ),
      DAY,
    );
    // The day has 60 minutes and the day before 48, and 60 / 48 is 1.25. Both subjects have 30
    // minutes, and 'constructor' wins because its row, being later, comes first.
    expect(figures).toMatchObject({
      totalSeconds: 3600,
      yesterdayMult: 1.25,
      peakHour: 9,
      topSubject: 'constructor',
    });
    // The values are the name, today's hours and yesterday's. Law has no time today but is still
    // listed, with 48 / 60 = 0.8 for yesterday.
    expect(figures.comparison.map(Object.values)).toEqual([
      ['constructor', 0.5, 0],
      ['Art', 0.5, 0],
      ['Law', 0, 0.8],
    ]);
  });

  test('sessions are split at full hours and at the day’s end, and one without a start is in no hour', () => {
    const rows = stored(study(DAY, 165, 'Art', '08:30'), study(DAY, 90, 'Art', '23:30'), {
      ...study(DAY, 5),
      shown_start: null,
    });
    // The first session runs from 08:30 to 11:15 and is cut into 30, 60, 60 and 15 minutes. Of the
    // second, which runs until 01:00, only the 30 minutes before midnight are in the day's hours.
    expect(minutesByHour(rows)).toEqual([
      [8, 30],
      [9, 60],
      [10, 60],
      [11, 15],
      [23, 30],
    ]);
    // The total is not cut at the day's end and includes the session without a start: 165 + 90 + 5
    // = 260 minutes.
    expect(computeDailyFigures(rows, DAY)).toMatchObject({ totalSeconds: 260 * 60, yesterdayMult: null });
  });

  test('the hour in which the study day starts also has the subjects of the day’s last minutes', () => {
    // The study day now runs from 04:30 to 04:30, so clock hour 4 is split between its beginning
    // and its end.
    setDayStartMinutes(4 * 60 + 30);
    const { hours } = computeDailyFigures(
      stored(study(DAY, 20, 'Art', '04:35'), study(DAY, 25, 'Law', '28:00')),
      DAY,
    );
    // Art is studied from 04:35 to 04:55 and Law from 04:00 to 04:25 the next morning. Both fall
    // in the same study day and in hour 4, giving 20 + 25 = 45.
    expect(hours[4]).toEqual({
      minutes: 45,
      bySubject: [
        { name: 'Law', minutes: 25 },
        { name: 'Art', minutes: 20 },
      ],
    });
  });
});

describe('a week', () => {
  test('is compared with the whole week before, and counts sessions in the band in which they start', () => {
    // The week before, March 2 to 8, has 2 hours against 4, hence the multiple 2. The ten hours on
    // March 1 lie one day too early and would spoil it if counted.
    const rows = stored(
      study('2026-03-08', 60),
      study('2026-03-02', 60),
      study('2026-03-01', 600),
      study('2026-03-09', 120, 'Art', '03:59'),
      study('2026-03-11', 120, 'Law', '04:00'),
    );
    // Monday and Wednesday tie, and the earlier is best. The average is 4 / 7 hours. The session
    // at 03:59 puts both its hours in the last band, although nearly all of it lies after 04:00.
    expect(computeWeeklyFigures(rows, '2026-03-09')).toMatchObject({
      daySeconds: [7200, 0, 7200, 0, 0, 0, 0],
      bestDayIdx: 0,
      prevWeekMult: 2,
      avgDailyHours: 0.57,
      slices: [{ name: 'Art' }, { name: 'Law' }],
      bandHours: [2, 0, 0, 0, 0, 2],
    });
  });

  // The rank is the place as a percentage of the weeks, and a single week has none. In floating
  // point, 7 / 25 * 100 and 7 / 100 * 100 come out slightly above 28 and 7, so plainly rounding up
  // would give 29 and 8.
  test.each([
    [1, 10, 10],
    [7, 25, 28],
    [7, 100, 7],
    [2, 3, 67],
    [1, 1, null],
  ])('place %i of %i weeks ranks as %s', (place, weeks, rank) => {
    // The totals fall from `weeks` to 1 without ties, so the entry at `place - 1` has exactly that
    // place.
    const totals = Array.from({ length: weeks }, (_, index) => weeks - index);
    expect(weekRank(totals[place - 1]!, totals)).toBe(rank);
  });
});

describe('a month', () => {
  const TODAY = '2026-03-31';
  /** Creates a subject's sessions on the Mondays of the five weeks up to today, with so many hours each. */
  const weekly = (subject: string, hours: number[]) =>
    ['03-02', '03-09', '03-16', '03-23', '03-30'].flatMap((day, week) =>
      hours[week] ? study(`2026-${day}`, hours[week] * 60, subject) : [],
    );
  // 'Unused' is a known subject without sessions. It must not show up as a data set of its own.
  const month = (rows: SessionRow[], offset = 0) =>
    computeMonthlyFigures(stored(...rows), TODAY, offset, ['Unused']);

  test('sums up the weeks, and the coach’s sentence describes them', () => {
    // The labels are the Sundays that end the weeks, so the last one, Apr 5, lies beyond the
    // month.
    expect(month(weekly('Art', [1, 1, 1, 2, 2]))).toMatchObject({
      weekHours: [1, 1, 1, 2, 2],
      bySubject: { labels: ['Mar 8', 'Mar 15', 'Mar 22', 'Mar 29', 'Apr 5'], datasets: [{ name: 'Art' }] },
      evolution: { dominant: { hours: 7, sharePct: 100 }, rising: { name: 'Art', deltaHours: 2 } },
      coach:
        'You studied 5 of 31 days this month, mostly in the mid morning, best on Mondays — and your pace is building.',
    });
  });

  // Rising and Balanced differ only in Law's last week, 1.25 against 1.2 hours, which pins the
  // point at which growth counts. In Heavy, Art has 6 of 10 hours.
  test.each([
    ['Cooling', [9, 9, 9, 9, 9], [0.25, 0, 1, 0, 0], 'Law'],
    ['Heavy', [1, 1, 1, 1, 2], [0, 0, 4, 0, 0], 'Art'],
    ['Rising', [1, 1, 1, 1, 1], [1, 1, 1, 1, 1.25], 'Law'],
    ['OneSubject', [1, 1, 1, 1, 1], [], undefined],
    ['Balanced', [1, 1, 1, 1, 1], [1, 1, 1, 1, 1.2], undefined],
  ])('gives the tip %s', (kind, art, law, name) => {
    expect(month([...weekly('Art', art), ...weekly('Law', law)]).evolution?.tip).toEqual({ kind, name });
  });

  test('the month before March 31 is February, and its five weeks include days of January and March', () => {
    // Both sessions lie outside February, one in its first week and one in its last. They count in
    // the weeks' hours, but there is no evolution and no coach's sentence.
    const figures = month([study('2026-01-26', 60), study('2026-03-01', 30)], 1);
    expect(figures).toMatchObject({
      daysCounted: 28,
      weekHours: [1, 0, 0, 0, 0.5],
      evolution: null,
      coach: null,
    });
    expect(figures.dayTotals).toHaveLength(28);
  });
});

describe('the overview', () => {
  const WEDNESDAY = '2026-03-11';
  const on = (...days: string[]) => stored(...days.map((day) => study(`2026-03-${day}`, 60)));

  test('of equal records the newer is shown, and only the current streak counts a session without time', () => {
    // Today's session of 0 minutes extends the current streak to March 9, 10 and 11, yet leaves
    // today unlogged, the longest streak at 2 and the average over 4 sessions.
    const overview = computeOverview([study(WEDNESDAY, 0), ...on('10', '09', '04', '03')], [], WEDNESDAY);
    expect(overview).toMatchObject({
      currentStreak: 3,
      longestStreak: 2,
      todayLogged: false,
      firstKey: '2026-03-03',
      weekTotalsSeconds: [7200, 7200],
      records: {
        bestDay: { seconds: 3600, when: 'Mar 10' },
        bestWeek: { when: 'Mar 9 – Mar 15' },
        longestSession: { when: 'Mar 10' },
        avgSession: { seconds: 3600, count: 4 },
      },
    });
  });

  test('a repaired day is marked as repaired and keeps the streak', () => {
    const { weekDots, currentStreak } = computeOverview(on('09'), ['2026-03-10'], WEDNESDAY);
    // The repair is tested first, so a repaired day shows as "+" whatever its other flags say.
    const marks = weekDots.map((dot) => (dot.repaired ? '+' : dot.logged ? 'x' : dot.isFuture ? '.' : 'o'));
    expect([marks.join(''), currentStreak]).toEqual(['x+o....', 2]);
  });

  test('yesterday needs no repair while a run that began then is still going', () => {
    // The last argument names the days on which runs still going began. March 10 has no stored
    // session, but counts because of it.
    const overview = computeOverview(on('08', '09'), [], WEDNESDAY, ['2026-03-10']);
    expect(overview).toMatchObject({ currentStreak: 3, repairedStreak: null });
  });

  // The streak offered for repair includes the missed day: study on the 9th makes 2 days with the
  // 10th, and 3 if the 11th is studied too. A repair on March 8 puts the next one at March 15.
  test.each([
    [[], [], 'Study today to start your streak', ''],
    [['10', '11'], [], "You're on fire — keep it going!", 'isOnFire pulses'],
    [['09', '10'], [], 'Study today to keep your 2-day streak alive', 'warns pulses'],
    [['09'], [], 'Missed yesterday? Keep your 2-day streak.', 'warns canRepair'],
    [['09', '11'], [], 'Missed yesterday? Keep your 3-day streak.', 'isOnFire warns pulses canRepair'],
    [['09'], ['2026-03-08'], 'Missed yesterday. You get one fix a week — your next is Sun, Mar 15.', 'warns'],
  ])('with study on %j and repairs on %j, the streak card says: %s', (days, repairs, message, flags) => {
    const status = streakStatus(computeOverview(on(...days), repairs, WEDNESDAY));
    // Collects the names of the flags that are exactly true, so the message and other values are
    // left out.
    const raised = Object.entries(status).flatMap(([name, value]) => (value === true ? name : []));
    expect([status.message, raised.join(' ')]).toEqual([message, flags]);
  });
});

describe('a period against the one before', () => {
  test('on its third day, a week is compared with the three days before it, without unusable sessions', () => {
    // Only March 7 ends in 7, and its session has no time. It falls in the earlier span, March 6
    // to 8, and must be dropped there.
    const rows = stored(
      ...dayKeysBetween('2026-03-01', '2026-03-11').map((day) => study(day, day.endsWith('7') ? 0 : 60)),
    );
    const { period, previousRows } = comparePeriods(rows, 'week', { today: '2026-03-11' });
    expect([period.days, previousRows.map(({ date }) => date)]).toEqual([3, ['2026-03-08', '2026-03-06']]);
  });

  test('halves are rounded up in ratios and percentages', () => {
    expect([0.94, 0.95, 1.04, 1.05].map(trendOfRatio)).toEqual(['down', 'flat', 'flat', 'up']);
    // The changes are +0.4, −0.5, +0.5 and −12.6 per cent. Halves go up and not away from zero, so
    // −0.5 becomes "same" while +0.5 becomes +1%.
    expect([1004, 995, 1005, 874].map((now) => deltaSub(now, 1000))).toEqual(['same', 'same', '+1%', '−13%']);
    expect(deltaSub(5, 0)).toBeUndefined();
  });
});
