import { MINUTE_MS } from '@/core/time';
import { DRIFT_MS, isSameRun } from '@/timer/link/protocol';
import {
  afterBreak,
  afterFocus,
  nextChangeAt,
  type PomoState,
  pauseBreak,
  resumeBreak,
  skipToFocus,
  startCycle,
} from '@/utils/pomodoro';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import { type Correction, createSameness } from '../sync/corrections';
import type { Command } from './commands';
import { isGoing, type Origin, type Run, totalOf, until } from './run';

/** A run, or a pomodoro cycle with its blocks, in the state that the student's deeds (`isDeed`) led to. */
export interface Course {
  readonly runs: readonly Run[];
  /** The cycle, while it is between two blocks. */
  readonly waiting?: PomoState;
  /** The subject, time zone and day start of the last run or, between two blocks, of the next one. */
  readonly origin: Origin;
  /** The device of the student's last deed. */
  readonly device?: string;
}

const DEEDS: readonly Command['type'][] = ['start', 'pause', 'resume', 'stop', 'skip', 'end'];
const isDue = (command: Command) => command.type === 'stop' && command.isDue === true;
export const isDeed = (command: Command) => DEEDS.includes(command.type) && !isDue(command);

export const isSum = (command: Command) => 'isSum' in command && command.isSum === true;

/**
 * Whether the command is a sign-out (`leave`) undone by its `return`, or a `replace` undone by a later deed.
 */
const isVoid = ({ type, at }: Command, all: readonly Command[]) =>
  (type === 'leave' && all.some((other) => other.type === 'return' && other.at === at)) ||
  (type === 'replace' && all.some((other) => isDeed(other) && other.at > at));

/**
 * Within this time after a stop or pause, the run usually goes on from a `look`: the student opened a device
 * that still showed it going. Later, or during another run, the look may have been just a glance: see
 * `isMeant`.
 */
const SOON_MS = 20 * MINUTE_MS;

/** Whether the run went on after this `stop` had dropped it, on a device that didn't know of the `stop`. */
function wentOnElsewhere(command: Command & { type: 'stop' }, all: readonly Command[]): boolean {
  if (command.studiedMs > 0) return false;
  const next = all.find((other) => other.at > command.at && (isDeed(other) || other.type === 'look'));
  return next !== undefined && next.type !== 'start';
}

/**
 * Whether the stopwatch that this command starts was still in use after the countdown or block `run` was due
 * to end.
 */
const outlasts = ({ at, targetMs, pomo }: Command & { type: 'start' }, run: Run, all: readonly Command[]) =>
  targetMs === null &&
  !pomo &&
  run.targetMs !== null &&
  all.some(
    (other) => 'runId' in other && other.runId === at && other.at - at > run.lengthMs && !isDue(other),
  );

/**
 * Replays the commands of all devices in the order of their instants. Devices that begin within a minute of
 * each other share a run. A start after the run's end begins the next one, with `names` of its own.
 */
