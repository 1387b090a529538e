import { buildValues } from './buildValues';
import type { GoogleAccountService } from './googleAccount';

/** Only phones back up to the drive. A browser's data is kept by the account's sync. */
export const googleAccount: GoogleAccountService = {
  isConfigured: false,
  isOffered: !buildValues.googleWebClientId,
  signIn: async () => null,
  signInSilently: async () => null,
  async signOut() {},
  accessToken: async () => undefined,
  async forgetToken() {},
};
