import type { PomoState } from '@/utils/pomodoro';
import { DRIFT_MS, elapsedAt, isSameRun, type ServerTimerState } from '../link/protocol';
import type { TimerLinkUpdate } from '../link/timerLink';
import { savedOnServer } from '../signals';
import type { NativeSync } from './nativeSync';
import { isLinked, runSince, studiedOnDay, type TimerRun } from './run';
import type { RunControl } from './runControl';
import type { SessionBook } from './sessionBook';
import type { SharedRun } from './sharedRun';
import type { TimerCore } from './timerCore';

const BREAK_DRIFT_MS = 3000;
/** The wait before the server's timer is read again. By then, both sides have ended what is due now. */
const ASK_AGAIN_MS = DRIFT_MS + 500;

const toLocalPomo = (pomo: PomoState, offset: number): PomoState => ({
  ...pomo,
  id: pomo.id - offset,
  since: pomo.since - offset,
  breakEnd: pomo.breakEnd && pomo.breakEnd - offset,
});

const isSameBreak = (a: PomoState, b: PomoState) =>
  a.phase === b.phase &&
  a.done === b.done &&
  (a.pausedLeftMs === null) === (b.pausedLeftMs === null) &&
  Math.abs((a.breakEnd ?? 0) - (b.breakEnd ?? 0)) < BREAK_DRIFT_MS;

/**
 * Follows the timer that the server keeps. Nothing in this file is awaited, so no other code can change the
 * run meanwhile.
 */
