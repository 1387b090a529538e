import { AnalyticsEvents } from '@/core/analytics';
import { logger } from '@/core/logger';
import type { PendingStop, WidgetAction, WidgetEvent, WidgetState } from '@/modules/marlevo-widget';
import type { PomoState } from '@/utils/pomodoro';
import { createQueue } from '@/utils/queue';
import type { FinishedRun } from './finishedRuns';
import type { RunControl } from './runControl';
import { savedStart, type TimerRun } from './runRecord';
import { type SessionBook, todayShareMs } from './sessionBook';
import type { StopResult } from './state';
import { actionSeq, type TimerCore } from './timerCore';
import type { TimerCommand } from './timerLink';

/** A stop that comes this close to a countdown's length ran to its end. */
const COMPLETION_SLACK_MS = 2000;
const LINKED_RUN_SLACK_MS = 2000;

const WIDGET_EVENTS = new Map<string, string>(
  Object.entries({
    timer: AnalyticsEvents.widgetAddedTimer,
    goal: AnalyticsEvents.widgetAddedGoal,
    daily: AnalyticsEvents.widgetAddedSubject,
    weekly: AnalyticsEvents.widgetAddedWeekly,
    monthly: AnalyticsEvents.widgetAddedMonthly,
    monthly_totals: AnalyticsEvents.widgetAddedMonthlyTotals,
    activity: AnalyticsEvents.widgetAddedActivity,
    timeline: AnalyticsEvents.widgetAddedTimeline,
    insights: AnalyticsEvents.widgetAddedInsights,
    timer_compact: AnalyticsEvents.widgetAddedCompactTimer,
    quote: AnalyticsEvents.widgetAddedQuote,
  }),
);

interface SavedStop extends PendingStop {
  /** The start of its session, in server time for a run that the server knows. */
  readonly savedStart: number;
  readonly savedEnd: number;
  readonly isLinked: boolean;
}

/** A run that start-up found ended on the native side; its stop waits in the queue there. */
export interface EndedRun {
  readonly runId: number;
  readonly target: number;
}

const whole = (text: string | undefined) => Math.max(0, Number.parseInt(text ?? '', 10) || 0);

/** Runs don't overlap: a stop after the segment began is the run's own, or that of a later one. */
export const isStopOf = (stop: PendingStop, run: Pick<TimerRun, 'firstStart' | 'segmentStart'>) =>
  stop.startMs === run.firstStart || stop.endMs > run.segmentStart;

