import type { DayKey, SessionRow } from '@/utils/records';

export { getAdjustedSession } from '@/utils/periods';

/** The longest note in UTF-16 code units, trimmed. */
export const MAX_NOTE_LENGTH = 500;

/** What a search looks at in one session. */
export interface SessionSearchEntry {
  words: string[];
  text: string;
}

export interface SessionDayGroup {
  date: DayKey;
  /** Seconds studied. */
  total: number;
  data: SessionRow[];
}

/** The note as it is stored: trimmed, null when empty. Throws a ManualSessionError when too long. */
export function normalizeNotes(_notes: string | null | undefined): string | null {
  throw new Error('not built yet');
}

export function sessionSearchEntry(_session: SessionRow, _today?: Date): SessionSearchEntry {
  throw new Error('not built yet');
}

/** The alternatives of a query, each a list of terms that must all match. */
export function parseSearchQuery(_query: string): string[][] {
  throw new Error('not built yet');
}

export function matchesSearch(_entry: SessionSearchEntry, _alternatives: string[][]): boolean {
  throw new Error('not built yet');
}

/** Latest day first, and latest session first within a day. */
export function groupSessionsByDay(_sessions: readonly SessionRow[]): SessionDayGroup[] {
  throw new Error('not built yet');
}
