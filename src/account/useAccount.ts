import { createStore, useStore } from 'zustand';
import type { CloudUser } from '@/core/api';

interface AccountUser {
  readonly id: string;
  readonly name: string | null;
  readonly email: string | null;
  readonly imageUrl: string | null;
}

export interface AccountState {
  /** Whether the stored sign-in has been read. Until then, it isn't known whether anybody is signed in. */
  readonly isLoaded: boolean;
  /** Retries loading the identity service. Set only while that fails and nobody knows who is signed in. */
  readonly retry?: () => Promise<unknown>;
  readonly isSignedIn: boolean;
  readonly user: AccountUser | null;
  /** The server's record of the user. Null while signed out, and until it has been fetched once. */
  readonly cloudUser: CloudUser | null;
  /** Fetches the server's record again; never rejects. */
  refreshPlan(): Promise<void>;
  signOut(): Promise<void>;
  /** Resolves to false if the account is deleted, but not the identity service's user. */
  deleteAccount(): Promise<boolean>;
  updateName(name: string): Promise<void>;
}

const nothing = async () => {};

/**
 * The store behind `useAccount`, for code outside components. `account.ts` fills it, from a script that is
 * loaded after the first frame.
 */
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

/**
 * Returns who is signed in. The app also works without an account, but then it has no server sync and no
 * friends.
 */
export const useAccount = () => useStore(accountStore);

/**
 * Tells other features whose data their caches may hold. Calls the listener with the profile's id once the
 * account's record is loaded, and with null when signed out. It isn't called while neither is known, nor
 * twice in a row with the same value.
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
