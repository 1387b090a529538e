import { buildValues } from './buildValues';
import type { GoogleAccountService } from './googleAccount';

/** Only phones back up to the drive. In a browser, the account's sync keeps a signed-in user's data. */
export const googleAccount: GoogleAccountService = {
  isConfigured: false,
  isOffered: !buildValues.googleWebClientId,
  signIn: async () => null,
  signInSilently: async () => null,
  async signOut() {},
  accessToken: async () => undefined,
  async forgetToken() {},
};
