import type { DayKey, SessionRow } from '@/utils/records';
import type { Database } from './database';

/** The most seconds that one session holds. */
export const MAX_SESSION_SECONDS = 86_400;

/** One study day's share of a run. */
export interface DayPiece {
  date: DayKey;
  startMs: number;
  endMs: number;
  durationSec: number;
}

export type NewSession = Pick<SessionRow, 'date' | 'subject' | 'duration' | 'start_time' | 'end_time'> &
  Partial<Pick<SessionRow, 'source' | 'notes' | 'edited_at' | 'pomodoro'>>;

/** Stores a session unless one with its start exists; that one still takes the pomodoro mark. */
export async function saveSession(_session: NewSession, _db?: Database): Promise<void> {
  throw new Error('not built yet');
}

/** Cuts a run where study days begin. */
export function splitAtDayBoundaries(_startMs: number, _endMs: number, _studiedSec: number): DayPiece[] {
  throw new Error('not built yet');
}

/** Stores a finished run, one session for each study day. Saving the same run again adds nothing. */
export async function saveTimerSession(
  _subject: string,
  _startMs: number,
  _endMs: number,
  _studiedSec: number,
  _options?: { pomodoro?: boolean },
  _db?: Database,
): Promise<void> {
  throw new Error('not built yet');
}

/** Cuts the stored sessions that run across a day boundary and returns how many there were. */
export async function splitOverrunSessions(_db?: Database): Promise<number> {
  throw new Error('not built yet');
}

/** The same, once in the life of a database. */
export async function splitOverrunSessionsOnce(): Promise<number> {
  throw new Error('not built yet');
}

/** Files every session under its study day again, after the day start changed; returns how many moved. */
export async function rederiveSessionDays(_db?: Database): Promise<number> {
  throw new Error('not built yet');
}
