import { breakLeftMs } from '@/utils/pomodoro';
import type { TimerCommand } from '../link/protocol';
import { isLinked } from './run';
import type { SharedCycle } from './sharedCycle';
import type { TimerCore } from './timerCore';

/**
 * Tells the server that the student opened the app and let the run or break go on. Say a tablet without signal stopped
 * the run at 10:00, and at 10:10 the phone still shows it going, and the student studies on. When the tablet's stop
 * arrives at noon, the server has to know that it wasn't the last word.
 *
 * It hears of a look once it has confirmed what the phone shows. Without a connection that may be wrong: then it hears
 * of it only with the next thing that the student does here.
 */
export function createLooks({ run, facts, services, ...core }: TimerCore, cycle: SharedCycle) {
  const { link } = services;
  let openedAt = 0;
  /** The start of the run or cycle that the server knows to have been seen since `openedAt`. */
  let told: number | undefined;
  /** What the student saw, until the server is told. */
  let seen: { readonly command: TimerCommand; readonly at: number } | undefined;

  /** Of the run or the whole cycle. */
  const startOf = () => facts.pomo?.id ?? (run.running ? run.firstStart : 0);

  /** The shared run or break, if it went on at that moment. */
  function shownAt(at: number): typeof seen {
    const shared = cycle.current();
    const pomoId = shared?.serverId;
    if (run.running) {
      if (run.paused || !isLinked(run) || run.segmentStart >= at) return undefined;
      const leftMs = core.leftMs(run.baseElapsed + at - run.segmentStart);
      return { command: { type: 'look', runId: run.runId, pomoId, leftMs }, at: at + run.offset };
    }
    if (!shared || !facts.pomo?.breakEnd || facts.pomo.since >= at) return undefined;
    const { done } = facts.pomo;
    return {
      command: { type: 'look', pomoId, leftMs: breakLeftMs(facts.pomo, at), done },
      at: at + shared.offset,
    };
  }

  function tell(): void {
    if (seen) void link.sendTimerCommand(seen.command, seen.at);
    seen = undefined;
    told = startOf();
  }

  /** To be called at each change. */
  function watch(): void {
    const since = link.frontSince();
    if (since === openedAt || since > services.now()) return;
    openedAt = since;
    told = undefined;
    seen = shownAt(openedAt);
  }

  return {
    watch,

    /** To be called before the server hears of what the student did at that moment. */
    tellBefore(at: number): void {
      if ((seen?.at ?? openedAt + link.serverOffset()) <= at) tell();
    },

    /** The server has confirmed what is shown. */
    confirm(): void {
      watch();
      if (startOf() === told) return;
      seen = shownAt(told === undefined ? openedAt : services.now());
      tell();
    },
  };
}
