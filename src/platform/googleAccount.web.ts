import { buildValues } from './buildValues';
import type { GoogleAccountService } from './googleAccount';

/** The drive backup is the phone's; a browser keeps its data through the account. */
export const googleAccount: GoogleAccountService = {
  isConfigured: false,
  isOffered: !buildValues.googleWebClientId,
  signIn: async () => null,
  signInSilently: async () => null,
  async signOut() {},
  accessToken: async () => undefined,
  async forgetToken() {},
};
