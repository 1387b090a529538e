import { AnalyticsEvents } from '@/core/analytics';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { isFullBlock } from '@/utils/pomodoro';
import { MIN_SAVED_MS } from '../link/protocol';
import type { StopResult } from '../state';
import type { Celebration, FinishedRun } from './finishedRuns';
import { isLinked, resumedAt, savedStart } from './run';
import type { SessionBook } from './sessionBook';
import type { SharedRun } from './sharedRun';
import type { TimerCore } from './timerCore';

/** Starts, pauses and ends the one run. */
export function createRunControl(core: TimerCore, book: SessionBook, shared: SharedRun) {
  const { run, facts, plans, clock, changed, services } = core;
  const { native, notifications, track } = services;

  /** Shows the ongoing notification of the run as it is now. */
  function showNotice(): void {
    if (!run.running) return;
    const { subject, target, paused } = run;
    if (paused) void notifications.pauseTimerNotification(subject, clock.elapsed(), target);
    else void notifications.startTimerNotification(subject, clock.elapsed(), target, core.stopwatchCapMs());
  }

  /** Chooses the first subject if the chosen one was deleted, but not during a run. */
  function prepareNext(): void {
    const { subjects } = facts.settings;
    const [first] = subjects;
    if (!run.running && first !== undefined && !subjects.includes(run.subject)) run.subject = first;
  }

  function silenceAlarm(): void {
    native.stopAlarm();
    facts.isAlarmRinging = false;
    changed();
  }

  /**
   * Asks for the permission to notify, if the system still allows that, and then shows the notification. The
   * run doesn't wait for the answer.
   */
  const showFirstNotice = () => void notifications.primeNotifications('timer_start').then(showNotice);

  function start(): void {
    const now = services.now();
    silenceAlarm();
    run.running = true;
    run.firstStart = now;
    clock.beginSegment(now);
    shared.began();
    changed();
    if (run.target > 0) {
      track(AnalyticsEvents.manualTimerStarted, { minutes: Math.round(run.target / MINUTE_MS) });
    }
    showFirstNotice();
  }

  function pause(): void {
    const before = { ...run };
    run.baseElapsed = clock.elapsed();
    run.paused = true;
    shared.tellChange(before);
    changed();
    if (core.isFocusBlock()) native.pomodoroCommand('rearm');
    showNotice();
  }

  function resume(): void {
    const before = { ...run };
    run.paused = false;
    clock.beginSegment(services.now());
    run.resumes = resumedAt(run, run.segmentStart, run.baseElapsed);
    shared.tellChange(before);
    changed();
    if (core.isFocusBlock()) native.pomodoroCommand('rearm');
    showNotice();
  }

  /** Ends the run on this device. If there is a session to save, it goes into the journal at once. */
  function end(session?: FinishedRun): void {
    if (run.running) book.close([run.segmentStart, run.firstStart, run.runId], session);
    run.running = false;
    run.paused = false;
    run.baseElapsed = 0;
    run.runId = 0;
    run.offset = null;
    run.resumes = [];
    run.savedMs = 0;
    run.nativeOwned = false;
    run.capMs = 0;
    plans.sessionAlarm = facts.settings.focus_alarm_enabled;
    prepareNext();
    changed();
    void notifications.endSessionNotifications();
  }

  const notifyAutoStop = (studiedMs: number) =>
    void notifications.notifyAutoStopped(Math.round(studiedMs / HOUR_MS));

  /** The session that the run would become if it ended now. A linked run's session is in server time. */
  function sessionNow(): { session: FinishedRun; studiedMs: number } {
    const now = services.now();
    const elapsed = clock.elapsed();
    const block = core.isFocusBlock() ? facts.pomo : null;
    const studiedMs = Math.min(elapsed, run.target || (block ? elapsed : core.stopwatchCapMs()));
    const overrun = run.paused ? 0 : elapsed - studiedMs;
    // Say a stopwatch has a limit of 4 hours, and the app finds it after 9: it ended 5 hours ago. A countdown
    // ends only when the app notices that it is over.
    const localEnd = run.target > 0 ? now : now - overrun;
    const endMs = isLinked(run) ? shared.countedNow() - overrun : localEnd;
    const startMs = savedStart(run, studiedMs, endMs);
    const session = {
      subject: run.subject,
      startMs,
      endMs,
      durationSec: Math.floor(studiedMs / 1000),
      pomodoro: block !== null && isFullBlock(block, studiedMs),
      resumes: isLinked(run) || startMs === run.firstStart ? run.resumes : undefined,
      utcOffset: run.utcOffset,
      story: shared.story(),
      endedAt: localEnd,
    };
    return { session, studiedMs };
  }

  /** Ends the run and saves it. `isDue` means that the run ended by itself, and not by the student. */
  function stop(celebration?: Celebration, isDue = false): StopResult {
    const { session, studiedMs } = sessionNow();
    if (isLinked(run)) shared.tellStop({ runId: run.runId, studiedMs, isDue }, session.endMs);
    if (facts.pomo && core.isFocusBlock()) {
      native.pomodoroCommand('clear');
      track(AnalyticsEvents.pomodoroEnded, { blocks: facts.pomo.done + Number(session.pomodoro) });
      facts.pomo = null;
    }
    const saved = studiedMs >= MIN_SAVED_MS;
    end(saved ? { ...session, isDue, celebration } : undefined);
    void book.saveFinishedRuns();
    return { duration: studiedMs, saved };
  }

  return {
    start,
    pause,
    resume,
    stop,
    end,

    /** Ends a stopwatch that has reached the user's limit. A paused one counts as ended by the student. */
    autoStop(): void {
      notifyAutoStop(stop({ notice: true, dialog: false }, !run.paused).duration);
    },

    showNotice,
    showFirstNotice,
    notifyAutoStop,
    prepareNext,
    silenceAlarm,
  };
}

export type RunControl = ReturnType<typeof createRunControl>;
