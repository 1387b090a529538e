import { t } from '@/core/i18n';
import { RTL_LETTER } from '@/core/languages';
import { localeTag, weekdayIndex, weekStartsOn } from '@/core/locale';
import { HOUR_MS } from '@/core/time';
import { azerbaijaniStandIn, type DateWriter } from './azerbaijaniDates';
import { daysBetween, pad, parseYmd, shiftDay, todayDate, ymd } from './dayKeys';
import type { DayKey } from './rows';

export interface DurationText {
  hours: number;
  minutes: number;
  seconds: number;
  /** HH:MM:SS */
  display: string;
  /** HH:MM */
  displayHm: string;
  /** HH:MM:SS, or MM:SS below an hour. */
  displayClock: string;
}

export interface DurationParts {
  value: number;
  decimals: 0 | 1;
  suffix: string;
  unit: 'minute' | 'hour';
}

export type NameStyle = 'long' | 'short' | 'narrow';

// Formatters are slow to make, so each is kept until the locale changes.
const formatters = new Map<string, DateWriter>();
let formattersTag: string | undefined;

function formatter(options: Intl.DateTimeFormatOptions): DateWriter {
  const tag = localeTag();
  if (tag !== formattersTag) {
    formatters.clear();
    formattersTag = tag;
  }
  const key = JSON.stringify(options);
  let found = formatters.get(key);
  if (!found) {
    found = azerbaijaniStandIn(tag, options) ?? newFormatter(tag, options);
    formatters.set(key, found);
  }
  return found;
}

function newFormatter(tag: string | undefined, options: Intl.DateTimeFormatOptions) {
  // Without 'lookup', Android treats a language with a region that it doesn't know as an unknown language.
  const wanted = { ...options, timeZone: 'UTC', calendar: 'gregory', localeMatcher: 'lookup' } as const;
  try {
    const made = new Intl.DateTimeFormat(tag, wanted);
    // Android uses the region's calendar, whatever `calendar` asks for, so the region is left out.
    if (made.resolvedOptions().calendar === 'gregory') return made;
    return new Intl.DateTimeFormat(tag?.replace(/-[A-Z]{2}\b/, ''), wanted);
  } catch {
    return new Intl.DateTimeFormat(undefined, wanted);
  }
}

const numberFormats = new Map<string | undefined, Intl.NumberFormat>();

function newNumberFormat(tag: string | undefined) {
  try {
    return new Intl.NumberFormat(tag, { localeMatcher: 'lookup' });
  } catch {
    return new Intl.NumberFormat();
  }
}

// A formatter keeps the time zone in which it was made, but the device may travel. So all formatters use UTC,
// and get the device's local date and time as if they were UTC.
const wallClock = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), date.getHours(), date.getMinutes());

/** Formats parts of a date in the current locale. */
export const formatDateParts = (date: Date, options: Intl.DateTimeFormatOptions) =>
  formatter(options).format(wallClock(date));

/** Splits a clock's text at its colons, and drops the hours if they are 00. */
export function clockGroups(text: string): string[] {
  const groups = text.split(':');
  return groups.length === 3 && groups[0] === '00' ? groups.slice(1) : groups;
}

export function formatDuration(ms: number): DurationText {
  const total = Math.floor(ms / 1000);
  const hours = Math.floor(total / 3600);
  const minutes = Math.floor((total % 3600) / 60);
  const seconds = total % 60;
  const displayHm = `${pad(hours)}:${pad(minutes)}`;
  const display = `${displayHm}:${pad(seconds)}`;
  return { hours, minutes, seconds, display, displayHm, displayClock: clockGroups(display).join(':') };
}

export function formatDurationShort(ms: number): string {
  const { hours: h, minutes: m } = formatDuration(ms);
  return h > 0 ? t('time.hm', { h, m }) : t('time.minutesShort', { m });
}

/** Formats a duration of whole minutes. */
export function formatMinutes(minutes: number): string {
  const h = Math.floor(minutes / 60);
  const m = minutes % 60;
  if (h === 0) return t('timer.duration.m', { m });
  return m > 0 ? t('timer.duration.hm', { h, m }) : t('timer.duration.h', { h });
}

/** Formats a clock's text as a duration without the seconds. */
export function clockInMinutes(clock: string): string {
  const [minutes = 0, hours = 0] = clock.split(':').map(Number).reverse().slice(1);
  return formatMinutes(60 * hours + minutes);
}

/** Returns "Today", "Yesterday", or the weekday and date, with the year unless it is the present one. */
export function formatDayLabel(key: DayKey, today = todayDate()): string {
  const todayKey = ymd(today);
  if (key === todayKey) return t('time.today');
  if (key === shiftDay(todayKey, -1)) return t('time.yesterday');
  const date = parseYmd(key);
  const year = date.getFullYear() === today.getFullYear() ? undefined : 'numeric';
  return t('time.dayLabel', {
    weekday: formatDateParts(date, { weekday: 'long' }),
    date: formatDateParts(date, { month: 'short', day: 'numeric', year }),
  });
}

function nameOf(date: Date, part: 'weekday' | 'month', style: NameStyle): string {
  const name = formatDateParts(date, { [part]: style });
  if (style !== 'narrow' || !/[A-Z]/.test(name)) return name;
  // For Urdu, the formatter returns English initials.
  const full = formatDateParts(date, { [part]: 'long' });
  return RTL_LETTER.exec(full)?.[0] ?? name;
}

/** Returns the names of the seven weekdays, from `weekStart` on. */
export function getWeekdayNames(style: NameStyle, weekStart = weekStartsOn()): string[] {
  // 7 January 2024 was a Sunday.
  return Array.from({ length: 7 }, (_, day) =>
    nameOf(new Date(2024, 0, 7 + ((((weekStart + day) % 7) + 7) % 7)), 'weekday', style),
  );
}

