import { sum } from '@/core/numbers';
import { MIN_SAVED_MS } from '@/timer/link/protocol';
import type { Resume } from '@/utils/dayPieces';
import type { Story } from './stories';
import { type EndedRun, runUntil, type Timer, untilPause } from './timer';

/** A stretch of time in which a run goes. */
type Span = readonly [from: number, to: number];

/** A story after others have taken their share of its time. */
export interface CountedStory extends Story {
  /** Its present run, as if it ended now. */
  readonly open?: EndedRun;
  /** It goes, and the student hasn't left it for another one. */
  readonly isInHand: boolean;
}

interface Candidate {
  readonly story: Story;
  readonly run: EndedRun;
  /** When the student began it; a block that began by itself has the start before it. */
  readonly begunAt: number;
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

const lengthOf = (spans: readonly Span[]) => sum(spans.map(([from, to]) => to - from));

function openRun({ timer }: Story, now: number): EndedRun | undefined {
  if (timer.status === 'idle') return undefined;
  return timer.status === 'running' ? runUntil(timer, now) : untilPause(timer);
}

export const isGoing = ({ status, pomo }: Timer) => status === 'running' || !!pomo?.breakEnd;

/** When the story's last run ended or, if it still goes, now. */
export const goesUntil = (story: Story, now: number) => (openRun(story, now) ?? story.ended.at(-1))?.end ?? 0;

function candidatesOf(story: Story, now: number): Candidate[] {
  const { ended, names } = story;
  const open = openRun(story, now);
  return [...ended, ...(open ? [open] : [])].map((run) => ({
    story,
    run,
    begunAt: names.findLast((begun) => begun <= run.start) ?? run.start,
    isOpen: run === open,
  }));
}

/** What is left of a run; nothing, when others have taken it whole. */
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

/** The timer as its devices show it then. The length of a countdown stays as they have it. */
function reducedTimer(timer: Timer, { start, studiedMs, resumes }: EndedRun): Timer {
  if (timer.targetMs !== null) return timer;
  const [resumedAfter, before] = resumes.at(-1) ?? [0, 0];
  const isRunning = timer.status === 'running';
  return {
    ...timer,
    resumes,
    elapsedBefore: timer.from.elapsedMs + (isRunning ? before : studiedMs),
    runStartedAt: isRunning ? start + resumedAfter : null,
  };
}

/**
 * Counts each instant once, for the run that the student began last. An earlier one stands still meanwhile, and goes
 * on when the student is next seen with it: until then, its device ticked on by itself. Of the story that devices
 * `show` that isn't known yet, so it goes on at once.
 */
export function countOnce(stories: readonly Story[], shown: number | undefined, now: number): CountedStory[] {
  const candidates = stories.flatMap((story) => candidatesOf(story, now));
  candidates.sort((a, b) => b.begunAt - a.begunAt);
  const counted = new Map<EndedRun, readonly Span[]>();
  const results = new Map<EndedRun, EndedRun | undefined>();

  /** What later runs have taken of the time of this one. */
  const takenFrom = (story: Story, begunAt: number, isOpen: boolean) =>
    candidates.flatMap((later): Span[] => {
      const taken = counted.get(later.run) ?? [];
      const [, end] = taken.at(-1) ?? [0, 0];
      if (later.story === story || later.begunAt <= begunAt || lengthOf(taken) < MIN_SAVED_MS) return [];
      const mayGoOn = isOpen && story.id === shown && !later.run.isCapped;
      const backAt = story.seenAfter(end) ?? (mayGoOn ? end : Number.POSITIVE_INFINITY);
      return [...taken, [later.run.start, backAt]];
    });

  for (const { story, run, begunAt, isOpen } of candidates) {
    const all = spansOf(run);
    const spans = takenFrom(story, begunAt, isOpen).reduce<readonly Span[]>(without, all);
    counted.set(run, spans);
    results.set(run, lengthOf(spans) === lengthOf(all) ? run : reduced(run, spans));
  }

  return stories.map((story) => {
    const { ended, timer, begunAt } = story;
    const open = candidates.find((candidate) => candidate.story === story && candidate.isOpen)?.run;
    const left = open && results.get(open);
    return {
      ...story,
      ended: ended.flatMap((run) => results.get(run) ?? []),
      open: left,
      timer: left && left !== open ? reducedTimer(timer, left) : timer,
      isInHand: isGoing(timer) && takenFrom(story, begunAt, true).every(([, until]) => until <= now),
    };
  });
}
