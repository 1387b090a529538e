export const SECOND_MS = 1000;
export const MINUTE_MS = 60 * SECOND_MS;
export const HOUR_MS = 60 * MINUTE_MS;
/** A day without a clock change; step through the calendar with `utils/dayKeys`. */
export const DAY_MS = 24 * HOUR_MS;
/** A clock that shows an earlier time was reset, for example by an empty battery, and will be set again. */
export const CLOCK_LOST_MS = Date.UTC(2020, 0);

/** Whether `at` was less than `ms` ago. A time ahead counts as long past: the clock was set back since. */
export const isWithin = (ms: number, at: number, now = Date.now()) => at <= now && now - at < ms;

export const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Returns a function that cancels the timer. */
export function after(ms: number, run: () => void): () => void {
  const timer = setTimeout(run, ms);
  return () => clearTimeout(timer);
}
