/*
 * Checks how instants, HH:MM texts and calendar dates turn into study days and back, above all
 * where clocks change. Local times are built with the `Date` constructor after `inZone` has chosen
 * the zone, so that order matters. The day start is state kept by the module under test: a test
 * sets it first, and the functions called afterwards read it.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { HOUR_MS } from '@/core/time';
import {
  clockIn,
  dayEndMs,
  dayKeyFor,
  dayStartHour,
  dayStartMinutes,
  dayStartMs,
  daysBetween,
  getTodayKey,
  hhmmFromMinutes,
  minutesFromHHMM,
  parseYmd,
  setDayStartMinutes,
  shiftDay,
  todayDate,
} from './dayKeys';
import { inZone } from './testing/fixtures';

afterEach(() => {
  // The day start outlives a test. Left at 240, it would put 2:00 into the day before in later
  // tests.
  setDayStartMinutes(0);
  vi.useRealTimers();
});

// 24:00 makes 1440, one above the limit, so it becomes 0. '7' has no minutes, which gives NaN and
// fails the range check. A third group is ignored.
test.each([
  ['', 0],
  [undefined, 0],
  ['06:30', 390],
  ['23:59', 1439],
  ['24:00', 0],
  ['7', 0],
  ['ab:cd', 0],
  ['10:20:30', 620],
])('the stored time %s is minute %s', (text, minutes) => expect(minutesFromHHMM(text)).toBe(minutes));

// 1439.6 rounds to 1440, which is no time of day, so the cap must come after the rounding.
test.each([
  [0, '00:00'],
  [-5, '00:00'],
  [390, '06:30'],
  [1439.6, '23:59'],
  [5000, '23:59'],
  [Number.NaN, '00:00'],
])('minute %s is stored as %s', (minutes, text) => expect(hhmmFromMinutes(minutes)).toBe(text));

test.each([
  [-10, 0],
  [2000, 1439],
  [90.5, 91],
  [Number.NaN, 0],
])('a day start of %s minutes becomes %s', (minutes, kept) => {
  setDayStartMinutes(minutes);
  expect([dayStartMinutes(), dayStartHour()]).toEqual([kept, Math.floor(kept / 60)]);
});

describe.each(['Europe/Berlin', 'Africa/Cairo', 'Asia/Kolkata', 'America/New_York'])('in %s', (zone) => {
  test.each([0, 90, 150, 240])('each instant lies within its study day, begun at minute %s', (minutes) => {
    inZone(zone);
    setDayStartMinutes(minutes);
    // The months in which the clocks change.
    for (const month of [2, 3, 9, 10]) {
      const end = Date.UTC(2024, month + 1);
      // Day starts and zone offsets here are multiples of 30 minutes, so quarter-hour steps also
      // hit the exact instants at which days turn.
      for (let instant = Date.UTC(2024, month); instant < end; instant += HOUR_MS / 4) {
        const key = dayKeyFor(instant);
        if (instant >= dayEndMs(key)) expect.fail(`${new Date(instant)} comes after ${key}`);
        if (instant < dayStartMs(key)) expect.fail(`${new Date(instant)} comes before ${key}`);
      }
    }
  });

  test('a new study day begins at the chosen time', () => {
    inZone(zone);
    setDayStartMinutes(240);
    // The turn itself already belongs to the new day, and the millisecond before it to the old
    // one.
    const turn = new Date(2024, 2, 11, 4).getTime();
    expect([dayKeyFor(turn - 1), dayKeyFor(turn)]).toEqual(['2024-03-10', '2024-03-11']);
    expect([dayStartMs('2024-03-11'), dayEndMs('2024-03-10')]).toEqual([turn, turn]);
  });
});

test('a study day begins at the chosen time even if the clocks skipped midnight', () => {
  inZone('Africa/Cairo');
  setDayStartMinutes(240);
  // Cairo's clocks went from 0:00 to 1:00 on this date. Four hours added to the day's first
  // instant would give 5:00.
  expect(new Date(dayStartMs('2024-04-26')).getHours()).toBe(4);
});

test('days on which the clocks change last 23 and 25 hours', () => {
  inZone('Europe/Berlin');
  const hours = (key: string) => (dayEndMs(key) - dayStartMs(key)) / HOUR_MS;
  expect(['2024-03-31', '2024-10-27', '2024-06-01'].map(hours)).toEqual([23, 25, 24]);
});

test('before the day start, today is still the day before', () => {
  setDayStartMinutes(240);
  vi.useFakeTimers({ now: new Date(2024, 2, 1, 2) });
  expect(getTodayKey()).toBe('2024-02-29');
  // The result is midnight of the study day's date, not the instant at 4:00 when that day began.
  expect(todayDate()).toEqual(new Date(2024, 1, 29));
});

test('days are counted on the calendar, whatever the clocks do', () => {
  inZone('Africa/Cairo');
  expect(shiftDay('2024-04-25', 1)).toBe('2024-04-26');
  expect(shiftDay('2024-03-01', -1)).toBe('2024-02-29');
  expect(daysBetween('2024-04-30', '2024-04-20')).toBe(-10);
  // A day past the month's end rolls over into the next month, and a missing day counts as the
  // 1st.
  expect(parseYmd('2024-02-30')).toEqual(new Date(2024, 2, 1));
  expect(parseYmd('2024-05')).toEqual(new Date(2024, 4, 1));
});

test('a session has the clock time of the place where it was studied, even if the clocks changed during it', () => {
  inZone('Europe/Berlin');
  const shown_start = new Date(2026, 2, 29, 1, 30).getTime();
  const clock = (utc_offset: number | null, instant?: number) =>
    clockIn({ shown_start, utc_offset }, instant).toISOString().slice(0, 16);
  for (const atHome of [60, null]) {
    // The clocks jump from 2:00 to 3:00 here, so the device's offset must be read again at the
    // later instant. A missing offset counts as the device's own.
    expect([clock(atHome), clock(atHome, shown_start + HOUR_MS)]).toEqual([
      '2026-03-29T01:30',
      '2026-03-29T03:30',
    ]);
  }
  // The place is 330 - 60 = 270 minutes ahead of the device, so 1:30 becomes 6:00.
  expect(clock(330)).toBe('2026-03-29T06:00');
});
