import { AnalyticsEvents } from '@/core/analytics';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { isFullBlock } from '@/utils/pomodoro';
import type { StopResult } from '../state';
import type { Celebration, EndedSession } from './finishedRuns';
import { resumedAt, savedStart } from './run';
import type { SessionBook } from './sessionBook';
import type { TimerCore } from './timerCore';

const MIN_SAVED_MS = 5000;
const ENDED_RUN_KEY = 'timer_cloud_ended_v1';

/** Starting, pausing and ending the one run. */
export function createRunControl(core: TimerCore, book: SessionBook) {
  const { run, facts, plans, clock, finished, changed, services } = core;
  const { native, notifications, link, values, track } = services;

  /** Shows the ongoing notification of the run as it is now. */
  function showNotice(): void {
    if (!run.running) return;
    const show = run.paused ? notifications.pauseTimerNotification : notifications.startTimerNotification;
    void show(run.subject, clock.elapsed(), run.target);
  }

  /** What the settings say of subjects and alarm holds from the next run on; one that goes keeps its own. */
  function prepareNext(): void {
    if (run.running) return;
    const { subjects, focus_alarm_enabled } = facts.settings;
    const [first] = subjects;
    if (first !== undefined && !subjects.includes(run.subject)) run.subject = first;
    if (plans.alarmSetting !== focus_alarm_enabled) {
      plans.alarmSetting = focus_alarm_enabled;
      plans.sessionAlarm = focus_alarm_enabled;
    }
  }

  function silenceAlarm(): void {
    native.stopAlarm();
    facts.isAlarmRinging = false;
    changed();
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

  /** Asks for the permission at the first run, which doesn't wait for the answer. */
  const announceStart = () => void notifications.primeNotifications('timer_start').then(showNotice);

  function start(): void {
    const now = services.now();
    silenceAlarm();
    run.running = true;
    run.firstStart = now;
    run.runId = now + link.serverOffset();
    clock.beginSegment(now);
    changed();
    void link.sendTimerCommand(startCommand(), now);
    if (run.target > 0) {
      track(AnalyticsEvents.manualTimerStarted, { minutes: Math.round(run.target / MINUTE_MS) });
    }
    announceStart();
  }

  function pause(): void {
    run.baseElapsed = clock.elapsed();
    run.paused = true;
    changed();
    void link.sendTimerCommand({ type: 'pause' });
    if (core.isFocusBlock()) native.pomodoroCommand('rearm');
    showNotice();
  }

  function resume(): void {
    run.paused = false;
    clock.beginSegment(services.now());
    run.resumes = resumedAt(run, run.segmentStart, run.baseElapsed);
    changed();
    void link.sendTimerCommand({ type: 'resume' });
    if (core.isFocusBlock()) native.pomodoroCommand('rearm');
    showNotice();
  }

  /** Ends the run here. What is to be saved of it waits for the database from the same moment on. */
  function end(session?: EndedSession): void {
    if (run.running) book.close([run.segmentStart, run.firstStart, run.runId], session);
    run.running = false;
    run.paused = false;
    run.baseElapsed = 0;
    run.runId = 0;
    run.resumes = [];
    run.nativeOwned = false;
    run.target = plans.armedMs;
    prepareNext();
    changed();
    void notifications.endSessionNotifications();
  }

  /** What the server is told again should it take the run for a running one. */
  function keepEnded(last: { runId: number; endMs: number; studiedMs: number }): void {
    finished.add([last.runId]);
    values.setItem(ENDED_RUN_KEY, JSON.stringify(last)).catch(() => {});
  }

  /** The start under which the server knows the run; undefined when it doesn't. */
  function linkedStart(): number | undefined {
    if (!link.isTimerLinkEnabled()) return undefined;
    const known = link.serverRunFor(run.runId);
    return known === undefined || finished.isOver(known) ? run.runId : known;
  }

  const announceAutoStop = (studiedMs: number) =>
    void notifications.notifyAutoStopped(Math.round(studiedMs / HOUR_MS));

  /** Ends the run and saves it. */
  function stop(celebration?: Celebration): StopResult {
    const now = services.now();
    const elapsed = clock.elapsed();
    const block = core.isFocusBlock() ? facts.pomo : null;
    const studied = Math.min(elapsed, run.target || (block ? elapsed : core.stopwatchCapMs()));
    // A stopwatch that ran past its cap ended there; nobody knows when a forgotten countdown was left.
    const localEnd = run.target > 0 || run.paused ? now : now - (elapsed - studied);
    const linked = linkedStart();
    const endMs = linked === undefined ? localEnd : localEnd + link.serverOffset();
    const isWholeBlock = block !== null && isFullBlock(block, studied);
    const startMs = linked ?? savedStart(run, studied, localEnd);
    const session: EndedSession = {
      subject: run.subject,
      startMs,
      endMs,
      durationSec: Math.floor(studied / 1000),
      pomodoro: isWholeBlock,
      // A linked run is cut into days as the server cuts it, which knows of no pauses.
      resumes: linked === undefined && startMs === run.firstStart ? run.resumes : undefined,
      endedAt: now,
      celebration,
    };
    if (linked !== undefined) {
      keepEnded({ runId: linked, endMs, studiedMs: studied });
      void link.sendTimerCommand({ type: 'stop', runId: linked, studiedMs: studied }, localEnd);
    }
    if (block) {
      native.pomodoroCommand('clear');
      facts.pomo = null;
      track(AnalyticsEvents.pomodoroEnded, { blocks: block.done + (isWholeBlock ? 1 : 0) });
    }
    const saved = studied >= MIN_SAVED_MS;
    end(saved ? session : undefined);
    void book.saveFinishedRuns();
    return { duration: studied, saved };
  }

  return {
    start,
    pause,
    resume,
    stop,
    end,

    /** Ends a stopwatch that reached the limit of the user's choice. */
    autoStop(): void {
      announceAutoStop(stop({ notice: true, dialog: false }).duration);
    },

    showNotice,
    announceStart,
    announceAutoStop,
    prepareNext,
    silenceAlarm,
    startCommand,
    keepEnded,
  };
}

export type RunControl = ReturnType<typeof createRunControl>;
