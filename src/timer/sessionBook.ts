import { AnalyticsEvents } from '@/core/analytics';
import { logger } from '@/core/logger';
import type { Signal } from '@/core/signal';
import { splitAtDayBoundaries } from '@/store/timerSessions';
import { dayKeyFor, getTodayKey } from '@/utils/dayKeys';
import { formatDuration } from '@/utils/format';
import { goalHoursForDayKey } from '@/utils/goal';
import { createQueue } from '@/utils/queue';
import { createFinishedRuns, type FinishedRun } from './finishedRuns';
import { dataChanged, sessionsChanged } from './signals';
import type { TimerCore } from './timerCore';

const HOUR_MS = 3_600_000;
/** What ended longer ago is nothing to celebrate any more. */
const FRESH_MS = 2 * HOUR_MS;
const MILESTONES = [3, 7, 10, 15, 20, 25, 30, 45, 60, 90, 100];
const DURATION_KEY = 'last_completed_session_duration';
const START_KEY = 'last_completed_session_start';
const MILESTONE_KEY = 'last_notified_streak_milestone';

type Span = Pick<FinishedRun, 'startMs' | 'endMs' | 'durationSec'>;

/** The part of a run that falls on today's study day. */
export function todayShareMs({ startMs, endMs, durationSec }: Span): number {
  const today = getTodayKey();
  return splitAtDayBoundaries(startMs, endMs, durationSec)
    .filter((piece) => piece.date === today)
    .reduce((sum, piece) => sum + piece.durationSec * 1000, 0);
}

export function announce<Value>(signal: Signal<Value>, value: Value): void {
  try {
    signal.emit(value);
  } catch (error) {
    logger.error('[TIMER] A listener failed:', error);
  }
}

