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
 * Tells the server what becomes of a linked run, in instants that make it count exactly as this device does. Of taps on
 * a widget or notification, the native module may have told by itself, as far as it had a connection. The app tells of
 * them all the same (`isSum`), and the server then goes by whoever knows more.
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

  /** The cycle that a block belongs to, as the server knows it. */
  const pomoId = () => cycle.current()?.serverId;
  const subjectSince = () => facts.settings.subject_births.get(run.subject);

  /** The time zone of the place where the run began. After a journey only its offset is known. */
  function zone(): string | undefined {
    const { firstStart, utcOffset = utcOffsetAt(firstStart) } = run;
    const isThere = utcOffset === utcOffsetAt(firstStart);
    return isThere ? services.locale().timeZone : zoneOfOffset(utcOffset);
  }

  /**
   * Tells the server which pauses and resumes led from an earlier state of the run to the present one. On a widget there may
   * have been more than are known: paused after 20 minutes then, and after 25 now, the run went on in between.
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

  /** Links the run to the server's timer under this id, and tells of all its pauses so far. */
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

  /** Gives what the server has to hear of a cycle's next block: nothing where it has begun that by itself, too. */
  function nextBlock({ serverId: pomoId, pomo, ...before }: StoredCycle, block: PomoState, offset: number) {
    const expected = nextStart(pomo) ?? Number.POSITIVE_INFINITY;
    cycle.share(block, pomoId, offset);
    if (expected === run.firstStart) return undefined;
    // The break before it was paused or skipped.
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

  /** Tells how the break was paused and resumed since the server heard of it. Of several times only the sum is known. */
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
   * This instant in server time. While a run goes, its own count tells it: so it is as long as was shown, however well the
   * server's time was known at its start.
   */
  function countedNow(): number {
    if (!isLinked(run) || run.paused) return services.now() + link.serverOffset();
    return run.segmentStart + run.offset + clock.elapsed() - run.baseElapsed;
  }

  /** To be called while the engine still has the cycle. */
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

    /** The name under which the server files the run's sessions; undefined when it doesn't know the run. */
    story: () => (isLinked(run) ? (pomoId() ?? run.runId) : undefined),

    /** Gives a run that has just begun its id, and links it if the user's devices share their timer. */
    began(cloudRun = native.widgetCloudRun(), before = cycle.current()): void {
      const block = core.isFocusBlock() ? facts.pomo : null;
      const current = block ? before : undefined;
      const isExpected = current && nextStart(current.pomo) === run.firstStart;
      // A module without a connection has told nobody of this run, and still names the one before.
      const own = cloudRun?.local === run.firstStart ? cloudRun : undefined;
      const offset = own ? own.run - own.local : isExpected ? current.offset : link.serverOffset();
      run.runId = run.firstStart + offset;
      run.offset = null;
      // Once that is asked, the script's dates are in the device's present time zone. The run keeps it.
      services.locale();
      run.utcOffset = utcOffsetAt(run.firstStart);
      if (block && current) linkAs(run.runId, offset, nextBlock(current, block, offset));
      else if (link.isTimerLinkEnabled() || native.widgetSendsToCloud()) tellStart(run.runId, offset);
    },

    /** Tells the server to drop the run or the break, and to save nothing more of it. */
    discard(): void {
      if (isLinked(run)) tellStop({ runId: run.runId, studiedMs: 0 }, countedNow());
      else tellCycleEnded();
    },

    /** The student chose another length at which a stopwatch ends by itself. */
    tellCap(stopAfterMs = core.stopwatchCapMs()): void {
      if (!run.running || run.target || !isLinked(run)) return;
      tell({ type: 'cap', runId: run.runId, stopAfterMs }, countedNow());
    },

    /** To be called after the native module was read. A cycle that is gone in a break was over there before the next change. */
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
        // The server may end the block before the break a moment later.
        const at = clamp(services.now(), pomo.since + DRIFT_MS, next - 1);
        // One that nobody touched had waited too long by itself.
        if (hasActed) tell({ type: 'end', pomoId, done: pomo.done }, at + offset);
        else looks.tellBefore(at + offset);
      }
      if (gone) cycle.forget();
    },

    /** In a break the server hears of it, since it begins the next blocks by itself. */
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

    /** Tells the server that the native module ended the run. Returns its end and its name there, if it is linked. */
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
        // 20 minutes studied from 9:00 to 9:30 on a widget: of its pauses only the sum is known. Unless the server heard
        // of each, they count as one, from 9:20 on.
        tell({ type: 'pause', ...names, leftMs: core.leftMs(studiedMs) }, endMs - pausedMs - 1);
        tell({ type: 'resume', ...names, closesSum: true }, endMs - 1);
      }
      // The server ends a whole block by itself, and goes on with the cycle.
      if (pomodoro === 1) cycle.blockEnded(stop.endMs, offset);
      else tellStop({ runId, pomoId, studiedMs, isDue }, endMs);
      return { endMs, story: pomoId ?? runId };
    },
  };
}

export type SharedRun = ReturnType<typeof createSharedRun>;
