/** A time of day as a 12-hour clock shows it: midnight is 12 AM, noon 12 PM. */
export interface ClockTime {
  /** 1 to 12 */
  h: number;
  m: number;
  ampm: 'AM' | 'PM';
}

/** The minutes of the day that can be chosen, both ends included. */
export interface TimeWindow {
  min: number;
  max: number;
}

const mod = (x: number, n: number) => ((x % n) + n) % n;

const from24h = (hours: number, minutes: number): ClockTime => ({
  h: hours % 12 || 12,
  m: minutes,
  ampm: hours < 12 ? 'AM' : 'PM',
});

export const clockTo24h = ({ h, m, ampm }: ClockTime) => ({
  hours: (h % 12) + (ampm === 'PM' ? 12 : 0),
  minutes: m,
});

export const clockFromDate = (date: Date) => from24h(date.getHours(), date.getMinutes());

/** Returns the clock time for a number of minutes since midnight. */
export const clockFromMinutes = (minutes: number) => from24h(Math.floor(minutes / 60), minutes % 60);

/** Wraps a time that is past one end of the window around to the other end, by as much as it was past. */
export function fitIntoWindow(time: ClockTime, window?: TimeWindow): ClockTime {
  if (!window) return time;
  const { hours, minutes } = clockTo24h(time);
  const fitted = window.min + mod(hours * 60 + minutes - window.min, window.max - window.min + 1);
  return clockFromMinutes(fitted);
}

/** Steps through all 24 hours if `wholeDay` is true. Otherwise steps through 12, and keeps AM or PM. */
export const stepHour = (time: ClockTime, step: 1 | -1, wholeDay: boolean): ClockTime =>
  wholeDay
    ? from24h(mod(clockTo24h(time).hours + step, 24), time.m)
    : { ...time, h: mod(time.h + step, 12) || 12 };

export const stepMinute = (time: ClockTime, step: number): ClockTime => ({
  ...time,
  m: mod(time.m + step, 60),
});

export const sameTime = (a: ClockTime, b: ClockTime) => a.h === b.h && a.m === b.m && a.ampm === b.ampm;
