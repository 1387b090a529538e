import { SECOND_MS } from '@/core/time';
import type { SessionRecord } from './rows';

export const STAMPS = ['timed_at', 'noted_at', 'edited_at'] as const;
type Part = (typeof STAMPS)[number];

/**
 * The columns of a session that devices exchange, each with the stamp that says when it was last corrected.
 * Columns that the student corrects together share a stamp. For those without one, `joined` has rules of its
 * own.
 */
const STAMP_OF = {
  date: 'timed_at',
  subject: 'edited_at',
  duration: 'timed_at',
  start_time: null,
  end_time: 'timed_at',
  source: 'timed_at',
  notes: 'noted_at',
  edited_at: null,
  pomodoro: null,
  moved_to: 'timed_at',
  utc_offset: 'timed_at',
  entered_at: null,
  timed_at: null,
  noted_at: null,
  story: null,
} as const satisfies Record<keyof SessionRecord, Part | null>;

type Field = keyof typeof STAMP_OF;
type Corrected = { [Name in Field]: (typeof STAMP_OF)[Name] extends Part ? Name : never }[Field];

export const SESSION_FIELDS = Object.keys(STAMP_OF) as Field[];

type Stamps = Pick<SessionRecord, Part | 'entered_at'>;

export type SessionChange = Partial<Pick<SessionRecord, Corrected>>;

const stampOf = (row: Stamps, part: Part) => row[part] ?? row.edited_at ?? 0;

/**
 * Returns the stamp for a change made now: at least a second later than those of all earlier changes, even if
 * they were made by a clock that is ahead. A whole second, because `changed` adds a millisecond to the stamp
 * of an unchanged subject, and that must never outdo a real change.
 */
export const nextStamp = (now: number, { timed_at, noted_at, edited_at, entered_at }: Stamps) =>
  Math.max(now, Math.max(timed_at ?? 0, noted_at ?? 0, edited_at ?? 0, entered_at ?? 0) + SECOND_MS);

/**
 * Returns a session after the student's change, or undefined if nothing changes. If the subject stays the
 * same, its stamp only rises by a millisecond, or to 1 if it had none: `edited_at` then marks the session as
 * edited, but a subject that was chosen on another device, say at 9:00, is still the later one.
 */
export function changed<Row extends SessionRecord>(
  row: Row,
  change: SessionChange,
  now: number,
): Row | undefined {
  const next = { ...row, ...change };
  const isChanged = (part: Part) =>
    SESSION_FIELDS.some((name) => STAMP_OF[name] === part && next[name] !== row[name]);
  if (!STAMPS.some(isChanged)) return undefined;
  const stamp = nextStamp(now, row);
  return {
    ...next,
    timed_at: isChanged('timed_at') ? stamp : stampOf(row, 'timed_at'),
    noted_at: isChanged('noted_at') ? stamp : stampOf(row, 'noted_at'),
    edited_at: isChanged('edited_at') ? stamp : stampOf(row, 'edited_at') + 1,
  };
}

export const isSameVersion = (a: SessionRecord, b: SessionRecord) =>
  SESSION_FIELDS.every((name) => (a[name] ?? null) === (b[name] ?? null));

/**
 * Joins two versions of one session. The result has the later times, the later note and the later subject, so
 * that corrections from two devices are both kept. If the stamps are equal, the first version wins.
 */
export function joined(first: SessionRecord, second: SessionRecord): SessionRecord {
  const later = (part: Part) => (stampOf(second, part) > stampOf(first, part) ? second : first);
  const latest = { timed_at: later('timed_at'), noted_at: later('noted_at'), edited_at: later('edited_at') };
  const { timed_at: times, noted_at: noted, edited_at: label } = latest;
  const others: Required<Omit<SessionRecord, Corrected>> = {
    start_time: first.start_time,
    edited_at: label.edited_at,
    // Times and notes without a stamp of their own go by `edited_at`. If that now comes from the other
    // version, they get the `edited_at` of their own version as their stamp.
    timed_at: times === label ? times.timed_at : stampOf(times, 'timed_at'),
    noted_at: noted === label ? noted.noted_at : stampOf(noted, 'noted_at'),
    // If the first version is of a shared cycle (`story`), only its mark counts: the server knows which blocks
    // were whole.
    pomodoro: first.pomodoro ?? (first.story ? null : second.pomodoro),
    entered_at: Math.max(first.entered_at ?? 0, second.entered_at ?? 0) || null,
    story: first.story ?? second.story,
  };
  const next = { ...first, ...others };
  for (const name of SESSION_FIELDS) {
    const stamp = STAMP_OF[name];
    if (stamp) (next as Record<Field, unknown>)[name] = latest[stamp][name];
  }
  // Older versions of the app leave the offset out, and so does the server if it doesn't know it.
  next.utc_offset ??= first.utc_offset ?? second.utc_offset;
  return next;
}
