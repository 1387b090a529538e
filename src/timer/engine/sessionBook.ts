import { logger } from '@/core/logger';
import { createSignal } from '@/core/signal';
import { SECOND_MS } from '@/core/time';
import { getTodayKey } from '@/utils/dayKeys';
import { dataChanged, savedOnServer, sessionsChanged } from '../signals';
import { type SessionCelebration, todayShareMs } from './celebration';
import type { EndedSession, FinishedRun } from './finishedRuns';
import { openDay } from './run';
import type { TimerCore } from './timerCore';

/** What ended by itself so long ago did so while the device slept. */
const UNSEEN_MS = 5 * SECOND_MS;
const LONGEST_DOUBT_MS = 10 * SECOND_MS;

/** How finished runs become sessions, and what is studied today. */
export function createSessionBook(core: TimerCore, { celebrate }: SessionCelebration) {
  const { facts, finished, changed, writes, services } = core;
  const { store, native, link } = services;
  let refreshes = 0;
  /**
   * Shared runs that went on by themselves while this device slept. Another one may have ended them before, so they are
   * stored, but neither shown nor celebrated until the server has answered or can't be reached.
   */
  const doubted = new Set<FinishedRun>();
  const doubtsEnded = createSignal();

  const isDoubtful = ({ isDue, story, endMs }: EndedSession) =>
    isDue && story !== undefined && services.now() + link.serverOffset() - endMs > UNSEEN_MS;

  function endDoubts(): void {
    doubted.clear();
    doubtsEnded.emit();
  }

  /** The stored time and that of the waiting runs. When the app died in between, a waiting one is stored already. */
  async function readTodayTotal(): Promise<number> {
    let total = (await store.getTotalDurationByDate(getTodayKey())) * 1000;
    for (const run of new Set([...finished.waiting(), ...doubted])) {
      const isStored = await store.isRunSaved(run.startMs);
      total += (Number(!doubted.has(run)) - Number(isStored)) * todayShareMs(run);
    }
    return Math.max(0, total);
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

  async function celebrateAll(runs: readonly FinishedRun[], areDoubted = false): Promise<void> {
    for (const run of runs) {
      try {
        if (!areDoubted || (await store.isEndSaved(run.endMs))) await celebrate(run);
      } catch (error) {
        logger.error('Error in background timer stop tasks:', error);
      }
    }
  }

  function askServer(): void {
    const [first] = doubted;
    if (first) savedOnServer.emit(first.endedAt);
  }

  /** Shows what the server has left of these. */
  async function showOnceSure(runs: readonly FinishedRun[]): Promise<void> {
    dataChanged.emit();
    askServer();
    const limit = setTimeout(endDoubts, LONGEST_DOUBT_MS);
    await new Promise<void>((resolve) => {
      const remove = doubtsEnded.subscribe(() => {
        remove();
        resolve();
      });
    });
    clearTimeout(limit);
    await refreshSessions();
    await celebrateAll(runs, true);
  }

  // A launch saves them before the link is on.
  link.subscribeTimerLink(askServer);
  link.subscribeTimerLinkFailure(endDoubts);

  return {
    refreshTodayTotal,
    refreshSessions,
    notifySessionsChanged,
    endDoubts,

    /** Notes that the run known by these starts is over. Its session counts for today from now on. */
    close(starts: readonly [latest: number, ...others: number[]], session?: EndedSession): void {
      const run = session && { ...session, totalBefore: facts.todayTotal };
      if (run && isDoubtful(run)) doubted.add(run);
      else if (run) facts.todayTotal += todayShareMs(run);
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
      const unsure = saved.filter((run) => doubted.has(run));
      const sure = saved.filter((run) => !unsure.includes(run));
      if (unsure.length > 0) void showOnceSure(unsure);
      if (sure.length > 0) await notifySessionsChanged();
      await celebrateAll(sure);
    },
  };
}

export type SessionBook = ReturnType<typeof createSessionBook>;
