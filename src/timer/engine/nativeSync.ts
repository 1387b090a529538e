import { AnalyticsEvents } from '@/core/analytics';
import type { PendingStop, WidgetAction, WidgetState } from '@/modules/marlevo-widget';
import { effectiveConfig, skipToFocus, startCycle } from '@/utils/pomodoro';
import { MAX_RUN_MS } from '@/utils/timerDefaults';
import type { StopResult } from '../state';
import { amountIn } from './amountIn';
import type { FinishedRun } from './finishedRuns';
import { NO_RUN, resumedAt, savedStart, type TimerRun, wasClockSet } from './run';
import type { RunControl } from './runControl';
import type { SessionBook } from './sessionBook';
import type { SharedRun } from './sharedRun';
import type { TimerCore } from './timerCore';
import { reportWidgetEvent } from './widgetEvents';
import { actionSeq, hasNewRun } from './widgetState';

/** A run that ended this shortly before its length or limit counts as complete. */
const COMPLETION_SLACK_MS = 2000;

/** Repeats a failed read at once: what the user does next can't wait for a later retry. */
const twice = <Value>(read: () => Value | undefined) => read() ?? read();

/** Whether the stop may be this run's. Runs don't overlap, so the first stop after `segmentStart` is. */
const isStopOf = (stop: PendingStop, run: TimerRun) =>
  stop.startMs === run.firstStart || stop.endMs > run.segmentStart;

/**
 * Follows what the native module did with the run, after taps on a widget or a notification and while the app
 * was closed. Nothing in this file is awaited, so no other code can change the run meanwhile.
 */
