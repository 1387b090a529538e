import { type AccountScope, createScope } from '@/core/accountScope';
import { kvStore } from '@/core/kvStore';
import { appState } from '@/platform/appState';
import { database } from '@/store/database';
import { studyTimer, timerLink } from '@/timer/device';
import { savedOnServer } from '@/timer/signals';
import { refreshAfterRemoteChange } from '../refreshApp';
import { syncTurn } from '../syncTurn';
import { accountStore } from '../useAccount';
import { cloudSyncStore } from '../useCloudSync';
import { createSyncEngine, type SyncEngine } from './syncEngine';
import { startTriggers } from './triggers';

function linkTimer(scope: AccountScope, engine: SyncEngine, onAnnounced: (kind: string) => void): void {
  const subscriptions = [
    timerLink.subscribeTimerLinkChanges(onAnnounced),
    savedOnServer.subscribe((after) => void engine.syncNow({ after })),
    appState.subscribe((state) => timerLink.setTimerLinkActive(state === 'active')),
  ];
  for (const remove of subscriptions) scope.onClose(remove);
  timerLink.setTimerLinkEnabled(scope);
  timerLink.setTimerLinkActive(appState.current() === 'active');
}

function runCloudSync(scope: AccountScope): void {
  const engine = createSyncEngine(scope, {
    db: database,
    values: kvStore,
    turn: syncTurn,
    publish: (status) => cloudSyncStore.setState({ status }),
    isTimerUntold: timerLink.hasQueuedTimerCommands,
    onRemoteChange: refreshAfterRemoteChange,
    onSettled: () => studyTimer.snapshots.getState().showUnsure(),
  });
  cloudSyncStore.setState({ enabled: true, syncNow: engine.syncNow });
  scope.onClose(() => cloudSyncStore.setState(cloudSyncStore.getInitialState()));
  linkTimer(scope, engine, startTriggers(scope, engine, timerLink.isTimerLinkOpen));
  if (studyTimer.snapshots.getState().unsureSince !== null) void engine.syncNow();
}

/** Server sync and the shared timer are on while the user is signed in, unless the account's record says no. */
export function startCloudSync(user: AccountScope): void {
  let syncing: ReturnType<typeof createScope> | undefined;
  function setOn(on: boolean): void {
    if (on === (syncing !== undefined)) return;
    syncing?.close();
    syncing = on ? createScope(user.userId, user.request) : undefined;
    if (syncing) runCloudSync(syncing.scope);
  }
  setOn(accountStore.getState().cloudUser?.syncEnabled !== false);
  user.onClose(accountStore.subscribe(({ cloudUser }) => setOn(cloudUser?.syncEnabled !== false)));
  user.onClose(() => setOn(false));
}
