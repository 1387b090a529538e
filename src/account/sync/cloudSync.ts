import type { AccountScope } from '@/core/accountScope';
import { kvStore } from '@/core/kvStore';
import { database } from '@/store/database';
import { refreshAfterRemoteChange } from '../refreshApp';
import { syncTurn } from '../syncTurn';
import { cloudSyncStore } from '../useCloudSync';
import { createSyncEngine } from './syncEngine';
import { startTriggers } from './triggers';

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
  startTriggers(scope, engine);
}
