import { createStore, useStore } from 'zustand';
import type { CloudUser } from '@/core/api';

interface AccountUser {
  readonly id: string;
  readonly name: string | null;
  readonly email: string | null;
  readonly imageUrl: string | null;
}

export interface AccountState {
  /** The stored sign-in has been read; until then nobody counts as signed in, or as signed out. */
  readonly isLoaded: boolean;
  /** There while that can't be read. */
  readonly retry?: () => Promise<unknown>;
  readonly isSignedIn: boolean;
  readonly user: AccountUser | null;
  /** The server's record; null until it has been fetched once. */
  readonly cloudUser: CloudUser | null;
  /** Fetches the server's record again; never rejects. */
  refreshPlan(): Promise<void>;
  signOut(): Promise<void>;
  /** Resolves to false where only the identity service's user is left. */
  deleteAccount(): Promise<boolean>;
  updateName(name: string): Promise<void>;
}

const nothing = async () => {};

/** For plain TypeScript. `account.ts` fills it, from a script that is loaded after the first frame. */
export const accountStore = createStore<AccountState>(() => ({
  isLoaded: false,
  isSignedIn: false,
  user: null,
  cloudUser: null,
  refreshPlan: nothing,
  signOut: nothing,
  deleteAccount: async () => true,
  updateName: nothing,
}));

/** Who is signed in; without an account the app is complete, only nothing is shared. */
export const useAccount = () => useStore(accountStore);

/**
 * Tells whose data the caches of other features may hold: a profile's id once its record is there, null when
 * signed out. It is silent while neither is known, and never says the same twice in a row.
 */
export function followProfile(listener: (profileId: string | null) => void): () => void {
  let last: string | null | undefined;
  function tell({ isLoaded, isSignedIn, cloudUser }: AccountState): void {
    const profileId = isLoaded && !isSignedIn ? null : cloudUser?.profileId;
    if (profileId === undefined || profileId === last) return;
    last = profileId;
    listener(profileId);
  }
  tell(accountStore.getState());
  return accountStore.subscribe(tell);
}
