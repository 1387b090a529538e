import { SECOND_MS } from '@/core/time';
import { savedOnServer } from '../signals';
import type { FinishedRun } from './finishedRuns';
import type { TimerCore } from './timerCore';

/** A run that ended by itself longer ago than this did so while the device slept. */
const SLEPT_MS = 5 * SECOND_MS;
const MOST_SECONDS_AWAITED = 10;

/**
 * A shared run that ended by itself while this device slept may have been ended earlier on another one. Until
 * the server has judged the run, nothing that the shared timer recorded since the run's start is shown here.
 * `show` is called after the verdict, or after 10 seconds without one.
 */
export function createVerdict({ facts, finished, services }: TimerCore, show: () => Promise<void>) {
  const { store, link } = services;
  let patience: ReturnType<typeof setInterval> | undefined;

  /**
   * Whether the server has to judge the run. No other device can have ended a run that the server has yet to
   * receive.
   */
  const needsVerdict = ({ isDue, story, endMs }: FinishedRun) =>
    isDue &&
    story !== undefined &&
    !link.hasQueuedRun() &&
    services.now() + link.serverOffset() - endMs > SLEPT_MS;
  const isJudged = ({ story, startMs }: FinishedRun) =>
    facts.unjudgedSince === null || story === undefined || startMs < facts.unjudgedSince;

  async function end(): Promise<void> {
    clearInterval(patience);
    facts.unjudgedSince = null;
    await show();
  }

  // Until all runs are judged, asks for a sync at each update. Opening the app starts a sync, too, but a
  // laptop that slept with the app in front doesn't report that the app was opened.
  link.subscribeTimerLink(() => facts.unjudgedSince !== null && savedOnServer.emit(facts.unjudgedSince));

  return {
    isJudged,

    /** Call this when a run is over. Holds the run back if the server has to judge it. */
    awaitFor(run: FinishedRun): void {
      if (!needsVerdict(run)) return;
      if (facts.unjudgedSince === null) {
        let seconds = 0;
        // Counted by an interval, because that stands still while the device sleeps.
        patience = setInterval(() => ++seconds === MOST_SECONDS_AWAITED && end(), SECOND_MS);
      }
      facts.unjudgedSince = Math.min(run.startMs, facts.unjudgedSince ?? run.startMs);
    },

    /**
     * Called once the server has judged what it was sent, or can't be reached. Does nothing while an unjudged
     * run isn't in the database yet, because that run wasn't sent.
     */
    async showJudged(): Promise<void> {
      if (facts.unjudgedSince !== null && finished.waiting().every(isJudged)) await end();
    },

    /**
     * Whether the end that this device recorded still stands. The server may know that a shared run ended
     * earlier.
     */
    isUpheld: async ({ isDue, story, endMs }: FinishedRun) =>
      !isDue || story === undefined || (await store.isEndSaved(endMs)),
  };
}
