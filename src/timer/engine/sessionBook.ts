import { logger } from '@/core/logger';
import { sum } from '@/core/numbers';
import { createQueue } from '@/core/queue';
import { getTodayKey } from '@/utils/dayKeys';
import { dataChanged, sessionsChanged } from '../signals';
import { type SessionCelebration, todayShareMs } from './celebration';
import type { FinishedRun } from './finishedRuns';
import type { TimerCore } from './timerCore';
import { createVerdict } from './verdict';

/** Turns finished runs into sessions, and keeps today's total and the streak. */
export function createSessionBook(core: TimerCore, { celebrate }: SessionCelebration) {
  const { facts, finished, changed, writes, services } = core;
  const { store, native, link } = services;
  let refreshes = 0;
  const inTurn = createQueue();
  const verdict = createVerdict(core, refreshSessions);

  /**
   * Adds up today's stored sessions and the waiting runs, except for those that the server has yet to judge.
   * A waiting run may be stored already, if the app was killed while saving it.
   */
  async function readTodayTotal(): Promise<number> {
    const today = getTodayKey();
    const { unjudgedSince } = facts;
    const unjudged = unjudgedSince === null ? 0 : await store.getSharedDuration(today, unjudgedSince);
    let total = ((await store.getTotalDurationByDate(today)) - unjudged) * 1000;
    for (const run of finished.waiting())
      if (verdict.isJudged(run) && !(await store.isRunSaved(run.startMs))) total += todayShareMs(run);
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
      if (facts.unjudgedSince !== null) return;
      const streak = await store.getStreak(facts.openDays);
      if (refresh !== refreshes) return;
      facts.streak = streak;
      changed();
    } catch (error) {
      logger.error('Error refreshing today total:', error);
    }
  }

  /** Updates everything that shows sessions, after a change on this device or through sync. */
  async function refreshSessions(): Promise<void> {
    await refreshTodayTotal();
    if (facts.unjudgedSince !== null) return;
    // Celebrates before `sessionsVersion` rises. Otherwise, the celebration's few reads would wait until
    // hidden pages have added up all the years.
    await celebrateSaved();
    native.requestWidgetUpdate();
    facts.sessionsVersion += 1;
    changed();
    sessionsChanged.emit();
  }

  async function notifySessionsChanged(): Promise<void> {
    await refreshSessions();
    dataChanged.emit();
  }

  const celebrateSaved = () =>
    inTurn(async () => {
      const runs = finished.uncelebrated();
      for (const [place, run] of runs.entries()) {
        try {
          const total = facts.todayTotal - sum(runs.slice(place + 1).map(todayShareMs));
          if (await verdict.isUpheld(run)) await celebrate(run, total);
        } catch (error) {
          logger.error('Error in background timer stop tasks:', error);
        }
      }
      if (runs.length > 0) finished.setCelebrated(runs);
    });

  /** Since when the server has had the run's session, in server time. Undefined if it may not have it. */
  function filedAt({ story: begunAt, endMs, isDue }: FinishedRun): number | undefined {
    if (begunAt === undefined || link.hasQueuedRun()) return undefined;
    // The server files a run that it knows as soon as the run ends. One that ended by itself here may have
    // ended long before on the server, so any reset since its start erases the session.
    return isDue ? begunAt : endMs;
  }

  return {
    refreshTodayTotal,
    refreshSessions,
    notifySessionsChanged,

    showJudged: verdict.showJudged,

    /** Called at launch. Holds back the uncelebrated runs that the server may not have judged yet. */
    resume(): void {
      for (const run of finished.uncelebrated()) verdict.awaitFor(run);
    },

    /**
     * Records that a run is over, under all its starts. It counts for today at once, unless the server has to
     * judge it first.
     */
    close(starts: readonly [latest: number, ...others: number[]], run?: FinishedRun): void {
      if (run) verdict.awaitFor(run);
      if (run && verdict.isJudged(run)) facts.todayTotal += todayShareMs(run);
      finished.add(starts, run);
      // Removes an ended run's start from the widget state. The journal keeps only the latest starts, so this
      // one would later pass for a new run's.
      if (finished.isOver(native.widgetCloudRun()?.local ?? 0)) native.forgetWidgetCloudRun();
      // A total that is being read may lack this run, so it must not replace the new one.
      if (run) refreshes += 1;
    },

    /** Saves all finished runs; one that can't be saved waits for the next call. */
    async saveFinishedRuns(): Promise<void> {
      finished.keep();
      await writes(async () => {
        for (const run of finished.waiting()) {
          try {
            const { subject, startMs, endMs, durationSec } = run;
            const options = { ...run, serverSince: filedAt(run) };
            await store.saveTimerSession(core.nameOf(subject), startMs, endMs, durationSec, options);
            finished.setSaved(run);
          } catch (error) {
            logger.error('Error in background timer stop tasks:', error);
          }
        }
      });
      facts.hasUnsavedRun = !finished.keep() && finished.unkept() !== undefined;
      if (facts.hasUnsavedRun) core.retrySoon();
      changed();
      if (finished.uncelebrated().length > 0) await notifySessionsChanged();
    },
  };
}

export type SessionBook = ReturnType<typeof createSessionBook>;
