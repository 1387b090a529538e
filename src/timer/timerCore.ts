import { createStore } from 'zustand/vanilla';
import { logger } from '@/core/logger';
import { subjectColorFor } from '@/core/theme';
import type { WidgetState } from '@/modules/marlevo-widget';
import { DEFAULT_SETTINGS } from '@/store/settings';
import { formatDuration } from '@/utils/format';
import { breakLeftMs, effectiveConfig } from '@/utils/pomodoro';
import { createQueue } from '@/utils/queue';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { autoStopMs } from '@/utils/timerDefaults';
import { createRunKeys } from './runKeys';
import { createRunClock, type TimerRun } from './runRecord';
import type { TimerServices } from './services';
import { DEFAULT_STATE, type StudyTimerState } from './state';

/** What the screens read besides the run. */
export type TimerFacts = Pick<
  StudyTimerState,
  | 'settings'
  | 'settingsLoaded'
  | 'loadFailed'
  | 'isInitialized'
  | 'todayTotal'
  | 'streak'
  | 'sessionsVersion'
  | 'completedSessionDuration'
  | 'completedSessionStart'
  | 'lastStreakMilestone'
  | 'goalJustReached'
  | 'pomo'
  | 'isAlarmRinging'
>;

/** What only the engine reads. */
export interface TimerPlans {
  /** The start-up went through: the run is restored and the native side in step. */
  ready: boolean;
  /** The countdown the user chose; the target returns to it after every run. */
  armedMs: number;
  /** Whether the alarm rings at the end of this countdown. */
  sessionAlarm: boolean;
  /** The widgets' action counter when the app last looked. */
  handledActionSeq: number;
}

const SECOND = 1000;
const KEEP_AWAKE_OWNER = 'study-timer';

const wholeSeconds = (ms: number) => Math.ceil(ms / SECOND) * SECOND;

/**
 * The run, what belongs to it, and everything that follows from them: after changing either, call `changed`,
 * and keys, widgets, ticker, wake lock, reminders and screens are in line again.
 */
