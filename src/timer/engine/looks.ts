import { breakLeftMs } from '@/utils/pomodoro';
import type { TimerCommand } from '../link/protocol';
import type { SharedCycle } from './sharedCycle';
import type { TimerCore } from './timerCore';

/**
 * Whoever opens the app and lets the run or break go on has done nothing. But a stop or pause that another device had
 * yet to tell was then not the student's last word. The server hears of it once it has confirmed what is shown. Without
 * a connection that may be wrong: then it hears of it only with the next thing that the student does here.
 */
export function createLooks({ run, facts, services, ...core }: TimerCore, cycle: SharedCycle) {
  const { link } = services;
  let openedAt = 0;
  /** The start of what the server was last told of since then. */
  let told: number | undefined;
  /** What the student saw. */
  let seen: { readonly command: TimerCommand; readonly at: number } | undefined;

  /** Of the run or the whole cycle. */
  const startOf = () => facts.pomo?.id ?? (run.running ? run.firstStart : 0);

  /** The shared run or break, if it went on at that moment. */
  function shownAt(at: number): typeof seen {
    const shared = cycle.current();
    const pomoId = shared?.serverId;
    if (run.running) {
      if (run.paused || run.offset === null || run.segmentStart >= at) return undefined;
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
