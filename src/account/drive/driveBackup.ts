import { createStore, useStore } from 'zustand';
import { AnalyticsEvents, track } from '@/core/analytics';
import { kvStore } from '@/core/kvStore';
import { logger } from '@/core/logger';
import { SECOND_MS, wait } from '@/core/time';
import { appState } from '@/platform/appState';
import { type DriveAccount, googleAccount } from '@/platform/googleAccount';
import { database } from '@/store/database';
import { dataChanged } from '@/timer/signals';
import { refreshAfterRemoteChange } from '../refreshApp';
import { keepStamps } from '../sync/syncState';
import { syncTurn } from '../syncTurn';
import { accountStore } from '../useAccount';
import { cloudSyncStore } from '../useCloudSync';
import { createDriveClient } from './driveClient';
import { DRIVE_ENABLED_KEY, DRIVE_LAST_CHECK_KEY, DRIVE_SETTINGS_KEY } from './driveKeys';
import { createDriveSync, type DriveSyncResult } from './driveSync';

const AFTER_CHANGE_MS = 30 * SECOND_MS;

export interface DriveSyncState {
  readonly driveConfigured: boolean;
  readonly account: DriveAccount | null;
  readonly autoSyncEnabled: boolean;
  /** ISO 8601. */
  readonly lastSyncedAt: string | null;
  readonly isSyncing: boolean;
}

/** Runs server sync. Right after a launch, first waits up to 10 seconds until the sign-in has been read. */
async function syncAccount(): Promise<void> {
  for (let tries = 0; tries < 10; tries++) {
    const { isLoaded, isSignedIn } = accountStore.getState();
    if (isLoaded && isSignedIn === cloudSyncStore.getState().enabled) break;
    await wait(SECOND_MS);
  }
  await cloudSyncStore.getState().syncNow();
}

const drive = createDriveClient(googleAccount);
const sync = createDriveSync({
  drive,
  db: database,
  values: kvStore,
  turn: syncTurn,
  onMerged: refreshAfterRemoteChange,
  syncAccount,
});

const state = createStore<DriveSyncState>(() => ({
  driveConfigured: drive.isConfigured,
  account: null,
  autoSyncEnabled: false,
  lastSyncedAt: null,
  isSyncing: false,
}));

export const useDrive = () => useStore(state);

export const askDriveTime = sync.askTime;

/** Returns null if the sync failed, or if the build has no drive backup. */
export async function syncDriveNow(): Promise<DriveSyncResult | null> {
  if (!drive.isConfigured) return null;
  state.setState({ isSyncing: true });
  try {
    const result = await sync.syncNow();
    // If there was no connection at the launch, the Google account hasn't been found yet.
    const account = state.getState().account ?? (await drive.signInSilently());
    state.setState({ account, lastSyncedAt: await kvStore.getItem(DRIVE_LAST_CHECK_KEY) });
    track(AnalyticsEvents.syncCompleted, { status: result.status });
    return result;
  } catch (error) {
    logger.warn('[Sync] syncNow failed:', error);
    track(AnalyticsEvents.syncFailed);
    return null;
  } finally {
    state.setState({ isSyncing: false });
  }
}

async function setAutoSync(on: boolean): Promise<void> {
  await kvStore.setItem(DRIVE_ENABLED_KEY, String(on));
  state.setState({ autoSyncEnabled: on });
}

export async function toggleAutoSync(on: boolean): Promise<void> {
  if (on) {
    // Signs in again even if an account is known: Google may have withdrawn the app's access to it.
    const account =
      (await drive.signInSilently()) ?? (await drive.signIn().catch(() => state.getState().account));
    if (!account) return;
    state.setState({ account });
  }
  await setAutoSync(on);
  track(AnalyticsEvents.syncEnabled, { enabled: on });
  if (on) await syncDriveNow();
}

export async function signOutOfDrive(): Promise<void> {
  await drive.signOut();
  await setAutoSync(false);
  // Forgets the settings that were last shared, except for their stamps: the next user of this device may be
  // somebody else, who never shared them.
  await keepStamps(kvStore, DRIVE_SETTINGS_KEY);
  state.setState({ account: null });
}

let afterChange: ReturnType<typeof setTimeout> | undefined;

/** Runs only after local changes. If it ran after downloads too, devices would sync endlessly. */
function notifyDataChanged(): void {
  void sync.markDirty();
  clearTimeout(afterChange);
  afterChange = setTimeout(() => state.getState().autoSyncEnabled && syncDriveNow(), AFTER_CHANGE_MS);
}

function syncIfOn(): void {
  if (state.getState().autoSyncEnabled) void syncDriveNow();
}

export async function startDriveBackup(): Promise<void> {
  if (!drive.isConfigured) return;
  dataChanged.subscribe(notifyDataChanged);
  appState.subscribe((visibility) => visibility === 'background' && syncIfOn());
  state.setState({
    autoSyncEnabled: (await kvStore.getItem(DRIVE_ENABLED_KEY)) === 'true',
    lastSyncedAt: await kvStore.getItem(DRIVE_LAST_CHECK_KEY),
  });
  const account = await drive.signInSilently();
  if (account) state.setState({ account });
  syncIfOn();
}
