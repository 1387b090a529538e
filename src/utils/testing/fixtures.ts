import { parseYmd } from '../dayKeys';
import type { DayKey, SessionRow } from '../rows';

/** Sets the time zone of the test process. It applies at once. */
export function inZone(zone: string): void {
  process.env.TZ = zone;
}

/** Returns a session that began at this minute of its date. */
export function sessionOn(date: DayKey, duration: number, minute = 600, more: Partial<SessionRow> = {}) {
  const start = parseYmd(date);
  start.setMinutes(minute);
  const row: SessionRow = {
    id: 1,
    date,
    subject: 'All',
    duration,
    shown_start: start.getTime(),
    end_time: start.getTime() + duration * 1000,
    source: 'timer',
    notes: null,
    edited_at: null,
    cloud_dirty: null,
    pomodoro: null,
    utc_offset: null,
  };
  return { ...row, ...more };
}
