import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Where the secret lies that keeps this device signed in to our server. */
export interface LoginSecretStore {
  /** The server puts it into a cookie that no script can read or remove. */
  readonly inCookie: boolean;
  read(): Promise<string | null>;
  keep(secret: string): Promise<void>;
  forget(): Promise<void>;
}

const KEY = 'login_secret';

export const loginSecret: LoginSecretStore = {
  inCookie: false,
  // One that can't be decrypted any more counts as none. An error says nothing of it: another try may succeed.
  read: () => getItemAsync(KEY),
  async keep(secret) {
    await setItemAsync(KEY, secret);
    // Only a deletion tells whether the store's file could be written, and with it all that the last one had no room for.
    await deleteItemAsync('nothing');
  },
  forget: () => deleteItemAsync(KEY),
};
