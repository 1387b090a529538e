import { sum } from '@/core/numbers';
import type { Resume } from '@/utils/dayPieces';
import type { PomoState } from '@/utils/pomodoro';

// What a student with several devices has studied follows from their deeds alone: start, pause, resume, stop and skip.
//
// - `play.ts` makes runs of the deeds, in the order of their instants, however late they arrive. A run is its `start`, its
//   `begunAt` and its `spans`; all else follows from these.
// - `countOnce.ts` gives each instant to the run that was begun last. An earlier one stands still only for that time.
// - A stopwatch that no hand ended was over when the student began the next run.
// - Who opens a device and lets its run go on has done nothing. But a stop, a pause or such an end before it didn't hold,
//   if that was a moment ago, or if the run is next paused or ended there (`isMeant` in `play.ts`).
// - What the student deletes or shortens takes no time from other runs. What is deleted stays so, unless it went on later.
// - Devices show the open run that goes or, of several, that was begun last. The others end at that moment.

/** A stretch of time in which a run went. While it goes, it ends at `Infinity`. */
export type Span = readonly [from: number, to: number];

/** What a device tells of the student's choice and place when a run begins there. */
export interface Origin {
  readonly subject: string;
  /** When the subject's name came onto the device's list: an older subject may have had the same name. */
  readonly subjectSince?: number;
  readonly tz?: string;
  /** When the student's day began, in minutes, as the run did. The run is cut into days by that for good. */
  readonly dayStart?: number;
}

/** One run: a stopwatch, a countdown or a focus block. */
export interface Run extends Origin {
  /** Its id on the devices, and the start of its session. */
  readonly start: number;
  /** When the student last began it. Later blocks of a cycle also begin by themselves, which doesn't count. */
  readonly begunAt: number;
  readonly spans: readonly Span[];
  /** When the student last opened a device and let the run go on. */
  readonly seenAt?: number;
  /** Null for a stopwatch. */
  readonly targetMs: number | null;
  /** How long its spans are when it ends by itself. */
  readonly lengthMs: number;
  /** The cycle that the block belongs to, as it was meanwhile. */
  readonly cycle?: PomoState;
  /** Whether a hand ended it, or the cycle in its break, or else the clock or another run. Missing while it is open. */
  readonly endedBy?: 'hand' | 'itself';
}

export const totalOf = (spans: readonly Span[]) => sum(spans.map(([from, to]) => to - from));

export const without = (spans: readonly Span[], [from, to]: Span): Span[] =>
  spans
    .flatMap(([start, end]): Span[] => [
      [start, Math.min(end, from)],
      [Math.max(start, to), end],
    ])
    .filter(([start, end]) => end > start);

/** The spans as far as they lie before that instant. */
export const until = (spans: readonly Span[], at: number) => without(spans, [at, Number.POSITIVE_INFINITY]);

export const isGoing = ({ spans }: Run) => spans.at(-1)?.[1] === Number.POSITIVE_INFINITY;

/** Each time that the run went on, as sessions and devices know it. */
export const resumesOf = (start: number, spans: readonly Span[]): Resume[] =>
  spans
    .map(([from], index): Resume => [from - start, totalOf(spans.slice(0, index))])
    .filter(([afterMs]) => afterMs > 0);