export const getMonthNames = (style: NameStyle) =>
  Array.from({ length: 12 }, (_, month) => nameOf(new Date(2024, month, 1), 'month', style));

/** Returns midnight of the date `days` later on the calendar. */
const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

export const startOfWeekFor = (date: Date) => addDays(date, -weekdayIndex(date));

export const weekStartForOffset = (weeksBack: number) => addDays(startOfWeekFor(todayDate()), -7 * weeksBack);

/** How many weeks ago a date was; 0 for this week and later ones. */
export function weekToOffset(date: Date): number {
  const days = daysBetween(ymd(startOfWeekFor(date)), ymd(startOfWeekFor(todayDate())));
  return Math.max(0, Math.round(days / 7));
}

export function formatWeekRangeFrom(start: Date): string {
  const short = (date: Date) => formatDateParts(date, { month: 'short', day: 'numeric' });
  return t('time.weekRange', { start: short(start), end: short(addDays(start, 6)) });
}

export const formatWeekRange = (weeksBack = 0) => formatWeekRangeFrom(weekStartForOffset(weeksBack));

/**
 * Rounds to `decimals`, halves upward. Call this before `toFixed`, which alone makes 2.0 of 2.05, because the
 * number's binary form is slightly smaller.
 */
export function roundTo(value: number, decimals = 0): number {
  'worklet';
  const unit = 10 ** decimals;
  return Math.round(Number((value * unit).toPrecision(15))) / unit;
}

/** Formats a number with exactly `decimals` decimals, rounding halves upward. */
export function formatFixed(value: number, decimals = 0): string {
  'worklet';
  return roundTo(value, decimals).toFixed(decimals);
}

/** Formats a whole number with its digits grouped as usual in the locale. */
export function groupDigits(value: number): string {
  const tag = localeTag();
  const format = numberFormats.get(tag) ?? newNumberFormat(tag);
  numberFormats.set(tag, format);
  return format.format(value);
}

export const msToHours = (ms: number) => roundTo(ms / HOUR_MS, 2);

/** A duration as one number with its unit: minutes below an hour, else hours. */
export function durationParts(ms: number): DurationParts {
  const hours = msToHours(ms);
  if (hours < 1) {
    return { value: roundTo(hours * 60), decimals: 0, suffix: t('time.minuteSuffix'), unit: 'minute' };
  }
  const decimals = hours < 10 && !Number.isInteger(roundTo(hours, 1)) ? 1 : 0;
  return { value: hours, decimals, suffix: t('time.hourSuffix'), unit: 'hour' };
}

export function formatHours(ms: number): string {
  const { value, decimals, unit } = durationParts(ms);
  const text = formatFixed(value, decimals);
  return unit === 'hour'
    ? t('time.hoursCompact', { value: text })
    : t('time.minutesCompact', { value: text });
}

export function formatMultiplier(ratio: number): string {
  const rounded = roundTo(ratio, ratio >= 10 ? 0 : 1);
  return `${rounded.toFixed(Number.isInteger(rounded) ? 0 : 1)}x`;
}

// With `hour12: false` instead, some locales write 24:05 after midnight.
const clock = (is24Hour: boolean) => (is24Hour ? 'h23' : 'h12');

const honoured = new Map<string, boolean>();

/** Whether the device's formatter obeys a forced 12-hour or 24-hour clock in a locale. */
function honoursHour12(tag: string | undefined): boolean {
  const key = tag ?? '';
  const known = honoured.get(key);
  if (known !== undefined) return known;
  let answer = false;
  try {
    const [twelve, twentyFour] = [false, true].map((is24Hour) =>
      new Intl.DateTimeFormat(tag, { hour: 'numeric', minute: '2-digit', hourCycle: clock(is24Hour) }).format(
        new Date(2020, 0, 1, 13),
      ),
    );
    answer = twelve !== twentyFour;
  } catch {
    // The locale is invalid, so the plain patterns below are used.
  }
  honoured.set(key, answer);
  return answer;
}

const halfDay = (hour: number) => (hour < 12 ? 'AM' : 'PM');

export function formatTime(ms: number, is24Hour: boolean): string {
  const date = new Date(ms);
  if (honoursHour12(localeTag())) {
    const hour = is24Hour ? '2-digit' : 'numeric';
    return formatDateParts(date, { hour, minute: '2-digit', hourCycle: clock(is24Hour) });
  }
  const hour = date.getHours();
  const minutes = pad(date.getMinutes());
  return is24Hour ? `${pad(hour)}:${minutes}` : `${hour % 12 || 12}:${minutes} ${halfDay(hour)}`;
}

/** Returns the label of a full hour. Any whole number is valid: 25 is the same as 1. */
export function formatHour(hour: number, is24Hour: boolean): string {
  const h = ((hour % 24) + 24) % 24;
  if (honoursHour12(localeTag())) {
    const options = is24Hour
      ? ({ hour: '2-digit', minute: '2-digit' } as const)
      : { hour: 'numeric' as const };
    return formatter({ ...options, hourCycle: clock(is24Hour) }).format(Date.UTC(2024, 0, 1, h));
  }
  return is24Hour ? `${pad(h)}:00` : `${h % 12 || 12} ${halfDay(h)}`;
}

/** The instant of a stored HH:MM time on today's calendar date. */
export function hhmmToEpoch(text: string | null | undefined): number {
  const [hours, minutes] = (text || '20:00').split(':').map((part) => Number.parseInt(part, 10));
  const now = new Date();
  return new Date(
    now.getFullYear(),
    now.getMonth(),
    now.getDate(),
    Number.isNaN(hours) ? 20 : hours,
    minutes || 0,
  ).getTime();
}
