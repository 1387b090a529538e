/*
 * Reads null and stores nothing, because the server's cookie holds the secret.
 */
import type { LoginSecretStore } from './loginSecret';

export const loginSecret: LoginSecretStore = {
  inCookie: true,
  read: async () => null,
  async keep() {},
  async forget() {},
};
