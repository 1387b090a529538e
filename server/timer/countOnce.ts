import { MIN_SAVED_MS } from '@/timer/link/protocol';
import { createSameness } from '../sync/corrections';
import type { TimerSession } from '../sync/fileStory';
import { type Run, type Span, totalOf, until, without } from './run';
import type { Story } from './stories';

/** A run, and what counts of its spans. */
export type Counted = Run & { readonly counted: readonly Span[] };

/**
 * What the student left of a run's time when they deleted or corrected its sessions: the first half hour of one from 9:00
 * to 10:00 that now ends at 9:30.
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

/** Counts each instant for the run that the student began last. Returns the runs of each story. */
export function countOnce(
  stories: readonly Story[],
  now: number,
  sessionsOf: (run: Counted) => readonly TimerSession[],
): Map<Story, Counted[]> {
  const runs = stories.flatMap((story) => story.runs.map((run) => ({ story, run })));
  runs.sort((a, b) => b.run.begunAt - a.run.begunAt || b.run.start - a.run.start);
  const results = new Map(stories.map((story) => [story, [] as Counted[]]));
  const taken: Span[] = [];
  /** When the runs were begun that left something, latest first. */
  const begins: number[] = [];
  for (const { story, run } of runs) {
    // A stopwatch from 9:00 that nobody stopped was over at 10:00, when the student began the next run. It doesn't go
    // on when that ends.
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
