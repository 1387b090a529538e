export const SECOND_MS = 1000;
export const MINUTE_MS = 60 * SECOND_MS;
export const HOUR_MS = 60 * MINUTE_MS;
/** A day without a clock change; step through the calendar with `utils/dayKeys`. */
export const DAY_MS = 24 * HOUR_MS;
/** A device whose clock stands before this has lost the time, as with an empty battery, and will find it again. */
export const CLOCK_LOST_MS = Date.UTC(2020, 0);

/** Whether that was less than so long ago. What lies ahead is from before the clock was set back, and long past. */
export const isWithin = (ms: number, at: number, now = Date.now()) => at <= now && now - at < ms;

export const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Returns what cancels the timer. */
export function after(ms: number, run: () => void): () => void {
  const timer = setTimeout(run, ms);
  return () => clearTimeout(timer);
}
