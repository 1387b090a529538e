import { HOUR_MS } from '@/core/time';

/** The longest time that a stopwatch runs, even if it is set to never stop by itself. */
export const MAX_RUN_MS = 24 * HOUR_MS;

export const AUTO_STOP_DEFAULT_HOURS = 16;
/** The hours that the user can choose. 0 means never. */
export const AUTO_STOP_CHOICES: readonly number[] = [4, 6, 8, 12, 16, 0];

export const DEFAULT_CLOCK_STYLE = 'flip';
export const DEFAULT_RING_STYLE = 'pulse';

/** Reads a stored choice of 0 to 24 hours, rounded to whole ones. Anything else gives the default. */
export function autoStopHours(stored: unknown): number {
  const hours = typeof stored === 'string' && stored.trim() ? Number(stored) : stored;
  return typeof hours === 'number' && hours >= 0 && hours <= 24 ? Math.round(hours) : AUTO_STOP_DEFAULT_HOURS;
}

export const autoStopMs = (stored: unknown) => autoStopHours(stored) * HOUR_MS || MAX_RUN_MS;
