import { SECOND_MS } from '@/core/time';
import { elapsedAt } from '@/timer/link/protocol';
import { afterFocus, isFullBlock, pauseBreak, resumeBreak, skipToFocus, startCycle } from '@/utils/pomodoro';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import type { Command } from './commands';
import {
  advance,
  type EndedRun,
  IDLE,
  lengthOf,
  NO_TIMER,
  type Outcome,
  runningFrom,
  runUntil,
  type Timer,
  untilPause,
} from './timer';

function paused(timer: Timer, at: number): Timer {
  if (timer.status === 'idle') return timer.pomo ? { ...timer, pomo: pauseBreak(timer.pomo, at) } : timer;
  return { ...timer, status: 'paused', elapsedBefore: elapsedAt(timer, at), runStartedAt: null };
}

function resumed(timer: Timer, at: number): Timer {
  const { status, pomo, from, elapsedBefore } = timer;
  if (status === 'idle') return { ...timer, pomo: pomo && resumeBreak(pomo, at) };
  const resumes = [...timer.resumes, [at - from.at, elapsedBefore - from.elapsedMs] as const];
  return { ...timer, status: 'running', runStartedAt: at, resumes, isLeft: false };
}

/**
 * What the student's actions, on all devices, make of a run or a cycle by then. They come in the order of their
 * instants, whenever they arrived. Devices that began within a minute of each other share the run; one that began
 * after its end has the next one, which goes by names of its own.
 */
