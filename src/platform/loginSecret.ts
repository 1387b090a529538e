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
  read: () => getItemAsync(KEY),
  keep: (secret) => setItemAsync(KEY, secret),
  forget: () => deleteItemAsync(KEY),
};
