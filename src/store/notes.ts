import { i18nLanguage, t } from '@/core/i18n';
import { localeTag } from '@/core/locale';
import { parseYmd, shiftDay, todayDate, ymd } from '@/utils/dayKeys';
import { formatDateParts } from '@/utils/format';
import { groupBy, sumSeconds } from '@/utils/periods';
import type { DayKey, SessionRow } from '@/utils/rows';
import { ManualSessionError } from './manualSessionError';

/** The longest note in UTF-16 code units, trimmed. */
export const MAX_NOTE_LENGTH = 500;

/** What a search looks at in one session: its words in lower case. */
export type SessionSearchEntry = string;

export interface SessionDayGroup {
  date: DayKey;
  /** Seconds studied. */
  total: number;
  data: SessionRow[];
}

/** The note as it is stored: trimmed, and null when it is empty. */
export function normalizeNotes(notes: string | null | undefined): string | null {
  const note = notes?.trim();
  if (!note) return null;
  if (note.length > MAX_NOTE_LENGTH) {
    throw new ManualSessionError(t('sessions.errors.noteTooLong', { max: MAX_NOTE_LENGTH }));
  }
  return note;
}

// Many sessions share a day, and formatting dates is slow.
const knownDays = new Map<DayKey, string>();
let knownFor = '';

/** The words that find a day: its key, numbers and names. */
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
  const words = [
    ...[date, year, month, Number(month), day, Number(day)],
    ...names.map((name) => formatDateParts(midnight, name)),
    relativeDayWords(date, ymd(today)),
  ].join(' ');
  knownDays.set(date, words);
  return words;
}

function relativeDayWords(date: DayKey, today: DayKey): string {
  if (date === today) return `today ${t('time.today')}`;
  return date === shiftDay(today, -1) ? `yesterday ${t('time.yesterday')}` : '';
}

/** Makes alike what is typed alike: the Turkish i in all its forms, and words with and without joiners. */
const fold = (text: string) =>
  text
    .toLowerCase()
    .replace(/ı|i\u0307/g, 'i')
    .replace(/[\u200b-\u200f]/g, '');

/** The search index of a session. */
export function sessionSearchEntry(
  { subject, notes, date }: Pick<SessionRow, 'subject' | 'notes' | 'date'>,
  today = todayDate(),
): SessionSearchEntry {
  return fold(`${subject} ${notes ?? ''} ${dayWords(date, today)}`);
}

/**
 * A number must be a whole word: 3 finds the third, March and "Unit 3:", but not the 13th. Scripts without upper and
 * lower case write words around a number without blanks.
 */
const toTerm = (word: string) =>
  /^[0-9]+$/.test(word) ? new RegExp(`${word}(?<![\\p{Ll}\\p{N}]${word})(?![\\p{Ll}\\p{N}])`, 'u') : word;

/** The alternatives of a query, each a list of terms that must all match. */
export const parseSearchQuery = (query: string) =>
  fold(query)
    .split(/[,，、،]/)
    .map((alternative) =>
      alternative
        .split(/[\s/.-]+/)
        .filter(Boolean)
        .map(toTerm),
    )
    .filter((terms) => terms.length > 0);

export const matchesSearch = (entry: SessionSearchEntry, alternatives: ReturnType<typeof parseSearchQuery>) =>
  alternatives.some((terms) =>
    terms.every((term) => (typeof term === 'string' ? entry.includes(term) : term.test(entry))),
  );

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
