import { parseYmd, ymd } from '@/utils/dayKeys';
import type { SessionRow, SessionTombstone, SubjectTombstone } from '@/utils/rows';

// What travels between devices, in files, on the drive and through the server.

export type BackupSession = Omit<SessionRow, 'id' | 'cloud_dirty' | 'start_time'> & { start_time: number };
export type DeletedSession = Omit<SessionTombstone, 'cloud_dirty'>;
export type DeletedSubject = Omit<SubjectTombstone, 'cloud_dirty'>;

export const SESSION_FIELDS = [
  'date',
  'subject',
  'duration',
  'start_time',
  'end_time',
  'source',
  'notes',
  'edited_at',
  'pomodoro',
] as const;

export const DAY_KEY_RE = /^\d{4}-\d{2}-\d{2}$/;

/** Whether the calendar has this day. */
export const isDayKey = (text: string) => DAY_KEY_RE.test(text) && ymd(parseYmd(text)) === text;
