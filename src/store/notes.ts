import { i18nLanguage, t } from '@/core/i18n';
import { localeTag } from '@/core/locale';
import { parseYmd, shiftDay, todayDate, ymd } from '@/utils/dayKeys';
import { formatDateParts } from '@/utils/format';
import { groupBy, sumSeconds } from '@/utils/periods';
import type { DayKey, SessionRow } from '@/utils/rows';
import { fold } from '@/utils/search';
import { ManualSessionError } from './manualSessionError';

/** The greatest length of a note without the spaces around it, in UTF-16 code units. */
export const MAX_NOTE_LENGTH = 500;

/** The text by which a session is found: its subject, note and day, prepared with `fold`. */
export type SessionSearchEntry = string;

export interface SessionDayGroup {
  date: DayKey;
  /** Seconds studied. */
  total: number;
  data: SessionRow[];
}

/** Returns the note as it is stored: trimmed, or null if it is empty. */
export function normalizeNotes(notes: string | null | undefined): string | null {
  const note = notes?.trim();
  if (!note) return null;
  if (note.length > MAX_NOTE_LENGTH) {
    throw new ManualSessionError(t('sessions.errors.noteTooLong', { max: MAX_NOTE_LENGTH }));
  }
  return note;
}

// Caches the result of `dayWords`, because many sessions share a day, and formatting dates is slow.
const knownDays = new Map<DayKey, string>();
let knownFor = '';

/** Returns the words by which a day can be found: its key, numbers and names. */
function dayWords(date: DayKey, today: Date): string {
  const circumstances = `${localeTag()} ${i18nLanguage()} ${today.getTime()}`;
  if (circumstances !== knownFor) {
    knownDays.clear();
    knownFor = circumstances;
  }
  const known = knownDays.get(date);
  if (known) return known;
  const [year = '', month = '', day = ''] = date.split('-');
  const midnight = parseYmd(date);
  const names = [{ month: 'long' }, { month: 'short' }, { weekday: 'long' }] as const;
  const words = fold(
    [
      ...[date, year, month, Number(month), day, Number(day)],
      ...names.map((name) => formatDateParts(midnight, name)),
      relativeDayWords(date, ymd(today)),
    ].join(' '),
  );
  knownDays.set(date, words);
  return words;
}

function relativeDayWords(date: DayKey, today: DayKey): string {
  if (date === today) return `today ${t('time.today')}`;
  return date === shiftDay(today, -1) ? `yesterday ${t('time.yesterday')}` : '';
}

export function sessionSearchEntry(
  { subject, notes, date }: Pick<SessionRow, 'subject' | 'notes' | 'date'>,
  today = todayDate(),
): SessionSearchEntry {
  return `${fold(`${subject} ${notes ?? ''}`)} ${dayWords(date, today)}`;
}

type SearchTerm = (entry: SessionSearchEntry) => boolean;

/**
 * Matches a number only if it stands by itself: 3 finds the third, March and "Unit 3:", but not the 13th,
 * "1.3" or "3:45". Letters without upper and lower case may touch it, because their scripts write words
 * around a number without spaces.
 */
function toNumber(digits: string): SearchTerm {
  const before = `(?<!(?:[\\p{Ll}\\p{N}]|[0-9][.,:/-])${digits})`;
  const number = new RegExp(`${digits}${before}(?![\\p{Ll}\\p{N}]|[.,:/-][0-9])`, 'u');
  return (entry) => number.test(entry);
}

/**
 * Turns a word of the query into a search term. A word that looks like a date also matches in any other order
 * of its parts.
 */
function toTerm(word: string): SearchTerm {
  const parts = word.split(/[/.-]+/).filter(Boolean);
  const terms = parts.map((part) =>
    /^[0-9]+$/.test(part) ? toNumber(part) : (entry: SessionSearchEntry) => entry.includes(part),
  );
  return (entry) => (parts.length > 1 && entry.includes(word)) || terms.every((finds) => finds(entry));
}

/** Splits a query at its commas into alternatives. Each is a list of terms that must all match. */
export const parseSearchQuery = (query: string) =>
  fold(query)
    .split(/[,，、،]/)
    .map((alternative) =>
      alternative
        .split(/\s+/)
        .filter((word) => /[^/.-]/.test(word))
        .map(toTerm),
    )
    .filter((terms) => terms.length > 0);

export const matchesSearch = (entry: SessionSearchEntry, alternatives: SearchTerm[][]) =>
  alternatives.some((terms) => terms.every((finds) => finds(entry)));

/** Latest day first, and the latest session first within a day. */
export function groupSessionsByDay(sessions: readonly SessionRow[]): SessionDayGroup[] {
  return [...groupBy(sessions, 'date')]
    .sort(([a], [b]) => (a < b ? 1 : -1))
    .map(([date, data]) => ({
      date,
      total: sumSeconds(data),
      data: data.sort((a, b) => (b.shown_start ?? 0) - (a.shown_start ?? 0) || b.id - a.id),
    }));
}
