import { logger } from '@/core/logger';
import { sum } from '@/core/numbers';
import { SECOND_MS } from '@/core/time';
import { getTodayKey } from '@/utils/dayKeys';
import { dataChanged, savedOnServer, sessionsChanged } from '../signals';
import { type SessionCelebration, todayShareMs } from './celebration';
import type { FinishedRun } from './finishedRuns';
import { openDay } from './run';
import type { TimerCore } from './timerCore';

/** What ended by itself so long ago did so while the device slept. */
const UNSEEN_MS = 5 * SECOND_MS;
const MOST_SECONDS_UNSURE = 10;

/** How finished runs become sessions, and what is studied today. */
export function createSessionBook(core: TimerCore, { celebrate }: SessionCelebration) {
  const { facts, finished, changed, writes, services } = core;
  const { store, native, link } = services;
  let refreshes = 0;
  /** Saved runs that are yet to be celebrated. */
  const uncelebrated: FinishedRun[] = [];
  let patience: ReturnType<typeof setInterval> | undefined;

  /** Of a run that the server has yet to hear of, no other device knows. */
  const isUnseen = ({ isDue, story, endMs }: FinishedRun) =>
    isDue &&
    story !== undefined &&
    !link.hasUntoldRun() &&
    services.now() + link.serverOffset() - endMs > UNSEEN_MS;
  const isUnsure = ({ story, startMs }: FinishedRun) =>
    facts.unsureSince !== null && story !== undefined && startMs >= facts.unsureSince;

  /** The stored time and that of the waiting runs. When the app died in between, a waiting one is stored already. */
  async function readTodayTotal(): Promise<number> {
    const today = getTodayKey();
    const { unsureSince } = facts;
    const unsure = unsureSince === null ? 0 : await store.getSharedDuration(today, unsureSince);
    let total = ((await store.getTotalDurationByDate(today)) - unsure) * 1000;
    for (const run of finished.waiting())
      if (!isUnsure(run) && !(await store.isRunSaved(run.startMs))) total += todayShareMs(run);
    return total;
  }

  async function refreshTodayTotal(): Promise<void> {
    refreshes += 1;
    const refresh = refreshes;
    try {
      const total = await writes(readTodayTotal);
      if (refresh !== refreshes) return;
      facts.todayTotal = total;
      changed();
      if (facts.unsureSince !== null) return;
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
    if (facts.unsureSince !== null) return;
    native.requestWidgetUpdate();
    facts.sessionsVersion += 1;
    changed();
    sessionsChanged.emit();
  }

  async function notifySessionsChanged(): Promise<void> {
    await refreshSessions();
    dataChanged.emit();
  }

  async function celebrateSaved(): Promise<void> {
    const runs = uncelebrated.splice(0);
    for (const [place, run] of runs.entries()) {
      try {
        // By the server's word, a shared one may have ended earlier.
        const isSure = !run.isDue || run.story === undefined || (await store.isEndSaved(run.endMs));
        if (isSure) await celebrate(run, facts.todayTotal - sum(runs.slice(place + 1).map(todayShareMs)));
      } catch (error) {
        logger.error('Error in background timer stop tasks:', error);
      }
    }
  }

  async function showAll(): Promise<void> {
    clearInterval(patience);
    facts.unsureSince = null;
    await refreshSessions();
    await celebrateSaved();
  }

  /** Shows nothing of what the shared timer has since then until the server has judged it, or has had its time to. */
  function waitForServer(since: number): void {
    if (facts.unsureSince === null) {
      let seconds = 0;
      // It stands still while the device sleeps.
      patience = setInterval(() => ++seconds === MOST_SECONDS_UNSURE && showAll(), SECOND_MS);
    }
    facts.unsureSince = Math.min(since, facts.unsureSince ?? since);
  }

  // Nobody opens an app that was in front when its laptop fell asleep.
  link.subscribeTimerLink(() => facts.unsureSince !== null && savedOnServer.emit(facts.unsureSince));

  return {
    refreshTodayTotal,
    refreshSessions,
    notifySessionsChanged,

    /** What still waits for the database has yet to be judged. */
    showUnsure: async () => {
      if (facts.unsureSince !== null && !finished.waiting().some(isUnsure)) await showAll();
    },

    /** Notes that the run known by these starts is over. Its session counts for today from now on. */
    close(starts: readonly [latest: number, ...others: number[]], run?: FinishedRun): void {
      if (run && isUnseen(run)) waitForServer(run.startMs);
      if (run && !isUnsure(run)) facts.todayTotal += todayShareMs(run);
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
      uncelebrated.push(...saved);
      if (saved.length > 0) await notifySessionsChanged();
      if (facts.unsureSince === null) await celebrateSaved();
    },
  };
}

export type SessionBook = ReturnType<typeof createSessionBook>;
