import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';

/** All pomodoro cycles of these tests. */
const FOCUS_MS = 25 * MINUTE_MS;
const SHORT_MS = 5 * MINUTE_MS;
const LONG_MS = 15 * MINUTE_MS;
const BLOCKS = 4;
/** A cycle that waits for the student is given up. */
const PATIENCE_MS = 2 * HOUR_MS;
const SHORTEST_MS = 5 * SECOND_MS;
/** Starts on two devices that are closer than this are one. */
const TWINS_MS = MINUTE_MS;

export interface Start {
  /** Only for a countdown. */
  readonly lengthMs?: number;
  readonly isCycle?: boolean;
  readonly capMs: number;
}

type Deed = { readonly at: number; readonly run: Run; readonly by: View } & (
  | ({ readonly type: 'start' } & Start)
  | { readonly type: 'pause' | 'stop' }
  /**
   * The student goes on from what the device showed. To see a run going, and to let it go on, counts like that too.
   */
  | {
      readonly type: 'resume' | 'skip' | 'see';
      readonly shown: Pick<Course, 'phase' | 'elapsed' | 'done' | 'breakLeft'>;
    }
  /** The device signs out. */
  | { readonly type: 'leave' }
  | { readonly type: 'cap'; readonly capMs: number }
);

/** A run or a cycle, known by nothing but its deeds. */
interface Run {
  /** It began and ended on a device that was signed out: others never hear of it as a run. */
  isPrivate: boolean;
  /** How many of its blocks ended before the account heard of it; undefined while it hasn't. */
  ownBlocks?: number;
}

type Phase = 'running' | 'paused' | 'break' | 'break paused' | 'ready' | 'over';
type Span = readonly [from: number, to: number];

const isOpen = (phase: Phase) => phase !== 'over';
const countsOn = (phase: Phase) => phase === 'running' || phase === 'break';

interface Stretch {
  readonly run: Run;
  /** The spans of the whole block that the stretch belongs to. */
  readonly spans: readonly Span[];
  readonly isPrivate: boolean;
  readonly begunAt: number;
  readonly from: number;
  readonly to: number;
}

/** They don't make the device the one that the student used last. */
const NO_USE: readonly Deed['type'][] = ['leave', 'cap', 'see'];
const GO_ON: readonly Deed['type'][] = ['start', 'resume', 'skip', 'see'];
const lengthOf = (spans: readonly Span[]) => spans.reduce((sum, [from, to]) => sum + to - from, 0);

interface Course {
  readonly phase: Phase;
  /** What was studied in the present run or block. */
  readonly elapsed: number;
  /** How many blocks are done. */
  readonly done: number;
  readonly breakLeft: number;
  readonly blocks: readonly Span[][];
  readonly isLeft: boolean;
  /** When it next changes by itself. */
  readonly next: number;
}

