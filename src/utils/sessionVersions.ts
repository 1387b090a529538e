import { SECOND_MS } from '@/core/time';
import type { SessionRecord } from './rows';

type Stamps = Pick<SessionRecord, 'timed_at' | 'edited_at' | 'entered_at'>;

/** What the student corrects as one: when it was, and how long. */
const TIMES = ['moved_to', 'end_time', 'duration', 'date', 'utc_offset', 'source'] as const;
const LABEL = ['subject', 'notes'] as const;

export type SessionChange = Partial<Pick<SessionRecord, (typeof TIMES)[number] | (typeof LABEL)[number]>>;

const timesStamp = ({ timed_at, edited_at }: Stamps) => timed_at ?? edited_at ?? 0;
const labelStamp = ({ edited_at }: Stamps) => edited_at ?? 0;

/**
 * The stamp of what is done to a session now: later than all that was done to it before, even by a clock that is
 * ahead. By a second, for a correction of the times raises the label's stamp by a millisecond.
 */
export const nextStamp = (now: number, { timed_at, edited_at, entered_at }: Stamps) =>
  Math.max(now, Math.max(timed_at ?? 0, edited_at ?? 0, entered_at ?? 0) + SECOND_MS);

/** A session after the student's change, or undefined when it changes nothing. */
export function changed<Row extends SessionRecord>(
  row: Row,
  change: SessionChange,
  now: number,
): Row | undefined {
  const next = { ...row, ...change };
  const isRetimed = TIMES.some((name) => next[name] !== row[name]);
  const isRelabelled = LABEL.some((name) => next[name] !== row[name]);
  if (!isRetimed && !isRelabelled) return undefined;
  const stamp = nextStamp(now, row);
  return {
    ...next,
    timed_at: isRetimed ? stamp : timesStamp(row),
    edited_at: isRelabelled ? stamp : labelStamp(row) + 1,
  };
}

const FIELDS = [...TIMES, ...LABEL, 'edited_at', 'timed_at', 'entered_at', 'pomodoro', 'run'] as const;

export const isSameVersion = (a: SessionRecord, b: SessionRecord) =>
  FIELDS.every((name) => (a[name] ?? null) === (b[name] ?? null));

/**
 * What two versions of one session make together: the later times and the later label, so that a note written
 * here and a correction made there both live. On a tie the first one holds.
 */
export function joined(first: SessionRecord, second: SessionRecord): SessionRecord {
  const times = timesStamp(second) > timesStamp(first) ? second : first;
  const label = labelStamp(second) > labelStamp(first) ? second : first;
  return {
    ...times,
    // Older versions, and the server where it doesn't know, leave it out.
    utc_offset: times.utc_offset ?? first.utc_offset ?? second.utc_offset,
    subject: label.subject,
    notes: label.notes,
    edited_at: label.edited_at,
    timed_at: times === label ? times.timed_at : timesStamp(times),
    // The server knows which blocks of a shared cycle were whole.
    pomodoro: first.pomodoro ?? (first.run ? null : second.pomodoro),
    entered_at: Math.max(first.entered_at ?? 0, second.entered_at ?? 0) || null,
    run: first.run ?? second.run,
  };
}
