import { SECOND_MS } from '@/core/time';
import { COMMAND_LASTS_MS, DRIFT_MS, elapsedAt, isSameRun } from '@/timer/link/protocol';
import { isFullBlock, pauseBreak, resumeBreak, skipToFocus, startCycle } from '@/utils/pomodoro';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import type { Command, CommandOf } from './commands';
import { advance, type EndedRun, IDLE, lengthOf, type Outcome, runningFrom, type Timer } from './timer';

// What commands do. Each takes the timer as the last command left it and plays it on to its own instant, so a
// pause made offline still holds a countdown that the clock has ended since. Undefined is a refusal.

/** How far a device's idea of the server's time may be off. */
const CLOCK_ERROR_MS = 5 * SECOND_MS;

/** The timer stays as it is. */
export const NOTHING_NEW = 'nothing new';
export type Verdict = Outcome | typeof NOTHING_NEW | undefined;

/** Nothing happens in the future. */
export const believed = (at: number, now: number) => (at > now + CLOCK_ERROR_MS ? now : at);

function start(last: Timer, command: CommandOf<'start'>, now: number): Verdict {
  const { at, subject, targetMs, pomo: config, done = 0, stopAfterMs = MAX_RUN_MS } = command;
  const then = advance(last, at);
  const { timer, ended } = at >= last.changedAt && then.timer.status === 'idle' ? then : advance(last, now);
  if (timer.status !== 'idle' || believed(at, now) !== at) return undefined;
  const pomo = config ? { ...startCycle(config, at), done: Math.min(done, config.every - 1) } : null;
  const run = runningFrom(at, config?.focusMs ?? targetMs);
  return {
    ended,
    timer: { ...run, subject, pomo, capMs: stopAfterMs, tz: command.tz ?? last.tz, changedAt: at },
  };
}

function pauseOrResume(last: Timer, command: CommandOf<'pause' | 'resume'>, now: number): Verdict {
  // A later word stands.
  if (command.at < last.changedAt - CLOCK_ERROR_MS) return undefined;
  const at = Math.max(believed(command.at, now), last.changedAt);
  const { timer, ended } = advance(last, at);
  if (command.runId && !isSameRun(command.runId, timer.sessionStart)) return undefined;
  const changed = (changes: Partial<Timer>) => ({ ended, timer: { ...timer, ...changes, changedAt: at } });
  const isPause = command.type === 'pause';
  if (timer.status === 'idle') {
    return timer.pomo ? changed({ pomo: (isPause ? pauseBreak : resumeBreak)(timer.pomo, at) }) : undefined;
  }
  if (isPause === (timer.status === 'paused')) return NOTHING_NEW;
  return isPause
    ? changed({ status: 'paused', elapsedBefore: elapsedAt(timer, at), runStartedAt: null })
    : changed({ status: 'running', runStartedAt: at });
}

function stop(last: Timer, command: CommandOf<'stop'>, now: number): Verdict {
  const end = believed(command.at, now);
  const at = Math.max(end, last.changedAt);
  // Up to the last moment of the run, should the clock have ended it before the stop.
  const runOut = advance(last, at).ended.find((run) => isSameRun(run.start, command.runId));
  const { timer, ended } = advance(last, runOut ? runOut.end - 1 : at);
  const { sessionStart: start, pomo, subject, tz } = timer;
  if (start === null || !isSameRun(command.runId, start) || end < start) return undefined;

  const counted = elapsedAt(timer, at);
  // A resume that waited for over a day never came here.
  const isBehind = command.studiedMs > counted + DRIFT_MS && now - end < COMMAND_LASTS_MS;
  // It ran out on a device that never heard of a pause.
  const ranOut = !pomo && Math.abs(command.studiedMs - lengthOf(timer)) < SECOND_MS;
  if (ranOut && isBehind) return undefined;

  const studiedMs = Math.min(isBehind ? counted : command.studiedMs, timer.targetMs ?? MAX_RUN_MS);
  const pomodoro = pomo !== null && isFullBlock(pomo, studiedMs);
  const run: EndedRun = { start, end, studiedMs, subject, tz, pomodoro, endedBy: 'stop' };
  return { ended: [...ended, run], timer: { ...timer, ...IDLE, pomo: null, changedAt: at } };
}

function changeBreak(last: Timer, command: CommandOf<'skip' | 'subject'>, now: number): Verdict {
  const { at, pomoId, subject = last.subject } = command;
  const { timer, ended } = advance(last, at);
  const isInTime = believed(at, now) === at && at >= last.changedAt - CLOCK_ERROR_MS;
  if (!isInTime || timer.status !== 'idle' || !timer.pomo || !isSameRun(pomoId, timer.pomo.id))
    return undefined;
  const pomo = skipToFocus(timer.pomo, at);
  const block = command.type === 'skip' && { ...runningFrom(at, pomo.config.focusMs), pomo };
  return { ended, timer: { ...timer, ...block, subject, changedAt: at } };
}

function end(last: Timer, { pomoId, done }: CommandOf<'end'>, now: number): Verdict {
  if (!last.pomo) return NOTHING_NEW;
  // In the break after that many blocks, whatever the clock began since.
  const block = advance(last, now + CLOCK_ERROR_MS).ended[(done ?? 0) - last.pomo.done - 1];
  const at = done === undefined ? now : (block?.end ?? last.changedAt);
  const { timer, ended } = advance(last, at);
  if (timer.status !== 'idle' || !isSameRun(pomoId, last.pomo.id)) return undefined;
  return { ended, timer: { ...timer, pomo: null, changedAt: at } };
}

export function apply(last: Timer, command: Command, now: number): Verdict {
  switch (command.type) {
    case 'start':
      return start(last, command, now);
    case 'pause':
    case 'resume':
      return pauseOrResume(last, command, now);
    case 'stop':
      return stop(last, command, now);
    case 'skip':
    case 'subject':
      return changeBreak(last, command, now);
    case 'end':
      return end(last, command, now);
  }
}
