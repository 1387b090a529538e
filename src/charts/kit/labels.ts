import { t } from '@/core/i18n';
import { SECOND_MS } from '@/core/time';
import { pad } from '@/utils/dayKeys';
import { formatDuration, formatDurationShort, formatFixed, roundTo } from '@/utils/format';

/** Shown in place of a missing figure or name. */
export const NONE = '—';

/** Returns "2h 30m" for 2.5 hours, rounded to the nearest minute. */
export function formatDecimalHours(hours: number): string {
  const minutes = roundTo(hours * 60);
  const h = Math.floor(minutes / 60);
  const m = minutes % 60;
  if (h === 0) return t('time.minutesShort', { m });
  return m === 0 ? t('time.hoursCompact', { value: h }) : t('time.hm', { h, m });
}

/** Rounds to whole seconds: 1 h 5 m as a fraction of hours is slightly too small, and would read 1 h 4 m. */
export const hoursToMs = (hours: number) => Math.round(hours * 3600) * SECOND_MS;

/** Returns hours and minutes, even if there are 0 hours. */
export function hoursAndMinutes(ms: number): string {
  const { hours: h, minutes: m } = formatDuration(ms);
  return t('time.hm', { h, m });
}

/** For narrow places: returns "2h 5m" in a language with such short units, else "2:05", which never wraps. */
export function narrowDuration(ms: number, write = formatDurationShort): string {
  if (/^0. 0.$/.test(t('time.hm', { h: 0, m: 0 }))) return write(ms);
  const { hours, minutes } = formatDuration(ms);
  return `${hours}:${pad(minutes)}`;
}

/** Returns "12.5h", with a decimal point in every language. */
export const hoursLabel = (hours: number, decimals = 1) =>
  t('time.hoursCompact', { value: formatFixed(hours, decimals) });

export const secondsLabel = (seconds: number) => formatDurationShort(seconds * SECOND_MS);

/** Rounds to the nearest minute. Returns a dash for 0. */
export const minutesLabel = (minutes: number) =>
  roundTo(minutes) > 0 ? secondsLabel(roundTo(minutes) * 60) : NONE;
