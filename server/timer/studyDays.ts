import { DAY_MS, MINUTE_MS } from '@/core/time';
import { dayNumber, shiftDay } from '@/utils/dayKeys';
import type { DayKey } from '@/utils/rows';

// Kept for each time zone, because creating a format takes far longer than using it, and a group's
// leaderboard needs each member's day.
const formats = new Map<string, Intl.DateTimeFormat>();

function offsetFormat(timeZone: string): Intl.DateTimeFormat {
  try {
    const name = timeZone.toLowerCase();
    const format =
      formats.get(name) ?? new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' });
    formats.set(name, format);
    return format;
  } catch {
    return offsetFormat('UTC');
  }
}

/** Finds a student's study days in their time zone, as their own device does. */
export function studyDays(timeZone = 'UTC', dayStartMinutes = 0) {
  // `timeZone` may be an offset like "+05:30": after a journey, a device knows only the UTC offset of the
  // place where a run began.
  const fixed = /^[+-]/.test(timeZone) && `GMT${timeZone}`;
  const format = offsetFormat(fixed ? 'UTC' : timeZone);

  function offsetAt(instant: number): number {
    const [, sign, hours, minutes] = /GMT([+-])(\d\d):(\d\d)/.exec(fixed || format.format(instant)) ?? [];
    return sign ? Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes)) * MINUTE_MS : 0;
  }

  /**
   * If a clock change skips or repeats the day start, the offset before the change counts, as with `Date`.
   */
  function dayStartMs(key: DayKey): number {
    const wall = dayNumber(key) * DAY_MS + dayStartMinutes * MINUTE_MS;
    const [before, after] = [offsetAt(wall - DAY_MS), offsetAt(wall + DAY_MS)];
    return wall - ([before, after].find((offset) => offsetAt(wall - offset) === offset) ?? before);
  }

  return {
    dayKeyFor(instant: number): DayKey {
      const key = new Date(instant + offsetAt(instant)).toISOString().slice(0, 10);
      return instant >= dayStartMs(key) ? key : shiftDay(key, -1);
    },
    dayEndMs: (key: DayKey) => dayStartMs(shiftDay(key, 1)),
    /** In minutes. */
    utcOffsetAt: (instant: number) => offsetAt(instant) / MINUTE_MS,
  };
}
