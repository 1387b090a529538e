/*
 * Checks the conversion between 12-hour and 24-hour time, and then single hour and minute steps
 * followed by the wrap into a window. Times are written as text such as "9:55 PM" and parsed by
 * `clock`, so a table row reads as before, step, after.
 */
import { expect, test } from 'vitest';
import {
  type ClockTime,
  clockFromDate,
  clockTo24h,
  fitIntoWindow,
  stepHour,
  stepMinute,
  type TimeWindow,
} from './clockTime';

function clock(text: string): ClockTime {
  const [, h, m, ampm] = /^(\d+):(\d+) (AM|PM)$/.exec(text) ?? [];
  return { h: Number(h), m: Number(m), ampm: ampm === 'PM' ? 'PM' : 'AM' };
}

test.each([
  ['12:00 AM', 0, 0],
  ['12:30 PM', 12, 30],
  ['1:05 PM', 13, 5],
  ['11:59 PM', 23, 59],
])('%s is %i:%i', (text, hours, minutes) => {
  expect(clockTo24h(clock(text))).toEqual({ hours, minutes });
  // The 59 seconds show that they are dropped, not rounded up.
  expect(clockFromDate(new Date(2024, 0, 1, hours, minutes, 59))).toEqual(clock(text));
});

const ALL_DAY = { min: 0, max: 1439 };
/**
 * 6:00 to 10:00 AM, which is 241 minutes as both ends count. That is why 10:30 wraps to 6:29, not
 * 6:30.
 */
const EARLY = { min: 360, max: 600 };
const hour = (step: 1 | -1, wholeDay: boolean) => (time: ClockTime) => stepHour(time, step, wholeDay);
const minute = (step: number) => (time: ClockTime) => stepMinute(time, step);

test.each<[string, (time: ClockTime) => ClockTime, string, TimeWindow?]>([
  ['11:30 AM', hour(1, false), '12:30 AM'],
  ['12:30 PM', hour(1, false), '1:30 PM'],
  ['1:00 PM', hour(-1, false), '12:00 PM'],
  ['11:15 PM', hour(1, true), '12:15 AM'],
  ['12:15 AM', hour(-1, true), '11:15 PM'],
  ['11:00 AM', hour(1, true), '12:00 PM', ALL_DAY],
  ['9:55 PM', minute(5), '9:00 PM'],
  ['9:02 PM', minute(-5), '9:57 PM'],
  ['10:00 AM', minute(5), '6:04 AM', EARLY],
  ['9:30 AM', hour(1, true), '6:29 AM', EARLY],
  ['6:00 AM', hour(-1, true), '9:01 AM', EARLY],
  ['6:00 AM', minute(-5), '6:55 AM', EARLY],
])('%s steps to the right time (%#)', (from, step, to, window) => {
  expect(fitIntoWindow(step(clock(from)), window)).toEqual(clock(to));
});
