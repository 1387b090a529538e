import type { DayKey, SessionRow, SessionTombstone, SubjectTombstone } from '@/utils/records';
import type { Database } from './database';

export async function getSessionById(_id: number, _db?: Database): Promise<SessionRow | null> {
  throw new Error('not built yet');
}

/** A day's sessions, latest first. */
export async function getSessionsByDate(_date: DayKey, _db?: Database): Promise<SessionRow[]> {
  throw new Error('not built yet');
}

/** The sessions from the first day to the last, both included, earliest first. */
export async function getSessionsInRange(
  _first: DayKey,
  _last: DayKey,
  _db?: Database,
): Promise<SessionRow[]> {
  throw new Error('not built yet');
}

/** All sessions, latest first. */
export async function getAllSessions(_db?: Database): Promise<SessionRow[]> {
  throw new Error('not built yet');
}

/** The seconds studied on a day. */
export async function getTotalDurationByDate(_date: DayKey, _db?: Database): Promise<number> {
  throw new Error('not built yet');
}

export async function getFirstSessionDate(_db?: Database): Promise<DayKey | null> {
  throw new Error('not built yet');
}

export async function getSessionCount(_db?: Database): Promise<number> {
  throw new Error('not built yet');
}

export async function getSessionIdByStartTime(
  _startMs: number | null | undefined,
  _db?: Database,
): Promise<number | null> {
  throw new Error('not built yet');
}

export async function getStreak(_db?: Database): Promise<number> {
  throw new Error('not built yet');
}

export async function getLongestStreak(_db?: Database): Promise<number> {
  throw new Error('not built yet');
}

/** Repairs yesterday and returns the streak, or null when there is nothing to repair or no repair left. */
export async function repairStreak(_db?: Database): Promise<number | null> {
  throw new Error('not built yet');
}

export async function getSessionTombstones(_db?: Database): Promise<Omit<SessionTombstone, 'cloud_dirty'>[]> {
  throw new Error('not built yet');
}

export async function getSubjectTombstones(_db?: Database): Promise<Omit<SubjectTombstone, 'cloud_dirty'>[]> {
  throw new Error('not built yet');
}

export async function pruneSessionTombstones(_maxAgeMs: number, _db?: Database): Promise<void> {
  throw new Error('not built yet');
}

export async function pruneSubjectTombstones(_maxAgeMs: number, _db?: Database): Promise<void> {
  throw new Error('not built yet');
}
