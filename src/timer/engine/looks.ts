import { breakLeftMs } from '@/utils/pomodoro';
import type { TimerCommand } from '../link/protocol';
import { isLinked } from './run';
import type { SharedCycle } from './sharedCycle';
import type { TimerCore } from './timerCore';

/**
 * Sends the server a `look` when the student opened the app and let the run or break continue. Say a tablet
 * without signal stopped the run at 10:00, but at 10:10 the phone still shows it going, and the student keeps
 * studying. When the tablet's stop arrives at noon, the server has to know that the run continued after it.
 *
 * Without a connection, the phone may show a run that is over. So a look waits until the server has confirmed
 * what the phone shows, or until the student does something else there.
 */
export function createLooks({ run, facts, services, ...core }: TimerCore, cycle: SharedCycle) {
  const { link } = services;
  let openedAt = 0;
  /** The start of the last run or cycle for which a look was sent since `openedAt`, or wasn't needed. */
  let told: number | undefined;
  /** The look that still has to be sent, if there is one. */
  let seen: { readonly command: TimerCommand; readonly at: number } | undefined;

  /** The start of the whole cycle or, without one, of the run. */
  const startOf = () => facts.pomo?.id ?? (run.running ? run.firstStart : 0);

  /** Returns the look at the shared run or break that was going at that moment, if there was one. */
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

  /** Called at each change. If the app was opened since the last call, notes what was going then. */
  function watch(): void {
    const since = link.frontSince();
    if (since === openedAt || since > services.now()) return;
    openedAt = since;
    told = undefined;
    seen = shownAt(openedAt);
  }

  return {
    watch,

    /** Sends a look that is older than `at`. Call this before sending what the student did at that moment. */
    tellBefore(at: number): void {
      if ((seen?.at ?? openedAt + link.serverOffset()) <= at) tell();
    },

    /**
     * Call this once the server has confirmed what is shown here. Sends a look, unless one was already sent
     * for this run or cycle.
     */
    confirm(): void {
      watch();
      if (startOf() === told) return;
      seen = shownAt(told === undefined ? openedAt : services.now());
      tell();
    },
  };
}
