import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { FUTURE_TOLERANCE_MS, type ManualSessionInput } from '@/store/manualSessions';
import { type ClockTime, clockFromDate, clockTo24h } from '@/ui/inputs/clockTime';
import {
  dayKeyFor,
  dayKeyIn,
  dayNumber,
  dayStartMinutes,
  isElsewhere,
  parseYmd,
  shiftDay,
  ymd,
} from '@/utils/dayKeys';
import { getAdjustedSession } from '@/utils/periods';
import type { DayKey, SessionRow } from '@/utils/rows';

/** How far back a session can be logged, in days. */
const REACH_DAYS = 365;

/** The contents of the form: when a session was, and what was studied. */
export interface SessionDraft {
  subject: string;
  /** The study day. */
  day: DayKey;
  clock: ClockTime;
  minutes: number;
  /** The session that is being corrected. Its times are more exact than the form's whole minutes. */
  stored?: SessionRow;
}

export interface Span {
  start: number;
  end: number;
  /**
   * Minutes east of UTC where a stored session was studied, if the clocks there differ from this device's.
   */
  utcOffset?: number;
}

export const earliestDay = (today: DayKey) => shiftDay(today, -REACH_DAYS);

/**
 * Returns the day in a link, or the nearest one that can be logged. If the link has no valid day, returns
 * today.
 */
export function openingDay(wanted: string | undefined, today: DayKey): DayKey {
  if (!wanted || !/^\d{4}-\d\d-\d\d$/.test(wanted) || ymd(parseYmd(wanted)) !== wanted) return today;
  if (wanted > today) return today;
  return wanted < earliestDay(today) ? earliestDay(today) : wanted;
}

export const newDraft = (subject: string, day: DayKey): SessionDraft => ({
  subject,
  day,
  clock: { h: 9, m: 0, ampm: 'AM' },
  minutes: 60,
});

const minutesOf = ({ duration }: SessionRow) => Math.max(1, Math.round(duration / 60));

export function draftOf(stored: SessionRow): SessionDraft {
  const { subject, shown_start, date } = getAdjustedSession(stored);
  // If the time of day is unknown, the form opens on the day's first minute, after which any duration fits.
  const start = new Date(shown_start || parseYmd(date).setMinutes(dayStartMinutes()));
  return {
    subject,
    day: dayKeyFor(start),
    clock: clockFromDate(start),
    minutes: minutesOf(stored),
    stored,
  };
}

const clockMinutes = (clock: ClockTime) => {
  const { hours, minutes } = clockTo24h(clock);
  return hours * 60 + minutes;
};

/** Whether the form still has the day and time with which it opened for a stored session. */
function keepsStart({ day, clock, stored }: SessionDraft): boolean {
  if (!stored) return false;
  const shown = draftOf(stored);
  return day === shown.day && clockMinutes(clock) === clockMinutes(shown.clock);
}

export const secondsOf = ({ minutes, stored }: SessionDraft) =>
  stored && minutes === minutesOf(stored) ? stored.duration : minutes * 60;

/** Whether the times of a stored session are unchanged. Its subject and note may have changed. */
export const keepsTimes = (draft: SessionDraft) =>
  keepsStart(draft) && secondsOf(draft) === draft.stored?.duration;

const placeOf = ({ stored }: SessionDraft) =>
  stored && isElsewhere(stored) ? (stored.utc_offset ?? undefined) : undefined;

/** Returns the instant of the start. A clock time before the day start is on the next calendar date. */
function startOf({ day, clock }: SessionDraft, utcOffset: number | undefined): number {
  const minutes = clockMinutes(clock);
  const date = minutes < dayStartMinutes() ? shiftDay(day, 1) : day;
  if (utcOffset === undefined) return parseYmd(date).setHours(0, minutes);
  return dayNumber(date) * DAY_MS + (minutes - utcOffset) * MINUTE_MS;
}

/**
 * Returns only what the student changed in a stored session, because the rest may have changed on other
 * devices meanwhile.
 */
export function changesIn(draft: SessionDraft, notes: string | null): Partial<ManualSessionInput> {
  const { stored, subject } = draft;
  const { start, utcOffset } = spanOf(draft);
  return {
    utcOffset,
    subject: subject === stored?.subject ? undefined : subject,
    notes: notes === stored?.notes ? undefined : notes,
    startTimeMs: keepsStart(draft) ? undefined : start,
    durationSec: secondsOf(draft) === stored?.duration ? undefined : secondsOf(draft),
  };
}

export function spanOf(draft: SessionDraft): Span {
  const utcOffset = placeOf(draft);
  const stored = keepsStart(draft) && draft.stored?.shown_start ? draft.stored : undefined;
  const start = stored?.shown_start ?? startOf(draft, utcOffset);
  return {
    start,
    utcOffset,
    end: (keepsTimes(draft) && stored?.end_time) || start + secondsOf(draft) * SECOND_MS,
  };
}

/** Returns why a session can't have these times, or undefined if it can. */
export function faultOf({ start, end, utcOffset }: Span, now: number): 'twoDays' | 'future' | undefined {
  const session = { shown_start: start, utc_offset: utcOffset ?? null };
  if (dayKeyIn(session, end - 1) !== dayKeyIn(session, start)) return 'twoDays';
  return end > now + FUTURE_TOLERANCE_MS ? 'future' : undefined;
}

/** Returns the first session of a day that overlaps the span. */
export const findOverlap = (sessions: readonly SessionRow[], { start, end }: Span, exceptId?: number) =>
  sessions.find(
    ({ id, shown_start, end_time }) =>
      id !== exceptId && shown_start && end_time && start < end_time && end > shown_start,
  );
