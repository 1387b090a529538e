/*
 * Turns server sync on and off with the account's setting. While it is on, sync runs in a scope of
 * its own and reports its status to the store that the interface reads; closing that scope resets
 * the store.
 */
import { type AccountScope, createScope } from '@/core/accountScope';
import { kvStore } from '@/core/kvStore';
import { appState } from '@/platform/appState';
import { database } from '@/store/database';
import { studyTimer, timerLink } from '@/timer/device';
import { dataChanged, savedOnServer } from '@/timer/signals';
import { syncTurn } from '../syncTurn';
import { accountStore } from '../useAccount';
import { cloudSyncStore } from '../useCloudSync';
import { startSync } from './startSync';

function runCloudSync(scope: AccountScope): void {
  const { syncNow } = startSync(scope, {
    db: database,
    values: kvStore,
    turn: syncTurn,
    publish: (status) => cloudSyncStore.setState({ status }),
    appState,
    timer: studyTimer.snapshots,
    link: timerLink,
    dataChanged,
    savedOnServer,
  });
  cloudSyncStore.setState({ enabled: true, syncNow });
  scope.onClose(() => cloudSyncStore.setState(cloudSyncStore.getInitialState()));
}

/** Runs server sync and the shared timer while the user is signed in, unless they are off for the account. */
export function startCloudSync(user: AccountScope): void {
  let syncing: ReturnType<typeof createScope> | undefined;
  function setOn(on: boolean): void {
    // The store calls this on each change to the account, so an unchanged setting must not restart
    // sync.
    if (on === (syncing !== undefined)) return;
    syncing?.close();
    syncing = on ? createScope(user.userId, user.request) : undefined;
    if (syncing) runCloudSync(syncing.scope);
  }
  // Only an explicit false turns sync off. While `cloudUser` is missing, it stays on.
  setOn(accountStore.getState().cloudUser?.syncEnabled !== false);
  user.onClose(accountStore.subscribe(({ cloudUser }) => setOn(cloudUser?.syncEnabled !== false)));
  // The inner scope gets just the user's id and request, so it must be closed here.
  user.onClose(() => setOn(false));
}
