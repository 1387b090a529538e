import { SECOND_MS } from '@/core/time';
import { elapsedAt } from '@/timer/link/protocol';
import { isFullBlock, pauseBreak, resumeBreak, skipToFocus, startCycle } from '@/utils/pomodoro';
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
} from './timer';

/**
 * What the students' actions, from all devices, make of a run or a cycle by then. They come in the order of their
 * instants, whenever they arrived. Devices that began within a minute of each other share the run; one that began
 * after its end has the next one, which goes by names of its own.
 */
export function play(commands: readonly Command[], now: number): Outcome {
  const ended: EndedRun[] = [];
  let timer = NO_TIMER;
  let names: number[] = [];
  const formerNames = new Set<number>();
  let firstCapMs = MAX_RUN_MS;
  /** How it stood when it was ended by hand. */
  let before = NO_TIMER;

  function pass(until: number): void {
    const later = advance(timer, until);
    timer = later.timer;
    ended.push(...later.ended);
  }

  function begin(at: number, targetMs: number | null, changes: Partial<Timer>): void {
    timer = { ...timer, ...runningFrom(at, targetMs), ...changes };
  }

  function end(at: number, isDiscarded = false): void {
    const elapsedBefore = elapsedAt(timer, at);
    if (timer.status !== 'idle' || timer.pomo) before = { ...timer, elapsedBefore };
    if (timer.status !== 'idle' && !isDiscarded) {
      const isWhole = timer.pomo !== null && isFullBlock(timer.pomo, elapsedBefore);
      ended.push(runUntil(timer, at, isWhole ? lengthOf(timer) : elapsedBefore));
    }
    timer = { ...timer, ...IDLE, pomo: null };
  }

  /** A device that hadn't heard of the end went on: the student studied again, and had the rest of the time. */
  function revive(at: number): void {
    const { status, pomo, targetMs, elapsedBefore } = before;
    if (status !== 'idle') timer = { ...before, ...runningFrom(at, targetMs && targetMs - elapsedBefore) };
    else if (pomo) timer = { ...before, pomo: resumeBreak(pomo, at) };
  }

  function obey(command: Command): void {
    const { at } = command;
    const { pomo } = timer;
    const isIdle = timer.status === 'idle';
    switch (command.type) {
      case 'taken':
        timer = { ...NO_TIMER, ...command.timer };
        return;
      case 'start': {
        if (!isIdle || pomo) {
          names.push(at);
          return;
        }
        for (const name of names) formerNames.add(name);
        names = [at];
        const {
          subject,
          subjectSince,
          tz,
          targetMs,
          pomo: config,
          stopAfterMs: capMs = MAX_RUN_MS,
        } = command;
        before = NO_TIMER;
        firstCapMs = capMs;
        const done = Math.min(command.done ?? 0, (config?.every ?? 1) - 1);
        const cycle = config ? { ...startCycle(config, at), done } : null;
        begin(at, config?.focusMs ?? targetMs, { subject, subjectSince, tz, capMs, pomo: cycle });
        return;
      }
      case 'pause':
        if (timer.status === 'running') {
          timer = { ...timer, status: 'paused', elapsedBefore: elapsedAt(timer, at), runStartedAt: null };
        } else if (isIdle && pomo) {
          timer = { ...timer, pomo: pauseBreak(pomo, at) };
        }
        return;
      case 'resume':
        if (isIdle && !pomo) revive(at);
        else if (timer.status === 'paused') {
          const resumes = [...timer.resumes, [at - (timer.sessionStart ?? at), timer.elapsedBefore] as const];
          timer = { ...timer, status: 'running', runStartedAt: at, resumes };
        } else if (isIdle && pomo) {
          timer = { ...timer, pomo: resumeBreak(pomo, at) };
        }
        return;
      case 'cap':
        // A limit that is reached already ends the run, but takes nothing of it away.
        timer = { ...timer, capMs: Math.max(command.stopAfterMs, elapsedAt(timer, at)) };
        return;
      case 'stop': {
        // A device whose count ran out says nothing new: the clock ends the run here too, unless it was paused.
        const lengths = pomo ? [] : [lengthOf(timer), firstCapMs];
        if (lengths.some((length) => Math.abs(command.studiedMs - length) < SECOND_MS)) return;
        end(at, command.studiedMs === 0);
        return;
      }
      case 'skip': {
        const { subject = timer.subject, subjectSince = timer.subjectSince } = command;
        const cycle = pomo ?? before.pomo;
        if (!isIdle || !cycle) return;
        begin(at, cycle.config.focusMs, { subject, subjectSince, pomo: skipToFocus(cycle, at) });
        return;
      }
      case 'subject':
        if (isIdle) timer = { ...timer, subject: command.subject, subjectSince: command.subjectSince };
        return;
      case 'end':
        end(at);
    }
  }

  for (const command of commands) {
    if ('runId' in command && command.runId && formerNames.has(command.runId)) continue;
    pass(command.at);
    obey(command);
    timer = { ...timer, isLeft: command.type === 'pause' && command.leaving };
  }
  pass(now);
  return { timer, ended };
}
