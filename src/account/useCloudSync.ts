import { createStore, useStore } from 'zustand';

export interface CloudSyncStatus {
  readonly state: 'idle' | 'syncing' | 'error';
  /** When the last successful exchange ended. */
  readonly lastSyncedAt: number | null;
  /** With "error": the code of the `CloudError`, or else "unknown". */
  readonly code?: string;
}

export interface SyncRequest {
  /** Whether to pull even if the upload doesn't need it; true by default. */
  pull?: boolean;
  /** Skips the sync if a pull has begun at or after this instant. */
  after?: number;
}

export interface CloudSyncState {
  /** Whether the signed-in user's data is also kept on the server. */
  readonly enabled: boolean;
  readonly status: CloudSyncStatus;
  /** Never rejects. */
  syncNow(request?: SyncRequest): Promise<void>;
}

/** The store behind `useCloudSync`, for code outside components. `sync/cloudSync.ts` fills it. */
export const cloudSyncStore = createStore<CloudSyncState>(() => ({
  enabled: false,
  status: { state: 'idle', lastSyncedAt: null },
  syncNow: async () => {},
}));

export const useCloudSync = () => useStore(cloudSyncStore);
