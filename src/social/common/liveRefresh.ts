import { isWithin, MINUTE_MS, SECOND_MS } from '@/core/time';
import { isServerSilent } from '@/core/untilDone';
import type { AppStateService } from '@/platform/appState';

const POLL_MS = MINUTE_MS;
const QUIET_MS = 10 * SECOND_MS;

/** "own": the user's own timer changed. */
export type RefreshReason = 'poll' | 'resume' | 'own';

interface Triggers {
  appState: Pick<AppStateService, 'subscribe'>;
  subscribeTimerStatus(listener: () => void): () => void;
}

/**
 * Keeps one screen's live numbers up to date. The first load, when the screen comes into view, is up to the
 * screen.
 */
export function createLiveRefresh({ appState, subscribeTimerStatus }: Triggers) {
  let lastRun = Date.now();
  let wasDisabled = false;

  /** Call this whenever the screen comes into view. Returns a function that stops the refreshing. */
  return (refresh: (reason: RefreshReason) => void, enabled: boolean): (() => void) | undefined => {
    const isOverdue = wasDisabled && !isWithin(POLL_MS, lastRun);
    wasDisabled = !enabled;
    if (!enabled) return undefined;

    function run(reason: RefreshReason): void {
      if (reason !== 'own' && isWithin(QUIET_MS, lastRun)) return;
      lastRun = Date.now();
      refresh(reason);
    }
    if (isOverdue) run('poll');
    lastRun = Date.now();

    const poll = () => setInterval(() => isServerSilent() || run('poll'), POLL_MS);
    let timer = poll();
    const ends = [
      appState.subscribe((state) => {
        clearInterval(timer);
        if (state !== 'active') return;
        run('resume');
        timer = poll();
      }),
      subscribeTimerStatus(() => run('own')),
    ];
    return () => {
      clearInterval(timer);
      for (const end of ends) end();
    };
  };
}
