import { AnalyticsEvents } from '@/core/analytics';
import type { PendingStop, WidgetAction, WidgetState } from '@/modules/marlevo-widget';
import type { TimerCommand } from '../link/timerLink';
import type { StopResult } from '../state';
import { NO_RUN, savedStart, type TimerRun } from './run';
import type { RunControl } from './runControl';
import type { EndedSession, SessionBook } from './sessionBook';
import type { TimerCore } from './timerCore';
import { reportWidgetEvent } from './widgetEvents';
import { actionSeq } from './widgetState';

/** A stop that comes this close to a countdown's length ran to its end. */
const COMPLETION_SLACK_MS = 2000;
const LINKED_RUN_SLACK_MS = 2000;

const whole = (text: string | undefined) => Math.max(0, Number.parseInt(text ?? '', 10) || 0);

/** Runs don't overlap: what ended after this one's segment began is this one. */
const isStopOf = (stop: PendingStop, run: TimerRun) =>
  stop.startMs === run.firstStart || stop.endMs > run.segmentStart;

/**
 * Follows what the native side did with the run: on widgets, in notifications, and while the app was closed.
 * Nothing here waits, so the run can't change in between.
 */
export function createNativeSync(core: TimerCore, book: SessionBook, control: RunControl) {
  const { run, facts, plans, clock, finished, changed, services } = core;
  const { native, link, track } = services;
  // By their starts, the stops that the queue there may still hold.
  const taken = new Set<number>();

  /** Does nothing when the native side speaks to the server by itself. */
  function tellServer(command: TimerCommand, at = services.now()): void {
    if (!native.widgetSendsToCloud()) void link.sendTimerCommand(command, at);
  }

  /** Takes a run that ended there into the book. */
  function recordStop(stop: PendingStop, isOwn: boolean): void {
    const { subject, startMs, endMs, durationSec, pomoBlock, cloudRun } = stop;
    const studiedMs = durationSec * 1000;
    const isLinked = link.isTimerLinkEnabled() && run.runId > 0;
    const isLinkedRun = isLinked && startMs + link.serverOffset() >= run.runId - LINKED_RUN_SLACK_MS;
    const runId = cloudRun || (isLinkedRun ? run.runId : undefined);
    const savedEnd = runId ? endMs + (stop.cloudOffsetMs ?? link.serverOffset()) : endMs;
    const span = { firstStart: startMs, segmentStart: endMs - studiedMs };
    if (runId && !pomoBlock) {
      control.keepEnded({ runId, endMs: savedEnd, studiedMs });
      if (!cloudRun) tellServer({ type: 'stop', runId, studiedMs }, endMs);
    }
    if (runId) native.forgetWidgetCloudRun();
    const isCompleted = isOwn && run.target > 0 && studiedMs >= run.target - COMPLETION_SLACK_MS;
    const session: EndedSession = {
      subject,
      startMs: runId ?? savedStart(span, studiedMs, endMs),
      endMs: savedEnd,
      durationSec,
      pomodoro: stop.pomodoro === 1,
      endedAt: endMs,
      celebration: { notice: false, dialog: isCompleted && !pomoBlock },
    };
    const saved = durationSec > 0 ? session : undefined;
    if (isOwn) control.end(saved);
    else book.close([startMs], saved);
  }

  /** Takes over the runs that ended there, and tells how the app's own did. */
  function takeStops(): StopResult | undefined {
    const stops = native.peekPendingStops().filter(({ startMs }) => !taken.has(startMs));
    const own = run.running ? stops.find((stop) => isStopOf(stop, run)) : undefined;
    for (const stop of stops) {
      recordStop(stop, stop === own);
      taken.add(stop.startMs);
    }
    if (stops.length > 0) void book.saveFinishedRuns();
    // Another may have ended meanwhile.
    const queued = native.peekPendingStops();
    const areTaken = queued.length > 0 && queued.every(({ startMs }) => taken.has(startMs));
    if (areTaken && finished.keep()) native.clearPendingStops();
    return own && { duration: own.durationSec * 1000, saved: own.durationSec > 0 };
  }

  const cloudRun = () => (native.widgetSendsToCloud() ? native.widgetCloudRun() : undefined);

  function tellStarted(action: WidgetAction | undefined): void {
    const isLaterBlock = core.isFocusBlock() && (facts.pomo?.done ?? 0) > 0;
    if (action?.origin === 'app' || (!action && isLaterBlock)) return;
    const pomoId = action?.pomoCause && link.serverPomoId();
    tellServer(pomoId ? { type: 'skip', pomoId } : control.startCommand(), run.segmentStart);
    if (run.paused) tellServer({ type: 'pause' }, run.segmentStart + run.baseElapsed);
  }

  /** Makes the run what the widget state says: a new one, or the same paused or resumed. */
  function takeRun(widget: WidgetState, action: WidgetAction | undefined): void {
    const start = whole(widget.startEpochMs);
    const before = { ...run };
    const isPaused = widget.paused ? widget.paused === 'true' : run.paused;
    if (!run.running && (finished.isOver(start) || (start === 0 && !isPaused))) return;
    if (!run.running) Object.assign(run, NO_RUN, { running: true, subject: widget.subject || run.subject });
    run.paused = isPaused;
    run.target = whole(widget.targetMs) || run.target;
    run.baseElapsed = widget.baseElapsedMs ? whole(widget.baseElapsedMs) : run.baseElapsed;
    clock.beginSegment(start || run.segmentStart || services.now());
    if (!before.running) {
      run.firstStart = run.segmentStart - run.baseElapsed;
      run.runId = cloudRun()?.run ?? run.segmentStart + link.serverOffset();
      run.nativeOwned = run.target > 0;
      tellStarted(action);
    } else if (run.paused !== before.paused) {
      run.nativeOwned ||= run.target > 0 && !run.paused;
      tellServer(run.paused ? { type: 'pause' } : { type: 'resume' });
    }
    changed();
    control.showNotice();
  }

  /** Tells how the run that was going ended, if it did there. */
  function sync(action?: WidgetAction): StopResult | undefined {
    for (const event of native.drainWidgetEvents()) reportWidgetEvent(event, track);
    // Read before the stops: what it says is over is among them.
    const widget = native.getWidgetState();
    let result = takeStops();
    facts.pomo = native.readPomo() ?? null;
    // A state that was never written, or can't be read now, says nothing.
    if (widget.isRunning && actionSeq(widget) > (plans.handledActionSeq ?? -1)) {
      plans.handledActionSeq = actionSeq(widget);
      if (widget.isRunning === 'true') takeRun(widget, action);
      // Ended there without a word of its minutes: then they are the app's to save.
      else if (run.running) result = control.stop();
    }
    changed();
    return result;
  }

  function followPomo({ origin, pomoCause }: WidgetAction, blocks: number | undefined): void {
    const pomoId = link.serverPomoId();
    if (origin === 'widget' && pomoId) {
      if (pomoCause === 'end') tellServer({ type: 'end', pomoId });
      if (pomoCause === 'pause' || pomoCause === 'resume') tellServer({ type: pomoCause });
    }
    if (pomoCause === 'end' && blocks !== undefined) track(AnalyticsEvents.pomodoroEnded, { blocks });
  }

  return {
    sync,
    tellServer,

    handleAction(action: WidgetAction): void {
      // The start-up looks at the native side by itself.
      if (!plans.ready) return;
      const blocks = facts.pomo?.done;
      sync(action);
      if (action.action === 'pomo') followPomo(action, blocks);
      if (action.action === 'cycle' && action.subject) run.subject = action.subject;
      // The app itself shows what came of the run.
      const isShown = services.appState.current() === 'active' && !run.running && !facts.pomo;
      if (action.action === 'stop' && isShown) native.setWidgetState({ view: 'idle' });
      changed();
    },
  };
}

export type NativeSync = ReturnType<typeof createNativeSync>;