/** What the deeds make of a run by that instant, played in the order of theirs. */
function play(deeds: readonly Deed[], until: number): Course {
  const blocks: Span[][] = [];
  let phase = 'over' as Phase;
  let [since, studied, breakLeft, done, capMs] = [0, 0, 0, 0, 0];
  let first: Start | undefined;
  let doneAtDeed = 0;
  let lastBy: View | undefined;
  let isLeft = false;

  const limit = () => (first?.isCycle ? FOCUS_MS : (first?.lengthMs ?? capMs));
  function change(next: Phase, at: number): void {
    if (phase === 'running') {
      blocks.at(-1)?.push([since, at]);
      studied += at - since;
    }
    if (phase === 'break') breakLeft -= at - since;
    [phase, since] = [next, at];
  }
  function beginBlock(at: number): void {
    change('running', at);
    blocks.push([]);
    studied = 0;
  }
  function nextChange(): number {
    if (phase === 'running') return since + Math.max(0, limit() - studied);
    if (phase === 'break') return since + breakLeft;
    return phase === 'break paused' || phase === 'ready' ? since + PATIENCE_MS : Number.POSITIVE_INFINITY;
  }
  function pass(now: number): void {
    for (let at = nextChange(); at <= now; at = nextChange()) {
      if (phase === 'running') {
        change(first?.isCycle ? 'break' : 'over', at);
        done += 1;
        breakLeft = done === BLOCKS ? LONG_MS : SHORT_MS;
      } else if (phase === 'break' && done < BLOCKS) beginBlock(at);
      else change(phase === 'break' ? 'ready' : 'over', at);
    }
  }

  function obey(deed: Deed): void {
    const { at } = deed;
    const isOver = phase === 'over';
    const isStopwatch = !first?.isCycle && !first?.lengthMs;
    const isPaused = phase === 'paused' || phase === 'break paused';
    if (deed.type === 'start') {
      if (isPaused) change('running', at);
      if (first) return;
      first = deed;
      capMs = deed.capMs;
      beginBlock(at);
    } else if (deed.type === 'see' && countsOn(phase)) return;
    else if (deed.type === 'see' && deed.shown.phase === 'break') {
      ({ done, breakLeft } = deed.shown);
      change('break', at);
    } else if (
      (deed.type === 'resume' || deed.type === 'see') &&
      (isOver || (deed.shown.phase === 'paused' && phase !== 'paused' && phase !== 'running'))
    ) {
      // The device hadn't heard how it went on: the student studies again, and the cycle goes on from its last deed.
      blocks.push([]);
      done = doneAtDeed;
      studied = isStopwatch ? Math.min(studied, deed.shown.elapsed) : deed.shown.elapsed;
      change(deed.shown.phase === 'break paused' ? 'break' : 'running', at);
    } else if (deed.type === 'resume' || deed.type === 'see') {
      // It ends by what its device shows.
      if (phase === 'paused' && isStopwatch) capMs += Math.max(0, studied - deed.shown.elapsed);
      else if (phase === 'paused') studied = deed.shown.elapsed;
      if (isPaused) change(phase === 'paused' ? 'running' : 'break', at);
    } else if (deed.type === 'skip') {
      if (phase === 'running') return;
      if (done === BLOCKS) done = 0;
      beginBlock(at);
    } else if (isOver) return;
    else if (deed.type === 'stop') change('over', at);
    else if (deed.type === 'cap') {
      capMs = deed.capMs;
      // It ends the run, but takes nothing of it away.
      if (at >= nextChange() || (phase === 'paused' && studied >= limit())) change('over', at);
    } else if (countsOn(phase)) change(phase === 'running' ? 'paused' : 'break paused', at);
  }

  for (const deed of [...deeds].sort((a, b) => a.at - b.at)) {
    pass(deed.at);
    // Only the device that the student used last takes the run along.
    if (deed.type === 'leave' && deed.by !== lastBy) continue;
    obey(deed);
    doneAtDeed = done;
    isLeft = deed.type === 'leave' || (isLeft && deed.type === 'pause');
    if (!NO_USE.includes(deed.type)) lastBy = deed.by;
  }
  pass(until);
  const elapsed = studied + (phase === 'running' ? until - since : 0);
  const next = nextChange();
  if (phase === 'break') breakLeft = next - until;
  if (phase === 'running') blocks.at(-1)?.push([since, until]);
  return { phase, elapsed, done, breakLeft, blocks, isLeft, next };
}

/** What one device shows, and what it knows of. */
export interface View {
  run?: Run;
  known: Set<Deed>;
  isSignedIn: boolean;
  signedOutAt: number;
  capMs: number;
  /** A sign-out that the account has yet to hear of. */
  farewell?: Deed;
  /** Since when the student has had this run before their eyes. */
  seenFrom: number;
}

/**
 * What a student with several devices really studies. It knows every deed with its true instant, which device knew of
 * which, and the one rule: a run is what the deeds from all devices make of it, in the order of their instants.
 */