export function createNativeSync(core: TimerCore, book: SessionBook, control: RunControl, shared: SharedRun) {
  const { run, facts, plans, clock, finished, changed, services } = core;
  const { native, track } = services;
  // The starts of runs whose stops were taken over, but may still be in the module's queue.
  const taken = new Set<number>();

  /**
   * Returns when a run ended and how long it lasted. If the device had lost the time when the run began, the
   * run ends now. A run that the app knew (`isOwn`) counts only for as long as the app saw it going.
   */
  function timesOf({ startMs, endMs, durationSec }: PendingStop, isOwn: boolean) {
    const now = services.now();
    if (!wasClockSet(startMs, now)) return { endMs, durationSec };
    return {
      endMs: now,
      durationSec: isOwn ? Math.min(durationSec, Math.floor(plans.seenMs / 1000)) : durationSec,
    };
  }

  /**
   * Cuts off what is past the run's length or limit. Only the app plans a run's end, so a run that a widget
   * resumed while the app was closed may have lasted too long.
   */
  function withoutOvertime(stop: PendingStop): PendingStop {
    const mostSec = Math.floor((run.target || core.stopwatchCapMs()) / 1000);
    const overtimeSec = Math.max(0, stop.durationSec - mostSec);
    return {
      ...stop,
      endMs: stop.endMs - 1000 * overtimeSec,
      durationSec: stop.durationSec - overtimeSec,
    };
  }

  /** Begins a run that began and ended on a widget without the app, so that `recordStop` can end it. */
  function beginMissed({ subject, startMs, durationSec, pomoBlock, cloudRun }: PendingStop): void {
    const begun = { running: true, subject, firstStart: startMs, segmentStart: startMs, capMs: MAX_RUN_MS };
    // A stop doesn't have its run's target. But widgets count down from the length chosen in the app, so a
    // run of that length was a countdown.
    const isCountdown = Math.abs(durationSec * 1000 - plans.armedMs) <= COMPLETION_SLACK_MS;
    Object.assign(run, NO_RUN, begun, { target: isCountdown ? plans.armedMs : 0 });
    facts.pomo = null;
    const last = shared.cycle.last()?.pomo;
    // Whether a widget ended the last cycle in a break, and then began another one with this block.
    const isAnother = last && last.done < last.config.every && native.readPomo()?.id === startMs;
    if (isAnother) shared.followCycle();
    const isNext = last && !isAnother;
    const cycle = isNext ? skipToFocus(last, startMs) : startCycle(effectiveConfig(facts.settings), startMs);
    facts.pomo = pomoBlock ? cycle : null;
    // Passes the last cycle, even if it was complete: the server doesn't know of a new cycle yet, and still
    // counts this block as part of the last one.
    shared.began(cloudRun ? { run: cloudRun, local: startMs } : undefined, shared.cycle.last());
  }

  /** Ends a run that the module has ended, and puts it into the journal to be saved. */
  function recordStop(told: PendingStop, isOwn: boolean): void {
    const present = { ...run };
    if (!isOwn) beginMissed(told);
    const stop = withoutOvertime(told);
    const { subject, startMs, pomoBlock } = stop;
    const { endMs, durationSec } = timesOf(stop, isOwn);
    const studiedMs = durationSec * 1000;
    // For a focus block, the module itself says whether it was whole.
    const isCountedDown = run.target > 0 && !pomoBlock && studiedMs >= run.target - COMPLETION_SLACK_MS;
    const isCapped = !run.target && studiedMs >= core.stopwatchCapMs() - COMPLETION_SLACK_MS;
    const isDue = isCountedDown || isCapped;
    const linked = shared.endedNatively(stop, isDue);
    const start = savedStart({ ...run, firstStart: startMs }, studiedMs, endMs);
    // Say the run was paused in the app after 20 minutes, and ended on a widget with 30 studied. The module
    // doesn't say when the other 10 were, so they count as the last ones before the end.
    const resumes = run.paused
      ? resumedAt(run, endMs - (studiedMs - run.baseElapsed), run.baseElapsed)
      : run.resumes;
    // Corrects the `resumes`. They are counted from `run.firstStart`, which the app could only guess if a
    // widget began the run.
    const lateMs = linked ? 0 : run.firstStart - startMs;
    const session: FinishedRun = {
      subject,
      startMs: start,
      endMs: linked?.endMs ?? endMs,
      durationSec,
      pomodoro: stop.pomodoro === 1,
      resumes:
        linked || start === startMs
          ? resumes.map(([afterMs, studied]) => [afterMs + lateMs, studied])
          : undefined,
      utcOffset: run.utcOffset,
      story: linked?.story,
      isDue: isDue || stop.pomodoro === 1,
      endedAt: endMs,
      celebration: {
        notice: isCapped || (isCountedDown && !stop.announced),
        dialog: isCountedDown,
      },
    };
    if (isCapped && !stop.announced) control.notifyAutoStop(studiedMs);
    const saved = durationSec > 0 ? session : undefined;
    if (isOwn) control.end(saved);
    else {
      book.close([startMs, start], saved);
      Object.assign(run, present);
    }
  }

  /** Takes over the runs that the module ended. Returns how the app's own run ended, if it is among them. */
  function takeStops(queue: readonly PendingStop[]): StopResult | undefined {
    // A run that ended in the app may be in the queue, too: a module that missed its end ends it once more.
    for (const { startMs } of queue) if (finished.isOver(startMs)) taken.add(startMs);
    const stops = queue.filter(({ startMs }) => !taken.has(startMs));
    const own = run.running ? stops.find((stop) => isStopOf(stop, run)) : undefined;
    for (const stop of stops) {
      recordStop(stop, stop === own);
      taken.add(stop.startMs);
    }
    if (stops.length > 0) void book.saveFinishedRuns();
    // Reads the queue again, because another run may have ended meanwhile.
    const queued = native.peekPendingStops() ?? [];
    const areTaken = queued.length > 0 && queued.every(({ startMs }) => taken.has(startMs));
    if (areTaken && finished.keep()) native.clearPendingStops();
    return own && { duration: own.durationSec * 1000, saved: own.durationSec > 0 };
  }

  /**
   * Returns when the module's run began, if that is known. Ignores starts that an earlier run left behind.
   */
  function firstStartIn({ sessionStartEpochMs, cloudRunLocal }: WidgetState): number | undefined {
    const writtenByApp = amountIn(sessionStartEpochMs);
    const toldToServer = amountIn(cloudRunLocal);
    const ofBlock = (core.isFocusBlock() && facts.pomo?.since) || 0;
    return [writtenByApp, toldToServer, ofBlock].find((start) => start > 0 && !finished.isOver(start));
  }

  /**
   * Takes over the run from the widget state: a new run, or the present one after a pause or resume. If a new
   * run was paused since, its day may only be known from `tappedAt`, the tap that began it.
   */
  function takeRun(widget: WidgetState, tappedAt = Number.POSITIVE_INFINITY): void {
    const now = services.now();
    const before = { ...run };
    const isPaused = widget.paused ? widget.paused === 'true' : run.paused;
    if (!run.running && !hasNewRun(widget, finished)) return;
    if (!run.running) Object.assign(run, NO_RUN, { running: true, subject: widget.subject || run.subject });
    run.paused = isPaused;
    run.target = amountIn(widget.targetMs) || run.target;
    run.baseElapsed = widget.baseElapsedMs ? amountIn(widget.baseElapsedMs) : run.baseElapsed;
    const gained = run.baseElapsed - before.baseElapsed;
    // The module may not say when a paused run was last resumed. If the app missed a resume and another
    // pause, it assumes that the second pause came just now.
    const lastStart = before.paused && gained > 0 ? now - gained : run.segmentStart || now;
    clock.beginSegment(amountIn(widget.startEpochMs) || lastStart);
    if (!before.running) {
      const lastSeen = run.paused ? now : run.segmentStart;
      run.firstStart =
        firstStartIn(widget) ?? Math.min(run.segmentStart, lastSeen - run.baseElapsed, tappedAt);
    }
    const isResumed = run.segmentStart !== (before.running ? before.segmentStart : run.firstStart);
    // Say the run was paused after 20 minutes, resumed, and paused again after 25. Only `before` knows that
    // it was resumed with 20 studied. If the app missed the first pause as well, this is unknown.
    if (isResumed && (!run.paused || before.paused)) {
      run.resumes = resumedAt(run, run.segmentStart, (run.paused ? before : run).baseElapsed);
    }
    run.nativeOwned ||= run.target > 0 && (!before.running || (before.paused && !run.paused));
    if (before.running) shared.tellChange(before, true);
    else shared.began();
    changed();
    control.showNotice();
  }

  /** Pauses a run that the module ended at an unknown time. It counts for as long as the app saw it going. */
  function haltAt(seenMs: number): void {
    run.baseElapsed = Math.max(run.baseElapsed, seenMs);
    run.paused = true;
  }

  /** Brings the run in line with the module. Returns how the run ended, if the module has ended it. */
  function sync(): StopResult | undefined {
    const events = native.drainWidgetEvents();
    for (const event of events) reportWidgetEvent(event, track);
    const { seenMs } = plans;
    // The pomodoro engine may leave it to the app to begin a phase that is due.
    native.pomodoroCommand('advance');
    // Read before the queue, so that each run that the widget state shows as over is in the queue.
    const widget = twice(native.readWidgetState);
    const queue = twice(native.peekPendingStops);
    const hasActed = widget !== undefined && actionSeq(widget) !== plans.handledActionSeq;
    const isEnded = hasActed && widget.isRunning === 'false';
    plans.isBehind = !widget || !queue;
    let result = queue && takeStops(queue);
    const pomo = native.readPomo();
    facts.pomo = pomo ?? null;
    if (pomo !== undefined) shared.followCycle(hasActed);
    if (!widget || !queue) {
      if (isEnded && run.running) haltAt(seenMs);
      core.retrySoon();
    } else {
      plans.handledActionSeq = actionSeq(widget);
      if (widget.isRunning === 'true' && (hasActed || !run.running))
        takeRun(widget, events.findLast(({ name }) => name.endsWith('started_widget'))?.at);
      // The module ended the run, but queued no stop with its length: the app saves as much as it saw.
      if (isEnded && run.running && queue.length === 0) {
        haltAt(seenMs);
        result = control.stop();
      }
    }
    changed();
    return result;
  }

  return {
    sync,

    handleAction(action: WidgetAction): void {
      // During the start-up, actions are ignored, because the start-up reads the module itself.
      if (!plans.ready) return;
      const cause = action.action === 'pomo' ? action.pomoCause : undefined;
      if (cause === 'end' && facts.pomo) {
        track(AnalyticsEvents.pomodoroEnded, { blocks: facts.pomo.done });
        if (action.origin === 'widget') shared.tellCycleEnded();
      }
      sync();
      if (action.action === 'cycle' && action.subject) shared.chooseSubject(action.subject);
      // The open app shows the result of the run, so the widget doesn't have to.
      const isShown = services.appState.current() === 'active' && !run.running && !facts.pomo;
      if (action.action === 'stop' && isShown) native.setWidgetState({ view: 'idle' });
      changed();
    },
  };
}

export type NativeSync = ReturnType<typeof createNativeSync>;
