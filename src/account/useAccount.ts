import { createContext, use } from 'react';

export interface AccountState {
  readonly isSignedIn: boolean;
}

/** Who is signed in; without an account the app is complete, only nothing is shared. */
export const AccountContext = createContext<AccountState>({ isSignedIn: false });

export const useAccount = () => use(AccountContext);
