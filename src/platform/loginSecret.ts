import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Stores the secret that keeps this device signed in to our server. */
export interface LoginSecretStore {
  /** Whether the secret is in a cookie that the server sets, and that no script can read or remove. */
  readonly inCookie: boolean;
  read(): Promise<string | null>;
  keep(secret: string): Promise<void>;
  forget(): Promise<void>;
}

const KEY = 'login_secret';

export const loginSecret: LoginSecretStore = {
  inCookie: false,
  // Null if there is no secret, or it can no longer be decrypted. After an error, a retry may succeed.
  read: () => getItemAsync(KEY),
  async keep(secret) {
    await setItemAsync(KEY, secret);
    // `setItemAsync` doesn't report a failed write to the store's file, but a deletion does. A deletion also
    // writes what the previous call had no space for.
    await deleteItemAsync('nothing');
  },
  forget: () => deleteItemAsync(KEY),
};
