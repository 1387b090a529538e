import { createStore } from 'zustand/vanilla';
import { createQueue } from '@/core/queue';
import { createSignal } from '@/core/signal';
import { subjectColorFor } from '@/core/theme';
import { MINUTE_MS, SECOND_MS } from '@/core/time';
import { DEFAULT_SETTINGS } from '@/store/settings';
import { getTodayKey } from '@/utils/dayKeys';
import { autoStopMs } from '@/utils/timerDefaults';
import { isPomodoroArmed } from '../selectors';
import { DEFAULT_STATE, type StudyTimerState } from '../state';
import { createFinishedRuns } from './finishedRuns';
import { createRunClock, NO_RUN, openDays, type TimerRun } from './run';
import { createRunKeys } from './runKeys';
import type { TimerServices } from './services';
import { shownTimes } from './shownTimes';

/** What the screens read besides the run. */
type TimerFacts = Pick<
  StudyTimerState,
  | 'settings'
  | 'settingsLoaded'
  | 'loadFailed'
  | 'isInitialized'
  | 'todayTotal'
  | 'openDays'
  | 'streak'
  | 'sessionsVersion'
  | 'unjudgedSince'
  | 'completedSessionDuration'
  | 'completedSessionStart'
  | 'lastStreakMilestone'
  | 'goalJustReached'
  | 'pomo'
  | 'isAlarmRinging'
  | 'hasUnsavedRun'
  | 'timeZone'
>;

/** What only the engine reads. */
interface TimerPlans {
  /** Whether the start-up went through: the run is restored, and in line with the native side. */
  ready: boolean;
  /**
   * The countdown length that the user chose. Kept while pomodoro is chosen on another device, but set to 0
   * when it is chosen or started here.
   */
  armedMs: number;
  /** Whether the alarm rings at the end of this countdown, or of the next. */
  sessionAlarm: boolean;
  /** The native side's action counter at the app's last sync with it; missing before the first one. */
  handledActionSeq?: number;
  /** Whether the native side could not be read. It may then have ended or changed the run. */
  isBehind: boolean;
  /** How long the run had lasted when the app last knew that it was going. */
  seenMs: number;
  /** The present names of renamed subjects, by their old ones. */
  newNames: ReadonlyMap<string, string>;
}

const RETRY_MS = 2 * SECOND_MS;
const LONGEST_RETRY_MS = MINUTE_MS / 2;

/**
 * The run and what belongs to it. Call `changed` after changing any of that: it updates everything that
 * follows from it, such as keys, widgets, ticker, wake lock, reminders and screens.
 */
export function createTimerCore(services: TimerServices) {
  const run: TimerRun = { ...NO_RUN };
  const facts: TimerFacts = {
    settings: DEFAULT_SETTINGS,
    settingsLoaded: false,
    loadFailed: false,
    isInitialized: false,
    todayTotal: 0,
    openDays: [],
    streak: 0,
    sessionsVersion: 0,
    unjudgedSince: null,
    completedSessionDuration: 0,
    completedSessionStart: 0,
    lastStreakMilestone: 0,
    goalJustReached: false,
    pomo: null,
    isAlarmRinging: false,
    hasUnsavedRun: false,
    timeZone: undefined,
  };
  const plans: TimerPlans = {
    ready: false,
    armedMs: 0,
    sessionAlarm: false,
    isBehind: false,
    seenMs: 0,
    newNames: new Map(),
  };
  const clock = createRunClock(run, services);
  const retryDue = createSignal();
  let isRetryPlanned = false;
  let retryMs = 0;
  let retriedAt = Number.NEGATIVE_INFINITY;
  function retrySoon(): void {
    if (isRetryPlanned) return;
    isRetryPlanned = true;
    const isRefusedAgain = services.steady() - retriedAt < RETRY_MS;
    retryMs = isRefusedAgain ? Math.min(2 * retryMs, LONGEST_RETRY_MS) : RETRY_MS;
    setTimeout(() => {
      isRetryPlanned = false;
      retriedAt = services.steady();
      retryDue.emit();
    }, retryMs);
  }
  const keys = createRunKeys(services.values, retrySoon);
  const finished = createFinishedRuns(services.values);
  const { pomodoroAvailable } = services.native;
  const snapshots = createStore(() => ({ ...DEFAULT_STATE, pomodoroAvailable }));
  const followers: (() => void)[] = [];
  /** The length of the countdown that the start button would begin; 0 if it would begin something else. */
  const nextTarget = () =>
    facts.pomo || isPomodoroArmed({ ...facts, pomodoroAvailable }) ? 0 : plans.armedMs;
  const stopwatchCapMs = () => run.capMs || autoStopMs(facts.settings.timer_auto_stop_hours);

  return {
    services,
    run,
    facts,
    plans,
    clock,
    keys,
    finished,
    /**
     * Call this after a failed read or write. Emits `retryDue` after a wait, which gets longer if the retry
     * fails, too.
     */
    retrySoon,
    retryDue,
    snapshots,
    /** Runs tasks one after another: database writes, and reads that must not come between two of them. */
    writes: createQueue(),

    /** Calls the follower at every change. The follower checks by itself whether there is anything to do. */
    follow: (follower: () => void) => void followers.push(follower),

    changed(): void {
      if (!run.running) run.target = nextTarget();
      const elapsedMs = clock.elapsed();
      const open = openDays(run, elapsedMs, services.now());
      if (open.join() !== facts.openDays.join()) facts.openDays = open;
      if (!plans.isBehind) plans.seenMs = elapsedMs;
      // Before the run is restored, the timer only seems idle, and must not remove the keys.
      if (plans.ready) {
        const going = run.running
          ? { run, seenMs: plans.seenMs, actionSeq: plans.handledActionSeq }
          : undefined;
        keys.sync({ going, ended: finished.unkept() });
      }
      for (const follower of followers) follower();
      snapshots.setState({
        ...facts,
        ...shownTimes({ run, facts, elapsedMs, now: services.now(), pomodoroAvailable }),
        today: getTodayKey(),
        isRunning: run.running,
        isPaused: run.paused,
        currentSubject: run.subject,
        targetMs: run.target,
      });
    },

    isFocusBlock: () => facts.pomo?.phase === 'focus',
    stopwatchCapMs,
    /** Returns how much time a run has left after `elapsedMs`, before it ends by itself. */
    leftMs: (elapsedMs: number) => Math.max(0, (run.target || stopwatchCapMs()) - elapsedMs),
    /**
     * Returns what the subject is called now: the server and the widgets keep the name that a run began with,
     * and may pass it on to the journal. `begunAt` is when the run began, because a newer subject may have
     * got that name since.
     */
    nameOf(subject: string, begunAt = Number.POSITIVE_INFINITY): string {
      const { subjects, subject_births: births } = facts.settings;
      const isThatOne = subjects.includes(subject) && (births.get(subject) ?? 0) <= begunAt;
      return isThatOne ? subject : (plans.newNames.get(subject) ?? subject);
    },
    subjectColor(subject: string): string {
      const { subject_colors, primary_color, theme } = facts.settings;
      return subjectColorFor(subject_colors.get(subject) ?? primary_color, theme);
    },
  };
}

export type TimerCore = ReturnType<typeof createTimerCore>;
