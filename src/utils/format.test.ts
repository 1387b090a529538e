/*
 * Checks the texts made from durations, dates, weeks and times of day. The results depend on three
 * things outside the arguments: the locale preferences, the day start and the present time. Each
 * test therefore begins with US English and Monday as the first weekday, and sets the rest before
 * it formats anything. Afterwards the day start and the real clock are restored.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { applyLocalePrefs, type WeekStartSetting } from '@/core/locale';
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { setDayStartMinutes } from './dayKeys';
import {
  clockGroups,
  durationParts,
  formatDayLabel,
  formatDuration,
  formatDurationShort,
  formatHour,
  formatHours,
  formatMultiplier,
  formatTime,
  formatWeekRange,
  getMonthNames,
  getWeekdayNames,
  hhmmToEpoch,
  startOfWeekFor,
  weekStartForOffset,
  weekToOffset,
} from './format';
import { inZone } from './testing/fixtures';

/**
 * Sets both preferences at once, so a call with just a locale also puts the week start back to
 * Monday.
 */
const useLocale = (localeOverride: string, weekStart: WeekStartSetting = 'monday') =>
  applyLocalePrefs({ localeOverride, weekStart });

beforeEach(() => useLocale('en-US'));
afterEach(() => {
  setDayStartMinutes(0);
  vi.useRealTimers();
});

// Parts of a second are dropped, not rounded, and hours don't wrap at 24 or stop at two digits.
test.each([
  [HOUR_MS + 2 * MINUTE_MS + 3 * SECOND_MS, '01:02:03', '01:02', '01:02:03', '1h 2m'],
  [2 * MINUTE_MS + 5 * SECOND_MS, '00:02:05', '00:02', '02:05', '2m'],
  [100 * HOUR_MS, '100:00:00', '100:00', '100:00:00', '100h 0m'],
  [999, '00:00:00', '00:00', '00:00', '0m'],
])('%s ms are %s on a clock', (ms, display, displayHm, displayClock, short) => {
  expect(formatDuration(ms)).toMatchObject({ display, displayHm, displayClock });
  expect(formatDurationShort(ms)).toBe(short);
});

test('a clock without hours keeps its minutes, even if they are 00', () =>
  expect(clockGroups('00:05')).toEqual(['00', '05']));

// The duration is first rounded to hundredths of an hour, and that decides the unit: 59 min 42 s
// is 0.995 h, which becomes 1 and so counts as hours. 9.97 would round to 10.0, so it loses its
// decimal.
test.each([
  [17 * SECOND_MS, 0, '0m'],
  [30 * MINUTE_MS, 30, '30m'],
  [59 * MINUTE_MS + 42 * SECOND_MS, 1, '1h'],
  [1.5 * HOUR_MS, 1.5, '1.5h'],
  [2.04 * HOUR_MS, 2.04, '2h'],
  [123 * MINUTE_MS, 2.05, '2.1h'],
  [9.97 * HOUR_MS, 9.97, '10h'],
  [12.5 * HOUR_MS, 12.5, '13h'],
])('%s ms are %s, written %s', (ms, value, text) => {
  expect(durationParts(ms).value).toBe(value);
  expect(formatHours(ms)).toBe(text);
});

// 9.96 is below 10 and gets one decimal, but rounds to 10, which is written without it.
test.each([
  [1, '1x'],
  [1.25, '1.3x'],
  [9.96, '10x'],
  [15.5, '16x'],
])('the ratio %s is written %s', (ratio, text) => expect(formatMultiplier(ratio)).toBe(text));

// At 3:00 on 2 January, with days beginning at 4:00, the study day is still 1 January. The key of
// 2 January is thus a later day and gets its full label. The year appears just where it differs
// from the study day's.
test('“today” and “yesterday” go by the study day, not by the calendar', () => {
  setDayStartMinutes(240);
  vi.useFakeTimers({ now: new Date(2024, 0, 2, 3) });
  expect(['2024-01-01', '2023-12-31', '2024-01-02', '2023-12-30'].map((key) => formatDayLabel(key))).toEqual([
    'Today',
    'Yesterday',
    'Tuesday, Jan 2',
    'Saturday, Dec 30, 2023',
  ]);
});

