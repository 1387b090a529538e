import { clamp } from '@/core/numbers';
import { SECOND_MS } from '@/core/time';
import type { PendingStop } from '@/modules/marlevo-widget';
import { dayStartMinutes, utcOffsetAt, zoneOfOffset } from '@/utils/dayKeys';
import { breakLeftMs, nextChangeAt, type PomoState } from '@/utils/pomodoro';
import { DRIFT_MS, type TimerCommand } from '../link/protocol';
import { createLooks } from './looks';
import { isLinked, type TimerRun } from './run';
import { createSharedCycle, nextStart, type StoredCycle } from './sharedCycle';
import type { TimerCore } from './timerCore';

type Before = Pick<TimerRun, 'paused' | 'segmentStart' | 'baseElapsed' | 'resumes' | 'offset'>;

/**
 * Sends the server what happens to a linked run, with instants that make the server count exactly as this
 * device does. Taps on a widget or notification may have been sent by the native module already, if it had a
 * connection. The app sends them again (`isSum`), and the server uses whichever version knows more.
 */
export function createSharedRun(core: TimerCore) {
  const { run, facts, plans, clock, services } = core;
  const { link, native } = services;
  const cycle = createSharedCycle(core);
  const looks = createLooks(core, cycle);

  function tell(command: TimerCommand, at: number): void {
    if (command.type !== 'cap' && !('isDue' in command && command.isDue)) looks.tellBefore(at);
    void link.sendTimerCommand(command, at);
  }

  /** The server's id of the present cycle, if that is shared. */
  const pomoId = () => cycle.current()?.serverId;
  const subjectSince = () => facts.settings.subject_births.get(run.subject);

  /** Returns the time zone where the run began. After a journey, only its UTC offset is known. */
  function zone(): string | undefined {
    const { firstStart, utcOffset = utcOffsetAt(firstStart) } = run;
    const isThere = utcOffset === utcOffsetAt(firstStart);
    return isThere ? services.locale().timeZone : zoneOfOffset(utcOffset);
  }

  /**
   * Sends the pauses and resumes that led from an earlier state of the run to the present one. Those from a
   * widget may not all be known: if the run was paused with 20 minutes studied, and is paused now with 25, it
   * was resumed in between.
   */
  function tellChange(before: Before, isSum?: true): void {
    const resumes = run.resumes.slice(before.resumes.length);
    if (!isLinked(before) || !(before.paused || run.paused || resumes.length > 0)) return;
    run.offset = link.serverOffset();
    const names = { runId: run.runId, pomoId: pomoId(), isSum };
    const change = (type: 'pause' | 'resume', at: number, studiedMs: number) =>
      tell({ type, ...names, leftMs: core.leftMs(studiedMs) }, at);
    let { paused, baseElapsed: studied } = before;
    let from = before.segmentStart + before.offset;
    for (const [afterMs, studiedMs] of resumes) {
      const at = run.firstStart + afterMs + run.offset;
      if (!paused) change('pause', from + studiedMs - studied, studiedMs);
      else if (studiedMs > studied) {
        change('resume', at - studiedMs + studied, studied);
        change('pause', at, studiedMs);
      }
      change('resume', at, studiedMs);
      [paused, studied, from] = [false, studiedMs, at];
    }
    if (run.paused && !paused) change('pause', from + run.baseElapsed - studied, run.baseElapsed);
  }

  /** Links the run to the server's timer under this id, and sends all its pauses so far. */
  function linkAs(runId: number, offset: number, command?: TimerCommand): void {
    run.runId = runId;
    run.offset = offset;
    if (command) tell(command, runId);
    tellChange({ paused: false, segmentStart: runId - offset, baseElapsed: 0, resumes: [], offset }, true);
  }

  function tellStart(runId: number, offset: number, isAlone?: boolean): void {
    const block = core.isFocusBlock() ? facts.pomo : null;
    if (block) cycle.share(block, runId, offset);
    linkAs(runId, offset, {
      type: 'start',
      subject: run.subject,
      subjectSince: subjectSince(),
      targetMs: run.target || null,
      tz: zone(),
      dayStart: dayStartMinutes(),
      ...(block && { pomo: block.config, done: block.done || undefined }),
      ...(block?.config.autoStart && { begunAt: Math.round(block.id + offset) }),
      ...(!run.target && { stopAfterMs: core.stopwatchCapMs() }),
      isAlone,
    });
  }

  function tellStop(stop: Omit<TimerCommand & { type: 'stop' }, 'type'>, endMs: number): void {
    const command = { type: 'stop', pomoId: pomoId(), ...stop } as const;
    tell(command, endMs);
    if (command.pomoId) cycle.forget();
  }

  /**
   * Shares a cycle's next block. Returns the command that begins it, or nothing if the server begins it by
   * itself at the same instant.
   */
  function nextBlock({ serverId: pomoId, pomo, ...before }: StoredCycle, block: PomoState, offset: number) {
    const expected = nextStart(pomo) ?? Number.POSITIVE_INFINITY;
    cycle.share(block, pomoId, offset);
    if (expected === run.firstStart) return undefined;
    // The break was paused, so the block began late. This command keeps the server from beginning it earlier.
    if (expected < run.firstStart) tell({ type: 'pause', pomoId }, expected - 1 + before.offset);
    return {
      type: 'skip',
      pomoId,
      done: block.done,
      subject: run.subject,
      subjectSince: subjectSince(),
      tz: zone(),
    } as const;
  }

  /**
   * Sends how the break was paused and resumed since the last report. If that happened several times, only
   * the total is known.
   */
  function tellBreak({ serverId: pomoId, offset, pomo: before }: StoredCycle, pomo: PomoState): void {
    const { phase, done, breakEnd, pausedLeftMs, since } = pomo;
    if (phase === 'focus') return;
    const isSame = before.phase === phase && before.done === done;
    if (isSame && before.breakEnd === breakEnd && before.pausedLeftMs === pausedLeftMs) return;
    cycle.share(pomo, pomoId, offset);
    if (!isSame) return;
    const leftMs = breakLeftMs(pomo, since);
    const change = (type: 'pause' | 'resume', at: number) => tell({ type, pomoId }, at + link.serverOffset());
    if (before.breakEnd) change('pause', before.breakEnd - leftMs);
    else change('resume', since + leftMs - breakLeftMs(before, since));
    if (!before.breakEnd === !breakEnd) change(breakEnd ? 'resume' : 'pause', since);
  }

  /**
   * Returns the present instant in server time. While a linked run is going, this instant is derived from the
   * run's own count. So the run gets exactly the length that was shown, even if the offset was inaccurate at
   * its start.
   */
  function countedNow(): number {
    if (!isLinked(run) || run.paused) return services.now() + link.serverOffset();
    return run.segmentStart + run.offset + clock.elapsed() - run.baseElapsed;
  }

  /** Sends the end of the cycle. Call this while `facts.pomo` still has it. */
  function tellCycleEnded(): void {
    const current = cycle.current();
    if (current) tell({ type: 'end', pomoId: current.serverId }, countedNow());
  }

  return {
    cycle,
    looks,
    tellCycleEnded,
    countedNow,
    tellChange,
    tellStart,
    tellStop,

    /** The id under which the server files the run's sessions; undefined if it doesn't know the run. */
    story: () => (isLinked(run) ? (pomoId() ?? run.runId) : undefined),

    /** Sets the id of a new run, and links the run if the user's devices share their timer. */
    began(cloudRun = native.widgetCloudRun(), before = cycle.current()): void {
      const block = core.isFocusBlock() ? facts.pomo : null;
      const current = block ? before : undefined;
      const isExpected = current && nextStart(current.pomo) === run.firstStart;
      // If the module had no connection, it hasn't sent this run, and `cloudRun` is still the previous run's.
      const own = cloudRun?.local === run.firstStart ? cloudRun : undefined;
      const offset = own ? own.run - own.local : isExpected ? current.offset : link.serverOffset();
      run.runId = run.firstStart + offset;
      run.offset = null;
      // `locale` also moves the script's dates to the device's present time zone, whose UTC offset the run
      // keeps.
      services.locale();
      run.utcOffset = utcOffsetAt(run.firstStart);
      if (block && current) linkAs(run.runId, offset, nextBlock(current, block, offset));
      else if (link.isTimerLinkEnabled() || native.widgetSendsToCloud()) tellStart(run.runId, offset);
    },

    /** Tells the server to drop the run without saving it or, in a break, to end the cycle. */
    discard(): void {
      if (isLinked(run)) tellStop({ runId: run.runId, studiedMs: 0 }, countedNow());
      else tellCycleEnded();
    },

    /** Sends a stopwatch's new limit, after the student has changed it. */
    tellCap(stopAfterMs = core.stopwatchCapMs()): void {
      if (!run.running || run.target || !isLinked(run)) return;
      tell({ type: 'cap', runId: run.runId, stopAfterMs }, countedNow());
    },

    /**
     * Sends what became of the shared cycle. Call this after reading the native module. If the cycle
     * disappeared between two blocks, its end is dated before the cycle's next automatic change.
     */
    followCycle(hasActed = true): void {
      const current = cycle.current();
      if (current && facts.pomo) {
        tellBreak(current, facts.pomo);
        return;
      }
      const gone = plans.isBehind ? undefined : cycle.last();
      const next = gone && nextChangeAt(gone.pomo);
      if (next) {
        const { serverId: pomoId, pomo, offset } = gone;
        // At least `DRIFT_MS` after `since`, because the server may end the block before this break a moment
        // later.
        const at = clamp(services.now(), pomo.since + DRIFT_MS, next - 1);
        // If nobody ended the cycle, it had waited too long. The server drops it by itself, too.
        if (hasActed) tell({ type: 'end', pomoId, done: pomo.done }, at + offset);
        else looks.tellBefore(at + offset);
      }
      if (gone) cycle.forget();
    },

    /** Chooses the subject. In a break, the server is told, because it may begin the next block by itself. */
    chooseSubject(subject: string): void {
      if (subject === run.subject) return;
      run.subject = subject;
      const current = cycle.current();
      if (!current || run.running) return;
      const command = {
        type: 'subject',
        pomoId: current.serverId,
        subject,
        subjectSince: subjectSince(),
      } as const;
      tell(command, services.now() + link.serverOffset());
    },

    /**
     * Tells the server that the native module ended a linked run. Returns the end in server time, and the
     * run's `story`.
     */
    endedNatively({ pomoBlock, pomodoro, ...stop }: PendingStop, isDue: boolean) {
      if (!isLinked(run)) return undefined;
      const { runId, offset } = run;
      const pomoId = pomoBlock ? cycle.last()?.serverId : undefined;
      const names = { runId, pomoId, isSum: true };
      const studiedMs = stop.durationSec * SECOND_MS;
      const endMs = Math.max(stop.endMs + offset, runId + studiedMs);
      const gained = studiedMs - run.baseElapsed;
      const pausedMs = stop.endMs - run.segmentStart - gained;
      if (run.paused && gained > 0) {
        tell({ type: 'resume', ...names, leftMs: core.leftMs(run.baseElapsed) }, endMs - gained);
      } else if (!run.paused && pausedMs > SECOND_MS) {
        // Say 20 minutes were studied between 9:00 and 9:30, with pauses on a widget: only their total is
        // known. Unless the server has each tap, they count as one pause from 9:20 on.
        tell({ type: 'pause', ...names, leftMs: core.leftMs(studiedMs) }, endMs - pausedMs - 1);
        tell({ type: 'resume', ...names, closesSum: true }, endMs - 1);
      }
      // The server ends a whole block by itself, and continues the cycle.
      if (pomodoro === 1) cycle.blockEnded(stop.endMs, offset);
      else tellStop({ runId, pomoId, studiedMs, isDue }, endMs);
      return { endMs, story: pomoId ?? runId };
    },
  };
}

export type SharedRun = ReturnType<typeof createSharedRun>;
