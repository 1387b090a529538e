import type { AccountScope } from '@/core/accountScope';
import { MINUTE_MS, SECOND_MS } from '@/core/time';
import { appState } from '@/platform/appState';
import { dataChanged } from '@/timer/signals';
import { accountStore } from '../useAccount';
import type { SyncEngine } from './syncEngine';

const FIRST_SYNC_MS = 2 * SECOND_MS;
const CHECK_MS = MINUTE_MS;
/** While the server tells of its changes, this check is only a safety net. */
const CHECK_WITH_LINK_MS = 5 * MINUTE_MS;
const SLACK_MS = SECOND_MS;

/** Decides when server sync runs. Returns a function to be called when the server says that something changed there. */
export function startTriggers(scope: AccountScope, engine: SyncEngine, isLinkOpen = () => false) {
  let lastStart = Date.now();

  function sync(after?: number): void {
    lastStart = Date.now();
    void engine.syncNow({ after });
  }

  engine.scheduleSync(FIRST_SYNC_MS);
  scope.onClose(dataChanged.subscribe(engine.scheduleUpload));
  scope.onClose(appState.subscribe((state) => state === 'active' && sync()));

  const check = setInterval(() => {
    const dueMs = (isLinkOpen() ? CHECK_WITH_LINK_MS : CHECK_MS) - SLACK_MS;
    if (appState.current() === 'active' && Date.now() - lastStart >= dueMs) sync();
  }, CHECK_MS);
  scope.onClose(() => clearInterval(check));

  return (kind: string): void => {
    sync(Date.now());
    if (kind === 'settings') void accountStore.getState().refreshPlan();
  };
}
