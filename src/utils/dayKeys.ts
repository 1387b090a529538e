import { clamp } from '@/core/numbers';
import { DAY_MS, MINUTE_MS } from '@/core/time';
import type { DayKey, SessionRow } from './rows';

export const DAY_START_DEFAULT = '00:00';
export const DAY_START_MAX_MINUTES = 1439;

let offset = 0;

/** Formats a number with at least two digits. */
export const pad = (value: number) => String(value).padStart(2, '0');

/**
 * Sets when study days begin, in minutes after midnight. Every study day computed from then on depends on it.
 */
export function setDayStartMinutes(minutes: number): void {
  offset = Number.isFinite(minutes) ? clamp(Math.round(minutes), 0, DAY_START_MAX_MINUTES) : 0;
}

export const dayStartMinutes = () => offset;
export const dayStartHour = () => Math.floor(offset / 60);

/** Returns the minutes after midnight of a stored HH:MM time, or 0 if it is invalid. */
export function minutesFromHHMM(text: string | null | undefined): number {
  const [hours, minutes] = (text || DAY_START_DEFAULT).split(':');
  const total = Number.parseInt(hours ?? '', 10) * 60 + Number.parseInt(minutes ?? '', 10);
  return total >= 0 && total <= DAY_START_MAX_MINUTES ? total : 0;
}

export function hhmmFromMinutes(minutes: number): string {
  const total =
    Number.isFinite(minutes) && minutes > 0 ? Math.min(Math.round(minutes), DAY_START_MAX_MINUTES) : 0;
  return `${pad(Math.floor(total / 60))}:${pad(total % 60)}`;
}

/** Returns a name like "+05:30" for a time zone of which only the minutes east of UTC are known. */
export const zoneOfOffset = (minutes: number) =>
  `${minutes < 0 ? '-' : '+'}${hhmmFromMinutes(Math.abs(minutes))}`;

/** The device's minutes east of UTC at that instant. */
export const utcOffsetAt = (instant: number) => 0 - new Date(instant).getTimezoneOffset();

/** Whether a session was studied where the clocks differ from this device's. */
export const isElsewhere = ({ shown_start, utc_offset }: Pick<SessionRow, 'shown_start' | 'utc_offset'>) =>
  utc_offset !== null && utc_offset !== utcOffsetAt(shown_start ?? 0);

/**
 * Returns the date and time that the clocks showed where a session was studied, at `instant` or else at its
 * start. Read them from the UTC fields.
 */
export function clockIn(
  { shown_start, utc_offset }: Pick<SessionRow, 'shown_start' | 'utc_offset'>,
  instant?: number,
) {
  const start = shown_start ?? 0;
  const away = utc_offset === null ? 0 : utc_offset - utcOffsetAt(start);
  const at = instant ?? start;
  return new Date(at + (utcOffsetAt(at) + away) * MINUTE_MS);
}

/** The key of a local calendar date, whatever the day start. */
export const ymd = (date: Date): DayKey =>
  `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;

function dateFields(key: DayKey): [year: number, month: number, day: number] {
  const [year, month, day] = key.split('-');
  return [Number(year), (Number(month) || 1) - 1, Number(day) || 1];
}

/** Local midnight of the date that a key names. */
export const parseYmd = (key: DayKey) => new Date(...dateFields(key));

/**
 * Returns the days from 1970 to a key's date. Count days with this number, because clock changes don't affect
 * it.
 */
export function dayNumber(key: DayKey): number {
  return Date.UTC(...dateFields(key)) / DAY_MS;
}

/** Reverses `dayNumber`. */
function keyOfDay(day: number): DayKey {
  const date = new Date(day * DAY_MS);
  return `${date.getUTCFullYear()}-${pad(date.getUTCMonth() + 1)}-${pad(date.getUTCDate())}`;
}

export const shiftDay = (key: DayKey, days: number) => keyOfDay(dayNumber(key) + days);

export const daysBetween = (from: DayKey, to: DayKey) => dayNumber(to) - dayNumber(from);

/** Every day from the first to the last, both included. */
export function dayKeysBetween(first: DayKey, last: DayKey): DayKey[] {
  const start = dayNumber(first);
  return Array.from({ length: Math.max(0, dayNumber(last) - start + 1) }, (_, index) =>
    keyOfDay(start + index),
  );
}

/** Returns the study day that an instant belongs to, by the device's clock. */
export function dayKeyFor(instant: number | Date): DayKey {
  const date = new Date(instant);
  const key = ymd(date);
  return offset === 0 || date.getTime() >= dayStartMs(key) ? key : shiftDay(key, -1);
}

const dayAt = (instant: number, utcOffset: number, dayStart: number) =>
  Math.floor((instant + (utcOffset - dayStart) * MINUTE_MS) / DAY_MS);

/** The study day of an instant of a session, by the clocks where it was studied. */
export const dayKeyIn = (session: Parameters<typeof clockIn>[0], instant: number) =>
  keyOfDay(Math.floor((clockIn(session, instant).getTime() - offset * MINUTE_MS) / DAY_MS));

const dayKeyAt = (instant: number, utcOffset: number) => keyOfDay(dayAt(instant, utcOffset, offset));

/** Returns the study days (see `StudyDays`) of a place that is `utcOffset` minutes east of UTC. */
export const daysAt = (utcOffset: number) => ({
  dayKeyFor: (instant: number) => dayKeyAt(instant, utcOffset),
  dayEndMs: (key: DayKey) => (dayNumber(key) + 1) * DAY_MS + (offset - utcOffset) * MINUTE_MS,
});

/**
 * Returns a session's study day after the day start has changed from the minute `from` to the minute `to`. A
 * session whose start is unknown keeps its day.
 */
export function refiledDay(date: DayKey, start: number, utcOffset: number, from: number, to: number): DayKey {
  if (start === 0) return date;
  const days = dayAt(start, utcOffset, to) - dayAt(start, utcOffset, from);
  return days === 0 ? date : shiftDay(date, days);
}

export const getTodayKey = () => dayKeyFor(Date.now());

/** Returns local midnight on the date of the present study day. Rules and labels mean this day by "today". */
export const todayDate = () => parseYmd(getTodayKey());

export function dayStartMs(key: DayKey): number {
  const [year, month, day] = dateFields(key);
  return new Date(year, month, day, 0, offset).getTime();
}

/** The instant at which the next study day begins. */
export const dayEndMs = (key: DayKey) => dayStartMs(shiftDay(key, 1));