export function createTimerCore(services: TimerServices, tick: () => void) {
  const { native, keepAwake, appState, notifications, reminders } = services;
  const run: TimerRun = {
    running: false,
    paused: false,
    segmentStart: 0,
    baseElapsed: 0,
    firstStart: 0,
    runId: 0,
    subject: DEFAULT_SUBJECT,
    target: 0,
    nativeOwned: false,
  };
  const facts: TimerFacts = {
    settings: DEFAULT_SETTINGS,
    settingsLoaded: false,
    loadFailed: false,
    isInitialized: false,
    todayTotal: 0,
    streak: 0,
    sessionsVersion: 0,
    completedSessionDuration: 0,
    completedSessionStart: 0,
    lastStreakMilestone: 0,
    goalJustReached: false,
    pomo: null,
    isAlarmRinging: false,
  };
  const plans: TimerPlans = { ready: false, armedMs: 0, sessionAlarm: false, handledActionSeq: 0 };
  const clock = createRunClock(run, services);
  const keys = createRunKeys(services.values);
  const snapshots = createStore(() => ({ ...DEFAULT_STATE, pomodoroAvailable: native.pomodoroAvailable }));

  const isFocusBlock = () => facts.pomo?.phase === 'focus';
  const stopwatchCapMs = () => autoStopMs(facts.settings.timer_auto_stop_hours);
  const subjectColor = (subject: string) =>
    subjectColorFor(
      facts.settings.subject_colors.get(subject) ?? facts.settings.primary_color,
      facts.settings.theme,
    );

  let attached = false;
  let ticker: ReturnType<typeof setTimeout> | undefined;

  /** What the clock on the screen has to move on for, if anything: ms since it last did. */
  function tickPhase(): number | undefined {
    if (!attached || appState.current() !== 'active') return undefined;
    if (run.running) return run.paused ? undefined : clock.elapsed() % SECOND;
    if (!facts.pomo?.breakEnd) return undefined;
    return (SECOND - (breakLeftMs(facts.pomo, services.now()) % SECOND)) % SECOND;
  }

  function settleTicker(): void {
    clearTimeout(ticker);
    const phase = tickPhase();
    if (phase !== undefined) ticker = setTimeout(tick, SECOND - phase);
  }

  let heldAwake = false;

  function settleKeepAwake(): void {
    const wanted = run.running && !run.paused && facts.settings.keep_screen_awake;
    if (wanted === heldAwake) return;
    heldAwake = wanted;
    (wanted ? keepAwake.activate(KEEP_AWAKE_OWNER) : keepAwake.deactivate(KEEP_AWAKE_OWNER)).catch((error) =>
      logger.error('[TIMER] Failed to change keep awake:', error),
    );
  }

  let plannedEnd = '';

  /** Has the native side end the run in time while the app sleeps. A focus block is the engine's to end. */
  function settleNativeEnd(): void {
    const length = run.target || stopwatchCapMs();
    const counts = run.running && !run.paused && !isFocusBlock();
    const wanted = counts ? [run.segmentStart, run.baseElapsed, length].join() : '';
    if (wanted === plannedEnd) return;
    plannedEnd = wanted;
    const left = length - clock.elapsed();
    if (wanted && left > 0) native.scheduleWidgetCountdownDone(left);
    else native.cancelWidgetCountdownDone();
  }

  let pushed: readonly unknown[] = [];

  /** The run as the widgets show it, with what they need around it. */
  function settleWidget(): void {
    if (!plans.ready) return;
    const { settings } = facts;
    const inputs = [
      settings,
      facts.streak,
      facts.todayTotal,
      facts.pomo,
      plans.sessionAlarm,
      ...Object.values(run),
    ];
    if (inputs.every((input, index) => Object.is(input, pushed[index]))) return;
    pushed = inputs;

    const common = {
      subjects: settings.subjects,
      subjectColors: Object.fromEntries(settings.subject_colors),
      streak: facts.streak,
      todayTotalMs: facts.todayTotal,
      defaultSubjectLabel: settings.default_subject_label,
      autoStopMs: stopwatchCapMs(),
      alarmEnabled: run.running ? plans.sessionAlarm : settings.focus_alarm_enabled,
      ringtoneUri: settings.focus_alarm_uri,
      ...(native.pomodoroAvailable && {
        pomoMode: settings.timer_mode === 'pomodoro' ? ('1' as const) : ('' as const),
        pomoConfig: JSON.stringify(effectiveConfig(settings)),
      }),
    };
    const widget = native.getWidgetState();
    // The run was started or ended on the native side, and the app has yet to follow.
    const isAhead = widget.isRunning === String(!run.running) && actionSeq(widget) !== plans.handledActionSeq;
    if (isAhead) pushed = [];
    if (isAhead || run.running) {
      native.setWidgetState({ ...common, ...(!isAhead && runningWidget()) });
      return;
    }
    const subject = settings.subjects.find((name) => name === widget.subject) ?? settings.subjects[0];
    const keepsView = widget.view === 'summary' || (facts.pomo && !isFocusBlock());
    native.setWidgetState({
      ...common,
      ...IDLE_WIDGET,
      ...(!keepsView && { view: 'idle' }),
      ...(subject !== widget.subject && {
        subject: subject ?? DEFAULT_SUBJECT,
        subjectColor: subjectColor(subject ?? DEFAULT_SUBJECT),
      }),
    });
  }

  const runningWidget = () => ({
    isRunning: true,
    view: 'running' as const,
    subject: run.subject,
    subjectColor: subjectColor(run.subject),
    startEpochMs: run.segmentStart,
    paused: run.paused,
    baseElapsedMs: run.baseElapsed,
    targetMs: run.target,
  });

  let studying = false;

  /** While a run goes, no other notice disturbs it. */
  function settleReminders(): void {
    if (!plans.ready || studying === run.running) return;
    studying = run.running;
    notifications.setSessionNotificationsSuppressed(studying);
    void reminders.setStudying(studying);
    if (!studying) void syncReminders();
  }

  const syncReminders = () =>
    reminders.syncDailyStudyReminders({
      enabled: facts.settings.reminders_enabled,
      time: facts.settings.reminder_time,
      days: facts.settings.reminder_days,
      studyDays: facts.settings.study_days,
      streak: facts.streak,
    });

  function shownMs(elapsedMs: number, remainingMs: number, breakRemainingMs: number): number {
    const { pomo, settings } = facts;
    // A countdown shows its last second until it is over.
    if (run.running) return run.target > 0 ? wholeSeconds(remainingMs) : elapsedMs;
    if (pomo?.phase === 'ready') return pomo.config.focusMs;
    if (pomo && pomo.phase !== 'focus') return wholeSeconds(breakRemainingMs);
    if (run.target > 0) return run.target;
    if (native.pomodoroAvailable && settings.timer_mode === 'pomodoro')
      return effectiveConfig(settings).focusMs;
    return facts.todayTotal;
  }

  function publish(): void {
    const elapsedMs = clock.elapsed();
    const remainingMs = run.target > 0 ? Math.max(0, run.target - elapsedMs) : 0;
    const breakRemainingMs = facts.pomo && !isFocusBlock() ? breakLeftMs(facts.pomo, services.now()) : 0;
    const { display, displayClock } = formatDuration(shownMs(elapsedMs, remainingMs, breakRemainingMs));
    snapshots.setState({
      ...facts,
      isRunning: run.running,
      isPaused: run.paused,
      currentSubject: run.subject,
      targetMs: run.target,
      elapsedMs,
      remainingMs,
      breakRemainingMs,
      displayTime: display,
      displayClock,
    });
  }

  function changed({ renewWidget = false } = {}): void {
    if (renewWidget) pushed = [];
    keys.sync(run);
    settleWidget();
    settleNativeEnd();
    settleKeepAwake();
    settleReminders();
    settleTicker();
    publish();
  }

  return {
    services,
    run,
    facts,
    plans,
    clock,
    keys,
    snapshots,
    /** Database writes and what must not fall between them, one after another. */
    writes: createQueue(),
    isFocusBlock,
    stopwatchCapMs,
    subjectColor,
    changed,
    setAttached(on: boolean): void {
      attached = on;
      settleTicker();
    },
  };
}

export const IDLE_WIDGET = {
  isRunning: false,
  paused: false,
  startEpochMs: 0,
  baseElapsedMs: 0,
  targetMs: 0,
} as const;

export const actionSeq = (widget: WidgetState) => Number(widget.pendingActionSeq ?? 0);

export type TimerCore = ReturnType<typeof createTimerCore>;