export function createServerSync(
  core: TimerCore,
  book: SessionBook,
  control: RunControl,
  shared: SharedRun,
  nativeSync: NativeSync,
) {
  const { run, facts, plans, clock, finished, changed, services } = core;
  const { link, native } = services;
  const { cycle } = shared;
  /** The `runId` of the last run that `tellStartLate` sent. */
  let toldLate: number | undefined;
  let asking: ReturnType<typeof setTimeout> | undefined;

  function askAgainSoon(): void {
    clearTimeout(asking);
    asking = setTimeout(link.readServerTimer, ASK_AGAIN_MS);
  }

  const serverNow = () => services.now() + link.serverOffset();

  function takeCycle(pomo: PomoState | null | undefined, offset: number): void {
    facts.pomo = pomo && native.pomodoroAvailable ? toLocalPomo(pomo, offset) : null;
    // Writes the widget state first, because the pomodoro engine drops a cycle that doesn't fit it.
    changed();
    native.pomodoroCommand('adopt', facts.pomo ?? '');
    if (pomo && facts.pomo) cycle.share(facts.pomo, pomo.id, offset);
    else cycle.forget();
  }

  function adoptServerPomo({ pomo, subject }: ServerTimerState): void {
    if (pomo === undefined || pomo?.phase === 'focus') return;
    const own = cycle.current();
    const isOwn = isSameRun(pomo?.id, own?.serverId);
    const isInStep = pomo
      ? isOwn && facts.pomo && isSameBreak(toLocalPomo(pomo, link.serverOffset()), facts.pomo)
      : !own;
    if (!isInStep) takeCycle(pomo, link.serverOffset());
    const chosen = core.nameOf(subject);
    if (cycle.current() && facts.settings.subjects.includes(chosen)) run.subject = chosen;
  }

  function adoptServerTimer(state: ServerTimerState, runId: number): void {
    let offset = link.serverOffset();
    // A device with a run may get a new one, too: the next block of its cycle.
    if (!run.running || !isSameRun(run.runId, runId)) {
      // The journal and the native module's stops identify ended runs by their start. If this run ended here
      // but continues on the server, it needs a new start.
      while (finished.isOver(runId - offset)) offset += 1;
      run.firstStart = runId - offset;
      run.utcOffset = state.utcOffset;
    }
    run.running = true;
    run.runId = runId;
    run.offset = offset;
    run.paused = state.status === 'paused';
    run.baseElapsed = state.elapsedBefore;
    run.resumes = state.resumes ?? [];
    run.savedMs = state.savedMs ?? 0;
    run.subject = core.nameOf(state.subject, run.firstStart);
    run.target = state.targetMs ?? 0;
    run.capMs = state.stopAfterMs ?? 0;
    run.nativeOwned = native.pomodoroAvailable && state.pomo?.phase === 'focus';
    clock.beginSegment((state.runStartedAt ?? runId) - offset);
    takeCycle(run.nativeOwned ? state.pomo : null, offset);
    control.showNotice();
    // The streak may depend on the run's earlier days.
    if (facts.openDays.length > 0) void book.refreshTodayTotal();
  }

  /**
   * Sends the start of a run that the server doesn't know: it began before the link was on, or its start was
   * refused.
   */
  function tellStartLate(): void {
    if (toldLate === run.runId) return;
    const offset = link.serverOffset();
    shared.tellStart(Math.min(run.firstStart + offset, serverNow() - clock.elapsed()), offset, true);
    toldLate = run.runId;
  }

  /**
   * Ends the run without saving it, because the server files its sessions. If the end was reported at once,
   * through the socket, the shown time counts for today until they arrive.
   */
  function endElsewhere({ source }: TimerLinkUpdate): void {
    if (source === 'socket') facts.todayTotal += studiedOnDay(run, clock.elapsed(), services.now());
    control.end();
    savedOnServer.emit(services.now());
  }

  /** Called when the server has no run, but this device has one. */
  function followIdle(update: TimerLinkUpdate): void {
    const { reason, state } = update;
    const { pomo } = state;
    // The server may have ended the run a moment earlier. This device still ends it by itself, so that its
    // alarm rings.
    const isDue =
      !run.paused && Math.abs((run.target || core.stopwatchCapMs()) - clock.elapsed()) <= DRIFT_MS;
    const isBreakOver = pomo?.breakEnd && pomo.breakEnd <= serverNow() + DRIFT_MS;
    if (!isLinked(run)) tellStartLate();
    else if (isDue || isBreakOver) askAgainSoon();
    else {
      if (reason === 'cap') control.notifyAutoStop(core.stopwatchCapMs());
      endElsewhere(update);
      takeCycle(pomo, link.serverOffset());
    }
  }

  const studiedToday = (resumes: TimerRun['resumes'] = []) =>
    studiedOnDay({ ...run, resumes }, clock.elapsed(), services.now());

  function isInStepWith(state: ServerTimerState): boolean {
    return (
      isLinked(run) &&
      Math.abs(run.offset - link.serverOffset()) <= DRIFT_MS &&
      run.paused === (state.status === 'paused') &&
      run.baseElapsed === state.elapsedBefore &&
      run.savedMs === (state.savedMs ?? 0) &&
      Math.abs(studiedToday(run.resumes) - studiedToday(state.resumes)) <= DRIFT_MS &&
      run.subject === core.nameOf(state.subject, run.firstStart) &&
      (state.stopAfterMs ?? core.stopwatchCapMs()) === core.stopwatchCapMs() &&
      Math.abs(elapsedAt(state, serverNow()) - clock.elapsed()) <= DRIFT_MS &&
      (!core.isFocusBlock() || cycle.current() !== undefined)
    );
  }

  /**
   * Whether the server's run is this device's: begun at nearly the same moment, or another block of its
   * cycle.
   */
  function isOwnRun({ pomo }: ServerTimerState, runId: number): boolean {
    const ownId = isLinked(run) ? run.runId : run.firstStart + link.serverOffset();
    return isSameRun(ownId, runId) || isSameRun(pomo?.id, cycle.current()?.serverId);
  }

  /** Called when the server has a run. */
  function followRun(update: TimerLinkUpdate, runId: number): void {
    const { state } = update;
    const { status, targetMs, stopAfterMs = core.stopwatchCapMs() } = state;
    const leftMs = (targetMs ?? stopAfterMs) - elapsedAt(state, serverNow());
    const isOverHere = !run.running && finished.isOver(runId);
    const isUnknownThere = run.running && !isLinked(run) && !isOwnRun(state, runId);
    if (run.running && run.runId === runId && isInStepWith(state)) return;
    // The run has ended on this device, and the server is a moment behind.
    if (isOverHere && status === 'running' && leftMs <= DRIFT_MS) askAgainSoon();
    // Once the server knows both runs, it decides which one continues.
    else if (isUnknownThere) tellStartLate();
    else {
      if (run.running && !isOwnRun(state, runId)) endElsewhere(update);
      adoptServerTimer(state, runId);
    }
  }

  function onTimerLinkUpdate(update: TimerLinkUpdate): void {
    // This comes first. Otherwise a stop that waits in the native module would end the run that is adopted
    // below.
    nativeSync.sync();
    // The server refused a command: it doesn't know the run, or refused its start.
    if (update.refused) run.offset = null;
    if (plans.isBehind) askAgainSoon();
    // The response to the last queued command will have the present state.
    if (plans.isBehind || link.hasQueuedTimerCommands()) return;
    const { status, sessionStart } = update.state;
    if (status !== 'idle' && sessionStart !== null) followRun(update, sessionStart);
    else if (run.running) followIdle(update);
    else adoptServerPomo(update.state);
    changed();
    // The state isn't confirmed yet if the code above has sent commands, or if only one side has seen the
    // run's end.
    if (run.running === (status !== 'idle') && !link.hasQueuedTimerCommands()) shared.looks.confirm();
  }

  /**
   * Keeps the run going as this device's own. What was studied until `leftAt` belongs to the user who signed
   * out then.
   */
  function onAccountLeft(leftAt?: number): void {
    nativeSync.sync();
    run.offset = null;
    cycle.forget();
    if (run.running && leftAt !== undefined && leftAt > run.firstStart) {
      Object.assign(run, runSince(run, leftAt, clock.elapsed()));
      clock.beginSegment(run.segmentStart);
      // Ends a focus block: otherwise the native module would later save all of it, and not only what was
      // studied since `leftAt`.
      if (core.isFocusBlock()) control.stop();
    }
    changed();
  }

  let early: { left?: { at?: number }; update?: TimerLinkUpdate } = {};

  return {
    start(): void {
      link.subscribeTimerLink((update) => {
        if (plans.ready) onTimerLinkUpdate(update);
        else early.update = update;
      });
      link.subscribeAccountLeft((at) => {
        if (plans.ready) onAccountLeft(at);
        else early = { left: { at } };
      });
    },

    /** Handles what the link reported during the start-up. */
    catchUp(): void {
      const { left, update } = early;
      early = {};
      if (left) onAccountLeft(left.at);
      if (update) onTimerLinkUpdate(update);
    },
  };
}

export type ServerSync = ReturnType<typeof createServerSync>;
