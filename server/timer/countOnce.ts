import { sum } from '@/core/numbers';
import { MIN_SAVED_MS } from '@/timer/link/protocol';
import type { Resume } from '@/utils/dayPieces';
import type { Story } from './stories';
import { type EndedRun, runUntil, type Timer, untilPause } from './timer';

/** A stretch of time in which a run goes. */
type Span = readonly [from: number, to: number];

/** A story without the time that counts for other ones. */
export interface CountedStory extends Story {
  /** The run that hasn't ended yet, as if it ended now. */
  readonly open?: EndedRun;
  /** The run or the break goes on, and the student hasn't left it for another story. */
  readonly isInHand: boolean;
}

interface Candidate {
  readonly story: Story;
  readonly run: EndedRun;
  readonly isOpen: boolean;
}

function spansOf({ start, studiedMs, resumes }: EndedRun): Span[] {
  const marks: readonly Resume[] = [[0, 0], ...resumes];
  return marks.map(([after, before], index) => {
    const length = (marks[index + 1]?.[1] ?? studiedMs) - before;
    return [start + after, start + after + length];
  });
}

const without = (spans: readonly Span[], [from, to]: Span): Span[] =>
  spans
    .flatMap(([start, end]): Span[] => [
      [start, Math.min(end, from)],
      [Math.max(start, to), end],
    ])
    .filter(([start, end]) => end > start);

const totalOf = (spans: readonly Span[]) => sum(spans.map(([from, to]) => to - from));

function openRun({ timer }: Story, now: number): EndedRun | undefined {
  if (timer.status === 'idle') return undefined;
  return timer.status === 'running' ? runUntil(timer, now) : untilPause(timer);
}

export const isGoing = ({ status, pomo }: Timer) => status === 'running' || !!pomo?.breakEnd;

/** When the story's last run ended or, if it still goes, now. */
export const goesUntil = (story: Story, now: number) => (openRun(story, now) ?? story.ended.at(-1))?.end ?? 0;

function candidatesOf(story: Story, now: number): Candidate[] {
  const open = openRun(story, now);
  return [...story.ended, ...(open ? [open] : [])].map((run) => ({
    story,
    run,
    isOpen: run === open,
  }));
}

/** The run with only these spans of its time; undefined when there are none. */
function reduced(run: EndedRun, spans: readonly Span[]): EndedRun | undefined {
  const last = spans.at(-1);
  if (!last) return undefined;
  let studiedMs = 0;
  const resumes = spans.map(([from, to]): Resume => {
    const before = studiedMs;
    studiedMs += to - from;
    return [from - run.start, before];
  });
  return { ...run, end: last[1], studiedMs, resumes, pomodoro: false };
}

/** The timer after its run was reduced. A countdown stays as its devices show it. */
function reducedTimer(timer: Timer, open: EndedRun, { start, end, studiedMs, resumes }: EndedRun): Timer {
  if (timer.targetMs !== null) return timer;
  const studied = timer.from.elapsedMs + studiedMs;
  if (timer.status === 'paused') return { ...timer, resumes, elapsedBefore: studied };
  // When the run goes on only from this very instant, its last span is still missing.
  const all = end < open.end ? [...resumes, [open.end - start, studiedMs] as const] : resumes;
  const [resumedAfter, before] = all.at(-1) ?? [0, 0];
  return {
    ...timer,
    resumes: all,
    // So it still ends at the same instant.
    capMs: timer.capMs - (open.studiedMs - studiedMs),
    elapsedBefore: timer.from.elapsedMs + before,
    runStartedAt: start + resumedAfter,
  };
}

/**
 * Counts each instant for one run only, the one that the student began last. An earlier run stands still meanwhile. It
 * goes on when the student is next seen with it, for until then its device ticked on by itself. In the story `shownId`,
 * which devices show now, that moment may still lie ahead, so there the run goes on at once.
 */
export function countOnce(
  stories: readonly Story[],
  shownId: number | undefined,
  now: number,
): CountedStory[] {
  const candidates = stories.flatMap((story) => candidatesOf(story, now));
  candidates.sort((a, b) => b.run.begunAt - a.run.begunAt);
  const counted = new Map<EndedRun, readonly Span[]>();
  const results = new Map<EndedRun, EndedRun | undefined>();

  /** The spans from each moment when the student was with a later run until they were back with this one. */
  const absences = (story: Story, { begunAt, end }: Pick<EndedRun, 'begunAt' | 'end'>, isOpen: boolean) =>
    candidates.flatMap((later): Span[] => {
      if (later.run.begunAt >= end) return [];
      const taken = counted.get(later.run) ?? [];
      if (later.story === story || later.run.begunAt <= begunAt || totalOf(taken) < MIN_SAVED_MS) return [];
      const mayGoOn = isOpen && isGoing(story.timer) && story.id === shownId && !later.run.isCapped;
      return taken.map(([from, to]) => [
        from,
        story.seenAfter(to) ?? (mayGoOn ? to : Number.POSITIVE_INFINITY),
      ]);
    });

  for (const { story, run, isOpen } of candidates) {
    const all = spansOf(run);
    const spans = absences(story, run, isOpen).reduce<readonly Span[]>(without, all);
    counted.set(run, spans);
    results.set(run, totalOf(spans) === totalOf(all) ? run : reduced(run, spans));
  }

  return stories.map((story) => {
    const { ended, timer } = story;
    const open = candidates.find((candidate) => candidate.story === story && candidate.isOpen)?.run;
    const left = open && results.get(open);
    return {
      ...story,
      ended: ended.flatMap((run) => results.get(run) ?? []),
      open: left,
      timer: left && left !== open ? reducedTimer(timer, open, left) : timer,
      isInHand:
        isGoing(timer) &&
        absences(story, { begunAt: timer.begunAt, end: now }, true).every(([, until]) => until <= now),
    };
  });
}
