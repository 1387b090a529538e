/*
 * Carries ended runs into the store and keeps today's total right meanwhile. A recorded run joins
 * the finished list and counts at once; saving later moves it from that list into the store,
 * refreshes the total, tells the listeners and celebrates. The total is therefore the stored time
 * plus today's share of the runs still waiting.
 */
import { logger } from '@/core/logger';
import type { Signal } from '@/core/signal';
import { getTodayKey } from '@/utils/dayKeys';
import { type SessionCelebration, todayShareMs } from './celebration';
import { createFinishedRuns, type FinishedRun } from './finishedRuns';
import { dataChanged, sessionsChanged } from './signals';
import type { TimerCore } from './timerCore';

/**
 * A listener that throws is logged here, so the caller's remaining steps still happen.
 */
export function announce<Value>(signal: Signal<Value>, value: Value): void {
  try {
    signal.emit(value);
  } catch (error) {
    logger.error('[TIMER] A listener failed:', error);
  }
}

/** How finished runs become sessions, and what is studied today. */
export function createSessionBook(core: TimerCore, { celebrate }: SessionCelebration) {
  const { facts, changed, writes, services } = core;
  const { store, native } = services;
  const finished = createFinishedRuns(services.values);
  // Numbers the refreshes. After each read an older one sees that it was overtaken and stops, so a
  // slow answer can't overwrite a newer total or streak.
  let refreshes = 0;

  async function refreshTodayTotal(): Promise<void> {
    refreshes += 1;
    const refresh = refreshes;
    try {
      const seconds = await store.getTotalDurationByDate(getTodayKey());
      if (refresh !== refreshes) return;
      // The store counts in seconds, the shares in milliseconds: 3,000 stored seconds and a
      // waiting share of 600,000 ms make 3,600,000 ms.
      facts.todayTotal = finished.all().reduce((sum, run) => sum + todayShareMs(run), seconds * 1000);
      changed();
      const streak = await store.getStreak();
      if (refresh !== refreshes) return;
      facts.streak = streak;
      changed();
    } catch (error) {
      logger.error('Error refreshing today total:', error);
    }
  }

  /** Sessions changed, whoever did it. */
  async function sessionsMoved(): Promise<void> {
    // Awaited first, so that the widget and the listeners are called after the refresh.
    await refreshTodayTotal();
    native.requestWidgetUpdate();
    facts.sessionsVersion += 1;
    changed();
    announce(sessionsChanged, undefined);
  }

  async function notifySessionsChanged(): Promise<void> {
    await sessionsMoved();
    announce(dataChanged, undefined);
  }

  return {
    finished,
    refreshTodayTotal,
    sessionsMoved,
    notifySessionsChanged,

    /** Keeps a run that just ended, which counts from now on. Tells whether it would outlive the app. */
    record(run: Omit<FinishedRun, 'totalBefore'>): boolean {
      // totalBefore must be read before the next line adds this run's share.
      const entry = { ...run, totalBefore: facts.todayTotal };
      facts.todayTotal += todayShareMs(entry);
      return finished.add(entry);
    },

    /** Saves all finished runs; one that can't be saved waits for the next call. */
    async saveFinishedRuns(): Promise<void> {
      const saved: FinishedRun[] = [];
      await writes(async () => {
        for (const run of finished.all()) {
          try {
            const { subject, startMs, endMs, durationSec, pomodoro } = run;
            await store.saveTimerSession(subject, startMs, endMs, durationSec, { pomodoro });
            finished.remove(run);
            saved.push(run);
          } catch (error) {
            logger.error('Error in background timer stop tasks:', error);
          }
        }
      });
      // One announcement serves the whole batch, and none is made if nothing was saved.
      // Celebrations follow it, and one that fails doesn't hold up the next.
      if (saved.length > 0) await notifySessionsChanged();
      for (const run of saved) {
        await celebrate(run).catch((error) => logger.error('Error in background timer stop tasks:', error));
      }
    },
  };
}

export type SessionBook = ReturnType<typeof createSessionBook>;
