/*
 * Decides when the sync engine runs. Local changes, reports from the timer link, the return to the
 * app, a regular check and failures each lead to `engine.syncNow`, either at once or through
 * `schedule`, which holds a single waiting sync. The engine's status comes back through `publish`,
 * where failures are counted and retries planned. All timers and subscriptions are ended when the
 * scope closes.
 */
import type { AccountScope } from '@/core/accountScope';
import { later } from '@/core/later';
import type { Signal } from '@/core/signal';
import { isWithin, MINUTE_MS, SECOND_MS } from '@/core/time';
import { isServerSilent, serverReached } from '@/core/untilDone';
import type { AppStateService } from '@/platform/appState';
import type { studyTimer, timerLink } from '@/timer/device';
import { refreshAfterRemoteChange } from '../refreshApp';
import { accountStore } from '../useAccount';
import { createSyncEngine, type SyncEngine, type SyncServices } from './syncEngine';

const FIRST_SYNC_MS = 2 * SECOND_MS;
const UPLOAD_DELAY_MS = 3 * SECOND_MS;
const CHECK_MS = MINUTE_MS;
/**
 * The time between checks while the socket is open. The server then reports its changes, so checks are only a
 * safety net.
 */
const CHECK_WITH_LINK_MS = 5 * MINUTE_MS;
/**
 * A check may come a few milliseconds less than a minute after the sync of the check before.
 * Without this allowance it would find that sync too recent and skip a whole minute.
 */
const SLACK_MS = SECOND_MS;

interface Parts extends Omit<SyncServices, 'hasQueuedTimerCommands' | 'onRemoteChange' | 'onJudged'> {
  readonly appState: AppStateService;
  readonly timer: typeof studyTimer.snapshots;
  readonly link: typeof timerLink;
  /** See `timer/signals.ts`. */
  readonly dataChanged: Pick<Signal<void>, 'subscribe'>;
  /**
   * Its number becomes the `after` of `syncNow`: a pull from before that time isn't enough.
   */
  readonly savedOnServer: Pick<Signal<number>, 'subscribe'>;
}

/** Syncs the data with the server, and the timer with other devices, until the scope closes. */
export function startSync(scope: AccountScope, parts: Parts): SyncEngine {
  const { appState, timer, link } = parts;
  /** How many syncs have failed since the last successful one. */
  let failures = 0;
  const engine = createSyncEngine(scope, {
    ...parts,
    publish(status) {
      parts.publish(status);
      if (status.state === 'idle') failures = 0;
      if (status.state !== 'error') return;
      failures += 1;
      // Waits 2, 4, 8, 16 and 32 s, then 60 s from the sixth failure on. While the server is
      // silent nothing is planned, and `serverReached` starts the retries again.
      if (!isServerSilent()) schedule(Math.min(SECOND_MS * 2 ** failures, CHECK_MS));
    },
    hasQueuedTimerCommands: link.hasQueuedTimerCommands,
    onRemoteChange: () => refreshAfterRemoteChange(timer),
    onJudged: () => timer.getState().showJudged(),
  });
  let lastStart = Date.now();
  let isPullDue = false;
  let cancelNext = () => {};

  // A new call replaces the waiting sync and its delay, but a pull that was due stays due. So a
  // local change that replaces a retry doesn't turn it into a mere upload.
  function schedule(delayMs: number, pull = true): void {
    isPullDue ||= pull;
    cancelNext();
    function syncAsDue(): void {
      void engine.syncNow({ pull: isPullDue });
      isPullDue = false;
    }
    cancelNext = later(delayMs, syncAsDue, appState);
  }

  function sync(after?: number): void {
    lastStart = Date.now();
    void engine.syncNow({ after });
  }

  schedule(FIRST_SYNC_MS);
  // Doesn't wait for the first scheduled sync, because the timer has a run that is still unjudged.
  if (timer.getState().unjudgedSince !== null) void engine.syncNow();
  const check = setInterval(() => {
    const dueMs = (link.isTimerLinkOpen() ? CHECK_WITH_LINK_MS : CHECK_MS) - SLACK_MS;
    const isDue = appState.current() === 'active' && !isWithin(dueMs, lastStart);
    if (isDue && !isServerSilent()) sync();
  }, CHECK_MS);
  const endings = [
    () => clearInterval(check),
    () => cancelNext(),
    // Waits a little, so that the server gets the timer's commands first.
    serverReached.subscribe(() => failures > 0 && schedule(FIRST_SYNC_MS)),
    parts.dataChanged.subscribe(() => schedule(UPLOAD_DELAY_MS, false)),
    parts.savedOnServer.subscribe((after) => void engine.syncNow({ after })),
    link.subscribeTimerLinkChanges((kind) => {
      // The present time rules out a pull that began before this report and may have missed the
      // change.
      sync(Date.now());
      if (kind === 'settings') void accountStore.getState().refreshPlan();
    }),
    appState.subscribe((state) => {
      if (state === 'active') sync();
      link.setTimerLinkActive(state === 'active');
    }),
  ];
  for (const end of endings) scope.onClose(end);

  link.setTimerLinkEnabled(scope);
  link.setTimerLinkActive(appState.current() === 'active');
  return engine;
}
