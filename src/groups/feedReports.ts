/*
 * Turns the timer's state and stored sessions into the reports that a group feed sends. The
 * functions are pure: the caller passes in the time or day, so equal input gives an equal report.
 */
import { clamp } from '@/core/numbers';
import { DAY_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import type { StudyTimerState } from '@/timer/state';
import { shiftDay } from '@/utils/dayKeys';
import { type DayKey, MAX_SESSION_SECONDS, type SessionRow } from '@/utils/rows';
import type { ActivityItem, DailyTotalsReport, PresenceReport } from './records';

/** How many days before today are reported. */
export const WINDOW_DAYS = 7;
export const WINDOW_MS = WINDOW_DAYS * DAY_MS;
const MARGIN_MS = MINUTE_MS;

/**
 * Gives whole seconds, never below 0 or above the longest session.
 */
export const capped = (seconds: number) => clamp(Math.round(seconds), 0, MAX_SESSION_SECONDS);

type Timer = Pick<StudyTimerState, 'isRunning' | 'isPaused' | 'elapsedMs' | 'currentSubject'>;

/**
 * A running timer is reported by a start time that leaves out pauses: at 100,000 ms with 30,000
 * elapsed it is 70,000. A paused one has no start, only its full seconds, so 90,500 ms becomes 90.
 */
export function presenceOf(
  { isRunning, isPaused, elapsedMs, currentSubject: subject }: Timer,
  now: number,
): PresenceReport {
  if (!isRunning) return { status: 'idle', startedAt: null, elapsedBefore: 0, subject: null };
  return isPaused
    ? { status: 'paused', startedAt: null, elapsedBefore: Math.floor(elapsedMs / SECOND_MS), subject }
    : { status: 'studying', startedAt: Math.round(now - elapsedMs), elapsedBefore: 0, subject };
}

/** Returns the sessions that ended within the window. The keys are their end times, as decimal strings. */
export function activityOf(sessions: readonly SessionRow[], now: number, shareSubjects: boolean) {
  const items = new Map<string, ActivityItem>();
  for (const { shown_start, end_time, duration, date, source, subject } of sessions) {
    if (shown_start === null || duration <= 0) continue;
    // Without a stored end, the end is the start plus the duration.
    const endTime = end_time ?? shown_start + duration * SECOND_MS;
    // The window opens a minute late, and ends up to a minute ahead of `now` still count.
    if (endTime < now - WINDOW_MS + MARGIN_MS || endTime > now + MARGIN_MS) continue;
    items.set(String(endTime), {
      endTime,
      duration: capped(duration),
      date,
      source,
      subject: shareSubjects ? subject : null,
    });
  }
  return items;
}

/**
 * Changes whenever a reported field does. The end time is left out, as it is already the item's
 * key.
 */
export const signatureOf = ({ duration, date, source, subject }: ActivityItem) =>
  [duration, date, source, subject ?? ''].join('|');

export function totalsOf(sessions: readonly SessionRow[], today: DayKey, tz?: string): DailyTotalsReport {
  const sum = (rows: readonly SessionRow[]) =>
    capped(rows.reduce((total, { duration }) => total + duration, 0));
  // Today and the seven days before it make eight entries, newest first. Days without sessions
  // stay in, with totals of 0.
  const days = Array.from({ length: WINDOW_DAYS + 1 }, (_, back) => {
    const date = shiftDay(today, -back);
    const rows = sessions.filter((row) => row.date === date);
    return {
      date,
      timerSeconds: sum(rows.filter(({ source }) => source === 'timer')),
      totalSeconds: sum(rows),
    };
  });
  return { tz, days };
}