/** How finished runs become sessions, and what follows when they have. */
export function createSessionBook(core: TimerCore) {
  const { facts, services, writes } = core;
  const { store, values, native, notifications, reminders, track } = services;
  const finished = createFinishedRuns(values);
  const milestoneChecks = createQueue();
  // Runs whose rows are not in yet; the database's total lacks them.
  const unsaved = new Set<FinishedRun>();
  let refreshes = 0;

  async function refreshTodayTotal(): Promise<void> {
    refreshes += 1;
    const refresh = refreshes;
    try {
      const seconds = await store.getTotalDurationByDate(getTodayKey());
      if (refresh !== refreshes) return;
      facts.todayTotal = [...unsaved].reduce((sum, run) => sum + todayShareMs(run), seconds * 1000);
      core.changed();
      const streak = await store.getStreak();
      if (refresh !== refreshes) return;
      facts.streak = streak;
      core.changed();
    } catch (error) {
      logger.error('Error refreshing today total:', error);
    }
  }

  /** Sessions changed, whoever did it. */
  async function sessionsMoved(): Promise<void> {
    await refreshTodayTotal();
    native.requestWidgetUpdate();
    facts.sessionsVersion += 1;
    core.changed();
    announce(sessionsChanged, undefined);
  }

  async function notifySessionsChanged(): Promise<void> {
    await sessionsMoved();
    announce(dataChanged, undefined);
  }

  async function showCompleted(durationMs: number, startMs: number): Promise<void> {
    facts.completedSessionDuration = durationMs;
    facts.completedSessionStart = startMs;
    core.changed();
    await values.multiSet([
      [DURATION_KEY, String(durationMs)],
      [START_KEY, String(startMs)],
    ]);
  }

  async function loadCompletedSession(): Promise<void> {
    const [duration, start] = (await values.multiGet([DURATION_KEY, START_KEY])).map(([, text]) =>
      Number.parseInt(text ?? '', 10),
    );
    if (!duration || duration < 0) return;
    facts.completedSessionDuration = duration;
    facts.completedSessionStart = start && start > 0 ? start : 0;
    core.changed();
  }

  async function clearCompletedSession(): Promise<void> {
    facts.completedSessionDuration = 0;
    facts.completedSessionStart = 0;
    facts.lastStreakMilestone = 0;
    facts.goalJustReached = false;
    core.changed();
    try {
      await values.multiRemove([DURATION_KEY, START_KEY]);
    } catch (error) {
      logger.error('[TIMER] Failed to clear last completed session duration:', error);
    }
  }

  async function checkMilestone(isShown: boolean): Promise<void> {
    const streak = await store.getStreak();
    const last = Number.parseInt((await values.getItem(MILESTONE_KEY)) ?? '', 10) || 0;
    // After a broken streak the same milestones count again.
    const floor = Math.min(streak, last);
    const isReached = MILESTONES.includes(streak) && streak > floor;
    await values.setItem(MILESTONE_KEY, String(isReached ? streak : floor));
    if (!isReached) return;
    if (isShown) {
      facts.lastStreakMilestone = streak;
      core.changed();
    }
    await notifications
      .sendStreakMilestoneNotification(streak)
      .catch((error) => logger.error('[TIMER] Streak milestone notification failed:', error));
  }

  /** What every saved run sets off. `totalBefore` is what was studied today before it. */
  async function afterSessionSaved(run: Span, totalBefore: number, isShown: boolean): Promise<void> {
    track(AnalyticsEvents.sessionCompleted, { minutes: Math.round(run.durationSec / 60) });
    void reminders.cancelStreakSaverReminder();
    const { goal_hours, goal_by_day } = facts.settings;
    const goal = goalHoursForDayKey(goal_hours, goal_by_day, getTodayKey()) * HOUR_MS;
    if (isShown && goal > 0 && totalBefore < goal && totalBefore + todayShareMs(run) >= goal) {
      facts.goalJustReached = true;
      core.changed();
    }
    await milestoneChecks(() => checkMilestone(isShown));
  }

  const isFresh = (instant: number) =>
    services.now() - instant <= FRESH_MS && dayKeyFor(instant) === getTodayKey();

  async function celebrate(run: FinishedRun): Promise<void> {
    await notifySessionsChanged();
    if (run.told === 'no' || !isFresh(run.recordedAt)) return;
    const isShown = run.told === 'shown';
    const studiedMs = run.durationSec * 1000;
    if (isShown) await showCompleted(studiedMs, run.startMs);
    await notifications.sendSessionCompletionNotification(run.subject, formatDuration(studiedMs).display);
    await afterSessionSaved(run, run.totalBefore, isShown);
  }

  /** Saves all finished runs; one that can't be saved waits for the next call. */
  async function saveFinishedRuns(): Promise<void> {
    const saved: FinishedRun[] = [];
    await writes(async () => {
      if (!facts.settingsLoaded) return;
      for (const run of finished.all()) {
        try {
          const { subject, startMs, endMs, durationSec, pomodoro } = run;
          await store.saveTimerSession(subject, startMs, endMs, durationSec, { pomodoro });
          unsaved.delete(run);
          // Until its keys are gone, a restart must know that this run is over.
          await core.keys.settled();
          finished.remove(run);
          saved.push(run);
        } catch (error) {
          logger.error('Error in background timer stop tasks:', error);
        }
      }
    });
    for (const run of saved) {
      await celebrate(run).catch((error) => logger.error('Error in background timer stop tasks:', error));
    }
  }

  return {
    refreshTodayTotal,
    sessionsMoved,
    notifySessionsChanged,
    showCompleted,
    loadCompletedSession,
    clearCompletedSession,
    afterSessionSaved,
    isFresh,
    saveFinishedRuns,
    finished,
    /** Keeps a run that just ended; it counts from now on. */
    record(run: Omit<FinishedRun, 'recordedAt' | 'totalBefore'>): void {
      const entry = { ...run, recordedAt: services.now(), totalBefore: facts.todayTotal };
      unsaved.add(entry);
      finished.add(entry);
      facts.todayTotal += todayShareMs(entry);
    },
    loadFinishedRuns(): void {
      finished.load();
      for (const run of finished.all()) unsaved.add(run);
    },
    forgetFinishedRuns(): void {
      finished.clear();
      unsaved.clear();
    },
  };
}

export type SessionBook = ReturnType<typeof createSessionBook>;