export function play(commands: readonly Command[], now: number): Outcome {
  const ended: EndedRun[] = [];
  let timer = NO_TIMER;
  /** The starts by which devices call the present run or cycle. */
  let names: number[] = [];
  /** The same for the runs and cycles before it. */
  const formerNames = new Set<number>();
  /** Each length at which a device would have ended the stopwatch by itself. */
  const caps = new Set<number>();
  /** The timer before it last changed by itself or ended. A device that hasn't heard of that still shows it. */
  let last = NO_TIMER;
  /** The device on which the student last changed the timer. */
  let lastDevice: string | undefined;
  /** The timer when its device signed out. */
  let whenLeft = NO_TIMER;

  const isOver = () => timer.status === 'idle' && !timer.pomo;

  function pass(until: number): void {
    const later = advance(timer, until);
    ended.push(...later.ended);
    const before = timer;
    timer = later.timer;
    if (before !== timer) last = { ...before, elapsedBefore: lengthOf(before) };
  }

  function begin(at: number, targetMs: number | null, changes: Partial<Timer>): void {
    timer = { ...timer, ...runningFrom(at, targetMs), begunAt: at, ...changes };
  }

  function end(at: number, isDiscarded = false): void {
    if (isOver()) return;
    last = paused(timer, at);
    const { status, pomo, elapsedBefore } = last;
    const isWhole = pomo !== null && isFullBlock(pomo, elapsedBefore);
    if (status !== 'idle' && !isDiscarded) {
      ended.push(runUntil(timer, at, isWhole ? lengthOf(timer) : elapsedBefore));
    }
    timer = { ...timer, ...IDLE, pomo: null };
  }

  /**
   * The student goes on with what is over, on a device that hasn't heard of its end. Of a countdown or block, as much
   * time is left as that device showed.
   */
  function revive(at: number, shownMs: number | undefined): void {
    // The cycle was in a break, while that device showed a block.
    const block = last.status === 'idle' && shownMs !== undefined && last.pomo;
    const run = block
      ? { ...last, ...runningFrom(at, block.config.focusMs), pomo: skipToFocus(block, at) }
      : last;
    const shown = shownMs ?? run.elapsedBefore;
    // A stopwatch has no time left to keep: there, what was really studied counts.
    const elapsedBefore = run.targetMs ? shown : Math.min(shown, run.elapsedBefore);
    timer = resumed({ ...run, elapsedBefore, from: { at, elapsedMs: elapsedBefore }, resumes: [] }, at);
  }

  /** A device whose student saw the break go on, although another one had ended or paused the cycle. */
  function takeBreak(at: number, leftMs: number, done = 1): void {
    const cycle = timer.pomo ?? last.pomo;
    if (!cycle || timer.status === 'running' || cycle.breakEnd) return;
    if (timer.status === 'paused') ended.push(untilPause(timer));
    timer = { ...timer, ...IDLE, pomo: afterFocus({ ...cycle, done: done - 1 }, at, at + leftMs) };
  }

  function obey(command: Command): void {
    const { at } = command;
    const { status, pomo } = timer;
    switch (command.type) {
      case 'taken':
        timer = { ...NO_TIMER, from: { at, elapsedMs: 0 }, begunAt: at, ...command.timer };
        return;
      case 'start': {
        caps.add(command.stopAfterMs ?? MAX_RUN_MS);
        if (!isOver()) {
          names.push(at);
          if (status === 'paused') timer = resumed(timer, at);
          return;
        }
        for (const name of names) formerNames.add(name);
        names = [at];
        last = NO_TIMER;
        const { subject, subjectSince, tz, dayStart, targetMs, pomo: config, done = 0 } = command;
        const { stopAfterMs: capMs = MAX_RUN_MS } = command;
        const cycle = config ? { ...startCycle(config, at), done: Math.min(done, config.every - 1) } : null;
        const student = { subject, subjectSince, tz, dayStart };
        begin(at, config?.focusMs ?? targetMs, { ...student, capMs, pomo: cycle });
        return;
      }
      case 'pause':
        if (status !== 'paused') timer = paused(timer, at);
        return;
      case 'resume':
        if (command.breakLeftMs !== undefined) takeBreak(at, command.breakLeftMs, command.done);
        else if (isOver() || (status === 'idle' && command.elapsedMs !== undefined))
          revive(at, command.elapsedMs);
        else if (status !== 'running') {
          // It ends by what its device shows: that may not have heard of all pauses of a countdown, and leaves out what
          // a stopwatch lost to other runs.
          const { capMs, elapsedBefore, from, targetMs } = timer;
          const shownMs = Math.min(command.elapsedMs ?? elapsedBefore, lengthOf(timer));
          const unseenMs = elapsedBefore - shownMs;
          const changes =
            targetMs === null
              ? { capMs: capMs + Math.max(0, unseenMs) }
              : { elapsedBefore: shownMs, from: { ...from, elapsedMs: from.elapsedMs - unseenMs } };
          timer = resumed({ ...timer, ...changes }, at);
        }
        return;
      case 'leave':
        // Another device may have gone on with the run.
        if (isOver() || command.device !== lastDevice) return;
        whenLeft = timer;
        timer = { ...(status === 'paused' ? timer : paused(timer, at)), isLeft: true };
        return;
      case 'return':
        if (timer.isLeft) timer = whenLeft;
        return;
      case 'cap':
        caps.add(command.stopAfterMs);
        // A limit that is reached already ends the run, but takes nothing of it away.
        timer = { ...timer, capMs: Math.max(command.stopAfterMs, elapsedAt(timer, at)) };
        return;
      case 'stop': {
        // The run ended by itself on that device. Here the clock ends it too, unless it was paused elsewhere.
        const lengths = pomo ? [] : [lengthOf(timer), ...caps];
        if (lengths.some((length) => Math.abs(command.studiedMs - length) < SECOND_MS)) return;
        end(at, command.studiedMs === 0);
        return;
      }
      case 'skip': {
        const { subject = timer.subject, subjectSince = timer.subjectSince, tz = timer.tz } = command;
        const cycle = pomo ?? last.pomo;
        if (status === 'running' || !cycle) return;
        if (status === 'paused') ended.push(untilPause(timer));
        begin(at, cycle.config.focusMs, { subject, subjectSince, tz, pomo: skipToFocus(cycle, at) });
        return;
      }
      case 'subject':
        if (status === 'idle') {
          timer = { ...timer, subject: command.subject, subjectSince: command.subjectSince };
        }
        return;
      case 'end':
        end(at);
    }
  }

  for (const command of commands) {
    if ('runId' in command && command.runId && formerNames.has(command.runId)) continue;
    pass(command.at);
    const before = timer;
    obey(command);
    const isDeed = timer !== before && !timer.isLeft && command.type !== 'return' && command.type !== 'cap';
    if ((isDeed || command.type === 'start') && 'device' in command) lastDevice = command.device;
  }
  pass(now);
  return { timer: { ...timer, device: lastDevice }, ended };
}
