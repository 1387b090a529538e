import { sum } from '@/core/numbers';
import type { Resume } from '@/utils/dayPieces';
import type { PomoState } from '@/utils/pomodoro';

// A student's study time follows from their deeds on all devices: start, pause, resume, stop, skip and end.
//
// - `play.ts` turns the deeds into runs, in the order in which they were done, however late they arrive. A
//   run's `start`, `begunAt` and `spans` say when it was studied.
// - `countOnce.ts` counts each instant for the run that was begun last. Earlier runs get none of that time.
// - A stopwatch that nobody stopped was over when the student began the next run.
// - Opening a device and letting its run go on is no deed. But it undoes a stop, a pause or the end of such a
//   stopwatch if that was only minutes ago, or if the run is next paused or ended on that device (`isMeant`).
// - Time that the student deletes or cuts off is free for other runs. A deleted session stays deleted, unless
//   its run went on later.
// - If several runs are open, devices show the latest that is going (see `chooseShown`), and the others end.

/** A period in which a run was going. While the run is going, its last span ends at `Infinity`. */
export type Span = readonly [from: number, to: number];

/** What a device reports when a run begins there: its subject, time zone and day start. */
export interface Origin {
  readonly subject: string;
  /** When the device's list got a subject of this name: an older one may have had the same name. */
  readonly subjectSince?: number;
  readonly tz?: string;
  /**
   * The day start when the run began, in minutes. It splits the run into days, even if the student changes it
   * later.
   */
  readonly dayStart?: number;
}

/** One run: a stopwatch, a countdown or a focus block. */
export interface Run extends Origin {
  /** Its id on the devices, and the start of its session. */
  readonly start: number;
  /** When the student began the run. A block that began by itself has this from the block before it. */
  readonly begunAt: number;
  readonly spans: readonly Span[];
  /** When the student last opened a device and let the run go on. */
  readonly seenAt?: number;
  /** Null for a stopwatch. */
  readonly targetMs: number | null;
  /** The run ends by itself when its spans have this total length. */
  readonly lengthMs: number;
  /** For a focus block: the state of its cycle during the block. */
  readonly cycle?: PomoState;
  /**
   * 'hand': the student ended it, had paused it before another run ended it, or ended its cycle in the break
   * after it. 'itself': the clock or another run ended it while it was going. Missing while it is open.
   */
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

/** Returns the parts of the spans before `at`. */
export const until = (spans: readonly Span[], at: number) => without(spans, [at, Number.POSITIVE_INFINITY]);

export const isGoing = ({ spans }: Run) => spans.at(-1)?.[1] === Number.POSITIVE_INFINITY;

/** Lists when the run went on after pauses, in the form that sessions and devices use. */
export const resumesOf = (start: number, spans: readonly Span[]): Resume[] =>
  spans
    .map(([from], index): Resume => [from - start, totalOf(spans.slice(0, index))])
    .filter(([afterMs]) => afterMs > 0);
