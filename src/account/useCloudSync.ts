import { createContext, use } from 'react';

export interface CloudSyncState {
  /** The signed-in user's data is kept on the server too. */
  readonly enabled: boolean;
}

export const CloudSyncContext = createContext<CloudSyncState>({ enabled: false });

export const useCloudSync = () => use(CloudSyncContext);
