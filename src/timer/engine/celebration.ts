import { AnalyticsEvents } from '@/core/analytics';
import { lastingValue } from '@/core/lastingValue';
import { logger } from '@/core/logger';
import { createQueue } from '@/core/queue';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { firstTry } from '@/core/untilDone';
import { dayKeyFor, getTodayKey } from '@/utils/dayKeys';
import { splitAtDayBoundaries } from '@/utils/dayPieces';
import { formatDuration } from '@/utils/format';
import { goalHoursForDayKey } from '@/utils/goal';
import { amountIn } from './amountIn';
import type { FinishedRun } from './finishedRuns';
import type { TimerCore } from './timerCore';

/** A run that ended longer ago than this gets no dialog. */
const FRESH_MS = 2 * HOUR_MS;
/**
 * A run that ended longer ago than this gets no notification of its end. The limit allows for the timers of a
 * hidden browser page, which may run a minute late.
 */
const NOTICE_WITHIN_MS = 2 * MINUTE_MS;
const MILESTONES = [3, 7, 10, 15, 20, 25, 30, 45, 60, 90, 100];
const DURATION_KEY = 'last_completed_session_duration';
const START_KEY = 'last_completed_session_start';
const END_KEY = 'last_completed_session_end';
const MILESTONE_KEY = 'last_notified_streak_milestone';

const isToday = (instant: number) => dayKeyFor(instant) === getTodayKey();

/** The part of a run that falls on today's study day. */
export function todayShareMs({ startMs, endMs, durationSec, resumes }: FinishedRun): number {
  const today = getTodayKey();
  return splitAtDayBoundaries(startMs, endMs, durationSec, resumes)
    .filter((piece) => piece.date === today)
    .reduce((sum, piece) => sum + piece.durationSec * 1000, 0);
}

/** Celebrates a saved run: with notifications, and with a dialog on the home screen. */
export function createCelebration({ facts, changed, services }: TimerCore) {
  const { store, values, notifications, track } = services;
  const milestoneChecks = createQueue();
  const lastMilestone = lastingValue(
    'the last streak milestone',
    async () => amountIn(await values.getItem(MILESTONE_KEY)),
    (days: number) => values.setItem(MILESTONE_KEY, String(days)),
  );
  /** The end of the run that the dialog is about. */
  let shownEnd = 0;

  async function checkMilestone(hasDialog: boolean): Promise<void> {
    const streak = await store.getStreak();
    // After a broken streak the same milestones count again.
    const floor = Math.min(streak, await lastMilestone.get());
    const isReached = MILESTONES.includes(streak) && streak > floor;
    void lastMilestone.set(isReached ? streak : floor);
    if (!isReached) return;
    if (hasDialog && facts.completedSessionDuration > 0) {
      facts.lastStreakMilestone = streak;
      changed();
    }
    await notifications
      .sendStreakMilestoneNotification(streak)
      .catch((error) => logger.error('[TIMER] Streak milestone notification failed:', error));
  }

  async function showDialog(run: FinishedRun, total: number): Promise<void> {
    const { goal_hours, goal_by_day } = facts.settings;
    const goal = goalHoursForDayKey(goal_hours, goal_by_day, getTodayKey()) * HOUR_MS;
    if (total - todayShareMs(run) < goal && total >= goal) facts.goalJustReached = true;
    facts.completedSessionDuration = run.durationSec * 1000;
    facts.completedSessionStart = run.startMs;
    shownEnd = run.endedAt;
    changed();
    const keep = () =>
      values.multiSet([
        [DURATION_KEY, String(run.durationSec * 1000)],
        [START_KEY, String(run.startMs)],
        [END_KEY, String(run.endedAt)],
      ]);
    const isShown = () => facts.completedSessionStart === run.startMs;
    await firstTry('storing the celebration', keep, isShown);
  }

  async function clear(): Promise<void> {
    facts.completedSessionDuration = 0;
    facts.completedSessionStart = 0;
    facts.lastStreakMilestone = 0;
    facts.goalJustReached = false;
    changed();
    const forget = () => values.multiRemove([DURATION_KEY, START_KEY, END_KEY]);
    const isGone = () => facts.completedSessionStart === 0;
    await firstTry('forgetting the celebration', forget, isGone);
  }

  return {
    /**
     * Call this once the run is saved. Does nothing if the run has no `celebration`, or ended on an earlier
     * study day. `total` is the study time of today up to the run's end, in ms. Resolves once the dialog
     * shows, without waiting for the notifications.
     */
    async celebrate(run: FinishedRun, total: number): Promise<void> {
      const { celebration, endedAt, durationSec, subject } = run;
      if (!celebration || !isToday(endedAt)) return;
      const ago = services.now() - endedAt;
      const hasDialog = celebration.dialog && ago <= FRESH_MS;
      track(AnalyticsEvents.sessionCompleted, { minutes: Math.round(durationSec / 60) });
      if (hasDialog) await showDialog(run, total);
      milestoneChecks(() => checkMilestone(hasDialog)).catch((error) =>
        logger.error('[TIMER] Streak milestone check failed:', error),
      );
      if (celebration.notice && ago < NOTICE_WITHIN_MS) {
        notifications
          .sendSessionCompletionNotification(subject, formatDuration(durationSec * 1000).display)
          .catch((error) => logger.error('[TIMER] Completion notification failed:', error));
      }
    },

    /** Closes a dialog whose run ended on an earlier study day: what it says about today would be wrong. */
    endWithDay(): void {
      if (facts.completedSessionDuration > 0 && !isToday(shownEnd)) void clear();
    },

    /** Shows the dialog again that was open when the app was closed, unless there is a newer one. */
    async load(): Promise<void> {
      const stored = await values.multiGet([DURATION_KEY, START_KEY, END_KEY]);
      const [duration = 0, start = 0, end = 0] = stored.map(([, value]) => amountIn(value));
      if (facts.completedSessionDuration > 0 || duration === 0) return;
      facts.completedSessionDuration = duration;
      facts.completedSessionStart = start;
      shownEnd = end;
      changed();
    },

    clear,
  };
}

export type SessionCelebration = ReturnType<typeof createCelebration>;