test('weekday and month names follow the locale and the first day of the week', () => {
  expect(getWeekdayNames('short').join(' ')).toBe('Mon Tue Wed Thu Fri Sat Sun');
  expect(getWeekdayNames('short', 6)[0]).toBe('Sat');
  useLocale('de-DE', 'sunday');
  expect(getWeekdayNames('long')[0]).toBe('Sonntag');
  expect(getMonthNames('long')[2]).toBe('März');
  useLocale('ur-PK', 'sunday');
  // These are the first letters of the full Urdu names, which `nameOf` takes when the narrow names
  // come back as Latin capitals.
  expect(getWeekdayNames('narrow').join(' ')).toBe('ا پ م ب ج ج ہ');
});

test('months are Gregorian, as in the study days, even where another calendar is usual', () => {
  useLocale('fa-IR');
  // In the Persian calendar, 1 March falls in Esfand, so this fails if the formatter uses the
  // region's own calendar.
  expect(getMonthNames('long')[2]).toBe('مارس');
});

test.each(['Europe/Berlin', 'Africa/Cairo', 'America/New_York'])(
  'weeks are counted right across clock changes in %s',
  (zone) => {
    inZone(zone);
    vi.useFakeTimers({ now: new Date(2024, 4, 8, 12) });
    // 5 May 2024 is a Sunday, the last day of a week begun on Monday 29 April. The late hour must
    // not matter.
    expect(startOfWeekFor(new Date(2024, 4, 5, 23))).toEqual(new Date(2024, 3, 29));
    expect(formatWeekRange(1)).toBe('Apr 29 - May 5');
    // Sixty weeks reach back more than a year, so the range includes both clock changes. A week
    // with a change isn't 7 × 24 hours long.
    for (let weeks = 0; weeks < 60; weeks++) expect(weekToOffset(weekStartForOffset(weeks))).toBe(weeks);
    // 26 April lies in the week of 22 April, 14 days before that of 6 May. A later week would be
    // negative and is raised to 0.
    expect([weekToOffset(new Date(2024, 3, 26)), weekToOffset(new Date(2024, 4, 20))]).toEqual([2, 0]);
  },
);

test.each([
  ['en-US', 0, '12:05 AM', '00:05', '12 AM', '00:00'],
  ['en-US', 13, '1:05 PM', '13:05', '1 PM', '13:00'],
  ['de-DE', 12, '12:05 PM', '12:05', '12 PM', '12:00'],
  // An invalid locale gets the plain patterns.
  ['not_a_locale', 0, '12:05 AM', '00:05', '12 AM', '00:00'],
  ['not_a_locale', 23, '11:05 PM', '23:05', '11 PM', '23:00'],
])('in %s, the hour %s is written %s and %s', (locale, hour, time12, time24, hour12, hour24) => {
  useLocale(locale);
  const instant = new Date(2024, 2, 10, hour, 5).getTime();
  const texts = [formatTime(instant, false), formatTime(instant, true)];
  // Hours outside 0 to 23 wrap round: for 13, both -11 and 37 must give the label of 13.
  const hours = [formatHour(hour - 24, false), formatHour(hour + 24, true)];
  // Some versions of the locale data put a narrow no-break space before AM and PM, so white space
  // is made uniform first.
  expect([...texts, ...hours].map((text) => text.replace(/\s/g, ' '))).toEqual([
    time12,
    time24,
    hour12,
    hour24,
  ]);
});

test('times are shown in the device’s new time zone after a journey', () => {
  const noon = Date.UTC(2024, 0, 1, 12);
  const times = ['Europe/Berlin', 'Asia/Kolkata'].map((zone) => {
    inZone(zone);
    // The locale and options stay the same, so the second call reuses the cached formatter. It
    // must not keep the zone of the first.
    return formatTime(noon, true);
  });
  expect(times).toEqual(['13:00', '17:30']);
});

test('a stored time of day belongs to today’s calendar date, whatever the study day', () => {
  setDayStartMinutes(240);
  vi.useFakeTimers({ now: new Date(2024, 0, 2, 3) });
  const at = (hours: number, minutes = 0) => new Date(2024, 0, 2, hours, minutes).getTime();
  // An empty text means 20:00, and an unreadable hour becomes 20 but keeps its minutes. 25:00
  // rolls over to 1:00 on the next date.
  expect(['', '7', '07:30', 'x:15', '25:00'].map(hhmmToEpoch)).toEqual([
    at(20),
    at(7),
    at(7, 30),
    at(20, 15),
    at(25),
  ]);
});
