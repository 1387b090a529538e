import { logger } from '@/core/logger';
import { MINUTE_MS } from '@/core/time';
import { isPomodoroArmed } from '../selectors';
import type { StudyTimerState } from '../state';
import { createCelebration } from './celebration';
import { createCountdown } from './countdown';
import { createDeadlines } from './deadlines';
import { createNativeSync } from './nativeSync';
import { createPomodoroControl } from './pomodoroControl';
import { keepScreenAwake, planEnd, planReminders, tickEachSecond } from './reactions';
import { createRunControl } from './runControl';
import { createServerSync } from './serverSync';
import type { TimerServices } from './services';
import { createSessionBook } from './sessionBook';
import { createSettingsControl } from './settingsControl';
import { createSharedRun } from './sharedRun';
import { createStartUp } from './startUp';
import { createTimerCore } from './timerCore';
import { createVisibilityReactions } from './visibility';
import { pushWidgetState } from './widgetState';

const HOUSEKEEPING_MS = MINUTE_MS;

/**
 * The study timer: the one run, the settings and today's figures. It works once `start` is called.
 *
 * Overview: `timerCore` has the run, which is one object (`run`). `runControl` starts and ends it,
 * `deadlines` ends it when it is due, `nativeSync` follows what happened to it on widgets and while the app
 * was closed, and `sessionBook` stores what was studied. `sharedRun` sends the run to the server, and
 * `serverSync` follows the server.
 */
export function createStudyTimer(services: TimerServices) {
  const { native, appState, link, store } = services;
  const core = createTimerCore(services);
  const { run, facts, plans, keys, snapshots, changed } = core;
  const celebration = createCelebration(core);
  const book = createSessionBook(core, celebration);
  const shared = createSharedRun(core);
  const control = createRunControl(core, book, shared);
  const countdown = createCountdown(core);
  const nativeSync = createNativeSync(core, book, control, shared);
  const serverSync = createServerSync(core, book, control, shared, nativeSync);
  const pomodoro = createPomodoroControl(core, control, countdown, shared, nativeSync);
  const settings = createSettingsControl(core, book, control, shared);
  const deadlines = createDeadlines(core, book, control, nativeSync);
  const startUp = createStartUp(core, {
    book,
    celebration,
    control,
    countdown,
    nativeSync,
    serverSync,
    settings,
    deadlines,
  });
  const visibility = createVisibilityReactions(core, book, control, nativeSync, settings, deadlines);

  core.follow(celebration.endWithDay);
  core.follow(pushWidgetState(core));
  core.follow(planEnd(core));
  core.follow(keepScreenAwake(core));
  core.follow(planReminders(core));
  core.follow(shared.looks.watch);
  core.follow(tickEachSecond(core, deadlines.endWhatIsDue));

  async function startTimer(): Promise<void> {
    if (!plans.ready) await startUp();
    if (!plans.ready) return;
    // If a widget began a run a moment ago, that one continues.
    nativeSync.sync();
    if (run.running) return;
    if (pomodoro.waiting()) await pomodoro.skipBreak();
    else if (isPomodoroArmed(snapshots.getState())) await pomodoro.start();
    else control.start();
    await keys.written();
  }

  async function wipeData(): Promise<void> {
    await core.writes(async () => {
      await store.resetAllData();
      // No `await` between these calls, or something studied before could come back.
      link.clearTimerQueue();
      shared.discard();
      shared.cycle.forget();
      native.clearPendingStops();
      native.pomodoroCommand('clear');
      facts.pomo = null;
      core.finished.clear();
      countdown.arm(0);
      control.silenceAlarm();
      control.end();
    });
    await Promise.all([celebration.clear(), countdown.set(0)]);
    if (!(await settings.load())) throw new Error('The settings could not be read after the wipe');
    await book.notifySessionsChanged();
  }

  snapshots.setState({
    startTimer,
    async stopTimer({ silent = false } = {}) {
      if (!run.running && !facts.pomo) return null;
      const ended = nativeSync.sync();
      // A focus block may have ended a moment ago. Then its break or the next block has begun, and ends, too.
      const goesOn = run.running && (!ended || core.isFocusBlock());
      const stopped = goesOn ? control.stop({ notice: true, dialog: !silent }) : null;
      pomodoro.end();
      return ended ?? stopped;
    },
    async pauseTimer() {
      nativeSync.sync();
      if (run.running && !run.paused) control.pause();
      await keys.written();
    },
    async resumeTimer() {
      nativeSync.sync();
      if (run.running && run.paused) control.resume();
      await keys.written();
    },
    async resetTimer() {
      if (run.running) shared.discard();
      control.silenceAlarm();
      control.end();
      await Promise.all([keys.written(), book.refreshTodayTotal()]);
    },
    setTargetMs: countdown.set,
    setSessionAlarmEnabled(on) {
      if (!run.running) plans.sessionAlarm = on;
    },
    stopAlarmRing: control.silenceAlarm,
    setCurrentSubject(name) {
      shared.chooseSubject(name);
      changed();
    },

    retryLoad: startUp,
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
      await book.refreshSessions();
    },
    showJudged: book.showJudged,
    wipeData,
    clearCompletedSession: celebration.clear,

    startPomodoro: pomodoro.start,
    skipBreak: pomodoro.skipBreak,
    endPomodoro: pomodoro.end,
    pauseBreak: pomodoro.pauseBreak,
    resumeBreak: pomodoro.resumeBreak,
  } satisfies Partial<StudyTimerState>);

  /** Repeats the reads and writes that failed. */
  async function catchUp(): Promise<void> {
    nativeSync.sync();
    await book.saveFinishedRuns();
  }

  async function keepHouse(): Promise<void> {
    void settings.followDevice();
    nativeSync.sync();
    deadlines.endWhatIsDue();
    await deadlines.checkDayRollover();
    await book.saveFinishedRuns();
    await book.refreshTodayTotal();
  }

  /** Returns a function that runs the task or, if the start-up has failed, repeats the start-up. */
  const whenReady = (task: () => Promise<void>) => () =>
    void (plans.ready ? task() : startUp()).catch((error) =>
      logger.error('[TIMER] AppState active checks failed:', error),
    );

  let isStarted = false;

  return {
    snapshots,

    /** Starts the timer, which then works for as long as the app lives. */
    start(): void {
      if (isStarted) return;
      isStarted = true;
      const opened = whenReady(visibility.opened);
      const left = whenReady(visibility.left);
      appState.subscribe((state) => (state === 'active' ? opened() : left()));
      native.addWidgetActionListener(nativeSync.handleAction);
      native.addAlarmStateListener((isRinging) => {
        facts.isAlarmRinging = isRinging;
        changed();
      });
      serverSync.start();
      core.retryDue.subscribe(whenReady(catchUp));
      setInterval(whenReady(keepHouse), HOUSEKEEPING_MS);
      void startUp();
    },
  };
}
