/*
 * Changes the single run record in place and calls core.changed so that the new state shows.
 * Stopping is the path that keeps the minutes: it measures the run, records it in the session
 * book, clears a focus block's cycle, tells the server, resets the widget and then forgets the
 * run. Starts of ended runs gather in one set, which decides whether a start heard later is
 * already over. The armed countdown lives apart from the run and becomes its target again
 * afterwards.
 */
import { AnalyticsEvents } from '@/core/analytics';
import { logger } from '@/core/logger';
import { isFullBlock } from '@/utils/pomodoro';
import type { FinishedRun } from './finishedRuns';
import { savedStart } from './runRecord';
import type { SessionBook } from './sessionBook';
import type { StopResult } from './state';
import { actionSeq, IDLE_WIDGET, type TimerCore } from './timerCore';

const MIN_SAVED_MS = 5000;
const ENDED_RUN_KEY = 'timer_cloud_ended_v1';
const ARMED_KEY = 'timer_countdown_armed_ms_v1';

/** Starting, pausing and ending the one run. */
export function createRunControl(core: TimerCore, book: SessionBook) {
  const { run, facts, plans, clock, services } = core;
  const { native, notifications, link, values, track } = services;
  // Starts of runs that are over, so that no late word of one brings it back.
  const over = new Set<number>();

  /** Shows the ongoing notification of the run as it is now. */
  function showNotice(): void {
    if (!run.running) return;
    const show = run.paused ? notifications.pauseTimerNotification : notifications.startTimerNotification;
    void show(run.subject, clock.elapsed(), run.target);
  }

  /** A subject that left the list stays with its run, but not for the next one. */
  function settleSubject(): void {
    // With an empty subject list the run keeps the subject it has.
    const { subjects } = facts.settings;
    if (!run.running && subjects[0] !== undefined && !subjects.includes(run.subject))
      run.subject = subjects[0];
  }

  const startCommand = () =>
    ({
      type: 'start',
      subject: run.subject,
      targetMs: run.target || null,
      tz: services.locale().timeZone,
      ...(core.isFocusBlock() && { pomo: facts.pomo?.config }),
      ...(!run.target && { stopAfterMs: core.stopwatchCapMs() }),
    }) as const;

  function silenceAlarm(): void {
    native.stopAlarm();
    facts.isAlarmRinging = false;
  }

  function start(): void {
    if (run.running) return;
    const now = services.now();
    run.running = true;
    run.paused = false;
    run.baseElapsed = 0;
    run.firstStart = now;
    run.runId = now + link.serverOffset();
    run.nativeOwned = false;
    clock.beginSegment(now);
    silenceAlarm();
    plans.handledActionSeq = actionSeq(native.getWidgetState());
    core.changed();
    void link.sendTimerCommand(startCommand(), now);
    if (run.target > 0) {
      track(AnalyticsEvents.manualTimerStarted, { minutes: Math.round(run.target / 60_000) });
    }
    void notifications.primeNotifications('timer_start').then(showNotice);
  }

  // The default is measured while the run still counts. Once paused is set, elapsed() returns just
  // baseElapsed, and the current segment would be lost.
  function pause(baseElapsed = clock.elapsed()): void {
    if (!run.running || run.paused) return;
    run.baseElapsed = baseElapsed;
    run.paused = true;
    core.changed();
    showNotice();
  }

  // baseElapsed stays, so the new segment adds to the time before the pause. A positive target
  // also replaces the countdown's length and leaves its end to the native side; the default 0
  // changes neither.
  function resume(at = services.now(), target = 0): void {
    if (!run.running || !run.paused) return;
    run.paused = false;
    clock.beginSegment(at);
    if (target > 0) {
      run.target = target;
      run.nativeOwned = true;
    }
    core.changed();
    showNotice();
  }

  // If storing fails, the set still knows the run as over until the app closes.
  function keepEnded(ended: { runId: number; endMs: number; studiedMs: number }): void {
    over.add(ended.runId);
    values.setItem(ENDED_RUN_KEY, JSON.stringify(ended)).catch(() => {});
  }

  /** Forgets the run. Whoever calls this has seen to its minutes. */
  function forget(): void {
    // The run may be mentioned later by its segment, its first start or its server start, so all
    // three are remembered. This has to come before runId is cleared below.
    if (run.running) over.add(run.segmentStart).add(run.firstStart).add(run.runId);
    run.running = false;
    run.paused = false;
    run.baseElapsed = 0;
    run.runId = 0;
    run.nativeOwned = false;
    run.target = plans.armedMs;
    // Works only after running has been set to false, since a running run keeps its subject.
    settleSubject();
    core.changed();
    void notifications.endSessionNotifications();
  }

  /** The start under which the server knows the run; undefined when it doesn't. */
  function linkedStart(): number | undefined {
    if (!link.isTimerLinkEnabled()) return undefined;
    const known = link.serverRunFor(run.runId);
    // A server start that belongs to a run already over can't be this one, so the run's own id is
    // used.
    return known === undefined || over.has(known) ? run.runId : known;
  }

  /** Ends the run and keeps it for the database. */
  function stop(told: FinishedRun['told']): StopResult | null {
    if (!run.running) return null;
    const now = services.now();
    const elapsed = clock.elapsed();
    // A countdown counts at most its target: 1,503,000 ms elapsed of 1,500,000 gives 1,500,000. A
    // focus block without a target counts in full, and a stopwatch up to its cap. If a running
    // stopwatch is ten minutes past that cap, localEnd lies ten minutes before now.
    const studied = Math.min(elapsed, run.target || (core.isFocusBlock() ? elapsed : core.stopwatchCapMs()));
    // A stopwatch that ran past its cap ended there; nobody knows when a forgotten countdown was left.
    const localEnd = run.target > 0 || run.paused ? now : now - (elapsed - studied);
    const linked = linkedStart();
    const endMs = linked === undefined ? localEnd : localEnd + link.serverOffset();
    const block = core.isFocusBlock() ? facts.pomo : null;
    const isWholeBlock = block !== null && isFullBlock(block, studied);
    // A run of 4,999 ms is dropped and one of 5,000 ms is kept. Either way the cycle, the server
    // and the widget are dealt with below.
    const saved = studied >= MIN_SAVED_MS;
    if (saved) {
      book.record({
        subject: run.subject,
        startMs: linked ?? savedStart(run, studied, localEnd),
        endMs,
        durationSec: Math.floor(studied / 1000),
        pomodoro: isWholeBlock,
        firstStart: run.firstStart,
        told,
      });
    }
    if (block) {
      native.pomodoroCommand('clear');
      facts.pomo = null;
      track(AnalyticsEvents.pomodoroEnded, { blocks: block.done + (isWholeBlock ? 1 : 0) });
    }
    if (linked !== undefined) {
      keepEnded({ runId: linked, endMs, studiedMs: studied });
      void link.sendTimerCommand({ type: 'stop', runId: linked, studiedMs: studied }, localEnd);
    }
    native.setWidgetState({ ...IDLE_WIDGET, ...(block && { view: 'idle' }) });
    // Comes after everything that reads the run, because it clears the record.
    forget();
    void (saved ? book.saveFinishedRuns() : book.refreshTodayTotal());
    return { duration: studied, saved };
  }

  return {
    start,
    pause,
    resume,
    stop,
    forget,
    showNotice,
    settleSubject,
    silenceAlarm,
    startCommand,
    keepEnded,
    /** Whether a run with this start is over already. */
    isOver: (start: number) =>
      over.has(start) || book.finished.all().some((ended) => ended.firstStart === start),

    /** Ends the run without saving it. */
    reset(): void {
      silenceAlarm();
      native.setWidgetState(IDLE_WIDGET);
      forget();
      void book.refreshTodayTotal();
    },

    async setTarget(ms: number): Promise<void> {
      if (run.running) return;
      // A negative length becomes 0, which means a stopwatch and removes the stored value.
      plans.armedMs = Math.max(0, ms);
      run.target = plans.armedMs;
      core.changed();
      await (run.target > 0
        ? values.setItem(ARMED_KEY, String(run.target))
        : values.removeItem(ARMED_KEY)
      ).catch((error) => logger.error('[TIMER] Failed to store the countdown:', error));
    },

    async loadTarget(): Promise<void> {
      // Missing or unreadable text parses to NaN and ends as 0, as does a negative number. This
      // sets just the armed length; rearm() carries it over to the run.
      plans.armedMs = Math.max(0, Number.parseInt((await values.getItem(ARMED_KEY)) ?? '', 10) || 0);
    },

    /** Between runs the target is the chosen countdown. */
    rearm(): void {
      if (!run.running) run.target = plans.armedMs;
    },

    dropTarget(): void {
      // During a run only the armed length goes; the run keeps its own target.
      plans.armedMs = 0;
      if (!run.running) run.target = 0;
      core.changed();
      values.removeItem(ARMED_KEY).catch(() => {});
    },
  };
}

export type RunControl = ReturnType<typeof createRunControl>;
