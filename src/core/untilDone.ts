import { appState } from '@/platform/appState';
import { logger } from './logger';
import { createSignal } from './signal';
import { after, MINUTE_MS, SECOND_MS } from './time';

const LONGEST_WAIT_MS = MINUTE_MS / 2;

/** The server answers again, after a request that it didn't answer. */
export const serverReached = createSignal();

/** Ends early when the server or the student is back, for then another try is worth it. */
const pause = (ms: number) =>
  new Promise<void>((resolve) => {
    function end(): void {
      for (const remove of removals) remove();
      resolve();
    }
    const removals = [
      after(ms, end),
      serverReached.subscribe(end),
      appState.subscribe((state) => state === 'active' && end()),
    ];
  });

/**
 * For what has to happen in the end, whatever refuses it now: a full phone, or a lost line. Repeats the work until it
 * succeeds, or until nobody wants it any more, which `isWanted` is asked before each try. Tells which; never rejects.
 */
export async function untilDone(
  what: string,
  work: () => Promise<unknown>,
  isWanted = () => true,
): Promise<boolean> {
  for (let waitMs = SECOND_MS; isWanted(); waitMs = Math.min(2 * waitMs, LONGEST_WAIT_MS)) {
    try {
      await work();
      return true;
    } catch (error) {
      logger.warn(`[again] ${what} failed:`, error);
    }
    await pause(waitMs);
  }
  return false;
}

/** The same for what has just failed. */
export async function tryAgain(...[what, work, isWanted]: Parameters<typeof untilDone>): Promise<boolean> {
  await pause(SECOND_MS);
  return untilDone(what, work, isWanted);
}

/** The same, but whoever waits for it waits only for the first try. */
export const firstTry = (...[what, work, isWanted]: Parameters<typeof untilDone>) =>
  work().catch(() => void tryAgain(what, work, isWanted));