/** Keeps the app's run and the native side's in step. */
export function createNativeSync(core: TimerCore, book: SessionBook, control: RunControl) {
  const { run, facts, plans, clock, services } = core;
  const { native, store, link, track } = services;
  const syncs = createQueue();
  let endedBefore: EndedRun | undefined;

  function reportWidgetEvent({ name, at, minutes, type }: WidgetEvent): void {
    const options = at ? { timestamp: new Date(at) } : undefined;
    if (name === 'session_started_widget') {
      track(AnalyticsEvents.sessionStartedFromWidget, undefined, options);
    } else if (name === 'manual_timer_started_widget') {
      track(AnalyticsEvents.manualTimerStartedFromWidget, { minutes: minutes ?? 0 }, options);
    } else if (name === 'widget_added') {
      track(AnalyticsEvents.widgetAdded, { type: type ?? 'unknown' }, options);
      if (type) track(WIDGET_EVENTS.get(type) ?? `widget_added_${type}`, undefined, options);
    }
  }

  const isOwnStop = (stop: PendingStop) => run.running && isStopOf(stop, run);

  async function saveStop(stop: PendingStop, linkedStart: number | undefined): Promise<SavedStop> {
    const { subject, durationSec, endMs, cloudRun, cloudOffsetMs = link.serverOffset() } = stop;
    const studiedMs = durationSec * 1000;
    const serverStart = cloudRun || linkedStart;
    const span = { firstStart: stop.startMs, segmentStart: endMs - studiedMs };
    const start = serverStart ?? savedStart(span, studiedMs, endMs);
    const end = serverStart ? endMs + cloudOffsetMs : endMs;
    if (durationSec > 0) {
      await store.saveTimerSession(subject, start, end, durationSec, { pomodoro: stop.pomodoro === 1 });
    }
    return { ...stop, savedStart: start, savedEnd: end, isLinked: serverStart !== undefined };
  }

  /** Saves every run that the native side ended, and empties its queue once all are in. */
  async function takeStops(): Promise<SavedStop[]> {
    const taken: SavedStop[] = [];
    let ownId = link.isTimerLinkEnabled() ? run.runId || endedBefore?.runId : undefined;
    for (;;) {
      const stops = native.peekPendingStops();
      if (stops.length <= taken.length) break;
      for (const stop of stops.slice(taken.length)) {
        const isOwn = ownId && stop.startMs + link.serverOffset() >= ownId - LINKED_RUN_SLACK_MS;
        taken.push(await saveStop(stop, isOwn ? ownId : undefined));
        // One start for one run: later ones keep their own.
        if (isOwn) ownId = undefined;
      }
    }
    if (taken.some(isOwnStop)) control.forget();
    if (taken.length > 0) native.clearPendingStops();
    return taken;
  }

  /** Lets the server know of a run that ended on the native side, unless that one told it. */
  function tellStopped({
    savedStart: runId,
    savedEnd,
    durationSec,
    endMs,
    cloudRun,
    pomoBlock,
  }: SavedStop): void {
    const studiedMs = durationSec * 1000;
    if (!pomoBlock) {
      control.keepEnded({ runId, endMs: savedEnd, studiedMs });
      if (!cloudRun && !native.widgetSendsToCloud()) {
        void link.sendTimerCommand({ type: 'stop', runId, studiedMs }, endMs);
      }
    }
    native.forgetWidgetCloudRun();
  }

  async function replayPendingStops(): Promise<void> {
    // Before that nobody knows on which day a session belongs.
    if (!facts.settingsLoaded) return;
    const countdown = run.running ? run.target : (endedBefore?.target ?? 0);
    let totalBefore = facts.todayTotal;
    const stops = await core.writes(takeStops);
    if (stops.length === 0) return;
    endedBefore = undefined;
    const linked = stops.findLast((stop) => stop.isLinked);
    if (linked) tellStopped(linked);
    await book.notifySessionsChanged();

    const completed = stops
      .filter((stop) => !stop.pomoBlock && stop.durationSec * 1000 >= countdown - COMPLETION_SLACK_MS)
      .reduce<SavedStop | undefined>(
        (last, stop) => (last && last.endMs >= stop.endMs ? last : stop),
        undefined,
      );
    const shown = countdown > 0 && completed && book.isFresh(completed.endMs) ? completed : undefined;
    if (shown) await book.showCompleted(shown.durationSec * 1000, shown.savedStart);
    for (const stop of stops) {
      const span = { startMs: stop.startMs, endMs: stop.endMs, durationSec: stop.durationSec };
      const share = todayShareMs(span);
      if (share === 0) continue;
      await book.afterSessionSaved(span, totalBefore, stop === shown);
      totalBefore += share;
    }
  }

  /** Takes over the run that the widget state holds, unless there is one or it is over already. */
  function adopt(widget: WidgetState): boolean {
    const start = whole(widget.startEpochMs);
    const isPaused = widget.paused === 'true';
    if (run.running || widget.isRunning !== 'true') return false;
    if (control.isOver(start) || (start === 0 && !isPaused)) return false;
    const segmentStart = start || services.now();
    run.running = true;
    run.paused = isPaused;
    run.baseElapsed = whole(widget.baseElapsedMs);
    run.firstStart = segmentStart - run.baseElapsed;
    run.runId = nativeCloudRun()?.run ?? segmentStart + link.serverOffset();
    run.target = whole(widget.targetMs);
    run.nativeOwned = run.target > 0;
    run.subject = widget.subject || run.subject;
    clock.beginSegment(segmentStart);
    core.changed();
    control.showNotice();
    return true;
  }

  const nativeCloudRun = () => (native.widgetSendsToCloud() ? native.widgetCloudRun() : undefined);

  function tellAdopted(): void {
    const isLaterBlock = core.isFocusBlock() && (facts.pomo?.done ?? 0) > 0;
    if (isLaterBlock || nativeCloudRun()) return;
    void link.sendTimerCommand(control.startCommand(), run.segmentStart);
    if (run.paused) void link.sendTimerCommand({ type: 'pause' }, run.segmentStart + run.baseElapsed);
  }

  async function reconcile(isTold: boolean): Promise<void> {
    for (const event of native.drainWidgetEvents()) reportWidgetEvent(event);
    await replayPendingStops();
    // From here on nothing waits, so this is the run that the widget state speaks of.
    const widget = native.getWidgetState();
    facts.pomo = native.readPomo() ?? null;
    if (adopt(widget) && !isTold) tellAdopted();
    // Ended there without a word of its minutes: then they are the app's to save.
    if (run.running && widget.isRunning === 'false' && actionSeq(widget) !== plans.handledActionSeq) {
      control.stop('no');
    }
    plans.handledActionSeq = actionSeq(widget);
  }

  /** Follows what happened on the native side. `isTold`: the server knows of a run found there. */
  const sync = (isTold = false): Promise<void> =>
    syncs(() => reconcile(isTold))
      .catch((error) => logger.error('[TIMER] syncFromWidget failed:', error))
      .then(() => {
        facts.pomo = native.readPomo() ?? null;
        core.changed({ renewWidget: true });
      });

  const tellServer = (command: TimerCommand, at = services.now()): void => {
    if (!native.widgetSendsToCloud()) void link.sendTimerCommand(command, at);
  };

  async function followStop(): Promise<void> {
    await sync();
    if (services.appState.current() === 'active' && !facts.pomo && !run.running) {
      native.setWidgetState({ view: 'idle' });
    }
  }

  function followStart({ origin, pomoCause, startEpochMs }: WidgetAction, widget: WidgetState): void {
    // It took the place of a run whose stop is still to be followed.
    if (run.running) void sync();
    else if (adopt(widget) && origin !== 'app') {
      const pomoId = pomoCause && link.serverPomoId();
      tellServer(pomoId ? { type: 'skip', pomoId } : control.startCommand(), startEpochMs);
    }
  }

  function followPomo({ origin, pomoCause }: WidgetAction, before: PomoState | null): void {
    const pomoId = link.serverPomoId();
    if (origin === 'widget' && pomoId) {
      if (pomoCause === 'end') tellServer({ type: 'end', pomoId });
      if (pomoCause === 'pause' || pomoCause === 'resume') tellServer({ type: pomoCause });
    }
    if (pomoCause === 'end' && before) track(AnalyticsEvents.pomodoroEnded, { blocks: before.done });
  }

  function handleAction(action: WidgetAction): void {
    // The start-up looks at the native side by itself.
    if (!plans.ready) return;
    const widget = native.getWidgetState();
    const before = facts.pomo;
    facts.pomo = native.readPomo() ?? null;
    switch (action.action) {
      case 'start':
        followStart(action, widget);
        break;
      case 'pause':
        if (run.running && !run.paused) tellServer({ type: 'pause' });
        control.pause(action.baseElapsedMs);
        break;
      case 'resume':
        if (run.running && run.paused) tellServer({ type: 'resume' }, action.startEpochMs);
        control.resume(action.startEpochMs || undefined, action.targetMs);
        break;
      case 'stop':
        void followStop();
        break;
      case 'pomo':
        followPomo(action, before);
        break;
      case 'cycle':
        if (action.subject) run.subject = action.subject;
        break;
    }
    if (widget.isRunning === String(run.running)) plans.handledActionSeq = actionSeq(widget);
    core.changed();
  }

  return {
    sync,
    handleAction,
    tellServer,

    /** Ends the run. One that the native side ended a moment ago is saved as it ended there. */
    end(told: FinishedRun['told']): StopResult | null {
      const stop = native.peekPendingStops().find(isOwnStop);
      if (!stop) return control.stop(told);
      void sync();
      return { duration: stop.durationSec * 1000, saved: stop.durationSec > 0 };
    },

    /** A run that ended while the app was closed: its stop waits in the queue. */
    expectStop(ended: EndedRun): void {
      endedBefore = ended;
    },
  };
}

export type NativeSync = ReturnType<typeof createNativeSync>;
