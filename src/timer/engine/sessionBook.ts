import { logger } from '@/core/logger';
import { getTodayKey } from '@/utils/dayKeys';
import { dataChanged, sessionsChanged } from '../signals';
import { type SessionCelebration, todayShareMs } from './celebration';
import type { EndedSession, FinishedRun } from './finishedRuns';
import { openDay } from './run';
import type { TimerCore } from './timerCore';

/** How finished runs become sessions, and what is studied today. */
export function createSessionBook(core: TimerCore, { celebrate }: SessionCelebration) {
  const { facts, finished, changed, writes, services } = core;
  const { store, native, link } = services;
  let refreshes = 0;

  /** The stored time and that of the waiting runs. When the app died in between, a waiting one is stored already. */
  async function readTodayTotal(): Promise<number> {
    const stored = (await store.getTotalDurationByDate(getTodayKey())) * 1000;
    const saved = new Set<FinishedRun>();
    for (const run of finished.waiting()) if (await store.isRunSaved(run.startMs)) saved.add(run);
    return finished.waiting().reduce((sum, run) => sum + (saved.has(run) ? 0 : todayShareMs(run)), stored);
  }

  async function refreshTodayTotal(): Promise<void> {
    refreshes += 1;
    const refresh = refreshes;
    try {
      const total = await writes(readTodayTotal);
      if (refresh !== refreshes) return;
      facts.todayTotal = total;
      changed();
      const streak = await store.getStreak(openDay(core.run, services.now()));
      if (refresh !== refreshes) return;
      facts.streak = streak;
      changed();
    } catch (error) {
      logger.error('Error refreshing today total:', error);
    }
  }

  /** Brings all that shows sessions up to date, whoever changed them. */
  async function refreshSessions(): Promise<void> {
    await refreshTodayTotal();
    native.requestWidgetUpdate();
    facts.sessionsVersion += 1;
    changed();
    sessionsChanged.emit();
  }

  async function notifySessionsChanged(): Promise<void> {
    await refreshSessions();
    dataChanged.emit();
  }

  return {
    refreshTodayTotal,
    refreshSessions,
    notifySessionsChanged,

    /** Notes that the run known by these starts is over. Its session counts for today from now on. */
    close(starts: readonly [latest: number, ...others: number[]], session?: EndedSession): void {
      const run = session && { ...session, totalBefore: facts.todayTotal };
      if (run) facts.todayTotal += todayShareMs(run);
      finished.add(starts, run);
      // A total that is being read may lack this run, and must not take the place of the new one.
      if (run) refreshes += 1;
    },

    /** Saves all finished runs; one that can't be saved waits for the next call. */
    async saveFinishedRuns(): Promise<void> {
      const saved: FinishedRun[] = [];
      finished.keep();
      await writes(async () => {
        for (const run of finished.waiting()) {
          try {
            const { subject, startMs, endMs, durationSec, story, isDue } = run;
            // A run that the server knows is filed there, too, as soon as it ends. One that no hand ended here may have been
            // over long before, so any reset since its start takes it along.
            const filedAt = isDue ? story : endMs;
            const serverSince = story === undefined || link.hasUntoldRun() ? undefined : filedAt;
            const options = { ...run, serverSince };
            await store.saveTimerSession(core.nameOf(subject), startMs, endMs, durationSec, options);
            finished.remove(run);
            saved.push(run);
          } catch (error) {
            logger.error('Error in background timer stop tasks:', error);
          }
        }
      });
      facts.hasUnsavedRun = !finished.keep() && finished.unkept() !== undefined;
      if (facts.hasUnsavedRun) core.retrySoon();
      changed();
      if (saved.length > 0) await notifySessionsChanged();
      for (const run of saved) {
        await celebrate(run).catch((error) => logger.error('Error in background timer stop tasks:', error));
      }
    },
  };
}

export type SessionBook = ReturnType<typeof createSessionBook>;
