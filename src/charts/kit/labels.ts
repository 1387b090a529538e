import { t } from '@/core/i18n';
import { SECOND_MS } from '@/core/time';
import { pad } from '@/utils/dayKeys';
import { formatDuration, formatDurationShort, formatFixed, roundTo } from '@/utils/format';

/** What stands for a figure or a name that there is none of. */
export const NONE = '—';

/** To the nearest minute. */
export function formatDecimalHours(hours: number): string {
  const minutes = roundTo(hours * 60);
  const h = Math.floor(minutes / 60);
  const m = minutes % 60;
  if (h === 0) return t('time.minutesShort', { m });
  return m === 0 ? t('time.hoursCompact', { value: h }) : t('time.hm', { h, m });
}

/** By way of whole seconds: as a fraction of hours, 1 h 5 m lies just below its minute. */
export const hoursToMs = (hours: number) => Math.round(hours * 3600) * SECOND_MS;

/** Whole hours and minutes, with the hours even when there are none. */
export function hoursAndMinutes(ms: number): string {
  const { hours: h, minutes: m } = formatDuration(ms);
  return t('time.hm', { h, m });
}

/** For a narrow place: "2h 5m" in a language that writes it as short, else "2:05", which never breaks. */
export function narrowDuration(ms: number, write = formatDurationShort): string {
  if (/^0. 0.$/.test(t('time.hm', { h: 0, m: 0 }))) return write(ms);
  const { hours, minutes } = formatDuration(ms);
  return `${hours}:${pad(minutes)}`;
}

/** "12.5h", with a full stop in every language. */
export const hoursLabel = (hours: number, decimals = 1) =>
  t('time.hoursCompact', { value: formatFixed(hours, decimals) });

export const secondsLabel = (seconds: number) => formatDurationShort(seconds * SECOND_MS);

/** To the nearest minute; a dash for none. */
export const minutesLabel = (minutes: number) =>
  roundTo(minutes) > 0 ? secondsLabel(roundTo(minutes) * 60) : NONE;