export function createDiary(dayStartMs = 0) {
  const all = new Set<Deed>();
  /** What the account has been told. */
  const told = new Set<Deed>();
  /** The sign-outs that a return has undone. */
  const undone = new Set<Deed>();
  let newestCapMs: number | undefined;
  let shown: Run | undefined;
  let chosenAt = 0;

  const dayOf = (at: number) => Math.floor((at - dayStartMs) / DAY_MS);
  const runsIn = (deeds: Iterable<Deed>) => [...new Set([...deeds].map(({ run }) => run))];
  const courseOf = (run: Run, deeds: Iterable<Deed>, now: number) =>
    play(
      [...deeds].filter((deed) => deed.run === run),
      now,
    );
  const deedsOf = (run: Run, deeds: Iterable<Deed>, types: readonly Deed['type'][]) =>
    [...deeds].filter((deed) => deed.run === run && types.includes(deed.type));
  const lastOf = (deeds: readonly Deed[]) => Math.max(0, ...deeds.map(({ at }) => at));
  /** When the student last began the run, or one of its blocks. */
  function begunAt(run: Run, deeds: Iterable<Deed>, now: number, by = now): number {
    const begins = courseOf(run, deeds, now).blocks.map(([first]) => first?.[0] ?? 0);
    const deed = lastOf(
      deedsOf(run, deeds, ['start', 'skip']).filter(({ at }) => at <= by && begins.includes(at)),
    );
    // For the account, a run begins with the block in which it hears of it.
    return Math.max(deed, (run.ownBlocks && begins[run.ownBlocks]) || 0);
  }
  const lastStart = (run: Run) => lastOf(deedsOf(run, all, ['start']));

  /** Whoever has left a run for one begun later is back when they do something to it, or see it go. */
  function isWith(
    run: Run,
    begun: number,
    deeds: Iterable<Deed>,
    past: readonly Stretch[],
    now: number,
  ): boolean {
    const left = past.findLast((other) => other.run !== run && !other.isPrivate && other.begunAt > begun);
    const since = deedsOf(run, deeds, GO_ON).filter(({ at }) => left && at > left.to && at <= now);
    return !left || since.length > 0;
  }

  /** What the student studied when: of several runs that go, the one begun last. */
  function studied(deeds: Iterable<Deed>, now: number): Stretch[] {
    const blocks = runsIn(deeds).flatMap((run) => {
      const { phase, blocks } = courseOf(run, deeds, now);
      return blocks
        .map((spans, index) => ({
          run,
          spans,
          isPrivate: run.isPrivate || index < (run.ownBlocks ?? blocks.length),
          begunAt: begunAt(run, deeds, now, spans[0]?.[0]),
          // Nobody knows yet whether the student is back.
          mayGoOn: run === shown && countsOn(phase) && index === blocks.length - 1,
        }))
        .filter(({ spans }) => lengthOf(spans) >= SHORTEST_MS);
    });
    const stretches: Stretch[] = blocks
      .filter(({ isPrivate }) => isPrivate)
      .flatMap((block) => block.spans.map(([from, to]) => ({ ...block, from, to })));
    const shared = blocks.filter(({ isPrivate }) => !isPrivate).sort((a, b) => b.begunAt - a.begunAt);
    const instants = [...shared.flatMap(({ spans }) => spans.flat()), ...[...deeds].map(({ at }) => at)];
    const order = [...new Set(instants)].sort((a, b) => a - b);
    for (const [index, from] of order.entries()) {
      const to = order[index + 1] ?? from;
      const inHand = shared.find(
        ({ run, spans, begunAt, mayGoOn }) =>
          spans.some(([start, end]) => start <= from && end >= to) &&
          (isWith(run, begunAt, deeds, stretches, from) ||
            (mayGoOn && lastOf(deedsOf(run, deeds, GO_ON)) <= from)),
      );
      if (inHand) stretches.push({ ...inHand, from, to });
    }
    return stretches;
  }

  function note(view: View, deed: Deed): void {
    all.add(deed);
    view.known.add(deed);
  }

  function tell(deed: Deed): void {
    all.add(deed);
    told.add(deed);
  }

  function report({ known }: View): void {
    for (const deed of known) if (!deed.run.isPrivate && !undone.has(deed)) told.add(deed);
  }

  /** It holds for a stopwatch that is going, too. */
  function setCap(view: View, capMs: number, at: number): void {
    const { run } = view;
    view.capMs = capMs;
    const [first] = (run ? deedsOf(run, all, ['start']) : []) as unknown as Start[];
    if (run && first && !first.isCycle && !first.lengthMs)
      note(view, { type: 'cap', at, run, by: view, capMs });
  }

  /** Of the runs that go, devices show the one begun last; when none goes, the one that last went or was paused. */
  function choose(now: number): void {
    const runs = runsIn(told).sort((a, b) => begunAt(a, told, now) - begunAt(b, told, now));
    const past = studied(told, now);
    const isGoing = (run: Run) => countsOn(courseOf(run, told, now).phase);
    const isInHand = (run: Run) => run === shown || isWith(run, begunAt(run, told, now), told, past, now);
    const touchedAt = (run: Run) => lastOf(deedsOf(run, told, [...GO_ON, 'pause']));
    const idle = runs.filter((run) => !isGoing(run)).sort((a, b) => touchedAt(a) - touchedAt(b));
    shown = runs.findLast((run) => isGoing(run) && isInHand(run)) ?? idle.at(-1);
    chosenAt = now;
  }

  /** What devices that reach the server show by then. */
  function shownBy(now: number): Run | undefined {
    for (;;) {
      const next = Math.min(...runsIn(told).map((run) => courseOf(run, told, chosenAt).next));
      if (!(next <= now)) break;
      choose(next);
    }
    choose(now);
    const course = shown && courseOf(shown, told, now);
    return course && !course.isLeft && isOpen(course.phase) ? shown : undefined;
  }

  const diary = {
    join: (capMs: number): View => ({
      known: new Set(),
      isSignedIn: true,
      signedOutAt: Number.POSITIVE_INFINITY,
      capMs,
      seenFrom: 0,
    }),

    /** These devices reach the server, and so each other. A run that they show besides the account's ends now. */
    meet(devices: readonly View[], now: number): void {
      const present = devices.filter(({ isSignedIn }) => isSignedIn);
      for (const view of present) {
        shownBy(now);
        report(view);
      }
      for (const view of present) {
        const common = shownBy(now);
        const own = view.run;
        const ownPhase = own ? courseOf(own, told, now).phase : 'over';
        if (own && own !== common && isOpen(ownPhase) && (common || ownPhase !== 'paused')) {
          tell({ type: 'stop', at: now, run: own, by: view });
        }
        if (own !== common) view.seenFrom = now;
        view.run = common;
        if (newestCapMs !== undefined && view.capMs !== newestCapMs) setCap(view, newestCapMs, now);
      }
      present.forEach(report);
      for (const view of present) view.known = new Set(told);
    },

    /** A run that the account never heard of ends with its day, if it was left in a pause. */
    open(view: View, now: number): void {
      if (!view.run || view.isSignedIn || runsIn(told).includes(view.run)) return;
      const { phase, blocks } = courseOf(view.run, view.known, now);
      const lastEnd = blocks.at(-1)?.at(-1)?.[1] ?? now;
      const isCycle = [...view.known].some((deed) => deed.run === view.run && 'isCycle' in deed);
      if (phase !== 'paused' || isCycle || dayOf(lastEnd - 1) === dayOf(now)) return;
      note(view, { type: 'stop', at: now, run: view.run, by: view });
    },

    /** The device shows this run, and knows all about it. */
    hear(view: View, run: Run): void {
      view.run = run;
      for (const deed of all) if (deed.run === run) view.known.add(deed);
    },

    start(view: View, start: Omit<Start, 'capMs'>, at: number): void {
      const twin = runsIn(all).find(
        (run) => at - lastStart(run) < TWINS_MS && isOpen(courseOf(run, all, at).phase) && view.isSignedIn,
      );
      const run = twin ?? { isPrivate: false, ownBlocks: view.isSignedIn ? 0 : undefined };
      view.run = run;
      note(view, { type: 'start', at, run, by: view, capMs: view.capMs, ...start });
    },

    /** What waits is the cycle's next block or, after the last one, the next cycle. */
    skip(view: View, at: number): void {
      const { done } = courseOf(view.run as Run, view.known, at);
      if (done === BLOCKS) diary.start(view, { isCycle: true }, at);
      else diary.act(view, 'skip', at);
    },

    act(view: View, type: 'pause' | 'resume' | 'stop' | 'skip', at: number): void {
      const { run } = view;
      if (!run) return;
      const { elapsed } = diary.screen(view, at);
      note(view, { type, at, run, by: view, shown: { ...courseOf(run, view.known, at), elapsed } });
    },

    limit(view: View, capMs: number, at: number): void {
      newestCapMs = capMs;
      setCap(view, capMs, at);
    },

    /** The run goes on there, but the account doesn't count on it. What only showed there stays with the account. */
    signOut(view: View, isOnline: boolean, at: number): void {
      const { run } = view;
      view.isSignedIn = false;
      view.signedOutAt = at;
      if (!run) return;
      const last = [...view.known]
        .filter((deed) => deed.run === run && !NO_USE.includes(deed.type))
        .sort((a, b) => a.at - b.at)
        .at(-1);
      if (last?.by === view) view.farewell = { type: 'leave', at, run, by: view };
      else view.run = undefined;
      if (isOnline) diary.connect(view);
    },

    connect(view: View): void {
      const { farewell } = view;
      view.farewell = undefined;
      if (!farewell) return;
      report(view);
      told.add(farewell);
    },

    signIn(view: View, at: number): void {
      view.isSignedIn = true;
      view.signedOutAt = Number.POSITIVE_INFINITY;
      for (const deed of told) {
        if (deed.type !== 'leave' || deed.by !== view) continue;
        told.delete(deed);
        undone.add(deed);
      }
      const common = shownBy(at);
      for (const run of runsIn(view.known)) {
        // What it did while signed in waits to be told.
        if (run.ownBlocks !== undefined) continue;
        // The account takes over a run, and a break only when it has nothing else.
        const { phase, blocks } = courseOf(run, view.known, at);
        const isInBlock = phase === 'running' || phase === 'paused';
        run.isPrivate = !isOpen(phase) || (common !== undefined && !isInBlock);
        run.ownBlocks = blocks.length - Number(isInBlock);
        if (run.isPrivate) note(view, { type: 'stop', at, run, by: view });
      }
    },

    phaseOf: (run: Run | undefined, now: number) => (run ? courseOf(run, all, now).phase : 'over'),

    /** What the device should show. */
    screen(view: View, now: number) {
      if (!view.run) return { phase: 'over' as const, elapsed: 0, today: 0 };
      const { phase, elapsed, blocks } = courseOf(view.run, view.known, now);
      const dayStart = dayOf(now) * DAY_MS + dayStartMs;
      const block = blocks.at(-1) ?? [];
      const [first] = deedsOf(view.run, view.known, ['start']) as unknown as Start[];
      // Whatever a countdown lost to other runs, it keeps its end.
      const isCut = !first?.isCycle && !first?.lengthMs;
      const spans = isCut
        ? studied(view.known, now).flatMap(({ run, spans, from, to }): Span[] =>
            run === view.run && spans[0]?.[0] === block[0]?.[0] ? [[from, to]] : [],
          )
        : block;
      const today = lengthOf(spans.map(([from, to]) => [Math.min(to, Math.max(from, dayStart)), to]));
      const shown = elapsed - lengthOf(block) + lengthOf(spans);
      // A countdown that was resumed with less than was studied counts the rest when it ends.
      return { phase, elapsed: shown, today: Math.min(today, shown) };
    },

    /** The device is put away, and the run still goes. */
    leave(view: View, now: number): void {
      const { run, seenFrom: from } = view;
      // Nobody hears of what is seen after a sign-out.
      if (!run || from > view.signedOutAt) return;
      const wasShown = [...view.known].filter(({ at }) => at <= from);
      const before = courseOf(run, wasShown, from);
      const after = courseOf(run, view.known, now);
      if (!countsOn(before.phase) || after.phase !== before.phase) return;
      note(view, { type: 'see', at: from, run, by: view, shown: before });
    },

    /** The seconds of each study day that have any. */
    secondsByDay(now: number): Record<string, number> {
      const days: Record<string, number> = {};
      shown = undefined;
      for (const { from, to } of studied(all, now)) {
        for (let at = from; at < to; ) {
          const day = dayOf(at);
          const end = Math.min(to, (day + 1) * DAY_MS + dayStartMs);
          const key = new Date(day * DAY_MS).toISOString().slice(0, 10);
          days[key] = (days[key] ?? 0) + (end - at) / SECOND_MS;
          at = end;
        }
      }
      return days;
    },
  };
  return diary;
}
