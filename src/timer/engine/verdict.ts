import { SECOND_MS } from '@/core/time';
import { savedOnServer } from '../signals';
import type { FinishedRun } from './finishedRuns';
import type { TimerCore } from './timerCore';

/** What ended by itself so long ago did so while the device slept. */
const SLEPT_MS = 5 * SECOND_MS;
const MOST_SECONDS_AWAITED = 10;

/**
 * A shared run that ended by itself while this device slept may have ended earlier on another one. Until the server has
 * judged it, or has had its time to, nothing of what the shared timer has since then is shown; `show` does it afterwards.
 */
export function createVerdict({ facts, finished, services }: TimerCore, show: () => Promise<void>) {
  const { store, link } = services;
  let patience: ReturnType<typeof setInterval> | undefined;

  /** Of a run that the server has yet to hear of, no other device knows. */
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

  // A laptop that fell asleep with the app in front wakes without opening it, so this asks for the sync.
  link.subscribeTimerLink(() => facts.unjudgedSince !== null && savedOnServer.emit(facts.unjudgedSince));

  return {
    isJudged,

    /** To be called when the run is over. */
    awaitFor(run: FinishedRun): void {
      if (!needsVerdict(run)) return;
      if (facts.unjudgedSince === null) {
        let seconds = 0;
        // It stands still while the device sleeps.
        patience = setInterval(() => ++seconds === MOST_SECONDS_AWAITED && end(), SECOND_MS);
      }
      facts.unjudgedSince = Math.min(run.startMs, facts.unjudgedSince ?? run.startMs);
    },

    /** The server has judged what it was sent. What still waits for the database is yet to be. */
    async showJudged(): Promise<void> {
      if (facts.unjudgedSince !== null && finished.waiting().every(isJudged)) await end();
    },

    /** Whether the saved run ended as it did here: by the server's word, a shared one may have ended earlier. */
    isUpheld: async ({ isDue, story, endMs }: FinishedRun) =>
      !isDue || story === undefined || (await store.isEndSaved(endMs)),
  };
}
