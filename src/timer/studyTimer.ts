/*
 * Builds the study timer out of its parts and decides when they act: ticks, the minute interval,
 * moves between foreground and background, widget actions and calls from the screens all come in
 * here. The parts share one core: `run` is the present run, `facts` feeds the screens, and `plans`
 * holds choices and progress. Until the start-up has set `plans.ready`, housekeeping and new runs
 * begin or await that start-up first. The native side can end a run by itself, so its widget state
 * is checked before a due stopwatch or countdown is ended here.
 */
import { flushAnalytics } from '@/core/analytics';
import { logger } from '@/core/logger';
import { dayKeyFor, getTodayKey } from '@/utils/dayKeys';
import { createNativeSync, isStopOf } from './nativeSync';
import { createPomodoroControl } from './pomodoroControl';
import { createRunControl } from './runControl';
import type { TimerServices } from './services';
import { createSessionBook } from './sessionBook';
import { createSettingsControl } from './settingsControl';
import type { StudyTimerState } from './state';
import { actionSeq, createTimerCore, IDLE_WIDGET } from './timerCore';

const HOUSEKEEPING_MS = 60_000;
const LOAD_RETRIES_MS = [300, 1000];
/** How long the native side may take to end a countdown that is its own. */
const NATIVE_GRACE_MS = 5000;
const LAST_DAY_KEY = 'last_active_date_v2';

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** The study timer: one run, the settings and today's figures. It works from `attach` on. */
export function createStudyTimer(services: TimerServices) {
  const { native, notifications, reminders, appState, link, store, values } = services;
  // `tick` is hoisted, so it can be passed before the constants it uses exist. The core mustn't
  // call it while being created: `facts` isn't assigned yet, and reading it would throw.
  const core = createTimerCore(services, tick);
  const { run, facts, plans, clock, keys, snapshots } = core;
  const book = createSessionBook(core);
  const control = createRunControl(core, book);
  const nativeSync = createNativeSync(core, book, control);
  const pomodoro = createPomodoroControl(core, control, nativeSync);
  const settings = createSettingsControl(core, book, control);
  let starting: Promise<void> | undefined;
  let isCheckingDay = false;

  const now = () => services.now();

  /** Ends a run whose time is up. */
  function endWhenDue(): boolean {
    if (!run.running || run.paused) return false;
    const elapsed = clock.elapsed();
    const isCountdown = run.target > 0;
    if (core.isFocusBlock()) {
      if (elapsed < run.target) return false;
      void pomodoro.advance();
      return true;
    }
    const length = isCountdown ? run.target : core.stopwatchCapMs();
    // A countdown owned by the native side gets 5 seconds more to be ended there. With a target of
    // 1,500,000 ms the app steps in at 1,505,000 ms, but ends its own countdown at 1,500,000 ms. A
    // stopwatch ends at its cap.
    if (elapsed < length + (isCountdown && run.nativeOwned ? NATIVE_GRACE_MS : 0)) return false;
    // The native side has already ended this run. The sync deals with that stop; ending the run
    // here too would handle it twice. The result is false because this call ended nothing.
    if (native.getWidgetState().isRunning === 'false') {
      void nativeSync.sync();
      return false;
    }
    if (isCountdown && plans.sessionAlarm) {
      native.startAlarm(facts.settings.focus_alarm_uri, run.subject);
      facts.isAlarmRinging = true;
    }
    nativeSync.end(isCountdown ? 'shown' : 'notified');
    if (!isCountdown) void notifications.notifyAutoStopped(Math.round(length / 3_600_000));
    return true;
  }

  function tick(): void {
    const { pomo } = facts;
    if (pomo?.breakEnd && now() >= pomo.breakEnd) void pomodoro.advance();
    endWhenDue();
    core.changed();
  }

  /** A new study day ends a run of an earlier one, unless it is shared or a focus block. */
  async function checkDayRollover(): Promise<void> {
    // Start-up, the minute interval and a return to the foreground can overlap during the awaits
    // below. A second call returns at once, without waiting for the first.
    if (isCheckingDay) return;
    isCheckingDay = true;
    try {
      const last = await values.getItem(LAST_DAY_KEY);
      const today = getTodayKey();
      if (last && last !== today) {
        const isOld = run.running && dayKeyFor(run.firstStart) < today;
        if (isOld && !link.isTimerLinkEnabled() && !core.isFocusBlock()) nativeSync.end('no');
        await book.refreshTodayTotal();
      }
      // Stored last: if a step above throws, the old day stays stored and the next check tries
      // again. On the very first check there is no old day, so the key is only written.
      if (last !== today) await values.setItem(LAST_DAY_KEY, today);
    } catch (error) {
      logger.error('Error checking day rollover:', error);
    } finally {
      isCheckingDay = false;
    }
  }

  /** Brings the run back that was going when the app was closed. */
  async function restoreRun(): Promise<void> {
    const stored = await keys.read();
    if (!stored) return core.changed();
    const widget = native.getWidgetState();
    // The widget state or a waiting stop can show that the native side ended the run while the app
    // was closed. Such a run isn't brought back; the sync later in the start-up is told to expect
    // its stop.
    const isEndedThere =
      widget.isRunning === 'false' || native.peekPendingStops().some((stop) => isStopOf(stop, stored));
    if (isEndedThere || control.isOver(stored.firstStart)) {
      if (isEndedThere) nativeSync.expectStop({ runId: stored.runId, target: stored.target });
      void notifications.cancelTimerNotification();
      return core.changed();
    }
    const number = (text: string | undefined) => Number.parseInt(text ?? '', 10);
    const widgetTarget = number(widget.targetMs) || 0;
    run.running = true;
    run.paused = widget.paused ? widget.paused === 'true' : stored.paused;
    run.subject = stored.subject ?? run.subject;
    run.target = widgetTarget || stored.target;
    // A stored owner decides. Without one, a target that only the widget knows marks the run as
    // native: widget 1,500,000 and stored 0 gives true, while 1,500,000 on both sides gives false.
    run.nativeOwned = stored.owner ? stored.owner === 'widget' : widgetTarget > 0 && stored.target === 0;
    const base = number(widget.baseElapsedMs);
    // 0 is a valid base, so only an unreadable number falls back to the stored one; `||` would
    // replace a real 0.
    run.baseElapsed = Number.isNaN(base) ? stored.baseElapsed : base;
    clock.beginSegment(number(widget.startEpochMs) || stored.segmentStart);
    run.firstStart = Math.min(stored.firstStart, run.segmentStart);
    // Without a stored id, the first start in server time serves as one: a start at 1,000,000 with
    // an offset of 250 gives 1,000,250.
    run.runId = stored.runId || run.firstStart + link.serverOffset();
    if (widget.alarmEnabled) plans.sessionAlarm = widget.alarmEnabled === 'true';
    core.changed();
    control.showNotice();
  }

  async function loadSettingsPatiently(): Promise<boolean> {
    for (const pause of LOAD_RETRIES_MS) {
      if (await settings.load()) return true;
      await wait(pause);
    }
    return settings.load();
  }

  async function startUp(): Promise<void> {
    if (await loadSettingsPatiently()) {
      // The order matters. `restoreRun` follows `loadTarget`, so a restored run's target is the
      // one that stays. The day check needs the restored run to be able to end an old one, and the
      // sync may have to handle a stop announced by `restoreRun`.
      const steps: (() => unknown)[] = [
        book.loadFinishedRuns,
        async () => {
          if ((await store.splitOverrunSessionsOnce()) > 0) await book.notifySessionsChanged();
        },
        book.refreshTodayTotal,
        () => native.pomodoroCommand('advance'),
        control.loadTarget,
        restoreRun,
        book.saveFinishedRuns,
        checkDayRollover,
        () => nativeSync.sync(),
        control.rearm,
        book.loadCompletedSession,
      ];
      // One that fails keeps none of the others from its work.
      for (const step of steps) {
        try {
          await step();
        } catch (error) {
          logger.error('[CRITICAL] Timer initialization failed:', error);
        }
      }
      plans.ready = true;
      readAlarm();
      // For what the native side did since.
      void nativeSync.sync();
    } else {
      facts.loadFailed = true;
    }
    facts.isInitialized = true;
    core.changed();
  }

  /** Starts up, once; after a failed start again. */
  function start(): Promise<void> {
    // Calls that overlap share one start-up. Its promise is dropped only if the settings couldn't
    // be read, so that `retryLoad` or the next housekeeping begins a new attempt.
    starting ??= startUp().finally(() => {
      if (!plans.ready) starting = undefined;
    });
    return starting;
  }

  function readAlarm(): void {
    facts.isAlarmRinging = native.getWidgetState().alarmRinging === 'true';
    core.changed();
  }

  async function keepHouse(): Promise<void> {
    if (!plans.ready) return start();
    await checkDayRollover();
    await book.saveFinishedRuns();
    await book.refreshTodayTotal();
  }

  async function cameToForeground(): Promise<void> {
    if (!plans.ready) return start();
    // If a run's time was up, ending it is all that happens here; the day check and the saving of
    // finished runs come with the next housekeeping.
    if (endWhenDue()) return;
    readAlarm();
    void notifications.cancelTimerNotification();
    void reminders.cancelReEngagementReminders();
    await checkDayRollover();
    if (facts.pomo) native.pomodoroCommand('advance');
    await nativeSync.sync();
    await book.saveFinishedRuns();
  }

  async function wentToBackground(): Promise<void> {
    core.changed();
    if (!plans.ready) return;
    if (run.running) control.showNotice();
    else if (pomodoro.isWaiting()) native.pomodoroCommand('notify');
    flushAnalytics();
    const { comeback_nudges_enabled, streak_protection_enabled } = facts.settings;
    if (comeback_nudges_enabled) void reminders.scheduleReEngagementReminders();
    if (!streak_protection_enabled || run.running) return;
    const studied = await store.getTotalDurationByDate(getTodayKey());
    const streak = await store.getStreak();
    // With a streak of 5 and nothing studied today, the reminder is scheduled. Stored study time
    // today, or a streak of 0, cancels an earlier one.
    if (studied === 0 && streak > 0) await reminders.scheduleStreakSaverReminder(streak);
    else await reminders.cancelStreakSaverReminder();
  }

  async function wipeData(): Promise<void> {
    await core.writes(async () => {
      // Comes first and is awaited: if the erasing fails, nothing below runs, and the present run
      // and the waiting stops are kept. The lines after it have no await, so no other task gets in
      // between.
      await store.resetAllData();
      // All at once, so that nothing studied before comes back.
      book.forgetFinishedRuns();
      native.clearPendingStops();
      native.pomodoroCommand('clear');
      native.setWidgetState(IDLE_WIDGET);
      facts.pomo = null;
      control.silenceAlarm();
      control.dropTarget();
      control.forget();
    });
    await Promise.all([book.clearCompletedSession(), link.clearTimerQueue()]);
    if (!(await settings.load())) throw new Error('The settings could not be read after the wipe');
    await book.notifySessionsChanged();
  }

  async function startTimer(): Promise<void> {
    if (!plans.ready) await start();
    if (!plans.ready) return;
    const widget = native.getWidgetState();
    // Somebody began a run on a widget a moment ago: that one goes on.
    if (widget.isRunning === 'true' && actionSeq(widget) !== plans.handledActionSeq) await nativeSync.sync();
    // A cycle that waits for the user goes on with its next focus block, whatever mode the
    // settings name now. Otherwise pomodoro mode needs native support; without it a plain run
    // starts.
    if (pomodoro.isWaiting()) await pomodoro.skipBreak();
    else if (native.pomodoroAvailable && facts.settings.timer_mode === 'pomodoro') await pomodoro.start();
    else control.start();
    await keys.settled();
  }

  const operations = {
    startTimer,
    async stopTimer({ silent = false } = {}) {
      return nativeSync.end(silent ? 'notified' : 'shown');
    },
    async pauseTimer() {
      if (!run.running || run.paused) return;
      void link.sendTimerCommand({ type: 'pause' });
      control.pause();
      if (core.isFocusBlock()) native.pomodoroCommand('rearm');
      await keys.settled();
    },
    async resumeTimer() {
      if (!run.running || !run.paused) return;
      void link.sendTimerCommand({ type: 'resume' });
      control.resume();
      if (core.isFocusBlock()) native.pomodoroCommand('rearm');
      await keys.settled();
    },
    async resetTimer() {
      control.reset();
      await keys.settled();
    },
    setTargetMs: control.setTarget,
    setSessionAlarmEnabled(on) {
      if (run.running) return;
      plans.sessionAlarm = on;
      core.changed();
    },
    stopAlarmRing() {
      control.silenceAlarm();
      core.changed();
    },
    setCurrentSubject(name) {
      run.subject = name;
      core.changed();
    },

    retryLoad: start,
    loadSettings: settings.load,
    saveSettings: settings.save,
    addSubject: settings.addSubject,
    deleteSubject: settings.deleteSubject,
    renameSubject: settings.renameSubject,
    reorderSubjects: settings.reorderSubjects,

    refreshTodayTotal: book.refreshTodayTotal,
    notifySessionsChanged: book.notifySessionsChanged,
    async refreshAfterRemoteChange() {
      await settings.load();
      await book.sessionsMoved();
    },
    wipeData,
    clearCompletedSession: book.clearCompletedSession,

    startPomodoro: pomodoro.start,
    skipBreak: pomodoro.skipBreak,
    endPomodoro: pomodoro.end,
    pauseBreak: pomodoro.pauseBreak,
    resumeBreak: pomodoro.resumeBreak,
  } satisfies Partial<StudyTimerState>;
  snapshots.setState(operations);

  const logged = (task: () => Promise<void>) => () =>
    void task().catch((error) => logger.error('[TIMER] AppState active checks failed:', error));

  /** Follows the device until the returned function is called. The run goes on without that. */
  function attach(): () => void {
    core.setAttached(true);
    const housekeeping = setInterval(logged(keepHouse), HOUSEKEEPING_MS);
    const toForeground = logged(cameToForeground);
    const toBackground = logged(wentToBackground);
    const unsubscribe = appState.subscribe((state) => (state === 'active' ? toForeground() : toBackground()));
    const actions = native.addWidgetActionListener(nativeSync.handleAction);
    const alarm = native.addAlarmStateListener((isRinging) => {
      facts.isAlarmRinging = isRinging;
      core.changed();
    });
    // The first time, start-up does the work. On a later attach the timer is ready already, and a
    // visible app catches up with what happened while nothing was listening.
    if (!plans.ready) void start();
    else if (appState.current() === 'active') toForeground();
    return () => {
      core.setAttached(false);
      clearInterval(housekeeping);
      unsubscribe();
      actions.remove();
      alarm.remove();
    };
  }

  return { snapshots, attach };
}

export type StudyTimer = ReturnType<typeof createStudyTimer>;
