import { appState } from '@/platform/appState';
import { logger } from './logger';
import { createSignal } from './signal';
import { after, MINUTE_MS, SECOND_MS } from './time';

/** Whether nobody answers. Then one quiet request after the other finds out for all when somebody does (`api.ts`). */
export const server: { silence?: 'suspected' | 'certain' } = {};
export const isServerSilent = () => server.silence === 'certain';

/** Somebody answers again, after nobody did. */
export const serverReached = createSignal();

/** Calls back at once, or as soon as somebody answers. Returns what cancels it. */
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
 * Ends early when the server or the student is back, for then another try is worth it. What nobody answered is worth none
 * before somebody does.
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
 * For what has to happen in the end, whatever refuses it now: a full phone, or a lost line. Repeats the work until it
 * succeeds, or until nobody wants it any more, which `isWanted` is asked before each try. Tells which; never rejects.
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

/** The same for what has just failed. */
export async function tryAgain(...[what, work, isWanted]: Parameters<typeof untilDone>): Promise<boolean> {
  await pause(SECOND_MS);
  return untilDone(what, work, isWanted);
}

/** The same, but whoever waits for it waits only for the first try. */
export const firstTry = (...[what, work, isWanted]: Parameters<typeof untilDone>) =>
  work().catch(() => void tryAgain(what, work, isWanted));