export function play(
  commands: readonly Command[],
  now: number,
  corrections: readonly Correction[],
  isElsewhere: (from: number, to: number) => boolean,
): Course {
  const runs: Run[] = [];
  let origin: Origin = { subject: DEFAULT_SUBJECT };
  /** The cycle's present state or, after its end, its last one. */
  let cycle: PomoState | undefined;
  /** Whether the cycle is between two blocks. */
  let isWaiting = false;
  /** When the student paused or ended the run or cycle. `Infinity` if it goes on, or ended by itself. */
  let haltedAt = Number.POSITIVE_INFINITY;
  /** The starts by which devices identify the present run or cycle. */
  let names: number[] = [];
  /** The starts of earlier runs and cycles. */
  const formerNames = new Set<number>();
  let device: string | undefined;

  const last = () => runs.at(-1);
  const isOver = () => !isWaiting && last()?.endedBy !== undefined;
  /** Returns the student's correction of the run's session, if it was made at `at` or earlier. */
  function correctionOf({ start }: Run, at: number): Correction | undefined {
    const isSame = createSameness(
      names,
      runs.map((run) => run.start),
    );
    return corrections.find((correction) => isSame(start, correction.start) && correction.at <= at);
  }
  const change = (changes: Partial<Run>) => void runs.splice(-1, 1, { ...last()!, ...changes });

  function go(next: PomoState | undefined, isInBreak = false): void {
    cycle = next;
    isWaiting = isInBreak;
    haltedAt = Number.POSITIVE_INFINITY;
  }

  function begin(at: number, run: Omit<Run, 'start' | 'spans' | 'endedBy'>): void {
    go(run.cycle);
    runs.push({ ...run, start: at, spans: [[at, Number.POSITIVE_INFINITY]], endedBy: undefined });
  }

  function beginBlock(next: PomoState, begunAt: number): void {
    const { focusMs } = next.config;
    begin(next.since, { ...origin, begunAt, targetMs: focusMs, lengthMs: focusMs, cycle: next });
  }

  function pause(at: number): void {
    haltedAt = Math.min(haltedAt, at);
    if (isWaiting) cycle = pauseBreak(cycle!, at);
    else change({ spans: until(last()!.spans, at) });
  }

  function end(at: number, endedBy: Run['endedBy'] = 'hand'): void {
    if (isOver()) return;
    const isByHand = endedBy === 'hand' || haltedAt <= at;
    pause(at);
    if (!isByHand) haltedAt = Number.POSITIVE_INFINITY;
    isWaiting = false;
    change({ endedBy: isByHand ? 'hand' : endedBy });
  }

  /** Continues the run that a device showed, with as much time left as it had there. */
  function goOn(at: number, { runId, leftMs: leftOnDevice }: { runId?: number; leftMs?: number } = {}): void {
    const run = runs.find(({ start }) => start === runId) ?? last()!;
    if (run !== last()) {
      end(at);
      runs.push(...runs.splice(runs.indexOf(run), 1));
    }
    origin = { ...origin, subject: run.subject, subjectSince: run.subjectSince };
    const studied = totalOf(run.spans);
    // Ignore the `leftMs` of a device that began a stopwatch in the same minute: it doesn't know when this
    // countdown ends.
    const isKnown = leftOnDevice !== undefined && leftOnDevice <= (run.targetMs ?? MAX_RUN_MS);
    const leftMs = isKnown ? leftOnDevice : run.lengthMs - studied;
    if (correctionOf(run, at)) {
      // A corrected session stays as it is, so the rest is a new run.
      end(at);
      begin(at, { ...run, lengthMs: leftMs });
      return;
    }
    go(run.cycle);
    const spans = [...run.spans, [at, Number.POSITIVE_INFINITY] as const];
    change({ spans, lengthMs: studied + leftMs, endedBy: undefined });
  }

  /**
   * Whether the student went on with a run that a device still showed going after it was paused or stopped
   * elsewhere. Say a tablet paused it at 10:00, and a phone that hasn't heard of this is opened at 10:10. The
   * student went on at 10:10, unless their next deed shows, as a resume does, that they knew of the pause and
   * only glanced at the phone. If the phone is opened more than `SOON_MS` after the pause, or during another
   * run, only a pause or stop on the phone itself shows that they went on. It has to come at least a minute
   * later: an earlier one just ends what the phone still showed.
   */
  function isMeant(look: Command, { start, spans }: Run): boolean {
    const isSoon = look.at - haltedAt <= SOON_MS && !isElsewhere(haltedAt, look.at);
    const isOwn = ({ device }: Command) => device === look.device;
    const next = commands
      .slice(commands.indexOf(look) + 1)
      .find((other) => isDeed(other) || (!isSoon && other.type === 'look' && isOwn(other)));
    if (!next || next.type === 'look') return isSoon;
    const wasHalted =
      next.type === 'resume' ||
      (next.type === 'stop' && isSameRun(next.runId, start) && next.studiedMs <= totalOf(spans) + DRIFT_MS) ||
      (isWaiting && (next.type === 'skip' || next.type === 'end') && !(isSoon && isOwn(next)));
    return !wasHalted && (isSoon || (isOwn(next) && next.at - look.at >= MINUTE_MS));
  }

  /** Like `goOn`, for a device that showed a break. */
  function takeBreak(at: number, leftMs: number, done: number): void {
    end(at);
    go(afterFocus({ ...cycle!, done: done - 1 }, at, at + leftMs), true);
  }

  /** Applies what changes by itself up to `now`. */
  function pass(now: number): void {
    const next = () => dueAt({ runs, waiting: isWaiting ? cycle : undefined, origin });
    for (let due = next(); due !== undefined && due <= now; due = next()) {
      if (!isWaiting) {
        end(due, 'itself');
        isWaiting = cycle !== undefined;
        cycle &&= afterFocus(cycle, due);
      } else if (cycle!.breakEnd === null) isWaiting = false;
      else {
        cycle = afterBreak(cycle!);
        if (cycle.phase === 'focus') beginBlock(cycle, last()!.begunAt);
      }
    }
  }

  function start(command: Command & { type: 'start' }): void {
    const {
      at,
      subject,
      subjectSince,
      tz,
      dayStart,
      targetMs,
      pomo: config,
      done = 0,
      begunAt = at,
    } = command;
    if (isOver()) {
      for (const name of names) formerNames.add(name);
      names = [];
    } else if (last()) end(at);
    names.push(at);
    origin = { subject, subjectSince, tz, dayStart };
    if (config) beginBlock({ ...startCycle(config, at), done }, begunAt);
    else
      begin(at, {
        ...origin,
        begunAt: at,
        targetMs,
        lengthMs: targetMs ?? command.stopAfterMs ?? MAX_RUN_MS,
      });
  }

  function obey(command: Command): void {
    const { at } = command;
    if (command.type === 'start') {
      if (!last() || isOver() || outlasts(command, last()!, commands)) start(command);
      else {
        names.push(at);
        if (haltedAt <= at) goOn(at);
      }
      return;
    }
    const run = last();
    if (!run) return;
    switch (command.type) {
      case 'pause':
        pause(at);
        return;
      case 'resume':
        if (isGoing(run)) return;
        // A resume with `closesSum` undoes only the pause sent with it, not a pause or end from elsewhere.
        if (command.closesSum && (isOver() || !commands.some((one) => isSum(one) && one.at === haltedAt)))
          return;
        if (command.leftMs !== undefined || !cycle || cycle.phase === 'focus') goOn(at, command);
        else go(resumeBreak(cycle, at), true);
        return;
      case 'look':
        change({ seenAt: at });
        if (haltedAt >= at || correctionOf(run, at)?.end === null) return;
        if (!isMeant(command, run)) return;
        if (!command.done) goOn(at, command);
        else if (cycle) takeBreak(at, command.leftMs, command.done);
        return;
      case 'stop':
        if (isGoing(run) && wentOnElsewhere(command, commands)) {
          // Drops what was studied before this `stop`, and counts the rest.
          const lengthMs = run.lengthMs - totalOf(until(run.spans, at));
          change({ spans: [[at, Number.POSITIVE_INFINITY]], lengthMs });
          return;
        }
        if (command.studiedMs === 0 && !run.endedBy) change({ spans: [] });
        // With `isDue`, the run reached its length on the device. On the server, `pass` ends it, unless the
        // student had paused it elsewhere.
        if (!command.isDue) end(at);
        return;
      case 'skip':
        // Devices that skip the same break share the next block, unless the student chose another subject.
        if (!cycle || (isGoing(run) && run.subject === (command.subject ?? run.subject))) return;
        end(at);
        origin = {
          ...origin,
          ...(command.subject && { subject: command.subject, subjectSince: command.subjectSince }),
          ...(command.tz && { tz: command.tz }),
        };
        cycle = skipToFocus(cycle, at);
        beginBlock({ ...cycle, done: command.done ?? cycle.done }, at);
        return;
      case 'subject':
        origin = { ...origin, subject: command.subject, subjectSince: command.subjectSince };
        return;
      case 'cap':
        // A new limit that is already exceeded ends the run now, but takes no time away from it.
        if (run.targetMs === null)
          change({ lengthMs: Math.max(command.stopAfterMs, totalOf(until(run.spans, at))) });
        return;
      case 'leave':
        // A sign-out ends the run only if the student's last deed was on the device that signs out.
        if (command.device === device) end(at);
        return;
      case 'replace':
        end(at, 'itself');
        return;
      case 'end':
        if (!command.done || (isWaiting && cycle?.done === command.done)) end(at);
    }
  }

  for (const command of commands) {
    if ('runId' in command && command.runId && formerNames.has(command.runId)) continue;
    if (isVoid(command, commands)) continue;
    pass(command.at);
    obey(command);
    if (isDeed(command)) device = command.device;
  }
  pass(now);
  return { runs, waiting: isWaiting ? cycle : undefined, origin, device };
}

export const isOpen = ({ runs, waiting }: Course) => !!waiting || (runs.length > 0 && !runs.at(-1)!.endedBy);

/** Returns when the run or cycle next changes by itself. */
export function dueAt({ runs, waiting }: Course): number | undefined {
  if (waiting) return nextChangeAt(waiting);
  const run = runs.at(-1);
  if (!run || !isGoing(run)) return undefined;
  const [from] = run.spans.at(-1)!;
  return from + run.lengthMs - totalOf(run.spans.slice(0, -1));
}
