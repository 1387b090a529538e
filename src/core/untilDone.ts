import { appState } from '@/platform/appState';
import { logger } from './logger';
import { createSignal } from './signal';
import { after, MINUTE_MS, SECOND_MS } from './time';

/** Whether the server is unreachable. If so, `api.ts` repeats one small request for all waiting work. */
export const server: { silence?: 'suspected' | 'certain' } = {};
export const isServerSilent = () => server.silence === 'certain';

/** Emitted when the server can be reached again. */
export const serverReached = createSignal();

/** Calls `run` at once, or when the server can be reached again. Returns a function that cancels it. */
export function whenAnswered(run: () => void): () => void {
  if (!isServerSilent()) {
    run();
    return () => {};
  }
  const end = serverReached.subscribe(() => {
    end();
    run();
  });
  return end;
}

/**
 * Waits before the next attempt. Ends early when the server is back or the app comes to the foreground. Work
 * that got no response waits for as long as the server is unreachable.
 */
const pause = (ms: number, isUnanswered = false) =>
  new Promise<void>((resolve) => {
    function end(): void {
      for (const remove of removals) remove();
      resolve();
    }
    const endUnlessSilent = () => (isUnanswered && isServerSilent()) || end();
    const removals = [
      after(ms, endUnlessSilent),
      serverReached.subscribe(end),
      appState.subscribe((state) => state === 'active' && endUnlessSilent()),
    ];
  });

/**
 * Repeats work that has to be done in the end, even if the device is full or offline now. Resolves to true
 * once it has succeeded, or to false once `isWanted`, asked before each attempt, says no. Never rejects.
 */
export async function untilDone(
  what: string,
  work: () => Promise<unknown>,
  isWanted = () => true,
  longestWaitMs = MINUTE_MS / 2,
): Promise<boolean> {
  for (let waitMs = SECOND_MS; isWanted(); waitMs = Math.min(2 * waitMs, longestWaitMs)) {
    try {
      await work();
      return true;
    } catch (error) {
      logger.warn(`[again] ${what} failed:`, error);
      await pause(waitMs, (error as { isUnanswered?: boolean } | undefined)?.isUnanswered);
    }
  }
  return false;
}

/** Like `untilDone`, for work that has just failed. */
export async function tryAgain(...[what, work, isWanted]: Parameters<typeof untilDone>): Promise<boolean> {
  await pause(SECOND_MS);
  return untilDone(what, work, isWanted);
}

/** Like `untilDone`, but resolves after the first attempt. Any more are made in the background. */
export const firstTry = (...[what, work, isWanted]: Parameters<typeof untilDone>) =>
  work().catch(() => void tryAgain(what, work, isWanted));
