import type { AccountScope } from '@/core/accountScope';
import { kvStore } from '@/core/kvStore';
import { appState } from '@/platform/appState';
import { database } from '@/store/database';
import { timerLink } from '@/timer/device';
import { savedOnServer } from '@/timer/signals';
import { refreshAfterRemoteChange } from '../refreshApp';
import { syncTurn } from '../syncTurn';
import { cloudSyncStore } from '../useCloudSync';
import { createSyncEngine, type SyncEngine } from './syncEngine';
import { startTriggers } from './triggers';

function linkTimer(scope: AccountScope, engine: SyncEngine, onAnnounced: (kind: string) => void): void {
  const subscriptions = [
    timerLink.subscribeTimerLinkChanges(onAnnounced),
    timerLink.subscribeTimerLink(
      ({ saved }) => Array.isArray(saved) && engine.noteServerSavedSessions(saved),
    ),
    savedOnServer.subscribe((after) => void engine.syncNow({ after })),
    appState.subscribe((state) => timerLink.setTimerLinkActive(state === 'active')),
  ];
  for (const remove of subscriptions) scope.onClose(remove);
  timerLink.setTimerLinkEnabled(scope);
  timerLink.setTimerLinkActive(appState.current() === 'active');
}

/** Server sync is on for as long as the scope is open. */
export function startCloudSync(scope: AccountScope): void {
  const engine = createSyncEngine(scope, {
    db: database,
    values: kvStore,
    turn: syncTurn,
    publish: (status) => cloudSyncStore.setState({ status }),
    onRemoteChange: refreshAfterRemoteChange,
  });
  cloudSyncStore.setState({ enabled: true, syncNow: engine.syncNow });
  scope.onClose(() => cloudSyncStore.setState(cloudSyncStore.getInitialState()));
  linkTimer(scope, engine, startTriggers(scope, engine, timerLink.isTimerLinkOpen));
}
