import { createContext, use } from 'react';
import { STORE_URL } from '@/core/config';

export interface UpdateState {
  /** Whether to show the prompt that can be postponed. */
  readonly updateAvailable: boolean;
  /** Whether to block the app until it is updated. */
  readonly isForceUpdate: boolean;
  readonly latestVersion?: string;
  readonly releaseNotes?: string;
  readonly storeUrl: string;
  dismissUpdate(): void;
  openStore(): void;
}

export const UpdateContext = createContext<UpdateState>({
  updateAvailable: false,
  isForceUpdate: false,
  storeUrl: STORE_URL,
  dismissUpdate() {},
  openStore() {},
});

/** Returns what is known about a newer version of the app. */
export const useUpdate = () => use(UpdateContext);
