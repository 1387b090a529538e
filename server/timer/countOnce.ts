import { MIN_SAVED_MS } from '@/timer/link/protocol';
import { createSameness } from '../sync/corrections';
import type { TimerSession } from '../sync/fileStory';
import { type Run, type Span, totalOf, until, without } from './run';
import type { Story } from './stories';

/** A run, with the parts of its spans that count. */
export type Counted = Run & { readonly counted: readonly Span[] };

/**
 * Returns what is left of a run's time after the student deleted or corrected its sessions. If a session from
 * 9:00 to 10:00 now ends at 9:30, the first half hour is left.
 */
function leftOf(
  spans: readonly Span[],
  sessions: readonly TimerSession[],
  { names, runs, corrections }: Story,
): readonly Span[] {
  const isSame = createSameness(
    names,
    runs.map(({ start }) => start),
  );
  const gone = sessions.filter(({ start_time }) =>
    corrections.some(({ start }) => isSame(start_time, start)),
  );
  const rest = gone.reduce(
    (left, { start_time, end_time }) => without(left, [start_time, end_time ?? start_time]),
    spans,
  );
  const corrected = corrections.flatMap(({ start, end }) =>
    end ? without(until(spans, end), [Number.NEGATIVE_INFINITY, start]) : [],
  );
  return [...rest, ...corrected];
}

/** Counts each instant only for the run that the student began last. Returns the runs of each story. */
export function countOnce(
  stories: readonly Story[],
  now: number,
  sessionsOf: (run: Counted) => readonly TimerSession[],
): Map<Story, Counted[]> {
  const runs = stories.flatMap((story) => story.runs.map((run) => ({ story, run })));
  runs.sort((a, b) => b.run.begunAt - a.run.begunAt || b.run.start - a.run.start);
  const results = new Map(stories.map((story) => [story, [] as Counted[]]));
  const taken: Span[] = [];
  /** The `begunAt` of each run that has enough time left to count, latest first. */
  const begins: number[] = [];
  for (const { story, run } of runs) {
    // A stopwatch that nobody stopped ends when the next run begins, and doesn't go on when that one ends.
    const isForgotten = run.targetMs === null && run.endedBy === 'itself';
    const wentOnAt = Math.max(run.spans.at(-1)?.[0] ?? 0, run.seenAt ?? 0);
    const next = begins.findLast((at) => at > wentOnAt) ?? Number.POSITIVE_INFINITY;
    const own = isForgotten ? until(run.spans, next) : run.spans;
    const counted = { ...run, counted: taken.reduce<readonly Span[]>(without, own) };
    results.get(story)!.unshift(counted);
    const spans = until(counted.counted, now);
    const sessions = story.corrections.length > 0 ? sessionsOf({ ...counted, counted: spans }) : [];
    const left = leftOf(spans, sessions, story);
    if (totalOf(left) < MIN_SAVED_MS) continue;
    taken.push(...left);
    begins.push(run.begunAt);
  }
  return results;
}
