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
/** So soon after a stop or pause, a look at another device goes on with the run. */
const SOON_MS = 20 * MINUTE_MS;

export interface Start {
  /** Only for a countdown. */
  readonly lengthMs?: number;
  readonly isCycle?: boolean;
  readonly capMs: number;
  readonly subject: string;
}

type Deed = { readonly at: number; readonly run: Run; readonly by?: View } & (
  | ({ readonly type: 'start' } & Start)
  | { readonly type: 'pause' | 'stop'; readonly shown?: Pick<Course, 'phase'> }
  /** The student goes on from what the device showed; a look says no more than that. */
  | {
      readonly type: 'resume' | 'skip' | 'look';
      readonly shown: Pick<Course, 'phase' | 'elapsed' | 'capMs' | 'done' | 'breakLeft' | 'blocks'>;
    }
  /** The devices went over to another run. */
  | { readonly type: 'give way' }
  /** The student left only so much of a block's session of that day. */
  | { readonly type: 'edit'; readonly block: number; readonly day: number; readonly leftMs: number }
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

/** One session, or several if it goes over the start of a day. */
interface Block {
  readonly run: Run;
  readonly begunAt: number;
  /** When the first of its spans began. */
  readonly start: number;
  readonly spans: readonly Span[];
  readonly isPrivate: boolean;
}

const BUTTONS: readonly Deed['type'][] = ['start', 'pause', 'resume', 'stop', 'skip'];
const lengthOf = (spans: readonly Span[]) => spans.reduce((sum, [from, to]) => sum + to - from, 0);
const without = (spans: readonly Span[], taken: readonly Span[]) =>
  taken.reduce(
    (rest, [from, to]) =>
      rest
        .flatMap(([start, end]): Span[] => [
          [start, Math.min(end, from)],
          [Math.max(start, to), end],
        ])
        .filter(([start, end]) => start < end),
    spans,
  );

interface Course {
  readonly phase: Phase;
  /** What was studied in the present run or block. */
  readonly elapsed: number;
  /** When a stopwatch ends by itself. */
  readonly capMs: number;
  /** How many blocks are done. */
  readonly done: number;
  readonly breakLeft: number;
  readonly blocks: readonly Span[][];
  readonly isLeft: boolean;
  /** A stopwatch that no hand ended. */
  readonly isForgotten: boolean;
  /** When the student last looked at it and let it go on. */
  readonly seenAt: number;
}

/** What the deeds make of a run by that instant, played in the order of theirs. */
function play(deeds: readonly Deed[], until: number): Course {
  const inOrder = [...deeds].sort((a, b) => a.at - b.at);
  const blocks: Span[][] = [];
  let phase = 'over' as Phase;
  let [since, studied, breakLeft, done, capMs] = [0, 0, 0, 0, 0];
  let first: Start | undefined;
  let doneAtDeed = 0;
  let seenAt = 0;
  let lastBy: View | undefined;
  let [isLeft, isEdited, isDeleted, isForgotten] = [false, false, false, false];

  const isStopwatch = () => !first?.isCycle && !first?.lengthMs;
  const limit = () => (first?.isCycle ? FOCUS_MS : (first?.lengthMs ?? capMs));
  function change(next: Phase, at: number): void {
    isForgotten = phase === 'running' && next === 'over' && isStopwatch();
    if (phase === 'running') {
      blocks.at(-1)?.push([since, at]);
      studied += at - since;
    }
    if (phase === 'break') breakLeft -= at - since;
    [phase, since] = [next, at];
  }
  /** What the device showed tells when the run ends. Of a stopwatch, devices go on to show what was really studied. */
  function endAsShown(shown: Pick<Course, 'elapsed' | 'capMs'>): void {
    if (isStopwatch()) capMs = shown.capMs + studied - shown.elapsed;
    else studied = shown.elapsed;
  }
  /** The block that the device showed goes on. */
  function takeUp(shown: Pick<Course, 'done' | 'blocks'>): void {
    const start = shown.blocks.at(-1)?.[0]?.[0];
    const index = blocks.findIndex(([first]) => first?.[0] === start);
    if (index < 0) return;
    blocks.push(...blocks.splice(index, 1));
    done = shown.done;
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

  /** What the student did next tells whether they went on there, by whether it was going for them. */
  function isMeant(look: Deed): boolean {
    const isSoon = look.at - since <= SOON_MS;
    const next = inOrder
      .slice(inOrder.indexOf(look) + 1)
      .find(({ type, by }) => BUTTONS.includes(type) || (!isSoon && type === 'look' && by === look.by));
    if (!next || next.type === 'look' || !('shown' in next) || !next.shown) return isSoon;
    return countsOn(next.shown.phase) && (isSoon || next.by === look.by);
  }

  function obey(deed: Deed): void {
    const { at } = deed;
    const isOver = phase === 'over';
    const isPaused = phase === 'paused' || phase === 'break paused';
    if (deed.type === 'edit') [isEdited, isDeleted] = [true, deed.leftMs === 0];
    else if (deed.type === 'start') {
      if (isPaused) change('running', at);
      if (first) return;
      first = deed;
      ({ capMs } = deed);
      beginBlock(at);
    } else if (deed.type === 'look' && (countsOn(phase) || isDeleted)) seenAt = at;
    else if (deed.type === 'look' && !isMeant(deed)) return;
    else if (deed.type === 'look' && deed.shown.phase === 'break') {
      ({ done, breakLeft } = deed.shown);
      change('break', at);
    } else if (
      (deed.type === 'resume' || deed.type === 'look') &&
      (isOver || (deed.shown.phase === 'paused' && phase !== 'paused' && phase !== 'running'))
    ) {
      // The device hadn't heard how it went on: the student studies again, and the cycle goes on from its last deed.
      done = doneAtDeed;
      takeUp(deed.shown);
      if (isEdited) blocks.push([]);
      if (isEdited && isStopwatch()) studied = 0;
      isEdited = false;
      endAsShown(deed.shown);
      change(deed.shown.phase === 'break paused' ? 'break' : 'running', at);
    } else if (deed.type === 'resume' || deed.type === 'look') {
      // It ends by what its device shows.
      if (phase === 'paused') takeUp(deed.shown);
      if (phase === 'paused') endAsShown(deed.shown);
      if (isPaused) change(phase === 'paused' ? 'running' : 'break', at);
    } else if (deed.type === 'skip') {
      if (phase === 'running') return;
      if (done === BLOCKS) done = 0;
      beginBlock(at);
    } else if (isOver) return;
    else if (deed.type === 'give way') change('over', at);
    else if (deed.type === 'stop') {
      change('over', at);
      isForgotten = false;
    } else if (deed.type === 'cap') {
      ({ capMs } = deed);
      // It ends the run, but takes nothing of it away.
      if (at >= nextChange() || (phase === 'paused' && studied >= limit())) change('over', at);
    } else if (countsOn(phase)) change(phase === 'running' ? 'paused' : 'break paused', at);
  }

  for (const deed of inOrder) {
    pass(deed.at);
    // Only the device that the student used last takes the run along.
    if (deed.type === 'leave' && deed.by !== lastBy) continue;
    // Whoever presses a button later had not heard of it.
    if (deed.type === 'give way' && deeds.some(({ at, type }) => at > deed.at && BUTTONS.includes(type)))
      continue;
    obey(deed);
    doneAtDeed = done;
    if (BUTTONS.includes(deed.type)) [lastBy, isDeleted] = [deed.by, false];
    isLeft = deed.type === 'leave' || (isLeft && (deed.type === 'pause' || deed.type === 'edit'));
  }
  pass(until);
  const elapsed = studied + (phase === 'running' ? until - since : 0);
  if (phase === 'break') breakLeft = nextChange() - until;
  if (phase === 'running') blocks.at(-1)?.push([since, until]);
  return { phase, elapsed, capMs, done, breakLeft, blocks, isLeft, isForgotten, seenAt };
}

/** What one device shows, and what it knows of. */
export interface View {
  run?: Run;
  known: Set<Deed>;
  isSignedIn: boolean;
  capMs: number;
  /** A sign-out that the account has yet to hear of. */
  farewell?: Deed;
  /** Since when the student has had this run before their eyes. */
  seenFrom: number;
  /** That look counts already. */
  hasLooked: boolean;
}

/**
 * What a student with several devices really studies. It knows every deed with its true instant, and which device knew
 * of which. A run is what the deeds from all devices make of it, in the order of their instants:
 * 1. Only a button makes time.
 * 2. An instant belongs to the run begun last; an earlier one goes on after it.
 * 3. A stopwatch that no hand ended was over when the student began the next run after the last look at it.
 * 4. A look goes on with what the screen shows: at once if the server has confirmed that, else with the next button.
 *    So it does long after a stop or pause that the device hadn't heard of.
 * 5. What the student deletes or shortens takes nothing from other runs. A run goes on after its deletion only by a button.
 * 6. Devices show the run that goes and was begun last; the others give way.
 */
export function createDiary(dayStartMs = 0) {
  const all = new Set<Deed>();
  /** What the account has been told. */
  const told = new Set<Deed>();
  /** The sign-outs that a return has undone. */
  const undone = new Set<Deed>();
  let newestCapMs: number | undefined;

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
  const subjectOf = (run: Run) => (deedsOf(run, all, ['start']) as unknown as [Start])[0].subject;
  const lastStart = (run: Run) => lastOf(deedsOf(run, all, ['start']));

  const byDay = (spans: readonly Span[]): Span[] =>
    spans.flatMap(([from, to]) => {
      const midnight = (dayOf(from) + 1) * DAY_MS + dayStartMs;
      return to <= midnight ? [[from, to]] : [[from, midnight], ...byDay([[midnight, to]])];
    });

  /** What the student left of a block. A corrected time stands, whatever a later run took. */
  function edited(
    { run, start, spans: spansOfBlock }: Block,
    spans: readonly Span[],
    deeds: Iterable<Deed>,
  ): readonly Span[] {
    let left = spans;
    const edits = [...deeds].filter((deed) => deed.type === 'edit');
    // A deletion wins.
    for (const { day, leftMs, ...edit } of edits.sort(
      (a, b) => Number(!a.leftMs) - Number(!b.leftMs) || a.at - b.at,
    )) {
      if (edit.run !== run || Math.abs(edit.block - start) >= TWINS_MS) continue;
      const isThere = ([from]: Span) => dayOf(from) === day;
      const pieces = byDay(left);
      const [first] = [...pieces, ...byDay(spansOfBlock)].filter(isThere);
      left = pieces.filter((piece) => !isThere(piece));
      if (first && leftMs > 0) left = [...left, [first[0], first[0] + leftMs]];
    }
    return left;
  }

  /** The student's sessions, each with the time that is its own. */
  function studied(deeds: Iterable<Deed>, now: number): Block[] {
    const blocks = runsIn(deeds)
      .flatMap((run) => {
        const { blocks, isForgotten, seenAt } = courseOf(run, deeds, now);
        return blocks.map((spans, index) => ({
          run,
          spans,
          start: spans[0]?.[0] ?? 0,
          begunAt: begunAt(run, deeds, now, spans[0]?.[0]),
          isPrivate: run.isPrivate || index < (run.ownBlocks ?? blocks.length),
          isForgotten: isForgotten && index === blocks.length - 1,
          seenAt,
        }));
      })
      .filter(({ spans }) => lengthOf(spans) >= SHORTEST_MS)
      .sort((a, b) => b.begunAt - a.begunAt);
    const begins = blocks
      .filter((block) => !block.isPrivate && edited(block, block.spans, deeds).length > 0)
      .map((block) => block.begunAt);
    const taken: Span[] = [];
    return blocks.map((block) => {
      if (block.isPrivate) return { ...block, spans: edited(block, block.spans, deeds) };
      const lastFrom = Math.max(block.spans.at(-1)?.[0] ?? 0, block.seenAt);
      const next = block.isForgotten ? begins.filter((at) => at > lastFrom) : [];
      const own = without(block.spans, [...taken, [Math.min(...next), Number.POSITIVE_INFINITY]]);
      const spans = edited(block, lengthOf(own) < SHORTEST_MS ? [] : own, deeds);
      taken.push(...spans);
      return { ...block, spans };
    });
  }

  function note(view: View, deed: Deed): void {
    all.add(deed);
    view.known.add(deed);
  }

  /** It says that the student goes on with what the device showed then. */
  function look(view: View): void {
    const { run, seenFrom: at } = view;
    if (!run || view.hasLooked || !view.isSignedIn) return;
    view.hasLooked = true;
    const before = [...view.known].filter((deed) => deed.at <= at);
    const shown = courseOf(run, before, at);
    if (countsOn(shown.phase)) note(view, { type: 'look', at, run, by: view, shown });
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

  /** What devices that reach the server show: a run that goes, or else a paused one if none was begun since. */
  function choose(now: number): Run | undefined {
    const runs = runsIn(told).map((run) => ({
      run,
      begun: begunAt(run, told, now),
      touched: lastOf(deedsOf(run, told, BUTTONS)),
      ...courseOf(run, told, now),
    }));
    const newest = Math.max(...runs.map(({ begun }) => begun));
    const open = runs
      .filter(({ phase, isLeft }) => isOpen(phase) && !isLeft)
      .filter(({ phase, touched }) => countsOn(phase) || touched >= newest)
      .sort((a, b) => Number(countsOn(a.phase)) - Number(countsOn(b.phase)) || a.begun - b.begun);
    const shown = open.pop()?.run;
    for (const { run } of open) {
      const deed = { type: 'give way', at: now, run } as const;
      all.add(deed);
      told.add(deed);
    }
    return shown;
  }

  const diary = {
    join: (capMs: number): View => ({
      known: new Set(),
      isSignedIn: true,
      capMs,
      seenFrom: 0,
      hasLooked: false,
    }),

    /** These devices reach the server, and so each other. */
    meet(devices: readonly View[], now: number): void {
      const present = devices.filter(({ isSignedIn }) => isSignedIn);
      present.forEach(report);
      const common = choose(now);
      for (const view of present) {
        if (view.run !== common) Object.assign(view, { run: common, seenFrom: now, hasLooked: false });
        view.known = new Set(told);
        look(view);
        if (newestCapMs !== undefined && view.capMs !== newestCapMs) setCap(view, newestCapMs, now);
      }
      present.forEach(report);
      for (const view of present) view.known = new Set(told);
    },

    /** A run that the account never heard of ends with its day, if it was left in a pause. */
    takeUp(view: View, now: number): void {
      Object.assign(view, { seenFrom: now, hasLooked: false });
      if (!view.run || view.isSignedIn || view.run.ownBlocks !== undefined) return;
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
      const run = view.run as Run;
      const { done } = courseOf(run, view.known, at);
      if (done === BLOCKS) diary.start(view, { isCycle: true, subject: subjectOf(run) }, at);
      else diary.act(view, 'skip', at);
    },

    act(view: View, type: 'pause' | 'resume' | 'stop' | 'skip', at: number): void {
      const { run } = view;
      if (!run) return;
      look(view);
      note(view, { type, at, run, by: view, shown: courseOf(run, view.known, at) });
    },

    limit(view: View, capMs: number, at: number): void {
      newestCapMs = capMs;
      setCap(view, capMs, at);
    },

    /** The run goes on there, but the account doesn't count on it. What only showed there stays with the account. */
    signOut(view: View, isOnline: boolean, at: number): void {
      const { run } = view;
      view.isSignedIn = false;
      if (!run) return;
      const last = [...view.known]
        .filter((deed) => deed.run === run && BUTTONS.includes(deed.type))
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
      for (const deed of told) {
        if (deed.type !== 'leave' || deed.by !== view) continue;
        told.delete(deed);
        undone.add(deed);
      }
      const common = choose(at);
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
      const own = studied(view.known, now).find(
        ({ run, start }) => run === view.run && start === block[0]?.[0],
      );
      const spans = isCut ? (own?.spans ?? []) : block;
      const today = lengthOf(spans.map(([from, to]) => [Math.min(to, Math.max(from, dayStart)), to]));
      const shown = elapsed - lengthOf(block) + lengthOf(spans);
      // A countdown that was resumed with less than was studied counts the rest when it ends.
      return { phase, elapsed: shown, today: Math.min(today, shown) };
    },

    /** The student leaves only so much of the session that began there on that day. */
    edit(view: View, session: { date: string; start: number; ms: number }, leftMs: number, at: number): void {
      const day = Date.parse(session.date) / DAY_MS;
      // The device may not have heard yet what a later run took from it.
      const [nearest] = [...studied(view.known, at), ...studied(all, at)]
        .map(({ run, start, spans }) => {
          const pieces = byDay(spans).filter(([from]) => dayOf(from) === day);
          const first = pieces[0]?.[0] ?? Number.POSITIVE_INFINITY;
          const distance = Math.abs(first - session.start) + Math.abs(lengthOf(pieces) - session.ms);
          return { run, start, distance };
        })
        .sort((a, b) => a.distance - b.distance);
      if (nearest)
        note(view, { type: 'edit', at, run: nearest.run, by: view, block: nearest.start, day, leftMs });
    },

    /** The seconds of each day's subjects. */
    secondsByDay(now: number): Record<string, number> {
      const days: Record<string, number> = {};
      function add(run: Run, day: number, ms: number): void {
        const key = `${new Date(day * DAY_MS).toISOString().slice(0, 10)} ${subjectOf(run)}`;
        days[key] = (days[key] ?? 0) + ms / SECOND_MS;
      }
      const blocks = studied(all, now);
      for (const { run, spans } of blocks) {
        for (const [from, to] of byDay(spans)) add(run, dayOf(from), to - from);
      }
      // What the student corrected stays, even if it turns out that there was no such block.
      for (const deed of all) {
        if (deed.type !== 'edit') continue;
        const isThere = blocks.some(
          ({ run, start }) => run === deed.run && Math.abs(start - deed.block) < TWINS_MS,
        );
        if (!isThere) add(deed.run, deed.day, deed.leftMs);
      }
      return days;
    },
  };
  return diary;
}
