import { createStore, useStore } from 'zustand';

export interface CloudSyncStatus {
  readonly state: 'idle' | 'syncing' | 'error';
  /** The end of the last exchange that went well. */
  readonly lastSyncedAt: number | null;
  /** With "error": that of the `CloudError`, else "unknown". */
  readonly code?: string;
}

export interface SyncRequest {
  /** True unless given. */
  pull?: boolean;
  /** A pull that began at or after this instant has done what is asked. */
  after?: number;
}

export interface CloudSyncState {
  /** The signed-in user's data is kept on the server too. */
  readonly enabled: boolean;
  readonly status: CloudSyncStatus;
  /** Never rejects. */
  syncNow(request?: SyncRequest): Promise<void>;
}

/** For plain TypeScript; `sync/cloudSync.ts` fills it. */
export const cloudSyncStore = createStore<CloudSyncState>(() => ({
  enabled: false,
  status: { state: 'idle', lastSyncedAt: null },
  syncNow: async () => {},
}));

export const useCloudSync = () => useStore(cloudSyncStore);
